/*
 * Plays the boss lair through the real client against a test server, tapping buttons by path and
 * reading labels back. Other members' blows are made directly on the server with wound, so the
 * tests can choose the life that is left. Between them the cases cover spending and buying tries,
 * a boss that falls while it is being watched, and looking at other chapters.
 */
import { expect, test } from 'vitest';
import {
  UnionBossChanllengeExecuteRequest,
  UnionBossRequest,
  UnionBossSweepRequest,
} from '../../../../../protocol/messages';
import { bossOf, strike } from '../../../../../server/rules/guild/boss';
import { guildFor } from '../../../../../server/rules/guild/rights';
import { type TestGame, testGame } from '../../../../../tests/testGame';
import { isRed } from '../../../common/redPoint/isRed';

async function enter(game: TestGame) {
  await game.tap('MainMenuLayer btn_gang');
  await game.tap('GangMainLayer btn_boss');
  const lair = await game.view('GangBossLayer');
  // Leaves time for the delayed scroll to the current chapter.
  await game.pass(500);
  return lair;
}

/** Buttons ignore a second tap that follows at once. */
async function tap(game: TestGame, path: string): Promise<void> {
  await game.pass(1000);
  await game.tap(path);
}

/** Another member leaves so many thousandths of the current boss's life. */
const wound = (game: TestGame, left: number) =>
  game.onServer((player, turn) => {
    const guild = guildFor(player);
    const { residual, row } = bossOf(turn, guild);
    // Deals the difference between the life now and the life wanted: at 1000 of 1000 with left
    // 574, the blow is 426. With left 0 it takes everything and the next boss comes up.
    strike(turn, guild, 'r0', residual - (row.life * left) / 1000);
  });

test('a member fights, sweeps, and buys a try for what was tapped, but not for what was called off', async () => {
  const game = await testGame('rich');
  const lair = await enter(game);
  // No damage has been dealt yet, so sweeping is disabled although three tries are left.
  expect([lair.btn_sweep.disabled, lair.lab_times.text, isRed('联盟_BOSS按钮')]).toEqual([true, '3', true]);
  await game.tap('GangBossLayer btn_fight');
  await game.tap('BuZhenLayer btn_save');
  await game.view('GangBossFightLayer');
  await game.see('XiuLianTaWinLayer', 180_000);
  const total = game.text('XiuLianTaWinLayer lab_subtitle');
  expect(total).toMatch(/^总伤害：[1-9]\d+$/);
  await game.tap('XiuLianTaWinLayer btn_ok');
  for (let sweep = 0; sweep < 2; sweep++) {
    await tap(game, 'GangBossLayer btn_sweep');
    await game.see('XiuLianTaWinLayer');
    // A sweep repeats the total of the fight.
    expect(game.text('XiuLianTaWinLayer lab_subtitle')).toBe(total);
    await game.tap('XiuLianTaWinLayer btn_ok');
  }
  // One fight and two sweeps have used the three tries, which also puts out the red point.
  expect([lair.lab_times.text, isRed('联盟_BOSS按钮')]).toEqual(['0', false]);

  // This sweep is called off at the prompt. The purchase after it comes from the buy button and
  // must not revive it, so the count of sweeps sent stays at 2.
  await tap(game, 'GangBossLayer btn_sweep');
  await game.tap('PromptBoardLayer btn_no');
  await tap(game, 'GangBossLayer btn_buy');
  await game.tap('PromptBoardLayer btn_ok');
  expect([lair.lab_times.text, lair.lab_buytimes.text, game.sent(UnionBossSweepRequest).length]).toEqual(['1', '3', 2]);

  await tap(game, 'GangBossLayer btn_sweep');
  await game.tap('XiuLianTaWinLayer btn_ok');
  await tap(game, 'GangBossLayer btn_fight');
  // The bought try went into the sweep above, so the fight leads to a second purchase, now at 80.
  expect((await game.view('PromptBoardLayer')).html_desc.innerHTML).toContain('>80<');
  await game.tap('PromptBoardLayer btn_ok');
  await game.view('BuZhenLayer');
  // Buying goes on to the formation view, but nothing is struck until the formation is saved
  // there.
  expect(game.sent(UnionBossChanllengeExecuteRequest)).toHaveLength(1);
});

test.for(['btn_sweep', 'btn_fight'])(
  'a boss killed by another member gives way to the next at %s, for no try',
  async (button) => {
    const game = await testGame('rich');
    // The strike gives the member damage on this boss, without which the sweep button would be
    // disabled. It also uses one of the three tries.
    await game.ask(UnionBossChanllengeExecuteRequest);
    const lair = await enter(game);
    const name = lair.lab_bossName.text;
    wound(game, 0);
    await game.tap(`GangBossLayer ${button}`);
    if (button === 'btn_fight') await game.tap('BuZhenLayer btn_save');
    await game.until(() => lair.lab_bossName.text !== name);
    // Two tries remain, so the refused action cost none. Sweeping is disabled again because the
    // new boss has no damage from this member.
    expect([game.toasts.at(-1), lair.lab_times.text, lair.btn_sweep.disabled]).toEqual(['该首领已被击杀', '2', true]);
    expect(game.find('GangBossFightLayer')).toBeUndefined();
  },
);

test('earlier chapters can be looked at, later ones not, and neither moves the current boss', async () => {
  const game = await testGame('rich');
  await game.ask(UnionBossRequest);
  // Kills the first two bosses and leaves the third 57.4 percent of its life, which the label
  // rounds down to 57.0%.
  for (const left of [0, 0, 574]) wound(game, left);
  const lair = await enter(game);
  expect([lair.lab_bar.text, lair.img_killed.visible]).toEqual(['57.0%', false]);
  // Index 3 is the fourth chapter, one beyond the current boss.
  await game.tap('GangBossLayer list_boss[3]');
  expect(game.toasts.at(-1)).toBe('请先通关上一关');

  // The layer has scrolled to the current chapter, so the list goes back to bring index 1, a
  // killed boss, into view.
  lair.list_boss.scrollTo(0);
  await game.tap('GangBossLayer list_boss[1]');
  expect([lair.lab_bar.text, lair.img_killed.visible, lair.btn_fight.disabled]).toEqual(['0.0%', true, true]);
  await game.tap('GangBossLayer img_leaders');
  await game.view('GangBossRankLayer');
  await game.settle();
  expect(game.text('GangBossRankLayer lab_nameFirst')).toBe(game.text('GangBossLayer list_top[0] lab_name'));
  // The player never struck this boss, so the own panel appears without a place.
  expect(game.text('GangBossRankLayer panel_self lab_rank')).toBe('未上榜');
  await game.tap('GangBossRankLayer close');

  // The reply for the first of two quick taps comes when the second is already chosen.
  for (const chapter of [0, 2]) game.find(`GangBossLayer list_boss[${chapter}]`)!.event('click');
  await game.settle();
  expect([lair.lab_bar.text, lair.btn_fight.disabled]).toEqual(['57.0%', false]);
  await game.tap('GangBossLayer btn_reward');
  await game.tap('GangBossRewardLayer close');
  await game.tap('GangBossLayer close');
  await game.see('GangMainLayer btn_boss');
});
