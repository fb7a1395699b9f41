/*
 * Drives the shared widgets on a test stage and checks what a player would see and which callbacks
 * hear a tap. Nodes are put on a stage that is new for each test, taps go through its pointer, and
 * time moves only when a test steps it. That makes the pause between taps and the length of tweens
 * exact. Tests that need table rows or a player set them up themselves.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { Button } from '../../../engine/controls/button';
import { Node } from '../../../engine/nodes/node';
import { Picture } from '../../../engine/nodes/picture';
import { startTestStage, type TestStage } from '../../../engine/recorder/testStage';
import { Label } from '../../../engine/text/label';
import { UISkin } from '../../../ui/tables/UISkin';
import { openTables } from '../../cfg/testTables';
import { ServiceHub } from '../../hub/ServiceHub';
import { Res } from '../../res/Res';
import { PlayerProfile } from '../../state/PlayerProfile';
import { layerIsInStage } from '../layerIsInStage';
import { getPropertyNumShow } from './attributes';
import { flushGameBox } from './boxes';
import { btnAddClick, btnAddClickWithName } from './buttons';
import { getHeadByPlayerInfo, getHeadImg } from './heads';
import { getRoleColorIndex, getStarShow, setLabHeroLevel } from './heroLook';
import { lightTurn, scaleImg, setUICenter } from './motion';
import { SetCampTab, SetGameTab } from './tabs';

let all: TestStage;
let log: ReturnType<typeof vi.spyOn>;
beforeEach(() => {
  all = startTestStage();
  // Keeps the output quiet and lets a test see the message of a refused tap.
  log = vi.spyOn(console, 'log').mockReturnValue();
  // Vitest runs a function returned from beforeEach after the test, so the spies do not outlive
  // it.
  return () => vi.restoreAllMocks();
});

/**
 * The default parent is read at each call, so it is the stage of the running test. Name and size
 * are set before the node is added.
 */
function put<T extends Node>(node: T, name: string, width = 100, parent: Node = all.stage): T {
  return parent.addChild(Object.assign(node, { name, width, height: 40 }));
}

describe('a wired button', () => {
  test('takes one of two quick taps, each button by itself', () => {
    const heard = vi.fn();
    const [a, b] = [put(new Button(), 'a'), put(new Button(), 'b')];
    // Both buttons would otherwise lie on the same spot, and a tap could reach the wrong one.
    b.y = 100;
    btnAddClick(a, heard, heard, ['a', 1]);
    btnAddClick(b, heard, heard, 'b');
    all.tap(a);
    all.step(200);
    all.tap(b);
    all.tap(a);
    // The second tap on a comes 200 ms after its first, within the pause of 250, while b has a
    // timestamp of its own. A single argument such as 'b' arrives just like a list of one.
    expect([heard.mock.calls, log.mock.calls]).toEqual([[['a', 1], ['b']], [['Invalid Click']]]);
    // Now 251 ms have passed since the accepted tap. The refused one did not restart the pause, or
    // this tap would be lost too.
    all.step(51);
    all.tap(a);
    expect(heard).toHaveBeenCalledTimes(3);
  });

  test('grows while it is pressed, from its first size, however often it was wired', () => {
    const button = put(new Picture(), 'a');
    // Mirrored, the picture reaches from 100 to 200, so the pointer at 150 hits it.
    Object.assign(button, { x: 200, scaleX: -1 });
    const heard = vi.fn();
    btnAddClick(button, null, heard);
    all.stage.pointer('down', 150, 20);
    expect([button.scaleX, button.scaleY]).toEqual([-1.1, 1.1]);
    // Wired again in mid-press, when the scale is -1.1. The size kept from the first wiring must
    // survive, or letting go would leave the button enlarged.
    btnAddClick(button, null, heard);
    all.stage.pointer('up', 150, 20);
    expect([button.scaleX, button.scaleY]).toEqual([-1, 1]);
    btnAddClick(button, null, heard);
    all.tap(button);
    // Arguments that were left out arrive as none at all, not as one undefined.
    expect(heard.mock.calls).toEqual([[]]);
  });

  test('that closes its view does so at once, beside all that listens to it', () => {
    const btn_close = put(new Button(), 'close');
    const view = { btn_close, close: vi.fn() };
    const other = vi.fn();
    btn_close.on('click', other, other);
    btnAddClick(btn_close, view, view.close);
    // The listener is kept per callback, so wiring the same method again replaces its arguments
    // and adds no second call.
    btnAddClick(btn_close, view, view.close, ['x']);
    all.tap(btn_close);
    all.tap(btn_close);
    // No time passes between the two taps and both count: the owner's btn_close skips the pause,
    // and the other listener stays.
    expect([view.close, other].map((heard) => heard.mock.calls.length)).toEqual([2, 2]);
    expect(view.close.mock.lastCall).toEqual(['x']);
  });

  test('carries its text on the label of the page, or on its own', () => {
    const [picture, button] = [put(new Picture(), 'a'), put(new Button(), 'b')];
    const label = put(new Label(), 'lab_text', 0, picture);
    for (const node of [picture, button]) btnAddClickWithName(node, null, vi.fn(), '前往');
    expect([label.text, button.label]).toEqual(['前往', '前往']);
  });

  test('lets go of its place when told to', () => {
    const button = put(new Button(), 'a');
    Object.assign(button, { right: 0, centerY: 0 });
    btnAddClick(button, null, vi.fn(), null, true);
    // Only the layout rules are cleared. The x of 540, where right: 0 had put a button 100 wide,
    // remains.
    expect([button.right, button.centerY, button.x]).toEqual([null, null, 540]);
  });
});

describe('a row of tabs', () => {
  function row(count: number) {
    const node = put(new Node(), 'row');
    // Anchored in the middle, a button keeps its place when the last tab is mirrored.
    const tabs = Array.from({ length: count }, (_, index) => ({
      label: put(new Label(), `lab${index + 1}`, 0, node),
      button: Object.assign(put(new Button(), `btn${index + 1}`, 100, node), { x: index * 100, anchorX: 0.5 }),
    }));
    return { node, tabs };
  }

  test('marks the tapped tab and tells its place; the ends differ from the middle', () => {
    const { node, tabs } = row(3);
    const heard = vi.fn();
    SetGameTab(node, 'lab', 'btn', ['甲', '乙', '丙'], heard, heard);
    all.tap(tabs[1]!.button);
    all.tap(tabs[2]!.button);
    expect(heard.mock.calls).toEqual([[1], [2]]);
    expect(tabs.map(({ label }) => [label.text, label.color])).toEqual([
      ['甲', UISkin.UNSELECT_COLOR[0]],
      ['乙', UISkin.UNSELECT_COLOR[0]],
      ['丙', UISkin.SELECT_COLOR[0]],
    ]);
    // End tabs use skins 0 and 1, middle ones 2 and 3, the higher of each pair when selected. The
    // last is the first one's shape mirrored, hence 1 with a scale of -1.
    expect(tabs.map(({ button }) => [UISkin.TAB_SKIN.indexOf(button.skin as never), button.scaleX])).toEqual([
      [0, 1],
      [2, 1],
      [1, -1],
    ]);
  });

  test('closes up where tabs are hidden', () => {
    const { node, tabs } = row(3);
    const heard = vi.fn();
    // The mask takes effect with the first tap, when the row is marked; wiring alone hides
    // nothing.
    SetGameTab(node, 'lab', 'btn', [], heard, heard, [true, false, true]);
    all.tap(tabs[2]!.button);
    expect(tabs.map(({ label, button }) => [label.visible, button.visible])).toEqual([
      [true, true],
      [false, false],
      [true, true],
    ]);
    // Two tabs of 100 start at -200 / 2 = -100. Each button's x is the start plus its width, so 0
    // and 100; each label's is that less 50 plus 8, so -42 and 58.
    expect([tabs[0]!, tabs[2]!].map(({ label, button }) => [button.x, label.x])).toEqual([
      [0, -42],
      [100, 58],
    ]);
    expect(UISkin.TAB_SKIN.indexOf(tabs[0]!.button.skin as never)).toBe(0);
  });

  test('of camps shows the frame of one', () => {
    const tabs = [0, 1, 2].map((index) => Object.assign(put(new Button(), `camp${index}`), { x: index * 100 }));
    const frames = tabs.map((tab) => put(new Picture(), 'img_select', 10, tab));
    const heard = vi.fn();
    SetCampTab(tabs, heard, heard);
    all.tap(tabs[1]!);
    expect([frames.map((frame) => frame.visible), heard.mock.calls]).toEqual([[false, true, false], [[1]]]);
  });
});

// The box needs 10. A claimed id counts as opened even with a progress of 5, and exactly 10 is
// ready.
test.each([
  ['opened', 5, [7], 'look', 2],
  ['ready', 10, [], 'claim', 1],
  ['closed', 9, [], 'look', 0],
] as const)('a box that is %s', (_, progress, claimed, answer, skin) => {
  const box = put(new Picture(), 'box');
  const effect = Object.assign(put(new Node(), 'effect'), { ani1: { play: vi.fn(), stop: vi.fn() } });
  // The effect lies over the box and would otherwise catch the tap meant for it.
  effect.mouseEnabled = false;
  const calls = { look: vi.fn(), claim: vi.fn() };
  const row = { id: 7 };
  // Each box is first drawn with a progress of 10. The closed case thereby shows that a later call
  // takes back the glow, the alpha and the claim on tap.
  for (const value of [10, progress])
    flushGameBox([box], [effect], claimed, [row], 0, value, 10, calls, [calls.look, calls.claim]);
  all.tap(box);
  all.tap(box);
  const ready = answer === 'claim';
  expect([UISkin.BOX_SKIN.indexOf(box.skin as never), box.alpha, effect.visible]).toEqual([skin, ready ? 0 : 1, ready]);
  // Both taps count, as boxes have no pause between taps. Claiming gets the row and its index,
  // looking only the row.
  expect(calls[answer].mock.calls).toEqual([ready ? [row, 0] : [row], ready ? [row, 0] : [row]]);
  expect(calls[ready ? 'look' : 'claim']).not.toHaveBeenCalled();
});

// 12 stars share the picture of 10 and show 12 - 10 = 2 on the label, which stays hidden up to 10.
test.each([
  [0, '', ''],
  [10, UISkin.STAR_NUM[10], ''],
  [12, UISkin.STAR_NUM[10], '2'],
])('%i stars', (stars, skin, more) => {
  const image = put(new Picture(), 'img_star');
  const label = put(new Label(), 'lab_starnum', 0, image);
  getStarShow(image, stars);
  expect([image.skin, label.visible ? label.text : '']).toEqual([skin, more]);
});

// A platform level of 0 or -1 means none is lent, so the hero's own level is used under whichever
// name it has. A lent 200 wins over the own 35.
test.each([
  [{ platformLv: -1, level: 35 }, undefined, '35', UISkin.HERO_LEVEL_NORMAL],
  [{ platformLv: 0, lvl: 3 }, { str: '级', after: true }, '3级', UISkin.HERO_LEVEL_NORMAL],
  [{ platformLv: 200, level: 35 }, { str: 'Lv.' }, 'Lv.200', UISkin.HERO_LEVEL_PLATFORM],
])('the level of %o', (hero, affix, text, color) => {
  const label = new Label();
  setLabHeroLevel(label, hero, affix);
  expect([label.text, label.color]).toEqual([text, color]);
});

test('colours by stars', () => {
  // The index is 1 plus the number of limits 3, 4, 5, 6 and 10 that are reached: 9 stars reach
  // four and give 5.
  expect([1, 2, 3, 4, 5, 6, 9, 10, 15].map(getRoleColorIndex)).toEqual([1, 1, 2, 3, 4, 5, 5, 6, 6]);
});

test('heads and frames', () => {
  openTables({ [Res.Json.JSON_head]: [{ id: 5, icon: 'own' }], [Res.Json.JSON_headframe]: [{ id: 6, icon: 'frame' }] });
  ServiceHub.player = { info: Object.assign(new PlayerProfile(), { head: { imgID: 5, frameID: 6 } }) };
  const [head, frame] = [new Picture(), new Picture()];
  const shown = () => [head.skin, frame.skin];
  getHeadByPlayerInfo(head, frame);
  expect(shown()).toEqual(['own', 'frame']);
  getHeadByPlayerInfo(head, frame, { head: 1, headFrame: 1 });
  // Neither table has a row with id 1, so both pictures fall back to the defaults.
  expect(shown()).toEqual(['tx/21302.png', 'txkuang/txkuang.png']);
  getHeadImg(head);
  // Without a frame to fill, only the head changes, and the frame keeps what the call before left.
  expect(shown()).toEqual(['own', 'txkuang/txkuang.png']);
});

test('attributes are plain or in hundredths', () => {
  openTables({ [Res.CONFIG.ATTRIBUTE]: { 101: { percentParameter: 1 }, 121: { percentParameter: 100 } } });
  vi.spyOn(console, 'warn').mockReturnValue();
  const label = new Label();
  // 1250 is shown as it is with a percentParameter of 1, otherwise as 1250 / 100 = 12.5%. Id 9 has
  // no row, so the label keeps its last text.
  expect([101, 121, 9].map((id) => getPropertyNumShow(label, 1250, id, '+'))).toEqual(['+1250', '+12.5%', undefined]);
  expect(label.text).toBe('+12.5%');
});

test('a view is found on the stage or one level below, a holder before what it holds', () => {
  const layer = put(new Node(), 'layer');
  const inner = put(new Node(), 'MailLayer', 0, layer);
  put(new Node(), 'BagLayer', 0, inner);
  // BagLayer lies two levels below the stage's own children and is out of reach.
  expect([layerIsInStage('MailLayer'), layerIsInStage('BagLayer')]).toEqual([inner, undefined]);
  layer.name = 'MailLayer';
  expect(layerIsInStage('MailLayer')).toBe(layer);
});

test('motion without end goes on until its tweens are cleared', () => {
  const [light, image] = [put(new Node(), 'light'), put(new Node(), 'image')];
  lightTurn(light, 1000);
  scaleImg(image);
  expect(image.scaleX).toBe(1.1);
  all.step(250);
  expect(image.scaleX).toBeCloseTo(0.9);
  all.step(2250);
  // At 180 degrees per 1000 ms, 2500 ms make about 450.
  expect(light.rotation).toBeGreaterThan(400);
  light.destroy();
  image.destroy();
  all.step(1000);
  // Another second would have added 180 degrees, so destroying the node must have ended its
  // tweens.
  expect(light.rotation).toBeLessThan(460);
});

test('the middle of the stage, on whole points', () => {
  const node = Object.assign(put(new Node(), 'a', 101), { anchorX: 0.5 });
  setUICenter(node);
  // The stage is 640 wide: (640 - 101) >> 1 is 269, and the pivot of half the width adds 50.5. The
  // sum of 319.5 is rounded to 320.
  expect([node.x, node.y]).toEqual([Math.round(269 + 50.5), 548]);
});
