/** The campaign's tab with the real server. */
import { expect, test } from 'vitest';
import { CLOSING_STAGE, LAST_STAGE } from '../../../../content/tables/campaign/campaign';
import { Result } from '../../../../protocol/enums/result';
import { RewardType } from '../../../../protocol/enums/reward';
import {
  ConquestEnemyRequest as Challenge,
  ConquestEnemyBattleClearRequest as Clear,
  ConquestDataUpdateRequest,
  ConquestEnemyExecuteRequest as Execute,
} from '../../../../protocol/messages';
import { campaignOf } from '../../../../server/rules/campaign/campaign';
import { type TestGame, testGame } from '../../../../tests/testGame';
import { layerIsInStage } from '../../../core/general/layerIsInStage';
import { GameData } from '../../../core/state/GameData';
import { LinkGo } from '../../../ui/helper/LinkGo';
import { ConquestMgr } from './ConquestMgr';
import { clearedStages, runningFight } from './progress';

/**
 * Three minutes in milliseconds, the longest a test waits for a fight to end.
 */
const LONGEST = 180_000;

/**
 * Looked up on each call instead of being kept, so a test reads the present tab even after a
 * reload.
 */
const tab = () => GameData.gameLayer!.warLayer;
/**
 * Both sides in one list; when it is empty, the fight has left no figures on the tab.
 */
const fighters = () => [...tab().fightCtrl.ctrl.leftHeros, ...tab().fightCtrl.ctrl.rightHeros];
/**
 * The result codes of the settlements received so far, in order. Its length also shows how often a
 * fight was settled.
 */
const results = (game: TestGame) => game.received(Clear.reply).map(({ result }) => result!.number);
const playing = (game: TestGame) => game.until(() => tab().fightCtrl.isFighting);

/**
 * Opens the campaign tab, at a given stage if `mapId` is set. A player at stage 130 has cleared
 * 129, so the wait is for `mapId - 1`; without a `mapId` it ends at once.
 */
async function atStage(account: string, mapId?: number): Promise<TestGame> {
  const game = await testGame(account);
  // Written on the server before the tab is opened, and the wait below makes sure that the client
  // has caught up.
  if (mapId) game.onServer((player) => Object.assign(campaignOf(player), { mapId }));
  await game.tap('btn_war');
  await game.until(() => !mapId || clearedStages() === mapId - 1);
  return game;
}
/**
 * The first tap opens the formation and the second starts the fight from it. It does not wait for
 * the fight to play; tests that need this call `playing` next.
 */
async function challenge(game: TestGame): Promise<void> {
  await game.tap('NewWarLayer btnFight');
  await game.tap('BuZhenLayer btn_save');
}

test('a new player fights, may not skip, wins, and goes on to the next stage without the formation', async () => {
  const game = await atStage('new');
  // Town, stage and a reward count. The win below moves the stage from first to second and the
  // count from 3 to 2.
  const place = () => [tab().lab_state.text, tab().lab_name.text, tab().lblRewardCount.text];
  expect([place(), tab().btnJiaofei.visible]).toEqual([['青石镇', '第1战', '3'], false]);
  await challenge(game);
  await playing(game);
  expect([tab().boxDesk.visible, tab().btnShenqi.visible]).toEqual([false, false]);
  const locks = ['btnSpeedup', 'btnSkip'].map((button) => game.text(`NewWarLayer ${button} lab_lock`));
  expect([locks, tab().btnSkip.gray]).toEqual([['10级开启', '40级开启'], true]);
  // A locked skip answers with a toast, and the empty results prove that it settled nothing.
  await game.tap('NewWarLayer btnSkip');
  expect([game.toasts.at(-1), results(game)]).toEqual(['修士，VIP3或等级达到40级方可跳过战斗', []]);

  // Opened in mid-fight to check that the end of the fight also takes this list away.
  await game.tap('NewWarLayer btnBuffs');
  await game.see('WarFightWinLayer', LONGEST);
  expect(layerIsInStage('BufferListLayer')).toBeUndefined();
  expect([tab().isFighting, fighters(), place()]).toEqual([false, [], ['青石镇', '第2战', '2']]);
  expect(game.text('WarFightWinLayer lab_headLevel')).toBe('Lv.2');
  await game.tap('WarFightWinLayer btn_next');
  // The level-up view holds the next fight back: even after 1500 ms nothing runs, and the fight
  // starts only once that view is tapped.
  await game.pass(1500);
  expect(tab().isFighting).toBe(false);
  await game.tap('LevelUpLayer img_click');
  await playing(game);
  // Two challenges were sent, and the second did not bring up the formation.
  expect([game.sent(Challenge).length, layerIsInStage('BuZhenLayer')]).toEqual([2, undefined]);
});

test('a defeat leaves the player at the stage', async () => {
  const game = await atStage('middle', 130);
  // Level 1 heroes are no match for stage 130, which makes the defeat certain enough to test.
  game.onServer((player) => {
    for (const hero of player.roster.heroes) hero.level = 1;
  });
  await challenge(game);
  await playing(game);
  await game.tap('NewWarLayer btnSkip');
  await game.see('FailLayer');
  // The count stays at 129 and the settlement pays nothing.
  expect([tab().isFighting, clearedStages(), game.received(Clear.reply)[0]!.rewards]).toEqual([false, 129, []]);
});

/**
 * Each key completes the title of the test below, and each function disturbs a fight that is
 * already playing.
 */
const MISHAPS: Record<string, (game: TestGame) => Promise<unknown>> = {
  async 'is left'(game) {
    await game.tap('btn_city');
    expect([tab().isFighting, fighters(), ConquestMgr.warLayerVisible]).toEqual([false, [], false]);
  },
  async 'is left and come back to'(game) {
    await game.tap('btn_city');
    await game.pass(1000);
    await game.tap('btn_war');
    await playing(game);
  },
  // Closing the fight's view leaves the fight itself running, so the button reads as in battle and
  // leads back to it instead of to the formation. The level-up is thrown in while nobody watches.
  async 'runs unwatched, and is watched again by the button'(game) {
    tab().fightCtrl.close();
    await game.gm('levelUp_46');
    await game.pass(3000);
    layerIsInStage('LevelUpLayer')?.close();
    expect(tab().lblFight.text).toBe('战斗中');
    await game.tap('NewWarLayer btnFight');
    await playing(game);
    expect(layerIsInStage('BuZhenLayer')).toBeFalsy();
  },
  async 'is reloaded'(game) {
    await game.reload();
    await game.tap('btn_war');
    await playing(game);
  },
  'loses its socket': (game) => game.cut(),
  async 'loses the reply to its clear'(game) {
    // Armed for one reply only. Ending the fight right after sends the clear, whose reply is then
    // lost, so the client has to recover without being paid twice.
    game.server.game.mischief.start('closeBeforeReply', { times: 1 });
    tab().fightCtrl.ctrl.endFight();
  },
};

// Starting at stage 50, exactly one win must be counted: 50 stages cleared, stage 51 on the
// server, the same gold on both sides and a single execute sent.
test.for(Object.entries(MISHAPS))('a fight that %s counts once', async ([, mishap]) => {
  const game = await atStage('middle', 50);
  await challenge(game);
  await playing(game);
  await mishap(game);
  await game.until(() => clearedStages() === 50, LONGEST);
  // Twelve more seconds give a repeated settlement time to show up in the stage or the gold.
  await game.pass(12_000);
  const onServer = game.onServer((player) => [campaignOf(player).mapId, player.purse[RewardType.TYPE_GOLD]]);
  expect([onServer, game.sent(Execute).length]).toEqual([[51, GameData.getGold()], 1]);
  expect([tab().isFighting, runningFight(), tab().lblFight.text]).toEqual([false, undefined, '挑战关卡']);
});

/** Calls back as the execute is handed to the line, before the server has seen it. */
function atExecute(act: () => void): void {
  // Replaces `sendFight` on this one controller. The original runs first, with its own `this`, and
  // `act` follows at once; the replacement stays in place for later fights of the same test.
  const { fightCtrl } = tab();
  const { sendFight } = fightCtrl;
  fightCtrl.sendFight = (...args) => {
    sendFight.apply(fightCtrl, args);
    act();
  };
}

test('a fight that is left before its report has come is settled in the background', async () => {
  const game = await atStage('middle', 1);
  // The player goes to the city while the report is still on its way, so the fight never starts to
  // play on the tab.
  atExecute(() => GameData.gameLayer!.switchCityLayer());
  await challenge(game);
  await game.see('WarFightWinLayer', LONGEST);
  expect([results(game), clearedStages()]).toEqual([[Result.Success], 1]);
});

test('a refused execute is told, and the tab is idle again', async () => {
  const game = await atStage('middle');
  // Takes the latest battle away from the server's record after the client has sent the execute,
  // so the server has nothing to answer with and refuses.
  atExecute(() =>
    game.onServer((player) =>
      Object.assign(
        player.doc('battles/1', () => ({})),
        { latest: undefined },
      ),
    ),
  );
  await challenge(game);
  await game.until(() => game.received(Execute.reply).length);
  await game.settle();
  expect(game.received(Execute.reply)[0]!.result!.number).toBe(Result.BattleRecordExpired);
  // `boxDesk`, hidden during a fight, is back, which shows that the tab returned to its idle look.
  expect([tab().isFighting, fighters(), tab().boxDesk.visible]).toEqual([false, [], true]);
});

test('a refused settlement is asked for once, and the tab is idle again', async () => {
  const game = await atStage('middle', 50);
  await challenge(game);
  await playing(game);
  await game.tap('btn_city');
  // Jumps past the longest fight while the tab is out of sight, so that the settlement falls due
  // in the background.
  await game.leap(LONGEST);
  game.server.game.mischief.start('unknownResult');
  // The fault lasts until the client has given up the fight. Only then is the server normal again,
  // and five more seconds on the tab must bring no second clear.
  await game.until(() => runningFight() === undefined);
  game.server.game.mischief.stop();
  await game.tap('btn_war');
  await game.pass(5000);
  expect([game.sent(Clear).length, tab().lblFight.text, tab().isFighting]).toEqual([1, '挑战关卡', false]);
});

// One row is barred by the player's level, the other by the end of the campaign. Only the latter
// turns the button grey, but in both a tap gives the button's own text as a toast.
test.for([
  ['new', 89, '30级开启', false],
  ['all', CLOSING_STAGE, '敬请期待', true],
] as const)('%s at stage %d reads "%s", and is told so by a tap', async ([account, mapId, text, gray]) => {
  const game = await atStage(account, mapId);
  await game.tap('NewWarLayer btnFight');
  expect([tab().lblFight.text, game.toasts, tab().btnFight.gray]).toEqual([text, [text], gray]);
  expect([layerIsInStage('BuZhenLayer'), tab().lblRewardTip.parent!.visible]).toEqual([undefined, mapId <= LAST_STAGE]);
});

// The same account and stage read as locked in the test above; here the level arrives while the
// tab is open, and it must update without being opened again.
test('a new level opens the stage and the side buttons while the tab is shown', async () => {
  const game = await atStage('new', 89);
  await game.gm('levelUp_30');
  expect([tab().lblFight.text, tab().btnDaily.visible, tab().btnJiaofei.visible]).toEqual(['挑战关卡', true, true]);
});

test('a jump leads here; the guide finds its buttons, and a refresh blocks no tap', async () => {
  const game = await testGame('middle');
  // The guide looks buttons up by other names in `__view`, so `btn_mission` must be the very same
  // object as `btnLvlReward`.
  const { __view: view, btnLvlReward, imgFront1 } = tab();
  expect([view!.btn_mission === btnLvlReward, view!.btn_reward, imgFront1.skin]).toEqual([true, undefined, '']);
  const asked = game.sent(ConquestDataUpdateRequest).length;
  // Started before the jump, so the refresh gets no proper answer. The single request must still
  // leave no waiting layer over the buttons.
  game.server.game.mischief.start('drop');
  LinkGo({ linktype: 'WarLayer' });
  await game.pass(2000);
  expect([tab().visible, imgFront1.skin]).toEqual([true, expect.stringMatching(/^res\/map\/.*a\.png$/)]);
  expect([game.sent(ConquestDataUpdateRequest).length, game.find('WaitingLayer')]).toEqual([asked + 1, undefined]);
});

test('the road has no gap, and stands still when hidden', async () => {
  const game = await atStage('all');
  const { imgFront1, imgFront2 } = tab();
  for (let second = 0; second < 20; second++) {
    await game.pass(1000);
    // The two pictures take turns in front, so they are sorted by position first. With the left
    // one at -300 the right one must be at 660: 960 apart, with the left edge and the 640 of the
    // screen both covered.
    const [left = 0, right = 0] = [imgFront1.x, imgFront2.x].sort((a, b) => a - b);
    expect([left <= 0, right + imgFront1.width >= 640, Math.round(right - left)]).toEqual([true, true, 960]);
  }
  await game.tap('btn_city');
  const { x } = imgFront1;
  await game.pass(1000);
  expect(imgFront1.x).toBe(x);
});
