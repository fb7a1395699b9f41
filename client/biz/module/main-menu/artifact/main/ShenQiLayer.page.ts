/*
 * Lays out the artifact screen on the altar: the artifact on show with its name, arrows and score,
 * and below it one of two areas. The locked area holds the tasks of the chain or the notice that
 * an artifact is complete; the preview area holds the strip of cards and the buttons for bonds and
 * forging. The two areas overlap and start hidden, as does the part on top, so the class that
 * extends this page must decide what is seen.
 */
import { UIText } from '../../../../../core/text/UIText';
import { box, btn, digits, html, img, lab } from '../../../../../engine/pages/elements';
import { cell, DialogPage, list } from '../../../../../engine/pages/page';
import { barText, progressBar } from '../../../../../ui/parts/controls/bars';
import {
  arrowLeft,
  arrowRight,
  btnClose,
  btnGreen,
  btnHelp,
  btnSmallGold,
  btnSmallGreen,
} from '../../../../../ui/parts/controls/buttons';
import { redDot } from '../../../../../ui/parts/controls/marks';
import { pressable } from '../../../../../ui/parts/controls/pressable';
import { itemGrid } from '../../../../../ui/parts/goods/itemCell';
import { frame, heading } from '../../../../../ui/parts/layout/panel';
import { listRow } from '../../../../../ui/parts/layout/rows';
import { Words } from '../../../../../ui/parts/Words';
import { attributeCell } from '../../../../../ui/popups/attributeCell';
import { Kit } from '../../../../../ui/tables/Kit';
import { artifactAltar } from '../altar';

/**
 * Size of the card itself. The list cell is 6 wider and 24 higher, which leaves room for the red
 * dot that hangs over the card's upper right corner.
 */
const CARD = { width: 148, height: 236 };
/**
 * Row height of a task. The list reserves 8 more for each row and has room for four, 336 in all.
 */
const TASK = 76;
/**
 * One place for both buttons of a task: `showTask` shows the go button before the goal is met and
 * the get button until the reward is claimed, never both.
 */
const TASK_BUTTON = { x: 412, y: 6, width: 124 };
/**
 * The place shared by the score and the not-active badge. Both start hidden, and the class
 * switches between them.
 */
const BADGE = { ...Kit.glass_line, x: 180, y: 444, width: 280, height: 44, visible: false };

/**
 * The stamp for a claimed reward lies where the buttons are, so the row shows one of the three,
 * depending on the state of the task.
 */
const task = () =>
  listRow(
    TASK,
    itemGrid({ size: 62, x: 12, y: 7 }),
    lab('lab_title', { ...Words.body, x: 88, centerY: 0 }),
    btnSmallGreen('btn_go', UIText.TEXT_SHENQI_INFO2, TASK_BUTTON),
    btnSmallGold('btn_get', UIText.TEXT_SHENQI_INFO3, TASK_BUTTON),
    img('img_done', { ...Kit.stamp_done, x: 420, y: 6 }),
  );

/**
 * Order matters here: the cover and the chosen mark come after frame, picture and stars and so lie
 * over them, while quality, name and level come later and stay readable. The unlock picture and
 * the shard bar overlap, and `showCard` shows at most one of them.
 */
const card = () =>
  cell(
    { width: CARD.width + 6, height: CARD.height + 24 },
    box(
      'box_card',
      { ...CARD, x: 4, y: 12 },
      img('img_frame', CARD),
      img('img_icon', { x: 8, y: 24, width: 132, height: 132 }),
      img('img_star', { centerX: 0, y: 202 }),
      img('img_cover', { ...CARD, skin: 'view_assets/artifact/img/zhanshi_an.png' }),
      img('img_chosen', { ...CARD, skin: 'view_assets/artifact/img/zhanshi_xuanzhong.png' }),
      img('img_quality', { x: 0, y: 12, width: 60, height: 36 }),
      lab('lab_name', { ...Words.name, fontSize: 22, stroke: 4, centerX: 0, y: 172 }),
      lab('lab_lv', { ...Words.count, right: 14, y: 140 }),
      img(
        'img_format',
        { ...Kit.tag, x: 0, y: 134, width: 56 },
        lab('', { ...Words.art, fontSize: 17, stroke: 3, text: '上阵', x: 8, centerY: -2 }),
      ),
      img('img_unlock', { x: 24, y: 116, width: 100, height: 50 }),
      progressBar('prg_shards', { x: 16, y: 138, width: 116, fill: 'blue' }, barText('lab_shards')),
      redDot({ right: -4, top: -6 }),
    ),
  );

/** The bars of the game stay in sight above and below it. */
export const UI_shenqi = DialogPage(
  'view/shenqi2/UI_shenqi',
  {},
  artifactAltar(
    btnHelp('btn_info', { x: 14, y: 116 }),
    btnClose({ right: 14, top: 116 }),
    box(
      'box_shown',
      { width: 640, height: 1136, mouseThrough: true, visible: false },
      img(
        '',
        { ...Kit.plate, x: 170, y: 106, width: 300 },
        lab('lab_name', { ...Words.title, centerX: 0, centerY: 0 }),
      ),
      arrowLeft('btn_left', { x: 50, y: 282 }),
      arrowRight('btn_right', { x: 526, y: 282 }),
      img(
        'img_active',
        BADGE,
        lab('', { ...Words.art, fontSize: 24, text: UIText.TEXT_SHENQI_INFO5, centerX: 0, centerY: 0 }),
      ),
      img(
        'img_score',
        BADGE,
        lab('', { ...Words.power, fontSize: 24, text: '评分', x: 66, centerY: 0 }),
        digits('fot_score', { skin: 'res/fnt_shuzi_huang.png', x: 124, y: 7, scaleX: 0.8, scaleY: 0.8 }),
      ),
      img(
        '',
        { ...Kit.glass, x: 20, y: 500, width: 600, height: 92 },
        img('img_icon', { x: 10, y: 4, width: 84, height: 84 }),
        lab('lab_shenqiname', { ...Words.power, fontSize: 24, x: 106, y: 12 }),
        lab('lab_shenqiinfo', { ...Words.art, stroke: 0, x: 106, y: 52 }),
      ),
    ),

    frame(
      'img_lock',
      { x: 20, y: 592, height: 412, visible: false },
      img(
        'img_task',
        { width: 600, height: 412 },
        html('html_status', { ...Words.body, x: -20, y: 24, width: 640, align: 'center' }),
        list('list_task', { x: 26, y: 56, width: 548, height: 4 * (TASK + 8), repeatX: 1 }, task()),
      ),
      img(
        'img_complete',
        { width: 600, height: 412 },
        heading(UIText.TEXT_SHENQI_TYPE_3[0]!, { x: 80, y: 60 }),
        list('list_attribute', { x: 58, y: 120, width: 484, height: 46, spaceX: 24, repeatX: 2 }, attributeCell()),
        lab('lab_tip', { ...Words.body, text: UIText.TEXT_SHENQI_INFO6, centerX: 0, y: 210 }),
        btnGreen('btn_war', UIText.TEXT_SHENQI_INFO4, { x: 185, y: 286, width: 230 }),
      ),
    ),

    box(
      'box_preview',
      { y: 610, width: 640, height: 380, visible: false },
      list('list_shenqi', { x: 10, width: 620, height: CARD.height + 24, direction: 'horizontal' }, card()),
      btnGreen('btn_atlas', '羁绊', { x: 100, y: 286 }),
      btn('btn_forging', pressable({ x: 360, y: 286, width: 180, height: 72 }), redDot()),
    ),
  ),
);
