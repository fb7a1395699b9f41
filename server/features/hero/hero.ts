/*
 * Shows a hero, raises his level and stage, switches his lock, and tells the client when his tips
 * change. For a raise, nextLevel or nextStage gives a step or a refusal code, allowed turns the
 * code into a refusal, and takeSteps carries the step out; the details in the answer are worked
 * out after that.
 */
import { Result } from '../../../protocol/enums/result';
import {
  HeroInfoRequest,
  HeroLevelUpRequest,
  HeroLockRequest,
  HeroStageUpRequest,
  HeroTipNotification,
} from '../../../protocol/messages';
import { answer } from '../../game/answer';
import { Deed, did } from '../../game/deeds';
import { refuse } from '../../game/refusal';
import { watch } from '../../game/watches';
import { armyOf } from '../../rules/battle/army';
import { heroDetail } from '../../rules/hero/heroes';
import { heroTips } from '../../rules/hero/heroTips';
import { nextLevel, nextStage } from '../../rules/hero/raising';
import { type Step, takeSteps } from '../../rules/hero/steps';
import { RIVAL_TEAMS, rivalArmy, rivalOf } from '../../rules/player/rivals';

answer(HeroInfoRequest, ({ req: { code, playerCode }, player, turn }) => {
  // An empty playerCode or the player's own code means his own hero, and only then are tips added
  // to the answer.
  if (!playerCode || playerCode === player.code) {
    const info = turn.reading(() => heroDetail(player.hero(code), armyOf(player)));
    return { info, tips: heroTips(player).find((one) => one.code === code)?.tips };
  }
  const rival = rivalOf(turn, playerCode);
  const army = rival ? rivalArmy(rival, RIVAL_TEAMS) : armyOf(turn.player(playerCode));
  const hero = army.heroes.find((one) => one.code === code) ?? refuse(Result.HeroNotExists);
  return { info: heroDetail(hero, army) };
});

const allowed = (step: Step | number): Step => (typeof step === 'number' ? refuse(step) : step);

answer(HeroLevelUpRequest, ({ req: { code, times }, player }) => {
  const hero = player.hero(code);
  // The step is passed as a function and not as a finished value, because the next step depends on
  // the level that the hero has reached by then.
  const levels = takeSteps(player, () => allowed(nextLevel(player, hero)), times);
  did(player, Deed.raiseHeroes, levels);
  return { info: heroDetail(hero, armyOf(player)) };
});

answer(HeroStageUpRequest, ({ req: { code }, player }) => {
  const hero = player.hero(code);
  takeSteps(player, () => allowed(nextStage(hero)));
  return { info: heroDetail(hero, armyOf(player)) };
});

answer(HeroLockRequest, ({ req: { code }, player }) => {
  const hero = player.hero(code);
  hero.lock = !hero.lock;
  return { code, lock: hero.lock };
});

// Only what changed is told, since the roster scrolls to its top with each of these.
watch((player) => {
  const all = heroTips(player);
  // The key joins the code with the tips, so any change of tips makes a new key: tips 1 and 2 of
  // hero a give a:1,2, and when only 2 is left, a:2 is told.
  const keyOf = ({ code, tips }: (typeof all)[number]) => `${code}:${tips}`;
  const keys = all.map(keyOf);
  // On first use the stored keys are the current ones, so nothing is told at that time.
  const told = player.doc('heroTips', () => ({ keys }));
  const herotips = all.filter((one) => !told.keys.includes(keyOf(one)));
  if (herotips.length > 0) player.tell(HeroTipNotification, { herotips });
  // The keys are replaced and not added to, so a tip that vanishes and comes back later is told
  // again.
  told.keys = keys;
});
