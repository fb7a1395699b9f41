/*
 * Runs the artifact screen in two modes: the chain of tasks, and once that is passed, the strip of
 * cards. The server's replies update the shared `info`, and then everything goes through `select`,
 * which rebuilds the strip, clamps the selection and redraws. Item counts, saved formations and
 * changed records take the same way, so no handler redraws a part by itself. Until the first reply
 * `info` is undefined, and the handlers that need it return early. Forging and bonds open in views
 * of their own, which are handed the same `info`.
 */
import type { TaskRow } from '../../../../../../content/tables/tasks';
import { RedPointId } from '../../../../../../protocol/enums/redPointId';
import {
  FormatSaveResponse,
  NiuBeeActiveResponse,
  NiuBeeForgingResponse,
  NiuBeeRequest,
  NiuBeeResetResponse,
  type NiuBeeResponse,
  NiuBeeStarUpResponse,
  NiuBeeStrongResponse,
  NiuBeeTalentResponse,
  type NiuBeeTaskBonusResponse,
  type ShenqiRecord,
  type TaskRecord,
} from '../../../../../../protocol/messages';
import { formatNum } from '../../../../../core/cfg/numberText';
import { DataEvents } from '../../../../../core/events/DataEvents';
import { GameEvent } from '../../../../../core/events/GameEvent';
import { SystemEvents } from '../../../../../core/events/SystemEvents';
import { taskById } from '../../../../../core/general/lookUps';
import { getIsRed } from '../../../../../core/general/redPoints';
import { getTaskInfo } from '../../../../../core/general/tasks';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { getStarShow } from '../../../../../core/general/widgets/heroLook';
import { onTap } from '../../../../../core/general/widgets/taps';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { UIText } from '../../../../../core/text/UIText';
import { format } from '../../../../../core/utils/string';
import type { CellOf } from '../../../../../engine/controls/list';
import { live } from '../../../../../net/live';
import { LinkGo } from '../../../../../ui/helper/LinkGo';
import { gameScreen, MainMenuBtnType, openArea } from '../../../../../ui/helper/mainMenu';
import { showItem } from '../../../../../ui/parts/goods/showRewards';
import { showAttribute } from '../../../../../ui/popups/showAttribute';
import { showRewardLayer } from '../../../../../ui/reward/RewardLayer';
import { UIName } from '../../../../../ui/tables/UIName';
import { gameview } from '../../../../../ui/view/gameview';
import { showOnAltar } from '../altar';
import { ShenqiMgr } from '../ShenqiMgr';
import { chainEnd, isChainPassed } from '../shenqiRules';
import { levelsOf, type ShenqiData, type ShenqiEntry } from '../shenqiTables';
import { UI_shenqi } from './ShenQiLayer.page';
import { type StripEntry, shardsOf, stripOf } from './stripOf';

/** The replies that bring the record of an artifact that was activated, raised or reset. */
const CHANGES = [
  NiuBeeActiveResponse,
  NiuBeeStrongResponse,
  NiuBeeForgingResponse,
  NiuBeeStarUpResponse,
  NiuBeeTalentResponse,
  NiuBeeResetResponse,
];
/** Goals whose progress is no number that a player could read. */
const UNCOUNTED: readonly number[] = [1017, 1018];
/**
 * Matches the four rows that the page gives the task list; the two have to change together.
 */
const TASKS_IN_SIGHT = 4;
/**
 * Only the arrows scroll with this duration; the first placing of the strip passes none.
 */
const SCROLL_MS = 100;
/**
 * The page gives this button no skin. `showArtifact` picks this one for an owned artifact and the
 * next for one still to be activated.
 */
const FORGE_SKIN = 'view_assets/artifact/img/btn_duanzao.png';
const ACTIVATE_SKIN = 'view_assets/artifact/img/btn_jihuo.png';

/**
 * Undefined while there is no game screen or no chosen button.
 */
const chosenArea = () => gameScreen()?.mainUI.curBtn?.btnType;

/** The chain of the first artifacts with its tasks, and after it all artifacts in a row. */
@gameview('ShenQiLayer', { isRootView: true, isFullScreen: true, keepAfterClose: true, modalClose: false })
export class ShenQiLayer extends UI_shenqi {
  /**
   * The data of the last reply, changed in place by later ones. Undefined means that nothing has
   * arrived since opening.
   */
  private info: ShenqiData | undefined;
  /**
   * Decides the mode: false shows the chain and its tasks, true the strip. Only `takeChain` sets
   * it.
   */
  private isPassTask = false;
  /** Among the artifacts of the chain, or once that is passed, in the strip. */
  private selectIndex = 0;
  /**
   * The area chosen at opening, compared on closing to tell whether the player has moved to
   * another one.
   */
  private openedIn: MainMenuBtnType | undefined;
  /**
   * Empty while the chain lasts, which is what makes `shown` fall back to the table.
   */
  private strip: readonly StripEntry[] = [];

  /**
   * Wires what holds for the whole life of the view, which is kept after closing. The handlers
   * read `shown` and `info` when clicked, so they follow the selection without being bound again.
   */
  constructor() {
    super();
    btnAddClick(this.btn_left, this, this.step, [-1]);
    btnAddClick(this.btn_right, this, this.step, [1]);
    btnAddClick(this.btn_info, this, () => ServiceHub.ui.showFuncDesc(UIText.TEXT_DES_SHENQI));
    btnAddClick(this.btn_war, this, () => openArea(MainMenuBtnType.TYPE_征战));
    btnAddClick(this.btn_forging, this, this.openForging);
    btnAddClick(this.btn_atlas, this, this.openBonds);
    this.img_icon.on('click', this, () => ServiceHub.ui.showView(UIName.UI_Name_ShenQi_Info, [this.shown]));
    this.list_task.onRender(this, this.showTask).scrollBar.hide = true;
    this.list_shenqi.onRender(this, this.showCard).scrollBar.hide = true;
    this.list_attribute.onRender(this, (cell) => showAttribute(cell, cell.dataSource));
  }

  /**
   * The selection asked for counts only when the chain has no tasks left; otherwise `takeChain`
   * moves to the artifact being worked on.
   */
  initView(args?: readonly [selection?: number]): void {
    DataEvents.on(GameEvent.Event_RED_TIP, this, this.showRedPoints);
    SystemEvents.on(GameEvent.ITEM_NUMBER_UPDATE, this, this.renew);
    for (const reply of CHANGES) ServiceHub.net.listenResponse(reply, { thisObj: this, func: this.onChanged });
    ServiceHub.net.listenResponse(FormatSaveResponse, { thisObj: this, func: this.onFormatSaved });
    this.openedIn = chosenArea();
    this.selectIndex = args?.[0] ?? 0;
    // What it showed last may have been another player's.
    this.info = undefined;
    // Hides everything that depends on data until `select` shows it again after the first reply.
    for (const part of [this.box_shown, this.sk_shenqi, this.img_lock, this.box_preview]) part.visible = false;
    live(this, NiuBeeRequest, this.onInfo);
  }
  override onClosed(): void {
    // Who leaves by the main menu has chosen another area, whose button must stay lit.
    if (chosenArea() === this.openedIn) gameScreen()?.showMainUI(true);
  }

  /**
   * Bound to the get button of a finished task by `showTask`. The reply goes to `onClaimed`, which
   * brings the new list of tasks.
   */
  ButtonGetTask({ code }: Pick<TaskRecord, 'code'>): void {
    ShenqiMgr.sendNiuBeeTaskBonus({ code }, this, this.onClaimed);
  }
  ButtonGoTask(task: Readonly<TaskRow>): void {
    LinkGo(task);
  }

  /**
   * Can run again while the view is open. If `act` is unchanged, the player's place is restored
   * after `takeChain` has moved it; if the chain has advanced, the new artifact is shown. The
   * strip scrolls to the selection only the first time, so later replies don't pull it away.
   */
  private onInfo({ act, tasks, niubees, format }: NiuBeeResponse): void {
    const isFirst = !this.info;
    const place = this.info?.act === act ? this.selectIndex : undefined;
    this.takeChain({ act, tasks, niubees, format });
    // Who looks at another artifact goes on doing so.
    if (place !== undefined) this.select(place);
    if (isFirst) this.list_shenqi.scrollTo(this.selectIndex);
  }
  private onClaimed({ act, tasks, niubee, rewards }: NiuBeeTaskBonusResponse): void {
    if (!this.info) return;
    // A record comes along only when the claim brought an artifact. It must be added before
    // `takeChain`, which may build the strip from these records.
    if (niubee) {
      this.info.niubees.push(niubee);
      ServiceHub.ui.showView(UIName.UI_Name_ShenQi_Effect, [niubee]);
    }
    this.takeChain({ ...this.info, act, tasks });
    showRewardLayer(rewards);
  }
  /**
   * Sets the mode before selecting, because `select` counts its places by it.
   */
  private takeChain(info: ShenqiData): void {
    this.info = info;
    this.isPassTask = isChainPassed(info);
    // With tasks left, `act` is the place of the artifact they belong to. Without tasks the
    // selection stays where it is.
    this.select(info.tasks.length > 0 ? info.act : this.selectIndex);
  }
  private onChanged({ niubee }: { niubee: ShenqiRecord | null }): void {
    if (!this.info || !niubee) return;
    // Replaces the record with the same `dataId`, or adds it when the artifact has just been
    // activated.
    this.info.niubees = [...this.info.niubees.filter(({ dataId }) => dataId !== niubee.dataId), niubee];
    this.select(this.selectIndex);
  }
  private onFormatSaved({ format }: FormatSaveResponse): void {
    if (!this.info) return;
    // The saved formation holds record codes, while `stripOf` looks for artifact ids, so the codes
    // are translated through the owned records.
    this.info.format = ShenqiMgr.getIdByCode(format, this.info.niubees);
    this.select(this.selectIndex);
  }

  /**
   * May ask for a place beyond either end: `select` clamps it, and the scroll then uses the
   * clamped index.
   */
  private step(by: number): void {
    this.select(this.selectIndex + by);
    this.list_shenqi.scrollTo(this.selectIndex, SCROLL_MS);
  }
  /**
   * Held items decide which artifacts can be activated and thus the order of the strip, so a
   * change in their number needs a full redraw.
   */
  private renew(): void {
    this.select(this.selectIndex);
  }
  /**
   * The single way to change or refresh what is shown. The strip is rebuilt first, since its
   * length limits the index: of 14 cards, 14 becomes 13 and -1 becomes 0. The index must be set
   * before the list gets its array, as the cards compare themselves with it.
   */
  private select(index: number): void {
    if (!this.info) return;
    this.strip = this.isPassTask ? stripOf(this.info) : [];
    const count = this.isPassTask ? this.strip.length : chainEnd();
    this.selectIndex = Math.max(0, Math.min(count - 1, index));
    this.list_shenqi.array = this.strip;
    this.showArtifact(this.shown);
    // Has to follow `showArtifact`, whose setting of the not-active badge it overrides.
    if (!this.isPassTask) this.showChain(this.info);
    this.showRedPoints();
  }
  /** While the chain lasts, every artifact counts as not yet owned. */
  private get shown(): ShenqiEntry {
    // During the chain the entry has no `info`, so the score stays hidden even for an artifact
    // that is already unlocked.
    return this.strip[this.selectIndex] ?? { cfg: ShenqiMgr.getTable('WEAPON').rows[this.selectIndex]! };
  }

  /**
   * Serves both modes. Whether the entry has a record decides between score and badge and picks
   * the skin of the forging button; the mode decides which lower area is visible.
   */
  private showArtifact(entry: ShenqiEntry): void {
    const { cfg, info } = entry;
    this.box_shown.visible = this.sk_shenqi.visible = true;
    this.lab_name.text = this.lab_shenqiname.text = cfg.name;
    this.lab_shenqiinfo.text = cfg.describe;
    if (cfg.icon !== '-1') this.img_icon.skin = cfg.icon;
    this.fot_score.value = `${ShenqiMgr.getWeaponScore(entry)}`;
    this.img_score.visible = !!info;
    this.img_active.visible = !info;
    this.img_lock.visible = !this.isPassTask;
    this.box_preview.visible = this.isPassTask;
    this.btn_forging.skin = info ? FORGE_SKIN : ACTIVATE_SKIN;
    showOnAltar(this, entry);
  }
  private showChain({ act, tasks }: ShenqiData): void {
    // Places before `act` are done: with `act` 2, places 0 and 1 show the complete notice and
    // place 2 its tasks.
    const isUnlocked = this.selectIndex < act;
    this.img_complete.visible = isUnlocked;
    this.img_task.visible = this.img_active.visible = !isUnlocked;
    // The attributes are those of the first star, which an artifact has on being unlocked.
    this.list_attribute.array = ShenqiMgr.getWeaponCultureCfg(this.shown.cfg.id, 1)?.basicAttributes ?? [];
    this.html_status.innerHTML = format(UIText.TEXT_SHENQI_TASKSTATUS, ShenqiMgr.getTaskRewardProgress(tasks)[0]);
    this.list_task.array = tasks;
    // Four tasks or fewer fit, so dragging is turned on only from the fifth.
    this.list_task.scrollBar.touchScrollEnable = tasks.length > TASKS_IN_SIGHT;
  }
  private showTask(cell: CellOf<ShenQiLayer['list_task'], TaskRecord>): void {
    const { dataId, progress, finish, reward } = cell.dataSource;
    const task = taskById(dataId);
    // Set in both cases, because a cell hidden for an unknown task may later get a known one.
    cell.img_row.visible = task !== undefined;
    if (!task) return;
    showItem(cell, task.itemValue[0]!);
    cell.lab_title.text = getTaskInfo(task, progress, dataId, !UNCOUNTED.includes(task.finish));
    cell.img_done.visible = finish && reward;
    cell.btn_get.visible = finish && !reward;
    // The button is visible only while a reward waits, so its dot can stay on.
    cell.btn_get.find('img_red')!.visible = true;
    cell.btn_go.visible = !finish;
    // Bound on each rendering, since the cell may now stand for another task.
    btnAddClick(cell.btn_get, this, this.ButtonGetTask, [cell.dataSource]);
    btnAddClick(cell.btn_go, this, this.ButtonGoTask, [task]);
  }
  /**
   * Draws one card from its strip entry. Level, cover and formation mark follow the flags that
   * `stripOf` worked out, and a tap selects the card's present index.
   */
  private showCard(card: CellOf<ShenQiLayer['list_shenqi'], StripEntry>): void {
    const entry = card.dataSource;
    const { cfg, isActive, isFormat, isCanActive } = entry;
    const { star, strong } = levelsOf(entry);
    const { held, needed } = shardsOf(cfg.id);
    card.img_frame.skin = cfg.exhibitionPic;
    card.img_icon.skin = cfg.bigIcon;
    card.img_quality.skin = ShenqiMgr.getQualityIconRes(cfg.quality);
    card.lab_name.text = cfg.name;
    card.lab_lv.text = isActive ? `Lv.${strong}` : '';
    getStarShow(card.img_star, star);
    card.img_cover.visible = !isActive;
    card.img_format.visible = isFormat;
    card.img_chosen.visible = card.index === this.selectIndex;
    card.img_unlock.skin = ShenqiMgr.ResUnlockQualityIcon(cfg.quality);
    card.img_unlock.visible = isCanActive;
    card.prg_shards.visible = !isActive && !isCanActive;
    // With 30 of 80 shards the bar stands at 0.375. It shows only while shards are short, so a
    // visible bar is below 1.
    card.prg_shards.value = held / needed;
    card.lab_shards.text = `${formatNum(held)}/${formatNum(needed)}`;
    // `ACTIVE` is 0, which `getWeaponRed` treats like no kind, so the dot also lights for an owned
    // artifact with another step within reach.
    card.box_card.find('img_red')!.visible = ShenqiMgr.getWeaponRed(entry, ShenqiMgr.RED_POINT_TYPE.ACTIVE);
    onTap(card.box_card, this, this.select, [card.index]);
  }
  /**
   * Also called by the red point event, which can come before the first reply; hence the check.
   */
  private showRedPoints(): void {
    if (!this.info) return;
    this.btn_forging.find('img_red')!.visible = ShenqiMgr.getWeaponRed(this.shown);
    this.btn_atlas.find('img_red')!.visible = getIsRed(RedPointId.神器_羁绊);
  }

  /**
   * Opens the same view for activating and for forging, on the artifact now shown.
   */
  private openForging(): void {
    if (this.info) ServiceHub.ui.showView(UIName.UI_Name_ShenQi_Forging, [this.info, this.shown.cfg.id]);
  }
  private openBonds(): void {
    if (this.info) ServiceHub.ui.showView(UIName.UI_Name_ShenQi_Fetters, [this.info]);
  }
}
