/*
 * Describes one cell of the result screen: a light behind the item grid, a turning clip and a
 * white flash above it. The cell starts invisible, and SummonShowLayer shows, lights and grows it.
 */
import { clip, img } from '../../../../../engine/pages/elements';
import { Page } from '../../../../../engine/pages/page';
import { itemGrid } from '../../../../../ui/parts/goods/itemCell';
import { summonPicture } from '../summonArt';

/**
 * The clip's scale follows from it: 112 / 200 = 0.56.
 */
const SIZE = 112;
const MIDDLE = { x: SIZE / 2, y: SIZE / 2 };
/**
 * Lets a cell grow from scale 0 about its own middle.
 */
const CENTRED = { anchorX: 0.5, anchorY: 0.5 };

export const UI_slot = Page(
  'view/zhucheng/zhaomu/UI_shilianchou_cell',
  { ...CENTRED, width: SIZE, height: SIZE, visible: false },
  img('img_light', { ...MIDDLE, ...CENTRED, width: 270, height: 270, blend: 'add' }),
  itemGrid({ size: SIZE, named: 'picture', scripts: [] }),
  clip('ui_turn', {
    ...MIDDLE,
    scaleX: SIZE / 200,
    scaleY: SIZE / 200,
    source: 'res/ani/effect_ui/UI_daoju_guang.ani',
  }),
  img('img_flash', {
    ...MIDDLE,
    ...CENTRED,
    skin: summonPicture('img_flash'),
    width: 240,
    height: 240,
    blend: 'add',
    alpha: 0,
  }),
);
