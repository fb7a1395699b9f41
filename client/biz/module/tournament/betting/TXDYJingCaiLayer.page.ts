/*
 * Lays out the betting list with one match to a row: a side for either player, and between them
 * the round and the replay button. One function builds both sides and ends the names of their
 * parts with the hand, L or R, so the view can reach a part as `lab_name` plus the hand.
 */
import { UIText } from '../../../../core/text/UIText';
import { box, img, lab } from '../../../../engine/pages/elements';
import { DialogPage, list } from '../../../../engine/pages/page';
import { progressBar } from '../../../../ui/parts/controls/bars';
import { btnSmallGold, btnSmallGreen } from '../../../../ui/parts/controls/buttons';
import { headCell } from '../../../../ui/parts/heroes/heroes';
import { panel } from '../../../../ui/parts/layout/panel';
import { listRow } from '../../../../ui/parts/layout/rows';
import { Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';

/**
 * In a row of 548 the sides cover 16 to 228 and 320 to 532. The bet buttons are 16 narrower, so
 * they end at 220 and begin again at 328, which leaves just the 108 that `btn_look` takes.
 */
const SIDE = 212;

/**
 * The bet button, the backed mark and the result share one place at y 144. The view's conditions
 * for them exclude one another, so no two are seen at once.
 */
const side = <const S extends 'L' | 'R'>(hand: S, x: number, fill: 'red' | 'blue') =>
  box(
    '',
    { x, y: 18, width: SIDE, height: 210 },
    headCell({ size: 76, x: 2 }, hand),
    lab(`lab_name${hand}`, { ...Words.head, fontSize: 21, x: 86, y: 2 }),
    lab(`lab_server${hand}`, { ...Words.note, x: 86, y: 30 }),
    lab(`lab_power${hand}`, { ...Words.note, x: 86, y: 55 }),
    progressBar(`prg_share${hand}`, { y: 92, width: SIDE, height: 20, fill }),
    lab(`lab_fans${hand}`, { ...Words.note, centerX: 0, y: 116 }),
    btnSmallGold(
      `btn_bet${hand}`,
      '',
      { x: 8, y: 144, width: SIDE - 16 },
      lab('', { ...Words.button2, text: UIText.TEXT_TXDY_JINGCAI_INFO2, x: 20, centerY: -3 }),
      img('', { ...Kit.cur_gold, x: 74, centerY: -3, width: 32, height: 32 }),
      lab(`lab_stake${hand}`, { ...Words.button2, x: 108, centerY: -3 }),
    ),
    img(`img_backed${hand}`, { skin: 'txdy/backed.png', centerX: 0, y: 144, width: 132, height: 60 }),
    img(`img_result${hand}`, { centerX: 0, y: 144, width: 108, height: 60 }),
  );

export const UI_txdy_jingcai = DialogPage(
  'view/tianxiadiyi/UI_txdy_jingcai',
  {},
  panel(
    UIText.TEXT_TXDY_JINGCAI_INFO1,
    { height: 850 },
    list(
      'list_match',
      { x: 26, y: 56, width: 548, height: 758, repeatX: 1 },
      listRow(
        240,
        side('L', 16, 'red'),
        side('R', 320, 'blue'),
        lab('lab_round', { ...Words.power, fontSize: 24, centerX: 0, y: 20 }),
        img('', { skin: 'tongyong/zhanli.png', centerX: 0, y: 68, width: 56, height: 56 }),
        btnSmallGreen('btn_look', '查看', { centerX: 0, y: 162, width: 108 }),
      ),
    ),
  ),
);
