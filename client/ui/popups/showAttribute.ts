import { getPropertyNumShow, getPropertyShow } from '../../core/general/attributes';
import type { Label } from '../../engine/label';
import type { Picture } from '../../engine/picture';

export interface Attribute {
  type: number;
  count: number;
}

interface AttributeCell {
  img_icon: Picture;
  lab_name: Label;
  lab_value: Label;
}

/** Fills the part `attributeCell`. */
export function showAttribute({ img_icon, lab_name, lab_value }: AttributeCell, { type, count }: Attribute): void {
  getPropertyShow(img_icon, lab_name, type);
  getPropertyNumShow(lab_value, count, type);
}
