/** What the pages of the Central Plains share. */

import type { Node } from '../../../engine/nodes/node';
import type { Picture } from '../../../engine/nodes/picture';
import { box, img, lab } from '../../../engine/pages/elements';
import type { Props } from '../../../engine/pages/page';
import { Words } from '../../../ui/parts/Words';
import { Kit } from '../../../ui/tables/Kit';

/** A tier's badge around its middle. */
export const badge = <const N extends string>(name: N, size: number, props: Props<Picture>) =>
  img(name, { width: size, height: size, anchorX: 0.5, anchorY: 0.5, ...props });

/** Rays to turn behind a badge. */
export const halo = <const N extends string>(name: N, size: number, props: Props<Picture>) =>
  badge(name, size, { skin: 'tongyong/img_guangmang.png', ...props });

/** A battle power after its sign. */
export const might = <const N extends string>(name: N, props: Props<Node>, words: object = Words.note) =>
  box(
    '',
    { width: 120, height: 28, ...props },
    img('', { skin: 'tongyong/zhanli.png', width: 28, height: 28 }),
    lab(name, { ...words, x: 32, centerY: 0 }),
  );

/** The ticket and its count at the left of a button's word. */
export const ticketCost = (x: number) =>
  [
    img('img_cost', { x, centerY: -3, width: 44, height: 44 }),
    lab('lab_cost', { ...Words.count, x: x + 42, centerY: -2 }),
  ] as const;

/** A heading on a scene. */
export const sceneTitle = (text: string) =>
  img(
    '',
    { ...Kit.ribbon, width: 380, height: 76, centerX: 0, y: 106 },
    lab('', { ...Words.banner, fontSize: 42, stroke: 7, text, centerX: 0, centerY: -6 }),
  );
