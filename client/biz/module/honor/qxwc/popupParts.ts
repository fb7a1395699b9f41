/** What the pages of the raid's pop-ups share. */

import type { List } from '../../../../engine/controls/list';
import { box, img } from '../../../../engine/pages/elements';
import { type AnyEl, cell, list, type Props } from '../../../../engine/pages/page';
import { itemGrid } from '../../../../ui/parts/goods/itemCell';
import { lifeBar } from '../../../../ui/parts/heroes/lifeBar';
import { Kit } from '../../../../ui/tables/Kit';
import { CHAMBER, popupPicture } from './chamberPlan';

/** A look into a chamber of the vault, at the head of a panel. */
export const chamber = <const K extends readonly AnyEl[]>(picture: string, ...kids: K) =>
  img('', { skin: popupPicture(picture), x: 26, y: 50, ...CHAMBER }, ...kids);

/** Up to six heroes or guards side by side, each with its life; `FighterRow` fills it. */
export const fighterRow = <const N extends string>(name: N, props: Props<List>) =>
  list(
    name,
    { direction: 'horizontal', centerX: 0, height: 112, ...props },
    cell(
      { width: 88, height: 112 },
      itemGrid({ size: 78, x: 5, y: 4 }),
      box(
        'img_chosen',
        {},
        img('', { skin: popupPicture('xuanzhong'), width: 88, height: 86 }),
        img('', { ...Kit.tick, x: 52, y: 46, width: 36, height: 36 }),
      ),
      lifeBar({ x: 5, y: 94, width: 78 }),
    ),
  );
