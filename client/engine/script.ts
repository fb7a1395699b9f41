import type { Node } from './node';

// biome-ignore lint/suspicious/noExplicitAny: a script takes no arguments of its own
export type ScriptClass<T extends Script = Script> = new (...args: any[]) => T;

/**
 * Behaviour attached to a node, usually by a page. Its life: constructed, page properties set, `onAwake` once the node
 * is on the stage with its children, `onEnable`, `onStart` once, `onUpdate` each frame, `onDisable`, `onDestroy`.
 */
export class Script {
  declare owner: Node;
  declare enabled: boolean;
  declare readonly awaked: boolean;
  onAwake(): void {}
  onEnable(): void {}
  onStart(): void {}
  onUpdate?(): void;
  onDisable(): void {}
  onDestroy(): void {}
  /** Before it goes back to a pool. */
  onReset(): void {}
  onClick?(): void;
}
