/*
 * Fills the drop dialog with the band of the current stage and those after it, then shrinks the
 * dialog to the rows in use. The constructor does this once, from the stage held when the view is
 * made.
 */
import type { ProduceRow } from '../../../../../../content/tables/campaign/campaign';
import { CfgTables } from '../../../../../core/cfg/CfgTables';
import { Res } from '../../../../../core/res/Res';
import { GameData } from '../../../../../core/state/GameData';
import { UIText } from '../../../../../core/text/UIText';
import { format } from '../../../../../core/utils/string';
import type { CellOf } from '../../../../../engine/controls/list';
import { showDrops } from '../../../../../ui/parts/goods/showRewards';
import { Kit } from '../../../../../ui/tables/Kit';
import { gameview } from '../../../../../ui/view/gameview';
import { UI_diaoluo } from './DropInfoLayer.page';

const BANDS = 4;

/** What drops at the current stage, and what will at those to come. */
@gameview('DropInfoLayer', { rootThrough: true })
export class DropInfoLayer extends UI_diaoluo {
  private readonly stage = GameData.gameData.game.curMapId;

  constructor() {
    super();
    const all = CfgTables.getTable(Res.Json.JSON_worldproduce).getArray();
    // Bands that end before the stage fall away, and the table's order decides which come first.
    // At stage 25, bands 11-20, 21-30 and 31-40 leave the last two.
    const bands = all.filter(({ levelmax }) => levelmax >= this.stage).slice(0, BANDS);
    this.lst_item.onRender(this, this.showBand).array = bands;
    // With two bands and a cell height of 146, list and board both lose 292, so the board goes
    // from 692 to 400.
    const unused = (BANDS - bands.length) * this.lst_item.cellHeight;
    this.lst_item.height -= unused;
    this.box_board.height -= unused;
  }

  private showBand(cell: CellOf<DropInfoLayer['lst_item'], ProduceRow>): void {
    const { levelmin, levelmax, itemValue } = cell.dataSource;
    // The upper end needs no check, since the constructor kept just the bands that reach the
    // stage.
    const isCurrent = levelmin <= this.stage;
    const coming = levelmin === levelmax ? UIText.TEXT_DROP_INFO_LAB_2 : UIText.TEXT_DROP_INFO_LAB_3;
    cell.lab_title.text = isCurrent ? UIText.TEXT_DROP_INFO_LAB_1 : format(coming, levelmin, levelmax);
    cell.img_row.skin = (isCurrent ? Kit.row_on : Kit.row).skin;
    showDrops(cell.list_reward, itemValue);
  }
}
