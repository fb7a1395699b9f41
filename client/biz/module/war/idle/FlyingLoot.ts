/*
 * Throws one picture for each yield icon from a fallen monster into the chest. The set holds the
 * pieces still in flight; each leaves it through remove, either on arrival or when clear cuts the
 * flight short.
 */
import { random } from '../../../../core/utils/number';
import type { Node } from '../../../../engine/nodes/node';
import { Picture } from '../../../../engine/nodes/picture';
import { backIn } from '../../../../engine/time/ease';
import { tweens } from '../../../../engine/time/tweens';
import { YIELD_ICONS } from '../progress';

const PIECE = { width: 80, height: 80, anchorX: 0.5, anchorY: 0.5, mouseEnabled: false };

/** What fallen monsters leave, on its way into the chest. It flies in a layer that lies over both. */
export class FlyingLoot {
  private readonly pieces = new Set<Picture>();
  private readonly layer: Node;
  private readonly chest: Node;

  constructor(layer: Node, chest: Node) {
    this.layer = layer;
    this.chest = chest;
  }

  dropAt(monster: Node): void {
    // Monster and chest may hang under different parents, so both points go through the stage into
    // the layer's own coordinates.
    const from = this.pointOf(monster, 0, 0);
    // The pieces are anchored at their middle, so they end centred on the chest.
    const { x, y } = this.pointOf(this.chest, this.chest.width / 2, this.chest.height / 2);
    for (const skin of YIELD_ICONS) {
      const piece: Picture = Object.assign(new Picture(), PIECE, {
        skin,
        x: from.x + random(-50, 50),
        y: from.y - 80 - random(0, 20),
        zOrder: random(20, 80),
      });
      this.pieces.add(this.layer.addChild(piece));
      // Delay and flight take at most 200 + 600 = 800 ms.
      tweens.to(piece, { x, y, scaleX: 0.5, scaleY: 0.5 }, random(500, 600), {
        ease: backIn,
        delay: random(100, 200),
        done: () => this.remove(piece),
      });
    }
  }
  clear(): void {
    // remove deletes from the set being walked, which a JavaScript Set allows without skipping
    // entries.
    for (const piece of this.pieces) this.remove(piece);
  }

  private remove(piece: Picture): void {
    this.pieces.delete(piece);
    // The tween goes first, so that it can't move a destroyed picture or call done on it.
    tweens.clearAll(piece);
    piece.destroy();
  }
  private pointOf(node: Node, x: number, y: number) {
    const onStage = node.toStage(x, y);
    return this.layer.fromStage(onStage.x, onStage.y);
  }
}
