/*
 * Checks what a cell shows for many kinds of records, and what a tap on it does. Small tables are
 * opened before each test, a page with one cell goes on a test stage, and after setData the
 * visible children are read back by their names. The last tests are about order: records that
 * arrive before the cell wakes, and a tap action that outlives the call that set it.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { StarCostType } from '../../../../protocol/enums/hero';
import { RewardType } from '../../../../protocol/enums/reward';
import { openTables } from '../../../core/cfg/testTables';
import { GameEvent } from '../../../core/events/GameEvent';
import { SystemEvents } from '../../../core/events/SystemEvents';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { Res } from '../../../core/res/Res';
import type { Node } from '../../../engine/nodes/node';
import { Picture } from '../../../engine/nodes/picture';
import { Page } from '../../../engine/pages/page';
import { startTestStage, type TestStage } from '../../../engine/recorder/testStage';
import { Label } from '../../../engine/text/label';
import { ItemMgr } from '../../../ui/item/ItemMgr';
import { itemGrid } from '../../../ui/parts/goods/itemCell';
import { UISkin } from '../../../ui/tables/UISkin';
import { ItemGridCtrl } from './ItemGridCtrl';
import type { ItemRecord } from './itemRenders';

const { TYPE_DIAMOND, TYPE_GOLD, TYPE_ITEM, TYPE_HERO, TYPE_EQUIP, TYPE_碎片 } = RewardType;

class CellPage extends Page('view/test/cell', {}, itemGrid({ named: 'paper' })) {}
let all: TestStage;
let warn: ReturnType<typeof vi.spyOn>;

beforeEach(() => {
  // The values differ on purpose where a mix-up could hide: the hero has quality 1 here but must
  // show tier 5 by its nine stars, and the shard has type 2 but must show camp 3 by its power.
  openTables({
    [Res.CONFIG.CURRENCY]: {
      1: { id: 1, type: TYPE_DIAMOND, name: '仙玉', icon: 'gem.png', quality: 5 },
      2: { id: 2, type: TYPE_GOLD, name: '灵石', icon: 'gold.png', quality: 3 },
    },
    [Res.CONFIG.ITEM]: { 101: { id: 101, name: '玉', icon: 'jade.png', quality: 2 } },
    [Res.CONFIG.EQUIP]: { 7: { id: 7, name: '剑', icon: 'sword.png', quality: 1, star: 2 } },
    [Res.CONFIG.HERO_DATA]: { 9: { id: 9, name: '哪吒', icon: 'hero.png', quality: 1, power: 5, startcs: 4 } },
    [Res.CONFIG.HERO_DEBRIS]: {
      5: { id: 5, name: '碎', icon: 'shard.png', quality: 3, star: 6, power: 3, type: 2 },
    },
    [Res.CONFIG.SKILL_GROUP]: { 3: { id: 3, name: '雷', icon: 'thunder.png', condition: 3 } },
  });
  all = startTestStage();
  // Keeps the console quiet and lets a test prove that no warning came, such as the one of
  // parseData for a record without an id.
  warn = vi.spyOn(console, 'warn').mockReturnValue();
  new ItemMgr();
  ServiceHub.player = { info: { getHeroInFormat: (code: string) => code === 'mine' || undefined } } as never;
});

/**
 * The type is set before the cell joins the stage, and the step lets the script bind its children
 * and start. This matters for the red mark, which onStart hides: a record that is set afterwards
 * can show it.
 */
function newCell(type = ''): ItemGridCtrl {
  const cell = new CellPage().img_bg.script(ItemGridCtrl)!;
  cell.type = type;
  all.stage.addChild(cell.owner.parent!);
  all.step(20);
  return cell;
}

/** What can be seen on a cell: texts, pictures and marks by their names. */
function seen({ owner }: ItemGridCtrl): Record<string, unknown> {
  const value = (node: Node) => (node instanceof Label ? node.text : node instanceof Picture ? node.skin : true);
  // Hidden children are left out, so a name that is missing here means "not shown", whether the
  // child is hidden or not there at all.
  return Object.fromEntries(owner.children.filter(({ visible }) => visible).map((node) => [node.name, value(node)]));
}

const camp = (power: 3 | 5) => UISkin.CAMP_TYPE[power];
const tier = (index: number) => ({ img_frame: UISkin.COLOR_FRAME[index], img_circle: UISkin.COLOR_CIRCLE[index] });
const stars = (count: number) => UISkin.STAR_NUM[count];

// An expected undefined means that the child must not be seen. The count 123456 is shortened to 12
// units of ten thousand. A count of 0 is still shown, since parseData falls back only on null or
// undefined. Ten stars change to the other star picture without a number; twelve show the 2 beyond
// ten.
test.each<[string, ItemRecord, Record<string, unknown>]>([
  ['a currency', { type: TYPE_GOLD, num: 123_456 }, { img_icon: 'gold.png', lab_num: '12万', lab_name: '灵石' }],
  ['a large diamond', { type: TYPE_DIAMOND, id: -1, num: 1, biggold: 1 }, { img_icon: 'tongyong/yuanbaobig.png' }],
  ['no large gold', { type: TYPE_GOLD, id: -1, num: 1, biggold: 1 }, { img_icon: 'gold.png' }],
  ['an item by its other names', { type: TYPE_ITEM, dataId: 101, count: 3 }, { lab_num: '3', ...tier(2) }],
  ['none of an item', { type: TYPE_ITEM, id: 101, num: 0 }, { lab_num: '0' }],
  ['equipment', { type: TYPE_EQUIP, id: 7, lv: 4 }, { lab_num: undefined, img_star: stars(2), lab_lv: '4' }],
  [
    'a hero, whose stars tell the quality',
    { type: TYPE_HERO, id: 9, star: 9, level: 60, code: 'mine', redTip: true },
    {
      ...tier(5),
      img_star: stars(9),
      lab_lv: '60',
      img_camp: camp(5),
      img_red: expect.any(String),
      img_starex: undefined,
    },
  ],
  [
    'ten stars',
    { type: TYPE_HERO, id: 9, star: 10 },
    { img_star: undefined, img_starex: stars(10), lab_starnum: undefined },
  ],
  ['twelve stars', { type: TYPE_HERO, id: 9, star: 12 }, { lab_starnum: '2', img_battle: undefined }],
  ['a shard', { type: TYPE_碎片, id: 5, num: 30 }, { img_patch: expect.any(String), img_camp: camp(3), lab_num: '30' }],
  ['a kind without a table', { type: 77, id: 1, name: '谜', icon: 'x.png' }, { lab_name: '谜', img_icon: 'x.png' }],
])('%s', (_name, record, expected) => {
  const cell = newCell();
  cell.setData(record);
  // The undefined ones are taken out first, as toMatchObject would ask for a key that holds
  // undefined; the loop below checks them.
  expect(seen(cell)).toMatchObject(
    Object.fromEntries(Object.entries(expected).filter(([, value]) => value !== undefined)),
  );
  for (const [name, value] of Object.entries(expected))
    if (value === undefined) expect(seen(cell)[name]).toBeUndefined();
  expect(warn).not.toHaveBeenCalled();
});

// The skill's condition is 3, so stage 2 makes it gray and stage 3 does not. A lock in the record
// goes before that comparison.
test.each([
  ['its hero is too low', { hero: { stage: 2 } }, true],
  ['its hero is high enough', { hero: { stage: 3 } }, false],
  ['somebody knows better', { hero: { stage: 2 }, lock: false }, false],
  ['a function tells', { isLock: () => true }, true],
])('a skill is gray or not: %s', (_name, record, gray) => {
  const cell = newCell('skill');
  // The record has a type of its own, "passive", but that of the cell goes first and picks the
  // render for skills.
  cell.setData({ id: 3, type: 'passive', lvl: 2, ...record });
  expect([cell.imgIcon!.gray, cell.imgIcon!.skin, seen(cell).lab_num]).toEqual([gray, 'thunder.png', '2']);
});

// The record's id 1 is not that of the shard: camp 3 and star 6 are what agree with shard 5.
test('what a star-up takes shows as the shard of its camp', () => {
  const cell = newCell('cost');
  cell.setData({ id: 1, conditionType: StarCostType.CAMP_HERO, raceId: 3, starLv: 6, num: 2 });
  expect(seen(cell)).toMatchObject({ img_icon: 'shard.png', img_camp: camp(3), img_star: stars(6), lab_num: '2' });
});

test('a cell that is filled before it wakes shows the last record once; rows of tables stay as they are', () => {
  const cell = new CellPage().img_bg.script(ItemGridCtrl)!;
  // Items have no render of their own in renderMap, so each drawing asks for the default one, and
  // these calls count the drawings.
  const render = vi.spyOn(ItemGridCtrl.prototype, 'getDefaultRender');
  cell.setData({ type: TYPE_ITEM, id: 1 });
  // Frozen, so that a write to the row itself would throw: parseData has to fill in num and lvl on
  // a copy.
  const row = Object.freeze({ type: TYPE_ITEM, id: 101, count: 5 });
  cell.setData(row);
  all.stage.addChild(cell.owner.parent!);
  all.step(20);
  expect([seen(cell).lab_num, render.mock.calls.length, row]).toEqual(['5', 1, { type: TYPE_ITEM, id: 101, count: 5 }]);
  render.mockRestore();
});

test('a tap does what the last call with a place told', () => {
  const cell = newCell();
  const opened: unknown[] = [];
  SystemEvents.on(GameEvent.SHOW_ITEM_INFO, opened, (record) => opened.push(record.id));
  const record = { type: TYPE_ITEM, id: 101 };
  const tapAfter = (...args: [place?: string | number, action?: () => void]) => {
    cell.setData(record, ...args);
    all.tap(cell.owner);
  };
  // Four taps, three entries: the string becomes the action, the call without a place keeps it,
  // the number 3 alone clears it, and the last call brings its own.
  tapAfter('showInfo');
  tapAfter();
  tapAfter(3);
  tapAfter(3, () => opened.push('own'));
  expect(opened).toEqual([101, 101, 'own']);
});

// The first record is set before the cell is on the stage, the second right after it joins.
// Whatever was held back for the start must not overwrite the newer one when the frames run.
test('a record that waits for the start does not come back over a newer one', () => {
  const page = new CellPage();
  const ctrl = page.scriptBelow(ItemGridCtrl)!;
  ctrl.setData({ type: TYPE_ITEM, id: 101 }, 0);
  all.stage.addChild(page);
  ctrl.setData({ type: TYPE_EQUIP, id: 7 }, 0);
  all.step(100);
  expect(ctrl.data).toMatchObject({ id: 7 });
});
