/*
 * Lays out the console as a panel with six lines of controls above a list of orders. The lines
 * take their height from one helper, so caption, field and button stay level and a line is moved
 * by changing its number. The view class gives the controls their behaviour.
 */
import { combo, img, input, lab } from '../../../engine/pages/elements';
import { DialogPage, list } from '../../../engine/pages/page';
import { btnSmallGold, btnSmallRed, btnSmallWood } from '../../../ui/parts/controls/buttons';
import { heading, panel } from '../../../ui/parts/layout/panel';
import { listRow } from '../../../ui/parts/layout/rows';
import { INK, Words } from '../../../ui/parts/Words';
import { Kit } from '../../../ui/tables/Kit';

const top = (line: number) => 52 + line * 70;
/**
 * The extra 18 brings the text of size 24 close to the middle of the input beside it, which is 64
 * high.
 */
const caption = (text: string, line: number) =>
  lab('', { ...Words.head, fontSize: 24, text, x: 34, y: top(line) + 18 });
const action = (line: number) => ({ x: 470, y: top(line) });
/**
 * A field of default size ends at 96 + 366 = 462, 8 before the buttons at 470. The item line
 * passes 302 and 160, which leaves room for the combo box and ends at 462 as well. The input keeps
 * 14 free on either side of its frame.
 */
const field = <const N extends string>(name: N, prompt: string, line: number, x = 96, width = 366) =>
  img(
    '',
    { ...Kit.input, x, y: top(line), width },
    input(name, { x: 14, width: width - 28, height: 64, fontSize: 22, color: INK, prompt }),
  );

export const gmview = DialogPage(
  'view/zhucheng/gmview',
  {},
  panel(
    'GM命令',
    { height: 856 },
    caption('等级', 0),
    field('textInput_level', '目标等级', 0),
    btnSmallGold('btn_level', '设定', action(0)),
    caption('物品', 1),
    combo('comboBox_item', {
      ...Kit.btn_small_wood,
      x: 96,
      y: top(1),
      width: 200,
      labelSize: 22,
      labelColors: Words.button.color,
    }),
    field('textInput_item1', '编号或名称', 1, 302, 160),
    caption('数量', 2),
    field('textInput_item2', '物品数量', 2),
    btnSmallGold('btn_item', '获得', action(2)),
    caption('仙玉', 3),
    field('textInput_diamond', '仙玉数量', 3),
    btnSmallGold('btn_diamond', '获得', action(3)),
    caption('命令', 4),
    field('textInput_commond', '任意命令', 4),
    btnSmallGold('btn_commond', '发送', action(4)),
    caption('战斗', 5),
    field('textInput_game', 'self 或敌人等级', 5),
    btnSmallRed('btn_game', '测试', action(5)),
    heading('命令一览', { x: 80, y: 478 }),
    list(
      'list_all',
      { x: 26, y: 518, width: 548, height: 294 },
      listRow(
        80,
        lab('lab_desc', { ...Words.note, x: 18, width: 416, height: 80, valign: 'middle', wordWrap: true }),
        btnSmallWood('btn_copy', '复制', { x: 444, y: 8 }),
      ),
    ),
  ),
);
