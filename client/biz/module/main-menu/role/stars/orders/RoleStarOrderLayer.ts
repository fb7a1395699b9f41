/*
 * Fills the order dialog from the config row for a hero's dataId, star and order, and keeps the
 * chosen materials until the activation is sent. initView stores its arguments and updateUI
 * redraws the whole dialog from them; the item-count event calls it again, and so does the hero
 * picker after writing into starupSelectList. Slots, selection and picker share one index, the
 * place of a slot in list_cost. activate passes slots and selection to confirmMaterials, and the
 * callback of the request closes the dialog.
 */
import type { StarOrderRow } from '../../../../../../../content/tables/hero/heroStars';
import { StarCostType } from '../../../../../../../protocol/enums/hero';
import type { HeroRecord } from '../../../../../../../protocol/messages';
import { GameEvent } from '../../../../../../core/events/GameEvent';
import { SystemEvents } from '../../../../../../core/events/SystemEvents';
import { getPropertyNumShow, getPropertyShow } from '../../../../../../core/general/widgets/attributes';
import { btnAddClickWithName } from '../../../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../../../core/hub/ServiceHub';
import { UIText } from '../../../../../../core/text/UIText';
import { format } from '../../../../../../core/utils/string';
import type { CellOf } from '../../../../../../engine/controls/list';
import { showCost } from '../../../../../../ui/parts/goods/showCost';
import { ListUtil } from '../../../../../../ui/parts/layout/ListUtil';
import { UIName } from '../../../../../../ui/tables/UIName';
import { gameview } from '../../../../../../ui/view/gameview';
import { HeroMgr } from '../../HeroMgr';
import type { RoleDetail } from '../../hero/RolePanel';
import { materialsFor } from '../materials/candidates';
import { confirmMaterials, type StarCostSlot, type StarSelection, slotsOf } from '../materials/StarCostSlot';
import { showMaterial } from '../materials/showMaterial';
import { UI_xingjiejihuo } from './RoleStarOrderLayer.page';

interface Gain {
  name: string;
  /**
   * Left out for attribute gains, which hides the arrow in their row; the level cap is the gain
   * that has a value to start from.
   */
  before?: number;
  after: string;
}

/** One of the four orders of a high star: what it brings, what it takes, and its activation. */
@gameview('RoleStarOrderLayer', { keepAfterClose: true })
export class RoleStarOrderLayer extends UI_xingjiejihuo {
  /** The picker writes here. */
  starupSelectList: StarSelection = {};

  /**
   * Undefined until initView and again after closing; updateUI returns early on it, so a late item
   * event draws nothing.
   */
  private info: RoleDetail | undefined;
  private order = 0;
  private roleBagList: readonly HeroRecord[] = [];
  private slots: StarCostSlot[] = [];
  /**
   * The x from the page, read before updateUI first centres the list. Each redraw puts the list
   * back here before centring, so shifts do not add up.
   */
  private readonly costPlace = { x: this.list_cost.x };

  initView([info, order, roster]: readonly [info: RoleDetail, order: number, roster: readonly HeroRecord[]]): void {
    // The view is kept after closing, so the last choice has to go here; its indexes would
    // otherwise be read as slots of the new order.
    this.starupSelectList = {};
    this.info = info;
    this.order = order;
    this.roleBagList = roster;
    SystemEvents.on(GameEvent.ITEM_NUMBER_UPDATE, this, this.updateUI);
    this.updateUI();
  }
  /**
   * Lets go of the hero and the roster while the kept view waits. The selection stays until the
   * next initView replaces it.
   */
  override onClosed(): void {
    this.info = undefined;
    this.roleBagList = [];
  }

  /**
   * Draws from the stored fields alone, so it can be called any number of times. Without a config
   * row it sets the title, shows the empty hint and stops; the old content stays in the hidden
   * box_order.
   */
  updateUI(): void {
    const { info, order } = this;
    if (!info) return;
    const { base } = info;
    const row = HeroMgr.getStarOrderCfg(base.dataId, base.star, order);
    this.lab_title.text = format(UIText.TEXT_ROLE_STAR_ORDER_INFO_1, order);
    this.box_order.visible = row !== undefined;
    this.box_empty.visible = !row;
    if (!row) return;
    const name = HeroMgr.getHeroCollectCfgByHeroId(row.heroid)?.name ?? '';
    const isWon = base.starStage.includes(order);
    this.lab_warning.text = format(UIText.TEXT_ROLE_STAR_ORDER_INFO_2, row.starlv);
    this.lab_info.innerHTML = format(UIText.TEXT_ROLE_STAR_ORDER_HTML_1, name, row.starlv, order);
    this.lab_order.text = format(UIText.TEXT_ROLE_STAR_ORDER_INFO_3, order);
    // For a won order levelUpper is taken to include its raise already, so the raise comes off
    // again to give the cap before it. With a raise of 5 and a levelUpper of 105 the cap is 100,
    // and the row reads 100 to 105 as it did before the order was won.
    this.list_gains.onRender(this, showGain).array = gainsOf(row, info.levelUpper - (isWon ? row.herolvup : 0));

    // Nothing more is to be given for a won order, so materialsFor gets an empty roster for it.
    this.slots = slotsOf(row, materialsFor(base, isWon ? [] : this.roleBagList, order));
    this.list_cost.onRender(this, (cell) => this.showSlot(cell, base)).array = this.slots;
    this.list_cost.x = this.costPlace.x;
    ListUtil.centerList(this.list_cost, this.costPlace);
    this.box_cost.visible = row.costValue !== undefined;
    if (row.costValue) showCost(this.img_cost, this.lab_cost, row.costValue);
    btnAddClickWithName(this.btn_active, this, this.activate, isWon ? '已激活' : '激活', [base]);
    this.btn_active.disabled = isWon;
  }

  /**
   * The picker gets the whole selection and the index of this slot, so it can leave out heroes
   * chosen for other slots. The hero in the fifth place tells it who is raised: that hero is left
   * out too, and the result comes back to this dialog instead of the altar.
   */
  private showSlot(cell: CellOf<RoleStarOrderLayer['list_cost'], StarCostSlot>, hero: HeroRecord): void {
    const { dataSource: slot, index } = cell;
    const args = [slot, this.starupSelectList, index, this.roleBagList, hero, true] as const;
    const pick = () => ServiceHub.ui.showView(UIName.UI_Name_StarUpSelect, args);
    const chosen = this.starupSelectList[index]?.length ?? 0;
    // A slot that takes items has no heroes to choose from, so it gets no way into the picker.
    showMaterial(cell, slot, chosen, slot.conditiontype === StarCostType.ITEM ? undefined : pick);
  }

  /** The hero view hears the reply too, and shows the success. */
  private activate(hero: HeroRecord): void {
    // The request goes out when confirmMaterials calls back with the code and the expense. The
    // star and the order are sent along, as the hero's code alone does not tell which order is
    // meant.
    confirmMaterials(hero, this.slots, this.starupSelectList, this.roleBagList, (code, expend) =>
      HeroMgr.sendHeroStarStageUp({ code, expend, star: hero.star, starStage: this.order }, this, () => this.close()),
    );
  }
}

/**
 * Makes a row for each attribute, then one for the level cap if the order raises it. cap is the
 * limit before the order: 100 with a herolvup of 5 gives 100 and 105, while a herolvup of zero
 * adds no row.
 */
function gainsOf({ attributeValue, herolvup }: StarOrderRow, cap: number): Gain[] {
  const gains: Gain[] = attributeValue.map(({ type, count }) => {
    // getPropertyShow writes the name into the text of the object it is given, so a plain object
    // catches it without a label.
    const name = { text: '' };
    getPropertyShow(null, name, type);
    // The text brings the word for growth itself.
    return {
      name: format(UIText.TEXT_ROLE_STAR_ORDER_INFO_6, name.text.replace(/成长$/, '')),
      after: getPropertyNumShow(null, count, type) ?? '',
    };
  });
  if (herolvup) gains.push({ name: UIText.TEXT_ROLE_STAR_ORDER_INFO_7, before: cap, after: `${cap + herolvup}` });
  return gains;
}

/**
 * A missing before is written as an empty text, so a reused cell does not keep the number of
 * another row. The arrow is tested against undefined, so a before of 0 still shows it.
 */
function showGain(cell: CellOf<RoleStarOrderLayer['list_gains'], Gain>): void {
  const { name, before, after } = cell.dataSource;
  cell.lab_name.text = name;
  cell.lab_before.text = `${before ?? ''}`;
  cell.img_arrow.visible = before !== undefined;
  cell.lab_after.text = after;
}
