/*
 * Lets the player pick a hero form, fill the slots of its price with other heroes and send the
 * fusion. Each roster, whether sent by the server or mended after a fusion, goes through
 * takeRoster, which sorts it, counts the materials and ranks the targets; FlushData then draws the
 * page from these fields. Picks are kept as hero codes by slot and last until another target or
 * camp is chosen, a fusion succeeds or a picked hero leaves the roster. Before the first roster
 * FlushData does nothing, so early calls are harmless.
 */
import { CampType, StarCostType } from '../../../../../../protocol/enums/hero';
import { Result } from '../../../../../../protocol/enums/result';
import { RewardType } from '../../../../../../protocol/enums/reward';
import {
  type HeroRecord,
  type HeroStarUpResponse,
  HerosRequest,
  type HerosResponse,
} from '../../../../../../protocol/messages';
import { CompareHero } from '../../../../../core/general/heroes/ordering';
import type { MaterialPool } from '../../../../../core/general/heroes/starUp';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { getStarShow } from '../../../../../core/general/widgets/heroLook';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { GameData } from '../../../../../core/state/GameData';
import type { CellOf } from '../../../../../engine/controls/list';
import { live } from '../../../../../net/live';
import { showErrorMsg } from '../../../../../ui/helper/failures';
import { showItem } from '../../../../../ui/parts/goods/showRewards';
import { showCampDots, wireCamps } from '../../../../../ui/parts/heroes/wireCamps';
import { UIName } from '../../../../../ui/tables/UIName';
import { UISkin } from '../../../../../ui/tables/UISkin';
import { gameview } from '../../../../../ui/view/gameview';
import { HeroMgr } from '../../../main-menu/role/HeroMgr';
import { showFigure } from '../../../main-menu/role/showFigure';
import {
  confirmMaterials,
  type StarCostSlot,
  type StarSelection,
} from '../../../main-menu/role/stars/materials/StarCostSlot';
import { showMaterial } from '../../../main-menu/role/stars/materials/showMaterial';
import { AltarWjrhUICtrl } from '../component/AltarWjrhUICtrl';
import { UI_wujiangronghe } from './AltarWJRHLayer.page';
import {
  countMaterials,
  type FusionTarget,
  firstChoice,
  fusionTargets,
  isComplete,
  rankTargets,
  searchMaterials,
  TARGET_SLOT,
} from './targets';

const SCROLL_MS = 200;

/** Raises a hero of four or five stars by one, for other heroes. */
@gameview('AltarWJRHLayer', { subView: true })
export class AltarWJRHLayer extends UI_wujiangronghe {
  /**
   * Field initialisers run after super(), so the page and its script exist by now.
   */
  private readonly display = this.script(AltarWjrhUICtrl)!;
  private roleTargetList: FusionTarget[] = [];
  /** Undefined until the server has sent it. */
  private roleBagList: HeroRecord[] | undefined;
  /**
   * Counted anew from each roster; heroes above five stars are left out.
   */
  private heroCountList: MaterialPool = {};
  /**
   * Hero codes by slot: the price from 0, the copy to be raised under TARGET_SLOT.
   */
  private starupSelectList: StarSelection = {};
  /**
   * The ranked targets of the current camp, in list order; selectIndex points into this array.
   */
  private shown: FusionTarget[] = [];
  /**
   * The slots of the price alone, without that of the copy.
   */
  private slots: StarCostSlot[] = [];
  private camp: number = CampType.TYPE_ALL;
  private selectIndex = 0;
  /** The form that the opener wants to see. */
  private preselected: number | undefined;

  /**
   * The target's details stay hidden until FlushData finds a target. The roster is asked for last,
   * as its answer fills lists whose renderers must be set by then.
   */
  constructor(args?: readonly number[]) {
    super();
    this.preselected = args?.[0];
    this.display.infoShowUIVisible = false;
    btnAddClick(this.btn_ronghe, this, this.ButtonRonghe);
    wireCamps(this.box_camp, this, this.chooseCamp);
    this.list_target.onRender(this, this.showTarget);
    this.img_target.onRender(this, (cell) => this.showSlot(cell, TARGET_SLOT));
    this.list_cost.onRender(this, (cell) => this.showSlot(cell, cell.index));
    this.ani1.play(0, true);
    live(this, HerosRequest, this.renew);
  }

  Clean(): void {
    this.destroy();
  }

  /**
   * Replaces the codes of one slot and keeps the others. Without the true, FlushData would
   * overwrite the pick with firstChoice.
   */
  FlushStarUp(codes: readonly string[], slot: number): void {
    this.starupSelectList[slot] = codes;
    this.FlushData(true);
  }

  /**
   * The id of the target is read before takeRoster, because a new ranking can move it: one that
   * was complete at index 0 may now stand at 4, and selectIndex has to follow. The picks are kept
   * only if each chosen code is still in the roster; a single lost hero makes all slots begin
   * anew. On the first roster there is no target yet, so firstChoice fills the slots.
   */
  private renew({ heros }: HerosResponse): void {
    const codes = new Set(heros.map(({ code }) => code));
    const chosen = Object.values(this.starupSelectList).flat();
    const target = this.shown[this.selectIndex]?.id;
    this.takeRoster(heros);
    if (target) this.selectIndex = this.ofCamp.findIndex(({ id }) => id === target);
    this.FlushData(target !== undefined && chosen.every((code) => codes.has(code!)));
  }
  private takeRoster(heros: HeroRecord[]): void {
    // Sorting comes first, because firstChoice takes the first matching copy that it meets in this
    // list.
    CompareHero(heros);
    this.roleBagList = heros;
    this.heroCountList = countMaterials(heros);
    this.CountRedShow();
  }

  /**
   * Ranks the targets anew and puts a dot on each camp that has a complete one; the tab for all
   * camps gets its dot if any camp has. The list on screen changes only with the next FlushData.
   */
  private CountRedShow(): void {
    this.roleTargetList = rankTargets(fusionTargets(), this.heroCountList);
    const camps = new Set<number>(this.roleTargetList.filter(isComplete).map(({ power }) => power));
    showCampDots(this.box_camp, (camp) => (camp === CampType.TYPE_ALL ? camps.size > 0 : camps.has(camp)));
  }

  private chooseCamp(camp: number): void {
    this.camp = camp;
    this.selectIndex = 0;
    this.FlushData();
    this.list_target.scrollTo(0);
  }
  private chooseTarget(index: number): void {
    // A tap on the target already selected must not throw away the player's picks.
    if (index === this.selectIndex) return;
    this.selectIndex = index;
    this.FlushData();
  }

  /** Unless the choice is kept, the slots begin anew. */
  private FlushData(keepChoice = false): void {
    if (!this.roleBagList) return;
    this.showTargets();
    // Read only after showTargets, which refills shown and may move selectIndex to the preselected
    // form.
    const target = this.shown[this.selectIndex];
    // Set before the slot lists get their arrays, because showSlot reads the number of picks from
    // it.
    if (!keepChoice) this.starupSelectList = target ? firstChoice(target, this.roleBagList) : {};
    this.display.infoShowUIVisible = target !== undefined;
    if (!target) return;
    this.lab_name.text = target.name;
    this.img_camp.skin = UISkin.CAMP_TYPE[target.power] ?? '';
    getStarShow(this.img_starnow, target.startcs);
    getStarShow(this.img_star, target.startcs + 1);
    for (const figure of [this.ani_before, this.ani_role]) showFigure(figure, target.id);
    // Counts from the whole roster, while firstChoice counts free heroes only, so a slot can list
    // heroes that are not put in by themselves.
    const { copy, slots } = searchMaterials(this.heroCountList, target);
    this.slots = slots;
    this.img_target.array = [copy];
    this.list_cost.array = slots;
  }

  /**
   * Filters the latest ranking, which renew needs while shown still holds the old one.
   */
  private get ofCamp(): FusionTarget[] {
    return this.roleTargetList.filter(({ power }) => this.camp === CampType.TYPE_ALL || power === this.camp);
  }
  private showTargets(): void {
    this.shown = this.ofCamp;
    // The opener's wish counts once: it is cleared here, so later redraws leave the player's
    // selection alone. If the form is not in the list, selectIndex stays as it was.
    const wanted = this.shown.findIndex(({ id }) => id === this.preselected);
    this.preselected = undefined;
    // Set before the list gets its array, since showTarget marks the cell whose index equals it.
    if (wanted >= 0) this.selectIndex = wanted;
    this.list_target.array = this.shown;
    this.box_empty.visible = this.shown.length === 0;
    if (wanted >= 0) this.list_target.scrollTo(wanted, SCROLL_MS);
  }

  /**
   * Shows the result, not the present hero: a target of four stars appears with five. With 2 of 3
   * heroes found the bar stands at two thirds and reads 2/3.
   */
  private showTarget(cell: CellOf<AltarWJRHLayer['list_target'], FusionTarget>): void {
    const { dataSource: target, index } = cell;
    const { id, startcs, ronghecur, ronghetarget } = target;
    showItem(cell, { type: RewardType.TYPE_HERO, id, star: startcs + 1 }, () => this.chooseTarget(index));
    cell.img_select.visible = index === this.selectIndex;
    cell.prg_num.value = ronghecur / ronghetarget;
    cell.lab_prg.text = `${ronghecur}/${ronghetarget}`;
    cell.box_ready.visible = isComplete(target);
  }

  /**
   * Serves both slot lists. The index is passed in because the only cell of img_target has index
   * 0, which would clash with the first slot of the price.
   */
  private showSlot(cell: CellOf<AltarWJRHLayer['list_cost'], StarCostSlot>, index: number): void {
    const slot = cell.dataSource;
    // The arguments are put together at the tap, so the picker gets the selection and roster of
    // that moment. Slots that cost an item get no handler, as there is no hero to pick.
    const pick = () => {
      const args = [slot, this.starupSelectList, index, this.roleBagList, null, index === TARGET_SLOT] as const;
      ServiceHub.ui.showView(UIName.UI_Name_StarUpSelect, args);
    };
    const chosen = this.starupSelectList[index]?.length ?? 0;
    showMaterial(cell, slot, chosen, slot.conditiontype === StarCostType.ITEM ? undefined : pick);
  }

  /**
   * Nothing can be raised without a copy in TARGET_SLOT, so that is checked first. The request
   * goes out only from the callback of confirmMaterials, with the codes it hands over.
   */
  private ButtonRonghe(): void {
    const raised = this.starupSelectList[TARGET_SLOT]?.[0];
    if (!raised) {
      showErrorMsg(Result.HeroStarFail);
      return;
    }
    confirmMaterials({ code: raised }, this.slots, this.starupSelectList, this.roleBagList ?? [], (code, expend) =>
      HeroMgr.getHeroStarUp({ code, expend }, this, this.onStarUp),
    );
  }

  /**
   * Mends the roster from the reply without asking for it again: with heroes A, B, C and D, where
   * B and C were spent on A, the raised A and D remain. The slots then begin anew, since the old
   * picks name spent heroes.
   */
  private onStarUp({ info, back, expend }: HeroStarUpResponse): void {
    const raised = info?.base;
    if (!raised || !this.roleBagList) return;
    const hero = { type: RewardType.TYPE_HERO, id: raised.dataId, star: raised.star, num: 1 };
    ServiceHub.ui.showRewardPanel([hero, ...back]);
    GameData.transformFormatData(raised);
    const left = this.roleBagList.filter(({ code }) => !expend.includes(code));
    this.takeRoster(left.map((one) => (one.code === raised.code ? raised : one)));
    this.FlushData();
  }
}
