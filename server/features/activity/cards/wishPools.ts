/** The summon with a chosen grand prize, in the flip-card and the weekly-card event. */
import { itemPoolDates, WISH_CERTAIN_AT } from '../../../../content/tables/goods/itemPools';
import { times } from '../../../../content/tables/values';
import { ActType, ItemPoolKind } from '../../../../protocol/enums/activity';
import { Result } from '../../../../protocol/enums/result';
import {
  ActFlopCardGachaHeroPanelRequest,
  ActFlopCardGachaHeroRequest,
  ActFlopCardGachaHeroSelectRequest,
  ActWeeklyCardGachaHeroPanelRequest,
  ActWeeklyCardGachaHeroRequest,
  ActWeeklyCardGachaHeroSelectRequest,
} from '../../../../protocol/messages';
import type { Player } from '../../../game/player';
import { refuse } from '../../../game/refusal';
import { type Activity, activity } from '../../../rules/activity/activity';
import { summonFavourite, untilCertain } from '../../../rules/activity/favourite';
import { grant, owned, pay } from '../../../rules/goods/goods';
import { grandPrizes, routinePrizes } from '../../../rules/goods/itemPools';

/**
 * No array has an element at this index, so an unmade choice and a wrong one look alike to `draw`.
 */
const NONE = -1;

/**
 * Called once for each event and returns its three handlers. They share the terms and the hero
 * list, while the choice and the count of summons are kept by player under the event's own
 * document.
 */
function wishPool(event: Activity, kind: ItemPoolKind) {
  const terms = itemPoolDates.find(kind)!;
  const heroes = grandPrizes(kind);
  const stateOf = event.doc('wishPool', () => ({ selectedIndex: NONE, made: 0 }));

  /** Items while one is held, else diamonds; never both. */
  function priceOfEach(player: Player, one: boolean) {
    // Holding a single charm settles the currency for the whole draw. With 3 charms, a pack is
    // priced in charms for its full count and cannot be paid, even if the player has plenty of
    // diamonds.
    const charm = one ? terms.itemCostValue : terms.packItemCostValue;
    if (owned(player, charm.type, charm.id) > 0) return charm;
    return one ? terms.moneyCostValue : terms.packMoneyCostValue;
  }

  return {
    panel({ player }: { player: Player }) {
      const { selectedIndex, made } = stateOf(player);
      const { start, end } = event.run(player);
      return { selectedIndex, num: untilCertain(made, WISH_CERTAIN_AT), start, end };
    },

    select({ player, req: { selectedIndex } }: { player: Player; req: { selectedIndex: number } }) {
      // An index outside the list, -1 included, finds no hero. Since it is refused here, a stored
      // choice other than `NONE` points at a real prize.
      if (!heroes[selectedIndex]) refuse(Result.ParamError);
      // The count stays as it is, so a change of favourite neither loses nor gains progress
      // towards the certain one.
      stateOf(player).selectedIndex = selectedIndex;
      return {};
    },

    draw({ player, req: { one } }: { player: Player; req: { one: boolean } }) {
      const state = stateOf(player);
      // The choice is checked before anything is paid, so a draw without a favourite costs
      // nothing.
      const favourite = heroes[state.selectedIndex] ?? refuse(Result.ActNOSelect);
      const count = one ? 1 : terms.packCount;
      // The price is for one summon and is multiplied by the count here. Paying comes before
      // summoning and granting, so prizes are handed out after the price is settled.
      pay(player, times([priceOfEach(player, one)], count));
      const prizes = summonFavourite({
        made: state.made,
        count,
        certainAt: WISH_CERTAIN_AT,
        favourite,
        others: routinePrizes(player, kind),
        random: player.turn.random,
      });
      // Raised after the summon, which needs the number made before this draw to find the place in
      // a pack where the favourite is due.
      state.made += count;
      return { rewards: grant(player, prizes) };
    },
  };
}

/**
 * Both events use the same rules, but each has its own pool kind and its own state.
 */
const flipCards = activity(ActType.TYPE_翻牌活动);
const flipPool = wishPool(flipCards, ItemPoolKind.FLIP_CARD);
flipCards.answer(ActFlopCardGachaHeroPanelRequest, flipPool.panel);
flipCards.answer(ActFlopCardGachaHeroSelectRequest, flipPool.select);
flipCards.answer(ActFlopCardGachaHeroRequest, flipPool.draw);

const weeklyCards = activity(ActType.TYPE_周卡活动);
const weeklyPool = wishPool(weeklyCards, ItemPoolKind.WEEKLY_CARD);
weeklyCards.answer(ActWeeklyCardGachaHeroPanelRequest, weeklyPool.panel);
weeklyCards.answer(ActWeeklyCardGachaHeroSelectRequest, weeklyPool.select);
weeklyCards.answer(ActWeeklyCardGachaHeroRequest, weeklyPool.draw);
