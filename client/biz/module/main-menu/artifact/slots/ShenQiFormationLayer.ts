/*
 * Lets the player put artifacts into slots, reorder them by dragging and save the result.
 * `initView` clears the state and takes the squads from its options or from a server reply. Taps
 * and drags then change only `formatList`, from which slots and cards are redrawn. `squads` keeps
 * the records as a baseline that edits never touch: for saving and for the check on closing,
 * `getNiuBeeFormat` turns the ids back into codes on a copy. The name of the view that asked picks
 * the way of saving.
 */
import { FightType } from '../../../../../../protocol/enums/fight';
import { FormatType } from '../../../../../../protocol/kinds';
import {
  type FormatSaveResponse,
  NiuBeeRequest,
  type NiuBeeResponse,
  type ShenqiRecord,
} from '../../../../../../protocol/messages';
import { layerIsInStage } from '../../../../../core/general/layerIsInStage';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { UIText } from '../../../../../core/text/UIText';
import { format } from '../../../../../core/utils/string';
import { Handler } from '../../../../../engine/base/handler';
import type { PointerEvent } from '../../../../../engine/input/pointer';
import { live } from '../../../../../net/live';
import { onGesture } from '../../../../../ui/parts/controls/onGesture';
import { showPromptBoard } from '../../../../../ui/prompt/showPromptBoard';
import { UIName } from '../../../../../ui/tables/UIName';
import { gameview } from '../../../../../ui/view/gameview';
import { UILongPressCtrl } from '../../../../common/component/UILongPressCtrl';
import { FightMgr } from '../../../fight/ctrl/FightMgr';
import { ARTIFACT_FIELDS, artifactsOf, type Format } from '../../../fight/formation/formatRecord';
import { ZyltMgr } from '../../../plains/ZyltMgr';
import { ShenqiMgr } from '../ShenqiMgr';
import { entriesOf } from '../shenqiTables';
import { UI_shenqishangzhen } from './ShenQiFormationLayer.page';
import {
  byChoiceOrder,
  type Choice,
  type ChoiceCell,
  iconOf,
  type Lineup,
  playLanding,
  showChoice,
  showSlots,
} from './showSlots';

export interface ShenQiFormationOptions {
  /** The formation view that asks, which decides how the result is saved. */
  view?: string;
  formatType?: number;
  /** Its record, or the three squads of the Central Plains. */
  format?: Format | readonly Format[];
  niubees?: readonly ShenqiRecord[];
  /** Record and artifacts come from the server instead. */
  isSendMsg?: boolean;
  /** The squad to edit. */
  selectIndex?: number;
  /**
   * The fight type. It decides which record the edit starts from and how many of its artifact
   * fields are written.
   */
  type?: number;
}
type Battle = readonly [battleType: number];
/**
 * Only the bare fight type comes as an array; a list of squads sits inside the options, so the two
 * cannot be confused.
 */
const isBattle = (given: ShenQiFormationOptions | Battle): given is Battle => Array.isArray(given);

/** Chooses the artifacts of a formation, and the order in which they act. */
@gameview('ShenQiFormationLayer', { keepAfterClose: true, rootThrough: false, manualClose: true, modalClose: false })
export class ShenQiFormationLayer extends UI_shenqishangzhen {
  formatList: Lineup = [];
  private options: ShenQiFormationOptions = {};
  /** As they were at the opening: one record, or the three squads. */
  private squads: readonly Format[] = [];
  private selectIndex = 0;
  private niubees: readonly ShenqiRecord[] = [];
  /**
   * How many slots are open. Slots count as open by `index < openCount`, which relies on them
   * being unlocked from left to right.
   */
  private openCount = 0;
  /**
   * Field initialisers run right after `super()`, when the page has built its slots, so the
   * constructor body can already use this.
   */
  private readonly slots = [this.slot1, this.slot2, this.slot3];

  /**
   * Listeners are attached once per instance; whatever belongs to a single opening is set in
   * `initView`.
   */
  constructor() {
    super();
    btnAddClick(this.btn_save, this, this.onClickPreserve);
    btnAddClick(this.btn_help, this, () => ServiceHub.ui.showFuncDesc(UIText.TEXT_DES_SHENQI_FORMATION));
    btnAddClick(this.btn_close, this, this.onClickClose);
    this.img_click.on('click', this, this.onClickClose);
    this.list_shenqi.onRender(this, this.renderChoice).scrollBar.hide = true;
    for (const [index, slot] of this.slots.entries()) {
      slot.on('click', this, () => this.onClickUnload(index));
      onGesture(slot, {
        drag: (event) => this.onTouchMove(index, event),
        drop: (event) => this.putFrame(index, event),
      });
    }
  }

  /**
   * With nothing given, the squads stay empty, and `onOpened` closes the view again.
   */
  initView(given?: ShenQiFormationOptions | Battle | null): void {
    this.resetData();
    if (!given) return;
    this.updateData(isBattle(given) ? { type: given[0], isSendMsg: true } : given);
    this.fetchData();
  }
  override onOpened(): void {
    if (this.squads.length === 0) this.close();
  }

  private resetData(): void {
    this.options = {};
    this.squads = [];
    this.formatList = [];
    this.openCount = this.slots.filter((_, index) => ServiceHub.shenqi.getFormationOpenByIndex(index)).length;
    // Hidden content also marks that nothing is loaded yet: `hasChanged` then answers false
    // without comparing.
    this.box_content.visible = this.img_drag.visible = false;
  }
  private updateData(options: ShenQiFormationOptions): void {
    this.options = options;
    // One record, a list of records and none at all become the same shape: `{…}` gives `[{…}]`,
    // three squads stay three, and a missing record gives `[{}]`, which is enough to keep the view
    // open.
    this.squads = [options.format ?? {}].flat();
    this.selectIndex = options.view === UIName.UI_Name_ZYLT_Buzhen ? (options.selectIndex ?? 0) : 0;
    this.niubees = options.niubees ?? [];
    this.formatList = ShenqiMgr.getIdByCode(this.squads[this.selectIndex], this.niubees);
  }
  private fetchData(): void {
    if (this.options.isSendMsg) live(this, NiuBeeRequest, this.NiuBeeResponse);
    else this.updateUI();
    this.list_shenqi.scrollTo(0);
  }
  private NiuBeeResponse({ format, niubees }: NiuBeeResponse): void {
    // Must be read before `niubees` and `squads` are replaced, since it compares with them. On the
    // first reply the content is still hidden, so this is false and the server's order is taken; a
    // reply that comes during an edit leaves the unsaved order alone.
    const isEdited = this.hasChanged();
    this.niubees = niubees;
    this.squads = [ShenqiMgr.getCodeById(format, niubees)];
    // The spread gives the view its own array, because loading, unloading and dropping change it
    // in place.
    if (!isEdited) this.formatList = [...format];
    this.updateUI();
  }

  private updateUI(): void {
    this.box_content.visible = true;
    this.updatePosition();
    this.updateList();
  }
  private updatePosition(): void {
    showSlots(this.slots, this.formatList, this.openCount);
  }
  private updateList(): void {
    // The edited squad yields an empty list instead of being left out, so positions still match
    // squad numbers. If artifact 2 is in the second squad, its `teamIndex` is 1 and the tip names
    // squad 2.
    const others = this.squads.map((squad, index) =>
      index === this.selectIndex ? [] : ShenqiMgr.getIdByCode(squad, this.niubees),
    );
    const choices = entriesOf(this.niubees).map(
      (entry): Choice => ({
        ...entry,
        isActive: !!entry.info,
        isFormat: this.formatList.includes(entry.cfg.id),
        teamIndex: others.findIndex((ids) => ids.includes(entry.cfg.id)),
      }),
    );
    this.list_shenqi.array = choices.sort(byChoiceOrder);
  }
  private renderChoice(cell: ChoiceCell): void {
    const choice = cell.dataSource;
    showChoice(cell);
    const press = cell.img_card.script(UILongPressCtrl)!;
    // The position is looked up at the tap, not at the drawing: a drop reorders `formatList`
    // without redrawing the list, so an index kept from here could be out of date.
    press.clickHandler = new Handler(this, () =>
      choice.isFormat ? this.onClickUnload(this.formatList.indexOf(choice.cfg.id)) : this.onClickLoad(choice),
    );
    press.longPressHandler = new Handler(this, () => ServiceHub.ui.showView(UIName.UI_Name_ShenQi_Info, [choice]));
  }

  private onClickLoad({ cfg, isActive, teamIndex }: Choice): void {
    // The first open slot without an artifact, be it a gap or past the end: `[undefined, 3, 2]`
    // gives 0, and `[2, 3]` gives 2 if three are open. The checks below run in order, so a full
    // lineup is reported even for an artifact that is not owned; with a slot free, such a tap does
    // nothing.
    const free = this.slots.findIndex((_, index) => index < this.openCount && !this.formatList[index]);
    if (teamIndex >= 0) ServiceHub.ui.floatTips(format(UIText.TEXT_BUZHEN_INFO9, teamIndex + 1));
    else if (free < 0) ServiceHub.ui.floatTips(UIText.TEXT_SHENQI_INFO_25);
    else if (isActive) {
      this.formatList[free] = cfg.id;
      playLanding(this.slots[free]!);
      this.updateUI();
    }
  }
  private onClickUnload(index: number): void {
    // Later artifacts move up: taking slot 0 from `[1, 2, 3]` leaves `[2, 3]`. An index past the
    // end removes nothing.
    this.formatList.splice(index, 1);
    this.updateUI();
  }

  /** A drag takes the rest of its touch, so that no click follows the drop. */
  private onTouchMove(from: number, { stageX, stageY }: PointerEvent): void {
    if (!this.formatList[from]) return;
    const icon = iconOf(this.slots[from]!);
    icon.visible = false;
    // The pointer comes in stage coordinates, but `img_drag` is placed within `box_content`, hence
    // the conversion.
    Object.assign(this.img_drag, this.box_content.fromStage(stageX, stageY), { skin: icon.skin, visible: true });
  }
  private putFrame(from: number, { type, stageX, stageY }: PointerEvent): void {
    const { formatList: ids, slots } = this;
    // A gesture that ends in any way but 'up' counts as a drop outside all slots.
    const to = type === 'up' ? slots.findIndex((slot) => slot.contains(stageX, stageY)) : -1;
    if (ids[from] && to >= 0 && to < this.openCount) {
      // Dropping on an empty slot is a swap too and leaves a gap: `[2, 3]` dragged from 0 to 2
      // becomes `[undefined, 3, 2]`.
      [ids[from], ids[to]] = [ids[to], ids[from]];
      for (const index of [from, to]) playLanding(slots[index]!);
    }
    this.img_drag.visible = false;
    // Needed after a failed drop as well, since this is what shows the icon again that
    // `onTouchMove` has hidden. The cards can stay, as a swap does not change which artifacts are
    // chosen.
    this.updatePosition();
  }

  /** The record of the edited squad. Where the slots are the player's own, the locked ones stay as they are. */
  private getNiuBeeFormat(): Format {
    const { type } = this.options;
    const isCampaign = type === FightType.TYPE_征战;
    // Copied before the fields are written, so that neither the baseline nor the player's own
    // record changes. Everything besides the artifacts is carried over.
    const record = { ...(isCampaign ? ServiceHub.player.info.getFormatByMode('code') : this.squads[this.selectIndex]) };
    const codes = artifactsOf(ShenqiMgr.getCodeById(this.formatList, this.niubees));
    // With two slots open, `slice(0, 2)` writes the first two fields only. For other fight types
    // every field is written, and an empty slot overwrites the old code too.
    const count = isCampaign || type === FightType.TYPE_修罗试炼 ? this.openCount : ARTIFACT_FIELDS.length;
    for (const field of ARTIFACT_FIELDS.slice(0, count)) record[field] = codes[field];
    return record;
  }
  private hasChanged(): boolean {
    if (!this.box_content.visible) return false;
    // Both sides pass through `artifactsOf`, so they are compared in the same form and on the
    // artifact fields alone.
    const [before, after] = [artifactsOf(this.squads[this.selectIndex] ?? {}), artifactsOf(this.getNiuBeeFormat())];
    return ARTIFACT_FIELDS.some((field) => before[field] !== after[field]);
  }

  private onClickClose(): void {
    if (this.hasChanged()) showPromptBoard(UIText.TEXT_BUZHEN_TIP1, 2, this, [this.onClickPreserve]);
    else this.close();
  }
  /**
   * Where a request is sent, the view stays open until the callback runs `finish`, so the success
   * tip never comes before the reply.
   */
  private onClickPreserve(): void {
    const { view, formatType, type } = this.options;
    const format = this.getNiuBeeFormat();
    if (view === UIName.UI_Name_BuZhen) {
      FightMgr.saveFormat({ type: formatType, format }, this, this.onSaveFormatResult);
    } else if (view === UIName.UI_Name_ZYLT_Buzhen) {
      // The request carries all squads, so the ones not edited go along unchanged and in their
      // places.
      const squads = this.squads.map((squad, index) => (index === this.selectIndex ? format : squad));
      ZyltMgr.sendPlainsArenaFormat({ format: squads }, this, () => {
        layerIsInStage(view)?.onSaveFormat({ format });
        this.finish();
      });
    } else if (view === UIName.UI_Name_GgzjBuZhen) {
      // Nothing is sent here; the view that asked receives the record.
      layerIsInStage(view)?.onSaveFormat({ format });
      this.finish();
    } else if (!view && type === FightType.TYPE_征战) {
      // No view asked, as when only the fight type was given: the result goes into the normal
      // formation.
      FightMgr.saveFormat({ type: FormatType.NORMAL, format }, this, this.onSaveFormatResult);
    }
  }
  private onSaveFormatResult(reply: FormatSaveResponse): void {
    layerIsInStage(UIName.UI_Name_BuZhen)?.onSaveFormat(reply);
    layerIsInStage(UIName.UI_Name_GgzjBuZhen)?.onSaveFormat(reply);
    this.finish();
  }
  private finish(): void {
    ServiceHub.ui.floatTips(UIText.TEXT_SHENQI_INFO_10);
    this.close();
  }
}
