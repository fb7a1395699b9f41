/*
 * Builds a strip of two rows, each a title with a number beside it, and one add button centred on
 * the height of both. The titles are set here, while the numbers start without text for the view
 * to fill through `lab_times` and `lab_buytimes`.
 */
import { UIText } from '../../../core/text/UIText';
import type { Picture } from '../../../engine/nodes/picture';
import { img, lab } from '../../../engine/pages/elements';
import type { Props } from '../../../engine/pages/page';
import { Kit } from '../../tables/Kit';
import { Words } from '../Words';
import { btnAdd } from './buttons';

/**
 * Shared so that both numbers start at the same x; only their y differs.
 */
const NUMBER = { ...Words.power, fontSize: 22, stroke: 4, x: 156 };

/** The tries that are left, the purchases that are left, and the button that buys one (`offerTry`). */
export const triesBar = <const N extends string = 'btn_buy'>(
  props: Props<Picture> = {},
  button: N = 'btn_buy' as N,
  [times, buytimes]: readonly [string, string] = [UIText.TEXT_TIANTI_LAB_3, UIText.TEXT_TIANTI_LAB_4],
) =>
  img(
    '',
    { ...Kit.glass, width: 256, height: 80, ...props },
    lab('lab_timesTitle', { ...Words.art, text: times, x: 16, y: 13 }),
    lab('lab_times', { ...NUMBER, y: 12 }),
    lab('lab_buytimesTitle', { ...Words.art, text: buytimes, x: 16, y: 45 }),
    lab('lab_buytimes', { ...NUMBER, y: 44 }),
    btnAdd(button, { right: 12, centerY: 0 }),
  );
