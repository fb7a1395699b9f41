/*
 * Shows the hero platform and keeps it current while it is open. A panel reply replaces `model`;
 * the replies to single actions patch it, and `redraw` then sets the whole page from it. Some
 * requests are sent by pop-ups, so their replies are heard here through listeners, while those
 * sent from here come back to a callback. Taps on a slot lead to the pop-up that fits its state. A
 * handler must change `model` before it redraws, as nothing on the page is patched directly.
 */
import {
  type HeroRecord,
  PlatformGrid,
  type PlatformUpAddResponse,
  type PlatformUpBrokenResponse,
  PlatformUpClearCdResponse,
  PlatformUpLvUpResponse,
  PlatformUpPanelRequest,
  type PlatformUpPanelResponse,
  PlatformUpRemoveResponse,
  type PlatformUpUnlockResponse,
} from '../../../../protocol/messages';
import { getTimeNow } from '../../../core/general/clock';
import { held, iconOf, nameOf } from '../../../core/general/holdings';
import { btnAddClick } from '../../../core/general/widgets/buttons';
import { onTap } from '../../../core/general/widgets/taps';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { UIText } from '../../../core/text/UIText';
import { format } from '../../../core/utils/string';
import { time2Str2 } from '../../../core/utils/time';
import type { CellOf } from '../../../engine/controls/list';
import { timers } from '../../../engine/time/timers';
import { live } from '../../../net/live';
import { openInfo } from '../../../ui/helper/infoButtons';
import { showTipGoLayer } from '../../../ui/helper/whereToGet';
import { showPurse } from '../../../ui/parts/goods/showHeld';
import { UIName } from '../../../ui/tables/UIName';
import { gameview } from '../../../ui/view/gameview';
import { showElders } from './elders';
import { platformPicture, SLOTS_IN_ROW } from './platformParts';
import { levelText, showHero, showLevelCosts } from './showParts';
import { type Slot, slotsOf, XtwdGridState } from './slots';
import { canBreak, costAfter, maxGridCount, STONE } from './terms';
import { UI_xiantaiwudao } from './XianTaiWuDaoLayer.page';
import { XtwdMgr } from './XtwdMgr';

type SlotCell = CellOf<XianTaiWuDaoLayer['list_slots'], Slot>;

/**
 * The x places for one, two or three costs, handed to `showLevelCosts` for the nodes in
 * `box_costs`.
 */
const COST_PLACES = [[80], [-60, 200], [-120, 80, 280]];

/** The hero platform: its elders, or after the breakthrough its own level, and the slots that share that level. */
@gameview('XianTaiWuDaoLayer', { manualClose: true, keepAfterClose: true })
export class XianTaiWuDaoLayer extends UI_xiantaiwudao {
  /** Nothing that needs it can be tapped before it has come. */
  private model!: PlatformUpPanelResponse;

  constructor() {
    super();
    btnAddClick(this.btn_close, this, () => this.close());
    btnAddClick(this.btn_additem, this, () => showTipGoLayer(STONE));
    btnAddClick(this.btn_addhero, this, this.confirmUnlock);
    btnAddClick(this.btn_broken, this, this.onBroken);
    // `model` is read at the tap, not here: in the constructor it has no value yet, and later
    // replies may replace it.
    btnAddClick(this.btn_shengji, this, () => ServiceHub.ui.showView(UIName.UI_Name_XTWD_UpLevel, [this.model]));
    openInfo(this, this.btn_help);
    this.list_slots.onRender(this, this.showSlot);
  }

  initView(): void {
    const { listenResponse } = ServiceHub.net;
    // Removal, clearing and raising are confirmed in pop-ups, so their replies reach the platform
    // by listening and not by a callback.
    listenResponse(PlatformUpRemoveResponse, { thisObj: this, func: this.onPlatformUpRemoveResult });
    listenResponse(PlatformUpClearCdResponse, { thisObj: this, func: this.onPlatformUpClearCdResult });
    listenResponse(PlatformUpLvUpResponse, { thisObj: this, func: this.onLevelUp });
    timers.loop(1000, this, this.countDown);
    showPurse(this, this.img_stone, this.lab_stones, STONE);
    let isFirst = true;
    live(this, PlatformUpPanelRequest, (model) => {
      this.model = model;
      this.redraw();
      // Scrolls to the slot just before the row where the next locked slot lies: with 8 unlocked,
      // 8 - 3 - 1 gives 4. This is done for the first reply alone, so that later ones leave the
      // player's scrolling as it is.
      if (isFirst) this.list_slots.scrollTo(model.unlockedNum - (model.unlockedNum % SLOTS_IN_ROW) - 1);
      isFirst = false;
    });
  }
  override onClosed(): void {
    // An empty list hides the elders' places and takes the animation source from their figures.
    showElders(this.box_elders.children, []);
  }

  onBroken(): void {
    XtwdMgr.sendPlatformUpBroken(this, this.onBrokenResult);
  }
  onPlatformUpRemoveResult({ grid }: PlatformUpRemoveResponse): void {
    this.takeGrid(grid!, UIText.TEXT_XTWD_TIP_4);
  }
  onPlatformUpClearCdResult({ index }: PlatformUpClearCdResponse): void {
    // Just the index is taken from the reply. The other fields keep the defaults of a new grid,
    // which replaces the cooling one.
    this.takeGrid(Object.assign(new PlatformGrid(), { index }), UIText.TEXT_XTWD_TIP_5);
  }

  private onUnlocked({ grids, unlockedNum, unlockedIndex }: PlatformUpUnlockResponse): void {
    // The counts go in before `takeGrid`, which redraws from the model: `lab_count` and the add
    // button depend on them.
    Object.assign(this.model, { unlockedNum, unlockedIndex });
    this.takeGrid(grids!, UIText.TEXT_XTWD_TIP_2);
  }
  private onAdded({ grid }: PlatformUpAddResponse): void {
    // The seat is drawn first, then the pop-up shows the hero as the reply returned it, with the
    // level the platform lends.
    this.takeGrid(grid!, UIText.TEXT_XTWD_TIP_3);
    ServiceHub.ui.showView(UIName.UI_Name_XTWD_AddHero, [grid!.index, grid!.hero!]);
  }
  private onLevelUp({ grid }: PlatformUpLvUpResponse): void {
    // The reply's `grid` holds the whole list of slots here, not one. The new level is counted up
    // locally by one.
    Object.assign(this.model, { level: this.model.level + 1, grids: grid });
    this.redraw();
    this.ani_raise.play();
  }
  private onBrokenResult({ grid, unlockedNum, maxLv }: PlatformUpBrokenResponse): void {
    // `broken` switches the page from the elders to the platform's own level. The elders are
    // emptied along with it, and `grid` is again the whole list.
    Object.assign(this.model, { grids: grid, unlockedNum, maxLv, broken: true, heros: [] });
    this.redraw();
    this.ani_break.play();
  }
  private takeGrid(grid: PlatformGrid, toast: string): void {
    const { grids } = this.model;
    // Slots are matched by their `index`, because a slot's position in `grids` need not equal it.
    // One that is not in the list yet, such as a newly unlocked slot, is appended.
    const place = grids.findIndex(({ index }) => index === grid.index);
    this.model.grids = place < 0 ? [...grids, grid] : grids.with(place, grid);
    this.redraw();
    ServiceHub.ui.floatTips(toast);
  }

  private redraw(): void {
    const { model } = this;
    const { broken, level, maxLv, unlockedNum } = model;
    // The limit depends on the breakthrough: the tests read 8/62 before it and 18/68 after it. At
    // the limit the add button disappears.
    const most = maxGridCount(broken);
    this.lab_count.text = `${unlockedNum}/${most}`;
    this.btn_addhero.visible = unlockedNum < most;
    // Assigning a new array has the cells rendered again through `showSlot`.
    this.list_slots.array = slotsOf(model);

    this.img_sky.skin = `res/ui/xiantai_bg${broken ? 2 : 1}.jpg`;
    this.img_terrace.skin = platformPicture(`img_terrace${broken ? 2 : 1}`);
    showElders(this.box_elders.children, broken ? [] : model.heros);
    this.img_level.visible = true;
    this.lab_level.visible = !broken;
    this.lab_level.text = levelText(level);
    this.html_level.visible = broken;
    this.html_level.innerHTML = format(UIText.TEXT_XTWD_HTML_3, level, maxLv);
    // Raising needs both the breakthrough and a cost for the next level. At the last level
    // `costAfter` gives undefined and the panel hides, as at 410/410 in the test.
    this.img_up.visible = broken && costAfter(level) !== undefined;
    showLevelCosts(this.box_costs, level, COST_PLACES);
    this.btn_broken.visible = canBreak(model);
  }

  private showSlot(cell: SlotCell): void {
    const slot = cell.dataSource;
    const { state, hero } = slot;
    for (const [place, ground] of [cell.img_bg1, cell.img_bg2, cell.img_bg3, cell.img_bg4, cell.img_bg5].entries()) {
      // States count from 1 and places from 0, so state 1 shows `img_bg1`. A state outside 1 to 5
      // would leave the slot without a ground to tap.
      ground.visible = place + 1 === state;
      if (ground.visible) onTap(ground, this, this.tapSlot, [slot]);
    }
    cell.img_bg.visible = hero !== null;
    // The hero's picture lies over the ground, so it needs a tap handler of its own to lead to the
    // same `tapSlot`.
    if (hero) showHero(cell.img_bg, hero, () => this.tapSlot(slot));
    cell.lab_time.visible = state === XtwdGridState.COOLING;
    // Both times are in milliseconds and the text wants seconds: 86,398,000 left makes 86,398,
    // shown as 23:59:58. For other states the text is set too, but its label is hidden.
    cell.lab_time.text = time2Str2((slot.lockTime - getTimeNow()) / 1000);
  }
  private countDown(): void {
    // The timer starts before the first reply, when the list may have no array yet.
    const slots: readonly Slot[] = this.list_slots.array ?? [];
    // The slots are derived anew from the same model, so a cool-down that has run out turns into a
    // free slot without a request. With nothing cooling the list is left alone.
    if (slots.some(({ state }) => state === XtwdGridState.COOLING)) this.list_slots.array = slotsOf(this.model);
  }

  /**
   * A seated hero decides before the state does. After that a free slot offers heroes, a cooling
   * one its clearing, and the next one to unlock asks for the price; the rest get a toast.
   */
  private tapSlot({ state, index, hero }: Slot): void {
    const { ui } = ServiceHub;
    const seat = ({ code }: HeroRecord) => XtwdMgr.sendPlatformUpAdd({ index, heroCode: code }, this, this.onAdded);
    if (hero) ui.showView(UIName.UI_Name_XTWD_Unload, [index, hero]);
    else if (state === XtwdGridState.FREE) ui.showView(UIName.UI_Name_XTWD_HeroSelect, [0, this.model.heros, seat]);
    else if (state === XtwdGridState.COOLING) ui.showView(UIName.UI_Name_XTWD_Cooling, [index]);
    else if (state === XtwdGridState.UNLOCKING) this.confirmUnlock();
    else ui.floatTips(UIText.TEXT_XTWD_TIP_1);
  }

  private confirmUnlock(): void {
    // The row is looked up by its `name` column, one past the last unlocked index. Without such a
    // row there is nothing more to buy, and no question appears.
    const price = XtwdMgr.getCfg(this.model.unlockedIndex + 1, 'POSITION_DATE', 'name');
    if (!price) return;
    const { stoneNum, jadeNum } = price;
    const icon = iconOf(STONE);
    // With enough stones the question names their price alone, otherwise the jade price as well.
    // The unlock request carries no choice of payment, so this affects the wording and not what is
    // sent.
    const question =
      held(STONE) >= stoneNum
        ? format(UIText.TEXT_XTWD_HTML_1, icon, stoneNum)
        : format(UIText.TEXT_XTWD_HTML_2, nameOf(STONE), icon, stoneNum, jadeNum);
    ServiceHub.ui.showConfirm(question, [
      { label: '同意', func: () => XtwdMgr.sendPlatformUpUnlock(this, this.onUnlocked) },
      { label: '取消' },
    ]);
  }
}
