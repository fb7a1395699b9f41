/*
 * Runs the result screens, the statistics, the log and the lists of buffs in a test game, and
 * checks what they show and send. Screens are opened with small handmade outcomes or sample
 * reports, tapped by path or at a point, and read back by the names of their nodes. Where a button
 * leads to another screen, a spy or a node that takes notes can stand in its place, so the call is
 * seen without its effects. Only the choice of heroes for the statistics is tested without a game.
 */
import { expect, test, vi } from 'vitest';
import { Buff } from '../../../../../content/tables/battle/buffs';
import { TOP_PLAYER_LEVEL } from '../../../../../content/tables/player/playerLevels';
import { FightType, Position } from '../../../../../protocol/enums/fight';
import { FuncModule } from '../../../../../protocol/enums/funcModule';
import {
  ArenaRecord,
  BattleStatistic,
  TestFightRequest,
  TowerChanllengeQuickRequest,
} from '../../../../../protocol/messages';
import { heaviestBattle, testReport } from '../../../../../server/battle/testBattles';
import { type TestGame, testGame } from '../../../../../tests/testGame';
import { contest, loot, report } from '../../../../../tests/tour/fights';
import { GameEvent } from '../../../../core/events/GameEvent';
import { SystemEvents } from '../../../../core/events/SystemEvents';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import type { ProgressBar } from '../../../../engine/controls/progressBar';
import { labelOf } from '../../../../engine/nodes/finder';
import { Node } from '../../../../engine/nodes/node';
import { stage } from '../../../../engine/nodes/stage';
import type { Outcome } from './outcome/outcome';
import { heroStatistics } from './statistics/statistics';

const WIN = 'XiuLianTaWinLayer';
const FAIL = 'FailLayer';
/**
 * A point that meets no button, so a tap here lands on the background and closes the screen.
 */
const BESIDE = { x: 20, y: 930 };

/**
 * The outcome of a battle that nobody watched: its type and no statistics, plus whatever a test
 * adds.
 */
const bare = (battletype: number, more?: Outcome): Outcome => ({ info: { battletype }, ...more });
const texts = (game: TestGame, path: string) => game.findAll(path).map(labelOf);

/** Screens of modes under the result, which only note what they are asked. */
function modeViews(...names: string[]): string[] {
  const calls: string[] = [];
  for (const name of names) {
    // Turns a call into one line: the view, the method and the values of its argument. The names
    // of the argument's fields are left out, so `{ modular }` adds just its number.
    const note = (method: string) => (argument?: object) =>
      calls.push([name, method, ...Object.values(argument ?? {})].join(' '));
    const methods = { sendCmd: note('sendCmd'), sendInfoCmd: note('sendInfoCmd'), openDungeonUI: note('open') };
    // The nodes go on the stage under the names of the real layers, because the code under test
    // looks its views up there by name.
    stage.addChild(Object.assign(new Node(), { name }, methods));
  }
  return calls;
}

test('the subtitle and the statistics button follow the mode', async () => {
  const game = await testGame('middle');
  // The rows cover the choices by mode. Both damage modes show a total, one from `clear` and one
  // from the outcome itself, but only the one with a report offers statistics. A mode missing from
  // the tables keeps the page's text, and it still gets the button because it is not among those
  // that may lack a report.
  for (const [name, outcome, subtitle, hasButton] of [
    [WIN, bare(FightType.TYPE_修炼塔, { floor: 12 }), '当前副本：镇妖塔第12层', true],
    [WIN, bare(FightType.TYPE_GANG_BOSS, { clear: { damage: 1200 } }), '总伤害：1200', false],
    [WIN, { info: report(FightType.TYPE_保卫洛阳), damage: 77 }, '总伤害：77', true],
    [WIN, bare(FightType.TYPE_剿匪), '战斗胜利', true],
    [FAIL, bare(FightType.TYPE_日常副本), '当前副本：每日副本', true],
    [FAIL, bare(FightType.TYPE_奇袭乌巢), '当前副本：宝库探险', false],
    [FAIL, bare(FightType.TYPE_天梯), undefined, true],
  ] as const) {
    const view = await game.open(name, outcome);
    expect([game.text(`${name} lab_subtitle`), view.btn_statistics.visible]).toEqual([subtitle, hasButton]);
    // The screen has to be gone before the next row, or a lookup by name could find the old one.
    await game.tap(BESIDE);
    await game.seeNoMore(name);
  }
});

test('the tower offers the floor above the best one, once the screen is open', async () => {
  const game = await testGame('middle');
  // `showView` is not awaited, so the click on the next line reaches a screen that is still
  // opening.
  ServiceHub.ui.showView(WIN, bare(FightType.TYPE_修炼塔, { floor: 30, bestfloor: 37, clear: { rewards: loot(5) } }));
  // This click must send nothing: the single request expected at the end leaves no room for it.
  game.find(`${WIN} btn_ok`)!.event('click');
  // Five rewards from `clear` are capped at four cells, 4 * 130 = 520.
  expect((await game.view(WIN)).list_reward.width).toBe(520);
  await game.pass(300);
  await game.tap(`${WIN} btn_ok`, 2);
  // One request, for 37 + 1 = 38, in spite of the early click and the repeated tap. The floor that
  // was fought, 30, plays no part.
  expect(game.sent(TowerChanllengeQuickRequest).map(({ floor }) => floor)).toEqual([38]);
  await game.see('XiuLianTaFightLayer');
});

test('closing refreshes the modes on the stage; the buttons lead on', async () => {
  const game = await testGame('middle');
  // The gauntlet's own map is left off the stage on purpose: with it there, the button would stop
  // after closing and never reach the hub.
  const calls = modeViews('DailyDungeonLayer', 'XiuLianTaLayer', 'DungeonLayer');
  const showView = vi.spyOn(ServiceHub.ui, 'showView');
  await game.open(WIN, bare(FightType.TYPE_过关斩将));
  await game.tap(`${WIN} btn_go`);
  const refreshed = ['XiuLianTaLayer sendCmd', 'DailyDungeonLayer sendInfoCmd'];
  // The refreshes come first because the button closes the dialog before it opens the hub.
  // `splice(0)` empties the notes while reading them, so the defeat below is compared with a fresh
  // list.
  expect(calls.splice(0)).toEqual([...refreshed, `DungeonLayer open ${FuncModule.TYPE_过关斩将}`]);
  await game.open(FAIL, bare(FightType.TYPE_修炼塔));
  showView.mockRestore();
  // The main menu only records the call, so no other area opens during the test.
  const openBtn = vi.spyOn((await game.view('GameLayer')).mainUI, 'openBtn').mockReturnValue();
  await game.tap(`${FAIL} btn_artifact`);
  expect([calls, openBtn.mock.calls, game.find(FAIL)]).toEqual([refreshed, [[6]], undefined]);
});

test('the campaign: a full bar at the last level, and on to the next battle', async () => {
  const game = await testGame('middle');
  const asked = vi.fn();
  // The spy serves both as the caller and as the listener.
  SystemEvents.on(GameEvent.WAR_FIGHT_REQUEST, asked, asked);
  const openBtn = vi.spyOn((await game.view('GameLayer')).mainUI, 'openBtn').mockReturnValue();
  // At the top level no cost is left, so the bar is full even with 0 experience. Two rewards give
  // 2 * 130 = 260.
  const view = await game.open('WarFightWinLayer', { level: TOP_PLAYER_LEVEL, exp: 0, rewards: loot(2) });
  expect([view.prg_exp.value, view.list_reward.width]).toEqual([1, 260]);
  await game.tap('WarFightWinLayer btn_next');
  // Both calls are there right after the tap, since no level-up screen is up to delay them.
  expect([asked.mock.calls, openBtn.mock.calls]).toEqual([[[{ immediately: true }]], [[3]]]);
});

test('a lost contest without a change shows a red 0 and no arrow; the ladder shows no scores', async () => {
  const game = await testGame('middle');
  const calls = modeViews('ArenaLayer');
  const lost = contest(FightType.TYPE_ARENA, false);
  lost.fighterA.change = 0;
  const { lab_changeA, lab_changeB } = await game.open('ArenaResultLayer', [lost]);
  // The colours are only compared with each other: with a change of 0 the loser takes the colour
  // of a loss, which must differ from that of the other side.
  expect([lab_changeA.text, lab_changeA.color === lab_changeB.color]).toEqual(['0', false]);
  // The one arrow that is found belongs to the other side, as a change of 0 hides its own.
  expect([game.findAll('ArenaResultLayer img_arrow').length, game.find('ArenaResultLayer ani_win')]).toEqual([
    1,
    undefined,
  ]);
  await game.tap(BESIDE);
  expect(calls).toEqual(['ArenaLayer sendCmd']);
  await game.open('ArenaResultLayer', contest(FightType.TYPE_天梯));
  expect(game.find('ArenaResultLayer box_scoreA')).toBeUndefined();
});

test('statistics list heroes only, by slot, and tell of a slot that nobody stands in', () => {
  const error = vi.spyOn(console, 'error').mockReturnValue();
  const { format } = testReport(heaviestBattle());
  // The positions come out of order, with two that are not heroes among them. Position 3 is a slot
  // whose fighter is taken out of the format below.
  const statistic = [22, Position.NBR1, 21, Position.NBL1, 3, 1].map((position) => BattleStatistic.of({ position }));
  const heroes = heroStatistics({ statistic, format: format.filter(({ position }) => position !== 3) });
  // Three of the six entries remain: the two others are not heroes, and slot 3 has nobody to show.
  // The left side comes first, then the right one by position.
  expect(heroes.map(({ side, hero }) => `${side} ${hero.position}`)).toEqual(['left 1', 'right 21', 'right 22']);
  expect(error.mock.calls).toEqual([[' STATISTIC ERROR   no pos = 3']]);
  error.mockRestore();
});

test('bars are shares of the largest sum of both sides, and empty when nobody has any', async () => {
  const game = await testGame('middle');
  const { format } = testReport(heaviestBattle());
  // The largest sum, 200, is on the right and sets the scale for both sides: 50 / 200 = 0.25 on
  // the left and 1 on the right.
  const statistic = [
    { position: 1, dmg: 50 },
    { position: 21, dmg: 200 },
  ].map((sums) => BattleStatistic.of({ ...sums, hut: 0, cur: 0 }));
  const shares = async () => {
    await game.pass(400);
    return game.findAll<ProgressBar>('FightStatisticsLayer prg_share').map(({ value }) => value);
  };
  await game.open('FightStatisticsLayer', [{ format, statistic }]);
  expect(await shares()).toEqual([0.25, 1]);
  await game.tap('FightStatisticsLayer tab_kind[2]');
  // Nobody has any of what this tab counts, so the share must come out as 0 and not as 0 / 0.
  expect(await shares()).toEqual([0, 0]);
});

test('the log tells who won from the side of the player, and replays a battle', async () => {
  const game = await testGame('middle');
  // A battle is really fought here, so the log has a code that can be replayed.
  const record = (await game.ask(TestFightRequest, { id: 'self' })).battleResp!.playback!.battlecode;
  const log = await game.open('ArenaLogLayer');
  const records = [true, false].flatMap((attack) => [1, 2].map((result) => ArenaRecord.of({ record, attack, result })));
  log.showRecords({ records });
  await game.settle();
  // A result of 1 is a win for the attacker. The player who attacked reads it as a victory and the
  // one who defended as a defeat; a result of 2 is the reverse.
  expect(texts(game, 'ArenaLogLayer lab_outcome')).toEqual(['进攻胜利', '进攻失败', '防守失败', '防守胜利']);
  await game.tap('ArenaLogLayer list_records[1] btn_watch');
  await game.see('ReplayLayer');
});

test('a buff that is added shows in the open list and on the open tab of the detail; both go with the fight', async () => {
  const game = await testGame('middle');
  const fight = await game.open('ArenaFightLayer', report(FightType.TYPE_ARENA));
  // The script must not add buffs of its own meanwhile.
  await game.until(() => fight.ctrl.rightHeros.length);
  vi.spyOn(fight.aniStart, 'play').mockReturnValue(true);
  await game.tap('ArenaFightLayer btnBuffs');
  await game.tap('BufferListLayer list_right[1] btn_detail');
  await game.tap('BufferDetailLayer tab_kind[2]');
  // Two buffs of different kinds are added while both screens are open, so the list has to follow
  // as well as the tab.
  await fight.getHeroByPos(fight.ctrl.rightHeros[1]!.position)!.addBuffs([Buff.shield, Buff.burn], true);
  await game.settle();
  expect(game.findAll('BufferListLayer list_right[1] img_buff')).toHaveLength(2);
  // The list counts both buffs, while the open tab shows only the one of its kind.
  expect(texts(game, 'BufferDetailLayer lab_name')).toEqual(['灼烧']);
  fight.closeFight();
  // Read without any wait: closing the fight has to take both screens away at once.
  expect([game.find('BufferListLayer'), game.find('BufferDetailLayer')]).toEqual([undefined, undefined]);
});
