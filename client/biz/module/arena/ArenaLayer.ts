/*
 * Runs the arena: it shows opponents, ranking and rewards on four tabs, starts fights and opens
 * their outcome. The last arena reply is kept in one field, from which the challenge and reward
 * tabs are drawn; the ranking tab is left to a helper with its own request. A change of tab first
 * switches the panels and then asks the server, because the requests look at which panel is
 * visible. A fight's reply leads either to the result at once or to the fight view, and the first
 * arena reply may reopen a fight that was left.
 */
import { FightType } from '../../../../protocol/enums/fight';
import { RedPointId } from '../../../../protocol/enums/redPointId';
import {
  type ArenaChanllengeStartResponse,
  ArenaChanllengeUIRequest,
  type ArenaChanllengeUIResponse,
  type ArenaOpponent,
  ArenaRivalUpdateRequest,
  ArenaTreasureChestRequest,
} from '../../../../protocol/messages';
import { CfgUtil } from '../../../core/cfg/CfgUtil';
import { DataEvents } from '../../../core/events/DataEvents';
import { GameEvent } from '../../../core/events/GameEvent';
import { SystemEvents } from '../../../core/events/SystemEvents';
import { getTimeNow } from '../../../core/general/clock';
import { layerIsInStage } from '../../../core/general/layerIsInStage';
import { getIsRed } from '../../../core/general/redPoints';
import { btnAddClick, btnAddClickWithName } from '../../../core/general/widgets/buttons';
import { onTap } from '../../../core/general/widgets/taps';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { Res } from '../../../core/res/Res';
import { GameData } from '../../../core/state/GameData';
import { UIText } from '../../../core/text/UIText';
import { SECOND } from '../../../core/utils/durations';
import { format } from '../../../core/utils/string';
import { time2Str2 } from '../../../core/utils/time';
import type { Skeleton } from '../../../engine/animation/skeleton';
import type { CellOf } from '../../../engine/controls/list';
import type { Picture } from '../../../engine/nodes/picture';
import type { Label } from '../../../engine/text/label';
import { timers } from '../../../engine/time/timers';
import { live } from '../../../net/live';
import { operation } from '../../../net/operation';
import { showHeld } from '../../../ui/parts/goods/showHeld';
import { fitFigure } from '../../../ui/parts/heroes/fitFigure';
import { showHead } from '../../../ui/parts/players/showHead';
import { showAvatar } from '../../../ui/parts/players/showPedestal';
import { bandOfRank, showBands, showOwnBand } from '../../../ui/parts/players/showRanks';
import { openPlayerCard } from '../../../ui/popups/player/openPlayerCard';
import { UIName } from '../../../ui/tables/UIName';
import { gameview } from '../../../ui/view/gameview';
import { restButton } from '../../common/restButton';
import { showResult } from '../fight/modes/modeRules';
import { AddItemConst } from './AddItemConst';
import { UI_jingjichang } from './ArenaLayer.page';
import { ArenaMgr } from './ArenaMgr';
import { ArenaRanking } from './ArenaRanking';
import { openTicketDialog, TICKET } from './tickets';
import { WeeklyChests } from './WeeklyChests';

/**
 * The order is that of the captions in tab_page. The two reward tabs must stay last, since showTab
 * takes every index from DAILY on for them.
 */
const Tab = { CHALLENGE: 0, RANKING: 1, DAILY: 2, SEASON: 3 } as const;

/** Among the tabs of the formation view. */
const DEFENCE_TAB = 1;
/** The words of a button make room for the ticket. */
const BESIDE_TICKET = 28;
/** From the duellists' feet to the gate's sign. */
const HEADROOM = 196;

/**
 * The player's own figure is shown without an avatar argument, an opponent's with the one from the
 * reply.
 */
function showDuellist(figure: Skeleton, avatar?: number): void {
  showAvatar(figure, avatar);
  fitFigure(figure, HEADROOM);
}

/**
 * Without an entry for the ticket in the item table the picture gets an empty skin.
 */
function showTicket(picture: Picture): void {
  picture.skin = CfgUtil.getJsonDataById(Res.CONFIG.ITEM, 'id', TICKET.id)?.icon ?? '';
}

/** The arena: opponents to challenge, the season's ranking, and what its places are paid. */
@gameview('ArenaLayer', { isRootView: true })
export class ArenaLayer extends UI_jingjichang {
  private readonly isGuide: boolean;
  /**
   * Opening a chest sends its id, and the chests' own callback receives the reply.
   */
  private readonly chests = new WeeklyChests(this, (weekbox, opened) =>
    operation(ArenaTreasureChestRequest)({ weekbox }, this, opened),
  );
  /**
   * One less than the table's number, since skipping is open from this weekly count on. With a
   * parameter of 11 it is 10: a weektimes of 10 is enough, and tellSkipRule adds the 1 again and
   * names 11.
   */
  private readonly skipFrom = CfgUtil.getJsonDataById(Res.CONFIG.BATTLE, 'id', FightType.TYPE_ARENA)!.parameter - 1;
  private readonly ranking: ArenaRanking;
  private readonly askInfo: () => void;
  /**
   * Undefined until the first reply, so whatever reads it needs a fallback.
   */
  private info: ArenaChanllengeUIResponse | undefined;

  constructor(context?: { isGuide?: boolean } | null) {
    super();
    this.isGuide = context?.isGuide ?? false;
    btnAddClick(this.btn_add, this, openTicketDialog);
    btnAddClick(this.btn_defence, this, () => ServiceHub.ui.showView(UIName.UI_Name_BuZhen, [DEFENCE_TAB]));
    btnAddClick(this.btn_log, this, () => SystemEvents.event(GameEvent.OPEN_FUNC, { view: UIName.UI_Name_ArenaLog }));
    btnAddClick(this.btn_refresh, this, this.refreshOpponents);
    btnAddClick(this.btn_skipHint, this, this.tellSkipRule);
    this.chk_skip.on('change', this, this.chooseSkip);
    // Selected before the listener is added, so that the start does not run changeTab, which needs
    // ranking and askInfo from the end of this constructor.
    this.tab_page.selectedIndex = Tab.CHALLENGE;
    this.tab_page.on('change', this, this.changeTab);
    this.list_oppo.onRender(this, this.showOpponent);
    showTicket(this.img_tickets);
    showDuellist(this.sk_own);
    showHeld(this, this.lab_tickets, TICKET);
    DataEvents.on(GameEvent.Event_RED_TIP, this, this.showRedPoints);
    this.showRedPoints();
    this.showTab();
    this.ranking = new ArenaRanking(this);
    // The counterpart of the condition in ArenaRanking: null while the ranking is open, fields
    // otherwise. It reads the panel's visibility, so showTab has to run before the request is set
    // up.
    const fields = () => (this.panel_rank.visible ? null : { guide: this.isGuide });
    this.askInfo = live(this, ArenaChanllengeUIRequest, this.onInfo, fields);
  }

  /** Asks again for what the present tab shows. */
  sendCmd(): void {
    // Both are called on any tab; their opposite conditions leave one of them to ask.
    this.askInfo();
    this.ranking.ask();
  }

  /** False when the list has no such opponent. */
  challengeAt(index: number, guide?: boolean): boolean {
    // Before the first reply there is no list, and the answer is false as well. A guide that is
    // left out goes on as undefined, so challenge falls back to isGuide.
    const opponent = this.info?.oppo[index]?.playerInfo;
    if (opponent) this.challenge(opponent.playerCode, guide);
    return Boolean(opponent);
  }

  private changeTab(): void {
    // Must come before sendCmd: the panel's visibility decides which request is sent.
    this.showTab();
    this.list_rank.scrollTo(0);
    this.sendCmd();
  }
  private showTab(): void {
    const tab = this.tab_page.selectedIndex;
    this.panel_challenge.visible = tab === Tab.CHALLENGE;
    this.panel_rank.visible = tab === Tab.RANKING;
    this.panel_reward.visible = tab >= Tab.DAILY;
    // The ranking is not drawn here; its rows come with the reply to its own request.
    if (tab === Tab.CHALLENGE) this.showChallenge();
    else if (this.panel_reward.visible) this.showBands();
  }

  private showRedPoints(): void {
    // One red point stands for the chests and is shown twice, on the tab and beside the chests, so
    // that it can be seen from the other tabs too.
    const hasChest = getIsRed(RedPointId.主城_竞技场建筑);
    this.tab_page.tab(Tab.CHALLENGE)!.find('img_red')!.visible = hasChest;
    this.box_chests.find('img_red')!.visible = hasChest;
    this.tab_page.tab(Tab.RANKING)!.find('img_red')!.visible = getIsRed(RedPointId.主城_竞技场排行榜膜拜);
  }

  private onInfo(info: ArenaChanllengeUIResponse): void {
    // Read before info is replaced. Later replies also arrive here, and only the first may lead
    // back into a fight.
    const isFirst = !this.info;
    // The server learns what the player has chosen with the next fight.
    if (this.info) info.skip = this.info.skip;
    this.info = info;
    this.showChallenge();
    if (this.panel_reward.visible) this.showBands();
    if (isFirst) this.resumeFight();
  }

  /**
   * Merges a partial reply into the kept one: new opponents replace oppo, while rank, tries and
   * the skip choice stay. News that comes before the first full reply is dropped.
   */
  private amend(news: Partial<ArenaChanllengeUIResponse>): void {
    if (!this.info) return;
    Object.assign(this.info, news);
    this.showChallenge();
  }

  /**
   * Without a reply the weekly count reads as 0.
   */
  private get maySkip(): boolean {
    return (this.info?.weektimes ?? 0) >= this.skipFrom;
  }

  private showChallenge(): void {
    // The defaults let the tab be drawn before the first reply, with empty texts and no opponents.
    const { rank = '', score = '', oppo = [], weektimes = 0, weekbox = [], skip } = this.info ?? {};
    this.lab_myRank.text = UIText.TEXT_ARENA_LAB_1 + rank;
    this.lab_myScore.text = UIText.TEXT_ARENA_LAB_2 + score;
    this.lab_weektimes.text = this.info ? format(UIText.TEXT_ARENA_LAB_12, weektimes) : '';
    this.list_oppo.array = oppo;
    // The first opponent of the list stands in the court. With an empty list the figure stays as
    // it was.
    if (oppo[0]?.playerInfo) showDuellist(this.sk_opponent, oppo[0].playerInfo.avatar);
    this.chests.show(CfgUtil.getJsonRes(Res.Json.JSON_arenabox) ?? [], weektimes, weekbox);
    // The tick needs both the player's choice and the permission, so a stored choice does not show
    // while skipping is still closed.
    this.chk_skip.selected = Boolean(skip) && this.maySkip;
    this.chk_skip.disabled = this.btn_skipHint.visible = !this.maySkip;
    this.showTime();
    // The same tick serves the reward tabs, whose notice showTime fills as well.
    timers.loop(SECOND, this, this.showTime);
  }

  private showOpponent(row: CellOf<ArenaLayer['list_oppo'], ArenaOpponent>): void {
    const { score, playerInfo: player } = row.dataSource;
    if (!player) return;
    // A fight is free while tries are left; after that it costs a ticket. Picture, offset and
    // words are set in either case, so a row that is drawn again keeps nothing of its former
    // state.
    const isFree = (this.info?.times ?? 1) > 0;
    showHead(row, player);
    row.lab_name.text = player.nickname;
    row.lab_power.text = `${CfgUtil.formatNum(player.power)}`;
    row.lab_score.text = UIText.TEXT_ARENA_LAB_6 + score;
    row.img_ticket.visible = !isFree;
    showTicket(row.img_ticket);
    row.btn_fight.find<Label>('lab_text')!.centerX = isFree ? 0 : BESIDE_TICKET;
    const words = isFree ? UIText.TEXT_ARENA_BTN_LAB_4 : UIText.TEXT_ARENA_BTN_LAB_5;
    // The handler holds the code of this row's player, so it must be bound anew at each drawing.
    btnAddClickWithName(row.btn_fight, this, () => this.challenge(player.playerCode), words);
    onTap(row.img_headFrame, this, openPlayerCard, [player.playerCode]);
  }

  private showBands(): void {
    const table =
      this.tab_page.selectedIndex === Tab.DAILY ? Res.Json.JSON_ArenaSignReward : Res.Json.JSON_ArenaRankReward;
    const bands = CfgUtil.getJsonRes(table) ?? [];
    showBands(this.list_band, bands);
    // The player's own band depends on the rank, so it waits for the arena reply; onInfo calls
    // this method again when it comes.
    if (this.info) showOwnBand(this, this.info.rank, bandOfRank(bands, this.info.rank));
    this.showTime();
  }

  private showTime(): void {
    const { endtime } = this.info ?? {};
    // Whole seconds, rounded down and never below 0: 90.5 seconds before the end give 90, and a
    // time already past gives 0. Without an end time the text is empty.
    const time = endtime ? time2Str2(Math.max(Math.floor((endtime - getTimeNow()) / SECOND), 0)) : '';
    this.lab_time.text = time;
    // The daily notice is a fixed text; the other one ends with the time left.
    this.lab_notice.text =
      this.tab_page.selectedIndex === Tab.DAILY ? UIText.TEXT_ARENA_LAB_13 : UIText.TEXT_ARENA_LAB_10 + time;
  }

  private chooseSkip(): void {
    // Taking the tick away is allowed as soon as info is there, setting it only with maySkip.
    // Otherwise the box is cleared again, and the rule is told only when info is there to judge
    // by.
    if (this.info && (this.maySkip || !this.chk_skip.selected)) {
      this.info.skip = this.chk_skip.selected;
      return;
    }
    if (this.info) this.tellSkipRule();
    this.chk_skip.selected = false;
  }

  private tellSkipRule(): void {
    ServiceHub.ui.floatTips(format(UIText.TEXT_ARENA_FIGHT_ERROR_1, this.skipFrom + 1));
  }

  private refreshOpponents(): void {
    // The reply brings only opponents, so amend keeps the rest of info.
    operation(ArenaRivalUpdateRequest)({}, this, ({ oppo }) => this.amend({ oppo }));
    restButton(this, this.btn_refresh, UIText.TEXT_ARENA_BTN_LAB_1);
  }

  /**
   * The tick is what the server is told, and showChallenge keeps it off while skipping is closed.
   */
  private challenge(code: string, guide = this.isGuide): void {
    ArenaMgr.chanllenge(this, { skip: this.chk_skip.selected, code, guide }, this.onFought);
  }

  private onFought(reward: ArenaChanllengeStartResponse): void {
    const { info } = this;
    const playback = reward.battleResp?.playback;
    // The result is shown directly when the player skips, or when the reply has no playback to
    // watch.
    if (info?.skip || !playback) {
      showResult(UIName.UI_Name_ArenaResult, [reward]);
      return;
    }
    // Kept before the view opens, because resumeFight needs the outcome again if the player leaves
    // the fight. The third argument of showView is false for a new fight and true for a resumed
    // one.
    AddItemConst.arenaReward = reward;
    GameData.gameLayer?.addFight(playback);
    ServiceHub.ui.showView(UIName.UI_Name_ArenaFight, playback, false, { info, reward });
  }

  /** Back into the fight that the player walked away from. */
  private resumeFight(): void {
    const fight = ServiceHub.fight.getFightInfo(FightType.TYPE_ARENA);
    const reward = AddItemConst.arenaReward;
    // Needs both the running fight and its kept outcome, and does nothing if the fight view is
    // already on the stage.
    if (fight && reward && !layerIsInStage(UIName.UI_Name_ArenaFight))
      ServiceHub.ui.showView(UIName.UI_Name_ArenaFight, fight, true, { info: this.info, reward });
  }
}
