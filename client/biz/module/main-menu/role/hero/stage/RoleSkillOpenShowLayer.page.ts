/*
 * Lays out the show of one new skill: its icon, number and name, and a framed description below.
 * `ItemGridCtrl` is attached to `img_bg` with the type `skill`, and the layer hands the slot to
 * that script instead of filling the inner parts itself.
 */
import { html, img, lab } from '../../../../../../engine/pages/elements';
import { DialogPage } from '../../../../../../engine/pages/page';
import { frame } from '../../../../../../ui/parts/layout/panel';
import { successShow } from '../../../../../../ui/parts/progress/successShow';
import { Words } from '../../../../../../ui/parts/Words';

/**
 * Tied to the x of `img_bg`: 250 + 140 / 2 = 320, the middle of the frame below.
 */
const SIZE = 140;

export const UI_kaiqixinjineng = DialogPage(
  'view/UI_kaiqixinjineng',
  {},
  ...successShow(
    { title: 'tongyong/img_kaiqixinjineng.png', height: 450, lightY: 100 },
    img(
      'img_bg',
      { x: 250, y: 30, width: SIZE, height: SIZE, scripts: [['biz/common/component/ItemGridCtrl', { type: 'skill' }]] },
      img('', { name: 'img_icon', width: SIZE, height: SIZE }),
      lab('', { ...Words.count, fontSize: 26, name: 'lab_num', centerX: 0, bottom: -10 }),
      lab('', { ...Words.art, fontSize: 34, stroke: 6, name: 'lab_name', centerX: 0, y: SIZE + 20 }),
    ),
    frame(
      '',
      { x: 60, y: 256, width: 520, height: 184 },
      html('html_desc', { ...Words.body, x: 44, width: 432, centerY: 0, align: 'center' }),
    ),
  ),
);
