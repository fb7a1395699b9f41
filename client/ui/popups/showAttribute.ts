import { AttrType } from '../../../protocol/enums/hero';
import { getPropertyNumShow, getPropertyShow } from '../../core/general/widgets/attributes';
import type { List } from '../../engine/controls/list';
import type { Picture } from '../../engine/nodes/picture';
import type { Label } from '../../engine/text/label';

export interface Attribute {
  type: number;
  count: number;
}

export interface AttributeCell {
  img_icon: Picture;
  lab_name: Label;
  lab_value: Label;
}

/** What every hero has. */
export const MainAttributes = [AttrType.LIFE, AttrType.ATTACK, AttrType.DEFENCE, AttrType.SPEED] as const;

/** Fills the part `attributeCell`. */
export function showAttribute({ img_icon, lab_name, lab_value }: AttributeCell, { type, count }: Attribute): void {
  getPropertyShow(img_icon, lab_name, type);
  getPropertyNumShow(lab_value, count, type);
}

/** A list of them, in this order; 0 for what is not among the values. */
export function showAttributes(
  list: List<AttributeCell>,
  types: readonly number[],
  values: readonly Attribute[],
): void {
  const countOf = (type: number) => values.find((value) => value.type === type)?.count ?? 0;
  list.onRender(list, (cell) => showAttribute(cell, cell.dataSource)).array = types.map((type) => ({
    type,
    count: countOf(type),
  }));
}

/** A list of two columns, which takes the height that they need. */
export function showAttributePairs(list: List<AttributeCell>, attributes: readonly Attribute[]): void {
  list.height = Math.ceil(attributes.length / 2) * list.cellHeight;
  list.onRender(list, (cell) => showAttribute(cell, cell.dataSource)).array = attributes;
}
