/*
 * Shows two tabs: milestones for invited players, and one reward for starting the game from the
 * platform's collection. A single info reply feeds both, as showInfo fills the milestone list and
 * sets the state of the collection button. After that showTab picks which of the two boxes is
 * visible. The rows and the collection button each send their own request through claim.
 */
import { CanGet } from '../../../../protocol/enums/activity';
import {
  type ActMilestone,
  WeiXinInviteFriendsCollectDrawRewardRequest,
  WeiXinInviteFriendsDrawRewardRequest,
  WeiXinInviteFriendsInfoRequest,
  type WeiXinInviteFriendsInfoResponse,
} from '../../../../protocol/messages';
import { CfgUtil } from '../../../core/cfg/CfgUtil';
import { progressText } from '../../../core/cfg/numberText';
import { Channel, ChannelType } from '../../../core/config/Channel';
import { generalFunc } from '../../../core/general/generalFunc';
import { btnAddClick } from '../../../core/general/widgets/buttons';
import { SDKUtils } from '../../../core/native/SDKUtils';
import { Res } from '../../../core/res/Res';
import { GameData } from '../../../core/state/GameData';
import { UIText } from '../../../core/text/UIText';
import { format } from '../../../core/utils/string';
import type { CellOf } from '../../../engine/controls/list';
import { showRewards } from '../../../ui/parts/goods/showRewards';
import { ListUtil } from '../../../ui/parts/layout/ListUtil';
import { gameview } from '../../../ui/view/gameview';
import { activityPage } from '../activityPage';
import { showClaim } from '../parts/showClaim';
import { UI_shoucangfenxiang } from './share.page';

const INVITE_TAB = 0;
const INVITATION = 2;
const COLLECT_PACK = 30;
/** The platform's number for a start from the player's collection. */
const FROM_COLLECTION = 1089;

/** Rewards for invited players, and one for keeping the game in the platform's collection. */
@gameview('ActCollectLayer')
export class ActCollectLayer extends activityPage(UI_shoucangfenxiang, WeiXinInviteFriendsInfoRequest) {
  /**
   * Both defaults are needed: the outer one covers a call with no arguments, the inner one an
   * empty list. Either way the layer opens on the invitations.
   */
  constructor([tab = INVITE_TAB]: readonly [tab?: number] = []) {
    super();
    // The tab is chosen before the listener is added, and showInfo calls showTab itself once there
    // is data to show.
    this.list_type.selectedIndex = tab;
    this.list_type.on('change', this, this.showTab);
    this.list_array.onRender(this, this.showMilestone);
    btnAddClick(this.btn_share, this, invite);
    // The collection's reward is read from the client's own table and not from the reply; a
    // missing row leaves the list empty.
    const pack = CfgUtil.getJsonDataById(Res.Json.JSON_PackAgeData, 'id', COLLECT_PACK);
    showRewards(this.list_reward, pack?.itemValue ?? []);
    ListUtil.centerList(this.list_reward, { x: this.list_reward.x });
    this.start();
  }

  protected showInfo({ ifns, collect }: WeiXinInviteFriendsInfoResponse): void {
    // The result is not used, because the array itself is reordered. Once milestone 1 is claimed
    // the ids read 2, 3, 4, 1.
    generalFunc.CompareActShow(ifns);
    this.list_array.array = ifns;
    // Without launch parameters Number(undefined) gives NaN, which equals nothing, so the reward
    // stays out of reach. The conversion also lets a scene given as text match.
    const waiting = Number(generalFunc.getWxParmas()?.scene) === FROM_COLLECTION ? CanGet.OPEN : CanGet.NOT_YET;
    // A reward already collected counts as taken whatever scene the game was started from.
    showClaim(this.btn_get, collect ? CanGet.TAKEN : waiting, {
      get: () => this.claim(WeiXinInviteFriendsCollectDrawRewardRequest, {}),
      spaced: true,
    });
    this.showTab();
  }

  /**
   * Both boxes are hidden on the page and stay so until info is there. A tab tapped earlier only
   * changes selectedIndex, which the call at the end of showInfo picks up.
   */
  private showTab(): void {
    if (!this.info) return;
    this.img_share.visible = this.list_type.selectedIndex === INVITE_TAB;
    this.img_collect.visible = !this.img_share.visible;
  }

  private showMilestone(row: CellOf<ActCollectLayer['list_array'], ActMilestone>): void {
    const { id, condition, canget, curs } = row.dataSource;
    row.lab_title.text = format(UIText.TEXT_ACT_COLLECT_INFO4, condition);
    // The count of invited players is the same for all rows and only the condition differs: 3
    // invited against a condition of 5 gives (3/5).
    row.lab_num.text = `(${progressText(this.info?.invitenum ?? 0, condition)})`;
    showRewards(row.list_reward, curs);
    showClaim(row.btn_get, canget, {
      get: () => this.claim(WeiXinInviteFriendsDrawRewardRequest, { id }),
      spaced: true,
    });
  }
}

/**
 * Only on these two channels does the shared link carry the player's code; on others the query is
 * null and the share goes out without it.
 */
function invite(): void {
  const carriesCode = Channel.CUR_CHANNEL === ChannelType.CHANNEL_WX || Channel.CUR_CHANNEL === ChannelType.CHANNEL_QN;
  SDKUtils.SDKShare(carriesCode ? `invitecode=${GameData.gameData.player.code}` : null, null, INVITATION);
}
