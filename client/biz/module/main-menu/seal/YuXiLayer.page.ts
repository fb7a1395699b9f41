/*
 * Describes the layer for the seals: the shrine with the floating seal and the camp tabs above,
 * and below them a frame for the sheets. The sheets for level, stage and lock lie in the same
 * place and start hidden, as do the seal, the totals and the kind tabs, so the view's code has to
 * bring up what fits the state. Names are unique over the whole page, which is why the cost rows
 * are numbered on from sheet to sheet.
 */
import { UIText } from '../../../../core/text/UIText';
import { box, html, img, lab } from '../../../../engine/pages/elements';
import { cell, DialogPage, list, ref, timeLine } from '../../../../engine/pages/page';
import { barText, progressBar } from '../../../../ui/parts/controls/bars';
import { arrowLeft, arrowRight, btnClose, btnGold, btnHelp, btnSmallWood } from '../../../../ui/parts/controls/buttons';
import { redDot } from '../../../../ui/parts/controls/marks';
import { costSlot } from '../../../../ui/parts/goods/costs';
import { itemGrid } from '../../../../ui/parts/goods/itemCell';
import { emptyHint } from '../../../../ui/parts/layout/hints';
import { frame, titlePlate } from '../../../../ui/parts/layout/panel';
import { tabRow } from '../../../../ui/parts/layout/tabs';
import { BAD, BROWN, GOOD, Words } from '../../../../ui/parts/Words';
import { attributeCell } from '../../../../ui/popups/attributeCell';
import { Kit } from '../../../../ui/tables/Kit';

/**
 * Shared by the seal and its flash, so that they lie exactly on each other. The anchors of 0.5
 * make x and y the centre, and scaling and turning happen around it.
 */
const SEAL = { x: 320, y: 414, width: 320, height: 320, anchorX: 0.5, anchorY: 0.5 };
/**
 * One place for all three sheets. They begin hidden, and two at once would overlap.
 */
const SHEET = { x: 44, y: 756, width: 552, height: 236, visible: false };
/**
 * Place of the main button and also of the note that stands in for it at the maximum.
 */
const ACTION = { x: 382, y: 146, width: 166 };
const STEPS = 5;

const caption = (text: string, y: number) => lab('', { ...Words.body, color: BROWN, text, x: 6, y });
/**
 * The type parameter keeps each list's name literal, so that list_level and list_stage stay
 * distinct to the compiler. Two cells of 218 with a gap of 8 make 444, the width of the list.
 */
const attributes = <const N extends string>(name: N) =>
  list(name, { x: 104, y: 68, width: 444, height: 46, repeatX: 2, repeatY: 1, spaceX: 8 }, attributeCell(218));
const cost = <const S extends string>(suffix: S, line: number) =>
  costSlot({ x: 104, y: 120 + line * 52, width: 264 }, suffix);
/**
 * Takes over the button's x, y and width from ACTION, so button and note must not be visible
 * together.
 */
const note = <const N extends string>(name: N, text: string, color: string) =>
  lab(name, { ...Words.body, ...ACTION, text, color, height: 72, align: 'center', valign: 'middle' });

/**
 * Six cells of 84 take up 504 of the page's 640. img_select comes before img_camp and so is drawn
 * beneath it, as a frame around the chosen camp.
 */
const campTabs = list(
  'list_camp',
  { y: 184, height: 76, repeatX: 6, repeatY: 1 },
  cell(
    { width: 84, height: 76 },
    img('img_select', { ...Kit.camp_on, x: 6 }),
    img('img_camp', { x: 6, width: 72, height: 72 }),
    redDot({ right: 2, top: 0 }),
  ),
);

/** The lines overlap by half, so that the empty one between level and stage is only a gap. */
const totals = img(
  'img_attribute',
  { ...Kit.glass, x: 70, y: 566, width: 500, height: 106, visible: false },
  lab('lab_title', { ...Words.art, x: 24, y: 10 }),
  lab('lab_level', { ...Words.power, fontSize: 22, stroke: 5, right: 24, y: 8 }),
  list(
    'list_total',
    { x: 24, y: 40, width: 470, height: 62, repeatX: 2, repeatY: 3, spaceX: 20, spaceY: -13 },
    cell(
      { width: 216, height: 28 },
      img('img_icon', { width: 26, height: 26 }),
      lab('lab_name', { ...Words.art, x: 32, centerY: 0 }),
      lab('lab_value', { ...Words.art, color: '#a8f08a', right: 0, centerY: 0 }),
    ),
  ),
);

/**
 * The costs take the suffixes 1 and 2 here; the stage sheet goes on with 3 and 4. btn_levelup and
 * lab_levelmax share a place, and neither is hidden by the layout itself.
 */
const levelSheet = box(
  'box_level',
  SHEET,
  caption(UIText.TEXT_YUXI_INFO6, 20),
  lab('lab_lv', { ...Words.head, x: 104, y: 17 }),
  progressBar('prg_exp', { x: 200, y: 22, width: 348 }, barText('lab_exp')),
  caption(UIText.TEXT_YUXI_INFO7, 74),
  attributes('list_level'),
  caption(UIText.TEXT_YUXI_INFO5, 130),
  cost('1', 0),
  cost('2', 1),
  btnGold('btn_levelup', UIText.TEXT_YUXI_INFO2[0]!, ACTION),
  note('lab_levelmax', '已达最高级', GOOD),
);

/**
 * The stars for the steps have no names, so code reaches them by their order in box_points. They
 * stand at x 0, 38, 76, 114 and 152, which keeps them left of btn_reset at 438. lab_condition sits
 * just above the button and is 8 wider on either side, to leave room for longer texts.
 */
const stageSheet = box(
  'box_stage',
  SHEET,
  caption(UIText.TEXT_YUXI_INFO9, 20),
  lab('lab_stage', { ...Words.head, x: 112, y: 17 }),
  box(
    'box_points',
    { x: 200, y: 18 },
    ...Array.from({ length: STEPS }, (_, step) => img('', { ...Kit.star_off, x: step * 38 })),
  ),
  btnSmallWood('btn_reset', UIText.TEXT_YUXI_INF12, { x: 438, y: 0, width: 110 }),
  caption(UIText.TEXT_YUXI_INF10, 74),
  attributes('list_stage'),
  caption(UIText.TEXT_YUXI_INFO8, 130),
  cost('3', 0),
  cost('4', 1),
  lab('lab_condition', {
    ...Words.note,
    x: ACTION.x - 8,
    y: 116,
    width: ACTION.width + 16,
    align: 'center',
    color: BAD,
  }),
  btnGold('btn_stageup', UIText.TEXT_YUXI_INFO2[1]!, ACTION),
  note('lab_stagemax', UIText.TEXT_YUXI_INF13, GOOD),
);

/**
 * Shown in place of the other two sheets, so it has its own button and needs no note for a
 * maximum. The grid starts without scripts, and html_explain is wider than the sheet but centred
 * on it.
 */
const lockSheet = box(
  'box_lock',
  SHEET,
  lab('lab_story', { ...Words.head, fontSize: 24, text: UIText.TEXT_YUXI_INFO3, centerX: 0, y: 12 }),
  html('html_explain', { ...Words.body, centerX: 0, y: 52, width: 565, align: 'center', wordWrap: true }),
  img('', { ...Kit.divider, x: 40, y: 90, width: 472 }),
  itemGrid({ x: 100, y: 114, scripts: [] }),
  lab('lab_chosen', { ...Words.head, x: 214, y: 148 }),
  btnGold('btn_unlock', UIText.TEXT_YUXI_INFO4, { x: 300, y: 130 }),
);

/**
 * The inner box is 1136 high and held to the bottom, so a taller screen gains room at the top. The
 * swing moves box_float while ani_raise scales img_seal inside it; on separate nodes the two
 * motions do not overwrite each other. The flash lies outside box_float and does not swing. In
 * ani_raise the seal grows to 1.08 by 120 and is back at 1 by 420, and the flash spreads and turns
 * until it has faded out at 700. It ends at alpha 0, as it began, so nothing has to be reset
 * afterwards.
 */
export const UI_yuxi = DialogPage(
  'view/yuxi/UI_yuxi',
  { openEffect: null },
  img('img_shrine', { skin: 'res/ui/yuxi_bg1.jpg', width: 640, height: 1280, bottom: 0 }),
  box(
    '',
    { width: 640, height: 1136, bottom: 0, mouseThrough: true },
    box(
      'box_seal',
      { visible: false },
      img('img_flash', { ...SEAL, skin: 'yuxi/guang.png', alpha: 0 }),
      box(
        'box_float',
        {
          scripts: [
            [
              'biz/common/component/MotionCtrl',
              { type: 'swing', target: ref('box_float'), range: 10, rate: 0.3, autoPlay: true },
            ],
          ],
        },
        img('img_seal', SEAL),
      ),
      lab('lab_seal', {
        ...Words.banner,
        fontSize: 44,
        stroke: 8,
        x: 96,
        y: 268,
        width: 56,
        wordWrap: true,
        leading: -6,
      }),
      campTabs,
      arrowLeft('btn_left', { x: 40, y: 420 }),
      arrowRight('btn_right', { x: 536, y: 420 }),
    ),
    totals,
    box('', { width: 640, y: 144 }, titlePlate(UIText.TEXT_YUXI_INFO0, 260)),
    btnHelp('btn_help', { x: 12, y: 112 }),
    btnClose({ right: 12, top: 112 }),
    frame('', { x: 10, y: 734, width: 620, height: 286 }),
    tabRow('tab_kind', UIText.TEXT_YUXI_INFO2, { x: 34, y: 676, width: 300, visible: false }),
    levelSheet,
    stageSheet,
    lockSheet,
    emptyHint('box_empty', '宝物尚未现世，请明日再来', { x: 120, y: 780 }),
  ),
  timeLine('ani_raise', [
    { node: 'img_seal', at: 0, values: { scaleX: 1, scaleY: 1 } },
    { node: 'img_seal', at: 120, values: { scaleX: 1.08, scaleY: 1.08 }, ease: 'cubicOut' },
    { node: 'img_seal', at: 420, values: { scaleX: 1, scaleY: 1 }, ease: 'cubicInOut' },
    { node: 'img_flash', at: 0, values: { scaleX: 0.8, scaleY: 0.8, rotation: 0, alpha: 1 } },
    { node: 'img_flash', at: 250, values: { scaleX: 1.7, scaleY: 1.7, rotation: 10, alpha: 1 }, ease: 'cubicOut' },
    { node: 'img_flash', at: 700, values: { scaleX: 2, scaleY: 2, rotation: 24, alpha: 0 } },
  ]),
);
