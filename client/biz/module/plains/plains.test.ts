/*
 * Plays the arena through its views: the climb to the highest tier, opponents who moved, a refused
 * promotion, the team editor, playback over several battles and the turn of the season. Views are
 * tapped by layer and member name, while onServer changes standings directly where the way there
 * is not under test. Steps within a test build on one another, so their order matters. Most tests
 * begin with rich, because the contest is shut for a time after a season ends.
 */
import { expect, test } from 'vitest';
import { PlainsArenaFormatUIRequest } from '../../../../protocol/messages';
import { plainsSeason, standingOf } from '../../../../server/rules/contest/plains/plains';
import { type TestGame, testGame } from '../../../../tests/testGame';
import { isFilled } from '../fight/formation/formatRecord';
import { FightKind, playFight } from './fight/fightRoad';
import { challenge, fillTeams, winUpTo } from './tourPlains';

/**
 * Passed to waits during which battles have to play out.
 */
const LONG = 600_000;
const MAIN = 'ZyltMainLayer';
const FORMATION = 'ZyltBuZhenLayer';

/** At an hour when the contest is open. */
async function rich() {
  const game = await testGame('rich');
  // The week brings the season to its end, and two more hours lead past the shut time; the last
  // test finds the contest open again after one.
  await game.leap('week');
  await game.leap(2 * 3_600_000);
  return game;
}

/**
 * Closing the result makes an open arena view send its request again, so the game has to settle
 * before that view's labels are read.
 */
async function closeResult(game: TestGame): Promise<void> {
  await game.tap('ZyltFightResultLayer img_click');
  await game.seeNoMore('ZyltFightResultLayer');
  await game.settle();
}

test('from the hub through ten wins and a promotion in each tier, with a chest and a tier reward', async () => {
  const game = await rich();
  // A promotion is refused while teams are missing, as the third test shows.
  await fillTeams(game);
  await game.open('ZlzyLayer');
  await game.tap('ZlzyLayer list_contests[0] img_bg');
  const view = await game.view(MAIN);
  await game.tap(`${MAIN} list_oppo[0] btn_fight`);
  await game.tap('ZyltFightDetailLayer chk_skip');
  await game.tap('ZyltFightDetailLayer btn_fight', 2);
  const result = await game.view('ZyltFightResultLayer');
  // The challenger A has won a place and points up in green; the defender B has lost it and points
  // down in red.
  expect([result.img_arrowA.skin, result.img_arrowB.skin]).toEqual([
    'tongyong/xiaojiantou_lv.png',
    'tongyong/xiaojiantou_hong.png',
  ]);
  await closeResult(game);
  // The place in the arena view must agree with the one the result announced.
  expect([view.lab_promotion.text, view.lab_rank.text]).toEqual(['1/10', `第${result.lab_rankA.text}名`]);

  // One pass for each promotion, named after the tier it leads to. Entering a tier sets the count
  // of wins back to 0/10.
  for (const name of ['黄金', '铂金', '钻石', '王者']) {
    await winUpTo(game, 10);
    view.sendCmd();
    await game.settle();
    await game.tap(`${MAIN} box_0 img_box`);
    await game.see('RewardLayer');
    await game.closeRewards();
    await game.tap(`${MAIN} btn_promotion`);
    await game.tap('ZyltJinJiLayer btn_fight');
    // A promotion offers no skip box, so its result comes only after the fight has played.
    await game.see('ZyltFightResultLayer', LONG);
    await closeResult(game);
    expect([view.lab_tier.text, view.lab_promotion.text]).toEqual([name, '0/10']);
  }
  // In the highest tier the button answers with a toast.
  await game.tap(`${MAIN} btn_promotion`);
  expect(game.toasts.at(-1)).toBe('已是最高段位');

  await game.tap(`${MAIN} btn_tierReward`);
  await game.tap('ZyltJinJiRewardLayer list_rewards[0] btn_get');
  await game.closeRewards();
  await game.tap('ZyltJinJiRewardLayer close');
  await game.tap(`${MAIN} btn_tierReward`);
  await game.view('ZyltJinJiRewardLayer');
  // The claimed mark is expected in the fourth row, although the reward was taken from the first.
  expect(game.text('ZyltJinJiRewardLayer list_rewards[3] btn_get')).toBe('已领取');
  await game.tap('ZyltJinJiRewardLayer close');

  // The new season puts the player back from 王者 to 白银. The caption first counts down to the
  // opening and, an hour later, to the season's end.
  await game.leap('week');
  await game.pass(2000);
  expect([view.lab_tier.text, view.lab_season.text]).toEqual(['白银', '距新赛季开始:']);
  await game.leap(3_600_000);
  await game.pass(2000);
  expect(view.lab_season.text).toBe('距本赛季结束:');
}, 60_000);

test('when opponents have moved the view offers others, and a look at one who is gone closes', async () => {
  const game = await rich();
  await game.open(MAIN);
  const places = () => [0, 1, 2].map((index) => game.text(`${MAIN} list_oppo[${index}] lab_above`));
  const [before] = [places()];
  // Wins each offered place on the server without the open view hearing of it, so what it still
  // shows is out of date.
  game.onServer((player) => {
    const { season, tier } = standingOf(player);
    for (const { rank } of season.offered) tier.board.win(player, rank);
  });
  // The detail view opens, its query is refused, and it closes without another tap.
  await game.tap(`${MAIN} list_oppo[0] btn_fight`);
  await game.seeNoMore('ZyltFightDetailLayer');
  await game.settle();
  // The negated matcher fails only if the new offer holds all the old places, so some of them may
  // return.
  expect([game.toasts, places()]).toEqual([['对手已刷新，请重新选择'], expect.not.arrayContaining(before)]);
  await game.tap(`${MAIN} list_oppo[0] btn_fight`);
  await game.see('ZyltFightDetailLayer box_sideB');
});

test('a refused promotion gives its button back; cards, replays and worship are reached from their views', async () => {
  const game = await rich();
  // Leaves a fight on record for the replay steps at the end.
  await challenge(game);
  // Grants the wins a promotion needs but leaves the teams unfilled, so that the missing teams are
  // what refuses it.
  game.onServer((player) => Object.assign(plainsSeason(player), { level: 2, win: 10 }));
  await game.open(MAIN);
  await game.tap(`${MAIN} btn_promotion`);
  await game.tap('ZyltJinJiLayer btn_fight');
  await game.pass(100);
  expect([game.toasts.at(-1), game.find('ZyltJinJiLayer btn_fight')?.visible]).toEqual(['请先布置全部队伍', true]);
  await game.tap('ZyltJinJiLayer close');

  await game.tap(`${MAIN} list_oppo[0] btn_fight`);
  await game.tap('ZyltFightDetailLayer list_teamB[0] list_hero[0]');
  const card = await game.view('RoleShowInfoLayer');
  expect(Number(card.fot_value.text)).toBeGreaterThan(0);
  card.close();
  await game.tap('ZyltFightDetailLayer close');

  await game.tap(`${MAIN} btn_honor`);
  await game.tap('ZyltHonorLayer box_statue4 btn_like');
  await game.closeRewards();
  expect(game.text('ZyltHonorLayer box_statue4 lab_fans')).toBe('1');
  await game.tap('ZyltHonorLayer close');

  await game.tap(`${MAIN} btn_record`);
  await game.tap('ZyltRecordLayer list_records[0] btn_detail');
  await game.tap('ZyltRecordDetailLayer list_battles[0] btn_replay');
  await game.see('ReplayLayer');
});

test('a hero stands in one team; changes are saved or dropped on the way to another, and stay out of an artifact save', async () => {
  const game = await rich();
  const view = await game.open(FORMATION);
  const placed = () => view.board.slots.filter(isFilled).length;
  // Asks the server and not the view, so the checks see what was really stored.
  const saved = async () => (await game.ask(PlainsArenaFormatUIRequest)).format;
  const toTeam = (index: number) => game.tap(view.tab_team.tab(index)!);
  const [first] = await saved();
  // Finds the list position of a hero who stands in the first team. Tapping him while the second
  // is shown must be refused.
  const held = view.board.heroes.findIndex(({ code }) => Object.values(first!).includes(code));
  await toTeam(1);
  await game.tap(`${FORMATION} list_array[${held}]`);
  expect([game.toasts.at(-1), placed()]).toEqual(['该英雄在[队伍 1]中已上阵', 0]);
  expect(game.find(`${FORMATION} list_array[${held}] img_lock`)).toBeDefined();

  await game.tap(`${FORMATION} btn_auto`);
  await toTeam(2);
  // This answer drops the placements and goes on to the third team, which is still empty.
  await game.tap('PromptBoardLayer btn_no');
  expect([view.tab_team.selectedIndex, placed()]).toEqual([2, 0]);

  await game.tap(`${FORMATION} btn_auto`);
  // The artifact is saved while six heroes are placed but unsaved. The server's record must not
  // take them in, and the board must keep them.
  await game.tap(`${FORMATION} btn_shenqi`);
  await game.tap('ShenQiFormationLayer btn_save');
  await game.seeNoMore('ShenQiFormationLayer');
  expect([(await saved())[2]!.FU, placed()]).toEqual(['', 6]);

  await game.tap(`${FORMATION} btn_close`);
  // This answer saves and stays. The third team is now stored, while the second, whose changes
  // were dropped, is not.
  await game.tap('PromptBoardLayer btn_ok');
  expect((await saved()).map(({ FU }) => FU !== '')).toEqual([true, false, true]);
  await game.tap(`${FORMATION} btn_save`);
  await game.seeNoMore(FORMATION);
});

test('after a draw the next pair of teams takes the field, and the result follows the last battle', async () => {
  const game = await rich();
  const first = await challenge(game);
  await game.open(FORMATION);
  // Takes one hero out, so the second challenge is fought with five on the left where the first
  // had six.
  await game.tap(`${FORMATION} slot1`);
  await game.pass(400);
  await game.tap(`${FORMATION} btn_save`);
  const resp = await challenge(game);
  // Puts the earlier battles before the later ones in a single reply. The counts of 6 and then 5
  // heroes show which pair has taken the field.
  resp.battleResp.unshift(...first.battleResp);
  playFight(FightKind.CHALLENGE, resp);
  const { ctrl } = await game.view('ZyltFightLayer');
  for (const heroes of [6, 5]) await game.until(() => ctrl.leftHeros.length === heroes, LONG);
  // The result must not appear while a battle is still to come.
  expect(game.find('ZyltFightResultLayer')).toBeUndefined();
  await game.see('ZyltFightResultLayer', LONG);
  await game.seeNoMore('ZyltFightLayer');
});

test('the open view goes through the end of the season and the shut hour', async () => {
  // Starts without rich, whose leaps would pass the shut hour. The view is opened once and stays
  // open, so the captions show that it follows the season without being reopened.
  const game = await testGame('rich');
  await game.open('ZyltMainLayer');
  const captions = [];
  for (const span of ['week', 3600_000] as const) {
    await game.leap(span);
    await game.pass(1100);
    captions.push(game.text('ZyltMainLayer lab_season'));
  }
  expect(captions).toEqual(['距新赛季开始:', '距本赛季结束:']);
});
