/*
 * Lays out the page of the four kings in front of a turning halo, with the player's own standing
 * on a strip at the bottom. `king` builds one place, and the names in it end in the number of the
 * place so that the view class can reach them with a computed key. `standing` builds a caption
 * with its value. The timeline at the end only describes the turn of the halo; the view class
 * starts it.
 */
import { UIText } from '../../../../core/text/UIText';
import { img, lab } from '../../../../engine/pages/elements';
import { Page, timeLine } from '../../../../engine/pages/page';
import { btnGreen, btnSmallGold } from '../../../../ui/parts/controls/buttons';
import { backdrop } from '../../../../ui/parts/layout/scene';
import { pedestal } from '../../../../ui/parts/players/pedestal';
import { Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';
import { UISkin } from '../../../../ui/tables/UISkin';
import { SCREEN } from '../scene';

/**
 * Indexed by `placing`, which counts from 0 and also picks the title picture, and not by `place`,
 * which counts from 1. Places 3 and 4 both have placing 2, so they share the stone and the title.
 */
const STONES = ['gold', 'silver', 'bronze'] as const;
/** On the front of the pedestal. */
const TITLE = { width: 90, height: 36 };
/**
 * Half of it is taken off `x` to centre the button under the feet: 320 - 66 = 254. The button's
 * height on the page follows the scale of the figure: 440 + 100 * 0.92 = 532 for the first place.
 */
const BUTTON = 132;

/** `x` and `y` are where the feet stand. */
const king = <const N extends number>(place: N, placing: 0 | 1 | 2, x: number, y: number, scale: number) =>
  [
    pedestal(`box_king${place}`, { stone: STONES[placing], x, y, scaleX: scale, scaleY: scale }),
    img(
      `img_title${place}`,
      { ...Kit.glass, x: x - 48, y: y + 6, width: 96, height: 34 },
      img('', { ...TITLE, skin: UISkin.TXDY_REWARD_PATH[placing], centerX: 0, centerY: 0 }),
    ),
    btnSmallGold(
      `btn_worship${place}`,
      '',
      { x: x - BUTTON / 2, y: y + 100 * scale, width: BUTTON },
      img('', { skin: 'txdy/worship.png', x: 14, y: 12, width: 34, height: 34 }),
      lab(`lab_fans${place}`, { ...Words.button2, text: '0', x: 48, width: 72, align: 'center', centerY: -3 }),
    ),
  ] as const;

const words = { ...Words.art, fontSize: 19, stroke: 4 };
/**
 * Takes only the colour of the power figures, so values keep the size and stroke of their
 * captions.
 */
const value = { ...words, color: Words.power.color };

/**
 * As the value starts at `x + width`, `width` has to leave room for the caption: `lab_best` begins
 * at 222 + 124 = 346.
 */
const standing = <const N extends string>(name: N, text: string, x: number, width: number) =>
  [lab('', { ...words, text, x, y: 12 }), lab(name, { ...value, x: x + width, y: 12 })] as const;

/**
 * The halo is anchored at its middle, so it turns on the spot, and it ends at 360, which looks the
 * same as 0, so a repeated run shows no jump.
 */
export const UI_txdy_bazhu = Page(
  'view/tianxiadiyi/UI_txdy_bazhu',
  SCREEN,
  backdrop('res/ui/txdy_kings.jpg'),
  img('img_halo', { skin: 'txdy/halo.png', x: 320, y: 350, width: 340, height: 340, anchorX: 0.5, anchorY: 0.5 }),
  ...king(1, 0, 320, 440, 0.92),
  ...king(2, 1, 112, 620, 0.8),
  ...king(3, 2, 528, 620, 0.8),
  ...king(4, 2, 320, 770, 0.68),
  btnGreen('btn_format', UIText.TEXT_TXDY_BAZHU_INFO7, { x: 450, y: 826 }),
  img(
    '',
    { ...Kit.glass, x: 8, y: 902, width: 624, height: 100 },
    ...standing('lab_now', UIText.TEXT_TXDY_BAZHU_INFO1, 14, 86),
    ...standing('lab_best', UIText.TEXT_TXDY_BAZHU_INFO2, 222, 124),
    ...standing('lab_fans', UIText.TEXT_TXDY_BAZHU_INFO6, 468, 104),
    lab('lab_time', { ...words, text: UIText.TEXT_TXDY_BAZHU_INFO3[0], x: 14, y: 39 }),
    lab('', { ...words, text: UIText.TEXT_TXDY_BAZHU_INFO4 + UIText.TEXT_TXDY_BAZHU_INFO5, x: 14, y: 66 }),
  ),
  timeLine('ani_halo', [
    { node: 'img_halo', at: 0, values: { rotation: 0 } },
    { node: 'img_halo', at: 40_000, values: { rotation: 360 } },
  ]),
);
