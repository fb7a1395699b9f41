/*
 * Explains a reward on the same page as an item of the bag, but with both buttons hidden, as the
 * thing shown need not belong to the player.
 */
import { RewardType } from '../../../../protocol/enums/reward';
import type { RewardLike } from '../../../core/hub/services';
import { ZOrderLevel } from '../../tables/ZOrderLevel';
import { gameview } from '../../view/gameview';
import { UI_daojuxiangqing } from './ItemDetail.page';
import { showItemDetail } from './showItemDetail';

/** What a reward is, wherever it is offered. */
@gameview('PublicInfoLayer', { zorderLevel: ZOrderLevel.INFO })
export class PublicInfoLayer extends UI_daojuxiangqing {
  /**
   * The empty default lets the star be read even when no reward is passed along.
   */
  constructor([type = 0, id = 0, { star } = {} as RewardLike]: readonly [type?: number, id?: number, of?: RewardLike]) {
    super();
    this.btn_use.visible = this.btn_source.visible = false;
    // A star is handed on for heroes alone, and not when it is 0 or missing.
    showItemDetail(this, type === RewardType.TYPE_HERO && star ? { type, id, star } : { type, id });
  }
}
