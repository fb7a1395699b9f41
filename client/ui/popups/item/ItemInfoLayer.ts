/*
 * Shows an item of the bag and lets the player use it, follow its link or see where to get it. The
 * constructor keeps the item, picks the buttons by its table row and then fills the page. Using a
 * single one sends a request from here, while several are passed on to the dialog that asks for a
 * number. The other ways out close this dialog themselves; a use is closed by the server's answer.
 */
import type { ItemRow } from '../../../../content/tables/goods/items';
import { ItemKind } from '../../../../protocol/enums/item';
import { ItemUseRequest, ItemUseResponse } from '../../../../protocol/messages';
import { CfgUtil } from '../../../core/cfg/CfgUtil';
import { checkFunctionIsOpen } from '../../../core/general/functions';
import { btnAddClickWithName } from '../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { Res } from '../../../core/res/Res';
import { UIText } from '../../../core/text/UIText';
import { format } from '../../../core/utils/string';
import type { Node } from '../../../engine/nodes/node';
import { getTipGoData, showTipGoLayer } from '../../helper/whereToGet';
import { UIName } from '../../tables/UIName';
import { ZOrderLevel } from '../../tables/ZOrderLevel';
import { gameview } from '../../view/gameview';
import { UI_daojuxiangqing } from './ItemDetail.page';
import { itemRow, showItemDetail } from './showItemDetail';

const NONE = -1;

/** An item of the player's own bag, with what can be done with it. */
@gameview('ItemInfoLayer', { zorderLevel: ZOrderLevel.INFO })
export class ItemInfoLayer extends UI_daojuxiangqing {
  private readonly item: { type: number; id: number; num: number };

  constructor([type = 0, id = 0, num = 1]: readonly [type?: number, id?: number, num?: number]) {
    super();
    this.item = { type, id, num };
    this.showButtons();
    showItemDetail(this, { type, id });
    // The request is sent without a callback, so this listener is what closes the dialog. A
    // refused use leaves it open.
    ServiceHub.net.listenResponse(ItemUseResponse, { thisObj: this, func: () => this.close() });
  }

  private showButtons(): void {
    const { btn_use, btn_source, item } = this;
    const row = itemRow(item);
    // An item that no table knows has no row and so counts as not usable.
    const isUsable = row?.available === 1 && row.type > 0;
    const isLink = row?.type === ItemKind.LINK;
    btn_use.visible = isUsable;
    // Links were never short of a button, so theirs says where to get them even if nothing does.
    btn_source.visible = getTipGoData(item)?.tid === item.id || (isUsable && isLink);
    // They differ when just one of them shows, and that one goes to the middle. Moving the hidden
    // one along changes nothing that can be seen.
    if (btn_use.visible !== btn_source.visible) for (const button of [btn_use, btn_source]) putInMiddle(button);
    btnAddClickWithName(btn_source, this, this.ButtonSource, UIText.TEXT_PUBLIC_INFO11);
    // The row is bound to the click, so the handlers need not look it up again. Without a row the
    // button is hidden already and gets no handler.
    if (row)
      btnAddClickWithName(btn_use, this, isLink ? this.ButtonLink : this.ButtonUse, UIText.TEXT_PUBLIC_INFO10, [row]);
  }

  private ButtonUse({ lvLimit }: ItemRow): void {
    const { item } = this;
    // A level equal to the limit is enough: with a limit of 20, level 19 gets the tip and level 20
    // may use the item.
    if (ServiceHub.player.info.level < lvLimit) ServiceHub.ui.floatTips(format(UIText.TEXT_PUBLIC_TIP1, lvLimit));
    else if (item.num > 1) {
      ServiceHub.ui.showView(UIName.UI_Name_ItemUse, [item]);
      this.close();
    } else ServiceHub.net.sendMsg({ req: ItemUseRequest, dataId: item.id, num: 1 });
  }
  private ButtonLink({ functionid, uinumber }: ItemRow): void {
    const target = functionid === NONE ? undefined : CfgUtil.getJsonDataById(Res.Json.JSON_Function, 'id', functionid);
    // With no function to go to, or one that is not open, the dialog stays.
    if (!target || !checkFunctionIsOpen(target.modular, true)) return;
    // A first number of -1 means that the view gets no arguments, while [2, 1] is passed as it is.
    ServiceHub.ui.linkGo(target.view, uinumber[0] === NONE ? [] : uinumber);
    this.close();
  }
  private ButtonSource(): void {
    // The item is kept in a field, so it can still be handed on once this dialog is closed.
    this.close();
    showTipGoLayer(this.item);
  }
}

function putInMiddle(button: Node): void {
  button.centerX = 0;
}
