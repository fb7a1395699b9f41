/*
 * Checks what a cell shows for rewards of different types. A few table rows and a hero service are
 * set up before each test; `show` builds a new cell, lets `displayComponents` fill it and reports
 * the returned row, the texts, the frame and the visible marks. The table of cases compares just
 * the fields that a case names. Two further tests cover digit clips with a frozen reward and the
 * tap on a cell.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { RewardType } from '../../../protocol/enums/reward';
import { openTables } from '../../core/cfg/testTables';
import { ServiceHub } from '../../core/hub/ServiceHub';
import type { RewardLike } from '../../core/hub/services';
import { Res } from '../../core/res/Res';
import type { Picture } from '../../engine/nodes/picture';
import { Page } from '../../engine/pages/page';
import { DigitClip } from '../../engine/text/digitClip';
import type { Label } from '../../engine/text/label';
import { itemGrid } from '../parts/goods/itemCell';
import { UISkin } from '../tables/UISkin';
import { startTestViews, type TestViews } from '../view/testView';
import { displayComponents } from './displayComponents';

const { TYPE_DIAMOND, TYPE_GOLD, TYPE_ITEM, TYPE_HERO, TYPE_碎片, TYPE_头像, TYPE_宝石 } = RewardType;

class CellPage extends Page('view/test/reward', {}, itemGrid({ named: 'paper', scripts: [] })) {}

let views: TestViews;

beforeEach(() => {
  views = startTestViews();
  openTables({
    [Res.CONFIG.CURRENCY]: {
      1: { id: 1, type: TYPE_DIAMOND, name: '仙玉', icon: 'gem.png', quality: 5 },
      2: { id: 2, type: TYPE_GOLD, name: '灵石', icon: 'gold.png', quality: 3 },
    },
    [Res.CONFIG.ITEM]: { 101: { id: 101, name: '玉', icon: 'jade.png', quality: 2 } },
    [Res.CONFIG.HERO_DATA]: { 9: { id: 9, name: '幼年哪吒', icon: '-1', quality: 1, startcs: 4 } },
    [Res.CONFIG.HERO_DEBRIS]: { 5: { id: 5, name: '碎', icon: 'shard.png', quality: 3, star: 6, power: 3 } },
    [Res.Json.JSON_head]: [{ id: 7, name: '头', icon: 'head.png' }],
  });
  // Answers for any id with a name and picture that differ from those in the hero table, so a case
  // can tell which of the two was used.
  ServiceHub.hero = { getHeroCollectCfgByHeroId: () => ({ name: '哪吒', icon: 'hero.png', power: 5 }) } as never;
});

function show(reward: RewardLike | undefined, name = 'img_bg') {
  const cell = new CellPage().img_bg;
  // The name decides whether the icon's parent counts as a cell; under another one neither frame
  // nor marks would be looked up.
  cell.name = name;
  const [icon, label, count] = [
    cell.find<Picture>('img_icon')!,
    cell.find<Label>('lab_name')!,
    cell.find<Label>('lab_num')!,
  ];
  // If this text is still there afterwards, the count was never written.
  count.text = 'old';
  const row = displayComponents(icon, label, count, {}, reward, true);
  const marks = ['img_star', 'img_starex', 'lab_starnum', 'img_camp', 'img_patch', 'img_battle', 'lab_lv'];
  return {
    row,
    cell,
    icon: icon.skin,
    name: label.text,
    count: count.visible ? count.text : null,
    frame: cell.find<Picture>('img_frame')!.skin,
    marks: marks.filter((mark) => cell.find(mark)!.visible),
  };
}

// A count of null means hidden, an empty one visible without text: a single item hides its count,
// a single gold empties it. The first hero gets 4 stars from his row's `startcs`, and his number 0
// is shown because only a 1 is left out.
test.each<[string, RewardLike, object]>([
  ['much gold', { type: TYPE_GOLD, num: 500 }, { icon: 'gold.png', name: '灵石', count: '500' }],
  ['a single gold', { type: TYPE_GOLD, num: 1 }, { count: '' }],
  ['a single item', { type: TYPE_ITEM, dataId: 101, count: 1 }, { icon: 'jade.png', count: null, marks: [] }],
  ['several items', { type: TYPE_ITEM, id: 101, number: 2 }, { count: '2', frame: UISkin.COLOR_FRAME[2] }],
  [
    'a hero as he will be known',
    { type: TYPE_HERO, id: 9, num: 0, lv: 3, battle: true },
    {
      name: '哪吒',
      icon: 'hero.png',
      count: '0',
      frame: UISkin.COLOR_FRAME[3],
      marks: ['img_star', 'img_camp', 'img_battle', 'lab_lv'],
    },
  ],
  ['ten stars', { type: TYPE_HERO, id: 9, star: 10 }, { marks: ['img_starex', 'img_camp'] }],
  ['twelve stars', { type: TYPE_HERO, id: 9, star: 12 }, { marks: ['img_starex', 'lab_starnum', 'img_camp'] }],
  ['a shard', { type: TYPE_碎片, id: 5, num: 1 }, { count: null, marks: ['img_star', 'img_camp', 'img_patch'] }],
  ['a head', { type: TYPE_头像, id: 7, num: 1 }, { name: '头', count: '', icon: 'head.png' }],
  ['a kind that nobody shows', { type: TYPE_宝石, id: 1, num: 5 }, { row: undefined, icon: '', count: 'old' }],
  ['an unknown item', { type: TYPE_ITEM, id: 1, num: 5 }, { row: undefined, icon: '', count: 'old' }],
])('%s', (_name, reward, expected) => {
  vi.spyOn(console, 'warn').mockReturnValue();
  expect(show(reward)).toMatchObject(expected);
});

test('digits show a single coin, too, and a row of a table is not written to', () => {
  const count = new DigitClip();
  // Setting `id` or `num` on the frozen object would throw, so the test passes only if the work is
  // done on another object.
  const reward = Object.freeze({ type: TYPE_GOLD, count: 1 });
  displayComponents(null, null, count, null, reward);
  expect([count.value, reward]).toEqual(['1', { type: TYPE_GOLD, count: 1 }]);
});

test('a tap anywhere on the cell opens the details', () => {
  const { stage, tap } = views;
  const opened: unknown[] = [];
  // Records the names of the views that are asked for instead of opening them.
  ServiceHub.ui = { showView: (name: string) => opened.push(name) } as never;
  const { cell } = show({ type: TYPE_HERO, id: 9 });
  stage.addChild(cell);
  tap(cell);
  expect(opened).toEqual(['RoleShowInfoLayer']);
});
