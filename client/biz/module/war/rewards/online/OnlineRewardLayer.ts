/*
 * Shows the day's online rewards, counts down to the next one and claims those that are due.
 * Server data comes in through initView and onIdleData, and both replace info and call showStates.
 * Between replies count adds to info.time by itself, and onClaimed adds to info.received.
 * showStates works out all states from info, so it must run after each change that can alter one.
 */
import { ConquestDataUpdateResponse, type ConquestOnlineRecvResponse } from '../../../../../../protocol/messages';
import { onTap } from '../../../../../core/general/widgets/taps';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { UIText } from '../../../../../core/text/UIText';
import { format } from '../../../../../core/utils/string';
import type { CellOf } from '../../../../../engine/controls/list';
import { timers } from '../../../../../engine/time/timers';
import { showItem } from '../../../../../ui/parts/goods/showRewards';
import { Kit } from '../../../../../ui/tables/Kit';
import { gameview } from '../../../../../ui/view/gameview';
import { ConquestMgr, type OnlineInfo } from '../../ConquestMgr';
import { UI_zaixianjiangli } from './OnlineRewardLayer.page';
import {
  isReached,
  nextOnlineReward,
  ONLINE_TICK,
  type OnlineEntry,
  OnlineRewardState,
  onlineEntries,
  timeLeftText,
} from './onlineStates';

const { NOT_AVAILABLE, NOT_AVAILABLE_2, AVAILABLE, RECEIVED } = OnlineRewardState;
/**
 * Both states mean reached but not claimed; they differ only in whose turn it is.
 */
const isDue = (state: OnlineRewardState) => state === AVAILABLE || state === NOT_AVAILABLE_2;

/** The ladder of rewards for the time spent in the game today. */
@gameview('OnlineRewardLayer', { rootThrough: true, keepAfterClose: true })
export class OnlineRewardLayer extends UI_zaixianjiangli {
  /** A copy, since the button counts on its own. */
  private info: OnlineInfo = { time: 0, received: [] };

  initView(info: OnlineInfo): void {
    ServiceHub.net.listenResponse(ConquestDataUpdateResponse, { thisObj: this, func: this.onIdleData });
    // The array is copied too, because onClaimed pushes into it.
    this.info = { time: info.time, received: [...info.received] };
    this.showStates();
  }
  /** The tab asks again after a pause and on a new day. */
  private onIdleData({ onlineTime, onlineReceived }: ConquestDataUpdateResponse): void {
    this.info = { time: onlineTime, received: [...onlineReceived] };
    this.showStates();
  }

  private showStates(): void {
    const entries = onlineEntries(this.info);
    this.lst_item.onRender(this, this.showEntry).array = entries;
    // The first row not yet reached; the countdown runs towards it even while earlier ones wait to
    // be claimed.
    const target = entries.find(({ state }) => state === NOT_AVAILABLE)?.row;
    // Must come before the new loop and before the return: otherwise an old count could go on
    // towards a target already passed.
    timers.clear(this, this.count);
    if (!target) return;
    this.lab_time.text = timeLeftText(target, this.info);
    timers.loop(ONLINE_TICK, this, this.count, [target]);
  }
  /**
   * At 299,000 ms a target of 5 minutes has one tick to go; the next makes it due, and showStates
   * picks the row after it or stops.
   */
  private count(target: OnlineEntry['row']): void {
    this.info.time += ONLINE_TICK;
    if (isReached(target, this.info)) this.showStates();
    else this.lab_time.text = timeLeftText(target, this.info);
  }

  private showEntry(cell: CellOf<OnlineRewardLayer['lst_item'], OnlineEntry>): void {
    const { row, state } = cell.dataSource;
    // The item gets a handler that does nothing, as the tap is dealt with on the whole row.
    showItem(cell.img_bg, row.reward, () => {});
    cell.lab_minutes.text = format(UIText.TEXT_ONLINE_MINUTES, row.time);
    cell.img_row.skin = (state === RECEIVED ? Kit.row_done : isDue(state) ? Kit.row_on : Kit.row).skin;
    // A claimed reward is stamped and greyed; both are set each time, since a cell may have shown
    // another state before.
    cell.img_get.visible = cell.img_bg.gray = state === RECEIVED;
    cell.img_receive.visible = isDue(state);
    // Only the one whose turn it is shines, while the tag marks all that are due.
    cell.ani_light.visible = state === AVAILABLE;
    onTap(cell.img_row, this, this.onEntry, [cell.dataSource]);
  }
  private onEntry({ row, state }: OnlineEntry): void {
    // They are given in their order, whichever is tapped.
    const id = isDue(state) && nextOnlineReward(this.info)?.id;
    // With 1 and 2 due, a tap on 2 asks for 1. A row not yet reached shows its item instead, and a
    // claimed one does nothing.
    if (id) ConquestMgr.getOnlineReward({ id }, this, this.onClaimed);
    else if (state !== RECEIVED) ServiceHub.ui.showItemInfo(row.reward);
  }
  private onClaimed({ id, rewards }: ConquestOnlineRecvResponse): void {
    // The id comes from the reply, as it need not be that of the row tapped.
    this.info.received.push(id);
    this.showStates();
    ServiceHub.ui.showRewardPanel(rewards);
  }
}
