/*
 * Draws the orders of a high star on the hero view and opens the one that is tapped. `draw` works
 * out which orders can be paid and marks them, and `isStarUpRed` answers from that same result, so
 * it speaks for the hero drawn last. The hero to open and the roster that could pay are read from
 * the shared `RoleLayer`.
 */
import { RewardType } from '../../../../../../../protocol/enums/reward';
import type { HeroRecord } from '../../../../../../../protocol/messages';
import { btnAddClick } from '../../../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../../../core/hub/ServiceHub';
import { UIName } from '../../../../../../ui/tables/UIName';
import { ItemGridCtrl } from '../../../../../common/component/ItemGridCtrl';
import { HeroMgr } from '../../HeroMgr';
import type { RoleLayer } from '../../hero/RoleLayer';
import type { RoleDetail, RolePanel } from '../../hero/RolePanel';
import { materialsFor } from '../materials/candidates';
import { isPayable, slotsOf } from '../materials/StarCostSlot';
import { ORDERS } from './highStarPart';

const DARK = { star: 'view_assets/hero/img/img_huixing.png', pip: 'view_assets/hero/img/img_jindu1.png' };
const LIT = { star: 'view_assets/hero/img/img_liangxing.png', pip: 'view_assets/hero/img/img_jindu2.png' };

/** From the tenth star on: which of the four orders are won, and the way into each. */
export class HighStarPanel implements RolePanel {
  private readonly view: RoleLayer;
  private payable: number[] = [];

  constructor(view: RoleLayer) {
    this.view = view;
    // Bound once for the life of the panel; `openOrder` looks up the hero at the time of the tap,
    // so a change of hero needs no new binding.
    for (const order of ORDERS) btnAddClick(view[`btn_order${order}`], this, this.openOrder, [order]);
  }

  draw(info: RoleDetail): void {
    // Emptied first, because a hero whose next step does not go by orders skips the rest and would
    // otherwise keep the red point of the one before.
    this.payable = [];
    if (HeroMgr.getNextAdvanceCfg(info.base)?.herostarorder === 1) this.FlushHighStarUp(info.base);
  }
  isStarUpRed(): boolean {
    return this.payable.length > 0;
  }

  private FlushHighStarUp(hero: HeroRecord): void {
    const { view } = this;
    const { dataId: id, star, level, platformLv, starStage } = hero;
    view.item_starhero.script(ItemGridCtrl)!.setData({ type: RewardType.TYPE_HERO, id, star, level, platformLv }, 0);
    // Orders already won are left out before the costly check: with 1 and 2 won, only the others
    // are tried.
    this.payable = ORDERS.filter((order) => !starStage.includes(order) && this.canPay(hero, order));
    for (const order of ORDERS) {
      const isWon = starStage.includes(order);
      const look = isWon ? LIT : DARK;
      view[`img_order${order}`].skin = look.star;
      view[`img_pip${order}`].skin = look.pip;
      // A link lights when its order and the one before are both won, and the first has none
      // before it. With 1 and 3 won, link 1 is lit and link 3 stays dark.
      view[`img_link${order}`].visible = isWon && (order === 1 || starStage.includes(order - 1));
      view[`btn_order${order}`].find('img_red')!.visible = this.payable.includes(order);
    }
  }
  private canPay(hero: HeroRecord, order: number): boolean {
    const row = HeroMgr.getStarOrderCfg(hero.dataId, hero.star, order);
    // An order without a row for this hero and star has no price, and so counts as not payable.
    if (!row) return false;
    const slots = slotsOf(row, materialsFor(hero, this.view.roleBagList, order));
    return isPayable(slots, row.costValue, ServiceHub.item.getItemNumByTypeAndId);
  }

  private openOrder(order: number): void {
    const { info, roleBagList } = this.view;
    // A tap while no hero is on show does nothing.
    if (info) ServiceHub.ui.showView(UIName.UI_Name_RoleStarOrder, [info, order, roleBagList]);
  }
}
