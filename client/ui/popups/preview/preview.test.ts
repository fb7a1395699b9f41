/*
 * Tests the pack window and the lineup on test views with small tables. Packs, choices and a
 * recorded `showView` are set up anew before a test runs; the tests then open a layer and read its
 * arrays, visibility, width or calls.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { RewardType } from '../../../../protocol/enums/reward';
import { openTables } from '../../../core/cfg/testTables';
import { ZXLBInfoType } from '../../../core/enums/popups';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { Res } from '../../../core/res/Res';
import { startTestViews, type TestViews } from '../../view/testView';
import { ZRPreviewLayer } from './ZRPreviewLayer';
import { ZXLBInfoLayer } from './ZXLBInfoLayer';

const { TYPE_ITEM, TYPE_GOLD } = RewardType;
const showView = vi.fn();
let views: TestViews;

const pack = (id: number, optionalgid: number) => ({
  id,
  name: '匣',
  icon: 'a.png',
  quality: 3,
  typedes: '自选',
  optionalgid,
});
/**
 * Name and count follow from the id: row 4 becomes 物4 with a count of 40.
 */
const choice = (id: number, optionalgroup: number, branchgroup: number) => ({
  id,
  optionalgroup,
  branchgroup,
  pagename: `页${branchgroup}`,
  itemname: `物${id}`,
  itemValue: { type: TYPE_GOLD, id: -1, count: id * 10 },
});

beforeEach(() => {
  vi.clearAllMocks();
  views = startTestViews();
  // Pack 1 has two pages, with page 5 ahead of 4 and row 4 coming back to page 5. Pack 2 has one
  // page, and pack 3 has no choices.
  openTables({
    [Res.CONFIG.ITEM]: { 1: pack(1, 1), 2: pack(2, 2), 3: pack(3, 3) },
    [Res.CONFIG.CURRENCY]: { 2: { id: 2, type: TYPE_GOLD, name: '灵石', icon: 'gold.png', quality: 3 } },
    [Res.Json.JSON_OptionalDate]: [choice(1, 1, 5), choice(2, 2, 8), choice(3, 1, 4), choice(4, 1, 5)],
  });
  ServiceHub.ui = { showView } as never;
  vi.spyOn(console, 'warn').mockReturnValue();
});

test('a pack with several pages has tabs, and its button leads to the choice', () => {
  const given = { type: TYPE_ITEM, id: 1, num: 2 };
  const layer = views.open(ZXLBInfoLayer, [ZXLBInfoType.BAG, given]);
  const shown = () => layer.list_array.array!.map(({ dataId }) => dataId);
  // The tabs must keep the order of the table, 5 before 4. The record of choices cannot tell it,
  // since integer keys run upwards.
  expect([layer.list_type.cells.map(({ lab_tab }) => lab_tab.text), shown()]).toEqual([
    ['页5', '页4'],
    [1, 4],
  ]);
  views.tap(layer.list_type.cell(1)!.img_tab);
  expect(shown()).toEqual([3]);
  views.tap(layer.btn_use);
  const entry = (dataId: number) => ({ type: TYPE_GOLD, id: -1, num: dataId * 10, name: `物${dataId}`, dataId });
  const pages = [
    { id: 5, name: '页5' },
    { id: 4, name: '页4' },
  ];
  // The pack must arrive as it was given, beside the choices and pages the layer has read.
  expect(showView.mock.calls).toEqual([
    ['ZXLBSelectLayer', [{ 5: [entry(1), entry(4)], 4: [entry(3)] }, pages, given]],
  ]);
});

test.each([
  ['one page', 2, [false, true]],
  ['no choices', 3, [false, false]],
])('a pack with %s', (_, id, shown) => {
  const layer = views.open(ZXLBInfoLayer, [ZXLBInfoType.SHOW, { type: TYPE_ITEM, id, num: 1 }]);
  // The pairs above stand for tabs and sheet; the button stays hidden in both cases, because the
  // pack is merely shown.
  expect([layer.list_type.visible, layer.img_select.visible, layer.btn_use.visible]).toEqual([...shown, false]);
});

// Three cells of 80 fall short of the page's 480, six fill it, and eight must not widen it.
test.each([
  [3, 240],
  [6, 480],
  [8, 480],
])('a lineup of %i heroes is %i wide', (heroes, width) => {
  // No table here has a row 9; only the number of heroes matters for the width.
  const fighters = Array.from({ length: heroes }, () => ({ id: 9 }));
  expect(views.open(ZRPreviewLayer, [fighters]).list_array.width).toBe(width);
});
