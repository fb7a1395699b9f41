/*
 * Draws the star tab of the hero view and takes a star-up from the choice of heroes to the
 * server's answer. `draw` decides whether the chosen heroes still apply, then `FlushStarUp` works
 * out the slots and the base cost, which the button and the red point use later. The choice and
 * the roster lists live in the shared RoleLayer, where the picker also reaches them. `onStarUp`
 * handles the answers for stars and for orders alike: it removes the spent heroes, takes over the
 * new detail and passes the change on to the other views.
 */
import type { HeroStarRow } from '../../../../../../../content/tables/hero/heroStars';
import type { ItemValue } from '../../../../../../../content/tables/values';
import { FuncModule } from '../../../../../../../protocol/enums/funcModule';
import { StarCostType } from '../../../../../../../protocol/enums/hero';
import { HeroStarStageUpResponse, type HeroStarUpResponse } from '../../../../../../../protocol/messages';
import { AltarTab } from '../../../../../../core/enums/tabs';
import { checkFunctionIsOpen } from '../../../../../../core/general/functions';
import { held, iconOf } from '../../../../../../core/general/holdings';
import { layerIsInStage } from '../../../../../../core/general/layerIsInStage';
import { btnAddClick } from '../../../../../../core/general/widgets/buttons';
import { getStarShow } from '../../../../../../core/general/widgets/heroLook';
import { onTap } from '../../../../../../core/general/widgets/taps';
import { ServiceHub } from '../../../../../../core/hub/ServiceHub';
import { GameData } from '../../../../../../core/state/GameData';
import type { CellOf } from '../../../../../../engine/controls/list';
import { MainMenuBtnType, openArea } from '../../../../../../ui/helper/mainMenu';
import { UIName } from '../../../../../../ui/tables/UIName';
import { HeroMgr } from '../../HeroMgr';
import type { RoleLayer } from '../../hero/RoleLayer';
import type { RoleDetail, RolePanel } from '../../hero/RolePanel';
import { materialsFor } from '../materials/candidates';
import { confirmMaterials, isPayable, type StarCostSlot, slotsOf } from '../materials/StarCostSlot';
import { showMaterial } from '../materials/showMaterial';
import { showGains } from './showGains';

/**
 * Tap action for item slots, where there is nothing to pick.
 */
const ignore = () => {};

/** The next star of the shown hero, and what follows when it or one of its orders is won. */
export class StarUpPanel implements RolePanel {
  private readonly view: RoleLayer;
  /**
   * The row of the star the hero has now, undefined if there is none.
   */
  private curTargetInfo: HeroStarRow | undefined;
  /**
   * In the order of list_starcost: a slot's index here is also its key in `starupSelectList`.
   */
  private slots: StarCostSlot[] = [];
  private baseStarCost: ItemValue | undefined;
  /** The star that the chosen heroes are meant for. */
  private step = '';

  constructor(view: RoleLayer) {
    this.view = view;
    view.list_starcost.onRender(this, this.showSlot);
    btnAddClick(view.btn_starup, this, this.ButtonStarUp);
    onTap(view.box_altar, this, this.openAltar, []);
  }

  open(): void {
    // An empty step matches no hero, so the first draw after opening starts without chosen heroes.
    this.step = '';
    // Orders are paid from a layer of their own, so their answer is listened for here. That of a
    // star comes through the callback given to `getHeroStarUp`.
    ServiceHub.net.listenResponse(HeroStarStageUpResponse, { thisObj: this.view, func: this.onStarUp });
  }

  draw(info: RoleDetail): void {
    const { code, dataId, star, starStage } = info.base;
    // Code a, id 2140109, star 10 and orders 1 and 2 give `a,2140109,10,1,2`. Winning order 3
    // changes the text and drops the choice; a mere redraw of the same state keeps it.
    const step = [code, dataId, star, ...starStage].join();
    if (step !== this.step) this.view.starupSelectList = {};
    this.step = step;
    // Comes last, because `showSlot` reads the chosen heroes while the list is drawn.
    this.FlushStarUp(info);
  }

  FlushStarUp({ base, stage }: RoleDetail): void {
    const { view } = this;
    const row = HeroMgr.getAdvanceCfg(base);
    this.curTargetInfo = row;
    if (!row) return;
    const next = HeroMgr.getNextAdvanceCfg(base);
    getStarShow(view.img_starnow, base.star);
    getStarShow(view.img_starnext, base.star + 1);
    // At the last star there is no next row, and so nothing to compare.
    view.box_gains.visible = next !== undefined;
    if (next) showGains(view, row, next, stage);
    this.slots = slotsOf(row, materialsFor(base, view.roleBagList));
    view.list_starcost.array = this.slots;
    // A costValue without a type counts as no cost, which brings up the link to the altar.
    this.showBaseCost(row.costValue?.type ? row.costValue : undefined);
  }

  private showSlot(cell: CellOf<RoleLayer['list_starcost'], StarCostSlot>): void {
    const { dataSource: slot, index } = cell;
    if (slot.conditiontype === StarCostType.ITEM) showMaterial(cell, slot, 0, ignore);
    else showMaterial(cell, slot, this.view.starupSelectList[index]?.length ?? 0, () => this.pick(slot, index));
  }
  private pick(slot: StarCostSlot, index: number): void {
    const { starupSelectList, roleBagList, roleInfo } = this.view;
    ServiceHub.ui.showView(UIName.UI_Name_StarUpSelect, [slot, starupSelectList, index, roleBagList, roleInfo, true]);
  }

  private showBaseCost(cost: ItemValue | undefined): void {
    const { view } = this;
    this.baseStarCost = cost;
    view.img_valuebg.visible = view.box_starprice.visible = cost !== undefined;
    view.box_altar.visible = !cost;
    // Without a price below it, the label moves down towards the middle of the button.
    view.lab_starup.y = cost ? 9 : 20;
    if (!cost) return;
    view.img_valueicon.skin = view.img_starprice.skin = iconOf(cost);
    view.lab_starprice.text = `${cost.count}`;
    view.lab_total.text = `${held(cost)}`;
  }

  /**
   * Also false before a row has been found, as undefined is not 0.
   */
  isStarUpRed(): boolean {
    // A star that is won by orders has no price of its own.
    return (
      this.curTargetInfo?.herostarorder === 0 &&
      isPayable(this.slots, this.baseStarCost, ServiceHub.item.getItemNumByTypeAndId)
    );
  }

  private ButtonStarUp(): void {
    const { view } = this;
    // The request is sent from the callback, so only once `confirmMaterials` has let the heroes
    // and costs through.
    confirmMaterials(view.roleInfo, this.slots, view.starupSelectList, view.roleBagList, (code, expend) =>
      HeroMgr.getHeroStarUp({ code, expend }, view, this.onStarUp),
    );
  }

  /**
   * An arrow function, because it is handed out as a callback with the view as its `this`.
   */
  private readonly onStarUp = ({ info, expend, back }: HeroStarUpResponse | HeroStarStageUpResponse): void => {
    const { view } = this;
    // Has to be kept before `takeDetail` puts the new detail in its place; the show needs both
    // sides.
    const before = view.info;
    // The user may have moved on to another hero by now. An answer without info is dropped here as
    // well.
    if (info?.base?.code !== view.roleInfo.code) return;
    for (const list of [view.roleBagList, view.roleInfoList])
      list.splice(0, list.length, ...list.filter(({ code }) => !expend.includes(code)));
    // The removals may have shifted the shown hero, so his place is looked up again before the new
    // detail is taken.
    view.findInList();
    const after = view.takeDetail(info);
    if (!before || !after) return;
    layerIsInStage(UIName.UI_Name_RoleBag)?.FlushHeroDataEx(after, expend);
    ServiceHub.ui.showView(UIName.UI_Name_RoleStarUpShow, [before, after, back]);
    GameData.changeFormatData(after.base);
  };

  private openAltar(): void {
    if (!checkFunctionIsOpen(FuncModule.TYPE_祭坛, true)) return;
    // Read before the area changes, since that closes this view.
    const { dataId } = this.view.roleInfo;
    openArea(MainMenuBtnType.TYPE_主城);
    ServiceHub.ui.showView(UIName.UI_Name_Altar, [AltarTab.WJRH, dataId]);
  }
}
