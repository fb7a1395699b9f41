/*
 * Lays out a dialog that puts text roles and button looks on one panel, so that they can be seen
 * side by side. The nesting of the calls is the nesting of the nodes, and x and y count from the
 * parent.
 */
import { box, img, lab } from '../../engine/elements';
import { DialogPage } from '../../engine/page';
import { Kit } from '../tables/Kit';
import {
  btnBig,
  btnGold,
  btnGreen,
  btnHelp,
  btnRed,
  btnSmallGold,
  btnSmallGreen,
  btnSmallRed,
  btnSmallWood,
  btnWood,
} from './buttons';
import { heading, panel } from './panel';
import { tabRow } from './tabs';
import { Words } from './Words';

/**
 * Props given after a spread role win over it, which is how text, place and width join the style.
 * Small buttons start 110 apart, at 0, 110, 220 and 330, and the help button takes the next place
 * at 440.
 */
export const UI_showRoom = DialogPage(
  'view/parts/UI_showRoom',
  {},
  panel(
    '组件',
    { height: 850 },
    tabRow('tab_shelf', ['框与字', '按钮', '格子', '列表'], { x: 26, y: 48 }),
    img(
      '',
      { ...Kit.sheet, x: 24, y: 110, width: 552, height: 712 },
      box(
        'box_1',
        { x: 20, y: 20 },
        lab('', { ...Words.head, text: '全服补偿：服务器维护致歉 head' }),
        lab('', {
          ...Words.body,
          text: '天机阁以千年沉香木所制，匣中藏有助修士突破境界的灵物。',
          y: 40,
          width: 500,
          wordWrap: true,
        }),
        lab('', { ...Words.note, text: '2026-01-18 10:00', y: 100 }),
        heading('包含奖励', { x: 36, y: 140 }),
        btnGold('btn_ok', '使用', { x: 280, y: 200, width: 212 }),
        btnWood('btn_no', '来源', { x: 36, y: 200, width: 212 }),
        btnGreen('', '一键布阵', { x: 36, y: 290, width: 212 }),
        btnRed('', '重置', { x: 280, y: 290, width: 212 }),
        btnSmallGold('', '领取', { x: 0, y: 380 }),
        btnSmallGreen('', '前往', { x: 110, y: 380 }),
        btnSmallRed('', '删除', { x: 220, y: 380 }),
        btnSmallWood('', '取消', { x: 330, y: 380 }),
        btnHelp({ x: 440, y: 380 }),
        btnBig('', '开始游戏', { x: 100, y: 460, width: 300 }),
      ),
    ),
  ),
);
