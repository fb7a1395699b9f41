/*
 * Shows the jades it is given and lets the player tick them into the slots of the layer that
 * opened it. A tick changes the shared slot array at once through `toggle`, and the list is then
 * drawn again from that array. Closing therefore hands nothing back: it just tells the opening
 * layer, found through the mode, to redraw.
 */
import type { SoulRecord } from '../../../../../../protocol/messages';
import { HunYuInfoType, HunYuSelectMode } from '../../../../../core/enums/popups';
import { layerIsInStage } from '../../../../../core/general/layerIsInStage';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { onTap } from '../../../../../core/general/widgets/taps';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import type { CellOf } from '../../../../../engine/controls/list';
import { Kit } from '../../../../../ui/tables/Kit';
import { UIName } from '../../../../../ui/tables/UIName';
import { gameview } from '../../../../../ui/view/gameview';
import { showJade } from '../cells';
import { UI_hunyuxuanze } from './HunYuSelectLayer.page';
import { type JadeSlots, slotOf, toggle } from './slots';

/** Picks the jades to compound, or the one to refine. */
@gameview('HunYuSelectLayer')
export class HunYuSelectLayer extends UI_hunyuxuanze {
  private readonly mode: HunYuSelectMode;
  /**
   * The array passed in is kept, not copied, because changing it in place is how the choice
   * reaches the caller.
   */
  private readonly slots: JadeSlots;

  constructor([mode, jades, slots]: readonly [mode: HunYuSelectMode, jades: readonly SoulRecord[], slots: JadeSlots]) {
    super();
    this.mode = mode;
    this.slots = slots;
    this.box_none.visible = jades.length === 0;
    this.list_jade.onRender(this, this.showChoice).array = jades;
    btnAddClick(this.btn_ok, this, this.ButtonOk);
  }

  /** However it closes, the choice holds: so its caller must show it, or a jade would be used up unseen. */
  override onClosed(): void {
    // The caller may have left the stage by now, and then there is nothing to redraw.
    this.caller?.redraw();
  }

  /**
   * Looked up afresh at each use, since the layer can close while the picker is open. A mode other
   * than COMPOUND leads to the refine layer.
   */
  private get caller(): { redraw(): void } | undefined {
    return this.mode === HunYuSelectMode.COMPOUND
      ? layerIsInStage(UIName.UI_Name_GongFang)?.compound
      : layerIsInStage(UIName.UI_Name_HunYuRefine);
  }

  /**
   * There is no choice to commit here, as the ticks have already written it; closing leads to
   * `onClosed` and its redraw.
   */
  private ButtonOk(): void {
    if (this.caller) this.close();
  }

  private showChoice(cell: CellOf<HunYuSelectLayer['list_jade'], SoulRecord>): void {
    const jade = cell.dataSource;
    // Jades are matched by `code`, so an equal record from another reply still counts as chosen.
    // Slot 0 is a valid answer, hence `>= 0`.
    const chosen = slotOf(this.slots, jade) >= 0;
    showJade(cell.img_bg, jade.dataId);
    cell.img_row.skin = (chosen ? Kit.row_on : Kit.row).skin;
    cell.img_check.skin = (chosen ? Kit.check_on : Kit.check_off).skin;
    onTap(cell.img_bg, this, this.showDetails, [jade]);
    onTap(cell.img_check, this, this.choose, [jade]);
  }

  private showDetails(jade: SoulRecord): void {
    ServiceHub.ui.showView('HunYuInfoLayer', [HunYuInfoType.SHOW, jade]);
  }

  /**
   * A text from `toggle` means that the slots are unchanged. With [A, undefined], tapping A
   * empties its slot, while tapping a B of another `dataId` gives a tip and leaves A alone.
   */
  private choose(jade: SoulRecord): void {
    const refusal = toggle(this.slots, jade);
    if (refusal) ServiceHub.ui.floatTips(refusal);
    this.list_jade.refresh();
  }
}
