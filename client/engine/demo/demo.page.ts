/*
 * Describes the demo's main page and its reward dialog as trees of elements, without behaviour.
 * The views in demo.ts extend both pages and reach the elements through the names given here, so
 * renaming one means changing it there too. Small builders make the repeated cells, and the shared
 * helpers for plates, words and buttons keep the look the same. Elements with an empty name are
 * decoration that the views do not address.
 */
import { bar, btn, check, html, img, input, lab, skeleton, slider } from '../pages/elements';
import { cell, DialogPage, list, Page, timeLine } from '../pages/page';
import { action, plate, words } from './parts';

/**
 * The cell is 6 points larger than its picture both ways, which leaves a gap between neighbours
 * without any spacing in the list.
 */
const gift = () =>
  cell(
    { width: 76, height: 76 },
    img(
      'img_back',
      { skin: 'demo/cell.png', width: 70, height: 70 },
      img('img_gem', { width: 48, height: 48, centerX: 0, centerY: -2 }),
    ),
    lab('lab_num', { right: 10, bottom: 6, fontSize: 18, bold: true, stroke: 4, strokeColor: '#1c0f0a' }),
  );

/**
 * The width follows from the page: at a design width of 640 the panel takes 12 off each side and
 * the list another 24, which leaves 568. The cell is 8 higher than its plate, as a gap between
 * rows. The gift list has room for five cells of 76 in its 380 points; with more gifts than that
 * it has to scroll.
 */
const task = () =>
  cell(
    { width: 568, height: 158 },
    plate(
      'row',
      { width: 568, height: 150 },
      words('lab_title', '', 20, 14, 24),
      bar('prg_task', {
        skin: 'demo/bar_back.png',
        sizeGrid: '0,12,0,12',
        barSkin: 'demo/bar_green.png',
        barGrid: '0,8,0,8',
        x: 350,
        y: 18,
        width: 200,
      }),
      list('list_gift', { x: 16, y: 60, width: 380, height: 76, direction: 'horizontal' }, gift()),
      action('btn_take', 'gold', '领取', { right: 16, bottom: 14, width: 136 }),
    ),
  );

/**
 * The panel is tied to top and bottom, so it takes up the difference in height on taller screens.
 * In ani_hop the guide rises 36 points, lands at 520 ms and rests until 1800; first and last key
 * share the y of the skeleton itself, so a repeat starts without a jump.
 */
export const UI_demo = Page(
  'view/demo/UI_demo',
  { top: 0, bottom: 0, left: 0, right: 0 },
  skeleton('sk_guide', { source: 'spirit.json', x: 130, y: 232 }),
  skeleton('sk_guest', { source: 'spirit.json', x: 560, y: 232, scaleX: -0.8, scaleY: 0.8, gray: true }),
  plate(
    'field',
    { x: 212, y: 70, width: 280, height: 130 },
    html('html_talk', { x: 18, y: 16, width: 248, fontSize: 22, leading: 6, color: '#522f09' }),
  ),
  plate(
    'panel',
    { left: 12, right: 12, top: 240, bottom: 120 },
    list('list_task', { left: 24, right: 24, top: 24, bottom: 24 }, task()),
  ),
  plate(
    'field',
    { left: 20, right: 200, bottom: 34, height: 64 },
    input('edit_word', {
      left: 20,
      right: 20,
      top: 0,
      bottom: 0,
      fontSize: 24,
      color: '#522f09',
      prompt: '说点什么…',
      maxChars: 20,
    }),
  ),
  action('btn_say', 'wood', '发送', { right: 20, bottom: 30, width: 164 }),
  timeLine('ani_hop', [
    { node: 'sk_guide', at: 0, values: { y: 232 } },
    { node: 'sk_guide', at: 260, values: { y: 196 }, ease: 'cubicOut' },
    { node: 'sk_guide', at: 520, values: { y: 232 }, ease: 'cubicIn' },
    { node: 'sk_guide', at: 1800, values: { y: 232 } },
  ]),
);

/**
 * The plate has the same size as the dialog, and the close button sticks out beyond its corner by
 * negative offsets. The slider's lowest value is 1, so the count cannot be 0.
 */
export const UI_reward = DialogPage(
  'view/demo/UI_reward',
  { width: 520, height: 470 },
  plate(
    'panel',
    { width: 520, height: 470 },
    words('lab_title', '', 40, 34, 30),
    plate(
      'field',
      { x: 32, y: 92, width: 456, height: 150 },
      html('html_text', { x: 20, y: 18, width: 416, fontSize: 22, leading: 8, color: '#522f09' }),
    ),
    words('lab_count', '', 40, 262),
    slider('slider_count', {
      x: 190,
      y: 256,
      width: 290,
      height: 40,
      min: 1,
      max: 10,
      skin: 'demo/bar_back.png',
      sizeGrid: '0,12,0,12',
      barSkin: 'demo/bar_green.png',
      barGrid: '0,8,0,8',
      knobSkin: 'demo/knob.png',
    }),
    check('check_again', { x: 36, y: 314, skin: 'demo/check_off.png', selectedSkin: 'demo/check_on.png' }),
    words('', '今日不再提示', 94, 324),
    action('btn_later', 'wood', '稍后', { x: 40, bottom: 28, width: 200 }),
    action('btn_take', 'gold', '收下', { right: 40, bottom: 28, width: 200 }),
    btn('btn_close', { name: 'close', skin: 'demo/btn_close.png', right: -14, top: -18 }),
  ),
);
