/*
 * Plays the arena through its views on a test game: fights that are left, tickets, chests,
 * refreshing, likes, the turn of the week and the guide. Every test but the guide's starts from
 * `arenaAfter`, which sets the season's fights on the server and takes the tickets away before the
 * view opens. The tests then tap by path and compare texts, toasts and the requests sent.
 */
import { expect, test } from 'vitest';
import { Item } from '../../../../content/tables/goods/itemIds';
import { FightType } from '../../../../protocol/enums/fight';
import { RewardType } from '../../../../protocol/enums/reward';
import {
  ArenaChanllengePurchaseRequest,
  ArenaChanllengeStartRequest,
  ArenaChanllengeUIRequest,
  ArenaRankRequest,
  ArenaRankWorshipRequest,
  ArenaTreasureChestRequest,
} from '../../../../protocol/messages';
import { seasonOf } from '../../../../server/rules/contest/arena/arena';
import { type TestGame, testGame } from '../../../../tests/testGame';
import { contest, isUnderWay, report } from '../../../../tests/tour/fights';
import { loader } from '../../../engine/loading/loader';
import { cityOpeners } from '../city/main/cityOpeners';
import { AddItemConst } from './AddItemConst';

/**
 * The wait allowed, in milliseconds, for a fight that is played out rather than skipped.
 */
const LONG = 300_000;
const FIGHT = 'ArenaLayer list_oppo[2] btn_fight';

async function arenaAfter(fights: number) {
  const game = await testGame('middle');
  // Both changes come before `open`, so that the view starts from them. The ticket counts expected
  // below rely on an empty stock.
  game.onServer((player) => {
    seasonOf(player).fights = fights;
    delete player.bag[RewardType.TYPE_ITEM]![Item.arenaTicket];
  });
  return { game, arena: await game.open('ArenaLayer') };
}

async function closeResult(game: TestGame): Promise<void> {
  await game.tap('ArenaResultLayer img_click');
  await game.seeNoMore('ArenaResultLayer');
  await game.settle();
}

test('a fight that is left goes on: it is found again in the arena, ends in the city, and can be watched again', async () => {
  const { game, arena } = await arenaAfter(0);
  await game.tap(FIGHT, 2);
  (await game.view('ArenaFightLayer')).closeFight();
  await game.seeNoMore('ArenaFightLayer');
  arena.close();
  await game.seeNoMore('ArenaLayer');
  const again = await game.open('ArenaLayer');
  // The arena opened anew brings the fight up by itself, without a tap on the button.
  (await game.view('ArenaFightLayer')).closeFight();
  await game.seeNoMore('ArenaFightLayer');
  again.close();
  // The ladder's result is another.
  const ladder = await game.open('ArenaResultLayer', contest(FightType.TYPE_天梯));
  await game.settle();
  ladder.close();
  // An activity's demonstration counts as an arena battle too.
  const demo = await game.open('ActFightLayer', report(FightType.TYPE_ARENA));
  await game.until(() => isUnderWay(demo));
  demo.closeFight();
  await game.see('ArenaResultLayer', LONG);
  // With the result on show, no reward may be left waiting in the shared `AddItemConst`.
  expect(AddItemConst.arenaReward).toBeNull();
  await closeResult(game);

  await game.open('ArenaLayer');
  // The fight begun at the top is the one that counts: neither the ladder's result nor the
  // demonstration adds to it. Nor does the arena find a fight to return to.
  expect([game.text('ArenaLayer lab_weektimes'), game.find('ArenaFightLayer')]).toEqual(['挑战1次', undefined]);
  await game.tap('ArenaLayer btn_log');
  await game.tap('ArenaLogLayer list_records[0] btn_watch');
  await game.see('ReplayLayer');
});

test('a fight whose reply is lost with the socket counts once, and begins', async () => {
  const { game } = await arenaAfter(0);
  game.server.game.mischief.start('closeBeforeReply', { times: 1 });
  await game.tap(FIGHT);
  await game.see('ArenaFightLayer');
  // The server has begun the fight before the socket closes, so a count of 1 shows that the lost
  // reply did not lead to a second one.
  expect(game.onServer((player) => seasonOf(player).fights)).toBe(1);
});

test('skipping opens with the nineteenth fight; after the free ones tickets are bought and spent', async () => {
  // From 18, the first fight below is the nineteenth. The box refuses the tick before it and takes
  // it right after.
  const { game, arena } = await arenaAfter(18);
  await game.tap('ArenaLayer btn_skipHint');
  expect([game.toasts.at(-1), arena.chk_skip.selected]).toEqual(['本周挑战次数达到20次，才可跳过战斗', false]);
  await game.tap(FIGHT);
  await game.see('ArenaResultLayer', LONG);
  await closeResult(game);
  await game.tap('ArenaLayer chk_skip');
  // With the box ticked, the result comes up without the long wait.
  for (const _ of [2, 3]) {
    await game.tap(FIGHT);
    await closeResult(game);
  }
  expect([game.text(FIGHT), arena.chk_skip.selected]).toEqual(['1 挑战', true]);

  await game.tap('ArenaLayer btn_add');
  await game.tap('AddItemLayer btn_add');
  await game.tap('AddItemLayer btn_ok', 2);
  await game.seeNoMore('AddItemLayer');
  // The dialog starts at one and `btn_add` makes it two. One toast means that one purchase went
  // through.
  expect([game.toasts.filter((text) => text === '购买成功').length, arena.lab_tickets.text]).toEqual([1, '2']);
  await game.tap(FIGHT);
  await closeResult(game);
  expect(arena.lab_tickets.text).toBe('1');
  // The first fight was started before the box was ticked, the other three after.
  expect(game.sent(ArenaChanllengeStartRequest).map(({ skip }) => skip)).toEqual([false, true, true, true]);
});

// The limits of the count: 25 000 diamonds reach the cap of 999, 45 pay for two, and 19 don't pay
// for one, so even `btn_add` leaves 0. With a count of 0 `btn_ok` sends nothing.
test.each([
  [25_000, 'btn_max', '999', 1],
  [45, 'btn_max', '2', 1],
  [45, 'btn_minus', '0', 0],
  [19, 'btn_add', '0', 0],
])('with %i diamonds %s makes it %s tickets', async (diamonds, button, count, requests) => {
  const { game } = await arenaAfter(0);
  game.onServer(({ purse }) => Object.assign(purse, { [RewardType.TYPE_DIAMOND]: diamonds }));
  await game.settle();
  await game.tap('ArenaLayer btn_add');
  await game.tap(`AddItemLayer ${button}`);
  expect((await game.view('AddItemLayer')).lab_num.text).toBe(count);
  await game.tap('AddItemLayer btn_ok');
  expect(game.sent(ArenaChanllengePurchaseRequest)).toHaveLength(requests);
});

test('a ready chest opens once; any other shows what is in it', async () => {
  const { game } = await arenaAfter(10);
  await game.tap('ArenaLayer box_0 img_box');
  await game.closeRewards();
  // By now `box_0` has been claimed, and ten fights are not enough for `box_5`; both show their
  // contents instead.
  for (const chest of ['box_0', 'box_5']) {
    await game.tap(`ArenaLayer ${chest} img_box`);
    await game.tap('PublicReceiveLayer btn_receive');
    await game.seeNoMore('PublicReceiveLayer');
  }
  expect(game.sent(ArenaTreasureChestRequest)).toMatchObject([{ weekbox: 101 }]);
});

test('refreshing rests for three seconds; heads and the defence button lead on', async () => {
  const { game, arena } = await arenaAfter(0);
  await game.tap('ArenaLayer btn_refresh');
  // The button counts down in its own text and is disabled meanwhile; 3100 ms carry it just past
  // the end.
  expect([game.text('ArenaLayer btn_refresh'), arena.btn_refresh.disabled]).toEqual(['3', true]);
  await game.pass(3100);
  expect([game.text('ArenaLayer btn_refresh'), arena.btn_refresh.disabled]).toEqual(['刷新', false]);
  await game.tap('ArenaLayer list_oppo[1] img_headFrame');
  const card = await game.view('PersonalInfoLayer');
  // The card's name may come in after the card has opened, so it is waited for.
  await game.until(() => card.lab_name.text === game.text('ArenaLayer list_oppo[1] lab_name'));
  card.close();
  await game.tap('ArenaLayer btn_defence');
  await game.see('BuZhenLayer');
});

test('the sixth like is not sent, and the end of the season asks for the tab that is shown', async () => {
  const { game, arena } = await arenaAfter(0);
  arena.tab_page.selectedIndex = 1;
  await game.settle();
  const like = (row: number) => game.tap(`ArenaLayer list_rank[${row}] btn_like`);
  // Each like brings rewards, which have to be closed before the next row can be tapped.
  for (let row = 0; row < 5; row++) {
    await like(row);
    await game.closeRewards();
  }
  await like(5);
  expect([game.toasts.at(-1), game.text('ArenaLayer list_rank[0] lab_fans')]).toEqual(['今日膜拜次数已达上限', '1']);
  expect(game.sent(ArenaRankWorshipRequest)).toHaveLength(5);

  await game.leap('week');
  await game.pass(3000);
  // The ranking asked once when its tab was chosen and again at the new week. The request for the
  // opponents stays at the one from the opening.
  expect([game.sent(ArenaRankRequest).length, game.sent(ArenaChanllengeUIRequest).length]).toEqual([2, 1]);
});

test('the open arena begins the new season by itself', async () => {
  const { game } = await arenaAfter(12);
  await game.leap('week');
  await game.pass(1100);
  // No tap lies between the leap and the zero; the second request is the view's own.
  expect([game.text('ArenaLayer lab_weektimes'), game.sent(ArenaChanllengeUIRequest).length]).toEqual(['挑战0次', 2]);
});

test('the fight covers the opponents while its background is on the way', async () => {
  const { game } = await arenaAfter(0);
  const { fetcher } = loader;
  // Takes over the promise's resolver, so that the test decides when the background lands.
  let arrive = () => {};
  const background = new Promise<void>((done) => (arrive = done));
  loader.fetcher = async (address, signal) => {
    // This address alone is held back; other files load as usual.
    if (address.includes('map/jingjichang')) await background;
    return fetcher(address, signal);
  };
  await game.tap(FIGHT);
  await game.see('ArenaFightLayer img_curtain');
  arrive();
  await game.seeNoMore('ArenaFightLayer img_curtain');
});

test('the guide opens the arena and challenges by index', async () => {
  const game = await testGame('middle');
  cityOpeners.openjingjichang({ isGuide: true });
  const arena = await game.view('ArenaLayer');
  await game.until(() => arena.sk_own.isPlaying && arena.sk_opponent.isPlaying);
  // Index 3 is refused and 0 accepted, so the fight that opens comes from the second call.
  expect([arena.challengeAt(3), arena.challengeAt(0)]).toEqual([false, true]);
  await game.see('ArenaFightLayer');
  // `toMatchObject` compares the length of an array too, so each request was sent exactly once,
  // with the guide's mark.
  for (const request of [game.sent(ArenaChanllengeUIRequest), game.sent(ArenaChanllengeStartRequest)])
    expect(request).toMatchObject([{ guide: true }]);
});
