/*
 * Plays the monthly sign-in page and the seven-day gift page against a test game with its own
 * server, and checks what the player sees together with what was sent, received and refused. Each
 * test starts a new game, so nothing carries over between them. Days go by through `leap` or
 * `server.pass`, and payments are made on the server directly. Replies and views come later than
 * the taps that cause them, so a test waits for a state before it checks it.
 */
import { expect, it } from 'vitest';
import { charges } from '../../../content/tables/goods/charges';
import { ActHubType, ActType } from '../../../protocol/enums/activity';
import { RedPointId } from '../../../protocol/enums/redPointId';
import { Result } from '../../../protocol/enums/result';
import { ActSigninDrawRewardRequest, ActSigninDrawRewardResponse } from '../../../protocol/messages';
import { buy } from '../../../server/rules/activity/testActivity';
import { type TestGame, testGame } from '../../../tests/testGame';
import { DataEvents } from '../../core/events/DataEvents';
import { GameEvent } from '../../core/events/GameEvent';
import { getActState } from '../../core/general/activities';
import { getIsRed } from '../../core/general/redPoints';
import { GameData } from '../../core/state/GameData';
import { DAY } from '../../core/utils/durations';

const FIRST_CELL = 'ActionMRQDLayer list_array[0] img_bg';

/**
 * Waits for `info`, since the page exists before the server has answered. The hub is returned too,
 * because it is what a test closes in order to enter anew.
 */
async function openSignIn(game: TestGame) {
  const hub = await game.open('ActionBgLayer', [ActHubType.TYPE_福利]);
  const page = await game.view('ActionMRQDLayer');
  await game.until(() => page.info);
  return { hub, page };
}
/**
 * Asks without the page, so that a refusal reaches the test as a rejection with its result code.
 */
const sign = (game: TestGame, day: number) => game.ask(ActSigninDrawRewardRequest, { day });

it('signs once for a double tap, and once more after a payment', async () => {
  const game = await testGame('new');
  const isLit = () => getIsRed(RedPointId.活动_签到奖励);
  const { hub } = await openSignIn(game);
  expect(isLit()).toBe(true);
  // Two taps, yet only one request may be counted below.
  await game.tap(FIRST_CELL, 2);
  await game.view('RewardLayer');
  await game.closeRewards();
  expect(game.sent(ActSigninDrawRewardRequest)).toHaveLength(1);
  expect(isLit()).toBe(false);

  // A tap on the signed cell brings up a prompt and no reward; the direct requests then show that
  // day 1 is spent and day 2 not yet open.
  await game.tap(FIRST_CELL);
  (await game.view('PromptBoardLayer')).close();
  await expect(sign(game, 1)).rejects.toThrow(`${Result.ActHadGet}`);
  await expect(sign(game, 2)).rejects.toThrow(`${Result.ActCannotGet}`);

  buy(game.server.game, GameData.gameData.playerCode, charges.rows.find(({ type }) => type === 0)!.id);
  await game.until(isLit);
  await game.closeRewards();
  hub.close();
  const { page } = await openSignIn(game);
  await game.tap(FIRST_CELL);
  await game.until(() => page.list_array.cells[0]!.img_complete.visible);
  const replies = game.received(ActSigninDrawRewardResponse);
  // The sign-in after the payment gives the same prize as the first one.
  expect(replies.at(-1)!.display).toEqual(replies[0]!.display);
  expect(isLit()).toBe(false);
  await expect(sign(game, 1)).rejects.toThrow(`${Result.ActHadGet}`);
});

it('goes by the count of sign-ins, and begins anew on the first of the month', async () => {
  const game = await testGame('new');
  await game.leap('month');
  await sign(game, 1);
  await game.leap(3 * DAY);
  // Three days later the next sign-in is still day 2: missed days do not move the number on.
  await sign(game, 2);
  await game.leap('month');
  const { page } = await openSignIn(game);
  expect(page.info).toMatchObject({ canget: '[1]', hadget: '[]', getpay: 0 });
});

it('lets the guide go on after a refused sign-in, and stays usable', async () => {
  const game = await testGame('new');
  const { page } = await openSignIn(game);
  const overlay = GameData.newTaskLay;
  let released = 0;
  DataEvents.on(GameEvent.Event_SUMMONEND, page, () => released++);
  Object.assign(GameData, { newTaskLay: { visible: true } });
  // The fifth cell cannot be signed on the first day, so the server refuses; the event must come
  // all the same.
  page.ButtonSign(4, page.list_array.cells[4]!.sk_effect);
  await game.until(() => released);
  Object.assign(GameData, { newTaskLay: overlay });
  await game.until(() => game.toasts.includes('奖励暂时不可领取'));
  expect(page.mouseEnabled).toBe(true);
});

it('signs without its stamp effect, and shows what the server did after a lost line', async () => {
  const game = await testGame('new');
  const { hub, page } = await openSignIn(game);
  // Both troubles are set before the tap: an effect that has no file, and a line that closes once
  // before the reply.
  page.list_array.cells[0]!.sk_effect.source = 'res/ani/nowhere.sk';
  game.server.game.mischief.start('closeBeforeReply', { times: 1 });
  await game.tap(FIRST_CELL);
  await game.closeRewards();
  await game.see('ActionMRQDLayer list_array[0] img_again');
  expect(hub.destroyed).toBe(false);
});

it('counts the days on which the player came or stayed, and closes with the seventh gift', async () => {
  const game = await testGame('new');
  await game.logOut();
  game.server.pass(3 * DAY);
  await game.logIn();
  const first = await game.open('ActQTDLLayer');
  await game.until(() => first.info);
  // Three days passed while logged out, yet just two entries are 1: the first day and the day of
  // return.
  expect(first.info!.sevenlogininfos.map(({ canget }) => canget)).toEqual([1, 1, 3, 3, 3, 3, 3]);
  await game.tap('ActQTDLLayer img_day3');
  expect(first.btn_get.disabled).toBe(true);
  // Called directly, because the button is disabled by now.
  first.ButtonGet();
  await game.until(() => game.toasts.includes('尚未达成条件'));

  // This time the player stays, so 2 + 5 days make up all seven.
  await game.leap(5 * DAY);
  const view = await game.open('ActQTDLLayer');
  for (let index = 0; index < 7; index++) {
    // After each claim the selection must move on to the next gift by itself.
    await game.until(() => view.info && view.selecIndex === index);
    expect(getActState(ActType.TYPE_七天登录)).toBe(true);
    await game.tap('ActQTDLLayer btn_get');
    await game.view('RewardLayer');
    await game.closeRewards();
  }
  expect(game.text('ActQTDLLayer btn_get lab_text')).toBe('已领取');
  expect(getActState(ActType.TYPE_七天登录)).toBe(false);
  expect(getIsRed(RedPointId.活动_七日登陆奖励)).toBe(false);
});
