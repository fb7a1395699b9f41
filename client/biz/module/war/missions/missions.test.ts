/*
 * Plays the missions through the game's own views against a test server, and checks the automatic
 * pick by itself. A test starts its own game, taps its way through the list and the choice of
 * heroes, and compares toasts, labels, sent requests or the list's content. The steps build on one
 * another, so their order within a test matters.
 */
import { expect, test } from 'vitest';
import { Item } from '../../../../../content/tables/goods/itemIds';
import { RewardType } from '../../../../../protocol/enums/reward';
import {
  BanditProgressAcquireRequest,
  BanditTaskDeliverRequest,
  BanditUpdateRequest,
} from '../../../../../protocol/messages';
import { testGame } from '../../../../../tests/testGame';
import { UIText } from '../../../../core/text/UIText';
import { HOUR } from '../../../../core/utils/durations';
import { autoPick, conditionsOf, type Mission, MissionState, rowOf, stateOf } from './missionRules';

test('a beginner sends heroes on the first mission of the list, and collects when it ends before their eyes', async () => {
  const game = await testGame('new');
  game.onServer(({ profile, purse }) => {
    profile.level = 12;
    purse[RewardType.TYPE_情报] = 2300;
  });
  await game.reload();
  await game.tap('btn_war');
  await game.tap('NewWarLayer btnJiaofei');
  const { lst_items } = await game.view('JiaoFeiLayer');
  await game.tap('JiaoFeiLayer lst_items[0] btn_accept');
  const row = rowOf(lst_items.array![0]);
  // Nobody is chosen yet, so this send must bring the toast about the star. The automatic pick
  // then fills the party, and the second send goes through.
  await game.tap('JiaoFeiSelLayer btn_send');
  await game.tap('JiaoFeiSelLayer btn_auto');
  await game.tap('JiaoFeiSelLayer btn_send');
  await game.see('JiaoFeiLayer lst_items[0] img_stamp');
  await game.pass(1000);
  await game.tap('JiaoFeiLayer btn_all');
  expect(game.toasts).toEqual([`需要一个${row.parameter[0]}星英雄`, UIText.TEXT_JIAOFEI_TIP]);
  // Of the 2300 set above 100 remain, so the mission took 2200.
  expect(game.text('JiaoFeiLayer lab_intel')).toBe('100/10000');

  await game.tap('JiaoFeiLayer lst_items[0] btn_accept');
  const offered = (await game.view('JiaoFeiSelLayer')).list_heroes.array!;
  // The beginner has three heroes, and those away on a mission are not offered again.
  expect(offered).toHaveLength(3 - game.sent(BanditTaskDeliverRequest)[0]!.sending.length);
  await game.tap('JiaoFeiSelLayer close');
  // The row gives seconds, the leap takes milliseconds.
  await game.leap(row.time * 1000);
  await game.pass(1000);
  await game.tap('JiaoFeiLayer btn_all');
  await game.see('RewardLayer');
  expect(lst_items.array!.filter(({ time }) => time > 0)).toEqual([]);
});

test('the list is in order, a mission is sped up, refreshes end at the purse, and a new day deals anew', async () => {
  const game = await testGame('middle');
  game.onServer(({ bag }) => delete bag[RewardType.TYPE_ITEM]![Item.banditTicket]);
  const { lst_items } = await game.open('JiaoFeiLayer');
  const missions = (): readonly Mission[] => lst_items.array!;
  const { FINISHED, OPEN, RUNNING } = MissionState;
  // Place 0 is finished and place 7 is running, so places 1 to 6 hold the open missions, among
  // which quality must not rise.
  const qualities = missions()
    .slice(1, 7)
    .map((mission) => rowOf(mission).quality);
  expect(missions().map(stateOf)).toEqual([FINISHED, ...Array(6).fill(OPEN), RUNNING]);
  expect(qualities).toEqual(qualities.toSorted().reverse());

  await game.tap('JiaoFeiLayer lst_items[1] btn_accept');
  // The first three taps fill the party, the tap on 3 finds no room, and the second tap on 1 takes
  // that hero out again. The others close up, which leaves heroes 0 and 2 and then null.
  for (const place of [0, 1, 2, 3, 1]) await game.tap(`JiaoFeiSelLayer list_heroes[${place}]`);
  const { list_party, list_heroes } = await game.view('JiaoFeiSelLayer');
  expect(list_party.array).toEqual([list_heroes.array![0], list_heroes.array![2], null]);
  await game.tap('JiaoFeiSelLayer close');

  await game.tap('JiaoFeiLayer lst_items[7] btn_hurry');
  (await game.view('RewardLayer')).close();
  expect(missions().map(stateOf)).not.toContain(RUNNING);

  // One short of the price of 50, so the third refresh must not reach the server.
  game.onServer(({ purse }) => Object.assign(purse, { [RewardType.TYPE_DIAMOND]: 49 }));
  for (const button of ['btn_free', 'btn_free', 'btn_refresh']) {
    // Worked out again before each tap, since a refresh deals other missions. An open one of
    // quality 4 or more brings a prompt that has to be confirmed first.
    const asks = missions().some((mission) => mission.time === 0 && rowOf(mission).quality >= 4);
    await game.tap(`JiaoFeiLayer ${button}`);
    if (asks) await game.tap('PromptBoardLayer btn_ok');
  }
  expect([game.sent(BanditUpdateRequest).length, game.text('JiaoFeiLayer lab_refresh')]).toEqual([2, '50']);

  await game.leap(24 * HOUR);
  await game.see('JiaoFeiLayer btn_free');
  expect(game.sent(BanditProgressAcquireRequest)).toHaveLength(3);
});

test('a new day waits until the heroes of a mission are chosen, and then deals anew', async () => {
  const game = await testGame('middle');
  const { lst_items } = await game.open('JiaoFeiLayer');
  await game.tap('JiaoFeiLayer lst_items[1] btn_accept');
  // The array itself is kept, because toBe compares identity: a new deal would show even if its
  // missions were equal.
  const yesterday = lst_items.array;
  await game.leap('day');
  await game.pass(2000);
  expect(lst_items.array).toBe(yesterday);
  await game.tap('JiaoFeiSelLayer close');
  await game.until(() => lst_items.array !== yesterday);
});

test('a privilege that is bought over the list brings its free refresh at once', async () => {
  const game = await testGame('middle');
  // The first way into the shop decides that it leaves other views open.
  (await game.open('ChongZhiLayer')).close();
  await game.open('JiaoFeiLayer');
  // Uses up both free refreshes, so that btn_free at the end shows the privilege at work.
  for (let free = 2; free > 0; free--) await game.ask(BanditUpdateRequest);
  await game.cut();
  await game.see('JiaoFeiLayer btn_refresh');
  await game.tap('JiaoFeiLayer btn_privilege');
  const shop = await game.view('ChongZhiLayer');
  await game.settle();
  shop.list_tqsd_tqsdlist.scrollTo(2);
  await game.tap('ChongZhiLayer list_tqsd_tqsdlist[2] btn_buy');
  await game.closeRewards();
  shop.close();
  await game.see('JiaoFeiLayer btn_free');
});

test('the auto pick takes the weakest that will do, none twice and no more than three', async () => {
  await testGame('new');
  // Each is written as camp and star.
  const offered = [19, 14, 13, 24, 22, 33, 57, 55].map((hero) => ({
    hero,
    dataId: 2040105 + Math.floor(hero / 10) * 100_000,
    star: hero % 10,
    level: 1,
  }));
  // Star and camps, then the expected party. In the third case camps 2 and 3 give 22 and 33,
  // neither with 5 stars, so 19 joins as the first offered hero that has them. In the sixth 19
  // would bring the 8 stars, but the party is already full.
  const cases: [[number, ...number[]], number[]][] = [
    [
      [4, 1, 2, -1],
      [14, 22],
    ],
    [
      [4, 3, 2, -1],
      [33, 24],
    ],
    [
      [5, 2, 3, -1],
      [22, 33, 19],
    ],
    [[3, 1, 1, -1], [13]],
    [
      [6, 2, 2, 3],
      [22, 33, 19],
    ],
    [
      [8, 2, 3, 5],
      [22, 33, 55],
    ],
    [[2, 6, -1, -1], [19]],
  ];
  for (const [parameter, party] of cases)
    expect(autoPick(offered, conditionsOf({ parameter })).map(({ hero }) => hero)).toEqual(party);
});
