import { timers } from '../../../engine/time/timers';
import type { RedPointCtrl } from '../component/RedPointCtrl';

/** One badge of the tree. A leaf is counted, every other node is the sum of its children. */
export class RedPointNode {
  /** The whole path. */
  readonly flag: string;
  readonly name: string;
  readonly parent: RedPointNode | null;
  readonly children: Record<string, RedPointNode> = {};
  private _ctrl: RedPointCtrl | null = null;
  private count = 0;

  constructor(flag: string, parent: RedPointNode | null = null) {
    this.flag = flag;
    this.name = flag.slice(flag.lastIndexOf('.') + 1);
    this.parent = parent;
    if (parent) parent.children[this.name] = this;
  }

  get pointCount(): number {
    return Math.max(0, this.count);
  }
  set pointCount(count: number) {
    if (Object.keys(this.children).length > 0) console.error(`不能给非叶节点设置红点数量 ${this.flag}`);
    else this.store(count);
  }

  /** What shows it on the screen. */
  get ctrl(): RedPointCtrl | null {
    return this._ctrl;
  }
  set ctrl(ctrl: RedPointCtrl | null) {
    this._ctrl = ctrl;
    timers.callLater(this, this.show);
  }

  /** At the end of the frame, so that many changes cost one drawing. */
  private store(count: number): void {
    if (count === this.count) return;
    this.count = count;
    timers.callLater(this, this.show);
    if (this.parent) timers.callLater(this.parent, this.parent.sum);
  }
  private sum(): void {
    this.store(Object.values(this.children).reduce((sum, child) => sum + child.pointCount, 0));
  }
  private show(): void {
    if (this._ctrl?.running) this._ctrl.update(this.pointCount);
  }
}
