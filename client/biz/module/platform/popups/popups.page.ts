/*
 * Lays out five dialogs about the platform's slots and levels and leaves their changing content to
 * the views that extend them. A part with a name becomes a field of the view, as `lab_before` is
 * `this.lab_before` in XTWDUpLevelLayer, so a name changed here must change there too. Parts with
 * an empty name are fixed text or decoration.
 */
import { UIText } from '../../../../core/text/UIText';
import { img, lab } from '../../../../engine/pages/elements';
import { DialogPage } from '../../../../engine/pages/page';
import { btnGold, btnGreen, btnWood } from '../../../../ui/parts/controls/buttons';
import { emptyHint } from '../../../../ui/parts/layout/hints';
import { successShow } from '../../../../ui/parts/progress/successShow';
import { Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';
import { pickerList } from '../../main-menu/role/stars/pickers/pickerList';
import { arrow, board, costRow, heroAt, LENT_LEVEL, LEVEL, okOrCancel } from '../platformParts';

/**
 * Has no name because its words are fixed when the page is built; no view needs to reach it.
 */
const question = (text: string) => lab('', { ...Words.head, fontSize: 24, text, centerX: 0, y: 66 });

export const UI_qingxuanzeyingxion = DialogPage(
  'view/zhucheng/xiantaiwudao/UI_qingxuanzeyingxion',
  {},
  board(
    '请选择英雄',
    580,
    690,
    img('', { ...Kit.field, x: 30, y: 58, width: 520, height: 504 }),
    pickerList(),
    emptyHint('box_empty', '没有可以放入的英雄', { centerX: 0, y: 210 }),
    ...okOrCancel(),
  ),
);

export const UI_dengjitisheng = DialogPage(
  'view/zhucheng/xiantaiwudao/UI_dengjitisheng',
  {},
  ...successShow(
    { title: 'tongyong/img_dengjitisheng.png', height: 250 },
    heroAt('item_hero', 320, 14),
    img(
      '',
      { ...Kit.glass_line, x: 60, y: 160, width: 520, height: 64 },
      lab('lab_before', { ...LEVEL, centerX: -110, centerY: -1 }),
      arrow(14),
      lab('lab_after', { ...LENT_LEVEL, centerX: 110, centerY: -1 }),
    ),
  ),
);

/**
 * The styles run the other way round than in the two level-up dialogs: the lent level is on the
 * left, since the hero falls back to its own. The labels centre on 230 - 115 = 115 and 230 + 115 =
 * 345, the x of the two heroes above them.
 */
export const UI_xiexiayingxiong = DialogPage(
  'view/zhucheng/xiantaiwudao/UI_xiexiayingxiong',
  {},
  board(
    '卸下英雄',
    540,
    480,
    question('卸下后，英雄将恢复原有等级'),
    img(
      '',
      { ...Kit.field, x: 40, y: 112, width: 460, height: 204 },
      heroAt('item_before', 115, 22),
      heroAt('item_after', 345, 22),
      arrow(60),
      lab('lab_before', { ...LENT_LEVEL, centerX: -115, y: 150 }),
      lab('lab_after', { ...LEVEL, centerX: 115, y: 150 }),
    ),
    lab('', { ...Words.note, text: '该槽位将冷却24小时', centerX: 0, y: 330 }),
    ...okOrCancel(),
  ),
);

/**
 * The literal type of `of` carries into the names, so 'stones' yields the typed fields
 * `img_stones` and `lab_stones`.
 */
const offer = <const S extends string>(of: S) =>
  [
    img(`img_${of}`, { width: 72, height: 72, centerX: 0, y: 16 }),
    lab(`lab_${of}`, { ...Words.head, centerX: 0, y: 92 }),
  ] as const;
/**
 * Two of these in a board of 540 cover 40 to 260 and 280 to 500, which leaves 40 at either edge
 * and 20 between them.
 */
const OFFER = { ...Kit.field, y: 112, width: 220, height: 224 };
const PAY = { centerX: 0, y: 136 };

export const UI_shuaxinban = DialogPage(
  'view/zhucheng/xiantaiwudao/UI_shuaxinban',
  {},
  board(
    '清除冷却',
    540,
    462,
    question('是否立即结束该槽位的冷却？'),
    img('', { ...OFFER, x: 40 }, ...offer('stones'), btnGreen('btn_xianshi', '使用原石', PAY)),
    img('', { ...OFFER, x: 280 }, ...offer('diamonds'), btnGold('btn_xianyu', '使用仙玉', PAY)),
    btnWood('btn_no', '取消', { centerX: 0, bottom: 34 }),
  ),
);

/**
 * The cost row starts at -20 because the places that XTWDUpLevelLayer gives its slots lie evenly
 * about 320; so they come out about 300, the middle of this board of 600.
 */
export const UI_xiantaishengji = DialogPage(
  'view/zhucheng/xiantaiwudao/UI_xiantaishengji',
  {},
  board(
    '升级',
    600,
    440,
    question(UIText.TEXT_XTWD_TIP_6),
    lab('lab_before', { ...LEVEL, centerX: -110, y: 124 }),
    arrow(126),
    lab('lab_after', { ...LENT_LEVEL, centerX: 110, y: 124 }),
    img('', { ...Kit.field, x: 28, y: 194, width: 544, height: 112 }),
    costRow({ x: -20, y: 206 }),
    ...okOrCancel(),
  ),
);
