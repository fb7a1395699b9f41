/*
 * Runs the arena's main page from one server reply, which `showInfo` keeps in `info` and spreads
 * over the labels, bars, opponents and chests. Buttons that need this data go through `wire` and
 * read the newest reply when tapped. A refresh replaces the opponents alone, and a timer counts
 * down to the reply's `updateTime`. When the tier changes, popups that were opened for the old
 * tier are closed.
 */
import {
  PlainsArenaBoxRequest,
  PlainsArenaMainRequest,
  type PlainsArenaMainResponse,
  PlainsArenaRefreshRequest,
  type PlainsArenaRefreshResponse,
  type PlainsPlace,
} from '../../../../protocol/messages';
import { CfgUtil } from '../../../core/cfg/CfgUtil';
import { progressText } from '../../../core/cfg/numberText';
import { getTimeNow } from '../../../core/general/clock';
import { iconOf } from '../../../core/general/holdings';
import { layerIsInStage } from '../../../core/general/layerIsInStage';
import { btnAddClick } from '../../../core/general/widgets/buttons';
import { lightTurn } from '../../../core/general/widgets/motion';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { Res } from '../../../core/res/Res';
import { UIText } from '../../../core/text/UIText';
import { SECOND } from '../../../core/utils/durations';
import { time2Str2 } from '../../../core/utils/time';
import type { CellOf } from '../../../engine/controls/list';
import type { Node } from '../../../engine/nodes/node';
import { timers } from '../../../engine/time/timers';
import { live } from '../../../net/live';
import { operation } from '../../../net/operation';
import { openInfoEx } from '../../../ui/helper/infoButtons';
import { showHeld } from '../../../ui/parts/goods/showHeld';
import { nameWithServer } from '../../../ui/parts/players/serverNames';
import { showPedestal } from '../../../ui/parts/players/showPedestal';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../ui/tables/UIConst';
import { UIName } from '../../../ui/tables/UIName';
import { gameview } from '../../../ui/view/gameview';
import { opener } from '../../../ui/view/opener';
import { ViewMgr } from '../../../ui/view/ViewMgr';
import { openTicketDialog, TICKET } from '../arena/tickets';
import { WeeklyChests } from '../arena/WeeklyChests';
import { showTicketCost } from './showTicketCost';
import { placeText, powerText, tierRow } from './tiers';
import { UI_zylt } from './ZyltMainLayer.page';

type Info = PlainsArenaMainResponse;

const HALF_TURN_MS = 12_000;
/** What they show holds for the player's present tier. */
const OF_ONE_TIER = [
  UIName.UI_Name_ZYLT_FightDetail,
  UIName.UI_Name_ZYLT_JinJi,
  UIName.UI_Name_ZYLT_JinJiReward,
  UIName.UI_Name_ZYLT_Honor,
  UIName.UI_Name_ZYLT_Rank,
] as const;

const open = opener(UI_ZORDER.ZORDER_3rd_UI);

/** The Central Plains: the player's tier and place, the opponents, and the chests that wins earn. */
@gameview('ZyltMainLayer')
export class ZyltMainLayer extends UI_zylt {
  /**
   * Created once the page's parts exist, as field values are set after `super()`. It decides when
   * to claim a box; the request is sent here, and `opened` receives the reply.
   */
  private readonly chests = new WeeklyChests(this, (box, opened) =>
    operation(PlainsArenaBoxRequest)({ box }, this, opened),
  );
  readonly sendCmd: () => void;
  /**
   * Undefined until the first reply; `wire`, `showOpponent` and `showInfo` all test for that.
   */
  private info: Info | undefined;

  constructor() {
    super();
    this.wire(this.btn_rankReward, (info) => open(UIName.UI_Name_ZYLT_Rank, [0, info]));
    this.wire(this.btn_rank, (info) => open(UIName.UI_Name_ZYLT_Rank, [1, info]));
    this.wire(this.btn_tierReward, ({ level, levelbox }) => open(UIName.UI_Name_ZYLT_JinJiReward, [level, levelbox]));
    this.wire(this.btn_honor, ({ level, rank }) => open(UIName.UI_Name_ZYLT_Honor, [level, rank]));
    this.wire(this.btn_promotion, (info) => this.openPromotion(info));
    this.wire(this.btn_refresh, () => operation(PlainsArenaRefreshRequest)({}, this, this.onRefreshed));
    btnAddClick(this.btn_record, this, () => open(UIName.UI_Name_ZYLT_Record));
    btnAddClick(this.btn_format, this, () => open(UIName.UI_Name_ZYLT_Buzhen));
    btnAddClick(this.btn_add, this, openTicketDialog);
    openInfoEx(this, this.btn_info);
    this.list_oppo.onRender(this, this.showOpponent);
    this.img_tickets.skin = iconOf(TICKET);
    // The place text for 0 and the hidden chests are what the player sees until the first reply.
    this.lab_rank.text = placeText(0);
    this.box_chests.visible = false;
    lightTurn(this.img_halo, HALF_TURN_MS);
    showHeld(this, this.lab_tickets, TICKET);
    this.sendCmd = live(this, PlainsArenaMainRequest, this.showInfo);
  }

  /** For a button that does nothing before the first reply. */
  private wire(button: Node, tap: (info: Info) => unknown): void {
    // `info` is read at the tap, not when wiring, so a button set up in the constructor still
    // passes on the latest reply.
    btnAddClick(button, this, () => this.info && tap(this.info));
  }

  private showInfo(info: Info): void {
    const { level, rank, win } = info;
    const tier = tierRow(level)!;
    // Must come before `info` is replaced, or the levels would be equal and nothing would close.
    // The first reply has no earlier level to compare.
    if (this.info && this.info.level !== level) for (const name of OF_ONE_TIER) layerIsInStage(name)?.close();
    this.info = info;
    this.img_tier.skin = tier.icon;
    this.lab_tier.text = this.lab_quality.text = tier.name;
    this.lab_rank.text = placeText(rank);
    this.lab_promotion.text = this.lab_wins.text = progressText(win, tier.condition);
    // Wins can exceed the condition: 7 of 5 would be 1.4, so the bar is held at 1.
    this.prg_promotion.value = Math.min(win / tier.condition, 1);
    this.lab_season.text = info.open ? UIText.TEXT_ZYLT_MAIN_LAB_3 : UIText.TEXT_ZYLT_MAIN_LAB_8;
    this.list_oppo.array = info.show;
    // The table holds rows for several tiers; those of the present one count. A table that is not
    // there gives an empty list.
    const chests = CfgUtil.getJsonRes(Res.Json.JSON_plainsarenasignreward)?.filter((row) => row.rank === level);
    this.box_chests.visible = true;
    this.chests.show(chests ?? [], win, info.box);
    timers.loop(SECOND, this, this.showTime);
    // Shown at once as well, so that the label need not wait for the timer.
    this.showTime();
  }

  /**
   * `info` keeps the last main reply, so tier, wins and countdown are untouched by a refresh.
   */
  private onRefreshed({ show }: PlainsArenaRefreshResponse): void {
    ServiceHub.ui.floatTips(UIText.TEXT_ACT_XUNBAO_TIP2);
    this.list_oppo.array = show;
  }

  private showTime(): void {
    // `info` is set by now, since `showInfo` stores it before it starts the timer.
    const left = this.info!.updateTime - getTimeNow();
    // Whole seconds, rounded down: 2.5 seconds left shows 2, and a time already past shows 0.
    this.lab_time.text = time2Str2(Math.max(Math.floor(left / SECOND), 0));
  }

  private showOpponent(cell: CellOf<ZyltMainLayer['list_oppo'], PlainsPlace>): void {
    const { rank, playerInfo: player } = cell.dataSource;
    // A place may come without a player; there is nobody to draw or fight then.
    if (!player || !this.info) return;
    const note = `${UIText.TEXT_BUZHEN_INFO2} ${powerText(player.power)}`;
    showPedestal(cell.box_figure, player, { name: nameWithServer(player), above: placeText(rank), note });
    showTicketCost(cell.btn_fight, cell, tierRow(this.info.level)!);
    // The entry is taken from the cell at the tap, so a cell that has since been given another
    // opponent opens that one.
    this.wire(cell.btn_fight, (info) => this.openDetail(cell.dataSource, info));
  }

  /**
   * The player can appear among the opponents; tapping oneself gives a tip and no fight. The popup
   * is placed on the 2nd order, while `open` uses the 3rd.
   */
  private openDetail(entry: PlainsPlace, info: Info): void {
    if (entry.playerInfo?.playerCode === ServiceHub.player.info.code)
      ServiceHub.ui.floatTips(UIText.TEXT_ZYLT_MAIN_TIP2);
    else
      ViewMgr.createUIByName(UIName.UI_Name_ZYLT_FightDetail, UI_SHOW_TYPE.TYPE_POPUP, UI_ZORDER.ZORDER_2nd_UI, [
        entry,
        info,
      ]);
  }

  /**
   * Without a row for the next level the player is at the top and gets a tip. Otherwise the popup
   * also learns whether the wins suffice: with a condition of 5, a fifth win is enough.
   */
  private openPromotion({ level, win }: Info): void {
    if (tierRow(level + 1)) open(UIName.UI_Name_ZYLT_JinJi, [level, win >= tierRow(level)!.condition]);
    else ServiceHub.ui.floatTips(UIText.TEXT_ZYLT_MAIN_TIP);
  }
}
