import type { TextStyle } from './drawing';
import type { Node } from './node';
import type { Size } from './placed';

/** What changed on a node since the last frame. */
export const Changed = { place: 1, children: 2, drawing: 4 } as const;

/** The back end's object for a node that is on the stage. A parent's goes before those of its children. */
export interface Peer {
  destroy(): void;
}

/** All that the node tree asks of a renderer. One draws in the browser, one records for tests. */
export interface Backend {
  /** Makes the peer of a node that came onto the stage; its children follow by themselves. */
  create(node: Node): Peer;
  /**
   * Brings a peer up to date; `changed` is made of the bits of `Changed`. From back to front a node shows its `shapes`,
   * its `drawing()` and its children, whose peers are there already.
   */
  update(node: Node, changed: number): void;
  /** Shows what was updated. */
  draw(): void;
  measure(text: string, style: TextStyle): number;
  /** Turns a loaded file into something that can be drawn under its address. */
  decode(address: string, bytes: ArrayBuffer): Promise<Size>;
  free(address: string): void;
  /** Makes a loaded font known under a name. */
  addFont?(family: string, bytes: ArrayBuffer): Promise<void>;
}
