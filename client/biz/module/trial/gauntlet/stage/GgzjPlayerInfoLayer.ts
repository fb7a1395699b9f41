/*
 * Fills the stage popup from a run and the row of one stage, and leads on to the formation.
 * Everything is set once in the constructor, since the pair it is given does not change while the
 * popup is open. The same pair is handed on when the player goes to arrange the heroes.
 */
import { RewardType } from '../../../../../../protocol/enums/reward';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { UIText } from '../../../../../core/text/UIText';
import { format } from '../../../../../core/utils/string';
import { showRewards } from '../../../../../ui/parts/goods/showRewards';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../../../ui/tables/UIConst';
import { UIName } from '../../../../../ui/tables/UIName';
import { gameview } from '../../../../../ui/view/gameview';
import { ViewMgr } from '../../../../../ui/view/ViewMgr';
import type { Run, StageRow } from '../run';
import { UI_guankaxiangqing } from './GgzjPlayerInfoLayer.page';

/** As many rewards stand side by side; the list scrolls beyond. */
const COLUMNS = 4;

/** Who holds the next stage of the gauntlet, and what it pays. */
@gameview('GgzjPlayerInfoLayer')
export class GgzjPlayerInfoLayer extends UI_guankaxiangqing {
  /**
   * The opener passes one tuple, in the order run, then stage.
   */
  constructor([run, stage]: readonly [Run, StageRow]) {
    super();
    this.lab_title.text = format(UIText.TEXT_GGZJ_INFO_TITLE, stage.level);
    this.img_land.skin = `ggzj/nandu_${stage.difficulty}.png`;
    this.img_head.skin = stage.icon;
    this.lab_name.text = stage.name;
    this.lab_level.text = `${stage.herolv}`;
    this.fot_power.value = `${stage.dps}`;
    // The row holds bare hero ids, so each becomes a reward of one hero, which lets the reward
    // cells draw the enemies too.
    const enemies = stage.heroid.map((id) => ({ type: RewardType.TYPE_HERO, id, count: 1 }));
    showRewards(this.lst_enemy, enemies);
    const { cellWidth, spaceX } = this.lst_reward;
    // Cells have gaps between them but none after the last, hence the subtraction. With cells of
    // 80 and gaps of 10, three rewards take 3 × 90 − 10 = 260, and six are held to four columns,
    // 350.
    this.lst_reward.width = Math.min(stage.itemValue.length, COLUMNS) * (cellWidth + spaceX) - spaceX;
    showRewards(this.lst_reward, stage.itemValue);
    btnAddClick(this.btn_buzhen, this, this.openFormation, [run, stage]);
  }

  private openFormation(run: Run, stage: StageRow): void {
    ViewMgr.createUIByName(UIName.UI_Name_GgzjBuZhen, UI_SHOW_TYPE.TYPE_POPUP, UI_ZORDER.ZORDER_3rd_UI, [run, stage]);
    this.close();
  }
}
