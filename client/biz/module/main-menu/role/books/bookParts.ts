import type { Node } from '../../../../../engine/nodes/node';
import type { Picture } from '../../../../../engine/nodes/picture';
import { box, img, lab } from '../../../../../engine/pages/elements';
import { type AnyEl, cell, list, type Props } from '../../../../../engine/pages/page';
import { Words } from '../../../../../ui/parts/Words';
import { Kit } from '../../../../../ui/tables/Kit';

const SQUARE = { width: 100, height: 100 };

/** A book in the colour of its level. `showBookIcon` fills it. */
export const bookIcon = <const N extends string>(name: N, props: Props<Node>) =>
  box(
    name,
    { ...SQUARE, name: 'img_book', ...props },
    img('', { ...SQUARE, name: 'img_frame' }),
    img('', { ...SQUARE, name: 'img_circle' }),
    img('', { ...SQUARE, name: 'img_icon', x: 50, y: 50, anchorX: 0.5, anchorY: 0.5 }),
  );

/** A book with its name and what it teaches, 132 high. `showBookCard` fills it. */
export const bookCard = <const N extends string>(name: N, { width = 548, ...props }: Props<Picture>) =>
  img(
    name,
    { ...Kit.sheet, ...props, width, height: 132 },
    bookIcon('', { x: 16, y: 16 }),
    lab('', { ...Words.head, name: 'lab_name', x: 132, y: 20 }),
    lab('', { ...Words.note, name: 'lab_info', x: 132, y: 60, width: width - 148, wordWrap: true }),
  );

/** Books in four columns on a sunken field; two lines of them are seen. */
export const bookShelf = <const K extends readonly AnyEl[]>(y: number, ...marks: K) =>
  img(
    '',
    { ...Kit.field, x: 26, y, width: 548, height: 324 },
    list(
      'list_book',
      { x: 2, y: 6, width: 544, height: 312, repeatX: 4 },
      cell(
        { width: 136, height: 154 },
        bookIcon('img_book', { x: 18, y: 14 }),
        lab('lab_name', { ...Words.body, fontSize: 18, centerX: 0, y: 120 }),
        ...marks,
      ),
    ),
  );
