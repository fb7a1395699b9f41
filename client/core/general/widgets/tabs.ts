import type { Button } from '../../../engine/controls/button';
import type { Node } from '../../../engine/nodes/node';
import type { Label } from '../../../engine/text/label';
import { UISkin } from '../../../ui/tables/UISkin';
import { btnAddClick } from './buttons';
import { onTap } from './taps';

/** False hides the tab; without a mask all are there. */
type Mask = readonly boolean[];

interface Tab {
  label: Label;
  button: Button;
  /** Counted from 0, hidden ones included. */
  index: number;
  shown: boolean;
}

/** The labels and buttons of a row are numbered from 1; the first gap ends it. */
function tabsOf(row: Node, labelPrefix: string, buttonPrefix: string, mask?: Mask | null): Tab[] {
  const tabs: Tab[] = [];
  for (let index = 0; ; index++) {
    const label = row.find<Label>(`${labelPrefix}${index + 1}`);
    const button = row.find<Button>(`${buttonPrefix}${index + 1}`);
    if (!label || !button) return tabs;
    tabs.push({ label, button, index, shown: !mask || Boolean(mask[index]) });
  }
}

/** Gives a row of tabs its texts; a tapped tab is marked, and the owner told its place. */
export function SetGameTab<T>(
  row: Node,
  labelPrefix: string,
  buttonPrefix: string,
  texts: readonly string[],
  owner: T,
  callback: (this: T, index: number) => unknown,
  mask?: Mask | null,
): void {
  const choose = (index: number) => {
    flushGameTab(row, labelPrefix, buttonPrefix, index, mask);
    callback.call(owner, index);
  };
  for (const { label, button, index } of tabsOf(row, labelPrefix, buttonPrefix)) {
    label.text = texts[index] ?? '';
    onTap(button, owner, choose, [index]);
  }
}

/** Marks one tab of a row. With a mask, those that are left move to the middle. */
export function flushGameTab(
  row: Node,
  labelPrefix: string,
  buttonPrefix: string,
  selected: number,
  mask?: Mask | null,
): void {
  const tabs = tabsOf(row, labelPrefix, buttonPrefix, mask);
  const shown = tabs.filter((tab) => tab.shown);
  for (const tab of tabs) {
    tab.label.visible = tab.shown;
    tab.button.visible = tab.shown;
  }
  for (const [place, { label, button, index }] of shown.entries()) {
    const last = place === shown.length - 1;
    markTabLabel(label, index === selected);
    button.skin = UISkin.TAB_SKIN[(place === 0 || last ? 0 : 2) + (index === selected ? 1 : 0)]!;
    button.scaleX = last ? -1 : 1;
    // Mirrored with its tab, the red point would touch its neighbour's.
    const point = button.find('img_red');
    if (point) point.right = last ? button.width - point.width : 0;
  }
  if (mask) placeInMiddle(shown);
}

/** The red dot of a tab, counted from 0, in a row whose buttons are `img_type1` and so on. */
export const gameTabDot = (row: Node, index: number): Node => row.find(`img_type${index + 1}`)!.find('img_red')!;

export function markTabLabel(label: Label, selected: boolean): void {
  const [color, strokeColor] = selected ? UISkin.SELECT_COLOR : UISkin.UNSELECT_COLOR;
  label.color = color;
  label.stroke = selected ? UISkin.SELECT_STROKE : UISkin.UNSELECT_STROKE;
  label.strokeColor = strokeColor;
}

/** The label's own margin within its tab. */
const LABEL_SHIFT = 8;

function placeInMiddle(tabs: readonly Tab[]): void {
  let start = -tabs.reduce((width, { button }) => width + button.width, 0) / 2;
  for (const { label, button } of tabs) {
    button.x = start + button.width;
    label.x = button.x - button.width / 2 + LABEL_SHIFT;
    start += button.width;
  }
}

/** Wires the tabs that choose a camp. */
export function SetCampTab<T>(tabs: readonly Node[], owner: T, callback: (this: T, index: number) => unknown): void {
  const choose = (index: number) => {
    flushCampTab(tabs, index);
    callback.call(owner, index);
  };
  for (const [index, tab] of tabs.entries()) btnAddClick(tab, owner, choose, [index]);
}

export function flushCampTab(tabs: readonly Node[], selected: number): void {
  for (const [index, tab] of tabs.entries()) {
    const frame = tab.find('img_select');
    if (frame) frame.visible = index === selected;
  }
}
