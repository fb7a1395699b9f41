import { box, img, lab } from '../../engine/pages/elements';
import { DialogPage, list, timeLine } from '../../engine/pages/page';
import { btnGold, btnWood } from '../parts/controls/buttons';
import { itemTemplate } from '../parts/goods/itemCell';
import { closeHint } from '../parts/layout/hints';
import { Words } from '../parts/Words';
import { Kit } from '../tables/Kit';

/** The board is as high as its rewards need: all above the band hangs on its upper edge, all below on the lower one. */
export const UI_huodeban = DialogPage(
  'view/UI_huodeban',
  {},
  img('img_click', { skin: 'tongyong/touming.png', left: 0, right: 0, top: 0, bottom: 0 }),
  box(
    'box_board',
    { width: 640, height: 700, centerX: 0, centerY: -20, mouseThrough: true },
    img('img_light', {
      skin: 'tongyong/img_guangmang.png',
      width: 960,
      height: 960,
      anchorX: 0.5,
      anchorY: 0.5,
      x: 320,
      y: 150,
    }),
    img('img_dai', { skin: 'tongyong/img_dai.png', sizeGrid: '8,0,8,0', left: 0, right: 0, top: 236, bottom: 110 }),
    img('img_chest', {
      skin: 'tongyong/img_kaixiang.png',
      width: 170,
      height: 170,
      anchorX: 0.5,
      anchorY: 1,
      x: 320,
      y: 170,
    }),
    img(
      'img_ribbon',
      { ...Kit.ribbon, width: 500, anchorX: 0.5, anchorY: 0.5, x: 320, y: 182 },
      lab('', {
        ...Words.banner,
        fontSize: 44,
        stroke: 8,
        letterSpacing: 8,
        text: '恭喜获得',
        centerX: 4,
        centerY: -8,
      }),
    ),
    list(
      'list_array',
      { width: 520, centerX: 0, top: 256, bottom: 124, spaceY: 12 },
      itemTemplate({ size: 98, named: 'picture', width: 130, scripts: [] }),
    ),
    closeHint('img_tip', { bottom: 56 }),
    btnWood('btn_ok', '确定', { x: 70, width: 230, bottom: 14 }),
    btnGold('btn_10times', '再来10次', { x: 340, width: 230, bottom: 14 }),
  ),
  timeLine('ani1', [
    { node: 'img_ribbon', at: 0, values: { scaleX: 0.2, alpha: 0 } },
    { node: 'img_ribbon', at: 260, values: { scaleX: 1, alpha: 1 }, ease: 'backOut' },
    { node: 'img_chest', at: 0, values: { scaleX: 0.4, scaleY: 0.4, alpha: 0 } },
    { node: 'img_chest', at: 120, values: { scaleX: 0.4, scaleY: 0.4, alpha: 1 } },
    { node: 'img_chest', at: 400, values: { scaleX: 1, scaleY: 1 }, ease: 'backOut' },
    { node: 'list_array', at: 0, values: { alpha: 0 } },
    { node: 'list_array', at: 160, values: { alpha: 0 } },
    { node: 'list_array', at: 420, values: { alpha: 1 } },
  ]),
);
