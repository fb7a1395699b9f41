/*
 * Offers a share button and, after a reward, a countdown to the next one. The button only starts
 * the share and sends no claim; the layer listens for the draw reply, whoever asked for it, then
 * handles it as a claim and closes. In showInfo the remaining time decides between the button and
 * the countdown, and the countdown's end asks for fresh info.
 */
import {
  WeiXinOnlineDrawRewardResponse,
  WeiXinOnlineInfoRequest,
  type WeiXinOnlineInfoResponse,
} from '../../../../protocol/messages';
import { btnAddClick } from '../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { SDKUtils } from '../../../core/native/SDKUtils';
import { UIText } from '../../../core/text/UIText';
import { now, time2Str2 } from '../../../core/utils/time';
import { showCountdown } from '../../../ui/parts/controls/showCountdown';
import { showRewards } from '../../../ui/parts/goods/showRewards';
import { ListUtil } from '../../../ui/parts/layout/ListUtil';
import { gameview } from '../../../ui/view/gameview';
import { activityPage } from '../activityPage';
import { UI_zaixianfenxiang } from './share.page';

const ONLINE_SHARE = 1;

/** A reward for sharing the game, again and again after a wait. The platform asks for it once the game is shared. */
@gameview('ActShareLayer')
export class ActShareLayer extends activityPage(UI_zaixianfenxiang, WeiXinOnlineInfoRequest) {
  /**
   * Taken before the first centring, so that each later showInfo starts from the same x and not
   * from where the last one left the list.
   */
  private readonly listPlace = { x: this.list_array.x };

  constructor() {
    super();
    btnAddClick(this.btn_share, this, () => SDKUtils.SDKShare(null, null, ONLINE_SHARE));
    ServiceHub.net.listenResponse(WeiXinOnlineDrawRewardResponse, { thisObj: this, func: this.heardReward });
    this.start();
  }

  protected showInfo({ nextdrawtime, cur }: WeiXinOnlineInfoResponse): void {
    showRewards(this.list_array, cur);
    ListUtil.centerList(this.list_array, this.listPlace);
    // nextdrawtime is a time still to wait, not a moment, which is why now() is added below. With
    // 90 000 left the label starts near 00:01:30 and the button is disabled; at 0 or less the
    // label is hidden and the button works.
    this.lab_time.visible = this.btn_share.disabled = nextdrawtime > 0;
    if (nextdrawtime <= 0) return;
    showCountdown(this.lab_time, now() + nextdrawtime, {
      text: (seconds) => time2Str2(seconds) + UIText.TEXT_ACT_SHARE_INFO3,
      done: () => this.ask(),
    });
  }

  private heardReward(reply: WeiXinOnlineDrawRewardResponse): void {
    this.claimed(reply);
    this.close();
  }
}
