/*
 * Ties the workshop page to its two panels, one for fusing equipment and one for compounding
 * jades. The view itself decides which tab is open, passes the presses of the buttons on to the
 * panel concerned and keeps the red point of the first tab up to date. Changes of tab go through
 * SelectTab, both from the constructor and from the tab bar.
 */
import { FuncModule } from '../../../../../protocol/enums/funcModule';
import { RedPointId } from '../../../../../protocol/enums/redPointId';
import { GongFangTab } from '../../../../core/enums/tabs';
import { DataEvents } from '../../../../core/events/DataEvents';
import { GameEvent } from '../../../../core/events/GameEvent';
import { checkFunctionIsOpen } from '../../../../core/general/functions';
import { getIsRed } from '../../../../core/general/redPoints';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { flushGameTab, SetGameTab } from '../../../../core/general/widgets/tabs';
import { UIText } from '../../../../core/text/UIText';
import { gameview } from '../../../../ui/view/gameview';
import { showRed } from './cells';
import { FusionPanel } from './fusion/FusionPanel';
import { UI_gongfang } from './GongFangLayer.page';
import { CompoundPanel } from './jades/CompoundPanel';

/** The workshop: a forge for equipment and a furnace for soul jades. */
@gameview('GongFangLayer', { isRootView: true, isFullScreen: true, modalClose: false })
export class GongFangLayer extends UI_gongfang {
  /**
   * Field values are set right after `super()` and before the rest of the constructor, so both
   * panels exist when SelectTab is first called there.
   */
  private readonly fusion = new FusionPanel(this);
  readonly compound = new CompoundPanel(this);
  private tab: number = GongFangTab.EQUIP;

  constructor(args?: readonly [tab?: number] | null) {
    super();
    btnAddClick(this.btn_mix, this, this.ButtonMix);
    btnAddClick(this.btn_fill, this, this.ButtonLongHunAuto);
    btnAddClick(this.btn_compound, this, this.ButtonLongHunMix);
    SetGameTab(this.box_title, 'lab_tab', 'btn_tab', UIText.TEXT_WORKSHOP_INFO0, this, this.SelectTab);
    const jadesOpen = checkFunctionIsOpen(FuncModule.TYPE_魂玉合成);
    this.box_title.find('btn_tab2')!.gray = !jadesOpen;
    const wantsJades = args?.[0] === GongFangTab.SOUL_JADE;
    // A tab that is refused leaves the other one, which must then be there.
    if (!wantsJades || !jadesOpen) this.SelectTab(GongFangTab.EQUIP);
    // When jades are asked for and open, this is the one call made, so the fusion panel is not
    // opened first.
    if (wantsJades) this.SelectTab(GongFangTab.SOUL_JADE);
    this.showRedPoint();
    DataEvents.on(GameEvent.Event_RED_TIP, this, this.showRedPoint);
    this.ani_work.play(0, true);
  }

  SelectTab(tab: number): void {
    const isJades = tab === GongFangTab.SOUL_JADE;
    const allowed = !isJades || checkFunctionIsOpen(FuncModule.TYPE_魂玉合成, true);
    if (allowed) this.tab = tab;
    // Runs for a refused tab too. `this.tab` is then still the old one, so the bar goes back to
    // the tab whose box is really visible.
    flushGameTab(this.box_title, 'lab_tab', 'btn_tab', this.tab);
    if (!allowed) return;
    this.box_equip.visible = !isJades;
    this.box_soul.visible = isJades;
    // The panel is opened on each allowed choice, even when its tab was already the current one.
    (isJades ? this.compound : this.fusion).open();
  }

  ButtonMix(): void {
    this.fusion.fuse();
  }
  ButtonLongHunAuto(): void {
    this.compound.fill();
  }
  ButtonLongHunMix(): void {
    this.compound.compound();
  }

  /**
   * Called once while the view is built and again on each red point event, so the dot is right
   * from the start.
   */
  private showRedPoint(): void {
    showRed(this.box_title.find('btn_tab1'), getIsRed(RedPointId.工坊_装备切页));
  }
}
