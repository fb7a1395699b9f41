/*
 * Runs the page that turns one hero into another. Data arrives through `onOfficeUI`, and the
 * player's taps send requests answered in `onDrawn` and `onDecided`; these handlers update the
 * fields and then call `draw`, which sets the page from them. `target` divides the page into two
 * modes: at 0 the player picks a hero from the list, otherwise a drawn form waits to be taken or
 * left. A waiting conversion also comes back with `OfficeUIResponse`, so it outlasts a new login.
 */
import { CampType } from '../../../../../../protocol/enums/hero';
import {
  type HeroRecord,
  type OfficeHeroChangeConfirmResponse,
  type OfficeHeroChangeResponse,
  OfficeUIRequest,
  type OfficeUIResponse,
} from '../../../../../../protocol/messages';
import { RoleShowInfoType } from '../../../../../core/enums/popups';
import { campOf } from '../../../../../core/general/heroes/heroes';
import { CompareHero } from '../../../../../core/general/heroes/ordering';
import { iconOf } from '../../../../../core/general/holdings';
import { btnAddClick, btnAddClickWithName } from '../../../../../core/general/widgets/buttons';
import { getStarShow } from '../../../../../core/general/widgets/heroLook';
import { flushCampTab, SetCampTab } from '../../../../../core/general/widgets/tabs';
import { onTap } from '../../../../../core/general/widgets/taps';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { Res } from '../../../../../core/res/Res';
import { SoundMgr } from '../../../../../core/sound/SoundMgr';
import { GameData } from '../../../../../core/state/GameData';
import { UIText } from '../../../../../core/text/UIText';
import type { CellOf } from '../../../../../engine/controls/list';
import type { All } from '../../../../../engine/pages/page';
import type { Label } from '../../../../../engine/text/label';
import { cubicOut } from '../../../../../engine/time/ease';
import { tweens } from '../../../../../engine/time/tweens';
import { live } from '../../../../../net/live';
import { showOwnHero } from '../../../../../ui/parts/goods/showRewards';
import { UIName } from '../../../../../ui/tables/UIName';
import { UISkin } from '../../../../../ui/tables/UISkin';
import { HeroMgr } from '../../../main-menu/role/HeroMgr';
import { showFigure } from '../../../main-menu/role/showFigure';
import { OfficeMgr } from '../OfficeMgr';
import { conversionPrice, conversionStone } from '../prices';
import type { convertPage } from './convertPage';

/**
 * Counts heroes of the sorted list, before the camp filter. The limit goes for good once the list
 * is scrolled to its end or a camp is chosen.
 */
const SHOWN_AT_FIRST = 15;
const UNKNOWN = '？？？';
/** Without the list the two heroes come down to the middle of the screen. */
const LOWERED = 150;
const [MOVE_MS, FLASH_MS] = [300, 700];

type View = All<[ReturnType<typeof convertPage>]>;

/** The second page of the mansion: stones turn a hero into another one, which the player takes or leaves. */
export class Converting {
  private readonly view: View;
  /**
   * Undefined until the first answer, which `drawList` keeps apart from an empty list.
   */
  private heros: HeroRecord[] | undefined;
  private selected: HeroRecord | null = null;
  /** Of a conversion that waits: the form that was drawn, 0 for none, and the hero who would take it. */
  private target = 0;
  private change: HeroRecord | null = null;
  private camp: number = CampType.TYPE_ALL;
  private shownCount = SHOWN_AT_FIRST;
  /**
   * What `live` returned at the first `enter`. Later visits call it instead of subscribing again.
   */
  private ask: (() => void) | undefined;

  constructor(view: View) {
    this.view = view;
    view.img_changeCost.skin = iconOf(conversionStone());
    SetCampTab(view.box_camp.children, this, this.chooseCamp);
    btnAddClick(view.btn_change, this, this.convert);
    btnAddClickWithName(view.btn_cancel, this, this.decide, UIText.TEXT_ZHUGONGFU_INFO5, [false]);
    btnAddClickWithName(view.btn_ok, this, this.decide, UIText.TEXT_ZHUGONGFU_INFO6, [true]);
    onTap(view.box_figure, this, this.openCard, []);
    view.list_hero.onRender(this, this.showCell).on('scrollEnd', this, this.onScrollEnd);
  }

  /**
   * Draws before it asks, so the page shows what is already known while the answer is on its way.
   * A waiting conversion keeps its `target` and `change`; just the camp and the selection start
   * afresh.
   */
  enter(): void {
    this.camp = CampType.TYPE_ALL;
    this.selected = null;
    flushCampTab(this.view.box_camp.children, this.camp);
    this.draw();
    // Gives null while the other tab is open. `showTab` makes the box visible before it calls
    // `enter`, so a request made from there is not null.
    const ifShown = () => (this.view.box_convert.visible ? {} : null);
    if (this.ask) this.ask();
    else this.ask = live(this.view, OfficeUIRequest, this.onOfficeUI, ifShown);
  }
  private readonly onOfficeUI = ({ heros, target, change }: OfficeUIResponse): void => {
    // `CompareHero` is called for its effect on the array, so it gets a copy and the response
    // keeps its own order.
    this.heros = [...heros];
    CompareHero(this.heros, true);
    this.target = target;
    this.change = change;
    // Finds the selection again by code, so that it points to the record of this answer. A hero
    // who is gone leaves it null.
    this.selected = heros.find(({ code }) => code === this.selected?.code) ?? null;
    this.draw();
  };

  /**
   * After a new login only `change` knows the waiting hero. Right after `onDrawn` it is the other
   * way round: `change` is still null and the selection stands in.
   */
  private get leftHero(): HeroRecord | null {
    return this.change ?? this.selected;
  }

  /**
   * Sets the page from the fields, whatever it showed before, so handlers change the fields first
   * and call this last.
   */
  private draw(): void {
    const { view, selected, leftHero, target } = this;
    const isWaiting = target !== 0;
    view.box_choice.visible = view.btn_change.visible = view.img_result.visible = !isWaiting;
    view.btn_cancel.visible = view.btn_ok.visible = isWaiting;
    tweens.clearAll(view.box_pair);
    tweens.to(view.box_pair, { y: isWaiting ? LOWERED : 0 }, MOVE_MS, { ease: cubicOut });

    // For a hero who costs 100 stones the button reads `100 置换`; without a selection the word
    // stands alone in the centre.
    const price = selected ? `${conversionPrice(selected.star).count} ` : '';
    const label = view.btn_change.find<Label>('lab_text')!;
    label.text = `${price}${UIText.TEXT_ZHUGONGFU_INFO3}`;
    label.centerX = selected ? 22 : 0;

    view.btn_change.gray = !selected;
    view.img_add.visible = !leftHero;
    view.boxLeft.visible = view.boxRight.visible = leftHero !== null;
    if (leftHero) {
      this.showHero('Left', leftHero.dataId, leftHero.star);
      // Without a target the right side borrows the left hero's `dataId`. That fills in the camp,
      // while `isWaiting` false keeps the name at `？？？` and the figure hidden.
      this.showHero('Right', target || leftHero.dataId, leftHero.star, isWaiting);
    }
    this.drawList();
  }
  /**
   * A `dataId` without a row gives an empty name and the skin of camp 0, if there is one. The
   * figure is loaded only when it may be seen.
   */
  private showHero(side: 'Left' | 'Right', dataId: number, star: number, isKnown = true): void {
    const { view } = this;
    const row = HeroMgr.getCfg(dataId);
    view[`labName${side}`].text = isKnown ? (row?.name ?? '') : UNKNOWN;
    view[`imgCamp${side}`].skin = UISkin.CAMP_TYPE[row?.power ?? 0] ?? '';
    getStarShow(view[`imgStar${side}`], star);
    view[`sk${side}`].visible = isKnown;
    if (isKnown) showFigure(view[`sk${side}`], dataId);
  }

  /**
   * Cutting before filtering is harmless to the result: a camp other than TYPE_ALL comes from
   * `chooseCamp`, which lifts the limit first. The hint for an empty list stays hidden before the
   * first answer, since undefined is not 0.
   */
  private drawList(): void {
    const { heros, camp } = this;
    const shown = heros
      ?.slice(0, this.shownCount)
      .filter(({ dataId }) => camp === CampType.TYPE_ALL || campOf(dataId) === camp);
    this.view.list_hero.array = shown ?? [];
    this.view.box_empty.visible = shown?.length === 0;
  }
  private showCell(cell: CellOf<View['list_hero'], HeroRecord>): void {
    const hero = cell.dataSource;
    showOwnHero(cell, hero, () => this.select(hero));
    cell.img_chosen.visible = hero.code === this.selected?.code;
  }
  private select(hero: HeroRecord): void {
    this.selected = hero;
    this.draw();
  }
  private onScrollEnd(): void {
    // With 40 heroes, 15 < 40 brings in the rest. Afterwards the limit is infinite and reaching
    // the end again does nothing.
    if (this.shownCount < (this.heros?.length ?? 0)) this.showWholeList();
  }
  /**
   * Filters the whole list, or a camp whose heroes come after the first 15 would look empty. The
   * list returns to its top because the old position belonged to other rows.
   */
  private chooseCamp(camp: number): void {
    this.camp = camp;
    this.showWholeList();
    this.view.list_hero.scrollTo(0);
  }
  private showWholeList(): void {
    this.shownCount = Number.POSITIVE_INFINITY;
    this.drawList();
  }

  /**
   * The list is hidden while a conversion waits, so after a new login nothing is selected and
   * `change` supplies the hero.
   */
  private openCard(): void {
    const hero = this.selected ?? this.change;
    if (hero) ServiceHub.ui.showView(UIName.UI_Name_RoleShowInfo, [hero, RoleShowInfoType.TYPE_ALL]);
  }

  /**
   * `draw` merely turns the button gray without a hero, so a tap can still arrive here and is
   * answered with a tip.
   */
  private convert(): void {
    if (this.selected) OfficeMgr.getOfficeHeroChange({ hero: this.selected.code }, this.view, this.onDrawn);
    else ServiceHub.ui.floatTips(UIText.TEXT_ZHUGONGFU_TIP1);
  }
  /**
   * The hero himself is unchanged at this point. A `target` other than 0 switches the page to the
   * decision, and the list keeps the old record until `onDecided`.
   */
  private readonly onDrawn = ({ target }: OfficeHeroChangeResponse): void => {
    const { img_flash } = this.view;
    this.target = target;
    this.draw();
    // The flash starts at full strength in the same step as the redraw, so the new form emerges
    // from the light as it fades.
    img_flash.alpha = 1;
    tweens.to(img_flash, { alpha: 0 }, FLASH_MS);
    SoundMgr.playEffect(Res.Sound.sound_hero_advanced);
  };

  private decide(confirm: boolean): void {
    OfficeMgr.getOfficeHeroChangeConfirm({ confirm }, this.view, this.onDecided);
  }
  /**
   * A `change` with a code means the hero was converted; without one the conversion was cancelled.
   * The converted hero keeps his code, so his new record takes the old one's place in the list,
   * without sorting again.
   */
  private readonly onDecided = ({ change }: OfficeHeroChangeConfirmResponse): void => {
    if (change?.code) {
      this.heros = this.heros?.map((hero) => (hero.code === change.code ? change : hero));
      // Cleared on success alone: after a cancel the selection stays, and the same hero can be
      // converted again at once.
      this.selected = null;
      // Carries the new form over to the player's formations, which would otherwise still show the
      // old `dataId`.
      GameData.transformFormatData(change);
    }
    ServiceHub.ui.floatTips(change?.code ? UIText.TEXT_ZHUGONGFU_TIP2 : UIText.TEXT_ZHUGONGFU_TIP3);
    this.target = 0;
    this.change = null;
    this.draw();
  };
}
