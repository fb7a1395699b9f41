/*
 * Runs ItemMgr as a script on a test stage, with a fake network that records requests and keeps
 * their reply handlers. A test starts the game by event, moves time on frame by frame, and plays
 * the server by handing a message to the kept handler. Counts are read back through
 * ServiceHub.item or from the table of owned items. That table is static and outlives a single
 * script, so tests that depend on its content set it themselves.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { CommandMessage, MessageClass } from '../../../protocol/codec';
import { RewardType } from '../../../protocol/enums/reward';
import { ItemChangeNotification, PackageResponse } from '../../../protocol/messages';
import { openTables } from '../../core/cfg/testTables';
import { GameEvent } from '../../core/events/GameEvent';
import { SystemEvents } from '../../core/events/SystemEvents';
import { ServiceHub } from '../../core/hub/ServiceHub';
import { Res } from '../../core/res/Res';
import { Node } from '../../engine/nodes/node';
import { startTestStage, type TestStage } from '../../engine/recorder/testStage';
import type { ResponseOptions } from '../../net/NetApi';
import { ItemMgr } from './ItemMgr';

const { TYPE_ITEM, TYPE_EQUIP, TYPE_碎片, TYPE_神器碎片 } = RewardType;

let all: TestStage;
let root: Node;
let sent: number[];
/**
 * Holds one handler per message class; a later one for the same class replaces the earlier.
 */
const listeners = new Map<unknown, ResponseOptions<never>>();
/**
 * Plays a message from the server, with the handler's own object as this. The class must have been
 * listened to before, or the lookup fails.
 */
const receive = <T extends CommandMessage>(of: MessageClass<T>, reply: Partial<T>) => {
  const { func, thisObj } = listeners.get(of)!;
  (func as (reply: unknown) => void).call(thisObj, reply);
};

beforeEach(() => {
  all = startTestStage();
  sent = [];
  const listenResponse = (of: unknown, options: ResponseOptions<never>) => listeners.set(of, options);
  ServiceHub.net = {
    listenResponse,
    rmListener: () => listeners.clear(),
    // Notes the package type asked for and keeps the reply handler, but doesn't answer; a test
    // does that with receive.
    sendMsg: (form: { type: number }, reply: unknown, options: ResponseOptions<never>) => {
      sent.push(form.type);
      listenResponse(reply, options);
    },
  } as never;
  ServiceHub.player = { info: { level: 20 } } as never;
  // At level 20 item 1 is just allowed, item 2 needs one level more, and item 3 has its mark
  // switched off.
  openTables({
    [Res.CONFIG.ITEM]: {
      1: { id: 1, showRed: 1, lvLimit: 20 },
      2: { id: 2, showRed: 1, lvLimit: 21 },
      3: { id: 3, showRed: 0, lvLimit: 1 },
    },
  });
  root = all.stage.addChild(new Node());
  root.addScript(ItemMgr);
});

const count = (type: number, id: number) => ServiceHub.item.getPackageItemNum(type, id);

test('each start asks for the packages frame by frame, and forgets what the last player had', () => {
  // Left over from an earlier player; the start must clear it before any answer comes.
  ItemMgr.tabItemNumber = { [TYPE_ITEM]: { 8: { type: TYPE_ITEM, dataId: 8, number: 1 } } };
  SystemEvents.event(GameEvent.GAME_START_LATER);
  expect([sent, count(TYPE_ITEM, 8)]).toEqual([[TYPE_EQUIP], 0]);
  // One frame brings exactly one more request, which shows that they are spread out and not sent
  // together.
  all.step(1000 / 60);
  expect(sent).toEqual([TYPE_EQUIP, TYPE_ITEM]);
  all.step(100);
  expect(sent).toEqual([TYPE_EQUIP, TYPE_ITEM, TYPE_碎片, TYPE_神器碎片]);
});

test('whoever leaves at once asks for nothing more', () => {
  SystemEvents.event(GameEvent.GAME_START_LATER);
  // Leaving in the same frame must stop the requests still to come, so the first one stays alone.
  root.active = false;
  all.step(100);
  expect(sent).toEqual([TYPE_EQUIP]);
});

test('counts are as the server told last, and known before anybody hears of them', () => {
  const heard: unknown[] = [];
  // The listener reads the count at the moment it is told, so a wrong order of storing and telling
  // would show up here as an old number.
  SystemEvents.on(GameEvent.ITEM_NUMBER_UPDATE, heard, () => heard.push(count(TYPE_ITEM, 1)));
  SystemEvents.event(GameEvent.GAME_START_LATER);
  const item = (dataId: number, number: number) => ({ type: TYPE_ITEM, dataId, number });
  receive(PackageResponse, { pack: { type: TYPE_ITEM, items: [item(1, 5), item(2, 1)] } } as never);
  // The numbers are totals, not differences: item 1 goes from 5 to 7, not to 12. A 0 removes item
  // 2, and item 3, which was never there, isn't added.
  receive(ItemChangeNotification, { items: [item(1, 7), item(2, 0), item(3, 0)] } as never);
  all.step(17);
  // Two messages within one frame lead to a single event, which already sees the last count.
  expect(heard).toEqual([7]);
  expect(Object.keys(ItemMgr.tabItemNumber[TYPE_ITEM]!)).toEqual(['1']);
});

test('the bag calls for things that can be used at this level', () => {
  // Replaces the whole bag by one piece of each given id.
  const own = (...ids: number[]) => {
    const entries = ids.map((dataId) => [dataId, { type: TYPE_ITEM, dataId, number: 1 }]);
    ItemMgr.tabItemNumber = { [TYPE_ITEM]: Object.fromEntries(entries) };
  };
  // Item 99 has no row in the table; the spy keeps warnings out of the test output.
  vi.spyOn(console, 'warn').mockReturnValue();
  // None of the three calls for attention: 2 needs level 21, 3 has no mark, and 99 is unknown.
  own(2, 3, 99);
  expect(ItemMgr.isHaveItemCanUse()).toBe(false);
  own(1, 2);
  // Without an id the question is about the whole bag, where item 1 is enough for a yes. With an
  // id it is about that item alone, so 2 is refused although it is owned.
  expect([undefined, 1, 2, 3].map((id) => ItemMgr.isHaveItemCanUse(id))).toEqual([true, true, false, false]);
});
