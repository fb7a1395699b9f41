/*
 * Tests the level-up window and the player card on test views and a fake net. Views, net, tables
 * and services are built anew before a test runs, so the shared variables carry nothing over. A
 * test opens a layer, answers its requests through `net` where it has some, and then reads labels,
 * cells or recorded calls.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import {
  FriendApplicantRequest,
  FriendApplicantResponse,
  PlayerInfoRequest,
  PlayerInfoResponse,
} from '../../../../protocol/messages';
import { openTables } from '../../../core/cfg/testTables';
import { GameEvent } from '../../../core/events/GameEvent';
import { SystemEvents } from '../../../core/events/SystemEvents';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { Res } from '../../../core/res/Res';
import { PlayerProfile } from '../../../core/state/PlayerProfile';
import { dialogs } from '../../../engine/dialogs/dialogs';
import { Node } from '../../../engine/nodes/node';
import { startTestViews, type TestViews } from '../../view/testView';
import { startTestNet } from '../testNet';
import { LevelUpLayer } from './LevelUpLayer';
import { PersonalInfoLayer } from './PersonalInfoLayer';

const showView = vi.fn();
let views: TestViews;
let net: ReturnType<typeof startTestNet>;

/**
 * The level doubles as the id, so rows of one level share it. A row with `tip` 0 must not be
 * listed, as '暗' shows.
 */
const opens = (name: string, playerlv: number, tip = 1) => ({ id: playerlv, name, playerlv, tip });

beforeEach(() => {
  vi.clearAllMocks();
  views = startTestViews();
  net = startTestNet();
  // The rows stand out of level order on purpose: the expected lists below go by level, and by
  // table order within a level.
  openTables({
    [Res.Json.JSON_Function]: [
      opens('丁', 9),
      opens('丙', 7),
      opens('甲', 5),
      opens('暗', 5, 0),
      opens('乙', 5),
      opens('戊', 7),
    ],
    [Res.Json.JSON_head]: [],
    [Res.Json.JSON_headframe]: [],
  });
  ServiceHub.player = { info: new PlayerProfile() };
  // Just the members that these tests reach are given; `as never` lets the partial objects pass
  // the type check.
  ServiceHub.ui = { showView } as never;
  ServiceHub.item = { getItemCfgByType: () => ({ icon: 'hero.png', quality: 1 }) } as never;
});

// At 5 the two rows of that level come first, then both of the next one, 7; level 9 is too far
// off. At 6 nothing opens, so the list starts with 7. Past 9 there is nothing left and the box is
// hidden.
test.each([
  [5, ['甲', '乙', '丙', '戊']],
  [6, ['丙', '戊']],
  [9, ['丁']],
  [10, []],
])('at level %i the player hears of what opens now and next', (level, names) => {
  const { list_array, box_functions } = views.open(LevelUpLayer, [level - 1, level]);
  expect([list_array.cells.map(({ lab_name }) => lab_name.text), box_functions.visible]).toEqual([
    names,
    names.length > 0,
  ]);
});

test('the new level stays for a second, and tells when it has gone', () => {
  const gone = vi.fn();
  SystemEvents.on(GameEvent.SPECIAL_EVENTS, gone, gone);
  const layer = views.open(LevelUpLayer, [4, 5]);
  // Too early: this tap must leave the layer on top.
  views.stage.tap(5, 5);
  expect(dialogs.top()).toBe(layer);
  views.step(1000);
  // The second tap lands on the list, so closing has to work there as well.
  const { x, y } = layer.list_array.toStage(10, 10);
  views.stage.tap(x, y);
  expect([dialogs.top(), gone.mock.calls]).toEqual([undefined, [[{ name: 'firstChargeEvent' }]]]);
});

test('the card of a player shows each hero in its place', () => {
  const hero = (code: string) => ({ code, dataId: 2140105, star: 5, level: 60 });
  // `heros` runs against the order of the slots and FD names a hero who is not among them, so the
  // places must come from `format`: 'a' at 0, 'b' at 3, and 4 empty. The tags in the nickname must
  // come through unchanged.
  const playerInfo = {
    code: 'p1',
    nickname: '<b>凌云</b>',
    power: 5000,
    format: { FU: 'a', BM: 'b', FD: 'gone' },
    heros: [hero('b'), hero('a')],
  };
  const card = views.open(PersonalInfoLayer, ['p1']);
  expect(net.asked()).toEqual([PlayerInfoRequest.of({ playerCode: 'p1' })]);
  net.answer(PlayerInfoResponse, { playerInfo });
  views.step(50);
  expect([card.lab_name.text, card.lab_union.text]).toEqual(['<b>凌云</b>', '暂无宗门']);
  expect(card.list_array.cells.map(({ img_bg }) => img_bg.visible)).toEqual([true, false, false, true, false, false]);
  views.tap(card.list_array.cell(3)!.img_bg);
  expect(showView.mock.calls[0]![0]).toMatchObject({ name: 'RoleShowInfoLayer', args: [[{ code: 'b' }, 0, 'p1']] });
});

test('who was asked for friendship is marked in the search', () => {
  // A bare node with the window's name and the one method that is called is enough for the lookup
  // on the stage.
  const search = Object.assign(new Node(), { name: 'FriendFindLayer', FlushSendCode: vi.fn() });
  views.stage.addChild(search);
  const card = views.open(PersonalInfoLayer, ['p1']);
  // Empties the record of the player request, so that the next look finds the friend request
  // alone.
  net.asked();
  views.tap(card.btn_addfriend);
  expect(net.asked()).toEqual([FriendApplicantRequest.of({ playerCode: 'p1' })]);
  net.answer(FriendApplicantResponse);
  expect(search.FlushSendCode).toHaveBeenCalledWith('p1');
});
