import { LimitType } from '../../../../protocol/enums/shop';
import type { ShopGoods } from '../../../../protocol/messages';
import { iconOf, type Resource } from '../../../core/general/holdings';
import { UIText } from '../../../core/text/UIText';
import type { Node } from '../../../engine/nodes/node';
import type { Picture } from '../../../engine/nodes/picture';
import type { Label } from '../../../engine/text/label';
import { displayComponents } from '../../../ui/reward/displayComponents';

export function showPrice(icon: Picture, amount: Label, price: Resource & { number: number }): void {
  icon.skin = iconOf(price);
  amount.text = `${price.number}`;
}

/** What one unit gives, in an `itemGrid` without a script. With `details` a tap on it tells what that is. */
export function showPurchase(
  grid: Node,
  { purchase }: ShopGoods,
  details: boolean,
  name?: Label,
  color?: string,
): void {
  grid.offPointer().mouseEnabled = details;
  displayComponents(
    grid.find<Picture>('img_icon'),
    name,
    grid.find<Label>('lab_num'),
    { color },
    { ...purchase! },
    details,
  );
}

export function showDiscount(badge: Node, { rebate }: ShopGoods): void {
  badge.visible = rebate > 0;
  badge.find<Label>('lab_text')!.text = `${rebate}${UIText.TEXT_SHOP_INFO5}`;
}

export function showBargain(badge: Node, { param }: ShopGoods, word: string): void {
  badge.visible = param !== 0;
  badge.find<Label>('lab_text')!.text = word;
}

/** Caption and count, side by side about `middle`. */
export function showLimit(caption: Label, count: Label, { limit, sell, limitype }: ShopGoods, middle: number): void {
  caption.visible = count.visible = limit > 0;
  caption.text = limitype === LimitType.NONE ? '' : (UIText.TEXT_SHOP_INFO8[limitype] ?? '');
  count.text = `${sell}/${limit}`;
  caption.x = middle - (caption.width + count.width) / 2;
  count.x = caption.x + caption.width;
}

/** The same list, with the new state of what was bought. */
export const withBought = (goods: readonly ShopGoods[], bought: ShopGoods | null): ShopGoods[] =>
  goods.map((one) => (one.id === bought?.id ? bought : one));
