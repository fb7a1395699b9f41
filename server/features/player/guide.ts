import { equipment } from '../../../content/tables/hero/equipment';
import { formId, lineNamed } from '../../../content/tables/hero/heroLines';
import { Result } from '../../../protocol/enums/result';
import { RewardType } from '../../../protocol/enums/reward';
import { GuideGachaRequest, GuideSaveRequest } from '../../../protocol/messages';
import { prepare } from '../../accounts/prepared';
import { answer } from '../../game/answer';
import { Deed, did, onDeed } from '../../game/deeds';
import type { Player } from '../../game/player';
import { MINUTE } from '../../game/time/periods';
import { armyOf } from '../../rules/battle/army';
import { campaignOf } from '../../rules/campaign/campaign';
import { poolStates, welcome } from '../../rules/city/summon';
import { heroRecord } from '../../rules/hero/heroes';
import { guideOf, isGuided, isOver, OVER, parseGuide } from '../../rules/player/guide';

const MAX_TEXT = 1000;
const WEAPON = 1;
/** By pool. Both have four stars: the guide waits for the end of such a hero's show. */
const GUIDED_HEROES: Readonly<Partial<Record<number, string>>> = { 1: '小青', 2: '诸葛亮' };

function firstForm(name: string): number {
  const line = lineNamed(name);
  return formId(line, line.stars[0]!);
}

/** What the lessons use up: one weapon is worn, and three are fused. */
function outfit({ purse, bag }: Player): void {
  purse[RewardType.TYPE_GOLD] = 20_000;
  purse[RewardType.TYPE_HERO_EXP] = 5000;
  bag[RewardType.TYPE_碎片] = { [firstForm('白象精')]: 30 };
  const lowest = equipment.rows.filter(({ id }) => !equipment.rows.some(({ upgradeid }) => upgradeid === id));
  bag[RewardType.TYPE_EQUIP] = Object.fromEntries(
    lowest.filter(({ quality }) => quality === 1).map(({ id, position }) => [id, position === WEAPON ? 4 : 1]),
  );
}

// With a finished guide, the way into the game leads past the opening story.
prepare((player) => {
  if (player.profile.named) guideOf(player).text = JSON.stringify({ guildid: OVER, changename: 1, finish: true });
  else outfit(player);
});

answer(GuideSaveRequest, ({ req: { guide }, player, refuse }) => {
  const record = (guide.length > MAX_TEXT ? undefined : parseGuide(guide)) ?? refuse(Result.ParamError);
  guideOf(player).text = guide;
  return { finish: isOver(record) };
});

// A lesson that is played again shows its hero again.
answer(GuideGachaRequest, ({ req: { type, num }, player, refuse }) => {
  const name = (isGuided(player) && num === 1 && GUIDED_HEROES[type]) || refuse(Result.ParamError);
  const codes = player.doc('guidedHeroes', (): Record<number, string> => ({}));
  const info = poolStates(player);
  if (type in codes) {
    const hero = player.roster.heroes.find(({ code }) => code === codes[type]) ?? refuse(Result.ParamError);
    return { heros: [heroRecord(hero, armyOf(player))], info };
  }
  did(player, Deed.summon, num);
  const drawn = welcome(player, [firstForm(name)]);
  codes[type] = drawn.heros[0]!.code!;
  return { ...drawn, info };
});

// So that there is something to claim when the lesson comes.
onDeed(Deed.winStages, (player, _count, stage) => {
  if (stage === 1 && isGuided(player)) campaignOf(player).idleSince -= 10 * MINUTE;
});
