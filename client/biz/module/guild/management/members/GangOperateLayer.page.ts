/*
 * Lays out the small dialog about one guild member: a card with head, name, level, ID, power and a
 * details button, and under it a row of action buttons. Captions carry an empty name, while the
 * parts that the view fills or listens to have names that become its fields. Which of the buttons
 * show is not settled here but in the view.
 */
import { UIText } from '../../../../../core/text/UIText';
import { digits, img, lab } from '../../../../../engine/pages/elements';
import { DialogPage } from '../../../../../engine/pages/page';
import { btnSmallGold, btnSmallGreen, btnSmallRed, btnSmallWood } from '../../../../../ui/parts/controls/buttons';
import { headCell } from '../../../../../ui/parts/heroes/heroes';
import { panel } from '../../../../../ui/parts/layout/panel';
import { Words } from '../../../../../ui/parts/Words';
import { Kit } from '../../../../../ui/tables/Kit';

/** About their middle; the view moves the first. */
const action = (x: number) => ({ x: x - 78, y: 282, width: 156 });

/**
 * Middles of 120, 300 and 480 give left edges of 42, 222 and 402, so the buttons, 156 wide, stand
 * 24 apart. Promote and demote share the middle place, so the view must not show both at once.
 */
export const UI_lianmengcaozuo = DialogPage(
  'view/lianmeng/UI_lianmengcaozuo',
  {},
  panel(
    UIText.TEXT_GANG_OPERATE_INFO1,
    { height: 384 },
    img(
      '',
      { ...Kit.sheet, x: 30, y: 56, width: 540, height: 208 },
      headCell({ size: 112, x: 26, y: 22 }),
      lab('', { ...Words.note, fontSize: 24, text: UIText.TEXT_GANG_OPERATE_INFO2, x: 166, y: 24 }),
      lab('lab_name', { ...Words.head, fontSize: 24, x: 240, y: 24 }),
      lab('', { ...Words.note, fontSize: 24, text: UIText.TEXT_GANG_OPERATE_INFO3, x: 166, y: 62 }),
      lab('lab_level', { ...Words.head, fontSize: 24, x: 240, y: 62 }),
      lab('', { ...Words.note, fontSize: 24, text: 'ID：', x: 166, y: 100 }),
      lab('lab_code', { ...Words.head, fontSize: 24, x: 240, y: 100 }),
      img(
        '',
        { ...Kit.glass, x: 22, y: 150, width: 330, height: 44 },
        lab('', { ...Words.power, fontSize: 22, text: UIText.TEXT_GANG_RECRUIT_INFO16, x: 18, centerY: 0 }),
        digits('fot_power', { skin: 'res/fnt_shuzi_huang.png', x: 82, y: 3, spaceX: -6, scaleX: 0.85, scaleY: 0.85 }),
      ),
      btnSmallGreen('btn_details', UIText.TEXT_GANG_OPERATE_INFO4, { x: 376, y: 136, width: 148 }),
    ),
    btnSmallRed('btn_kick', UIText.TEXT_GANG_OPERATE_INFO5, action(120)),
    btnSmallGold('btn_promote', UIText.TEXT_GANG_OPERATE_INFO6, action(300)),
    btnSmallWood('btn_demote', UIText.TEXT_GANG_OPERATE_INFO7, action(300)),
    btnSmallWood('btn_handOver', UIText.TEXT_GANG_OPERATE_INFO8, action(480)),
  ),
);
