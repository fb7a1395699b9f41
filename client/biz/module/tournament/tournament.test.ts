/*
 * Plays through tournament weeks in a test game, tapping the views as a player would and moving
 * the clock with `leap`. Small helpers work on the open views, while `leapTo` and `playGroup`
 * bring the season to a wanted state. The long tests are each one continuous run in which later
 * steps build on what earlier ones left on client and server, so their order matters. The last two
 * check `tipFor` and `thronesOf` on their own, without a game.
 */
import { expect, test } from 'vitest';
import { KowLevel, KowState } from '../../../../protocol/enums/tournament';
import {
  KowFinalInfoRequest,
  KowGroupChanllengeRequest,
  KowGroupInfoRequest,
  KowGroupUIRequest,
} from '../../../../protocol/messages';
import { entryOf, tournamentCalendar } from '../../../../server/rules/contest/tournament/state';
import { mailboxOf } from '../../../../server/rules/social/letters';
import { type TestGame, testGame } from '../../../../tests/testGame';
import { KowTab } from '../../../core/enums/tabs';
import { tipFor } from './finals/bracket';
import { thronesOf } from './kings/thrones';
import { leapTo, playGroup } from './tourSeason';

/**
 * For the wait on a fight that is watched to its end before the result appears.
 */
const LONG = 300_000;

async function tapTab(game: TestGame, tab: KowTab): Promise<void> {
  await game.tap((await game.view('TXDYMainLayer')).tab_page.tab(tab)!);
}

/**
 * Waits until the view has gone, so that the next tap meets what was under it.
 */
async function close(game: TestGame, view: string): Promise<void> {
  await game.tap(`${view} close`);
  await game.seeNoMore(view);
}

/** The buttons that show, and the tabs that can be chosen. */
async function controls(game: TestGame) {
  // Buttons come first, in the order written here, and the tabs after them, so a test can compare
  // everything on offer with one array.
  const { tab_page } = await game.view('TXDYMainLayer');
  return [
    ...['bet', 'status', 'log'].filter((name) => game.find(`TXDYMainLayer btn_${name}`)),
    ...Object.values(KowTab).filter((tab) => !tab_page.tab(tab)!.disabled),
  ];
}

test('from the hub through the group stage: worship, challenges, refreshes, records and standings', async () => {
  const game = await testGame('rich');
  await game.open('KuaFuZhanLayer');
  await game.tap('KuaFuZhanLayer list_modes[1] img_bg');
  expect(await controls(game)).toEqual([KowTab.KINGS]);
  await game.tap('TXDYBaZhuLayer btn_worship1', 2);
  await game.pass(100);
  expect([game.toasts.at(-1), game.text('TXDYBaZhuLayer lab_fans1')]).toEqual(['获得3000灵石', '1']);

  // Three hours on, the group stage has begun. The short `pass` after a leap gives the open view
  // time to follow.
  await game.leap(3 * 3600_000);
  await game.pass(1100);
  expect(await controls(game)).toEqual(['status', 'log', KowTab.KINGS, KowTab.GROUP]);
  await tapTab(game, KowTab.GROUP);
  // One of the two labels is hidden, and the fallback reads the other: free at first, then 20
  // after one refresh.
  const price = () => game.text('TXDYXiaoZuLayer lab_free') ?? game.text('TXDYXiaoZuLayer lab_price');
  expect(price()).toBe('免费');
  await game.tap('TXDYXiaoZuLayer btn_refresh');
  expect(price()).toBe('20');

  // This fight is watched and the next one skipped, so both branches of the group page's
  // `onFought` are taken.
  await game.tap('TXDYXiaoZuLayer list_oppo[0] btn_fight', 2);
  await game.see('TXDYFightLayer');
  await game.see('ArenaResultLayer', LONG);
  await game.tap('ArenaResultLayer img_click');
  await game.tap('TXDYXiaoZuLayer chk_skip');
  await game.tap('TXDYXiaoZuLayer list_oppo[2] btn_fight');
  await game.closeRewards();
  // Two fights leave 8 of the 10 tries, and exactly two requests may have been sent for them.
  expect([game.text('TXDYXiaoZuLayer lab_times'), game.sent(KowGroupChanllengeRequest).length]).toEqual(['8/10', 2]);

  await game.tap('TXDYMainLayer btn_log');
  await game.tap('TXDYLogLayer list_records[1] img_frameOther');
  (await game.view('PersonalInfoLayer')).close();
  await game.seeNoMore('PersonalInfoLayer');
  await close(game, 'TXDYLogLayer');

  // Takes the player out of the group on the server only. The view has to learn of it by asking,
  // after which the log button and the group tab are gone while the standings stay open to all.
  game.onServer((player) => {
    entryOf(player).group = 0;
  });
  await tapTab(game, KowTab.KINGS);
  expect(await controls(game)).toEqual(['status', KowTab.KINGS]);
  await game.tap('TXDYMainLayer btn_status');
  await game.tap('TXDYSaiKuangLayer btn_left');
  // The tap to the left at group 1 sends nothing. Seven of these eight lead from 1 to 8 and the
  // last one meets the end, so with the request made on opening each group is asked for once.
  for (let turns = 0; turns < 8; turns++) await game.tap('TXDYSaiKuangLayer btn_right');
  expect(game.sent(KowGroupInfoRequest).map(({ group }) => group)).toEqual([1, 2, 3, 4, 5, 6, 7, 8]);
  expect(game.text('TXDYSaiKuangLayer lab_own')).toBe('修士未参赛');
  await game.tap('TXDYSaiKuangLayer list_members[1] img_headFrame');
  await game.see('PersonalInfoLayer');
});

test('while the season is being prepared the hub only says so', async () => {
  const game = await testGame('rich');
  await game.leap('week');
  await game.open('KuaFuZhanLayer');
  await game.tap('KuaFuZhanLayer list_modes[1] img_bg');
  await game.settle();
  // The toast is not enough on its own: the main view must not have opened either.
  expect([game.toasts.at(-1), game.find('TXDYMainLayer')]).toEqual(['新赛季准备中', undefined]);
});

test.for([KowTab.KINGS, KowTab.GROUP, KowTab.FINALS])('on tab %i the open view follows a whole week', async (tab) => {
  const game = await testGame('rich');
  // The finals tab cannot be chosen before the best eight, so its run starts later than the other
  // two.
  await leapTo(game, tab === KowTab.FINALS ? KowState.TOP8 : KowState.GROUP);
  await game.open('TXDYMainLayer');
  await tapTab(game, tab);
  const timeLine = () => game.text('TXDYMainLayer lab_time');
  const before = timeLine();
  const seen: unknown[] = [];
  // Each turn leaps to the end of the current state. As many turns as there are states lead once
  // round the calendar, into the same state of the next season.
  for (const _ of Object.values(KowState)) {
    const { end } = game.onServer((_, turn) => tournamentCalendar.now(turn));
    await game.leap(end - game.server.game.now());
    await game.pass(1100);
    // Stored under the number of the state and not in the order of visiting, so all three starting
    // points must give the same array.
    seen[game.onServer((_, turn) => tournamentCalendar.now(turn).state)] = await controls(game);
  }
  // States 0 and 1 offer the kings alone, 2 is the group stage, and 3 to 6 run from the best eight
  // to the end.
  expect(seen).toEqual([
    ...Array(2).fill([KowTab.KINGS]),
    ['status', 'log', KowTab.KINGS, KowTab.GROUP],
    ...Array(4).fill(['bet', KowTab.KINGS, KowTab.FINALS]),
  ]);
  // The page is that of the new season, and nothing was asked for that is refused.
  expect(timeLine()).not.toBe(before);
  expect(game.toasts).toEqual([]);
});

test('a diligent player reaches the finals; the open bracket follows the rounds, and bets are won and lost', async () => {
  const game = await testGame('rich');
  await playGroup(game);
  await game.open('TXDYMainLayer');
  await tapTab(game, KowTab.GROUP);
  const { endTime } = await game.ask(KowGroupUIRequest);
  // Leaps exactly to the end of the stage while the group page is open, to see the main view move
  // on by itself.
  await game.leap(endTime - game.server.game.now());
  await game.pass(1100);
  expect(await controls(game)).toEqual(['bet', KowTab.KINGS, KowTab.FINALS]);
  await tapTab(game, KowTab.FINALS);
  const page = await game.view('TXDYGuanJunLayer');
  expect(page.lab_tip.text).toBe('恭喜修士晋级8强');

  await game.tap('TXDYMainLayer btn_bet');
  const betting = await game.view('TXDYJingCaiLayer');
  const FIRST = 'TXDYJingCaiLayer list_match[0]';
  // Names the parts of the first match that are visible, so one comparison also catches a part
  // that should have gone, such as the bet buttons once a bet is placed.
  const shown = () =>
    ['btn_betL', 'btn_betR', 'img_backedL', 'img_backedR', 'img_resultL', 'btn_look'].filter((name) =>
      game.find(`${FIRST} ${name}`),
    );
  expect([shown(), game.text(`${FIRST} lab_stakeL`)]).toEqual([['btn_betL', 'btn_betR'], '50万']);
  await game.tap(`${FIRST} btn_betR`, 2);
  expect(shown()).toEqual(['img_backedR']);
  // Bets on the remaining matches too, on both sides, which makes four bets for the letters
  // counted below.
  for (const match of [1, 2, 3]) {
    // A match further down may have no row to tap until the list is scrolled to it.
    betting.list_match.scrollTo(match);
    await game.tap(`TXDYJingCaiLayer list_match[${match}] btn_bet${match === 1 ? 'R' : 'L'}`);
  }
  await close(game, 'TXDYJingCaiLayer');

  const count = (nodes: readonly { name: string; visible: boolean }[], name: RegExp) =>
    nodes.filter((node) => node.visible && name.test(node.name)).length;
  // Counts the visible marks, the visible lines of decided matches and the signs of the figures,
  // in that order.
  const bracket = () => [
    count(page.box_marks.children, /^ani_/),
    count([...page.box_lines.children, page.img_winL, page.img_winR], /^img_(1_|2_|win)/),
    game.findAll('TXDYGuanJunLayer img_sign').length,
  ];
  // `page` is the view opened before the first leap and is not opened again, so the counts show
  // that it follows the rounds while open.
  const rounds = [bracket()];
  for (const state of [KowState.TOP4, KowState.FINAL, KowState.OVER]) {
    await leapTo(game, state);
    await game.pass(1100);
    rounds.push(bracket());
  }
  // A decided match removes two marks and adds one line and one sign. Four matches turn [8, 0, 8]
  // into [4, 4, 12], two more give [2, 6, 14], and the final gives [0, 7, 15].
  expect(rounds).toEqual([
    [8, 0, 8],
    [4, 4, 12],
    [2, 6, 14],
    [0, 7, 15],
  ]);
  const titles = game.onServer((player) => mailboxOf(player).letters.map(({ title }) => title));
  const { finalInfo } = await game.ask(KowFinalInfoRequest);
  // `battleResult` counts from 1, so 1 means `players[0]`. A bet is won where the winner is the
  // player who was liked.
  const won = finalInfo.filter(({ players, battleResult }) => players[battleResult - 1]!.liked).length;
  // At least one bet has to be won and one lost, or one of the two kinds of letter would go
  // unchecked.
  expect([won > 0, won < 4]).toEqual([true, true]);
  const mailed = (title: string) => titles.filter((one) => one === `天下第一${title}`).length;
  // Each of the four bets brings one letter, so with 3 won there is 1 for a lost bet. The season's
  // reward comes once.
  expect(['竞猜奖励', '竞猜结果', '赛季奖励'].map(mailed)).toEqual([won, 4 - won, 1]);

  await game.tap('TXDYGuanJunLayer img_playerwin');
  await close(game, 'PersonalInfoLayer');
  await game.tap('TXDYMainLayer btn_bet');
  await game.see(FIRST);
  // With the season over the list begins with the final, which offers a look at the battle in
  // place of the bet buttons.
  expect([shown(), game.text(`${FIRST} lab_round`)]).toEqual([['img_resultL', 'btn_look'], '决赛']);
  await game.tap(`${FIRST} btn_look`);
  await game.see('ReplayLayer');
});

// Congratulations need a level equal to the furthest anyone has reached. A finalist is
// congratulated while the final is the furthest, but reads as knocked out once there is a
// champion.
test.each([
  [KowLevel.NONE, KowLevel.TOP8, '没有入围/已被淘汰'],
  [KowLevel.FINAL, KowLevel.CHAMPION, '没有入围/已被淘汰'],
  [KowLevel.TOP4, KowLevel.TOP4, '恭喜修士晋级4强'],
  [KowLevel.FINAL, KowLevel.FINAL, '恭喜修士晋级决赛'],
  [KowLevel.CHAMPION, KowLevel.CHAMPION, '恭喜修士夺冠'],
])('level %i reads, where the furthest is %i, %s', (own, best, tip) => {
  expect(tipFor(own, best)).toBe(tip);
});

test('of three in the best four the first and the last are shown, and a place without a king stays empty', () => {
  // The index tells kings of equal level apart. Index 3 has level 1 and takes the first place,
  // nobody has level 2, and of 0, 2 and 4 on level 3 the middle one is left out.
  const kings = [3, 4, 3, 1, 3].map((level, index) => ({ level, index }));
  expect(Object.values(thronesOf(kings)).map((king) => king?.index)).toEqual([3, undefined, 0, 4]);
});
