/*
 * Lets the player choose up to ten heroes and opens the dialog that sacrifices them. Server
 * answers come in through takeHeroes, which sorts them and carries the choice over; redraw then
 * filters by camp, and showChoice brings marks, sockets, counts and buttons in line with the
 * choice. Taps go through toggle and the quick button through quick, and both end in showChoice.
 * The sacrifice itself is sent by the dialog, but its replies are heard here too and renew the
 * list.
 */
import { CampType } from '../../../../../../protocol/enums/hero';
import {
  AltarHeroDoResponse,
  AltarHeroOneButtonDoResponse,
  AltarRequest,
  type AltarResponse,
  type HeroRecord,
} from '../../../../../../protocol/messages';
import { campOf } from '../../../../../core/general/heroes/heroes';
import { CompareHero } from '../../../../../core/general/heroes/ordering';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { UIText } from '../../../../../core/text/UIText';
import { format } from '../../../../../core/utils/string';
import type { CellOf } from '../../../../../engine/controls/list';
import { live } from '../../../../../net/live';
import { showOwnHero } from '../../../../../ui/parts/goods/showRewards';
import { wireCamps } from '../../../../../ui/parts/heroes/wireCamps';
import { gameview } from '../../../../../ui/view/gameview';
import { UI_wujiangxianji } from './AltarWJXJLayer.page';
import { openHeroShop } from './openHeroShop';
import { ONE_BUTTON, SacrificeMode, showSacrifice } from './Sacrifice';
import { MAX_ADD_HERO_COUNT } from './sacrificeParts';

/** The quick button takes heroes below the first; from the second on the player is asked once more. */
const [GOOD_STAR, HIGH_STAR] = [4, 10];

/**
 * Such heroes cannot be chosen: toggle refuses them with a tip, and quickAdd passes over them.
 */
const isSeated = ({ platformLv }: HeroRecord) => platformLv > 0;

/** Turns heroes into essence, and into all that went into them. */
@gameview('AltarWJXJLayer', { subView: true })
export class AltarWJXJLayer extends UI_wujiangxianji {
  /**
   * Every hero of the latest answer, sorted. `shown` is the part of it that fits the camp, and the
   * chosen are records of it as well, which is why `includes` can compare them by identity.
   */
  private offered: HeroRecord[] = [];
  private shown: HeroRecord[] = [];
  /**
   * May hold heroes of camps not shown at the moment. Its order decides who hangs in which socket.
   */
  private selectHeroList: HeroRecord[] = [];
  private camp: number = CampType.TYPE_ALL;

  constructor() {
    super();
    btnAddClick(this.btn_wujiangshop, this, openHeroShop);
    btnAddClick(this.btn_preview, this, this.preview);
    btnAddClick(this.btn_quick, this, this.quick);
    btnAddClick(this.btn_xianji, this, this.sacrifice);
    btnAddClick(this.btn_autoxianji, this, () => showSacrifice(SacrificeMode.HEROES, ONE_BUTTON));
    wireCamps(this.box_camp, this, this.chooseCamp);
    this.list_wujiang.onRender(this, this.showHero);
    // Runs before any hero is known, so that the sockets start out empty and the buttons gray.
    this.showChoice();
    this.ani1.play(0, true);
    const { net } = ServiceHub;
    // The dialog sends these requests with handlers of its own; this view listens to the same
    // replies to show the rewards and drop the heroes that are gone.
    net.listenResponse(AltarHeroDoResponse, { thisObj: this, func: this.onSacrificed });
    net.listenResponse(AltarHeroOneButtonDoResponse, { thisObj: this, func: this.onSacrificed });
    live(this, AltarRequest, this.takeHeroes);
  }

  Clean(): void {
    this.destroy();
  }

  private onSacrificed(reply: AltarHeroDoResponse | AltarHeroOneButtonDoResponse): void {
    ServiceHub.ui.showRewardPanel(reply.back);
    // The reply brings the heroes that are left, so the list is renewed without asking again.
    this.takeHeroes(reply);
  }
  private takeHeroes({ heros }: Pick<AltarResponse, 'heros'>): void {
    // Called for its effect on the array, which therefore has to come before the list is kept and
    // filtered.
    CompareHero(heros, false, false);
    this.offered = heros;
    // A new answer may bring new records for the same heroes, so the choice is found again by
    // code. Whoever is missing from the answer drops out, and the rest now stand in the order of
    // the list.
    const chosen = this.selectHeroList.map(({ code }) => code);
    this.selectHeroList = heros.filter(({ code }) => chosen.includes(code));
    this.redraw();
  }
  /**
   * The choice survives a change of camp; just the list is filtered anew and taken back to its
   * top.
   */
  private chooseCamp(camp: number): void {
    this.camp = camp;
    this.redraw();
    this.list_wujiang.scrollTo(0);
  }

  private redraw(): void {
    this.shown = this.offered.filter(({ dataId }) => this.camp === CampType.TYPE_ALL || campOf(dataId) === this.camp);
    this.list_wujiang.array = this.shown;
    this.box_empty.visible = this.shown.length === 0;
    this.lab_xianjinum.text = `${UIText.TEXT_ALTAR_INFO2}${this.shown.length}`;
    this.showChoice();
  }

  /** The quick button offers to take heroes out when no more go in, or when it has just put them in. */
  private showChoice(offersRemoval = this.room === 0): void {
    // Has showHero run again for the cells, since a change of the choice alone does not touch the
    // list's array.
    this.list_wujiang.refresh();
    this.lab_putnum.text = format(UIText.TEXT_ALTAR_INFO3, this.selectHeroList.length);
    this.lab_fangru.visible = !offersRemoval;
    this.lab_quxiao.visible = offersRemoval;
    this.btn_autoxianji.gray = this.offered.length === 0;
    this.btn_quick.gray = this.shown.length === 0;
    this.btn_xianji.gray = this.selectHeroList.length === 0;
    // Socket and chosen hero share an index: with three chosen, sockets 0 to 2 show a hero and 3
    // to 9 hide their grid. A tap on a hero in a socket takes him out again.
    for (const [index, socket] of this.box_sockets.children.entries()) {
      const hero = this.selectHeroList[index];
      socket.childAt(0)!.visible = hero !== undefined;
      if (hero) showOwnHero(socket, hero, () => this.toggle(hero));
    }
  }
  private showHero(cell: CellOf<AltarWJXJLayer['list_wujiang'], HeroRecord>): void {
    const hero = cell.dataSource;
    showOwnHero(cell, hero, () => this.toggle(hero));
    // Set both ways, because the same cell is rendered again after its hero is taken out.
    cell.img_select.visible = this.selectHeroList.includes(hero);
  }

  /**
   * Stays between 0 and 10, because toggle adds nobody at zero and quickAdd cuts its heroes to
   * what is left.
   */
  private get room(): number {
    return MAX_ADD_HERO_COUNT - this.selectHeroList.length;
  }

  private toggle(hero: HeroRecord): void {
    // Removal is tried first, so a hero can be taken out even when all places are full.
    if (this.selectHeroList.includes(hero)) this.selectHeroList = this.selectHeroList.filter((one) => one !== hero);
    else if (this.room === 0) ServiceHub.ui.floatTips(UIText.TEXT_ALTAR_INFO13);
    else if (isSeated(hero)) ServiceHub.ui.floatTips(UIText.TEXT_XTWD_TIP_9);
    else this.selectHeroList.push(hero);
    // Without an argument the quick button falls back to its default: after a quick add of three
    // heroes, one tap on a hero makes it offer adding again.
    this.showChoice();
  }

  private quick(): void {
    // The visible word is the button's state, so what happens is what the player reads on it.
    if (this.lab_quxiao.visible) {
      this.selectHeroList = this.selectHeroList.filter((hero) => !this.shown.includes(hero));
      // False is passed outright, since the default could offer removal again: if all ten chosen
      // belong to another camp, nobody is taken out and the room is still zero.
      this.showChoice(false);
    } else if (this.room === 0) ServiceHub.ui.floatTips(UIText.TEXT_ALTAR_INFO13);
    else this.quickAdd();
  }
  private quickAdd(): void {
    // Just the heroes of the current camp are looked at, in the order of the list, and those
    // already chosen are left out so that nobody enters twice.
    const low = this.shown.filter(
      (hero) => hero.star < GOOD_STAR && !isSeated(hero) && !this.selectHeroList.includes(hero),
    );
    if (low.length === 0) ServiceHub.ui.floatTips(UIText.TEXT_ALTAR_INFO15);
    // The room is read before anything is pushed: with seven chosen and five low heroes, the first
    // three go in. With none found, nothing is added and the button goes on offering to add.
    this.selectHeroList.push(...low.slice(0, this.room));
    this.showChoice(low.length > 0);
  }

  /** Without any, the player is told so. */
  private chosenCodes(): string[] | undefined {
    if (this.selectHeroList.length > 0) return this.selectHeroList.map(({ code }) => code);
    ServiceHub.ui.floatTips(UIText.TEXT_ALTAR_INFO10);
    return undefined;
  }
  private preview(): void {
    const codes = this.chosenCodes();
    if (codes) showSacrifice(SacrificeMode.PREVIEW, codes);
  }
  /**
   * The dialog asks the extra question about heroes of ten stars or more, so the flag travels with
   * the codes. The preview needs none, as it sends nothing.
   */
  private sacrifice(): void {
    const codes = this.chosenCodes();
    const hasHighHero = this.selectHeroList.some(({ star }) => star >= HIGH_STAR);
    if (codes) showSacrifice(SacrificeMode.HEROES, codes, hasHighHero);
  }
}
