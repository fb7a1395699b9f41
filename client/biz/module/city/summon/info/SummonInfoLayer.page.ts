/*
 * Lays out the rates dialog: an introduction, three pool sections with a details button, and a
 * last section with a single rate. The helpers rates and pool build the sections from a number,
 * which sets both their place and the names of their labels.
 */
import { box, img, lab } from '../../../../../engine/pages/elements';
import { DialogPage } from '../../../../../engine/pages/page';
import { btnSmallGreen } from '../../../../../ui/parts/controls/buttons';
import { panel } from '../../../../../ui/parts/layout/panel';
import { GOOD, Words } from '../../../../../ui/parts/Words';
import { Kit } from '../../../../../ui/tables/Kit';

const SHEET = { ...Kit.sheet, x: 26, width: 548 };
const HEAD = { ...Words.head, x: 20, y: 20 };
/**
 * A field is 4 narrower than its column, which leaves the gap; the third field stands at 16 + 2 ×
 * 104 = 224.
 */
const COLUMN = 104;

/** The rates of one pool, side by side. */
const rates = (section: number, count: number) =>
  Array.from({ length: count }, (_, index) =>
    img(
      '',
      { ...Kit.field, x: 16 + index * COLUMN, y: 74, width: COLUMN - 4, height: 66 },
      lab('', { ...Words.note, name: `lab_des_${section}_${index + 1}`, centerX: 0, y: 6 }),
      lab('', { ...Words.body, name: `lab_num_${section}_${index + 1}`, color: GOOD, centerX: 0, y: 32 }),
    ),
  );

/**
 * Sections 1, 2 and 3 stand at y 164, 326 and 488, 8 apart. The const type parameters keep the
 * names literal, so the page's type knows its nodes by them.
 */
const pool = <const S extends number, const T extends string, const B extends string>(
  section: S,
  count: number,
  title: T,
  details: B,
) =>
  img(
    '',
    { ...SHEET, y: 2 + section * 162, height: 154 },
    lab(title, HEAD),
    btnSmallGreen(details, '详情', { x: 428, y: 6, width: 106 }),
    box(`box_rates${section}` as const, {}, ...rates(section, count)),
  );

/**
 * The last section's box is shifted by four columns and up by 62, so its one rate lines up with
 * the fifth column above and lies 12 below the sheet's top.
 */
export const UI_zhaomushuoming = DialogPage(
  'view/zhucheng/zhaomu/UI_zhaomushuoming',
  {},
  panel(
    '概率详情',
    { height: 770 },
    img(
      '',
      { ...SHEET, y: 52, height: 104 },
      lab('lab_title1', { ...HEAD, y: 16 }),
      lab('lab_info1', { ...Words.note, fontSize: 18, x: 20, y: 60, width: 512, wordWrap: true }),
    ),
    pool(1, 5, 'lab_title2', 'img_xiangqing1'),
    pool(2, 5, 'lab_title3', 'img_xiangqing3'),
    pool(3, 3, 'lab_title4', 'img_xiangqing2'),
    img(
      '',
      { ...SHEET, y: 650, height: 90 },
      lab('lab_title5', { ...HEAD, y: 28 }),
      box('box_rates4', { x: COLUMN * 4, y: -62 }, ...rates(4, 1)),
    ),
  ),
);
