/*
 * Opens the cultivation view on different artifacts and tabs, among them one that is raised to the
 * top beforehand by raiseToTop.
 */
import { Item } from '../../../../../../content/tables/goods/itemIds';
import { RewardType } from '../../../../../../protocol/enums/reward';
import { NiuBeeRequest, NiuBeeStarUpRequest, NiuBeeStrongRequest } from '../../../../../../protocol/messages';
import type { Hand } from '../../../../../app/dev/play/Hand';
import { tour } from '../../../../../ui/view/tour';

/**
 * The goods are granted before the requests that need them. The loop runs for 3, 4 and 5, which
 * makes three star-ups.
 */
async function raiseToTop(hand: Hand): Promise<void> {
  await hand.gm(`addGoods_${RewardType.TYPE_神器碎片}_9_500`);
  await hand.gm(`addGoods_${RewardType.TYPE_ITEM}_${Item.artifactIron}_9000`);
  await hand.ask(NiuBeeStrongRequest, { code: 'n9', times: 30 });
  for (let star = 3; star < 6; star++) await hand.ask(NiuBeeStarUpRequest, { code: 'n9' });
}

/**
 * Without a tab, undefined is passed on and initView falls back to ForgingTab.STRONG.
 */
const on = (id: number, tab?: number) => async (hand: Hand) => [[await hand.ask(NiuBeeRequest), id, tab]];

export default tour({
  account: 'rich',
  args: on(3),
  states: {
    star: { args: on(9, 1), act: (_, hand) => hand.tap('ShenQiForgingLayer btn_switch') },
    forging: { args: on(4, 2) },
    talent: { args: on(9, 3) },
    activation: { args: on(13) },
    top: { account: 'all', prepare: raiseToTop, args: on(9) },
    topStar: { account: 'all', prepare: raiseToTop, args: on(9, 1) },
  },
});
