import { type Backend, Changed, type Peer } from '../nodes/backend';
import type { TextStyle } from '../nodes/drawing';
import type { Node } from '../nodes/node';
import type { Size } from '../nodes/placed';
import { imageSize } from './imageSize';
import { textWidth } from './widths';

interface Operation {
  do: 'create' | 'place' | 'order' | 'draw' | 'destroy';
  node: Node;
}

/** The back end of tests: it draws nothing and remembers what it was asked for. */
export class Recorder implements Backend {
  /** Since the last `clear`. */
  readonly operations: Operation[] = [];
  /** How many nodes have a peer. */
  peers = 0;
  frames = 0;

  create(node: Node): Peer {
    this._note('create', node);
    this.peers++;
    return {
      destroy: () => {
        this._note('destroy', node);
        this.peers--;
      },
    };
  }
  update(node: Node, changed: number): void {
    if (changed & Changed.place) this._note('place', node);
    if (changed & Changed.children) this._note('order', node);
    if (!(changed & Changed.drawing)) return;
    // A renderer reads them now, so their faults belong here too.
    node.drawing();
    this._note('draw', node);
  }
  draw(): void {
    this.frames++;
  }
  measure(text: string, style: TextStyle): number {
    return textWidth(text, style);
  }
  async decode(_address: string, bytes: ArrayBuffer): Promise<Size> {
    return imageSize(new DataView(bytes));
  }
  free(): void {}

  /** The names of the nodes that were touched since the last `clear`, each once: "this push redrew only the top bar". */
  touched(): readonly string[] {
    return [...new Set(this.operations.map(({ node }) => node.name || node.constructor.name))];
  }
  clear(): void {
    this.operations.length = 0;
  }
  private _note(what: Operation['do'], node: Node): void {
    this.operations.push({ do: what, node });
  }
}
