/*
 * Lays out a full-screen dialog with three pedestals, the gold one in the upper middle and the
 * other two lower at the sides, and a gold button under each. Nodes carry their place in their
 * names, counted from 0, and TianTiTopLayer finds them by these names inside box_kings, so a
 * rename here must be made there too. The like buttons start hidden and are shown by the layer
 * once a place is taken.
 */
import { UIText } from '../../../../core/text/UIText';
import { box, img, lab } from '../../../../engine/pages/elements';
import { DialogPage } from '../../../../engine/pages/page';
import { btnClose, btnSmallGold } from '../../../../ui/parts/controls/buttons';
import { titlePlate } from '../../../../ui/parts/layout/panel';
import { scene } from '../../../../ui/parts/layout/scene';
import { pedestal } from '../../../../ui/parts/players/pedestal';
import { Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';
import { UISkin } from '../../../../ui/tables/UISkin';

/**
 * The skin table is read one entry further on, so index 0 takes entry 1.
 */
const king = (index: number, stone: 'gold' | 'silver' | 'bronze', x: number, y: number, size: number) =>
  pedestal(
    '',
    { name: `king_${index}`, stone, x, y, scaleX: size, scaleY: size },
    img('', { skin: UISkin.GANG_RANK_SKIN[index + 1]!, x: -6, y: 150, width: 52, height: 60 }),
  );

/**
 * Here x is the middle of the button: half the width of 132 is taken off, so 320 gives a button
 * from 254 to 386.
 */
const like = (index: number, x: number, y: number) =>
  btnSmallGold(
    '',
    '',
    { name: `btn_like${index}`, x: x - 66, y, width: 132, visible: false },
    img('', { skin: 'tianti/like.png', x: 16, y: 12, width: 34, height: 34 }),
    lab('', { ...Words.button2, name: 'lab_fans', x: 50, width: 70, align: 'center', centerY: -3 }),
  );

export const UI_tianti_wangzhe = DialogPage(
  'view/zhucheng/kuafuzhan/UI_tianti_wangzhe',
  {},
  scene(
    'res/ui/tianti_wangzhe_bg.jpg',
    box(
      'box_kings',
      { width: 640, height: 1136 },
      king(0, 'gold', 320, 450, 1.15),
      king(1, 'silver', 130, 716, 1),
      king(2, 'bronze', 510, 716, 1),
      like(0, 320, 588),
      like(1, 130, 838),
      like(2, 510, 838),
    ),
    img(
      '',
      { ...Kit.glass_line, centerX: 0, y: 936, width: 460, height: 52 },
      lab('', { ...Words.art, fontSize: 24, text: UIText.TEXT_TIANTI_TOP_TIP, centerX: 0, centerY: 0 }),
    ),
    box('', { width: 640, y: 152 }, titlePlate(UIText.TEXT_TIANTI_TOP_TITLE), btnClose({ right: 18, top: -32 })),
  ),
);
