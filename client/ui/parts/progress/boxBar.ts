import type { Node } from '../../../engine/nodes/node';
import { box, img, lab } from '../../../engine/pages/elements';
import { nested, type Props } from '../../../engine/pages/page';
import { UISkin } from '../../tables/UISkin';
import { progressBar } from '../controls/bars';
import { Words } from '../Words';
import { evenPlaces } from './barPlaces';
import { UI_readyChest } from './readyChest.page';

/** Edge of a chest. */
const CHEST = 72;
const BAR_TOP = CHEST + 4;

/** One of the chests, with the effect that shows in its place while it can be opened, and what it asks for below. */
const chest = (number: number, x: number) =>
  box(
    '',
    { name: `box_${number}`, x: x - CHEST / 2, width: CHEST, height: BAR_TOP + 56 },
    img('', { name: 'img_box', skin: UISkin.BOX_SKIN[0], width: CHEST, height: CHEST }),
    nested('', UI_readyChest, {
      name: 'ui_effect',
      mouseEnabled: false,
      visible: false,
      scaleX: CHEST / 100,
      scaleY: CHEST / 100,
    }),
    lab('', { ...Words.note, name: 'lab_need', centerX: 0, y: BAR_TOP + 28 }),
  );

/**
 * A progress bar with chests above it, the last at its end: 132 high. So many stand in even steps, or each at its own
 * part of the bar: `[0.15, 0.3, 0.55, 0.75, 1]`. `showBoxBar` fills it.
 */
export const boxBar = <const N extends string>(
  name: N,
  chests: number | readonly number[],
  { width = 500, ...props }: Props<Node>,
) =>
  box(
    name,
    { ...props, width, height: BAR_TOP + 56 },
    progressBar('', { name: 'prg_boxes', y: BAR_TOP, width, fill: 'gold' }),
    ...(typeof chests === 'number' ? evenPlaces(chests) : chests).map((place, index) =>
      chest(index + 1, place * width - CHEST / 4),
    ),
  );
