/*
 * Lays out the stage dialog: pips, the list of gains, the skill to unlock, and the cost with its
 * button. The upper parts are placed from the top, but the cost block hangs from the bottom of
 * `img_frame`. `AdvanceLayer` relies on this: without a skill it hides `box_skill` and takes its
 * 126 off the frame's 690, and at 564 the cost block has risen into the free room.
 */
import { UIText } from '../../../../../../core/text/UIText';
import { box, img, lab } from '../../../../../../engine/pages/elements';
import { cell, DialogPage, list } from '../../../../../../engine/pages/page';
import { btnGold } from '../../../../../../ui/parts/controls/buttons';
import { costSlot } from '../../../../../../ui/parts/goods/costs';
import { heading, popupNamed } from '../../../../../../ui/parts/layout/panel';
import { BROWN, GOOD, Words } from '../../../../../../ui/parts/Words';
import { Kit } from '../../../../../../ui/tables/Kit';
import { stagePips } from '../parts/stagePips';

/**
 * Two slots of 214, at 0 and 226, fill the block's 440 with 12 between them.
 */
const cost = { y: 42, width: 214 };

/** Without a skill to unlock, the cost moves up. */
export const UI_jinjie = DialogPage(
  'view/wujiang/UI_jinjie',
  {},
  popupNamed(
    'img_frame',
    '英雄进阶',
    { height: 690 },
    stagePips('list_stage', 40, { centerX: 0, y: 56 }),
    list(
      'list_attr',
      { x: 50, y: 110, width: 440, height: 230 },
      cell(
        { width: 440, height: 46 },
        img(
          'img_row',
          { ...Kit.field, width: 440, height: 40 },
          img('img_icon', { x: 60, y: 5, width: 30, height: 30 }),
          lab('lab_name', { ...Words.body, leading: 0, color: BROWN, x: 100, centerY: 0 }),
          lab('lab_value', { ...Words.body, leading: 0, color: GOOD, x: 280, centerY: 0 }),
          img('', { skin: 'tongyong/xiaojiantou_lv.png', x: 250, centerY: 0 }),
        ),
      ),
    ),
    box(
      'box_skill',
      { x: 50, y: 344, width: 440, height: 126 },
      heading(UIText.TEXT_ROLE_INFO16),
      img('img_skill', { x: 110, y: 38, width: 80, height: 80 }),
      lab('lab_skill', { ...Words.head, x: 206, y: 62 }),
    ),
    box(
      '',
      { x: 50, bottom: 36, width: 440, height: 180 },
      heading('进阶消耗'),
      costSlot({ ...cost, x: 0 }, '1'),
      costSlot({ ...cost, x: 226 }, '2'),
      btnGold('btn_advance', UIText.TEXT_ROLE_INFO5, { x: 110, y: 106, width: 220 }),
    ),
  ),
);
