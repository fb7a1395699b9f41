/*
 * Lays one node of the stage's size over the game, made at the first `showLayer` and then only
 * shown or hidden. The current type doubles as the sign that the block is on: null means off.
 */
import { applyFunc, type CallbackRecord } from '../../../../core/utils/func';
import { Node } from '../../../../engine/nodes/node';
import { Script } from '../../../../engine/nodes/script';
import { stage } from '../../../../engine/nodes/stage';
import { UI_ZORDER } from '../../../../ui/tables/UIConst';

/** Keeps every tap from the game while something must not be disturbed, and tells who taps all the same. */
export class GlobalBlockCtrl extends Script {
  private layer: Node | null = null;
  private blockType: string | null = null;
  private handler: CallbackRecord | null = null;

  /** The handler gets the type. */
  showLayer(blockType: string, onClick: CallbackRecord): void {
    // Repeating the current type keeps the first handler; a new one needs `hideLayer` first, or
    // another type.
    if (blockType === this.blockType) return;
    this.blockType = blockType;
    this.handler = onClick;
    this.layer ??= this.createLayer();
    this.layer.visible = true;
  }
  hideLayer(): void {
    if (this.blockType === null || !this.layer) return;
    this.layer.visible = false;
    this.blockType = null;
  }
  override onDestroy(): void {
    // The layer is a child of the stage, so it would outlive this script's node.
    this.layer?.destroy();
  }

  private createLayer(): Node {
    const layer = new Node();
    layer.setSize(stage.width, stage.height);
    layer.zOrder = UI_ZORDER.ZORDER_GLOBAL_BLOCK;
    layer.on('click', this, () => applyFunc(this.handler, null, [this.blockType]));
    return stage.addChild(layer);
  }
}
