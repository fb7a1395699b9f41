import type { Picture } from '../../../engine/nodes/picture';
import { img, lab } from '../../../engine/pages/elements';
import type { Props } from '../../../engine/pages/page';
import { Kit } from '../../tables/Kit';
import { UISkin } from '../../tables/UISkin';
import { Words } from '../Words';

/** Whoever asks for a glaring green gets the one of all costs. */
const ON_FIELD = { '#00ff00': UISkin.COLOR_COST[1]! };

/**
 * What something costs: a picture and "have/need", green or red. Several on a page are told apart by a suffix:
 * `costSlot({ x: 40, y: 300 }, '2')` gives `img_cost2` and `lab_cost2`. `showCost` fills it.
 */
export const costSlot = <const S extends string = ''>(props: Props<Picture> = {}, suffix: S = '' as S) =>
  img(
    '',
    { ...Kit.field, width: 180, height: 48, ...props },
    img(`img_cost${suffix}`, { x: 8, y: 4, width: 40, height: 40 }),
    lab(`lab_cost${suffix}`, { ...Words.body, shades: ON_FIELD, x: 56, centerY: 0 }),
  );

/** The price on a button: a small picture before the number, in place of the label. */
export const price = <const S extends string = ''>(suffix: S = '' as S) =>
  [
    img(`img_price${suffix}`, { width: 32, height: 32, centerY: -3, centerX: -30 }),
    lab(`lab_price${suffix}`, { ...Words.button2, centerY: -3, centerX: 16 }),
  ] as const;
