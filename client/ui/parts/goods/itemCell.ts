import type { List } from '../../../engine/controls/list';
import type { Picture } from '../../../engine/nodes/picture';
import { clip, img, lab } from '../../../engine/pages/elements';
import { cell, list, type Props } from '../../../engine/pages/page';
import { Kit } from '../../tables/Kit';
import { UISkin } from '../../tables/UISkin';
import { redDot } from '../controls/marks';
import { ON_DARK, Words } from '../Words';
import { namePlate } from './namePlate';

interface CellLook {
  /** Edge of the square: 112 in details, 96 to 100 in bags and rewards, 86 for heroes, 64 in small lists. */
  size?: number;
  /**
   * Shows the name below the square. On parchment it has a plate, unless the view gives it a dark colour of its own
   * (`ink`); on a dark picture it has a rim.
   */
  named?: 'paper' | 'ink' | 'picture';
}

/** In place of the strip, from the tenth star on. */
const LARGE_STAR = UISkin.STAR_NUM[10];
/** They lie on the lower edge, so that the count beside them can be read. */
const STARS = -8;
const fighting = () => lab('', { ...Words.art, fontSize: 16, stroke: 3, text: '上阵', x: 8, centerY: -2 });

function nameBelow(on: CellLook['named']) {
  const place = { name: 'lab_name', align: 'center', width: 116, wordWrap: true, centerX: 0 } as const;
  if (on === 'paper') return namePlate('', { ...place, fontSize: 19, top: 115 });
  const role = on === 'ink' ? Words.note : { ...Words.art, shades: ON_DARK };
  return lab('', { ...role, ...place, leading: 0, top: 112 });
}

/**
 * A cell that shows any reward, item, hero or skill: `ItemGridCtrl` fills it. It has the same name in each row, so a
 * page with several cells of its own names them. Who fills it with `displayComponents` wants no script: `scripts: []`.
 */
export const itemGrid = <const N extends string = 'img_bg'>(
  { size = 100, named, ...props }: CellLook & Props<Picture> = {},
  name: N = 'img_bg' as N,
) =>
  img(
    name,
    {
      width: 100,
      height: 100,
      scaleX: size / 100,
      scaleY: size / 100,
      scripts: [['biz/common/component/ItemGridCtrl']],
      ...props,
    },
    img('', { ...Kit.cell_light, name: 'ui_effect', visible: false }),
    img('', { name: 'img_frame', skin: UISkin.COLOR_FRAME[0], width: 100, height: 100 }),
    img('', { name: 'img_icon', width: 100, height: 100, anchorY: 0.5, y: 50 }),
    img('', { name: 'img_circle', skin: UISkin.COLOR_CIRCLE[0], width: 100, height: 100 }),
    clip('', { name: 'ani_light', x: 50, y: 50, scaleX: 0.5, scaleY: 0.5, autoPlay: true, visible: false }),
    img('', { ...Kit.shard, name: 'img_patch', x: 2, y: 2, visible: false }),
    img('', { name: 'img_camp', x: -4, y: -4, width: 36, height: 36, visible: false }),
    img(
      '',
      { name: 'img_star', centerX: 0, bottom: STARS, scaleX: 0.85, scaleY: 0.85, visible: false },
      lab('', { ...Words.count, name: 'lab_starnum', centerX: 0, centerY: 0 }),
    ),
    img('', {
      name: 'img_starex',
      skin: LARGE_STAR,
      width: 44,
      height: 42,
      centerX: 0,
      bottom: STARS - 4,
      visible: false,
    }),
    lab('', {
      ...Words.count,
      fontSize: 19,
      stroke: 3.5,
      name: 'lab_starnum',
      centerX: 0,
      bottom: STARS + 3,
      visible: false,
    }),
    img('', { ...Kit.tag, name: 'img_battle', x: -6, bottom: 26, width: 52, visible: false }, fighting()),
    lab('', { ...Words.count, name: 'lab_lv', right: 9, top: 9 }),
    lab('', { ...Words.count, name: 'lab_num', right: 8, bottom: 7 }),
    ...(named ? [nameBelow(named)] : []),
    redDot(),
  );

/** The template of a list of items: `cell.img_bg` carries the script. Names need some room beside the square. */
export const itemTemplate = ({ size = 100, named, width, ...props }: CellLook & Props<Picture> = {}) => {
  const across = width ?? (named ? size + 36 : size);
  return cell(
    { width: across, height: named ? size * 1.6 : size },
    itemGrid({ size, named, x: (across - size) / 2, ...props }),
  );
};

/** Rewards side by side; it scrolls when they do not fit. `showRewards` fills it. */
export const rewardList = <const N extends string>(
  name: N,
  { size = 86, named, ...props }: CellLook & Props<List> = {},
) => list(name, { direction: 'horizontal', spaceX: 10, ...props }, itemTemplate({ size, named }));
