/*
 * Returns a hero to level 1 and stage 0 and gives back what raising it cost. Preview and deed both
 * draw their figures from rebirthOf, so they cannot disagree; the deed alone pays, counts and
 * resets.
 */
import { parameters } from '../../../content/tables/parameters';
import { Result } from '../../../protocol/enums/result';
import { RewardType } from '../../../protocol/enums/reward';
import { HeroRebirthConfirmRequest, HeroRebirthRequest } from '../../../protocol/messages';
import { answer } from '../../game/answer';
import type { Player } from '../../game/player';
import { refuse } from '../../game/refusal';
import { daily } from '../../game/time/periods';
import { armyOf } from '../../rules/battle/army';
import { reward } from '../../rules/goods/goods';
import { raisingCost } from '../../rules/hero/consume';
import { heroDetail } from '../../rules/hero/heroes';

/** Above this level a rebirth has its higher price. */
const CHEAP_UP_TO = 100;

/** What the preview tells and the deed does. */
function rebirthOf(player: Player, code: string) {
  const hero = player.hero(code);
  if (hero.level <= 1) refuse(Result.HeroLevelLack);
  // The counter is kept per daily period and starts at 0 in each.
  const today = player.doc('rebirth', () => ({ made: 0 }), daily);
  // Level 100 still has the lower price, level 101 the higher.
  const price = hero.level > CHEAP_UP_TO ? parameters.heroRebornCost : parameters.heroRebornCost1;
  // The refund is worked out here, while the hero still has its level; after the reset there would
  // be nothing to measure.
  return { hero, today, price, times: parameters.heroRebornNumber - today.made, back: raisingCost(hero) };
}

answer(HeroRebirthRequest, ({ req, player }) => {
  const { times, back } = rebirthOf(player, req.code);
  return { times, back: back.map(reward) };
});

answer(HeroRebirthConfirmRequest, ({ req, player, pay, grant }) => {
  const { hero, today, price, times, back } = rebirthOf(player, req.code);
  // The preview still answers with no rebirths left, showing times as 0; the refusal belongs to
  // the deed.
  if (times <= 0) refuse(Result.HeroRebirthUpper);
  if (price > 0) pay([{ type: RewardType.TYPE_DIAMOND, id: 0, count: price }]);
  today.made++;
  hero.level = 1;
  hero.stage = 0;
  return { back: grant(back), hero: heroDetail(hero, armyOf(player)) };
});
