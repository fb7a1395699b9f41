import { Changed } from '../nodes/backend';
import type { TextDrawing } from '../nodes/drawing';
import { Node } from '../nodes/node';
import { Picture } from '../nodes/picture';
import { Label } from './label';

/** How far the plate reaches beyond the text. A label with a width of its own has room at its ends already. */
const MARGIN = { beside: 14, besideFixed: 4, above: 4 };

/** Children lie over what a node draws itself, so the text over a plate is a child too. */
class Lettering extends Node {
  override drawing(): TextDrawing | null {
    return (this.parent as PlateLabel).lettering();
  }
  renew(): void {
    this.touch(Changed.drawing);
  }
}

/** A label on a picture that follows its size and is gone while there is no text. Place and size are the text's. */
export class PlateLabel extends Label {
  private readonly _plate = this.addChild(Object.assign(new Picture(), { visible: false }));
  private readonly _lettering = this.addChild(new Lettering());

  set plate({ skin, sizeGrid }: Pick<Picture, 'skin' | 'sizeGrid'>) {
    Object.assign(this._plate, { skin, sizeGrid });
  }

  override drawing(): null {
    return null;
  }
  lettering(): TextDrawing | null {
    return super.drawing();
  }
  override renew(): void {
    super.renew();
    const beside = this.hasWidth ? MARGIN.besideFixed : MARGIN.beside;
    Object.assign(this._plate, { x: -beside, y: -MARGIN.above, visible: this.text !== '' });
    this._plate.setSize(this.width + 2 * beside, this.height + 2 * MARGIN.above);
    this._lettering.renew();
  }
}
