import { UIText } from '../../../../../core/text/UIText';
import { box, img, lab, skeleton } from '../../../../../engine/pages/elements';
import { type AnyEl, cell, list } from '../../../../../engine/pages/page';
import { btnClose, btnHelp } from '../../../../../ui/parts/controls/buttons';
import { redDot } from '../../../../../ui/parts/controls/marks';
import { pressable } from '../../../../../ui/parts/controls/pressable';
import { itemGrid } from '../../../../../ui/parts/goods/itemCell';
import { frame } from '../../../../../ui/parts/layout/panel';
import { campTabs } from '../../../../../ui/parts/layout/tabs';
import { Words } from '../../../../../ui/parts/Words';
import { Kit } from '../../../../../ui/tables/Kit';
import { UISkin } from '../../../../../ui/tables/UISkin';

/** What a view adds to the board, as elements with a `name`: its hooks find them there. */
interface Extras {
  /** On each hero of a slot, whose feet are at 95, 120. */
  slot?: readonly AnyEl[];
  /** On each cell of the list, whose square of 86 begins at 10, 6. */
  cell?: readonly AnyEl[];
}

const SLOT = { width: 190, height: 154 };
const FEET = { x: 95, y: 120 };
/** Heroes are drawn looking left, and the enemy stands at the right. */
const FIGURE = { scaleX: -0.46, scaleY: 0.46 };
const LIFTED = 1.15;
const PEDESTAL = { x: 15, y: 90, width: 160, height: 64 };
const [FRONT, BACK] = [268, 58];
/** Each row stands this much further left than the one above. */
const LEAN = 24;
const CARD = { ...Kit.glass, x: 480, width: 148, height: 168 };

const slot = (index: number, extras: readonly AnyEl[]) =>
  box(
    '',
    {
      ...SLOT,
      name: `slot${index + 1}`,
      x: (index < 3 ? FRONT : BACK) - (index % 3) * LEAN,
      y: (index % 3) * SLOT.height,
    },
    img('', { ...PEDESTAL, skin: 'buzhen/zhenwei_kong.png' }),
    box(
      '',
      { ...SLOT, name: 'box_hero', visible: false },
      img('', { ...PEDESTAL, skin: 'buzhen/zhenwei.png' }),
      skeleton('', { ...FEET, ...FIGURE, name: 'sk_hero' }),
      img('', { ...Kit.name_plate, x: 14, y: 130, width: 172, height: 26 }),
      img('', { name: 'img_camp', x: 0, y: 126, width: 34, height: 34 }),
      lab('', { ...Words.art, name: 'lab_lv', fontSize: 16, stroke: 3, x: 35, y: 133 }),
      lab('', { ...Words.art, name: 'lab_name', fontSize: 18, stroke: 3, x: 92, y: 132, width: 88, align: 'center' }),
      img(
        '',
        { name: 'img_star', centerX: 0, bottom: 20, scaleX: 0.8, scaleY: 0.8 },
        lab('', { ...Words.count, name: 'lab_starnum', centerX: 0, centerY: 0 }),
      ),
      ...extras,
    ),
    img('', { name: 'img_element', skin: UISkin.POS_PROPERTY_SKIN[index + 1]!, x: 8, y: 82, width: 36, height: 36 }),
  );

const column = (text: string, x: number) =>
  lab('', { ...Words.power, fontSize: 22, stroke: 5, text, x: x - 14, y: 190 });

const artifactCard = () =>
  img(
    'btn_shenqi',
    pressable({ ...CARD, y: 196 }),
    img('img_shenqiLight', { skin: 'buzhen/shenqi_guang.png', x: 4, y: -2, width: 140, height: 140, visible: false }),
    img('img_shenqi', { x: 24, y: 18, width: 100, height: 100 }),
    img('img_shenqiEmpty', { skin: 'buzhen/shenqi_kong.png', x: 24, y: 18, width: 100, height: 100 }),
    lab('lab_shenqi', { ...Words.power, fontSize: 22, stroke: 4, centerX: 0, y: 126 }),
    redDot(),
  );

const bondCard = () =>
  img(
    'btn_kezhi',
    pressable({ ...CARD, y: 376 }),
    img('img_bond', { x: 40, y: 12, width: 68, height: 68 }),
    lab('', { ...Words.power, fontSize: 22, stroke: 4, text: UIText.TEXT_KEZHI_INFO2, centerX: 0, y: 84 }),
    lab('lab_bond', {
      ...Words.art,
      fontSize: 17,
      stroke: 3,
      y: 112,
      width: 148,
      height: 46,
      align: 'center',
      valign: 'middle',
    }),
  );

/**
 * The whole of a formation view between the top bar and the menu; `FormationBoard` runs it. The view's own elements
 * follow the extras: its buttons have the line at y 918.
 */
export const formationBoard = <const K extends readonly AnyEl[]>(extras: Extras, ...kids: K) =>
  box(
    'box_board',
    { width: 640, height: 1136 },
    img('', { skin: 'res/ui/buzhen_bg.jpg', y: -72, width: 640, height: 1280 }),
    // From below, so that a tall hat goes behind the name above it.
    box('box_slots', { y: 168 }, ...[5, 4, 3, 2, 1, 0].map((index) => slot(index, extras.slot ?? []))),
    // Below the line of news, and before a raised weapon.
    img(
      '',
      { ...Kit.ribbon, x: 130, y: 120, width: 380, height: 64 },
      img('', { skin: 'tongyong/zhanli.png', x: 62, y: 8, width: 38, height: 38 }),
      lab('', { ...Words.power, text: UIText.TEXT_BUZHEN_INFO2, x: 104, y: 11 }),
      lab('lab_power', { ...Words.power, x: 172, y: 11, width: 140, align: 'center' }),
    ),
    column('前排', FRONT),
    column('后排', BACK),
    artifactCard(),
    bondCard(),
    frame(
      '',
      { x: 6, y: 636, width: 628, height: 372 },
      campTabs({ x: 40, y: 16 }),
      list(
        'list_array',
        { x: 46, y: 84, width: 535, height: 196, repeatX: 5 },
        cell(
          { width: 107, height: 98 },
          itemGrid({ size: 86, x: 10, y: 6 }),
          img('img_chosen', { ...Kit.cell_chosen, x: 10, y: 6, width: 86, height: 86, visible: false }),
          ...((extras.cell ?? []) as []),
        ),
      ),
      lab('lab_noHero', { ...Words.note, text: '暂无该种族的英雄', centerX: 0, y: 166, visible: false }),
    ),
    btnHelp('btn_info', { x: 20, y: 114 }),
    btnClose({ right: 12, top: 114 }),
    ...kids,
    skeleton('sk_drag', { scaleX: FIGURE.scaleX * LIFTED, scaleY: FIGURE.scaleY * LIFTED, visible: false }),
  );
