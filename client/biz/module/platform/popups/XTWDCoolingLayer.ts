/*
 * Shows both prices for ending a cool-down and sends the request with the chosen way to pay. It
 * does not touch the slot itself: the platform layer listens for the reply and redraws.
 */
import { XtwdCostType } from '../../../../../protocol/enums/platform';
import { iconOf } from '../../../../core/general/holdings';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { Kit } from '../../../../ui/tables/Kit';
import { gameview } from '../../../../ui/view/gameview';
import { clearingPrices, STONE } from '../terms';
import { XtwdMgr } from '../XtwdMgr';
import { UI_shuaxinban } from './popups.page';

/** Offers the end of a slot's cool-down. The platform takes the reply. */
@gameview('XTWDCoolingLayer', { rootThrough: true, keepAfterClose: true })
export class XTWDCoolingLayer extends UI_shuaxinban {
  initView([index]: readonly [index: number]): void {
    const { stones, diamonds } = clearingPrices();
    this.img_stones.skin = iconOf(STONE);
    this.lab_stones.text = `${stones}`;
    this.img_diamonds.skin = Kit.cur_gem.skin;
    this.lab_diamonds.text = `${diamonds}`;
    // The index and the way to pay are bound to the button, and arrive as the arguments of
    // `clearCoolDown`.
    btnAddClick(this.btn_xianshi, this, this.clearCoolDown, [index, XtwdCostType.TYPE_ITEM]);
    btnAddClick(this.btn_xianyu, this, this.clearCoolDown, [index, XtwdCostType.TYPE_DIAMOND]);
    btnAddClick(this.btn_no, this, () => this.close());
  }

  private clearCoolDown(index: number, type: XtwdCostType): void {
    XtwdMgr.sendPlatformUpClearCd({ index, type }, this);
    // Closes without waiting for the reply, so it is gone even when the request is refused.
    this.close();
  }
}
