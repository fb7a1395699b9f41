/*
 * Checks how the map picks up drops, goes down a floor and follows the server's state. Tests write
 * straight into the server's raid: `show` also has the map ask for the result, while `setRaid`
 * alone leaves the map with its old record. That gap is how a test gets a request refused.
 */
import { expect, test } from 'vitest';
import { RAID_FLOORS } from '../../../../../content/tables/contest/raid';
import { gold } from '../../../../../content/tables/values';
import { FightType } from '../../../../../protocol/enums/fight';
import { isRaidEnemy, WuchaoEventType } from '../../../../../protocol/enums/raid';
import { WuchaoEventDropRequest, WuchaoNextStageRequest, WuchaoUIRequest } from '../../../../../protocol/messages';
import { type Raid, raidOf } from '../../../../../server/rules/contest/raid/raid';
import { type TestGame, testGame } from '../../../../../tests/testGame';
import { GameEvent } from '../../../../core/events/GameEvent';
import { SystemEvents } from '../../../../core/events/SystemEvents';
import { UIText } from '../../../../core/text/UIText';
import { outdate } from '../../../../net/live';
import { startRaid } from './tourRaid';

const MAP = 'QxwcMainLayer';
/**
 * The three seconds that the map waits before an automatic pick, and 100 ms more.
 */
const AUTO_PICK = 3100;
const drop = (code: string, level: number) => ({ type: WuchaoEventType.Drop, level, code, item: gold(100) });
/**
 * Two drops on different levels and no guard, so the way down is open.
 */
const CLEARED = { passStage: 1, events: [drop('a', 1), drop('b', 100)] };

/**
 * The fields are cloned because `CLEARED` serves several tests: the server may change its raid
 * without changing the constant.
 */
const setRaid = (game: TestGame, fields: Partial<Raid>) =>
  game.onServer((player) => void Object.assign(raidOf(player), structuredClone(fields)));
const picks = (game: TestGame) => game.sent(WuchaoEventDropRequest).map(({ code }) => code);

/** On the map, when its first automatic pick is over. */
async function onFloor(fields: Partial<Raid>) {
  const game = await testGame('rich');
  await startRaid(game);
  await game.open('HonorMainLayer');
  await game.tap('HonorMainLayer list_modes[0] img_bg');
  const map = await game.view(MAP);
  await game.pass(AUTO_PICK);
  const show = async (more: Partial<Raid>) => {
    setRaid(game, more);
    map.sendCmd();
    await game.settle();
  };
  // Set after the wait, since the first automatic pick could otherwise take these drops before the
  // test begins.
  await show(fields);
  return { game, map, show };
}
async function descend(game: TestGame): Promise<void> {
  await game.tap(`${MAP} btn_next`);
  await game.tap('PromptBoardLayer btn_ok');
}

test('drops are picked three seconds after a fight of the raid, and never during one', async () => {
  const { game } = await onFloor(CLEARED);
  const fight = async (...events: [string, number][]) => {
    for (const [event, type] of events) SystemEvents.event(event, { type });
    await game.pass(AUTO_PICK);
  };
  await fight([GameEvent.FIGHT_END, FightType.TYPE_修炼塔]);
  // A new fight begins within the three seconds after the last one, so the pending pick has to be
  // dropped.
  await fight([GameEvent.FIGHT_END, FightType.TYPE_奇袭乌巢], [GameEvent.FIGHT_START, FightType.TYPE_奇袭乌巢]);
  expect(picks(game)).toEqual([]);
  await fight([GameEvent.FIGHT_END, FightType.TYPE_奇袭乌巢]);
  await game.closeRewards();
  // Both drops go out in one request, and their boxes leave the map.
  expect([picks(game), game.find(`${MAP} img_box0`)]).toEqual([[['a', 'b']], undefined]);
});

test('a raid that the player has closed stays closed, though an answer for it comes late', async () => {
  const { game, map } = await onFloor({});
  // The delay must be on before `outdate` has the map ask again, so that the map is closed while
  // the answer is still on its way.
  game.server.game.mischief.start('delay');
  outdate();
  await game.pass(100);
  map.close();
  await game.pass(3000);
  expect(game.find(MAP)).toBeUndefined();
});

test('the way down picks what lies on the floor first, and shows it before the earnings', async () => {
  const { game, map, show } = await onFloor(CLEARED);
  await descend(game);
  await game.until(() => map.infoJson.stage === 2);
  expect([picks(game), game.text(`${MAP} lab_title`), map.btn_next.visible]).toEqual([
    [['a', 'b']],
    '宝库探险第2关',
    false,
  ]);
  // The earnings hold back until the rewards of the pick are closed.
  expect(game.find('QxwcTotalEarningView')).toBeUndefined();
  await game.closeRewards();
  await game.see('QxwcTotalEarningView');
  // Even an empty last floor offers no way down: the label for the end takes the button's place.
  await show({ stage: RAID_FLOORS, events: [] });
  expect([map.btn_next.visible, map.lab_end.visible]).toEqual([false, true]);
});

// The last number counts requests to go down. A refused pick stops before the descent, which gives
// 0; a refused descent follows a pick that worked, which gives 1 and leaves rewards to close.
test.each([
  ['pick', { events: [] }, 0],
  ['descent', { passStage: 0 }, 1],
])('after a refused %s a single pick stays on the floor', async (_, spoilt, descents) => {
  const { game, show } = await onFloor(CLEARED);
  // The map is not told, so it still offers what the server will refuse.
  setRaid(game, spoilt);
  await descend(game);
  await game.until(() => game.toasts.length > 0);
  if (descents > 0) await game.closeRewards();
  await show(CLEARED);
  await game.tap(`${MAP} img_100 img_box0`);
  await game.closeRewards();
  // Picking `b` alone must not go down as well: the failed attempt may leave no descent pending.
  expect([picks(game).at(-1), game.sent(WuchaoNextStageRequest).length]).toEqual([['b'], descents]);
});

test('the guard that was chosen for the poison stays chosen while the map is drawn anew', async () => {
  const { game, show } = await onFloor({ poison: 1 });
  const guards = () =>
    game.onServer((player) =>
      raidOf(player)
        .events.filter(isRaidEnemy)
        .map(({ code }) => code),
    );
  const before = guards();
  await game.tap(`${MAP} btn_poison`);
  await game.tap(`QxwcUseItemLayer list_target[2]`);
  await show({});
  await game.tap('QxwcUseItemLayer btn_ok');
  await game.settle();
  // Just the guard at index 2 is gone, so the refresh between choice and use did not lose or shift
  // the target.
  expect(guards()).toEqual(before.toSpliced(2, 1));
});

test('the chest goes from one reward to the next, and the dead attack nobody', async () => {
  const { game, map, show } = await onFloor({ passStage: 9, box: [10, 20] });
  expect(map.lab_progress.text).toBe('9/9');
  await game.tap(`${MAP} img_chest`, 2);
  await game.closeRewards();
  // Nine floors meet the goal of 9. Once that chest is taken, 30 joins the list and the goal moves
  // on to 12.
  expect([map.lab_progress.text, map.infoJson.box, game.toasts]).toEqual(['9/12', [10, 20, 30], []]);
  // An empty `hps` leaves no hero alive, so a tap on a guard ends in a toast.
  await show({ passStage: RAID_FLOORS, box: [100], hps: {} });
  expect(map.lab_progress.text).toBe('已领取');
  await game.tap(`${MAP} img_3`);
  expect(game.toasts).toEqual([UIText.TEXT_QXWC_FIGHTLIST_ERROR_1]);
});

test('at the end of the run the map asks once, and gives way to the choice of heroes', async () => {
  const { game } = await onFloor({});
  const asked = game.sent(WuchaoUIRequest).length;
  await game.leap(48 * 3600_000);
  await game.see('QxwcFightListLayer');
  await game.seeNoMore(MAP);
  await game.pass(AUTO_PICK);
  // The extra wait would bring a repeated question to light; exactly one is allowed.
  expect(game.sent(WuchaoUIRequest).length).toBe(asked + 1);
});
