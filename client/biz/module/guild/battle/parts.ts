/** What several pages of the guild battle show; `showParts.ts` fills it. */
import { FORT_STARS } from '../../../../../protocol/enums/guild';
import type { List } from '../../../../engine/controls/list';
import type { Node } from '../../../../engine/nodes/node';
import { box, img } from '../../../../engine/pages/elements';
import type { Props } from '../../../../engine/pages/page';
import { rewardList } from '../../../../ui/parts/goods/itemCell';

/**
 * For example, 'versus' gives 'lianmengzhan/versus.png'.
 */
export const battlePicture = (name: string) => `lianmengzhan/${name}.png`;

/**
 * The keys are the two values of the map's `side`, so a side picks its skin directly.
 */
export const FORT_SKINS = {
  oppo: 'res/ui/lianmengzhan_lianmengjudian.png',
  self: 'res/ui/lianmengzhan_lianmengjudian_lan.png',
} as const;

/**
 * Pictures stand edge to edge: at size 56 the third starts at x 112. The node is called box_stars
 * whatever `name` is, so a lookup by that name works in a fort slot too. Props come last and can
 * override the size.
 */
export const starRow = <const N extends string>(name: N, size: number, props: Props<Node>) =>
  box(
    name,
    { name: 'box_stars', width: FORT_STARS * size, height: size, ...props },
    ...Array.from({ length: FORT_STARS }, (_, index) => img('', { x: index * size, width: size, height: size })),
  );

/** Six heroes abreast. */
export const lineup = <const N extends string>(name: N, size: number, props: Props<List>) =>
  rewardList(name, { size, width: 6 * size + 50, height: size + 10, ...props });
