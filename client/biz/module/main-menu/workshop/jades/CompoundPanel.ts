/*
 * Compounds several soul jades into a higher one and opens the dialogs for picking and refining
 * them. The server's list is kept sorted in souls, while slots holds the jades chosen for the next
 * compounding. The slots array is shared with the picker and with autoFill, so it is changed in
 * place and redraw has to follow each change. Replies to compounding and refining update the list
 * locally and pass through keep, which brings the slots into line before drawing.
 */
import { RewardType } from '../../../../../../protocol/enums/reward';
import {
  SoulCompoundRequest,
  type SoulCompoundResponse,
  type SoulRecord,
  SoulRefineResponse,
  SoulsRequest,
  type SoulsResponse,
} from '../../../../../../protocol/messages';
import { HunYuSelectMode } from '../../../../../core/enums/popups';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { onTap } from '../../../../../core/general/widgets/taps';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { UIText } from '../../../../../core/text/UIText';
import { format } from '../../../../../core/utils/string';
import { live } from '../../../../../net/live';
import { operation } from '../../../../../net/operation';
import { UIHelper } from '../../../../../ui/helper/UIHelper';
import { jadeRow } from '../../../../../ui/popups/gear/jades';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../../../ui/tables/UIConst';
import { UIName } from '../../../../../ui/tables/UIName';
import { ViewMgr } from '../../../../../ui/view/ViewMgr';
import { showJade } from '../cells';
import type { UI_gongfang } from '../GongFangLayer.page';
import { autoFill, FEWEST, type JadeSlots, jadesIn, MOST } from './slots';

type Page = InstanceType<typeof UI_gongfang>;

const { TYPE_魂玉 } = RewardType;
const { TYPE_POPUP } = UI_SHOW_TYPE;
const { ZORDER_1st_UI } = UI_ZORDER;

const compound = operation(SoulCompoundRequest);
/**
 * A jade without a table row ranks 0.
 */
const rankOf = (jade: SoulRecord) => jadeRow(jade)?.rank ?? 0;

/** The workshop's soul-jade tab. */
export class CompoundPanel {
  private readonly view: Page;
  /**
   * Has a fixed length, with undefined for an empty slot. The array itself is never replaced, as
   * others hold a reference to it.
   */
  private readonly slots: JadeSlots = Array.from({ length: MOST });
  /** The lowest first. */
  private souls: readonly SoulRecord[] = [];
  /** How many the one-key button puts in. */
  private fillCount = MOST;
  private readonly ask: () => void;

  constructor(view: Page) {
    this.view = view;
    const { net } = ServiceHub;
    // The request comes from the refining dialog, which only closes itself on the reply.
    net.listenResponse(SoulRefineResponse, { thisObj: view, func: (reply) => this.refined(reply) });
    UIHelper.openInfo(view, view.btn_info);
    btnAddClick(view.btn_skill, this, this.openSkills);
    btnAddClick(view.btn_refine, this, this.openRefining);
    btnAddClick(view.btn_more, this, this.changeFillCount, 1);
    btnAddClick(view.btn_fewer, this, this.changeFillCount, -1);
    // No index is passed: each slot opens the same picker, for all slots together.
    for (const slot of view.box_slots.children) onTap(slot, this, this.openPicker, []);
    // A step of 0 changes nothing but writes the first text and button states.
    this.changeFillCount(0);
    const show = ({ souls }: SoulsResponse) => this.keep(souls);
    this.ask = live(view, SoulsRequest, show, () => (view.box_soul.visible ? {} : null));
  }

  /**
   * Earlier choices are dropped and drawn as empty before the new list is asked for.
   */
  open(): void {
    this.slots.fill(undefined);
    this.redraw();
    this.ask();
  }

  fill(): void {
    autoFill(this.slots, this.compoundable, this.fillCount);
    this.redraw();
  }

  compound(): void {
    const codes = jadesIn(this.slots).map(({ code }) => code);
    if (codes.length > 0) compound({ codes }, this.view, (reply) => this.compounded(reply));
    else ServiceHub.ui.floatTips(UIText.TEXT_WORKSHOP_LONGHUN_TIP1);
  }

  /**
   * The first chosen jade stands for all of them: the target, the rates and the cost come from its
   * row.
   */
  redraw(): void {
    const { view, slots } = this;
    for (const [index, cell] of view.box_slots.children.entries()) showJade(cell, slots[index]?.dataId);
    const chosen = jadesIn(slots);
    const kind = chosen[0] && jadeRow(chosen[0]);
    this.showTarget(kind && jadeRow({ dataId: kind.upgradeid })?.id);
    // FEWEST jades give index 0 and so rate2, and each further jade moves one rate on. With one
    // jade too few the index is -1 and the rate undefined, so the hint is shown in place of rate
    // and cost.
    const rate = kind && [kind.rate2, kind.rate3, kind.rate4, kind.rate5][chosen.length - FEWEST];
    view.lab_need.visible = rate === undefined;
    view.lab_rate.visible = view.box_cost.visible = rate !== undefined;
    // Rounded down after the division: a rate of 3550 is shown as 35.
    view.lab_rate.text = format(UIText.TEXT_WORKSHOP_LONGHUN_INFO6, Math.floor((rate ?? 0) / 100));
    view.lab_cost.text = `${kind?.upcost ?? 0}`;
    // Only greyed, as openRefining answers a tap with a tip when there is nothing to refine.
    view.btn_refine.gray = this.refinable.length === 0;
  }

  /**
   * Without a row for the next jade there is no id, and the cell is hidden rather than left with
   * the previous target.
   */
  private showTarget(id: number | undefined): void {
    const { item_target: cell } = this.view;
    cell.visible = id !== undefined;
    if (id === undefined) return;
    showJade(cell, id);
    onTap(cell, null, UIHelper.showItemInfoLayer, [{ type: TYPE_魂玉, id, num: 0 }]);
  }

  /**
   * An upheave of -1 marks a jade that cannot be compounded; one without a row counts as such too.
   * The filter keeps the order of souls, lowest first.
   */
  private get compoundable(): SoulRecord[] {
    return this.souls.filter((jade) => (jadeRow(jade)?.upheave ?? -1) !== -1);
  }
  private get refinable(): SoulRecord[] {
    return this.souls.filter((jade) => (jadeRow(jade)?.fineheave ?? 0) > 0);
  }

  /**
   * Sorts a copy, so the array passed in stays as it was. Slots are then matched by code: a jade
   * that is gone empties its slot, and a changed one is replaced by its new record.
   */
  private keep(souls: readonly SoulRecord[]): void {
    this.souls = souls.toSorted((a, b) => rankOf(a) - rankOf(b));
    for (const [index, chosen] of this.slots.entries())
      this.slots[index] = this.souls.find(({ code }) => code === chosen?.code);
    this.redraw();
  }

  /**
   * The used jades leave the list by the codes in the reply, whether or not the compounding
   * succeeded. The new jade joins only on success; otherwise the reward panel shows the reply's
   * items. The slots are emptied before keep, which draws them.
   */
  private compounded({ codes, success, soul, item }: SoulCompoundResponse): void {
    const made = success && soul ? [soul] : [];
    this.slots.fill(undefined);
    this.keep([...this.souls.filter(({ code }) => !codes.includes(code)), ...made]);
    const gains = made.map((info) => ({ type: TYPE_魂玉, id: info.dataId, num: 1, info }));
    ServiceHub.ui.showRewardPanel(success ? gains : item);
  }

  /**
   * Swaps in the refined record under its old code. If the reply has no soul, no code matches and
   * the list stays the same.
   */
  private refined({ soul }: SoulRefineResponse): void {
    ServiceHub.ui.floatTips(UIText.TEXT_WORKSHOP_LONGHUN_INFO8);
    this.keep(this.souls.map((jade) => (jade.code === soul?.code ? soul : jade)));
  }

  /**
   * Does not clamp: the count stays between FEWEST and MOST because the button at each end is
   * disabled.
   */
  private changeFillCount(by: number): void {
    const { lab_fill, btn_more, btn_fewer } = this.view;
    this.fillCount += by;
    lab_fill.text = `${this.fillCount}`;
    btn_more.disabled = this.fillCount === MOST;
    btn_fewer.disabled = this.fillCount === FEWEST;
  }

  private openSkills(): void {
    ViewMgr.createUIByName(UIName.UI_Name_BingFaLook, TYPE_POPUP, ZORDER_1st_UI);
  }
  private openPicker(): void {
    const args = [HunYuSelectMode.COMPOUND, this.compoundable, this.slots] as const;
    ViewMgr.createUIByName(UIName.UI_Name_HunYuSelect, TYPE_POPUP, ZORDER_1st_UI, args);
  }
  private openRefining(): void {
    const { refinable } = this;
    if (refinable.length === 0) ServiceHub.ui.floatTips(UIText.TEXT_WORKSHOP_LONGHUN_TIP2);
    else ViewMgr.createUIByName(UIName.UI_Name_HunYuRefine, TYPE_POPUP, ZORDER_1st_UI, [refinable]);
  }
}
