/** The city with its three gates, before, during and after the siege. */
import { UIText } from '../../../../core/text/UIText';
import { box, btn, img, lab } from '../../../../engine/pages/elements';
import { type AnyEl, DialogPage } from '../../../../engine/pages/page';
import { btnBig, btnClose, btnHelp } from '../../../../ui/parts/controls/buttons';
import { redDot } from '../../../../ui/parts/controls/marks';
import { pressable } from '../../../../ui/parts/controls/pressable';
import { titlePlate } from '../../../../ui/parts/layout/panel';
import { scene } from '../../../../ui/parts/layout/scene';
import { pedestal } from '../../../../ui/parts/players/pedestal';
import { Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';
import { UISkin } from '../../../../ui/tables/UISkin';
import { GATE_PLAN, PLAQUE } from './gatePlan';

/**
 * Makes x and y the centre of a picture instead of its corner.
 */
const MIDDLE = { anchorX: 0.5, anchorY: 0.5 };
/** Where the line of buttons begins. */
const TOOLS = 900;

/**
 * Builds one gate with its guard from GATE_PLAN. The box sits at ground level, so heights inside
 * count from there: for gate 0 the ground is 820 and its name hangs at 820 - 84 = 736. The fire is
 * 260 wide and starts 130 left of the gate, which centres it. Fire and fallen guard start hidden,
 * and showGates finds them by these names, so a renamed part must be renamed there too.
 */
const gate = (index: number) => {
  const { gate, guard, ground } = GATE_PLAN[index]!;
  return box(
    '',
    { name: `box_gate${index}`, y: ground },
    img('', {
      name: 'img_fire',
      skin: 'bwly/fire.png',
      x: gate - 130,
      y: -190,
      width: 260,
      height: 200,
      visible: false,
    }),
    img('', { skin: UISkin.BWLY_TAG_PATH[index], ...MIDDLE, x: gate, y: -PLAQUE, width: 122, height: 36 }),
    pedestal(
      '',
      { stone: 'none', signAt: 2, plated: true, name: 'box_guard', x: guard, y: 8, scaleX: 0.86, scaleY: 0.86 },
      img('', { name: 'img_fallen', skin: 'bwly/fallen.png', x: 25, y: 90, width: 170, height: 130, visible: false }),
      img(
        '',
        { ...Kit.vip, name: 'img_vip', x: -18, y: 227, width: 72 },
        lab('', { ...Words.power, name: 'lab_vip', fontSize: 18, stroke: 4, centerX: 0, centerY: -1 }),
      ),
    ),
  );
};

/**
 * The const type parameter keeps the literal name, so that views can reach the button as a typed
 * member such as btn_shop.
 */
const tool = <const N extends string>(name: N, skin: string, text: string, x: number) =>
  btn(
    name,
    pressable({ x, y: TOOLS, width: 104, height: 108 }),
    img('', { skin, centerX: 0, width: 88, height: 88 }),
    lab('', { ...Words.art, name: 'lab_text', text, fontSize: 22, centerX: 0, y: 82 }),
    redDot({ right: 4, top: 0 }),
  );

/**
 * The frame that both pages share. It supplies the gates and the three buttons that wireCity and
 * showGates rely on; lab_time has to come from the kids, because countDownState writes to it. The
 * tools leave a gap in the middle: the left one ends at 16 + 104 = 120 and the right one begins at
 * 520.
 */
const city = <const K extends readonly AnyEl[]>(...kids: K) =>
  scene(
    'res/ui/bwly_bg.jpg',
    box('box_gates', {}, gate(2), gate(1), gate(0)),
    box('', { width: 640, y: 146 }, titlePlate(UIText.TEXT_BWLY_WAIT_INFO0), btnClose({ right: 18, top: -32 })),
    btnHelp('btn_help', { x: 18, y: 114 }),
    tool('btn_shop', 'bwly/shop.png', UIText.TEXT_BWLY_WAIT_INFO3, 16),
    tool('btn_treasure', 'bwly/treasure.png', UIText.TEXT_BWLY_WAIT_INFO2, 520),
    ...kids,
  );

/**
 * The glass fills the gap between the tools, from 124 to 516. The result starts hidden and is
 * shown by BwlyWaitLayer only for a state that has an outcome.
 */
export const UI_bwly_dengdai = DialogPage(
  'view/baoweiluoyang/UI_bwly_dengdai',
  {},
  city(
    img(
      '',
      { ...Kit.glass, x: 124, y: TOOLS, width: 392, height: 108 },
      lab('lab_time', { ...Words.power, fontSize: 28, x: 16, y: 15 }),
      img('img_state', { ...MIDDLE, x: 274, y: 30, scaleX: 0.8, scaleY: 0.8 }),
      lab('', {
        ...Words.art,
        text: UIText.TEXT_BWLY_WAIT_INFO1,
        fontSize: 18,
        stroke: 3,
        x: 74,
        y: 58,
        width: 244,
        align: 'center',
        wordWrap: true,
      }),
    ),
    img('img_result', { ...MIDDLE, x: 320, y: 660, scaleX: 1.5, scaleY: 1.5, rotation: -8, visible: false }),
  ),
);

/**
 * Has no picture for a state or a result, but a button for battle. Strip and button are both
 * centred on 320, and the strip ends at 886 + 36 = 922, just above the button at 924.
 */
export const UI_bwly_kaishi = DialogPage(
  'view/baoweiluoyang/UI_bwly_kaishi',
  {},
  city(
    img(
      '',
      { ...Kit.glass_line, x: 170, y: TOOLS - 14, width: 300, height: 36 },
      lab('', { ...Words.art, text: UIText.TEXT_BWLY_BATTLE_INFO3, x: 30, centerY: 0 }),
      lab('lab_time', { ...Words.power, fontSize: 22, x: 170, centerY: 0 }),
    ),
    btnBig('btn_battle', UIText.TEXT_BWLY_BEGIN_INFO1, { x: 190, y: TOOLS + 24, width: 260 }),
  ),
);
