/*
 * Runs the roster view: it holds the player's heroes, draws them by camp, and leaves the two other
 * tabs to CollectionTab and FetterTab. Opening clears the old state and picks a tab, then the
 * listeners bring the heroes, the capacity and the tips, and each reply ends in a redraw of what
 * is visible. The visibility of the three boxes is the shared state that tells which tab is
 * current, so it has to be set before anything is drawn or asked for. Other views report their
 * changes through the Flush methods.
 */
import { FuncModule } from '../../../../../../protocol/enums/funcModule';
import { RewardType } from '../../../../../../protocol/enums/reward';
import { FormatType } from '../../../../../../protocol/kinds';
import {
  HeroCollectionInfoRequest,
  type HeroDetail,
  type HeroRecord,
  type HerosResponse,
  type HerosUpperResponse,
  HeroTipNotification,
  HeroUnloadFormatsResponse,
} from '../../../../../../protocol/messages';
import { globalParameter } from '../../../../../core/cfg/globalParameter';
import { RoleBagTab } from '../../../../../core/enums/tabs';
import { DataEvents } from '../../../../../core/events/DataEvents';
import { GameEvent } from '../../../../../core/events/GameEvent';
import { SystemEvents } from '../../../../../core/events/SystemEvents';
import { checkFunctionIsOpen } from '../../../../../core/general/functions';
import { IsHeroInFormat, IsHeroSamePower } from '../../../../../core/general/heroes/heroes';
import { CompareHero } from '../../../../../core/general/heroes/ordering';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { UIText } from '../../../../../core/text/UIText';
import { format } from '../../../../../core/utils/string';
import { onReset } from '../../../../../engine/base/reset';
import type { Cell } from '../../../../../engine/controls/list';
import { live, outdate } from '../../../../../net/live';
import { leaveForMainScreen } from '../../../../../ui/helper/mainMenu';
import { showItem } from '../../../../../ui/parts/goods/showRewards';
import { markCamp, wireCamps } from '../../../../../ui/parts/heroes/wireCamps';
import { showPromptBoard } from '../../../../../ui/prompt/showPromptBoard';
import { UIName } from '../../../../../ui/tables/UIName';
import { showTipLayer } from '../../../../../ui/toast/TipLayer';
import { gameview } from '../../../../../ui/view/gameview';
import { isRed } from '../../../../common/redPoint/isRed';
import { HeroMgr } from '../HeroMgr';
import { CollectionTab } from './collection/CollectionTab';
import { FetterTab } from './fetters/FetterTab';
import { UI_yingxiong } from './RoleBagLayer.page';

/** So many heroes are listed until the player asks for more. */
const FIRST_SHOWN = 35;

/**
 * Kept outside the class, so that the empty list is logged once until the next reset, however
 * often the view is filled.
 */
let hasReportedEmpty = false;
onReset(() => {
  hasReportedEmpty = false;
});

/** The player's heroes, with the book of heroes and the fetters on further tabs. */
@gameview('RoleBagLayer', { isRootView: true, isFullScreen: true, keepAfterClose: true, manualClose: true })
export class RoleBagLayer extends UI_yingxiong {
  /** The very list of the profile, which the hero view and the pickers get too: it is only changed in place. */
  private heroes: HeroRecord[] = [];
  /**
   * Undefined until the server has answered. That is how an unanswered roster is told from an
   * empty one: no count, no empty hint and no enlarging before then.
   */
  private upper: number | undefined;
  /**
   * The price that the prompt names for the next enlargement; it comes anew with each reply that
   * brings the capacity.
   */
  private bagCost = 0;
  /**
   * Codes of the heroes with a waiting tip; showHero turns them into red marks.
   */
  private tips = new Set<string>();
  /**
   * 0 stands for all camps.
   */
  private camp = 0;
  private showNum = FIRST_SHOWN;
  /**
   * Both helpers reach for elements of the page when they are built. Field initialisers run after
   * super(), so the elements are there by then.
   */
  private readonly collection = new CollectionTab(this);
  private readonly fetters = new FetterTab(this);

  constructor() {
    super();
    this.roleArray.onRender(this, this.showHero).on('scrollEnd', this, this.showTheRest);
    this.tab_kind.on('change', this, this.selectTab);
    wireCamps(this.box_heroCamp, this, this.chooseCamp);
    btnAddClick(this.btn_add, this, this.ButtonAddBag);
    btnAddClick(this.btn_formation, this, this.ButtonFormation);
    btnAddClick(this.btn_yuxi, this, this.openSeals);
    btnAddClick(this.btn_oneKey, this, this.ButtonOneKey);
    btnAddClick(this.btn_close, this, this.leave);
  }

  /** Links name the tab as text. */
  initView(args?: readonly [tab?: number | string] | null): void {
    // Comes first, because choosing the tab below already draws, and would otherwise draw the
    // heroes of the last opening.
    this.forget();
    const hasFetters = checkFunctionIsOpen(FuncModule.TYPE_英雄羁绊);
    // Must be settled before the asked tab is looked up: a link to the fetters falls back to the
    // heroes while that function is closed.
    this.tab_kind.tab(RoleBagTab.FETTERS)!.visible = hasFetters;
    // The text '1' becomes 1. A missing argument becomes NaN, which matches no tab and so leads to
    // the heroes.
    const asked = Number(args?.[0]);
    const tab = this.tab_kind.tab(asked)?.visible ? asked : RoleBagTab.HEROES;
    // A new index reaches selectTab through the change event. An index that stays the same is no
    // change, so the tab is selected by hand.
    if (tab === this.tab_kind.selectedIndex) this.selectTab();
    else this.tab_kind.selectedIndex = tab;
    this.btn_yuxi.gray = !checkFunctionIsOpen(FuncModule.TYPE_玉玺);
    this.showRedPoints();
    // Shown again while it is open, it hears of no opening.
    if (this.isOpend) outdate();
  }
  override onOpened(): void {
    const { net } = ServiceHub;
    DataEvents.on(GameEvent.Event_RED_TIP, this, this.showRedPoints);
    net.listenResponse(HeroTipNotification, { thisObj: this, func: this.HeroTipNotification });
    net.listenResponse(HeroUnloadFormatsResponse, { thisObj: this, func: this.HeroUnloadFormatsResponse });
    // Gives the fetter tab its real request; until then its select() does nothing.
    this.fetters.listen();
    HeroMgr.liveHeros(this, this.HerosResponse);
    live(this, HeroCollectionInfoRequest, this.HeroCollectionInfoResponse);
  }
  override onClosed(): void {
    this.forget();
  }

  OpenRole(hero: HeroRecord, source: string): void {
    // The hero view gets two lists: the heroes of the chosen camp, taken from the whole roster and
    // not just from the part listed so far, and the live list itself.
    ServiceHub.ui.showView(UIName.UI_Name_Role, [hero, this.ofCamp(this.heroes), this.heroes, 0, source]);
  }
  ButtonFormation(): void {
    SystemEvents.event(GameEvent.OPEN_FUNC, { name: UIName.UI_Name_BuZhen, args: [[0]] });
  }
  ButtonOneKey(): void {
    this.collection.claimAll();
  }
  ButtonAddBag(): void {
    if (this.upper === undefined) return;
    const step = globalParameter('heroBagAddNumber');
    // The ceiling is the initial size plus the number of purchases times the step. With 100 places
    // at first, 5 to a purchase and 20 purchases, a capacity of 200 gets the message instead of
    // the prompt.
    if (this.upper >= globalParameter('heroBagInitialNumber') + globalParameter('heroBagBuyNumber') * step) {
      showTipLayer(UIText.TEXT_ROLEBAG_MSG1);
      return;
    }
    const buy = () => HeroMgr.getHerosUpper(this, this.HerosUpperResponse);
    showPromptBoard(format(UIText.TEXT_ROLEBAG_INFO2, this.bagCost, step), 2, this, [buy, null]);
  }

  /** After another view changed a hero. */
  FlushHeroData(detail: Pick<HeroDetail, 'base'>): void {
    this.FlushHeroDataEx(detail, []);
  }
  /** The same, with the codes of the heroes that were given for it. */
  FlushHeroDataEx(detail: Pick<HeroDetail, 'base'> | null | undefined, removed: readonly string[]): void {
    // Without a base there is nothing to update, but the removed heroes are still taken out. The
    // values are written into the existing record, so whoever holds that record sees them as well.
    if (detail?.base) {
      const { code, dataId, level, lock, star } = detail.base;
      const hero = HeroMgr.getOwnHero(code, this.heroes);
      if (hero) Object.assign(hero, { dataId, level, lock, star });
    }
    const left = this.heroes.filter(({ code }) => !removed.includes(code));
    // Filtering makes a new array, so its content is put back into the old one. Assigning it
    // instead would leave the other holders of the list with the heroes that are gone.
    this.heroes.splice(0, this.heroes.length, ...left);
    this.draw();
  }
  /** After the main formation was saved. */
  FlushFormat(): void {
    // The heroes may not have come.
    if (this.heroes.length === 0) return;
    // Duty and formats are set together, because both tell whether the hero stands in the main
    // formation.
    for (const hero of this.heroes) {
      hero.duty = IsHeroInFormat(hero.code);
      // The picker of materials goes by these.
      const others = hero.formats.filter((kind) => kind !== FormatType.NORMAL);
      // NORMAL is filtered out first and then put in front, so it can't appear twice. A hero with
      // [NORMAL, X] who leaves the formation keeps [X]; one with [X] who joins gets [NORMAL, X].
      hero.formats = hero.duty ? [FormatType.NORMAL, ...others] : others;
    }
    CompareHero(this.heroes, true);
    this.fillList();
  }

  /** The view is kept, perhaps for another player. */
  private forget(): void {
    // A new array, where the Flush methods change the old one: emptying it in place would empty
    // the profile's list too.
    this.heroes = [];
    this.upper = undefined;
    this.bagCost = 0;
    this.tips.clear();
    this.camp = 0;
    this.showNum = FIRST_SHOWN;
    this.roleArray.array = [];
    this.lab_bag.text = '';
    this.box_empty.visible = false;
    this.collection.clear();
    this.fetters.clear();
  }

  private HerosResponse({ heros, upper, cost, tip }: HerosResponse): void {
    this.heroes = heros;
    this.upper = upper;
    this.bagCost = cost;
    // The reply replaces the earlier tips as a whole, while HeroTipNotification changes them one
    // by one.
    this.tips = new Set(tip);
    this.draw();
  }
  /** Who went straight to the book must not be left with an empty or old one. */
  private HeroCollectionInfoResponse(): void {
    if (this.box_collection.visible) this.collection.takeFreshEntries();
  }
  private HerosUpperResponse({ upper, cost }: HerosUpperResponse): void {
    this.upper = upper;
    this.bagCost = cost;
    this.draw();
    showTipLayer(UIText.TEXT_BAG_MSG1);
  }
  private HeroTipNotification({ herotips }: HeroTipNotification): void {
    for (const { code, tips } of herotips) {
      // Heroes outside the main formation are passed over, and a tip noted for them earlier stays
      // as it was. For the others an empty list of tips puts out the mark.
      if (!IsHeroInFormat(code)) continue;
      if (tips.length > 0) this.tips.add(code);
      else this.tips.delete(code);
    }
    this.draw();
  }
  private HeroUnloadFormatsResponse({ heroCode, failFormats }: HeroUnloadFormatsResponse): void {
    const hero = HeroMgr.getOwnHero(heroCode, this.heroes);
    // What the hero could not be taken out of is what he still stands in, so failFormats becomes
    // his formats. An empty one leaves him free and off duty. The list is refilled without
    // sorting, so he keeps his place until the next full draw.
    if (hero) Object.assign(hero, { formats: failFormats, duty: failFormats.includes(FormatType.NORMAL) });
    this.fillList();
  }

  private selectTab(): void {
    // Visibility is set before the tab is selected, since draw(), the reply for the book and the
    // fetter tab's request all go by it.
    const tab = this.tab_kind.selectedIndex;
    this.box_hero.visible = tab === RoleBagTab.HEROES;
    this.box_collection.visible = tab === RoleBagTab.BOOK;
    this.box_fetter.visible = tab === RoleBagTab.FETTERS;
    if (tab === RoleBagTab.BOOK) this.collection.select();
    else if (tab === RoleBagTab.FETTERS) this.fetters.select();
    else {
      // Coming back to the heroes starts again with all camps at the top. How many heroes are
      // listed is not reset here, only in forget().
      this.camp = 0;
      this.drawHeroes();
      this.roleArray.scrollTo(0);
    }
  }
  /**
   * Only the visible tab is drawn. A reply for the heroes that comes while the book is open is
   * stored, and shows when selectTab draws the heroes again.
   */
  private draw(): void {
    if (this.box_collection.visible) this.collection.draw();
    else if (this.box_fetter.visible) this.fetters.draw();
    else this.drawHeroes();
  }
  /**
   * Sets the marks both ways, lit and unlit, so it can be called at any time. The mark on btn_yuxi
   * also needs its function to be open, whatever the red points say.
   */
  private showRedPoints(): void {
    const red = [
      [this.tab_kind.tab(RoleBagTab.BOOK)!, isRed('武将_图鉴')],
      [this.tab_kind.tab(RoleBagTab.FETTERS)!, isRed('武将_英雄羁绊')],
      [this.btn_yuxi, checkFunctionIsOpen(FuncModule.TYPE_玉玺) && isRed('玉玺_升级', '玉玺_升阶', '玉玺_解锁')],
    ] as const;
    for (const [button, isLit] of red) button.find('img_red')!.visible = isLit;
  }

  private drawHeroes(): void {
    markCamp(this.box_heroCamp, this.camp);
    if (this.upper !== undefined) this.lab_bag.text = `${this.heroes.length}/${this.upper}`;
    if (this.heroes.length === 0) return;
    // Sorting works on the live list itself, so the hero view and the pickers see the same order.
    CompareHero(this.heroes, true);
    this.fillList();
  }
  private fillList(): void {
    // The cut comes before the camp filter: with 80 heroes and 35 to show, a camp would be looked
    // for among the first 35 only. That is why chooseCamp raises the number beforehand.
    const shown = this.ofCamp(this.heroes.slice(0, this.showNum));
    this.roleArray.array = shown;
    this.box_empty.visible = shown.length === 0 && this.upper !== undefined;
  }
  private ofCamp(heroes: readonly HeroRecord[]): HeroRecord[] {
    if (heroes.length === 0 && !hasReportedEmpty) {
      hasReportedEmpty = true;
      console.error('[hero]', '筛选种族时英雄列表为空', { camp: this.camp });
    }
    return heroes.filter(({ dataId }) => this.camp === 0 || IsHeroSamePower(dataId, this.camp));
  }
  private chooseCamp(camp: number): void {
    this.camp = camp;
    // Lifts the limit to the whole roster, so the filter sees everyone: 80 heroes give 80, while
    // 20 leave it at 35.
    this.showNum = Math.max(this.heroes.length, FIRST_SHOWN);
    this.drawHeroes();
    this.roleArray.scrollTo(0);
  }
  /**
   * The first time the end is reached the whole rest is added at once: from 35 straight to 80.
   * After that the early return keeps further scrolling from refilling the list.
   */
  private showTheRest(): void {
    if (this.heroes.length <= this.showNum) return;
    this.showNum = this.heroes.length;
    this.fillList();
  }
  private showHero(cell: Cell<object, HeroRecord>): void {
    const hero = cell.dataSource;
    const redTip = this.tips.has(hero.code) && hero.platformLv === -1;
    // The cell gets a copy with two fields added, so the record in the profile stays free of them.
    // The tap hands over the record itself, which the Flush methods can then update.
    showItem(cell, { ...hero, type: RewardType.TYPE_HERO, redTip }, () =>
      this.OpenRole(hero, 'RoleBagLayer:clickRoleCell'),
    );
  }

  private openSeals(): void {
    // The grey button is only its look and was set at the opening; whether the function is open is
    // asked again at the tap.
    if (checkFunctionIsOpen(FuncModule.TYPE_玉玺, true)) ServiceHub.ui.showView(UIName.UI_Name_YuXi, [this.heroes]);
  }
  private leave(): void {
    leaveForMainScreen(this);
  }
}
