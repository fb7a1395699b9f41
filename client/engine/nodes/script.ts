import { call } from '../base/guard';
import { onReset } from '../base/reset';
import type { PointerEvent } from '../input/pointer';
import { timers } from '../time/timers';
import type { Node } from './node';

// biome-ignore lint/suspicious/noExplicitAny: a script takes no arguments of its own
export type ScriptClass<T extends Script = Script> = new (...args: any[]) => T;

const unborn = { enabled: true, awaked: false, started: false, running: false };

/**
 * Behaviour attached to a node, usually by a page. Its life: constructed, page properties set, `onAwake` once the node
 * is on the stage with its children, `onEnable`, `onStart` once, `onUpdate` each frame, `onDisable`, `onDestroy`.
 * It runs while it is enabled, its node is active and on the stage.
 */
export class Script {
  /** Known from the moment it is attached, not yet in the constructor. */
  declare owner: Node;
  // In one field, since a node may show the fields of its script as its own and has some of these names too.
  private readonly _life = { ...unborn };

  get enabled(): boolean {
    return this._life.enabled;
  }
  set enabled(enabled: boolean) {
    if (enabled === this._life.enabled) return;
    this._life.enabled = enabled;
    this.followNode();
  }
  get awaked(): boolean {
    return this._life.awaked;
  }
  get running(): boolean {
    return this._life.running;
  }

  onAwake(): void {}
  onEnable(): void {}
  /** Before the first drawing, when all scripts of the page are awake. */
  onStart(): void {}
  onUpdate?(): void;
  onDisable(): void {}
  onDestroy(): void {}
  /** When it goes back to its pool, to live again on another node. */
  onReset(): void {}
  onClick?(event: PointerEvent): void;

  onRecover(): void {
    Object.assign(this._life, unborn);
    this.onReset();
  }

  /** Its node tells that it came, left, or was switched. */
  followNode(): void {
    const { owner } = this;
    if (!owner) return;
    if (!this._life.awaked) {
      if (!owner.onStage) return;
      this._life.awaked = true;
      call('script awake', this, this.onAwake);
    }
    const running = this._life.enabled && owner.active && owner.onStage;
    if (running === this._life.running) return;
    this._life.running = running;
    if (running) {
      if (!this._life.started) awaitStart(this);
      if (this.onUpdate) updated.add(this);
      call('script enable', this, this.onEnable);
    } else {
      updated.delete(this);
      call('script disable', this, this.onDisable);
    }
  }
  /** Its node is being destroyed. */
  end(): void {
    if (this._life.running) {
      this._life.running = false;
      updated.delete(this);
      call('script disable', this, this.onDisable);
    }
    call('script destroy', this, this.onDestroy);
    timers.clearAll(this);
  }
  /** False while it was switched off before its start came. */
  start(): void {
    if (!this._life.running || this._life.started) return;
    this._life.started = true;
    call('script start', this, this.onStart);
  }
  update(): void {
    if (this._life.running && this._life.started && this.onUpdate) call('script update', this, this.onUpdate);
  }
}

const waiting: Script[] = [];
const updated = new Set<Script>();

function awaitStart(script: Script): void {
  waiting.push(script);
  timers.callLater(waiting, startAll);
}
function startAll(): void {
  for (const script of waiting.splice(0)) script.start();
}

/** One update of all running scripts; called by the stage. */
export function updateScripts(): void {
  for (const script of [...updated]) script.update();
}

onReset(() => {
  waiting.length = 0;
  updated.clear();
});
