/*
 * Shows one hero of a list, lets the player step to its neighbours, and keeps the server's latest
 * detail in info. Replies and notifications are stored first and then drawn by FlushData, which
 * hands the detail to the panels and ends with the tabs. roleInfo says which hero is wanted and
 * info which one was last received, so the two may differ until a reply comes. The view object
 * outlives its closing: the constructor wires the buttons once, and initView sets the state of an
 * opening.
 */
import type { HeroRow } from '../../../../../../content/tables/hero/heroData';
import { Result } from '../../../../../../protocol/enums/result';
import {
  type HeroDetail,
  type HeroEquipChangeFastResponse,
  HeroInfoRequest,
  type HeroInfoResponse,
  type HeroLockResponse,
  type HeroRecord,
  HeroTipNotification,
} from '../../../../../../protocol/messages';
import { RoleTab } from '../../../../../core/enums/tabs';
import { GameEvent } from '../../../../../core/events/GameEvent';
import { SystemEvents } from '../../../../../core/events/SystemEvents';
import { layerIsInStage } from '../../../../../core/general/layerIsInStage';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { onTap } from '../../../../../core/general/widgets/taps';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { GameData } from '../../../../../core/state/GameData';
import { UIText } from '../../../../../core/text/UIText';
import { onReset } from '../../../../../engine/base/reset';
import type { CellOf } from '../../../../../engine/controls/list';
import { live } from '../../../../../net/live';
import { showErrorByResult } from '../../../../../ui/helper/failures';
import { TabColors } from '../../../../../ui/parts/layout/tabs';
import { UI_ZORDER } from '../../../../../ui/tables/UIConst';
import { UIName } from '../../../../../ui/tables/UIName';
import { gameview } from '../../../../../ui/view/gameview';
import { BookPanel } from '../books/BookPanel';
import { HeroMgr } from '../HeroMgr';
import { HeroStandCtrl } from '../HeroStandCtrl';
import type { StarSelection } from '../stars/materials/StarCostSlot';
import { HighStarPanel } from '../stars/orders/HighStarPanel';
import { StarUpPanel } from '../stars/tab/StarUpPanel';
import { CulturePanel } from './parts/CulturePanel';
import { GearPanel } from './parts/GearPanel';
import { LevelUpButton } from './parts/LevelUpButton';
import { UI_wujiang } from './RoleLayer.page';
import type { RoleDetail, RolePanel } from './RolePanel';
import { tabsOf } from './roleTabs';

/**
 * source only goes into the error report about a hero that the list lacks; without a tab the view
 * opens on CULTURE.
 */
type RoleArgs = readonly [hero: HeroRecord, list: HeroRecord[], roster: HeroRecord[], tab?: RoleTab, source?: string];

/** A hero that its own list lacks is reported only once. */
let hasToldOfStray = false;
// A reset allows the report once more.
onReset(() => {
  hasToldOfStray = false;
});

/** One of the player's heroes, and all that raises it. Its panels draw it; here is which hero, and which tab. */
@gameview('RoleLayer', {
  isFullScreen: true,
  keepAfterClose: true,
  modalClose: false,
  showAfterLoaded: true,
  res: ['res/ui/bj_wei.jpg'],
})
export class RoleLayer extends UI_wujiang {
  static readonly TAG = 'RoleLayer';

  /**
   * The hero the view stands for. It changes at once when stepping, before the detail arrives.
   */
  roleInfo!: HeroRecord;
  /** The heroes that the arrows lead through. */
  roleInfoList: HeroRecord[] = [];
  /** The roster's own list. */
  roleBagList: HeroRecord[] = [];
  /**
   * Stays within the list, and is 0 also when the hero is not in it.
   */
  curRoleIndex = 0;
  selectTab: RoleTab = RoleTab.CULTURE;
  /** The last detail that came; until the next one does, that of the hero shown before. */
  info: RoleDetail | undefined;
  /**
   * Comes with the detail and is replaced by a later notification for the same hero.
   */
  redTip: readonly number[] = [];
  curRoleData: Readonly<HeroRow> | undefined;
  /** The heroes chosen for the next star; the picker writes here. */
  starupSelectList: StarSelection = {};

  /** Asks for the detail of the shown hero. */
  askDetail = () => {};
  /**
   * These fields are set after super(), so the nodes exist, but roleInfo and info have no value
   * yet; a helper's constructor must not rely on them.
   */
  private readonly stand = new HeroStandCtrl(this);
  /**
   * This one, gear and starUp have fields of their own because ButtonLevelUp, FlushHunYu and
   * FlushStarUp call them directly.
   */
  private readonly levelUp = new LevelUpButton(this);
  private readonly gear = new GearPanel(this);
  private readonly starUp = new StarUpPanel(this);

  /**
   * Opened and drawn in this order. The fields it uses must stand above it, as fields are
   * initialised from top to bottom.
   */
  private readonly panels: readonly RolePanel[] = [
    new CulturePanel(this),
    this.levelUp,
    this.starUp,
    new HighStarPanel(this),
    new BookPanel(this),
    // Beside the hero, whatever tab is chosen.
    this.gear,
  ];

  constructor() {
    super();
    btnAddClick(this.btn_left, this, this.step, [-1]);
    btnAddClick(this.btn_right, this, this.step, [1]);
    // Reads roleInfo at the tap, not now, so the lock goes to the hero shown then.
    btnAddClick(this.btn_lock, this, () => HeroMgr.getHeroLock({ code: this.roleInfo.code }, this, this.onLock));
    btnAddClick(this.btn_info, this, this.openValues);
    btnAddClick(this.btn_reset, this, this.openRebirth);
    this.list_tab.onRender(this, this.drawTab);
  }

  initView([hero, list, roster, tab = RoleTab.CULTURE, source]: RoleArgs): void {
    this.roleInfo = hero;
    this.roleInfoList = list;
    this.roleBagList = roster;
    this.selectTab = tab;
    // A hero that is not in the list is still shown, with index 0 for the arrows; the failure is
    // only reported.
    if (!this.findInList() && !hasToldOfStray) {
      hasToldOfStray = true;
      const data = { role: hero.code, list: list.map(({ code }) => code), roster: roster.length, source };
      console.error('[err]', { msg: 'no heros in roleBagList', data });
    }
    ServiceHub.net.listenResponse(HeroTipNotification, { thisObj: this, func: this.onTips });
    for (const panel of this.panels) panel.open?.();
    GameData.gameLayer?.topUI.ShowHeroExp();
    SystemEvents.on(GameEvent.ITEM_NUMBER_UPDATE, this, this.FlushData);
    // A function and not a value: after a step the next request must carry the new hero's code.
    const shown = () => ({ code: this.roleInfo.code });
    this.askDetail = live(this, HeroInfoRequest, this.onDetail, shown, { onError: this.onRefused });
    // Draws the detail left from an earlier opening, if there is one; on the first opening info is
    // undefined and nothing happens. If that older hero lacks the wanted tab, FlushTabs falls back
    // to CULTURE, which is why the tab is set a second time below.
    this.FlushData();
    // The hero that is drawn meanwhile has no say in the tab.
    this.selectTab = tab;
  }
  override onClosed(): void {
    GameData.gameLayer?.topUI.HideHeroExp();
  }

  /** Sets index and arrows by where the hero stands in the list now; false when it is not there. */
  findInList(): boolean {
    const index = this.roleInfoList.findIndex(({ code }) => code === this.roleInfo.code);
    this.curRoleIndex = Math.max(index, 0);
    this.stand.showArrows(this.curRoleIndex, this.roleInfoList.length);
    return index >= 0;
  }
  private step(by: number): void {
    // Clamped to the list: from index 0 a step of -1 stays at 0. An empty list gives Math.min(1,
    // -1) = -1, then 0, where there is no hero, and the step ends with the error.
    const index = Math.max(0, Math.min(this.curRoleIndex + by, this.roleInfoList.length - 1));
    const hero = this.roleInfoList[index];
    if (!hero) {
      console.error('[err]', RoleLayer.TAG, `无此下标的角色 ${index}`);
      return;
    }
    this.roleInfo = hero;
    this.selectTab = RoleTab.CULTURE;
    // Index and arrows move at once, while the hero and the panels wait for the reply.
    this.findInList();
    this.askDetail();
  }

  private onRefused({ result }: HeroInfoResponse): void {
    showErrorByResult(result!);
    // DataError is the answer for a hero that the server no longer has, so there is nothing left
    // to show.
    if (result?.number === Result.DataError) this.close();
  }
  private onDetail({ info, tips }: HeroInfoResponse): void {
    // While that picker is on stage the reply is dropped: it changes neither info nor the panels
    // beneath.
    if (layerIsInStage('StarUpSelectLayer')) return;
    this.info = info as RoleDetail;
    this.redTip = tips;
    this.FlushData();
  }
  private onTips({ herotips }: HeroTipNotification): void {
    // Compared with info, not roleInfo, because the points belong to the detail that is drawn.
    const own = herotips.find(({ code }) => code === this.info?.base.code);
    if (!own) return;
    this.redTip = own.tips;
    this.FlushData();
  }

  /** Draws the detail of a reply and returns it, if it is the shown hero's. */
  takeDetail(info: HeroDetail | null): RoleDetail | undefined {
    // A reply that comes after the player has stepped on, or one without a hero, is ignored;
    // undefined tells the caller so.
    if (info?.base?.code !== this.roleInfo.code) return undefined;
    this.info = info as RoleDetail;
    this.FlushData();
    return this.info;
  }
  /** The same, and the roster hears of it. */
  onHeroChanged({ info }: { info: HeroDetail | null }): RoleDetail | undefined {
    const taken = this.takeDetail(info);
    if (taken) layerIsInStage('RoleBagLayer')?.FlushHeroData(taken);
    return taken;
  }

  /**
   * Draws the held detail as a whole, and does nothing before the first one has come. The two
   * table values must be in info before the panels draw, and the tabs come last because their red
   * point asks the panels.
   */
  FlushData(): void {
    const { info } = this;
    if (!info) return;
    const { base } = info;
    // After a step info may still be the former hero's, and must not pull roleInfo back to it.
    if (base.code === this.roleInfo.code) this.roleInfo = base;
    this.curRoleData = HeroMgr.getCfg(base.dataId);
    info.power = this.curRoleData?.power;
    info.herotype = this.curRoleData?.herotype;
    this.stand.show(base.dataId, base.star);
    // At level 1 there are no levels to give back by a rebirth.
    this.btn_reset.disabled = base.level <= 1;
    this.drawLock(base);
    for (const panel of this.panels) panel.draw(info);
    this.FlushTabs();
  }
  /**
   * Redraws the star-up panel alone, for a change that leaves the rest of the hero as it was.
   */
  FlushStarUp(): void {
    if (this.info) this.starUp.FlushStarUp(this.info);
  }
  FlushHunYu(): void {
    if (this.info) this.gear.drawJades(this.info);
  }

  /** The tab bar with its red point, and the panel of the chosen tab. */
  FlushTabs(): void {
    if (!this.info) return;
    const tabs = tabsOf(this.info.base);
    // Tabs depend on the hero. The choice is corrected before the array is set, because the cells
    // compare themselves with selectTab.
    if (!tabs.includes(this.selectTab)) this.selectTab = RoleTab.CULTURE;
    this.list_tab.array = tabs;
    // Two panels share the STAR_UP tab: herostarorder 1 chooses the one by orders, and anything
    // else, also a missing row, the plain one.
    const byOrders = HeroMgr.getAdvanceCfg(this.info.base)?.herostarorder === 1;
    this.img_culture.visible = this.selectTab === RoleTab.CULTURE;
    this.img_starup.visible = this.selectTab === RoleTab.STAR_UP && !byOrders;
    this.img_highstarup.visible = this.selectTab === RoleTab.STAR_UP && byOrders;
    this.img_book.visible = this.selectTab === RoleTab.BOOK;
  }
  private drawTab({ btn_tab, lab_tab, dataSource: tab }: CellOf<RoleLayer['list_tab'], RoleTab>): void {
    btn_tab.selected = tab === this.selectTab;
    lab_tab.text = UIText.TEXT_ROLE_INFO6[tab]!;
    lab_tab.color = TabColors[btn_tab.selected ? 1 : 0];
    // One panel reporting red is enough; panels without isStarUpRed do not count.
    btn_tab.find('img_red')!.visible = tab === RoleTab.STAR_UP && this.panels.some((panel) => panel.isStarUpRed?.());
    onTap(btn_tab, this, this.chooseTab, [tab]);
  }
  private chooseTab(tab: RoleTab): void {
    this.selectTab = tab;
    this.FlushTabs();
  }

  ButtonLevelUp(): void {
    this.levelUp.press();
  }
  ButtonAutoEquip(): void {
    HeroMgr.getHeroEquipChangeFast({ code: this.roleInfo.code }, this, this.onDressed);
  }
  private onDressed(reply: HeroEquipChangeFastResponse): void {
    this.onHeroChanged(reply);
    // With info null the condition is undefined and no tip appears; with equips [0, 0, 0, 0] the
    // hero is still bare after the attempt, and the player is told.
    if (reply.info?.equips.every((id) => id <= 0)) ServiceHub.ui.floatTips(UIText.TEXT_ROLE_INFO21);
  }

  private onLock({ code, lock }: HeroLockResponse): void {
    const { info } = this;
    // The reply names its hero, and by then the detail of another may be held.
    if (info?.base.code !== code) return;
    ServiceHub.ui.floatTips(UIText.TEXT_ROLE_INFO14[lock ? 1 : 0]!);
    // Written into the detail held here, so that a later FlushData draws the same state without a
    // new request.
    info.base.lock = lock;
    this.drawLock(info.base);
    layerIsInStage('RoleBagLayer')?.FlushHeroData(info);
  }
  private drawLock({ lock }: HeroRecord): void {
    this.btn_lock.skin = lock ? 'tongyong/btn_suo.png' : 'tongyong/btn_suo1.png';
  }

  private openValues(): void {
    // The pop-up is given the detail itself, so it cannot open before one has come.
    if (!this.info) return;
    const request = { name: UIName.UI_Name_RoleInfo, args: [[this.info]], zorder: UI_ZORDER.ZORDER_1st_UI };
    SystemEvents.event(GameEvent.OPEN_FUNC, request);
  }
  private openRebirth(): void {
    // Hands over the view itself and not just the detail, so the pop-up can reach its methods.
    ServiceHub.ui.showView({ name: UIName.UI_Name_RoleReset, args: [this], zorder: UI_ZORDER.ZORDER_3rd_UI });
  }
}
