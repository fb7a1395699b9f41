/*
 * Plays the guild battle through the real views against a test server. The first test storms one
 * fort until it is a ruin, uses up the attempts, and then moves the clock through the later phases
 * while the same map view stays open. The second starts after the battle and goes through chests,
 * achievements and shop. Both are single long stories, so each step relies on the state that the
 * ones before it left behind.
 */
import { expect, test } from 'vitest';
import { HeroInfoRequest, UnionWarChanllengeRequest } from '../../../../../protocol/messages';
import { HOUR, SECOND } from '../../../../../server/game/time/periods';
import { type TestGame, testGame } from '../../../../../tests/testGame';
import { GameData } from '../../../../core/state/GameData';
import { enterHall, pastBattle } from './tourBattle';

const MAP = 'GangBattleMapLayer';
const FORT = 'GangBattleFightInfoLayer';

async function openMap(game: TestGame) {
  await enterHall(game);
  await game.tap('GangMainLayer btn_battle');
  const map = await game.view(MAP);
  await game.settle();
  return map;
}

/**
 * Fights one battle from the open fort dialog and returns the score shown. The long wait lets the
 * battle play to its end. The score is read before the tap that dismisses the win view, and the
 * view must be gone before the next step taps anything.
 */
async function challenge(game: TestGame, button: string) {
  await game.tap(`${FORT} ${button}`, 2);
  await game.see('GangBattleFightLayer');
  await game.see('GangBattleWinLayer', 120_000);
  const score = game.text('GangBattleWinLayer lab_score');
  await game.tap({ x: 320, y: 960 });
  await game.seeNoMore('GangBattleWinLayer');
  return score;
}

test('a fort is taken star by star, and the open map follows the battle to its end', async () => {
  const game = await testGame('all');
  await game.leapToWeekday(0, 12);
  const map = await openMap(game);
  await game.tap(`${MAP} box_fort10`);
  await game.tap(`${FORT} list_heroes[0] img_bg`);
  (await game.view('RoleShowInfoLayer')).close();
  // The holder's code is r with digits, and the second difficulty is reckoned as (10000 - 2000) /
  // 100 = 80 percent.
  expect([game.sent(HeroInfoRequest).at(-1)!.playerCode, game.text(`${FORT} lab_strength2`)]).toEqual([
    expect.stringMatching(/^r\d+$/),
    '80%难度',
  ]);
  expect(await challenge(game, 'btn_level2')).toBe('44');
  expect([map.lab_selfStar.text, map.lab_times.text]).toEqual(['2', '挑战次数1/2']);

  await game.tap(`${MAP} btn_atklist`);
  (await game.view('GangBattleAtkListLayer')).list_forts.scrollTo(9);
  await game.tap('GangBattleAtkListLayer list_forts[9] btn_fight');
  const fort = await game.view(FORT);
  // The difficulties depend on the fort's own answer from the server, so they can be read only
  // once it has arrived.
  await game.settle();
  // Two of three stars are taken, so only the difficulty worth one star is still open.
  expect([fort.box_level1, fort.box_level2, fort.box_level3].map(({ disabled }) => disabled)).toEqual([
    false,
    true,
    true,
  ]);
  await game.tap(`${FORT} btn_log`);
  await game.see('GangBattleDefLogLayer list_records[0] btn_replay');
  await game.tap('GangBattleDefLogLayer close');
  // The third star makes the fort a ruin, which the map beneath must show by its fire.
  await challenge(game, 'btn_level1');
  await game.tap('GangBattleAtkListLayer btn_ok');
  await game.see(`${MAP} box_fort10 ani_fire`);

  await game.tap(`${MAP} box_fort10`);
  await game.tap(`${FORT} btn_gain`);
  await game.until(() => game.toasts.length > 0);
  // Three requests for two fights: the dialog does not hold back the gain challenge when the
  // attempts are spent, but sends it and shows the refusal.
  expect([game.toasts.at(-1), game.sent(UnionWarChanllengeRequest).length]).toEqual(['宗门战进攻次数已用完', 3]);
  await game.tap(`${FORT} close`);

  // Leaps to five seconds before the given hour of the server's local day, then lets eight pass,
  // so the view lives through the change itself. The hour must still lie ahead today. From 12:00,
  // for example, hour 20 means a leap of eight hours less five seconds.
  const toLastSeconds = async (hour: number) => {
    await game.leap(
      game.onServer((_, { now, zone }) => hour * HOUR - ((now + zone * HOUR) % (24 * HOUR))) - 5 * SECOND,
    );
    await game.pass(8 * SECOND);
  };
  await toLastSeconds(20);
  // About three seconds of the new hour are gone, so the countdown stands near 00:59:57.
  expect(map.lab_time.text).toMatch(/^00:59:5\d$/);
  // In this phase the same fort opens its log at once, with no fight dialog between.
  await game.tap(`${MAP} box_fort10`);
  await game.tap('GangBattleDefLogLayer list_records[0] btn_replay');
  (await game.view('ReplayLayer')).close();
  await toLastSeconds(21);
  // The map view opened at the start was never reopened, so these values show that it follows the
  // phases by itself.
  expect([map.box_map.visible, map.btn_box.y, map.btn_shop.y]).toEqual([false, 311, 511]);
});

test('after the battle a chest is opened, an achievement claimed, and the points are spent', async () => {
  const game = await testGame('all');
  await pastBattle(game);
  await openMap(game);
  await game.tap(`${MAP} btn_box`);
  const { list_chests } = await game.view('GangBattleRewardBoxLayer');
  await game.settle();
  // The first chest without a reward is still unopened; once opened it bears the player's
  // nickname.
  const chest = `GangBattleRewardBoxLayer list_chests[${list_chests.array!.findIndex(({ reward }) => !reward)}]`;
  await game.tap(`${chest} btn_open`);
  await game.closeRewards();
  expect(game.text(`${chest} lab_name`)).toBe(game.onServer(({ profile }) => profile.nickname));
  await game.tap('GangBattleRewardBoxLayer close');

  await game.tap(`${MAP} btn_ach`);
  const { list_tasks } = await game.view('GangBattleAchieveLayer');
  await game.tap('GangBattleAchieveLayer btn_tab2');
  await game.tap('GangBattleAchieveLayer list_tasks[0] btn_get');
  await game.closeRewards();
  // Expects the last of the 19 rows to be a claimed task.
  expect([list_tasks.array!.length, list_tasks.array!.at(-1)]).toMatchObject([19, { dataId: 3101, reward: true }]);
  await game.tap('GangBattleAchieveLayer close');

  await game.tap(`${MAP} btn_shop`);
  await game.view('GangBattleShopLayer');
  await game.tap('GangBattleShopLayer list_shop[7] img_card');
  expect(game.toasts.at(-1)).toBe('宗门5级解锁');
  // Read before the purchase, because the check is on the difference and not on a fixed balance.
  const points = GameData.gameData.game.lmzNum;
  await game.tap('GangBattleShopLayer list_shop[1] img_card');
  await game.tap('ShopShowLayer btn_ok');
  await game.closeRewards();
  expect(GameData.gameData.game.lmzNum).toBe(points - 200);
});
