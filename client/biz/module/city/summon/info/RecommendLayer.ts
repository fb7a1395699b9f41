/*
 * Stacks one cell for each row of the line-up table in a scrolling panel, and places them anew
 * when one opens or closes.
 */
import { CfgTables } from '../../../../../core/cfg/CfgTables';
import { Res } from '../../../../../core/res/Res';
import { UIText } from '../../../../../core/text/UIText';
import { gameview } from '../../../../../ui/view/gameview';
import { RecommendCell } from './RecommendCell';
import { UI_tuijianzhenrong } from './RecommendLayer.page';

/** Line-ups worth collecting. */
@gameview('RecommendLayer')
export class RecommendLayer extends UI_tuijianzhenrong {
  /**
   * Built before the constructor's body runs, so updateInfo already finds the cells there.
   */
  private readonly cells = CfgTables.getTable(Res.Json.JSON_WellLineUp).rows.map((row) =>
    this.panel_info.addChild(new RecommendCell(this, row)),
  );

  constructor() {
    super();
    this.lab_title.text = UIText.TEXT_RECOMMEND_INFO1;
    this.panel_info.vScrollBar.hide = true;
    this.updateInfo();
  }

  /**
   * Closed cells stand at 0, 182, 364; with the first one open, the second moves to 405.
   */
  updateInfo(): void {
    let y = 0;
    for (const cell of this.cells) {
      cell.y = y;
      y += cell.height;
    }
    this.panel_info.contentHeight = y;
  }
}
