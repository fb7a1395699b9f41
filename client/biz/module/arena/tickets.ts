/** Challenge tickets, for the views that spend them. */

import { RewardType } from '../../../../protocol/enums/reward';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../ui/tables/UIConst';
import { UIName } from '../../../ui/tables/UIName';
import { ViewMgr } from '../../../ui/view/ViewMgr';
import { AddItemConst } from './AddItemConst';

/**
 * The price of one challenge. `as const` keeps the exact values in its type.
 */
export const TICKET = { type: RewardType.TYPE_ITEM, id: 1018, num: 1 } as const;

/**
 * Opens the shared dialog for adding items; `kind` tells it what is being bought.
 */
export function openTicketDialog(): void {
  const kind = AddItemConst.ADD_ITEM_TYPE.TYPE_竞技场次数;
  ViewMgr.createUIByName(UIName.UI_Name_AddItem, UI_SHOW_TYPE.TYPE_POPUP, UI_ZORDER.ZORDER_4th_UI, kind);
}
