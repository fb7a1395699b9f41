import { box, img } from '../../../engine/pages/elements';
import { type AnyEl, timeLine } from '../../../engine/pages/page';
import { closeHint } from '../layout/hints';

interface Show {
  /** The picture of its words. */
  title: string;
  height: number;
  /** The middle of the rays, counted as the content's places are: behind what was won. */
  lightY?: number;
}

const middle = { anchorX: 0.5, anchorY: 0.5, x: 320 };
const TITLE = { ...middle, y: 56, scaleX: 1.25, scaleY: 1.25 };
/** Below the title. */
const CONTENT = 120;
const scaled = (scale: number) => ({ scaleX: scale, scaleY: scale });

/**
 * The moment after a success: rays, the title, then the content, which is 640 wide and so high.
 * `DialogPage(path, {}, ...successShow({ title, height: 500 }, …))`; `playSuccess` runs it.
 */
export const successShow = <const K extends readonly AnyEl[]>({ title, height, lightY = 70 }: Show, ...kids: K) =>
  [
    img('img_click', { skin: 'tongyong/touming.png', left: 0, right: 0, top: 0, bottom: 0 }),
    box(
      'box_board',
      { width: 640, height: CONTENT + height + 60, centerX: 0, centerY: 0, mouseThrough: true },
      img('img_light', { ...middle, skin: 'tongyong/img_guangmang.png', width: 960, height: 960, y: CONTENT + lightY }),
      img('img_title1', { ...TITLE, skin: title }),
      // Its echo, which flies off as the title lands.
      img('img_title2', { ...TITLE, skin: title, alpha: 0 }),
      box('box_content', { y: CONTENT, width: 640, height, mouseThrough: true }, ...kids),
      closeHint('lab_close', { bottom: 0 }),
    ),
    timeLine('ani1', [
      { node: 'img_light', at: 0, values: { ...scaled(0.2), alpha: 0 } },
      { node: 'img_light', at: 300, values: { ...scaled(1), alpha: 1 }, ease: 'cubicOut' },
      { node: 'img_title1', at: 0, values: { ...scaled(2.6), alpha: 0 } },
      { node: 'img_title1', at: 240, values: { ...scaled(TITLE.scaleX), alpha: 1 }, ease: 'cubicIn' },
      { node: 'img_title2', at: 0, values: { ...scaled(TITLE.scaleX), alpha: 0 } },
      { node: 'img_title2', at: 230, values: { ...scaled(TITLE.scaleX), alpha: 0 } },
      { node: 'img_title2', at: 240, values: { ...scaled(TITLE.scaleX), alpha: 0.7 } },
      { node: 'img_title2', at: 600, values: { ...scaled(2), alpha: 0 }, ease: 'cubicOut' },
      { node: 'box_content', at: 0, values: { y: CONTENT + 40, alpha: 0 } },
      { node: 'box_content', at: 280, values: { y: CONTENT + 40, alpha: 0 } },
      { node: 'box_content', at: 560, values: { y: CONTENT, alpha: 1 }, ease: 'cubicOut' },
    ]),
  ] as const;
