/*
 * Holds what level rows and welfare rows have in common: paid goods with their locks, and a button
 * that fits the row's state. Depending on that state, a tap claims the reward, shows a tip, or
 * opens the purchase dialog for the paid half.
 */
import type { WarOrderKind } from '../../../../content/tables/activity/goals/warOrders';
import type { ItemValue } from '../../../../content/tables/values';
import type { WarOrderRewardType } from '../../../../protocol/enums/activity';
import { btnAddClick } from '../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { UIText } from '../../../core/text/UIText';
import type { List } from '../../../engine/controls/list';
import type { Node } from '../../../engine/nodes/node';
import { outdate } from '../../../net/live';
import { showItem } from '../../../ui/parts/goods/showRewards';
import { showRewardLayer } from '../../../ui/reward/RewardLayer';
import { UIName } from '../../../ui/tables/UIName';
import { showTipLayer } from '../../../ui/toast/TipLayer';
import { DAILY, type RowState, WarOrderRewardState } from './orderRules';
import { WarOrderMgr } from './WarOrderMgr';

/**
 * A kind without a table row opens nothing.
 */
export function offerOrder(kind: WarOrderKind): void {
  const row = WarOrderMgr.getCfg(kind);
  if (row) ServiceHub.ui.showView(UIName.UI_Name_Act_WarOrderBuy, [row]);
}

function claimReward(view: object, kind: WarOrderKind, type: WarOrderRewardType, id: number): void {
  // The kind picks the message, while `type` inside it tells level rewards from welfare rewards.
  const send = kind === DAILY ? WarOrderMgr.sendWarOrderDailyReward : WarOrderMgr.sendWarOrderClimbReward;
  send({ type, id }, view, ({ rewards }) => {
    showRewardLayer(rewards);
    // The claim does not touch the row itself; its button changes only when a new panel record is
    // drawn.
    outdate();
  });
}

/** Fills a list of paid rewards, which wear a lock until the order is bought. */
export function showPaid<V extends { lock: Node }>(list: List<V>, goods: readonly ItemValue[], locked: boolean): void {
  // The handler is set before the goods and holds on to `locked`, so a change in the purchase
  // state needs a new call.
  list.onRender(list, (cell) => {
    showItem(cell, cell.dataSource);
    cell.lock.visible = locked;
  }).array = goods;
}

/** Shows the one button that a level or a welfare row has in its state. */
export function showRowButton(
  view: object,
  row: Record<'btn_get' | 'btn_no' | 'btn_again', Node>,
  state: RowState,
  ...reward: readonly [kind: WarOrderKind, type: WarOrderRewardType, id: number]
): void {
  // RECEIVED matches none of the three, so a finished row has no button.
  row.btn_get.visible = state === WarOrderRewardState.AVAILABLE;
  row.btn_no.visible = state === WarOrderRewardState.NOT_AVAILABLE;
  row.btn_again.visible = state === WarOrderRewardState.GET_IT_AGAIN;
  // Bound at each rendering, because the row may now stand for another reward.
  btnAddClick(row.btn_get, row, () => claimReward(view, ...reward));
  btnAddClick(row.btn_no, row, () => showTipLayer(UIText.TEXT_XTWD_TIP_8));
  btnAddClick(row.btn_again, row, offerOrder, [reward[0]]);
}
