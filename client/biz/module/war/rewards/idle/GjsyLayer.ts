/*
 * Fills the idle pop-up from a number of seconds and from the drops of the current stage, then
 * offers a way to the campaign. The constructor sets texts and list, the button runs go, and
 * onClosed puts the title back and lets the next automatic layer come.
 */
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { GameData } from '../../../../../core/state/GameData';
import { time2Str2 } from '../../../../../core/utils/time';
import { UIHelper } from '../../../../../ui/helper/UIHelper';
import { showDrops } from '../../../../../ui/parts/goods/showRewards';
import { UIConst } from '../../../../../ui/tables/UIConst';
import { gameview } from '../../../../../ui/view/gameview';
import { currentDrops } from '../../progress';
import { UI_guajishouyi } from './GjsyLayer.page';
import { GJSY_PICTURES } from './gjsyPictures';

/** Greets a player who was long away with what waits in the idle chest. */
@gameview('GjsyLayer', { showAfterLoaded: true, res: GJSY_PICTURES })
export class GjsyLayer extends UI_guajishouyi {
  constructor(seconds: number) {
    super();
    // Done only while nowNextLayer holds a name; onClosed makes the call without an argument in
    // either case.
    if (UIHelper.nowNextLayer !== UIConst.UI_Name_NULL) GameData.gameLayer?.changeTitleMainZorder(1);
    this.lab_time.text = time2Str2(seconds);
    // Without current drops the list is shown empty.
    showDrops(this.list_reward, currentDrops()?.itemValue ?? []);
    btnAddClick(this.btn_go, this, this.go);
  }
  override onClosed(): void {
    GameData.gameLayer?.changeTitleMainZorder();
    UIHelper.showAutoLayer();
  }

  /**
   * The campaign is brought up before the pop-up closes.
   */
  private go(): void {
    GameData.gameLayer?.switchWarLayer();
    // So that the menu marks the campaign too.
    GameData.gameLayer?.showMainUI(true);
    this.close();
  }
}
