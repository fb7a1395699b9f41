/*
 * Lists the formations that kept a hero and leads the player to them. The constructor turns the
 * kinds in the reply into config rows, showFormat draws one row in a cell, and the button of that
 * cell passes the same row to goTo. goTo follows the link of the row and then closes the dialog.
 */
import type { FormatRow } from '../../../../../../../content/tables/battle/battles';
import { btnAddClick } from '../../../../../../core/general/widgets/buttons';
import type { CellOf } from '../../../../../../engine/controls/list';
import { gameScreen } from '../../../../../../ui/helper/mainMenu';
import { UIHelper } from '../../../../../../ui/helper/UIHelper';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../../../../ui/tables/UIConst';
import { gameview } from '../../../../../../ui/view/gameview';
import { formatRowOf } from './formatRowOf';
import { UI_wujiangxiexiashibai } from './RoleUnloadFailLayer.page';

/** The formations that would not let a hero go, and the way to each. */
@gameview('RoleUnloadFailLayer')
export class RoleUnloadFailLayer extends UI_wujiangxiexiashibai {
  constructor([{ failFormats }]: readonly [reply: { failFormats: readonly number[] }]) {
    super();
    // A kind without a config row becomes an empty array and so drops out of the list: if just one
    // of two kinds has a row, one cell is shown.
    this.list_format.onRender(this, this.showFormat).array = failFormats.flatMap((kind) => formatRowOf(kind) ?? []);
    btnAddClick(this.btn_sure, this, () => this.close());
  }

  private showFormat(cell: CellOf<RoleUnloadFailLayer['list_format'], FormatRow>): void {
    const { lab_name, dataSource: row } = cell;
    lab_name.text = row.name;
    cell.lab_desc.text = row.desc;
    // Has to come after the name is set, since the width follows the text. A name at x 24 that is
    // 130 wide puts the note at 159.
    cell.lab_tip.x = lab_name.x + lab_name.width + 5;
    btnAddClick(cell.btn_go, this, this.goTo, [row]);
  }
  private goTo({ link, param }: FormatRow): void {
    // The main screen is brought up before the link is followed; if there is none, the link is
    // followed all the same.
    gameScreen()?.showMainUI(true);
    const { TYPE_POPUP: showType } = UI_SHOW_TYPE;
    UIHelper.LinkGo({ linktype: link, linkref: [param], zorder: UI_ZORDER.ZORDER_5th_UI, showType });
    this.close();
  }
}
