import type { HeroStarRow } from '../../../../../../../content/tables/hero/heroStars';
import type { ItemValue } from '../../../../../../../content/tables/values';
import { FuncModule } from '../../../../../../../protocol/enums/funcModule';
import { StarCostType } from '../../../../../../../protocol/enums/hero';
import {
  HeroStarStageUpResponse,
  type HeroStarUpResponse,
  PackageItemNumberRequest,
  PackageItemNumberResponse,
} from '../../../../../../../protocol/messages';
import { AltarTab } from '../../../../../../core/enums/tabs';
import { checkFunctionIsOpen } from '../../../../../../core/general/functions';
import { layerIsInStage } from '../../../../../../core/general/layerIsInStage';
import { btnAddClick } from '../../../../../../core/general/widgets/buttons';
import { type CostValue, FlushCostValueList, SetCostValueList } from '../../../../../../core/general/widgets/costs';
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

const ignore = () => {};

/** The next star of the shown hero, and what follows when it or one of its orders is won. */
export class StarUpPanel implements RolePanel {
  private readonly view: RoleLayer;
  private curTargetInfo: HeroStarRow | undefined;
  private slots: StarCostSlot[] = [];
  private baseStarCost: ItemValue | undefined;
  private costValueList: CostValue[] = [];
  /** How much of the goods the player has, as the server has told since the hero was drawn. */
  private starUpCost: { type: number; dataId: number; number: number }[] = [];

  constructor(view: RoleLayer) {
    this.view = view;
    view.list_starcost.onRender(this, this.showSlot);
    btnAddClick(view.btn_starup, this, this.ButtonStarUp);
    onTap(view.box_altar, this, this.openAltar, []);
  }

  open(): void {
    const { listenResponse } = ServiceHub.net;
    // The order's own view shows a refusal.
    const quiet = { thisObj: this.view, onError: ignore };
    listenResponse(HeroStarStageUpResponse, { ...quiet, func: this.onStarUp });
    listenResponse(PackageItemNumberResponse, { ...quiet, func: this.onItemNumber });
  }

  draw(info: RoleDetail): void {
    this.view.starupSelectList = {};
    this.starUpCost = [];
    this.FlushStarUp(info);
  }

  FlushStarUp({ base, stage }: RoleDetail): void {
    const { view } = this;
    const row = HeroMgr.getAdvanceCfg(base);
    this.costValueList = [];
    this.curTargetInfo = row;
    if (!row) return;
    const next = HeroMgr.getNextAdvanceCfg(base);
    getStarShow(view.img_starnow, base.star);
    getStarShow(view.img_starnext, base.star + 1);
    view.box_gains.visible = next !== undefined;
    if (next) showGains(view, row, next, stage);
    this.slots = slotsOf(row, materialsFor(base, view.roleBagList));
    view.list_starcost.array = this.slots;
    for (const { conditiontype, cost1, cost2 } of this.slots)
      if (conditiontype === StarCostType.ITEM) askCount(cost1, cost2);
    this.showBaseCost(row.costValue?.type ? row.costValue : undefined);
  }

  private showSlot(cell: CellOf<RoleLayer['list_starcost'], StarCostSlot>): void {
    const { dataSource: slot, index } = cell;
    if (slot.conditiontype === StarCostType.ITEM) {
      showMaterial(cell, slot, 0, ignore);
      SetCostValueList(this.costValueList, cell.lab_count, slot.cost1, slot.cost2, slot.cost3, true);
    } else showMaterial(cell, slot, this.view.starupSelectList[index]?.length ?? 0, () => this.pick(slot, index));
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
    view.lab_starup.y = cost ? 9 : 20;
    if (!cost) return;
    const { type, id, count } = cost;
    view.img_valueicon.skin = view.img_starprice.skin = ServiceHub.item.getItemCfgByType(id, type)?.icon ?? '';
    view.lab_starprice.text = `${count}`;
    view.lab_total.text = `${ServiceHub.item.getItemNumByTypeAndId(type, id)}`;
    SetCostValueList(this.costValueList, view.lab_total, type, id, undefined, true);
    askCount(type, id);
  }

  private readonly onItemNumber = ({ item }: PackageItemNumberResponse): void => {
    if (!item) return;
    FlushCostValueList(this.costValueList, { item }, true, false);
    this.starUpCost = [
      item,
      ...this.starUpCost.filter(({ type, dataId }) => type !== item.type || dataId !== item.dataId),
    ];
    this.view.FlushTabs();
  };

  isStarUpRed(): boolean {
    const told = (type: number, id: number) =>
      this.starUpCost.find((item) => item.type === type && item.dataId === id)?.number ?? 0;
    // A star that is won by orders has no price of its own.
    return this.curTargetInfo?.herostarorder === 0 && isPayable(this.slots, this.baseStarCost, told);
  }

  private ButtonStarUp(): void {
    const { view } = this;
    confirmMaterials(view.roleInfo, this.slots, view.starupSelectList, view.roleBagList, (code, expend) =>
      HeroMgr.getHeroStarUp({ code, expend }, view, this.onStarUp),
    );
  }

  private readonly onStarUp = ({ info, expend, back }: HeroStarUpResponse | HeroStarStageUpResponse): void => {
    const { view } = this;
    const before = view.info;
    if (info?.base?.code !== view.roleInfo.code) return;
    for (const list of [view.roleBagList, view.roleInfoList])
      list.splice(0, list.length, ...list.filter(({ code }) => !expend.includes(code)));
    view.findInList();
    const after = view.takeDetail(info);
    if (!before || !after) return;
    layerIsInStage(UIName.UI_Name_RoleBag)?.FlushHeroDataEx(after, expend);
    ServiceHub.ui.showView(UIName.UI_Name_RoleStarUpShow, [before, after, back]);
    GameData.changeFormatData(after.base);
  };

  private openAltar(): void {
    if (!checkFunctionIsOpen(FuncModule.TYPE_祭坛, true)) return;
    const { dataId } = this.view.roleInfo;
    openArea(MainMenuBtnType.TYPE_主城);
    ServiceHub.ui.showView(UIName.UI_Name_Altar, [AltarTab.WJRH, dataId]);
  }
}

/** Without the waiting layer: nothing hangs on the answer. */
function askCount(type: number, dataId: number): void {
  ServiceHub.net.sendMsg({ req: PackageItemNumberRequest, type, dataId }, null, null, false);
}
