/** What the windows of the timed packs share. */
import type { List } from '../../../engine/controls/list';
import { clip, img, lab } from '../../../engine/pages/elements';
import { cell, list, type Props } from '../../../engine/pages/page';
import { itemGrid } from '../../../ui/parts/goods/itemCell';
import { Words } from '../../../ui/parts/Words';

/**
 * The frame lies in the middle of its cell, 10 + 88 + 10 = 108, and is the part that `PackTabs`
 * listens to for taps. Five cells with four gaps fill the list: 5 * 108 + 4 * 2 = 548.
 */
const TAB = { x: 10, y: 8, width: 88, height: 88 };
/**
 * The plate begins at 86 and the frame ends at 96, so they overlap by 10. With the mouse off, a
 * tap there still reaches the frame.
 */
const TITLE = { x: 0, y: 86, width: 108, height: 30, mouseEnabled: false };
/**
 * Centred in its plate, so names of different lengths need no placing.
 */
const NAME = { ...Words.art, fontSize: 19, centerX: 0, centerY: 0 };

/** Five are in sight. `PackTabs` fills them. */
export const packTabs = (props: Props<List>) =>
  list(
    'list_type',
    { direction: 'horizontal', width: 548, height: 118, spaceX: 2, ...props },
    cell(
      { width: 108, height: 118 },
      img('img_select', { skin: 'xianshi/tab_chosen.png', x: 2, y: 0, width: 104, height: 104 }),
      img('img_frame', { skin: 'xianshi/tab.png', ...TAB }),
      img('img_icon', { x: 14, y: 12, width: 80, height: 80, mouseEnabled: false }),
      img('img_frametitle', { skin: 'xianshi/name.png', ...TITLE }, lab('lab_name', NAME)),
      img('img_selecttitle', { skin: 'xianshi/name_chosen.png', ...TITLE }, lab('lab_SelectName', NAME)),
    ),
  );

/** Rewards with a light running round each. */
export const shiningRewards = <const N extends string>(name: N, props: Props<List>, size = 96) =>
  list(
    name,
    // The stars of a hero hang below his square.
    { direction: 'horizontal', height: size + 22, ...props },
    cell(
      { width: size + 14, height: size + 22 },
      itemGrid({ size, x: 7, y: 4 }),
      clip('ui_show', {
        source: 'res/ani/effect_ui/UI_daoju_guang.ani',
        x: 7 + size / 2,
        y: 4 + size / 2,
        scaleX: size / 200,
        scaleY: size / 200,
        autoPlay: true,
        mouseEnabled: false,
      }),
    ),
  );

/**
 * The name is fixed, because `PackTabs` and `ActRecommendLayer` write their countdown to
 * `lab_time`. Centring keeps the text in the middle as it changes.
 */
export const timeLabel = (y: number) =>
  lab('lab_time', { ...Words.art, fontSize: 22, color: '#b6ff8a', centerX: 0, y });
