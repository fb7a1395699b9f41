/*
 * Shows a guild's members and offers the actions that the player's post allows. The hall's reply
 * comes in through the constructor or `SetGangInfo` and decides the header, the notice, the quit
 * button and the layout. The member list comes from its own live request, renewed on a timer, and
 * flows back into the header, the hall and an open operate dialog. Quitting and dismissing both
 * ask first, then send their request, and end in `leave`, which closes the dialogs and clears the
 * player's guild.
 */
import { GangCreateMode, GuildTitle } from '../../../../../protocol/enums/guild';
import {
  UnionDismissRequest,
  type UnionMainResponse,
  UnionManageRequest,
  type UnionManageResponse,
  type UnionMember,
  UnionQuitRequest,
  UnionRecruitRequest,
} from '../../../../../protocol/messages';
import { globalParameter } from '../../../../core/cfg/globalParameter';
import { layerIsInStage } from '../../../../core/general/layerIsInStage';
import { btnAddClick, btnAddClickWithName } from '../../../../core/general/widgets/buttons';
import { onTap } from '../../../../core/general/widgets/taps';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { UIText } from '../../../../core/text/UIText';
import { SECOND } from '../../../../core/utils/durations';
import { format } from '../../../../core/utils/string';
import type { CellOf } from '../../../../engine/controls/list';
import { dialogs } from '../../../../engine/dialogs/dialogs';
import { timers } from '../../../../engine/time/timers';
import { live, outdate } from '../../../../net/live';
import { bareOperation } from '../../../../net/operation';
import { openInfo } from '../../../../ui/helper/infoButtons';
import { gameScreen } from '../../../../ui/helper/mainMenu';
import { showPlayerRow } from '../../../../ui/parts/players/showPlayerRow';
import { showPromptBoard } from '../../../../ui/prompt/showPromptBoard';
import { UIName } from '../../../../ui/tables/UIName';
import { UISkin } from '../../../../ui/tables/UISkin';
import { showTipLayer } from '../../../../ui/toast/TipLayer';
import { gameview } from '../../../../ui/view/gameview';
import { openAbove } from '../parts/openAbove';
import { showGuildHeader } from '../parts/showHeader';
import { UI_lianmengguanli } from './GangManagerLayer.page';

/** The others act too, and nobody tells of it. */
const RENEWAL = 5 * SECOND;

/**
 * Looked up at each use and not kept, because the hall may be closed. The callers therefore use
 * optional calls.
 */
const hall = () => layerIsInStage(UIName.UI_Name_GangMain);

/** The guild's members, and all that the player's post may do. */
@gameview('GangManagerLayer')
export class GangManagerLayer extends UI_lianmengguanli {
  /** Asks for the members anew. */
  readonly FlushMemberList: () => void;
  /**
   * Its `info` is shared with the hall: `showMembers` writes the count and the power into it, and
   * the hall's `FlushData`, which takes no arguments, shows them. A copy here would leave the hall
   * with old figures.
   */
  private ganginfo: UnionMainResponse;

  constructor([reply]: readonly [hall: UnionMainResponse]) {
    super();
    this.ganginfo = reply;
    // The arrow functions read `ganginfo` at the time of the tap, so the dialogs they open get the
    // latest reply, not the one the constructor was given.
    btnAddClick(this.btn_apply, this, () => openAbove(UIName.UI_Name_GangApply, [this.ganginfo]));
    btnAddClick(this.btn_recruit, this, this.recruit);
    btnAddClick(this.btn_rename, this, () =>
      openAbove(UIName.UI_Name_GangCreate, [GangCreateMode.RENAME, this.ganginfo]),
    );
    btnAddClick(this.btn_notice, this, () => openAbove(UIName.UI_Name_GangChangeNotice, [this.ganginfo]));
    btnAddClick(this.btn_rank, this, () => openAbove(UIName.UI_Name_GangRank));
    btnAddClick(this.btn_log, this, () => openAbove(UIName.UI_Name_GangLog));
    openInfo(this, this.btn_info);
    // The list gets its renderer and an empty array before the request below is set up, so it
    // shows no rows until the members arrive.
    this.list_members.onRender(this, this.showMember).array = [];
    this.SetGangInfo(reply);
    this.FlushMemberList = live(this, UnionManageRequest, this.showMembers);
    timers.loop(RENEWAL, this, outdate);
  }

  /**
   * Can be called again while the dialog is open. The player's post may have changed by then, so
   * the quit button gets its caption and its action anew: a leader who has handed the guild over
   * must be offered quitting, not dismissing.
   */
  SetGangInfo(reply: UnionMainResponse): void {
    this.ganginfo = reply;
    showGuildHeader(this, reply.info!);
    this.lab_notice.text = reply.notice;
    if (reply.type === GuildTitle.Master)
      btnAddClickWithName(this.btn_quit, this, this.dismiss, UIText.TEXT_GANG_MANAGER_INFO22);
    else btnAddClickWithName(this.btn_quit, this, this.quit, UIText.TEXT_GANG_MANAGER_INFO23);
    this.layOut();
  }

  /**
   * Every post other than plain member counts, the leader's included.
   */
  private get isOfficer(): boolean {
    return this.ganginfo.type !== GuildTitle.Member;
  }

  /** Without the officers' buttons the list takes their room. */
  private layOut(): void {
    // The lower edge is taken before anything moves, so repeated calls keep it: 382 + 396 = 778.
    // With the officers' row the headings lie at 268 + 70 = 338 and the list at 338 + 40 + 4 =
    // 382, 396 high. Without it they move to 268 and 312, and the list grows to 466.
    const { box_officer, box_headings, list_members } = this;
    const bottom = list_members.y + list_members.height;
    box_officer.visible = this.isOfficer;
    box_headings.y = box_officer.y + (this.isOfficer ? box_officer.height : 0);
    list_members.y = box_headings.y + box_headings.height + 4;
    list_members.height = bottom - list_members.y;
  }

  /** The list is newer than the hall's reply, so count and power follow it. */
  private showMembers({ members }: UnionManageResponse): void {
    // This writes into the shared record before the header and the hall are redrawn from it. The
    // order matters, or both would show the count and power of the previous reply.
    const guild = this.ganginfo.info!;
    guild.number = members.length;
    guild.power = members.reduce((sum, { info }) => sum + info!.power, 0);
    showGuildHeader(this, guild);
    hall()?.FlushData();
    this.list_members.array = members;
    // Another member may have given the player a new post since the hall was opened.
    const own = members.find(({ info }) => info?.playerCode === ServiceHub.player.info.code);
    // The hall is renewed only when the post differs from the one held here, so the regular
    // renewal of the members does not cause a hall request each time. A player who is missing from
    // the list causes none either.
    if (own && own.type !== this.ganginfo.type) hall()?.renew();
    // An operate dialog that is still open gets the new members and the player's own post, which
    // is undefined if the player is no longer listed.
    layerIsInStage(UIName.UI_Name_GangOperate)?.follow(members, own?.type);
  }

  /**
   * Runs for each row whenever the list is set, thus also after every renewal.
   */
  private showMember(row: CellOf<GangManagerLayer['list_members'], UnionMember>): void {
    const member = row.dataSource;
    const player = member.info!;
    showPlayerRow(row, player, player.power);
    row.img_post.skin = UISkin.GANG_OFFICIAL_SKIN[member.type] ?? '';
    row.lab_today.text = format(UIText.TEXT_GANG_MANAGER_INFO27, member.contribDaliy);
    row.lab_contribution.text = `${member.contribution}`;
    // Players cannot operate on themselves. The taps are taken off explicitly, since after a
    // change of order this row may have belonged to another member before.
    if (player.playerCode !== ServiceHub.player.info.code) onTap(row.btn_member, this, this.openMember, [member]);
    else for (const node of [row.img_frame, row.btn_member]) node.offPointer();
  }

  private openMember(member: UnionMember): void {
    // The post is checked at the tap and not when the row is drawn, so a change of post counts at
    // once. A plain member's tap does nothing.
    if (this.isOfficer) openAbove(UIName.UI_Name_GangOperate, [member, this.ganginfo]);
  }

  /**
   * The request is sent from the prompt's action, and `leave` runs from the request's callback, so
   * the dialogs stay open until then.
   */
  private dismiss(): void {
    showPromptBoard(UIText.TEXT_GANG_MANAGER_INFO28, 2, this, [
      () => bareOperation(UnionDismissRequest)(this, () => leave(UIText.TEXT_GANG_RECRUIT_MSG5)),
    ]);
  }

  /**
   * Works like `dismiss`, but the question also names the `unionRejoinTime` setting, so that the
   * player knows of the wait before confirming.
   */
  private quit(): void {
    const question = format(UIText.TEXT_GANG_MANAGER_INFO29, globalParameter('unionRejoinTime'));
    showPromptBoard(question, 2, this, [
      () => bareOperation(UnionQuitRequest)(this, () => leave(UIText.TEXT_GANG_RECRUIT_MSG4)),
    ]);
  }

  /**
   * The question states the cost before anything is sent. Unlike quitting, this leaves the dialog
   * open and just shows a toast.
   */
  private recruit(): void {
    const question = format(UIText.TEXT_GANG_RECRUIT_INFO15, globalParameter('unionSummonCost'));
    showPromptBoard(question, 2, this, [
      () => bareOperation(UnionRecruitRequest)(this, () => showTipLayer(UIText.TEXT_GANG_RECRUIT_MSG2)),
    ]);
  }
}

/**
 * Common end of quitting and dismissing. The main screen's bar is brought back and all dialogs are
 * closed, this one included, so the function stands outside the class and uses nothing of the
 * view. The player's guild is cleared here, so later checks for a guild fail at once.
 */
function leave(toast: string): void {
  gameScreen()?.showMainUI(true);
  dialogs.closeAll();
  ServiceHub.player.info.myGuild = null;
  showTipLayer(toast);
}
