/*
 * Lays out the group-stage page: a strip for the time, a row of opponent cells, and a frame below
 * with the player's own figures and the refresh controls. `list_oppo` repeats the cell that
 * `opponent` builds, while `figure` makes the caption and value pairs of the frame. The names
 * given here become the fields that the view class fills in. The price box and the free label both
 * start hidden, since only a reply can choose between them.
 */
import { UIText } from '../../../../core/text/UIText';
import { box, check, img, lab } from '../../../../engine/pages/elements';
import { cell, list, Page } from '../../../../engine/pages/page';
import { btnGold, btnGreen } from '../../../../ui/parts/controls/buttons';
import { frame } from '../../../../ui/parts/layout/panel';
import { backdrop } from '../../../../ui/parts/layout/scene';
import { pedestal } from '../../../../ui/parts/players/pedestal';
import { Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';
import { SCREEN } from '../scene';

/**
 * Shared by the cell and its list, which is three cells wide: 3 * 210 = 630 from x 5, within the
 * 640 of the screen.
 */
const CELL = { width: 210, height: 490 };
const words = { ...Words.art, stroke: 4 };

/**
 * The `lab_score` in here is the opponent's and belongs to the cell; the frame below has one of
 * the same name for the player.
 */
const opponent = () =>
  cell(
    CELL,
    pedestal('box_figure', { stone: 'jade', x: CELL.width / 2, y: 220, scaleX: 0.84, scaleY: 0.84 }),
    img(
      '',
      { ...Kit.glass, x: 15, y: 318, width: 180, height: 96 },
      lab('lab_server', { ...words, x: 16, y: 10 }),
      lab('lab_level', { ...words, right: 16, y: 10 }),
      img('', { skin: 'tongyong/zhanli.png', x: 14, y: 35, width: 26, height: 26 }),
      lab('lab_power', { ...Words.power, fontSize: 21, stroke: 4, x: 46, y: 37 }),
      lab('lab_score', { ...words, x: 16, y: 64 }),
    ),
    btnGold('btn_fight', UIText.TEXT_TXDY_XIAOZU_INFO6, { x: 25, y: 418, width: 160 }),
  );

/**
 * `width` is the distance from the caption to its value, not the size of a label: `lab_rank` at x
 * 44 with 100 puts the value at 144. The literal type of `name` is kept so that the page type
 * knows the field.
 */
const figure = <const N extends string>(name: N, text: string, x: number, y: number, width: number) =>
  [lab('', { ...Words.body, text, x, y: y + 3 }), lab(name, { ...Words.score, x: x + width, y })] as const;

export const UI_txdy_xiaozu = Page(
  'view/tianxiadiyi/UI_txdy_xiaozu',
  SCREEN,
  backdrop('res/ui/txdy_group.jpg'),
  img(
    '',
    { ...Kit.glass_line, x: 60, y: 280, width: 520, height: 40 },
    lab('lab_time', { ...words, centerX: 0, centerY: 0 }),
  ),
  list('list_oppo', { x: 5, y: 326, width: 3 * CELL.width, height: CELL.height, repeatX: 3 }, opponent()),
  frame(
    '',
    { x: 20, y: 826, height: 178 },
    ...figure('lab_rank', UIText.TEXT_TXDY_XIAOZU_INFO1, 44, 36, 100),
    ...figure('lab_score', UIText.TEXT_TXDY_XIAOZU_INFO3, 204, 36, 56),
    ...figure('lab_times', UIText.TEXT_TXDY_XIAOZU_INFO4, 370, 36, 100),
    check('chk_skip', { ...Kit.check_off, selectedSkin: Kit.check_on.skin, x: 38, y: 82 }),
    lab('', { ...Words.body, text: UIText.TEXT_TXDY_XIAOZU_INFO2, x: 102, y: 102 }),
    lab('lab_free', { ...Words.head, text: UIText.TEXT_TXDY_XIAOZU_INFO5, x: 312, y: 100, visible: false }),
    box(
      'box_price',
      { x: 278, y: 94, visible: false },
      img('', { ...Kit.cur_gem, width: 40, height: 40 }),
      lab('lab_price', { ...Words.head, x: 44, y: 6 }),
    ),
    btnGreen('btn_refresh', UIText.TEXT_TXDY_XIAOZU_INFO10, { x: 378, y: 80 }),
  ),
);
