/*
 * Fills the fetter tab of the roster with one picture for each fetter and opens the fetter view on
 * a tap. The states come with the info reply and are kept here; an activation changes the kept
 * state object, the same one that was handed to the fetter view. The roster has to call listen()
 * before select() has any effect.
 */
import {
  HeroFetterActivateResponse,
  HeroFetterInfoRequest,
  type HeroFetterInfoResponse,
  type HeroFetterState,
} from '../../../../../../../protocol/messages';
import { onTap } from '../../../../../../core/general/widgets/taps';
import { ServiceHub } from '../../../../../../core/hub/ServiceHub';
import type { CellOf } from '../../../../../../engine/controls/list';
import { live } from '../../../../../../net/live';
import { UIName } from '../../../../../../ui/tables/UIName';
import { HeroMgr } from '../../HeroMgr';
import type { RoleBagLayer } from '../RoleBagLayer';

/**
 * The row may be missing; callers then use 0 for the order and no picture.
 */
const rowOf = ({ fetterId }: HeroFetterState) => HeroMgr.getCfg(fetterId, 'HERO_FETTER');

/** The group pictures of the fetters in the roster. It keeps the states that the fetter view shows. */
export class FetterTab {
  private readonly view: RoleBagLayer;
  private fetters: HeroFetterState[] = [];
  /**
   * Does nothing until listen() puts the real request here, so a tab selected earlier does no
   * harm.
   */
  private ask = () => {};

  constructor(view: RoleBagLayer) {
    this.view = view;
    view.list_fetter.onRender(this, this.showFetter);
  }

  /** From the roster's opening on, so that it hears of an activation before the fetter view. */
  listen(): void {
    const hear = (reply: HeroFetterActivateResponse) => this.onActivated(reply);
    ServiceHub.net.listenResponse(HeroFetterActivateResponse, { thisObj: this.view, func: hear });
    const show = ({ fetters }: HeroFetterInfoResponse) => {
      this.fetters = fetters;
      this.draw();
    };
    // The request is an empty object while the tab is visible and null while it is hidden, judged
    // whenever the function is called.
    this.ask = live(this.view, HeroFetterInfoRequest, show, () => (this.view.box_fetter.visible ? {} : null));
  }
  select(): void {
    this.ask();
  }
  draw(): void {
    // Sorts the kept array itself, the lowest sort number first.
    this.view.list_fetter.array = this.fetters.sort((a, b) => (rowOf(a)?.sort ?? 0) - (rowOf(b)?.sort ?? 0));
  }
  clear(): void {
    this.fetters = [];
    this.draw();
  }

  private onActivated({ attributeId }: HeroFetterActivateResponse): void {
    const level = HeroMgr.getCfg(attributeId, 'HERO_FETTER_ATTRIBUTE');
    // The reply names only the level, so the fetter is found through the level's row. An unknown
    // level finds none, and nothing changes.
    const fetter = this.fetters.find(({ fetterId }) => fetterId === level?.heroFetterId);
    if (!fetter) return;
    // The level moves from the waiting ones to the active ones: with 11 and 12 waiting and 10
    // active, activating 11 leaves 12 waiting and 10 and 11 active. The arrays are new but the
    // state object stays the same, so the fetter view reads the new values from it.
    fetter.canAttributeId = fetter.canAttributeId.filter((id) => id !== attributeId);
    fetter.attributeId = [...fetter.attributeId, attributeId];
    this.view.list_fetter.refresh();
  }
  private showFetter(cell: CellOf<RoleBagLayer['list_fetter'], HeroFetterState>): void {
    const fetter = cell.dataSource;
    cell.img_icon.skin = rowOf(fetter)?.icon ?? '';
    // The mark is lit as long as at least one level waits to be activated.
    cell.find('img_red')!.visible = fetter.canAttributeId.length > 0;
    onTap(cell.img_icon, this, this.open, [fetter]);
  }
  private open(fetter: HeroFetterState): void {
    ServiceHub.ui.showView(UIName.UI_Name_RoleFetter, [fetter]);
  }
}
