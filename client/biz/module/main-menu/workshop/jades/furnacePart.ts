/*
 * Builds the furnace tab: the target cell in the middle, five numbered slots around it, and a
 * frame below with the fill count, the cost and the two main buttons. Slot positions come from
 * `places`, so that the cells sit on the spots painted in the backdrop. The slots are named
 * `item1` to `item5`, one more than their index in JADE_PLACES. `lab_need` and `lab_rate` share
 * one centre, so showing both at once would print one over the other.
 */
import { UIText } from '../../../../../core/text/UIText';
import { box, img, lab } from '../../../../../engine/pages/elements';
import { btnAdd, btnGold, btnGreen, btnHelp, btnMinus } from '../../../../../ui/parts/controls/buttons';
import { pressable } from '../../../../../ui/parts/controls/pressable';
import { itemGrid } from '../../../../../ui/parts/goods/itemCell';
import { frame } from '../../../../../ui/parts/layout/panel';
import { BROWN, Words } from '../../../../../ui/parts/Words';
import { Kit } from '../../../../../ui/tables/Kit';
import { FURNACE, JADE_PLACES } from './places';

/**
 * Side of the target cell and of the five slots alike; `around` halves it to centre them.
 */
const SIZE = 88;
/**
 * Turns a middle point into the top left corner that a cell is placed by: the furnace at 320, 500
 * gives 320 - 44 = 276 and 500 - 44 = 456.
 */
const around = ({ x, y }: { x: number; y: number }) => ({ size: SIZE, x: x - SIZE / 2, y: y - SIZE / 2, scripts: [] });
/**
 * Shared by the two buttons at the foot of the frame, which add their own x. From 44 the first
 * ends at 294, and the second runs from 334 to 584, leaving 44 of the frame's 628 on the right
 * too.
 */
const BUTTON = { y: 154, width: 250 };

/**
 * The `const` type parameter keeps the name as a literal type, so that the button can be reached
 * by that name; the icon and label inside stay unnamed.
 */
const tool = <const N extends string>(name: N, text: string, x: number, skin: string, size: number) =>
  img(
    name,
    pressable({ ...Kit.act_base, x, y: 212 }),
    img('', { skin, width: size, height: size, centerX: 0, centerY: -2 }),
    lab('', { ...Words.art, text, centerX: 0, y: 72 }),
  );

/** The soul-jade tab; `CompoundPanel` runs it. */
export const furnacePart = () =>
  box(
    'box_soul',
    { width: 640, height: 1136 },
    img('', { skin: 'res/ui/gongfang_hunyu.jpg', y: -72, width: 640, height: 1280 }),
    img('img_spirit', {
      skin: 'gongfang/linghuo.png',
      width: 116,
      height: 78,
      anchorX: 0.5,
      anchorY: 1,
      x: FURNACE.x,
      y: 646,
    }),
    itemGrid(around(FURNACE), 'item_target'),
    box(
      'box_slots',
      {},
      ...JADE_PLACES.map((place, index) => itemGrid({ ...around(place), name: `item${index + 1}` }, '')),
    ),
    img(
      '',
      { ...Kit.glass_line, x: 200, y: 690 },
      lab('lab_need', { ...Words.art, fontSize: 22, text: UIText.TEXT_WORKSHOP_LONGHUN_INFO5, centerX: 0, centerY: 0 }),
      lab('lab_rate', { ...Words.power, centerX: 0, centerY: 0 }),
    ),
    btnHelp('btn_info', { x: 20, y: 110 }),
    tool('btn_skill', UIText.TEXT_HUNYU_SHOW_INFO3, 22, 'bingfa/1.png', 46),
    tool('btn_refine', UIText.TEXT_WORKSHOP_LONGHUN_INFO23, 534, 'gongfang/jinglian.png', 68),
    frame(
      '',
      { x: 6, y: 752, width: 628, height: 256 },
      lab('', { ...Words.body, color: BROWN, text: UIText.TEXT_WORKSHOP_LONGHUN_INFO1, centerX: 0, y: 34 }),
      img('', { ...Kit.divider, x: 44, y: 70, width: 540 }),
      btnMinus('btn_fewer', { x: 48, y: 96 }),
      img(
        '',
        { ...Kit.field, x: 100, y: 92, width: 138, height: 48 },
        lab('lab_fill', { ...Words.head, centerX: 0, centerY: 0 }),
      ),
      btnAdd('btn_more', { x: 250, y: 96 }),
      img(
        'box_cost',
        { ...Kit.field, x: 344, y: 92, width: 230, height: 48 },
        lab('', { ...Words.body, text: UIText.TEXT_WORKSHOP_LONGHUN_INFO4, x: 14, centerY: 0 }),
        img('', { ...Kit.cur_gold, x: 70, y: 6, width: 36, height: 36 }),
        lab('lab_cost', { ...Words.body, x: 112, centerY: 0 }),
      ),
      btnGreen('btn_fill', UIText.TEXT_WORKSHOP_LONGHUN_INFO2, { ...BUTTON, x: 44 }),
      btnGold('btn_compound', UIText.TEXT_WORKSHOP_LONGHUN_INFO3, { ...BUTTON, x: 334 }),
    ),
  );
