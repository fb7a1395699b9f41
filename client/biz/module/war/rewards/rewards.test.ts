/*
 * Plays the idle chest, online rewards, sweeps, stage rewards and drop list through a test game
 * with both client and server. The tests tap elements by view and name, read their texts, and
 * count the requests sent. onServer reaches into the player's data to set up cases that play would
 * take long to reach, such as a purse full of intelligence or sweeps used up. Time moves by leap
 * for long stretches and by pass for what runs on timers.
 */
import { expect, it } from 'vitest';
import { RewardType } from '../../../../../protocol/enums/reward';
import {
  ActLimitExchangeConquestIdleBonusRequest,
  ActLimitExchangeConquestSweepOnceRequest,
  ConquestBonusReceiveRequest,
  ConquestIdleBonusAskRequest,
  ConquestIdleBonusRequest,
  ConquestOnlineRecvRequest,
  ConquestSweepOnceRequest,
} from '../../../../../protocol/messages';
import { campaignOf } from '../../../../../server/rules/campaign/campaign';
import { sweepsOf } from '../../../../../server/rules/campaign/sweeps';
import { testGame } from '../../../../../tests/testGame';
import { GameConfig } from '../../../../core/config/GameConfig';
import { GameData } from '../../../../core/state/GameData';
import type { RichText } from '../../../../engine/text/richText';
import { idleYields } from '../progress';

/**
 * All in milliseconds, so that spans can be added up.
 */
const [SECOND, MINUTE, HOUR] = [1000, 60_000, 3_600_000];
type Game = Awaited<ReturnType<typeof testGame>>;

/**
 * Starts a game for the account and goes to the campaign screen, where the tests begin that need
 * no pop-ups at login.
 */
async function onTheRoad(account: string): Promise<Game> {
  const game = await testGame(account);
  await game.tap('btn_war');
  return game;
}
/** The tab notices by itself that time has gone by. */
async function leap(game: Game, time: Parameters<Game['leap']>[0]): Promise<void> {
  await game.leap(time);
  // These three seconds count in the tests' sums: a leap of 170 seconds leaves the game at 173.
  await game.pass(3 * SECOND);
  await game.settle();
}
/**
 * Waits until the view is gone, so that the next tap does not land on it.
 */
async function close(game: Game, view: string): Promise<void> {
  await game.tap(`${view} close`);
  await game.seeNoMore(view);
}

// Goes through the chest's three looks: ShortTime with nothing to claim, LongTime after an hour
// and a half, Receive just after the claim. The 20 seconds beyond the 90 minutes show what becomes
// of a minute that has begun.
it('the chest asks only before intelligence is lost, pays what the tab shows, and keeps the minute that has begun', async () => {
  const game = await onTheRoad('middle');
  const { aniGold } = GameData.gameLayer!.warLayer.rewardCtrl;
  await game.tap('NewWarLayer boxDuration');
  expect([game.toasts, game.sent(ConquestIdleBonusAskRequest), aniGold.clip]).toEqual([
    ['没有可领取奖励'],
    [],
    'ShortTime',
  ]);

  await leap(game, 90 * MINUTE + 20 * SECOND);
  // Only hours and minutes are compared, since the seconds have moved on.
  expect([game.text('NewWarLayer lblDuration')?.slice(0, 5), aniGold.clip]).toEqual(['01:30', 'LongTime']);
  const holdIntel = (amount: number) => game.onServer(({ purse }) => (purse[RewardType.TYPE_情报] = amount));
  // With this much intelligence the claim asks first, and a no must send nothing.
  holdIntel(99_999);
  await game.tap('NewWarLayer boxDuration');
  await game.tap('PromptBoardLayer btn_no');
  expect(game.sent(ActLimitExchangeConquestIdleBonusRequest)).toEqual([]);

  // Read just before the claim, so the difference is what the chest paid: 90 whole minutes at the
  // first yield.
  const gold = GameData.getGold();
  holdIntel(0);
  await game.tap('NewWarLayer boxDuration');
  await game.see('GuajiRewardLayer');
  expect([GameData.getGold() - gold, aniGold.clip]).toEqual([90 * idleYields()[0]!, 'Receive']);
  expect(game.text('GuajiRewardLayer lab_time')).toBe('01:30:00');
  // Read while the bar is still running. A run lasts about a second at most, so after two the text
  // must begin with the server's experience.
  const before = game.text('GuajiRewardLayer lab_exp');
  await game.pass(2 * SECOND);
  const { exp } = game.onServer(({ profile }) => ({ ...profile }));
  expect([before, game.text('GuajiRewardLayer lab_exp')].map((text) => text?.startsWith(`${exp}/`))).toEqual([
    false,
    true,
  ]);
  // The 20 seconds were not paid but kept, and a few more have passed since, hence a 2 or a 3.
  expect([game.text('NewWarLayer lblDuration'), aniGold.clip]).toEqual([
    expect.stringMatching(/^00:00:[23]/),
    'ShortTime',
  ]);
});

// Needs the pop-ups at login, so it starts its game without onTheRoad. The reload makes the client
// log in again after the seven hours.
it('a player who comes back after seven hours is led to the chest, which stops when it is full', async () => {
  const game = await testGame('new', { popups: true });
  await game.leap(7 * HOUR);
  await game.reload();
  await game.see('GjsyLayer');
  expect(game.text('GjsyLayer lab_time')).toMatch(/^07:00:/);
  await game.tap('GjsyLayer btn_go');
  await game.seeNoMore('GjsyLayer');
  // Seven hours and two more would be nine, but the chest stands at eight.
  await leap(game, 2 * HOUR);
  expect(game.text('NewWarLayer lblDuration')).toBe('08:00:00');
  game.onServer(({ purse }) => (purse[RewardType.TYPE_情报] = 9999));
  await game.tap('NewWarLayer boxDuration');
  // The other answer to the question about lost intelligence: a yes sends one claim.
  await game.tap('PromptBoardLayer btn_ok');
  expect(game.sent(ConquestIdleBonusRequest)).toHaveLength(1);
});

it('online rewards come due while the list is open, go in their order, and begin anew at midnight', async () => {
  const game = await onTheRoad('middle');
  // Finds the mark in the first three cells and gives 1 where it is there and 0 where it is not.
  const marks = (mark: string) =>
    [0, 1, 2].map((index) => game.findAll(`OnlineRewardLayer lst_item[${index}] ${mark}`).length);
  await game.tap('NewWarLayer btnOnline');
  await leap(game, 170 * SECOND);
  // The list has been open since before the leap, and these ten seconds pass on its own count: 170
  // + 3 + 10 = 183 in all.
  await game.pass(10 * SECOND);
  expect([marks('img_receive'), game.text('OnlineRewardLayer lab_time')]).toEqual([
    [1, 1, 0],
    expect.stringMatching(/^1分5/),
  ]);
  // The third is not reached yet, so the tap opens the item's details and sends nothing.
  await game.tap('OnlineRewardLayer lst_item[2] img_row');
  expect(game.sent(ConquestOnlineRecvRequest)).toEqual([]);
  await game.see('PublicInfoLayer');
  await game.tap({ x: 5, y: 130 });
  // A tap on its parchment leaves it open.
  await game.tap((await game.see('OnlineRewardLayer lab_time')).toStage(0, 0));

  // Both taps go to the second cell, yet the first one claims 1 and the next claims 2.
  for (const id of [1, 2]) {
    await game.tap('OnlineRewardLayer lst_item[1] img_row');
    expect(game.sent(ConquestOnlineRecvRequest).at(-1)).toMatchObject({ id });
    await game.tap('RewardLayer img_click');
    await game.seeNoMore('RewardLayer');
  }
  // Two stamps and no tag left: what was due is claimed, and the third is still to come.
  expect([marks('img_get'), marks('img_receive')]).toEqual([
    [1, 1, 0],
    [0, 0, 0],
  ]);
  await game.see('NewWarLayer labOnlineTime');

  // The new day takes the stamps away and starts the time from nothing, so the first reward is
  // again less than a minute off.
  await leap(game, 'day');
  expect([marks('img_get'), game.text('NewWarLayer labOnlineTime')]).toEqual([
    [0, 0, 0],
    expect.stringMatching(/^0分5/),
  ]);
});

// The question has two possible parts, the price and the loss of intelligence. The purse is set
// before each sweep to bring out none, the first, or both.
it('with room for the intelligence the free sweep goes at once, and a paid one asks only for its price', async () => {
  const game = await onTheRoad('middle');
  game.onServer(({ purse }) => (purse[RewardType.TYPE_情报] = 0));
  const diamonds = GameData.getDiamond();
  await game.tap('NewWarLayer btnSweep');
  await game.tap('SweepLayer btn_sweep');
  // No question was answered on the way here: the free sweep went straight to its rewards.
  await close(game, 'GuajiRewardLayer');

  // Emptied again, because the sweep just made may have brought some.
  game.onServer(({ purse }) => (purse[RewardType.TYPE_情报] = 0));
  // Tags are stripped, so that only the words are compared. It looks the board up at each call, as
  // a new one may have opened.
  const question = () => game.find<RichText>('PromptBoardLayer html_desc')!.innerHTML.replace(/<.*?>/g, '');
  await game.tap('SweepLayer btn_sweep');
  await game.see('PromptBoardLayer');
  expect(question()).toBe('是否花费50扫荡一次？');
  await game.tap('PromptBoardLayer btn_no');
  // Now the price is joined by the warning about what goes over the limit.
  game.onServer(({ purse }) => (purse[RewardType.TYPE_情报] = 1e6));
  await game.tap('SweepLayer btn_sweep');
  await game.see('PromptBoardLayer');
  expect(question()).toBe('是否花费50扫荡一次？情报超出上限部分将会清除。');
  await game.tap('PromptBoardLayer btn_no');
  await game.settle();
  // Both paid sweeps were refused, so the diamonds are as before and three sweeps remain.
  expect([GameData.getDiamond(), game.text('SweepLayer lab_times')]).toEqual([diamonds, '今日剩余：3次']);
});

// Here the free sweep asks too, so all four rounds of the loop answer a question. One is free and
// three cost 50 each, which gives the 150 diamonds and 4 requests checked below.
it('sweeps are free, then bought, then used up with an offer, and free again on the next day', async () => {
  const game = await onTheRoad('all');
  await game.tap('NewWarLayer btnSweep');
  const shown = () => [game.text('SweepLayer btn_sweep lab_text'), game.text('SweepLayer lab_times')];
  const diamonds = GameData.getDiamond();
  const states = [];
  for (let sweep = 0; sweep < 4; sweep++) {
    // Noted before the sweep, so the first entry is the free one; the fifth is read after the
    // loop.
    states.push(shown());
    await game.tap('SweepLayer btn_sweep');
    await game.tap('PromptBoardLayer btn_ok');
    await close(game, 'GuajiRewardLayer');
  }
  // The offer comes by itself after the last sweep and must be closed before the button can be
  // tapped again.
  await game.see('Sweep2Layer');
  await close(game, 'Sweep2Layer');
  expect([...states, shown()]).toEqual([
    ['扫荡', '本次免费'],
    ['50', '今日剩余：3次'],
    ['50', '今日剩余：2次'],
    ['50', '今日剩余：1次'],
    ['获取更多次数', '今日剩余：0次'],
  ]);
  // A fifth tap gives a message and opens the recharge view, but the number of requests stays at
  // 4.
  await game.tap('SweepLayer btn_sweep');
  expect(game.toasts).toContain('今日扫荡已达最大次数');
  expect([diamonds - GameData.getDiamond(), game.sent(ActLimitExchangeConquestSweepOnceRequest).length]).toEqual([
    150, 4,
  ]);
  await game.see('ChongZhiLayer img_tqsc');
  await close(game, 'ChongZhiLayer');
  await leap(game, 'day');
  expect(shown()).toEqual(['扫荡', '本次免费']);
});

it('without payment the sweep offers no privilege; after a lost socket it and the chest agree with the server', async () => {
  const game = await onTheRoad('all');
  GameConfig.isCanPay = false;
  await game.tap('NewWarLayer btnSweep');
  expect([game.findAll('SweepLayer lab_go'), game.findAll('SweepLayer img_desc')]).toEqual([[], []]);
  // Changed on the server alone: all sweeps used and the chest two hours older. The client still
  // shows its old state until it connects again.
  game.onServer((player) => {
    Object.assign(sweepsOf(player), { free: 1, bought: 3 });
    campaignOf(player).idleSince -= 2 * HOUR;
  });
  // After the cut the client has to fetch both states anew; until waits, since that takes an
  // unknown time.
  await game.cut();
  await game.until(() => game.text('SweepLayer btn_sweep lab_text') === '扫荡次数用完');
  await game.until(() => game.text('NewWarLayer lblDuration')?.startsWith('02:'));
  // With payment off the tap ends in the message.
  await game.tap('SweepLayer btn_sweep');
  expect(game.toasts.at(-1)).toBe('今日扫荡已达最大次数');
});

it('a sweep that the server will not have is asked about all the same, and then told of', async () => {
  const game = await onTheRoad('new');
  await game.tap('NewWarLayer btnSweep');
  // Done after the view has opened, so the client still believes that a sweep is left.
  game.onServer((player) => {
    Object.assign(sweepsOf(player), { free: 1, bought: 3 });
  });
  await game.tap('SweepLayer btn_sweep');
  await game.pass(SECOND);
  // No message yet: the client has put its question without knowing of the refusal.
  expect(game.toasts).toEqual([]);
  await game.tap('PromptBoardLayer btn_ok');
  // The request went out once, and no reward view opened on the refusal.
  expect([game.sent(ConquestSweepOnceRequest).length, game.findAll('GuajiRewardLayer')]).toEqual([1, []]);
  await game.until(() => game.toasts.includes('今日扫荡次数已用完'));
});

// The first row is read by position, so a new title there proves that the claimed one has moved
// away: 60, then 80, then 100.
it('a claimed stage reward goes to the end of the list, and the last one puts the red point out', async () => {
  const game = await onTheRoad('middle');
  await game.tap('NewWarLayer btnLvlReward');
  const first = 'GuanqiaRewardLayer lst_item[0]';
  for (const title of ['通关60关(60/60)', '通关80关(80/80)']) {
    await game.see('NewWarLayer btnLvlReward img_red');
    expect(game.text(`${first} lab_title`)).toBe(title);
    await game.tap(`${first} btn_get`);
    await game.tap('RewardLayer img_click');
    await game.seeNoMore('RewardLayer');
  }
  // With 89 stages cleared the reward for 100 has no button yet, and with nothing left to claim
  // the red point goes out.
  expect([game.text(`${first} lab_title`), game.findAll(`${first} btn_get`)]).toEqual(['通关100关(89/100)', []]);
  await game.seeNoMore('NewWarLayer btnLvlReward img_red');
  // A tap far down the list must not send a third request.
  await game.tap('GuanqiaRewardLayer lst_item[21] btn_get');
  expect(game.sent(ConquestBonusReceiveRequest)).toHaveLength(2);
});

// Bands are 20 stages long: the one after the current starts at 101, the third at 141. Index 2 is
// not read, but the length of 4 counts it.
it('the drops are told for the current band and three to come', async () => {
  const game = await onTheRoad('middle');
  await game.tap('NewWarLayer btnDropDetail');
  expect([0, 1, 3].map((index) => game.text(`DropInfoLayer lst_item[${index}] lab_title`))).toEqual([
    '当前关卡掉落',
    '101关 - 120关掉落',
    '141关 - 160关掉落',
  ]);
  expect((await game.view('DropInfoLayer')).lst_item.array).toHaveLength(4);
});
