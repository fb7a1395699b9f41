/*
 * Runs the friends window, where four tabs draw on four arrays but share one list control. Answers
 * to the live questions are copied into the array fields, and FlushData redraws the list and the
 * counters from those fields. The selected tab decides which array is shown and which buttons a
 * row offers. Buttons send requests without waiting for them; the listeners set up in hearChanges
 * take the replies and mostly ask for the lists again, while a gift to one friend is patched into
 * the arrays held here.
 */
import type { CommandMessage, MessageClass } from '../../../../protocol/codec';
import { RewardType } from '../../../../protocol/enums/reward';
import {
  FriendApplicantListRequest,
  type FriendApplicantListResponse,
  FriendApplicantReceiveRequest,
  FriendApplicantReceiveResponse,
  FriendApplicantRefuseRequest,
  FriendApplicantRefuseResponse,
  FriendApplicantResponse,
  FriendBlackListRemoveRequest,
  FriendBlackListRemoveResponse,
  FriendBlackListRequest,
  type FriendBlackListResponse,
  FriendBlackResponse,
  FriendDeleteRequest,
  FriendDeleteResponse,
  FriendListRequest,
  type FriendListResponse,
  FriendPointGiveRequest,
  FriendPointGiveResponse,
  FriendPointReceiveRequest,
  FriendPointReceiveResponse,
  FriendPointRequest,
  FriendPointResponse,
  FriendReceiveOneButtonRequest,
  FriendReceiveOneButtonResponse,
  FriendReceiveRequest,
  FriendReceiveResponse,
  type FriendRecord,
  FriendRefuseOneButtonRequest,
  FriendRefuseOneButtonResponse,
  type PlayerSummary,
  type RewardRecord,
} from '../../../../protocol/messages';
import { CfgUtil } from '../../../core/cfg/CfgUtil';
import { DataEvents } from '../../../core/events/DataEvents';
import { GameEvent } from '../../../core/events/GameEvent';
import { layerIsInStage } from '../../../core/general/layerIsInStage';
import { btnAddClick } from '../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { Res } from '../../../core/res/Res';
import { UIText } from '../../../core/text/UIText';
import { format } from '../../../core/utils/string';
import type { CellOf } from '../../../engine/controls/list';
import type { Node } from '../../../engine/nodes/node';
import { live } from '../../../net/live';
import { showHeld } from '../../../ui/parts/goods/showHeld';
import { showPlayerRow } from '../../../ui/parts/players/showPlayerRow';
import { showPromptBoard } from '../../../ui/prompt/showPromptBoard';
import { showRewardLayer } from '../../../ui/reward/RewardLayer';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../ui/tables/UIConst';
import { UIName } from '../../../ui/tables/UIName';
import { showTipLayer } from '../../../ui/toast/TipLayer';
import { gameview } from '../../../ui/view/gameview';
import { ViewMgr } from '../../../ui/view/ViewMgr';
import { isRed } from '../../common/redPoint/isRed';
import { UI_haoyou } from './FriendLayer.page';
import { friendCount } from './friendCount';

/**
 * The values double as positions: in the tab bar, in the panels of showTab and in the array that
 * FlushData picks from. Change the order here and all of those must follow.
 */
const Tab = { friends: 0, gifts: 1, applicants: 2, black: 3 } as const;
const Mode = { normal: 0, deleting: 1 } as const;
/**
 * Indexed by tab number, so the order is that of Tab. The blacklist comes last and has no badge,
 * which is why three entries are enough.
 */
const BADGES = ['主城_好友_好友切页', '主城_好友_赠送切页', '主城_好友_申请切页'] as const;

type Entry = FriendRecord | PlayerSummary;
type Row = CellOf<FriendLayer['list_array'], Entry>;

const HEARTS = { type: RewardType.TYPE_友情点, id: -1 };

/**
 * The field `info` tells the two kinds apart: a friend record wraps its player, while an applicant
 * or a blocked player is the summary itself. A summary that gained a field of that name would be
 * unwrapped by mistake.
 */
const playerOf = (entry: Entry) => ('info' in entry ? entry.info! : entry);

/** Friends, their gifts, the applicants and the blocked: four tabs that share one list. */
@gameview('FriendLayer')
export class FriendLayer extends UI_haoyou {
  private selectTab: number = Tab.friends;
  /**
   * Read by showRow for the friends tab alone, so a leftover delete mode has no effect on the
   * other tabs.
   */
  private friendListStatus: number = Mode.normal;
  /** The lists, as soon as the server has told them. */
  private friendInfo: FriendRecord[] | undefined;
  /**
   * Holds the same record objects as friendInfo, narrowed to friends with a gift at the moment the
   * list arrived. onGiven has to renew both arrays, or the two tabs would disagree.
   */
  private giftInfo: FriendRecord[] | undefined;
  private applyInfo: PlayerSummary[] | undefined;
  private blackInfo: PlayerSummary[] | undefined;
  private readonly questions: readonly (() => void)[];

  constructor() {
    super();
    const { net } = ServiceHub;
    this.hearChanges();
    DataEvents.on(GameEvent.Event_RED_TIP, this, this.showBadges);
    btnAddClick(this.btn_add, this, this.ButtonAdd);
    btnAddClick(this.btn_del, this, this.ButtonDel);
    btnAddClick(this.btn_allsend, this, this.ButtonAllSend);
    btnAddClick(this.btn_gift_allreceive, this, this.ButtonAllReceive);
    btnAddClick(this.btn_apply_allaccept, this, () => net.sendMsg(FriendReceiveOneButtonRequest));
    btnAddClick(this.btn_apply_allrefuse, this, () => net.sendMsg(FriendRefuseOneButtonRequest));
    this.tab_list.on('change', this, () => this.onSelect(this.tab_list.selectedIndex));
    this.list_array.onRender(this, this.showRow);
    for (const label of [this.lab_heart, this.lab_gift_heart]) showHeld(this, label, HEARTS);
    // Uses showTab and not onSelect, because onSelect also runs through `questions`, which is
    // still undefined at this point and would throw.
    this.showTab(Tab.friends);
    // Looks at the tab when it is called, not when it is made: an empty set of arguments while its
    // tab is selected, otherwise null. The friends list goes without such a condition, as its
    // counter and the gifts are derived from it whichever tab is open.
    const on = (tab: number) => () => (this.selectTab === tab ? {} : null);
    this.questions = [
      live(this, FriendListRequest, this.showFriends),
      live(this, FriendApplicantListRequest, this.showApplicants, on(Tab.applicants)),
      live(this, FriendBlackListRequest, this.showBlocked, on(Tab.black)),
    ];
    this.showBadges();
  }

  onSelect(tab: number): void {
    this.showTab(tab);
    this.ask();
  }
  /**
   * Draws at once from whatever is already held; onSelect asks the server afterwards. Entering the
   * friends tab also ends delete mode, so deleting has to be chosen anew after each visit to
   * another tab.
   */
  private showTab(tab: number): void {
    this.selectTab = tab;
    const panels = [this.img_friendlist, this.img_giftlist, this.img_applylist, this.img_blacklist];
    for (const [index, panel] of panels.entries()) panel.visible = index === tab;
    if (tab === Tab.friends) this.friendListStatus = Mode.normal;
    this.FlushData();
    this.list_array.scrollTo(0);
  }

  /**
   * Refuses locally before it bothers the server. With a limit of 5, five friends already given to
   * bring the limit toast; three given out of three bring the toast that nobody is left; two out
   * of three send the request. No friends, or a list not yet told, counts as 0 of 0 and so ends in
   * the second toast. Without the rule nothing happens.
   */
  ButtonAllSend(): void {
    const rule = CfgUtil.getJsonDataById(Res.Json.JSON_FriendsData, 'id', 1);
    if (!rule) return;
    const friends = this.friendInfo ?? [];
    const given = friends.filter((friend) => friend.given).length;
    if (given >= rule.uplimit) showTipLayer(UIText.TEXT_FRIEND_TIP12);
    else if (given === friends.length) showTipLayer(UIText.TEXT_FRIEND_TIP13);
    else ServiceHub.net.sendMsg(FriendPointGiveRequest);
  }
  /**
   * A list that has not arrived yet makes the condition undefined, so it ends in the toast just as
   * a list without gifts does.
   */
  ButtonAllReceive(): void {
    if (this.friendInfo?.some(({ gift }) => gift)) ServiceHub.net.sendMsg(FriendPointReceiveRequest);
    else showTipLayer(UIText.TEXT_FRIEND_TIP11);
  }
  /**
   * A refresh is enough, with no new data: showRow reads the mode and swaps the heart for the
   * delete button.
   */
  ButtonDel(): void {
    this.friendListStatus = this.friendListStatus === Mode.normal ? Mode.deleting : Mode.normal;
    this.list_array.refresh();
  }
  /**
   * The request sits in the callback given to the prompt, so opening the prompt sends nothing by
   * itself.
   */
  FriendDel(playerCode: string): void {
    const send = () => ServiceHub.net.sendMsg({ req: FriendDeleteRequest, playerCode });
    showPromptBoard(UIText.TEXT_FRIEND_TIP1, 2, this, [send]);
  }
  private ButtonAdd(): void {
    // May hold undefined if the friends are not known yet. A search window that is already open
    // gets later lists through showFriends.
    const args = [this.friendInfo] as const;
    ViewMgr.createUIByName(UIName.UI_Name_FriendFind, UI_SHOW_TYPE.TYPE_POPUP, UI_ZORDER.ZORDER_1st_UI, args);
  }

  private ask(): void {
    for (const ask of this.questions) ask();
  }
  private showFriends({ friends }: FriendListResponse): void {
    // Copied because SortShowList sorts in place; the server's answer keeps its own order.
    this.friendInfo = [...friends];
    this.giftInfo = friends.filter(({ gift }) => gift);
    // The search window shows the number of friends too, and is passed over when it is not on the
    // stage.
    layerIsInStage(UIName.UI_Name_FriendFind)?.showCount(friends);
    this.FlushData();
  }
  private showApplicants({ applicants }: FriendApplicantListResponse): void {
    this.applyInfo = [...applicants];
    this.FlushData();
  }
  private showBlocked({ blacks }: FriendBlackListResponse): void {
    this.blackInfo = [...blacks];
    this.FlushData();
  }

  private onReply<Reply extends CommandMessage>(response: MessageClass<Reply>, func: (reply: Reply) => void): void {
    ServiceHub.net.listenResponse(response, { thisObj: this, func });
  }
  private hearChanges(): void {
    // Makes a handler that toasts and then asks again. The arrays are not edited here, so a row
    // goes only when the new list arrives.
    const told = (toast: string) => () => {
      showTipLayer(toast);
      this.ask();
    };
    this.onReply(FriendApplicantReceiveResponse, told(UIText.TEXT_FRIEND_TIP4));
    this.onReply(FriendApplicantRefuseResponse, told(UIText.TEXT_FRIEND_TIP3));
    this.onReply(FriendReceiveOneButtonResponse, told(UIText.TEXT_FRIEND_TIP6));
    this.onReply(FriendRefuseOneButtonResponse, told(UIText.TEXT_FRIEND_TIP5));
    this.onReply(FriendDeleteResponse, told(UIText.TEXT_FRIEND_TIP7));
    this.onReply(FriendBlackListRemoveResponse, told(UIText.TEXT_FRIEND_TIP10));
    this.onReply(FriendPointResponse, (reply) => this.onGiven(reply));
    this.onReply(FriendPointGiveResponse, ({ rewards }) => {
      showTipLayer(UIText.TEXT_FRIEND_TIP9);
      this.onPaid(rewards);
    });
    this.onReply(FriendReceiveResponse, ({ receive }) => this.onPaid(receive));
    this.onReply(FriendPointReceiveResponse, ({ receive }) => this.onPaid(receive));
    // The card or the search sent these and tells of a refusal. An application may be accepted at once.
    const elsewhere = { thisObj: this, func: this.ask, onError: () => {} };
    ServiceHub.net.listenResponse(FriendBlackResponse, elsewhere);
    ServiceHub.net.listenResponse(FriendApplicantResponse, elsewhere);
  }
  /**
   * Swaps the renewed record into both arrays by player code, and leaves them as they are when the
   * reply carries no friend. The gift list is not filtered again, so the row keeps its place there
   * and merely turns its button gray until the next answer from the server.
   */
  private onGiven({ rewards, friend }: FriendPointResponse): void {
    showRewardLayer(rewards);
    showTipLayer(UIText.TEXT_FRIEND_TIP8);
    const renewed = (old: FriendRecord) => (friend && old.info?.playerCode === friend.info?.playerCode ? friend : old);
    this.friendInfo = this.friendInfo?.map(renewed);
    this.giftInfo = this.giftInfo?.map(renewed);
    this.FlushData();
  }
  /**
   * The reply brings rewards but no records that are used here, so the lists are asked for again
   * to update the gift and given marks.
   */
  private onPaid(rewards: readonly RewardRecord[]): void {
    showRewardLayer(rewards);
    this.ask();
  }

  /**
   * Keeps "not told yet" apart from "empty": an undefined array clears the list but leaves the
   * empty hint hidden, since undefined is not 0, while an array of length 0 shows the hint. The
   * counters of all four tabs are written each time, with 0 for what is unknown.
   */
  FlushData(): void {
    const shown: Entry[] | undefined = [this.friendInfo, this.giftInfo, this.applyInfo, this.blackInfo][this.selectTab];
    // Sorts the array in the field itself, so the field takes on the display order.
    if (shown) this.SortShowList(shown);
    this.list_array.array = shown ?? [];
    this.img_none.visible = shown?.length === 0;
    this.lab_info1.text = friendCount(this.friendInfo);
    // Counted anew rather than by length, because a record swapped in by onGiven may no longer
    // carry a gift.
    this.lab_gift_giftnum.text = `${this.giftInfo?.filter(({ gift }) => gift).length ?? 0}`;
    this.lab_apply_applynum.text = `${this.applyInfo?.length ?? 0}`;
    this.lab_black_blacknum.text = format(UIText.TEXT_FRIEND_INFO13, this.blackInfo?.length ?? 0);
  }
  /**
   * Puts players who are online first: with a offline and b online the result is 1 - 0 = 1, so b
   * goes ahead. Equal players give 0 and keep their order, as the sort is stable.
   */
  SortShowList(entries: Entry[]): void {
    entries.sort((a, b) => Number(playerOf(b).online) - Number(playerOf(a).online));
  }

  private showRow(row: Row): void {
    const { img_sendheart, img_heart, btn_del, btn_giveback, btn_accept, btn_refuse, btn_remove } = row;
    const entry = row.dataSource;
    const { playerCode } = playerOf(entry);
    const { net } = ServiceHub;
    showPlayerRow(row, playerOf(entry));
    // A row can be drawn again for another entry, tab or mode. Hiding every control and dropping
    // its handlers first keeps an earlier action from surviving under the new one; the switch then
    // brings back what applies.
    for (const control of [img_sendheart, img_heart, btn_del, btn_giveback, btn_accept, btn_refuse, btn_remove])
      control.offPointer().visible = false;
    // Summaries carry neither flag and fall back to false; only the friends and gifts tabs use
    // them.
    const { given = false, gift = false } = 'info' in entry ? entry : {};
    const give = () => net.sendMsg({ req: FriendPointRequest, playerCode });
    switch (this.selectTab) {
      case Tab.friends:
        if (this.friendListStatus === Mode.deleting) this.offer(btn_del, () => this.FriendDel(playerCode));
        else this.offer(img_sendheart, give, !given);
        break;
      case Tab.gifts:
        this.offer(img_heart, () => net.sendMsg({ req: FriendReceiveRequest, playerCode }), gift);
        this.offer(btn_giveback, give, !given);
        break;
      case Tab.applicants:
        this.offer(btn_accept, () => net.sendMsg({ req: FriendApplicantReceiveRequest, playerCode }));
        this.offer(btn_refuse, () => net.sendMsg({ req: FriendApplicantRefuseRequest, playerCode }));
        break;
      default:
        this.offer(btn_remove, () => net.sendMsg({ req: FriendBlackListRemoveRequest, playerCode }));
    }
  }
  /**
   * An action that is not possible stays visible but gray, and gets no handler. This relies on
   * showRow having removed the old one, or a gray control would still send its request.
   */
  private offer(control: Node, act: () => void, isPossible = true): void {
    control.visible = true;
    control.gray = !isPossible;
    if (isPossible) btnAddClick(control, this, act);
  }

  private showBadges(): void {
    // Each tab named in BADGES must exist and have a child `img_red`; the assertions would
    // otherwise end in an error.
    for (const [tab, badge] of BADGES.entries()) this.tab_list.tab(tab)!.find('img_red')!.visible = isRed(badge);
  }
}
