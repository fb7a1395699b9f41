/*
 * Plays the daily dungeon through a test game, by taps on the client and by changes to the player
 * on the server. The tests follow a first win into sweeps, a fight that is left and resumed, the
 * reasons given for locked stages and themes, and the offer of paid tries. They check what the
 * player sees together with the requests sent and the gold paid.
 */
import { expect, test } from 'vitest';
import { FightType } from '../../../../../protocol/enums/fight';
import { RewardType } from '../../../../../protocol/enums/reward';
import { DungeonChanllengeRequest, DungeonSweepOneButtonRequest } from '../../../../../protocol/messages';
import { type TestGame, testGame } from '../../../../../tests/testGame';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { GameData } from '../../../../core/state/GameData';

const VIEW = 'DailyDungeonLayer';
const FIGHT = 'DailyDungeonFightLayer';
/**
 * Limit for waits that last a whole fight.
 */
const LONGEST = 180_000;

const button = (index: number) => `${VIEW} list_stage[${index}] btn_fight`;
const closeView = async (game: TestGame, name: string) => {
  (await game.view(name)).close();
  await game.settle();
};
/**
 * The rise in level brings up LevelUpLayer, which is closed here so that it does not stay over the
 * dungeon.
 */
async function atLevel(level: number) {
  const game = await testGame('new');
  await game.gm(`levelUp_${level}`);
  await closeView(game, 'LevelUpLayer');
  return game;
}

test('the starting team wins the first stage without a try, then sweeps it until it costs', async () => {
  const game = await atLevel(10);
  await game.tap('btn_lilian');
  await game.tap('DungeonLayer list_trials[0] img_bg');
  const view = await game.view(VIEW);
  const gold = GameData.getGold();
  await game.tap(button(1));
  // One stage is reached and three closed ones are shown after it, which makes 4 rows. After the
  // win two are reached, hence 5 further down.
  expect([view.list_stage.array!.length, game.toasts.at(-1)]).toEqual([4, '挑战上一难度后开启']);
  expect([view.challengeLevelByIdx(1), view.challengeLevelByIdx(0)]).toEqual([false, true]);
  await game.see('XiuLianTaWinLayer', LONGEST);
  await closeView(game, 'XiuLianTaWinLayer');
  // The win has cost nothing: both free tries are still there.
  expect([game.text(button(0)), view.lab_times.text]).toEqual(['扫荡', '今日免费次数:2']);
  expect([view.challengeLevelByIdx(0), view.list_stage.array!.length]).toEqual([false, 5]);

  await game.tap(button(1));
  // The second stage now waits for a challenge, but level 10 is below its 14. The single request
  // counted is that of the first fight.
  expect([game.toasts.at(-1), game.sent(DungeonChanllengeRequest).length]).toEqual(['等级达到14级后开启', 1]);
  for (const path of [button(0), `${VIEW} btn_onekey`]) {
    await game.tap(path);
    await closeView(game, 'RewardLayer');
  }
  // The two sweeps have used both free tries, so the button shows its price and the red dot is
  // gone.
  expect([game.text(button(0)), view.lab_times.text]).toEqual(['30', '今日剩余次数:1']);
  expect([GameData.getGold() - gold, game.find(`${VIEW} list_theme[0] img_red`)]).toEqual([75_000, undefined]);
});

test('a fight that is left goes on when the dungeon opens again, and pays once', async () => {
  const game = await testGame('middle');
  const gold = GameData.getGold();
  await game.open(VIEW);
  await game.tap(button(4));
  // Waits until the fight has gone at least one act, so that it is left halfway and not before it
  // began.
  await game.until(() => ServiceHub.fight.getFightInfo(FightType.TYPE_日常副本)?.actCount, LONGEST);
  (await game.view(FIGHT)).closeFight();
  await closeView(game, VIEW);
  await game.open(VIEW);
  await game.see(FIGHT);
  await game.see('XiuLianTaWinLayer', LONGEST);
  // Leaves time for a second payment to turn up, which the sum below would reveal.
  await game.pass(15_000);
  expect(GameData.getGold() - gold).toBe(165_000);
});

test('a closed theme and a stage beyond the power say what they wait for', async () => {
  const game = await atLevel(40);
  // Sets theme 1 to stage 101 as won, so its second row waits for a challenge and can only be held
  // back by level or power.
  game.onServer((player) =>
    Object.assign(
      player.doc('dungeon', () => ({})),
      { 1: 101 },
    ),
  );
  await game.open(VIEW);
  await game.tap(button(1));
  expect(game.toasts.at(-1)).toMatch(/^战力达到\d+后开启$/);
  expect([game.text(button(1)), game.sent(DungeonChanllengeRequest)]).toEqual(['未开启', []]);
  const locks = () => [1, 2].map((index) => game.text(`${VIEW} list_stage[${index}] lab_info`));
  expect(locks()).toEqual([expect.stringMatching(/^战力\d+开启$/), expect.stringMatching(/^战力\d+开启$/)]);
  // obstacleTo looks at the level before the power, so the same rows now name a level.
  game.onServer(({ profile }) => (profile.level = 10));
  await (await game.view(VIEW)).sendInfoCmd();
  await game.settle();
  expect(locks()).toEqual([expect.stringMatching(/^\d+级开启$/), expect.stringMatching(/^\d+级开启$/)]);
  await game.gm('levelUp_30');
  await closeView(game, 'LevelUpLayer');
  await game.tap(`${VIEW} list_theme[4]`);
  await game.see('PromptBoardLayer');
  // The refused tap has left the first theme selected.
  expect(game.find(`${VIEW} list_theme[0] img_select`)).toBeDefined();
});

test('paid tries are offered from level 60, and without VIP only while a free one is left', async () => {
  const game = await atLevel(59);
  game.onServer((player) => {
    Object.assign(
      player.doc('dungeon', () => ({})),
      { 1: 101 },
    );
    player.purse[RewardType.TYPE_DIAMOND] = 100;
  });
  const { chk_Onekey: box, lab_times } = await game.open(VIEW);
  expect(box.visible).toBe(false);
  await game.gm('levelUp_60');
  await closeView(game, 'LevelUpLayer');
  // One may tick the box without VIP here because a free try is left.
  await game.tap(`${VIEW} chk_Onekey`);
  await game.tap(`${VIEW} btn_onekey`);
  await closeView(game, 'RewardLayer');
  expect(game.sent(DungeonSweepOneButtonRequest)).toMatchObject([{ type: 1, usePayTimes: true }]);
  await game.tap(`${VIEW} chk_Onekey`);
  // The sweep took the paid try as well. With no free try and no VIP the next tap is refused, and
  // it clears the box that was ticked.
  expect([box.selected, game.toasts.at(-1), lab_times.text]).toEqual([false, 'vip等级达到1后开启', '今日剩余次数:0']);
  await game.leap('day');
  // The new day's tries appear without the test asking for them.
  await game.until(() => lab_times.text === '今日免费次数:2');
});
