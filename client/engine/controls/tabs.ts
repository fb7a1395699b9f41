import type { PointerEvent } from '../input/pointer';
import { Node } from '../nodes/node';
import { Button } from './button';

/** One tab of a row; a hidden one leaves no gap. */
export class Tab extends Button {
  override get visible(): boolean {
    return super.visible;
  }
  override set visible(visible: boolean) {
    super.visible = visible;
    if (this.parent instanceof Tabs) this.parent.arrange();
  }
}

/** A row of tabs. Event: change (the index), when another one was selected, by a tap or from code alike. */
export class Tabs extends Node {
  private _space = 0;
  private _selectedIndex = 0;

  get space(): number {
    return this._space;
  }
  set space(space: number) {
    this._space = space;
    this.arrange();
  }
  get selectedIndex(): number {
    return this._selectedIndex;
  }
  set selectedIndex(index: number) {
    if (index === this._selectedIndex) return;
    this._selectedIndex = index;
    this.arrange();
    this.event('change', index);
  }
  tab(index: number): Tab | undefined {
    return this._tabs[index];
  }

  override addChildAt<T extends Node>(child: T, index: number): T {
    super.addChildAt(child, index);
    this.arrange();
    return child;
  }
  override handlePointer({ type, target }: PointerEvent): void {
    if (type !== 'click') return;
    let tab: Node | null = target;
    while (tab && tab.holder !== this) tab = tab.holder;
    if (tab instanceof Tab) this.selectedIndex = this._tabs.indexOf(tab);
  }

  /** Lays the tabs side by side and marks the selected one. */
  arrange(): void {
    let x = 0;
    this._tabs.forEach((tab, index) => {
      tab.selected = index === this._selectedIndex;
      if (!tab.visible) return;
      tab.x = x + tab.pivotX;
      x += tab.width + this._space;
    });
  }
  private get _tabs(): readonly Tab[] {
    return this.children.filter((child) => child instanceof Tab);
  }
}
