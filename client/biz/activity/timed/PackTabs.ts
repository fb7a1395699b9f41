/*
 * Keeps a window's row of packs, the chosen one and its countdown in step. The window calls `show`
 * with each answer; `show` settles the choice, fills the tabs and hands the chosen pack back
 * through `showing.pack`. A tap goes through `select` to the same `show`, and then to `tapped`.
 * Packs are told apart by `goodsid`, so no two in a list may share one.
 */
import type { TimedPack } from '../../../../protocol/messages';
import { UIText } from '../../../core/text/UIText';
import { time2Str2 } from '../../../core/utils/time';
import type { List } from '../../../engine/controls/list';
import type { Node } from '../../../engine/nodes/node';
import type { Picture } from '../../../engine/nodes/picture';
import type { Label } from '../../../engine/text/label';
import { showTimeLeft } from '../parts/showTimeLeft';

/** A window's argument comes plain, or as the first of a list. */
export type Choice = number | readonly number[];
/**
 * 2 gives 2, [102] gives 102, and an empty list or no argument gives 0.
 */
export const chosen = (choice: Choice = 0): number => [choice].flat()[0] ?? 0;

interface PackWindow<Cell> {
  list_type: List<Cell>;
  lab_time: Label;
  close(): void;
}

interface Showing {
  tab(pack: TimedPack): { icon?: string | undefined; name?: string | undefined };
  pack(pack: TimedPack): void;
  /** After the player has chosen another. */
  tapped?(): void;
}

const timeText = (seconds: number) => UIText.TEXT_ACT_FP_SHOP_INFO1 + time2Str2(seconds);

/** Packs as tabs, each with its own end. The window closes when the time of the chosen one runs out. */
export class PackTabs<Cell = object> {
  selectIndex = 0;
  private packs: readonly TimedPack[] = [];
  private readonly view: PackWindow<Cell>;
  private readonly showing: Showing;

  constructor(view: PackWindow<Cell>, showing: Showing) {
    this.view = view;
    this.showing = showing;
    view.list_type.onRender(this, (cell) => this.showTab(cell, cell.index));
    view.lab_time.text = timeText(0);
  }

  show(packs: readonly TimedPack[]): void {
    const { view } = this;
    // Packs that have ended leave the list, and the chosen one changes its place.
    const kept = packs.findIndex(({ goodsid }) => goodsid === this.packs[this.selectIndex]?.goodsid);
    // With 93026 and 93027 listed and index 1 chosen, a new list of 93027 alone gives 0. On the
    // first call there is no former pack, so the wanted index is just clamped: 2 becomes 1 when
    // two packs are listed.
    this.selectIndex = kept >= 0 ? kept : Math.max(0, Math.min(this.selectIndex, packs.length - 1));
    // Set before the list is filled, since `showTab` reads its pack from here.
    this.packs = packs;
    view.list_type.array = packs;
    const pack = packs[this.selectIndex];
    if (!pack) return;
    this.showing.pack(pack);
    showTimeLeft(view.lab_time, pack.endtime, { text: timeText, done: () => view.close() });
  }

  private select(index: number): void {
    // A tap on the chosen tab changes nothing and does not reach `tapped`.
    if (index === this.selectIndex) return;
    this.selectIndex = index;
    this.show(this.packs);
    this.showing.tapped?.();
  }

  private showTab(cell: Node, index: number): void {
    const { icon, name = '' } = this.showing.tab(this.packs[index]!);
    const isChosen = index === this.selectIndex;
    if (icon) cell.find<Picture>('img_icon')!.skin = icon;
    cell.find('img_select')!.visible = isChosen;
    // A cell can be drawn many times, so the old handler goes before the new one comes; otherwise
    // one tap would call `select` more than once.
    cell
      .find('img_frame')!
      .offPointer()
      .on('click', this, () => this.select(index));
    for (const [plate, label, isShown] of [
      ['img_frametitle', 'lab_name', !isChosen],
      ['img_selecttitle', 'lab_SelectName', isChosen],
    ] as const) {
      const title = cell.find(plate)!;
      // One plate is for the chosen tab and one for the rest; a pack without a name shows neither.
      title.visible = isShown && name !== '';
      title.find<Label>(label)!.text = name;
    }
  }
}
