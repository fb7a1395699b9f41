/*
 * Lays out the recruiting page, with the backdrop first so that the rest lies over it. The cards
 * start at 10 and are 620 wide, which centres them on the 640 of the screen. The big button gets
 * an empty caption, since `Recruiting` writes its label.
 */
import { box, btn, img, lab } from '../../../../../engine/pages/elements';
import { btnBig, btnHelp } from '../../../../../ui/parts/controls/buttons';
import { pressable } from '../../../../../ui/parts/controls/pressable';
import { Words } from '../../../../../ui/parts/Words';
import { Kit } from '../../../../../ui/tables/Kit';
import { amount, backdrop, campCards, mansionPicture, SCREEN, tool } from '../mansionParts';

/**
 * Centred on a card, as 32 + 56 / 2 is 60 of 120, and hanging 22 below its lower edge.
 */
const previewMark = () => [
  btn(
    '',
    pressable({ name: 'btn_preview', skin: mansionPicture('btn_preview'), x: 32, y: 306, width: 56, height: 56 }),
  ),
];

/** The cards of the camps hang before the tower in the night. `Recruiting` runs it. */
export const recruitPage = () =>
  box(
    'box_recruit',
    SCREEN,
    backdrop('res/ui/zhaixinglou_bg.jpg'),
    campCards({ x: 10, y: 446 }, previewMark),
    img(
      '',
      { ...Kit.glass_line, x: 20, y: 842, width: 600, height: 38 },
      lab('lab_tip', { ...Words.art, centerX: 0, centerY: 0 }),
    ),
    btnBig(
      'btn_recruit',
      '',
      { x: 166, y: 892, width: 308 },
      img('img_recruitCost', { x: 22, y: 17, width: 48, height: 48 }),
    ),
    tool('btn_super', 34, 878),
    amount('superCurrency', { x: 4, y: 968, scaleX: 0.9, scaleY: 0.9 }),
    tool('btn_privilege', 514, 890),
    btnHelp('btn_recruitHelp', { x: 14, y: 334 }),
  );
