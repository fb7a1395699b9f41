/*
 * Lays out a dialog with three slots on a backdrop, a two-column list of artifact cards below
 * them, and buttons for help and saving. It holds no behaviour: `ShenQiFormationLayer` extends the
 * result and reaches the parts by the names given here, so renaming one breaks the layer or its
 * drawing helpers. Texts and skins that depend on data are left empty until those helpers fill
 * them.
 */
import { box, img, lab } from '../../../../../engine/pages/elements';
import { cell, DialogPage, list } from '../../../../../engine/pages/page';
import { btnGold, btnHelp } from '../../../../../ui/parts/controls/buttons';
import { panel } from '../../../../../ui/parts/layout/panel';
import { Words } from '../../../../../ui/parts/Words';
import { Kit } from '../../../../../ui/tables/Kit';

/**
 * Anchored in the middle, so x and y name the centre: a landing icon shrinks towards its own
 * centre, and the dragged picture sits centred on the pointer.
 */
const ICON = { width: 140, height: 140, anchorX: 0.5, anchorY: 0.5 };
const FACE = { x: 10, y: 10, width: 88, height: 88 };
const CARD = { width: 270, height: 112 };
const SPIRIT = '灵力';

/**
 * Slots stand 176 apart, at x 18, 194 and 370. The inner names are the same in all three, so a
 * part has to be looked up from its own slot.
 */
const slot = <const N extends string>(name: N, index: number) =>
  box(
    name,
    { x: 18 + index * 176, y: 10, width: 160, height: 250 },
    img('', { ...ICON, name: 'img_icon', x: 80, y: 86 }),
    img('', { ...Kit.btn_add, name: 'img_add', centerX: 0, y: 76 }),
    img('', { ...Kit.lock, name: 'img_lock', centerX: 0, y: 70 }),
    img('', { ...Kit.glass_line, x: 20, y: 174, width: 120, height: 34 }),
    lab('', { ...Words.art, color: '#9fe8ff', text: SPIRIT, x: 46, y: 178 }),
    lab('', { ...Words.art, name: 'lab_cost', x: 96, y: 178 }),
    lab('', { ...Words.power, name: 'lab_round', fontSize: 21, stroke: 5, centerX: 0, y: 214 }),
  );

/**
 * Each cell is 274 wide, so two of them fill the 548 of the list exactly. The stars are centred at
 * 135 - 81 = 54, the middle of the picture (10 + 44). The cover comes last and so dims everything
 * else on the card.
 */
const card = () =>
  cell(
    { width: CARD.width + 4, height: CARD.height + 6 },
    img(
      'img_card',
      { ...Kit.row, ...CARD, scripts: [['biz/common/component/UILongPressCtrl', { PressScale: 1 }]] },
      img('img_frame', FACE),
      img('img_icon', FACE),
      img('img_circle', FACE),
      img('img_format', { ...Kit.cell_chosen, ...FACE }),
      img('img_star', { centerX: -81, y: 78 }),
      lab('lab_name', { ...Words.head, fontSize: 24, x: 108, y: 12 }),
      lab('lab_skill', { ...Words.note, x: 108, y: 46 }),
      lab('', { ...Words.note, color: '#2f6fc0', text: SPIRIT, x: 108, y: 74 }),
      lab('lab_cost', { ...Words.note, color: '#2f6fc0', x: 154, y: 74 }),
      img(
        'img_team',
        { ...Kit.tag, x: 180, y: 70, width: 84 },
        lab('lab_team', { ...Words.art, fontSize: 17, stroke: 3, x: 12, centerY: -2 }),
      ),
      img('img_cover', { ...Kit.glass, ...CARD, alpha: 0.6 }),
    ),
  );

export const UI_shenqishangzhen = DialogPage(
  'view/shenqi2/UI_shenqishangzhen',
  {},
  img('img_click', { skin: 'tongyong/touming.png', left: 0, right: 0, top: 0, bottom: 0 }),
  panel(
    '神器上阵',
    { height: 880, centerX: 0, centerY: 0, mouseEnabled: true },
    box(
      'box_content',
      { x: 26, y: 50, width: 548, height: 810 },
      img(
        '',
        { skin: 'res/ui/shenqi_shangzhen.png', width: 548, height: 270 },
        slot('slot1', 0),
        slot('slot2', 1),
        slot('slot3', 2),
      ),
      lab('', { ...Words.note, text: '拖动调整释放顺序，长按下方神器查看详情', centerX: 0, y: 278 }),
      list('list_shenqi', { x: 2, y: 312, width: 548, height: 404, repeatX: 2 }, card()),
      btnHelp('btn_help', { x: 10, y: 732 }),
      btnGold('btn_save', '保存', { x: 184, y: 728 }),
      img('img_drag', { ...ICON, visible: false, mouseEnabled: false }),
    ),
  ),
);
