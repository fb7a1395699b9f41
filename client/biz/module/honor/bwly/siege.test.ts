/*
 * Plays the siege through the real views against a test server, with the clock moved instead of
 * waited for. siegeAt brings the game to the start of a state, a leap then stops shortly before
 * its end, and the countdown in the city does the rest. The longer tests follow an attacker, a
 * fight that outlasts the siege, and a guard; the last checks mergeSiege alone, without a game.
 */
import { expect, test } from 'vitest';
import { SiegeAction, SiegeState } from '../../../../../protocol/enums/siege';
import {
  GuardChanllengeRequest,
  GuardChanllengeResponse,
  GuardSubRequest,
  SiegeInfo,
} from '../../../../../protocol/messages';
import { type TestGame, testGame } from '../../../../../tests/testGame';
import { getTimeNow } from '../../../../core/general/clock';
import { LinkGo } from '../../../../ui/helper/LinkGo';
import { ViewMgr } from '../../../../ui/view/ViewMgr';
import { mergeSiege } from './siege';
import { siegeAt } from './tourSiege';

const [HALL, WAIT, BEGIN, PANEL] = ['HonorMainLayer', 'BwlyWaitLayer', 'BwlyBeginLayer', 'BwlyBattleLayer'] as const;

/**
 * The siege is the card at index 2 of the hall; which city view opens then depends on the state.
 */
async function enter(game: TestGame): Promise<void> {
  await game.open(HALL);
  await game.tap(`${HALL} list_modes[2] img_bg`);
}

/** As if all that they do in this round were done already. */
const keepInventedAway = (game: TestGame) =>
  game.onServer((_, turn) => {
    // The row has to exist by now, so call this after siegeAt, which has already asked the server
    // for the siege.
    turn.find<{ until: number }>('siege/front')!.until = Number.MAX_SAFE_INTEGER;
  });

test('an attacker waits for the siege, inspires, fights up to the limit and buys the cool-down off', async () => {
  const game = await testGame('rich');
  const { endtime } = await siegeAt(game, SiegeState.CHOSEN);
  keepInventedAway(game);
  // Ten seconds are left. The countdown runs them out and pauses two more, which fits into the 15
  // seconds allowed for the next view below.
  await game.leap(endtime - getTimeNow() - 10_000);
  await enter(game);
  await game.view(WAIT);
  await game.view(BEGIN, 15_000);
  expect(game.find(WAIT)).toBeUndefined();
  expect(game.text(`${BEGIN} btn_battle lab_text`)).toBe('攻城');

  await game.tap(`${BEGIN} btn_battle`);
  const panel = await game.view(PANEL);
  expect([panel.box_guards.visible, panel.box_empty.visible, panel.lab_life.text]).toEqual([false, true, '100.00%']);
  await game.tap(`${PANEL} btn_inspire`);
  await game.until(() => panel.lab_bonus.text !== '0%');
  expect([game.toasts.at(-1), panel.btn_inspire.disabled, panel.lab_inspire.visible]).toEqual(['鼓舞成功', true, true]);

  await game.tap(`${PANEL} btn_attack`);
  await game.view('BwlyFightLayer');
  // A whole fight is played out here, hence the limit of ten minutes.
  await game.view('XiuLianTaWinLayer', 600_000);
  (await game.view('XiuLianTaWinLayer')).close();
  expect(panel.lab_ownDamage.text).toBe(`${game.received(GuardChanllengeResponse)[0]!.damage}`);
  expect(game.sent(GuardSubRequest).length).toBeGreaterThan(1);

  // The city keeps the cool-downs while the panel is closed.
  panel.close();
  await game.pass(60_000);
  // Sent straight to the server, so that the limit is reached without playing more fights.
  for (let attacks = 0; attacks < 3; attacks++) await game.ask(GuardChanllengeRequest);
  await game.pass(1000);
  await game.ask(GuardChanllengeRequest);
  await game.tap(`${BEGIN} btn_battle`);
  const again = await game.view(PANEL);
  await game.pass(20_000);
  // The attack is still locked after 20 seconds, while the inspiration from before the fight has
  // had over 80 seconds to cool down.
  expect([again.btn_attack.disabled, again.btn_inspire.disabled]).toEqual([true, false]);
  await game.pass(12_000);
  // The button is free 32 seconds after the panel opened, yet there is still a cool-down to buy
  // off in the next step.
  expect(again.btn_attack.disabled).toBe(false);
  await game.tap(`${PANEL} btn_reset`);
  await game.tap('PromptBoardLayer btn_ok');
  expect([game.toasts.at(-1), again.lab_attack.text, again.img_clock.visible]).toEqual(['刷新成功', '00:00:00', false]);
});

test('the end of the siege waits for the fight, its result and the shop', async () => {
  const game = await testGame('rich');
  const { endtime } = await siegeAt(game, SiegeState.RUNNING);
  keepInventedAway(game);
  await game.leap(endtime - getTimeNow() - 15_000);
  await enter(game);
  await game.tap(`${BEGIN} btn_battle`);
  await game.tap(`${PANEL} btn_attack`);
  const fight = await game.view('BwlyFightLayer');
  // Five seconds more than were left of the siege, so the countdown has ended and only the fight
  // holds the city back.
  await game.pass(20_000);
  expect([game.find(WAIT), getTimeNow() > endtime]).toEqual([undefined, true]);
  fight.ctrl.endFight();
  const result = await game.view('XiuLianTaWinLayer');
  // Long enough for the city to look again several times, as it does so once a second.
  await game.pass(3000);
  expect(game.find(WAIT)).toBeUndefined();
  result.close();
  await game.view(WAIT);
  expect([BEGIN, PANEL].filter((name) => game.find(name))).toEqual([]);
});

test('a guard holds the city past a visit to the shop, and opens the treasure', async () => {
  const game = await testGame('all');
  // A link makes the shop a root view for good.
  LinkGo({ linktype: 'ShopLayer', linkref: [11] });
  (await game.view('ShopLayer')).close();
  const { endtime } = await siegeAt(game, SiegeState.RUNNING);
  await enter(game);
  await game.tap(`${BEGIN} btn_shop`);
  await game.tap('ShopLayer close');
  await game.seeNoMore('ShopLayer');
  // Closing the shop must lead back to the hall, not leave the shop as the root view.
  expect(ViewMgr.currRootView?.name).toBe(HALL);
  expect(game.text(`${BEGIN} btn_battle lab_text`)).toBe('守城');

  await game.tap(`${BEGIN} btn_battle`);
  await game.tap(`${PANEL} btn_treatment`);
  expect(game.toasts.at(-1)).toBe('医疗成功');
  expect((await game.view(BEGIN)).record.operCd[SiegeAction.TREATMENT]).toBeGreaterThan(getTimeNow());
  await game.tap(`${PANEL} btn_rewards`);
  await game.view('BwlyRankRewardLayer');
  keepInventedAway(game);
  // Leaves three seconds, so the rewards and the battle panel are still open when the siege ends;
  // neither may hold the city back.
  await game.leap(endtime - getTimeNow() - 3000);

  const city = await game.view(WAIT, 10_000);
  expect([BEGIN, PANEL, 'BwlyRankRewardLayer'].filter((name) => game.find(name))).toEqual([]);
  const dot = city.btn_treasure.find('img_red')!;
  // The picture is the one for HELD in BwlyWaitLayer, and the dot follows the record's reward.
  expect([city.img_result.skin, dot.visible]).toEqual(['word/shibai.png', true]);
  await game.tap(`${WAIT} btn_treasure`);
  expect((await game.view('BwlyBaoZangLayer')).list_reward.width).toBe(416);
  await game.tap('BwlyBaoZangLayer btn_get');
  await game.closeRewards();
  // The dot was found before the treasure was taken, so this also shows that the open city is
  // redrawn in place.
  expect([dot.visible, game.find('BwlyBaoZangLayer')]).toEqual([false, undefined]);
});

// The record starts at guard 0. A push about the same guard keeps the ranking of 1 and 9, while
// one about guard 1 empties it and sets the player's own rank and damage to 0.
test.each([
  [0, [{ rank: 1, damage: 9 }], { rank: 1, damage: 9 }],
  [1, [], { rank: 0, damage: 0 }],
])('a push without a ranking about guard %i', (being, rank, my) => {
  // Through the encoding and back, so that fields left out look as they do in a message that has
  // arrived.
  const infoOf = (draft: Parameters<typeof SiegeInfo.encode>[0]) => SiegeInfo.decode(SiegeInfo.encode(draft));
  const own = { rank: 1, damage: 9 };
  const info = infoOf({ rank: [own], my: own });
  mergeSiege(info, infoOf({ being, hp: 5 }));
  expect(info).toMatchObject({ being, hp: 5, rank, my });
});
