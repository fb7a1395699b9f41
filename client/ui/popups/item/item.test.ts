/*
 * Opens the item dialogs on small tables and follows the player's taps through them: where to get
 * a thing, what a pack holds, using one or several, and making heroes of shards. What the dialogs
 * ask of other parts is caught by mocks for the view service and by the net helper, whose answers
 * the tests give by hand. The items differ in the few fields that decide on buttons and paths, so
 * an id stands for a case throughout.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { ItemKind } from '../../../../protocol/enums/item';
import { RewardType } from '../../../../protocol/enums/reward';
import {
  ChipCompoundRequest,
  ChipCompoundResponse,
  ItemUseRequest,
  ItemUseResponse,
  PackageItemNumberResponse,
} from '../../../../protocol/messages';
import { openTables } from '../../../core/cfg/testTables';
import { GameEvent } from '../../../core/events/GameEvent';
import { SystemEvents } from '../../../core/events/SystemEvents';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { Res } from '../../../core/res/Res';
import { GameData } from '../../../core/state/GameData';
import { PlayerProfile } from '../../../core/state/PlayerProfile';
import { dialogs } from '../../../engine/dialogs/dialogs';
import { ItemMgr } from '../../item/ItemMgr';
import type { RewardLayer } from '../../reward/RewardLayer';
import { startTestViews, type TestViews } from '../../view/testView';
import { startTestNet } from '../testNet';
import { ItemInfoLayer } from './ItemInfoLayer';
import { ItemUseLayer } from './ItemUseLayer';
import { PublicInfoLayer } from './PublicInfoLayer';
import { TipGoLayer } from './TipGoLayer';

const { TYPE_ITEM, TYPE_GOLD, TYPE_碎片 } = RewardType;
/**
 * These mocks outlive a single test, so their calls are cleared before each one; otherwise the
 * exact lists of calls below would hold earlier ones too.
 */
const showView = vi.fn();
const floatTips = vi.fn();
const linkGo = vi.fn();
let views: TestViews;
let net: ReturnType<typeof startTestNet>;

/**
 * By default an item can't be used, has no level limit and leads nowhere; the cases override just
 * what they need.
 */
const row = (id: number, more: object = {}) => ({
  id,
  name: `物${id}`,
  icon: 'item.png',
  quality: 3,
  describe: '描述',
  typedes: '礼包',
  effect: '',
  type: 0,
  available: 0,
  lvLimit: 0,
  functionid: -1,
  uinumber: [-1],
  ...more,
});
/**
 * The added -1 is a way that must not be listed. With one name the other columns are longer than
 * the names, and what is left over goes unread.
 */
const way = (type: number, tid: number, names: string[], lvcondition: number[]) => ({
  type,
  tid,
  describe: '物',
  listname: [...names, '-1'],
  linktype: ['ShopLayer', 'TaskLayer', '-1'],
  Layernumb: [3, -1, -1],
  numb: [-1, -1, -1],
  numc: [-1, -1, -1],
  lvcondition,
});

beforeEach(() => {
  vi.clearAllMocks();
  views = startTestViews();
  net = startTestNet();
  // Item 1 has nothing to offer, 2 can be got, 3 can be used from level 20, 4 can be both used and
  // got, and 5 links to a view.
  openTables({
    [Res.CONFIG.ITEM]: {
      1: row(1),
      2: row(2),
      3: row(3, { available: 1, type: ItemKind.PACKAGE, packageid: 7, lvLimit: 20 }),
      4: row(4, { available: 1, type: ItemKind.PACKAGE, packageid: 7 }),
      5: row(5, { available: 1, type: ItemKind.LINK, functionid: 9, uinumber: [2, 1] }),
    },
    [Res.CONFIG.CURRENCY]: { 2: { id: 2, type: TYPE_GOLD, name: '灵石', icon: 'gold.png', quality: 3 } },
    [Res.CONFIG.HERO_DEBRIS]: { 8: { id: 8, name: '碎片', icon: 'shard.png', quality: 3, star: 5, power: 1 } },
    [Res.Json.JSON_PackAgeData]: [{ id: 7, itemValue: [{ type: TYPE_GOLD, id: -1, count: 500 }] }],
    [Res.Json.JSON_GetJump]: [
      way(TYPE_ITEM, 2, ['坊市', '日常任务'], [1, 30, 1]),
      way(TYPE_ITEM, 4, ['坊市'], [1, 1, 1]),
    ],
    [Res.Json.JSON_Function]: [{ id: 9, modular: 12, name: '坊市', view: 'ShopLayer', playerlv: 1, wordlv: 1 }],
  });
  // Level 19 is one short of the limit of item 3, and also below the 30 that the second way of
  // item 2 needs.
  ServiceHub.player = { info: Object.assign(new PlayerProfile(), { _level: 19 }) };
  ServiceHub.ui = { showView, floatTips, linkGo } as never;
  new ItemMgr();
});

test('the ways to a thing open at their level; its count comes from the server', () => {
  const tips = views.open(TipGoLayer, [{ type: TYPE_ITEM, id: 2, num: 5 }]);
  expect(tips.lab_num.text).toBe('拥有:5');
  net.answer(PackageItemNumberResponse, { item: { type: TYPE_ITEM, dataId: 2, number: 7 } });
  // The 5 passed at opening is there at once, and the answer replaces it with 7.
  expect(tips.lab_num.text).toBe('拥有:7');

  expect(tips.list_go.cells.map(({ lab_name, lab_limit }) => [lab_name.text, lab_limit.text])).toEqual([
    ['坊市', ''],
    ['日常任务', '30级解锁'],
  ]);
  const showMainUI = vi.fn();
  GameData.gameLayer = { showMainUI } as never;
  views.tap(tips.list_go.cell(1)!.btn_go);
  // A tap on the locked way must lead nowhere, so the main screen is not called until the open way
  // is tapped.
  expect(showMainUI).not.toHaveBeenCalled();
  views.tap(tips.list_go.cell(0)!.btn_go);
  expect(showMainUI).toHaveBeenCalledWith(true);
});

test('without a way there is nothing to see', () => {
  // Item 1 is in the item table but has no row in the jump table.
  views.open(TipGoLayer, [{ type: TYPE_ITEM, id: 1 }]);
  expect(dialogs.top()).toBeUndefined();
});

test('a pack shows what is in it, other things do not', () => {
  const contents = (id: number) => {
    const { box_content, list_reward, lab_level } = views.open(PublicInfoLayer, [TYPE_ITEM, id]);
    return [box_content.visible, list_reward.array!.length, lab_level.visible];
  };
  // Item 3 points to a package with one reward and has a level limit; item 2 has neither, so the
  // box and the level text are hidden.
  expect([contents(3), contents(2)]).toEqual([
    [true, 1, true],
    [false, 0, false],
  ]);
});

// Item 5 has no row in the jump table and shows the second button all the same, because it is a
// link that can be used.
test.each([
  ['neither used nor got anywhere', 1, [false, false]],
  ['got in the shop', 2, [false, true]],
  ['used', 3, [true, false]],
  ['used and got in the shop', 4, [true, true]],
  ['a way to a view', 5, [true, true]],
])('the buttons of something that is %s', (_, id, shown) => {
  const { btn_use, btn_source } = views.open(ItemInfoLayer, [TYPE_ITEM, id, 1]);
  expect([btn_use.visible, btn_source.visible]).toEqual(shown);
});

test('one is used at once, several in a chosen number, and none below the level', () => {
  const use = (id: number, num: number) => {
    const info = views.open(ItemInfoLayer, [TYPE_ITEM, id, num]);
    views.tap(info.btn_use);
    return info;
  };
  // The level is checked before the number, so five of item 3 give the tip and open no further
  // dialog.
  use(3, 5);
  expect([floatTips.mock.calls, net.asked(), showView.mock.calls]).toEqual([[['玩家等级达到20级可使用']], [], []]);
  use(4, 5);
  expect(showView.mock.calls).toEqual([['ItemUseLayer', [{ type: TYPE_ITEM, id: 4, num: 5 }]]]);
  // A single one asks the server directly, without the dialog for a number.
  const info = use(4, 1);
  expect(net.asked()).toEqual([ItemUseRequest.of({ dataId: 4, num: 1 })]);
  const refused = vi.fn();
  SystemEvents.on(GameEvent.RESP_ERROR, refused, refused);
  net.answer(ItemUseResponse, { result: { number: 5, params: [] } });
  // The refusal is reported as an event and the dialog is still on top; the plain answer after it
  // is what closes it.
  expect([dialogs.top(), refused.mock.calls.length]).toEqual([info, 1]);
  net.answer(ItemUseResponse);
  expect(dialogs.top()).toBeUndefined();
  use(5, 1);
  // The numbers of the row don't start with -1, so they reach the view unchanged.
  expect(linkGo).toHaveBeenCalledWith('ShopLayer', [2, 1]);
});

test('a number is chosen between one and what there is, 999 at most', () => {
  // A new dialog starts at its bound, so one tap on plus shows that 999 holds, and one on minus
  // gives 998 or, with a single item, stays at 1.
  const chosen = (num: number, button?: 'btn_add' | 'btn_minus') => {
    const layer = views.open(ItemUseLayer, [{ type: TYPE_ITEM, id: 4, num }]);
    if (button) views.tap(layer[button]);
    views.tap(layer.btn_ok);
    // Takes the shown number and what was really sent together. The lists expected below hold one
    // request at most, so requests of earlier calls are not among them.
    return [layer.lab_num.text, ...net.asked().map((request) => (request as ItemUseRequest).num)];
  };
  expect(chosen(1500, 'btn_add')).toEqual(['999', 999]);
  expect(chosen(1500, 'btn_minus')).toEqual(['998', 998]);
  expect(chosen(1, 'btn_minus')).toEqual(['1', 1]);
  // With none at hand the plus can't get past 0, and confirming sends no request, so the text
  // stands alone.
  expect(chosen(0, 'btn_add')).toEqual(['0']);
});

test('shards become heroes, which are shown', () => {
  // The heroes in the answer have no entry to be looked up here, and they must be listed even so.
  ServiceHub.hero = { getHeroCollectCfgByHeroId: () => undefined } as never;
  vi.spyOn(console, 'warn').mockReturnValue();
  const layer = views.open(ItemUseLayer, [{ type: TYPE_碎片, id: 8, num: 3 }]);
  views.tap(layer.btn_ok);
  expect(net.asked()).toEqual([ChipCompoundRequest.of({ dataId: 8, num: 3 })]);
  net.answer(ChipCompoundResponse, { heros: [{ dataId: 5 }, { dataId: 6 }, { dataId: 5 }] });
  const [reward, ...others] = dialogs.open() as RewardLayer[];
  // The hero that came twice is kept twice and in its place. No dialog is left beside the reward,
  // so the one for the number has closed.
  expect([reward!.list_array.array!.map(({ id }) => id), others]).toEqual([[5, 6, 5], []]);
});
