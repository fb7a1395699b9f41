/*
 * Lays out the dialog with the three hero cards, the task that opens the round and its progress
 * line. Each card comes from the same builder and holds both its back and its face. At first only
 * the back is visible, and the view turns a card by switching the nodes' visibility. The nodes
 * inside a card are looked up by name on that card, not as fields of the page.
 */
import { UIText } from '../../../core/text/UIText';
import { box, img, lab, skeleton } from '../../../engine/pages/elements';
import { DialogPage } from '../../../engine/pages/page';
import { btnClose, btnGold, btnGreen } from '../../../ui/parts/controls/buttons';
import { itemGrid } from '../../../ui/parts/goods/itemCell';
import { ON_DARK, Words } from '../../../ui/parts/Words';
import { Kit } from '../../../ui/tables/Kit';

/**
 * Back and face share this size and cover each other exactly. The card's box is 430 high, which
 * leaves room for the button at 358.
 */
const CARD = { width: 186, height: 350 };
/** Taps go through it to the card's face. */
const onFace = { visible: false, mouseEnabled: false };
/**
 * Both buttons lie in the same place, centred by 8 + 170 + 8 = 186. The view shows one of them at
 * most.
 */
const button = { x: 8, y: 358, width: 170, visible: false };

/**
 * The const type parameter keeps the card's name as a literal type, which lets the view use
 * img_show1 and its siblings as typed fields. The inner nodes are given an empty first argument
 * and a name property instead, because these names repeat on all three cards. The hero at 93 and
 * the item at 58 + 35 share the card's middle.
 */
const card = <const N extends string>(name: N, x: number, y: number) =>
  box(
    name,
    { x, y, width: CARD.width, height: 430 },
    img('', { name: 'img_random', skin: 'shilian/back.png', ...CARD }),
    img('', { name: 'img_preview', skin: 'shilian/face.png', ...CARD, visible: false }),
    skeleton('', { name: 'sk_hero', x: 93, y: 196, scaleX: 0.7, scaleY: 0.7, ...onFace }),
    itemGrid({ name: 'img_bg', size: 70, x: 58, y: 204, scripts: [], ...onFace }, ''),
    lab('', { ...Words.art, name: 'lab_name', fontSize: 24, centerX: 0, y: 283, ...onFace }),
    lab('', {
      ...Words.art,
      name: 'lab_info',
      text: UIText.TEXT_ACT_10LIAN_INFO4,
      fontSize: 18,
      centerX: 0,
      y: 314,
      ...onFace,
    }),
    btnGreen('', UIText.TEXT_ACT_10LIAN_INFO5, { name: 'btn_summon', ...button }),
    btnGold('', UIText.TEXT_ACT_10LIAN_INFO6, { name: 'btn_get', ...button }),
  );

/**
 * The cards step by 195 and are 186 wide, so 9 lies between them. With 22 on the left and 412 +
 * 186 = 598 out of 620, the right margin is 22 too. The middle card stands 20 higher than the
 * others.
 */
export const UI_10yuchou = DialogPage(
  'view/huodong/UI_10yuchou',
  {},
  img(
    '',
    { skin: 'res/ui/shilian_bg.png', width: 620, height: 880 },
    lab('lab_turn', { ...Words.art, fontSize: 22, color: '#ffe9a0', x: 36, y: 150 }),
    img(
      '',
      { ...Kit.sheet, x: 34, y: 196, width: 320, height: 92 },
      lab('', { ...Words.note, text: '本轮开启条件', centerX: 0, y: 16 }),
      lab('lab_tip', { ...Words.head, fontSize: 22, centerX: 0, y: 48 }),
    ),
    card('img_show1', 22, 346),
    card('img_show2', 217, 326),
    card('img_show3', 412, 346),
    img(
      '',
      { ...Kit.glass, x: 50, y: 796, width: 520, height: 50 },
      lab('lab_turn2', { ...Words.art, shades: ON_DARK, fontSize: 22, x: 22, centerY: 0 }),
      lab('lab_complete', { ...Words.art, shades: ON_DARK, fontSize: 22, right: 22, centerY: 0 }),
    ),
    btnClose({ right: -6 }),
  ),
);
