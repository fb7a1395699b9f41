/*
 * Checks the series views from the first battle to the last request: the change of enemies,
 * victories told to the server, clearing after a defeat or on quitting, the chest, and the endless
 * trial with its board. Prepared series stand for the server's battles, and where the server is
 * made to drop its traffic, the test hands them in through `setFights`.
 */
import { expect, test, vi } from 'vitest';
import { FightType } from '../../../../../../protocol/enums/fight';
import {
  SoloRideChanllengeBattleClearRequest as Clear,
  InfiniteChanllengeBattleClearRequest,
  InfiniteChanllengeExecuteRequest,
  InfiniteTickRequest,
  InfiniteUIRequest,
  SoloRideFirstRewardRequest,
  SoloRideFirstRewardResponse,
  SoloRideShownRequest,
  SoloRideUIRequest,
} from '../../../../../../protocol/messages';
import { testGame } from '../../../../../../tests/testGame';
import { isUnderWay, lineup, loot, series } from '../../../../../../tests/tour/fights';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { now } from '../../../../../core/utils/time';
import { requests } from '../../../../../net/requests';

/**
 * `ENDLESS` is the fight type here, while the layer of the endless trial uses that name for its
 * mode.
 */
const { TYPE_远古秘境: RIDE, TYPE_灵台试炼: ENDLESS } = FightType;
const VIEW = 'QlzdjFightLayer';
/**
 * A generous limit in milliseconds for waits that span whole battles.
 */
const LONGEST = 300_000;

test('three victories: the own team stays, the next enemies load meanwhile, and each is told but none cleared', async () => {
  const game = await testGame('middle');
  const given = series(RIDE);
  const reports = given.battleResp.map(({ playback }) => playback!);
  ServiceHub.fight.playRate = 2;
  const { ctrl } = await game.open(VIEW, given);
  const preload = vi.spyOn(ctrl, 'preload');
  await game.until(() => ctrl.isFighting);
  // Remembers one hero of each side from the first battle, to compare the objects themselves in
  // the second.
  const [own, enemy] = [ctrl.getHeroAtPos(4), ctrl.rightHeros[0]];
  await game.until(() => ctrl.fightFormat === reports[1]!.format && ctrl.isFighting, LONGEST);
  // The same object on the left means the team was kept; a different one on the right means the
  // enemies were replaced.
  expect([ctrl.getHeroAtPos(4) === own, ctrl.rightHeros[0] === enemy]).toEqual([true, false]);
  // During the second battle the last preload must already be for the third.
  expect([preload.mock.lastCall, game.text(`${VIEW} lab_yb`)]).toEqual([[reports[2]!.format], '25600']);
  await game.seeNoMore(VIEW, LONGEST);
  // Played at double rate, the series is over before the end time of its last report, so the view
  // does not wait for that time.
  expect(now()).toBeLessThan(reports[2]!.endtime);
  await game.settle();
  // One message for each victory, in the order of the battles.
  expect(game.sent(SoloRideShownRequest).map(({ battleCode }) => battleCode)).toEqual(
    reports.map(({ battlecode }) => battlecode),
  );
  // The clear belongs to a defeat or to quitting, so it is absent here; the state of the mode is
  // asked for once, on leaving.
  expect([game.sent(Clear), game.sent(SoloRideUIRequest).length]).toEqual([[], 1]);
});

test('a lost last battle is cleared, and the view goes whatever the answer is', async () => {
  const game = await testGame('middle');
  const given = series(RIDE, { isWon: false });
  const { ctrl } = await game.open(VIEW, given);
  // Each battle is ended by hand as soon as it runs, which brings on the next until the lost one
  // is reached.
  for (const _ of given.battleResp) {
    await game.until(() => ctrl.isFighting);
    ctrl.endFight();
  }
  await game.seeNoMore(VIEW);
  // Only the last battle is cleared. Its stage is 0, as `quitFields` sets it.
  expect(game.sent(Clear)).toMatchObject([{ battleCode: given.battleResp[2]!.playback!.battlecode, stage: 0 }]);
});

test('quitting asks first, then clears the running battle at once', async () => {
  const game = await testGame('middle');
  const given = series(RIDE);
  const view = await game.open(VIEW, given);
  await game.until(() => isUnderWay(view));
  for (const answer of ['btn_no', 'btn_ok']) {
    // Checked at the start of each round, so the second time it proves that answering no has sent
    // nothing.
    expect(game.sent(Clear)).toEqual([]);
    await game.tap(`${VIEW} btnBack`);
    await game.tap(`PromptBoardLayer ${answer}`);
    await game.pass(300);
  }
  // The code is that of the first battle, the one on screen, though others were still waiting.
  expect(game.sent(Clear)).toMatchObject([{ battleCode: given.battleResp[0]!.playback!.battlecode, battletype: RIDE }]);
});

test('the chest is claimed, opens, and then names the next stage; after the last there is none', async () => {
  const game = await testGame('middle');
  const view = await game.open(VIEW, series(RIDE, { box: [10], best: 12 }));
  expect(game.text('lab_chest')).toBe('可领取');
  await game.tap('btn_chest');
  expect(game.sent(SoloRideFirstRewardRequest)).toMatchObject([{ stage: 10 }]);
  // An empty `box` in the reply leaves nothing more to claim, so the chest must turn to the next
  // stage once it has opened.
  game.onServer((player) => player.tell(SoloRideFirstRewardResponse, { result: {}, box: [], rewards: loot() }));
  await game.see('RewardLayer');
  expect(game.text('lab_chest')).toBe('第20关可领取');
  // With 1000 as best no stage lies above it, and the chest hides.
  view.setFights(series(RIDE, { best: 1000 }));
  expect(game.find('SeriesChest')).toBeUndefined();
});

test('the endless trial begins with the board, takes its battles from the hub, and ticks', async () => {
  const game = await testGame('middle');
  // Keeps the server from answering the execute request, so that the battles come from the test.
  game.server.game.mischief.start('drop');
  const view = await game.open('SjslFightLayer', lineup(ENDLESS));
  await game.until(() => view.ctrl.leftHeros.length);
  await game.tap('SjslFightLayer btn_fight');
  await game.until(() => game.sent(InfiniteChanllengeExecuteRequest).length);
  await game.settle();
  game.server.game.mischief.stop();
  requests.forget();
  // The view began with the board and knows no battle yet, so this call counts as the beginning
  // and switches over to the fight.
  view.setFights(series(ENDLESS), true);
  await game.until(() => isUnderWay(view));
  expect(game.text('lab_chest')).toBe('第15关可领取');
  // The first tick goes out on opening and the second after 60 seconds, just within the limit of
  // 61.
  await game.until(() => game.sent(InfiniteTickRequest).length === 2, 61_000);
  await game.tap('SjslFightLayer btnBack');
  await game.tap('PromptBoardLayer btn_ok');
  // This request follows the clear, when the view finally leaves, so by then both have been sent.
  await game.until(() => game.sent(InfiniteUIRequest).length);
  expect(game.sent(InfiniteChanllengeBattleClearRequest)).toMatchObject([{ battletype: ENDLESS }]);
});

test('an endless trial that is refused closes', async () => {
  const game = await testGame('middle');
  // The server is not silenced here: its refusal reaches the error callback, which aborts the
  // fight.
  await game.open('SjslFightLayer', lineup(ENDLESS));
  await game.tap('SjslFightLayer btn_fight');
  await game.seeNoMore('SjslFightLayer', 3000);
});

test('the main menu comes back after an endless trial whose board was left before the view had opened', async () => {
  const game = await testGame('middle');
  game.server.game.mischief.start('drop');
  // The opening is not awaited, so that the board is left as early as its button can be tapped.
  ServiceHub.ui.showView('SjslFightLayer', lineup(ENDLESS));
  await game.tap('SjslFightLayer btn_fight');
  const view = await game.view('SjslFightLayer');
  await game.until(() => view.ctrl.leftHeros.length);
  // The menu must be away while the view is there, or its return below would prove nothing.
  expect(game.find('MainMenuLayer')).toBeUndefined();
  view.closeFight();
  await game.see('MainMenuLayer');
});
