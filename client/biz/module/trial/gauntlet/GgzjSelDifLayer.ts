/*
 * Fills three cards once, when the view is built, from the difficulty table, the player's power
 * and the unlocked types it was given. A tap on a card's button closes the view and opens the map
 * with that type.
 */
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { Res } from '../../../../core/res/Res';
import { UIText } from '../../../../core/text/UIText';
import { showRewards } from '../../../../ui/parts/goods/showRewards';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../../ui/tables/UIConst';
import { UIName } from '../../../../ui/tables/UIName';
import { gameview } from '../../../../ui/view/gameview';
import { ViewMgr } from '../../../../ui/view/ViewMgr';
import { UI_xuanzenandu } from './GgzjSelDifLayer.page';

const CARDS = [0, 1, 2] as const;
const ENOUGH = '#ffcf0f';
const TOO_WEAK = '#FF0000';

/** Chooses the difficulty of the day's run. It is the map that tells the server. */
@gameview('GgzjSelDifLayer')
export class GgzjSelDifLayer extends UI_xuanzenandu {
  /** `select` has the difficulties that the player has unlocked. */
  constructor(select: readonly number[] = []) {
    super();
    for (const index of CARDS) this.showCard(index, select);
  }

  private showCard(index: (typeof CARDS)[number], select: readonly number[]): void {
    // Types count from 1, cards from 0.
    const type = index + 1;
    // A row without a condition asks for power 0, which also keeps the power plate hidden.
    const { condition = 0, itemValue } = CfgUtil.getJsonDataById(Res.Json.JSON_ggzjDif, 'type', type)!;
    const isStrong = ServiceHub.player.info.power >= condition;
    // Both are needed. With [1, 2] unlocked, the third card has type 3 and stays without a button
    // however strong the player is.
    const isSelectable = isStrong && select.includes(type);
    this[`btn_select${index}`].visible = isSelectable;
    btnAddClick(this[`btn_select${index}`], this, this.choose, [type]);
    this[`lab_lock${index}`].text = isSelectable ? '' : UIText.TEXT_GGZJ_SELDIF_TIPS[index]!;
    this[`img_power${index}`].visible = !isSelectable && condition > 0;
    this[`lab_power${index}`].text = `${CfgUtil.formatNum(condition)}`;
    // The plate also shows for a strong player who has not unlocked the type; its colour then
    // tells that power is not what is lacking.
    this[`lab_power${index}`].color = isStrong ? ENOUGH : TOO_WEAK;
    showRewards(this[`lst_reward${index}`], itemValue);
  }
  private choose(type: number): void {
    this.close();
    ViewMgr.createUIByName(UIName.UI_Name_Ggzj, UI_SHOW_TYPE.TYPE_SHOW, UI_ZORDER.ZORDER_2nd_UI, type);
  }
}
