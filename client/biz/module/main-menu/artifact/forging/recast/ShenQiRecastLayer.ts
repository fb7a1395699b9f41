/*
 * Fills the recast popup for one artifact record: the price and the artifact's name go into the
 * tip, and the refund into the list. Nothing is sent until the player presses the sure button, and
 * the popup then closes from the callback handed to the reset request. Cancel closes it at once.
 */
import type { ShenqiRecord } from '../../../../../../../protocol/messages';
import { globalParameter } from '../../../../../../core/cfg/globalParameter';
import { nameOf } from '../../../../../../core/general/holdings';
import { btnAddClick } from '../../../../../../core/general/widgets/buttons';
import { UIText } from '../../../../../../core/text/UIText';
import { format } from '../../../../../../core/utils/string';
import { showRewards } from '../../../../../../ui/parts/goods/showRewards';
import { ListUtil } from '../../../../../../ui/parts/layout/ListUtil';
import { gameview } from '../../../../../../ui/view/gameview';
import { ShenqiMgr } from '../../ShenqiMgr';
import { refundOf } from './refundOf';
import { UI_chongzhu } from './ShenQiRecastLayer.page';

/** Asks before an artifact gives back what it was cultivated with. */
@gameview('ShenQiRecastLayer', { keepAfterClose: true, rootThrough: true })
export class ShenQiRecastLayer extends UI_chongzhu {
  /**
   * Where the page put the list, read once at construction, before any centring can have moved it.
   */
  private readonly place = { x: this.list_reward.x };

  initView([info]: readonly [record: ShenqiRecord]): void {
    const cfg = ShenqiMgr.getCfg(info.dataId)!;
    const price = globalParameter('artifactResetCost');
    this.lab_tip.text = format(UIText.TEXT_SHENQI_INFO_22, price.count, nameOf(price), cfg.name);
    showRewards(this.list_reward, refundOf({ cfg, info }));
    ListUtil.centerList(this.list_reward, this.place);
    btnAddClick(this.btn_cancel, this, () => this.close());
    btnAddClick(this.btn_sure, this, () => ShenqiMgr.sendNiuBeeReset({ code: info.code }, this, () => this.close()));
  }
  /**
   * The view is kept after closing, so the list goes back to its laid-out place and the next
   * opening centres from there rather than from the last shift.
   */
  override onClosed(): void {
    this.list_reward.x = this.place.x;
  }
}
