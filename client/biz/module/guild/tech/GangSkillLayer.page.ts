/*
 * Lays out the guild technology: tabs for the lines, a ring of six nodes on a sky, the bonuses
 * gained, the price of the next node, and the buttons to light and reset. The nodes and the arcs
 * between them are placed by angle around one centre, so the ring can be moved or resized through
 * `RING`. Two time lines, which the view plays, turn the signs and flash a burst of light.
 */
import { UIText } from '../../../../core/text/UIText';
import { box, img, lab } from '../../../../engine/pages/elements';
import { cell, DialogPage, list, timeLine } from '../../../../engine/pages/page';
import { btnGold, btnHelp, btnSmallWood } from '../../../../ui/parts/controls/buttons';
import { costSlot } from '../../../../ui/parts/goods/costs';
import { heading, panel } from '../../../../ui/parts/layout/panel';
import { tabRow } from '../../../../ui/parts/layout/tabs';
import { GOOD, Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';

/**
 * Measured inside `img_sky`, whose width of 548 puts the middle at 274. Node 0 stands at (274,
 * 60), node 1, 60 degrees on, at (428, 149), and node 3 at (274, 416).
 */
const RING = { x: 274, y: 238, radius: 178 };
/**
 * Half of it, 46, reaches past a node's point on each side, so the lowest node ends at 462, just
 * above `box_next` at 468.
 */
const NODE = 92;

/**
 * Anchored in the middle, so x and y name the centre and turning or scaling happens about it. That
 * lets the view put the selection on a node by copying the node's x and y.
 */
const centred = (name: string, size: number) => ({
  skin: `lianmeng_keji/${name}.png`,
  width: size,
  height: size,
  anchorX: 0.5,
  anchorY: 0.5,
});

/** The light that runs from a lit node on to the next. It turns about the middle of the ring. */
const arc = <const I extends number>(index: I) =>
  box(
    `img_arc${index}`,
    { x: RING.x, y: RING.y, rotation: index * 60, visible: false },
    img('', { skin: 'lianmeng_keji/arc.png', x: -16, y: -RING.radius - 16, width: 186, height: 122 }),
  );

/** Clockwise from the top. */
const node = <const I extends number>(index: I) =>
  box(
    `box_node${index}`,
    {
      x: Math.round(RING.x + RING.radius * Math.sin((index * Math.PI) / 3)),
      y: Math.round(RING.y - RING.radius * Math.cos((index * Math.PI) / 3)),
    },
    img(`img_halo${index}`, { ...centred('halo', 150), visible: false }),
    img(`img_node${index}`, { width: NODE, height: NODE, anchorX: 0.5, anchorY: 0.5 }),
  );

/**
 * Arcs come before the nodes and the selection after them, which sets what lies over what. The
 * calls are written out one by one so that each index stays a literal and yields a field such as
 * `img_node3`. The view moves `box_light` while the time line changes just the burst inside it, so
 * the two do not disturb each other.
 */
const ring = () =>
  img(
    'img_sky',
    { x: 26, y: 110, width: 548, height: 516 },
    img('img_signs', { ...centred('signs', 300), x: RING.x, y: RING.y }),
    img('img_master', { x: RING.x - 150, y: RING.y - 150, width: 300, height: 300 }),
    arc(0),
    arc(1),
    arc(2),
    arc(3),
    arc(4),
    arc(5),
    node(0),
    node(1),
    node(2),
    node(3),
    node(4),
    node(5),
    img('img_select', { ...centred('select', 128), visible: false }),
    box('box_light', {}, img('img_burst', { ...centred('burst', 200), alpha: 0 })),
    lab('lab_name', { ...Words.art, fontSize: 32, stroke: 6, x: 18, y: 16 }),
    lab('lab_level', { ...Words.art, x: 20, y: 58 }),
    img(
      'box_next',
      { ...Kit.glass_line, x: 94, y: 468, width: 360, height: 42, visible: false },
      lab('lab_next', { ...Words.art, fontSize: 24, width: 200, align: 'right', centerY: 0 }),
      lab('lab_gain', { ...Words.art, fontSize: 24, color: '#8dff6a', x: 210, centerY: 0 }),
    ),
  );

/**
 * Three bonus rows of 35 fit the height of 106, which makes six in two columns; two prices take 41
 * + 2 + 41 = 84 of 86. In `ani_turn` the selection makes ten turns backwards while the signs make
 * one forwards. Both end on whole turns, so the loop closes without a jump.
 */
export const UI_lianmengkeji = DialogPage(
  'view/lianmeng/UI_lianmengkeji',
  {},
  panel(
    UIText.TEXT_GANG_SKILL_INFO4,
    { height: 884 },
    tabRow('tab_line', UIText.TEXT_GANG_SKILL_INFO1, { x: 26, y: 48 }),
    btnHelp('btn_info', { x: -14, y: -16 }),
    ring(),
    heading(UIText.TEXT_GANG_SKILL_INFO5, { centerX: 0, y: 632 }),
    list(
      'list_bonus',
      { x: 58, y: 664, width: 512, height: 106, repeatX: 2, spaceY: 0 },
      cell(
        { width: 250, height: 35 },
        img('img_icon', { width: 30, height: 30, y: 2 }),
        lab('lab_name', { ...Words.body, x: 38, y: 5 }),
        lab('lab_value', { ...Words.body, color: GOOD, x: 146, y: 5 }),
      ),
    ),
    list(
      'list_price',
      { x: 162, y: 774, width: 224, height: 86, repeatX: 1, spaceY: 2 },
      cell({ width: 224, height: 41 }, costSlot({ width: 262, scaleX: 0.85, scaleY: 0.85 })),
    ),
    btnSmallWood('btn_reset', UIText.TEXT_GANG_SKILL_INFO3, { x: 42, y: 784, width: 110 }),
    btnGold('btn_light', UIText.TEXT_GANG_SKILL_INFO2, { x: 396, y: 780, width: 166 }),
  ),
  timeLine('ani_turn', [
    { node: 'img_signs', at: 0, values: { rotation: 0 } },
    { node: 'img_signs', at: 48_000, values: { rotation: 360 } },
    { node: 'img_select', at: 0, values: { rotation: 0 } },
    { node: 'img_select', at: 48_000, values: { rotation: -3600 } },
  ]),
  timeLine('ani_light', [
    { node: 'img_burst', at: 0, values: { alpha: 1, scaleX: 0.3, scaleY: 0.3, rotation: 0 } },
    { node: 'img_burst', at: 240, values: { alpha: 1, scaleX: 1.2, scaleY: 1.2, rotation: 20 }, ease: 'cubicOut' },
    { node: 'img_burst', at: 700, values: { alpha: 0, scaleX: 1.5, scaleY: 1.5, rotation: 45 } },
  ]),
);
