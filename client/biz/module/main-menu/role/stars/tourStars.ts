/** What the tours of the star views have in common, on the account `rich`. */
import {
  HeroInfoRequest,
  type HeroRecord,
  HeroStarStageUpRequest,
  HerosRequest,
} from '../../../../../../protocol/messages';
import type { Hand } from '../../../../../app/dev/play/Hand';
import { RoleTab } from '../../../../../core/enums/tabs';
import type { TourStop } from '../../../../../ui/view/tour';
import { materialsFor } from './materials/candidates';

/**
 * What is left of a human's dataId without its last five digits: 2130104 / 100000, rounded down,
 * is 21.
 */
const HUMANS = 21;

/** The roster, and its first human of this star. */
export async function humanOf(hand: Hand, star: number): Promise<{ hero: HeroRecord; heros: HeroRecord[] }> {
  const { heros } = await hand.ask(HerosRequest);
  // The account has to hold such a hero; the `!` does not check it.
  const hero = heros.find((one) => one.star === star && Math.floor(one.dataId / 100_000) === HUMANS)!;
  return { hero, heros };
}

export const detailOf = async (hand: Hand, { code }: HeroRecord) => (await hand.ask(HeroInfoRequest, { code })).info!;

export async function winOrders(hand: Hand, ...orders: number[]): Promise<void> {
  for (const starStage of orders) {
    // Asked anew for each order, since the one before has used up heroes and changed the hero's
    // `starStage`.
    const { hero, heros } = await humanOf(hand, 10);
    // Heroes who stand in a formation are left out, so that none of them is spent.
    const free = heros.filter(({ formats }) => formats.length === 0);
    const expend = materialsFor(hero, free, starStage)[1];
    await hand.ask(HeroStarStageUpRequest, { code: hero.code, star: hero.star, starStage, expend });
  }
}

/**
 * The roster is asked for when the stop is played, not when the table is built, so it includes
 * what a `prepare` has changed.
 */
const onStarTab = (star: number) => async (hand: Hand) => {
  const { hero, heros } = await humanOf(hand, star);
  return [[hero, heros, heros, RoleTab.STAR_UP]];
};

/** States of the hero view. */
export const starTabStates: Record<string, TourStop> = {
  star4: { args: onStarTab(4) },
  star9: {
    args: onStarTab(9),
    // Stops with a hero chosen but nothing paid, to show a partly filled tab.
    async act(_view, hand) {
      await hand.tap('RoleLayer list_starcost[1] img_bg');
      await hand.tap('StarUpSelectLayer list_array[0] img_bg');
      await hand.tap('StarUpSelectLayer btn_select');
    },
  },
  orders: { prepare: (hand) => winOrders(hand, 1, 2), args: onStarTab(10) },
};
