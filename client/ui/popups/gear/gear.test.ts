/*
 * Checks both popups against small made-up tables, a test net and a stub in place of the view
 * service. Each test opens a view, taps its buttons, and looks at the labels, the requests sent
 * and the dialog on top. Answers are given by hand, which lets a test look at the moment between
 * request and answer.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import {
  HeroEquipChangeRequest,
  HeroEquipChangeResponse,
  SoulChangeRequest,
  SoulResolveRequest,
  SoulResolveResponse,
} from '../../../../protocol/messages';
import { openTables } from '../../../core/cfg/testTables';
import { EquipInfoType, HunYuInfoType } from '../../../core/enums/popups';
import { layerIsInStage } from '../../../core/general/layerIsInStage';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { Res } from '../../../core/res/Res';
import { dialogs } from '../../../engine/dialogs/dialogs';
import { UISkin } from '../../tables/UISkin';
import { startTestViews, type TestViews } from '../../view/testView';
import { startTestNet } from '../testNet';
import { EquipInfoLayer } from './EquipInfoLayer';
import { HunYuInfoLayer } from './HunYuInfoLayer';

/**
 * Index 0 is idle and 1 is active, the same order in which the view picks its colour.
 */
const [IDLE, ACTIVE] = UISkin.ACTIVATION_COLOR;
const look = { name: '物', icon: 'a.png', quality: 3, describe: '', star: 1, trait: '-1' };
const bonus = (type: number) => ({ type, count: 100 });
/**
 * Wears three of the four pieces of set 5, with 0 for the empty place. Pieces 12 and 13 need no
 * row, since the count compares ids only.
 */
const hero = { base: { code: 'h1' }, equips: [11, 12, 13, 0] } as never;
const showView = vi.fn();
let views: TestViews;
let net: ReturnType<typeof startTestNet>;

beforeEach(() => {
  // `showView` is shared by all tests, so its recorded calls must be cleared before each one.
  vi.clearAllMocks();
  views = startTestViews();
  net = startTestNet();
  // Piece 11 belongs to set 5 with three bonuses, and piece 21 to none. Jades 1 and 2 differ in
  // `fineheave`, where -1 marks the refined one, and jade property 7 gives attribute 102 while 8
  // gives 121.
  openTables({
    [Res.CONFIG.EQUIP]: {
      11: { ...look, id: 11, position: 1, group: 5, attributeValue: [bonus(101), bonus(102), bonus(103)] },
      21: { ...look, id: 21, position: 2, group: -1, attributeValue: [bonus(101)] },
    },
    [Res.Json.JSON_EquipFetterData]: [
      { id: 5, name: '流云', equipid: [11, 12, 13, 14], attributeValue: [bonus(101), bonus(102), bonus(103)] },
    ],
    [Res.CONFIG.SOUL_DATA]: {
      1: { ...look, id: 1, fineheave: 0, resolveValue: [{ type: 5, id: 1003, count: 20 }] },
      2: { ...look, id: 2, fineheave: -1, resolveValue: [] },
    },
    [Res.Json.JSON_SoulAtt]: [
      { id: 7, attributeValue: [bonus(102)] },
      { id: 8, attributeValue: [bonus(121)] },
    ],
    [Res.CONFIG.ATTRIBUTE]: Object.fromEntries(
      [101, 102, 103, 121].map((id) => [id, { chineseName: `属性${id}`, icon: '-1', percentParameter: 1 }]),
    ),
  });
  ServiceHub.ui = { showView } as never;
});

test('a set counts the pieces that the hero wears, and nothing where nobody wears it', () => {
  // Gives the title of the set, then the colour of each bonus line in order.
  const shown = (...args: ConstructorParameters<typeof EquipInfoLayer>) => {
    const { lab_set, list_set } = views.open(EquipInfoLayer, ...args);
    return [lab_set.text, ...list_set.cells.map(({ lab_stage }) => lab_stage.color)];
  };
  // Three pieces reach the bonuses for 2 and 3, but not the one for 4.
  expect(shown([EquipInfoType.SLOT, 1, hero, 11])).toEqual(['流云（3/4）', ACTIVE, ACTIVE, IDLE]);
  expect(shown([EquipInfoType.BAG, { id: 11 }])).toEqual(['流云（0/4）', IDLE, IDLE, IDLE]);
});

test('equipment without a set, and equipment that no table knows', () => {
  const { img_set, btn_left } = views.open(EquipInfoLayer, [EquipInfoType.SHOW, { id: 21 }]);
  expect([img_set.visible, btn_left.visible]).toEqual([false, false]);
  // Keeps the lookup of the unknown id 99 from writing a warning into the test's output.
  vi.spyOn(console, 'warn').mockReturnValue();
  views.open(EquipInfoLayer, [EquipInfoType.SHOW, { id: 99 }]);
  expect(dialogs.open()).toEqual([]);
});

test('equipment is off when the server says so, and another piece is chosen in its own view', () => {
  const worn = () => views.open(EquipInfoLayer, [EquipInfoType.SLOT, 1, hero, 11]);
  const info = worn();
  views.tap(info.btn_left);
  expect(net.asked()).toEqual([HeroEquipChangeRequest.of({ code: 'h1', equippos: 1, equipid: 0 })]);
  // A result with a number stands for a refusal: the view must still be on top, and the same
  // button must work again.
  net.answer(HeroEquipChangeResponse, { result: { number: 5 } });
  expect(dialogs.top()).toBe(info);
  views.step(300);
  views.tap(info.btn_left);
  net.answer(HeroEquipChangeResponse);
  expect(dialogs.top()).toBeUndefined();
  views.tap(worn().btn_right);
  // The first 1 is the mode for changing, the second the slot; then come the hero and the worn id.
  // The view itself has closed.
  expect([showView.mock.calls, dialogs.top()]).toEqual([[['EquipSelectLayer', [1, 1, hero, 11]]], undefined]);
});

test('the plain attributes of a refined jade count twice', () => {
  // Property 7 gives 100 of a plain attribute and 8 gives 100 of one that is not doubled. So the
  // refined jade 2 shows 200 and 100, and jade 1 shows 100 twice.
  const values = (dataId: number) =>
    views
      .open(HunYuInfoLayer, [HunYuInfoType.SHOW, { code: 's', dataId, property: [7, 8], skill: [] } as never])
      .list_base.cells.map(({ lab_value }) => lab_value.text);
  expect([values(1), values(2)]).toEqual([
    ['100', '100'],
    ['200', '100'],
  ]);
});

test('a jade leaves its hero at once, and its end is confirmed first', () => {
  const jade = { code: 's1', dataId: 1, property: [8], skill: [] } as never;
  views.tap(views.open(HunYuInfoLayer, [HunYuInfoType.SLOT, jade, 1, { code: 'h1' }]).btn_unequip);
  // No answer was given, yet the view is gone: taking a jade off does not wait.
  expect([net.asked(), dialogs.top()]).toEqual([[SoulChangeRequest.of({ hero: 'h1', pos: 1 })], undefined]);

  const info = views.open(HunYuInfoLayer, [HunYuInfoType.BAG, jade]);
  // Hidden for different reasons: the first by the mode, the second because the jade has no
  // skills.
  expect([info.btn_unequip.visible, info.btn_skilllook.visible]).toEqual([false, false]);
  views.tap(info.btn_del);
  views.step(300);
  const board = layerIsInStage('PromptBoardLayer')!;
  // The 20 is the `count` in the jade's `resolveValue`. `asked` gives only what was sent since it
  // was last read, so the empty list proves that the tap alone resolves nothing.
  expect([board.html_desc.innerHTML.includes('20'), net.asked()]).toEqual([true, []]);
  views.tap(board.btn_ok);
  expect(net.asked()).toEqual([SoulResolveRequest.of({ code: 's1' })]);
  // Only this answer closes the view; the question is gone by then too, so no dialog is left.
  net.answer(SoulResolveResponse);
  expect(dialogs.top()).toBeUndefined();
});
