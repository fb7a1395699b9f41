import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { startTestStage } from '../../../engine/recorder/testStage';
import { GameConfig } from '../../config/GameConfig';
import { HOUR } from '../../utils/durations';
import { StandInMiniGame } from '../miniGame/standInMiniGame';
import { type BoxGame, MiniGameReportClient as client } from './MiniGameReportClient';

const MIDNIGHT = new Date(2026, 4, 2).getTime();
const user = { openid: 'o1', real_openid: 'r1' };
let platform: StandInMiniGame;

beforeEach(() => {
  vi.spyOn(console, 'warn').mockReturnValue();
  // The clock starts at 23:00, one hour before the refusals of the day expire. Only `Date` is
  // faked: `answered` needs the real `setImmediate`, and would otherwise wait forever.
  vi.useFakeTimers({ toFake: ['Date'], now: MIDNIGHT - HOUR });
  platform = new StandInMiniGame();
  const operator = { url: 'https://operator', recordUrl: 'wss://operator/record', appId: 'app', gameKey: 'game-key' };
  GameConfig.channels = { operator };
});
afterEach(() => {
  platform.leave();
  vi.useRealTimers();
  vi.restoreAllMocks();
});

/**
 * `setImmediate` comes after the promise callbacks that are already queued, so a reply has reached
 * its listener by then.
 */
const answered = () => new Promise((resolve) => setImmediate(resolve));
/** What the operator was told since the last look: the action with its fields. */
async function told(): Promise<[string, Record<string, unknown>][]> {
  await answered();
  const requests = platform.take<{ url: string; data: Record<string, unknown> }>('request');
  return requests.map(({ url, data }) => [url.split('&a=')[1]!, data]);
}
async function logIn(reply: object): Promise<ReturnType<typeof vi.fn>> {
  const welcome = vi.fn();
  platform.answers['a=login'] = { ...user, ...reply };
  client.qnLogin(welcome);
  await answered();
  return welcome;
}

test('a game of the box counts once for each player, as soon as the operator has heard of it', async () => {
  const tap = async (game_id: number) => {
    client.qnClickBox({ game_id, tunnel_id: 5, jump_appid: 'wx5', jump_path: 'p' } as BoxGame);
    return (await told())[0]![1].uv;
  };
  await logIn({ code: 1001 });
  // Takes the log-in out of the record, because `tap` looks at the first request only.
  await told();
  // No reply is set yet, so the request fails and the mark is not stored. That is why the next tap
  // still counts as 1, and only the one after it as 0.
  expect(await tap(1)).toBe(1);
  platform.answers['a=click_box'] = {};
  expect([await tap(1), await tap(1), await tap(2)]).toEqual([1, 0, 1]);
  // The mark lasts 3650 days from the midnight that began the day, 23 hours before the tap. One
  // millisecond before the end it still holds, and at the end itself it is gone. The tap in
  // between does not prolong it, as a mark is written only when `uv` is 1.
  vi.setSystemTime(new Date(MIDNIGHT - 24 * HOUR + 3650 * 24 * HOUR - 1));
  expect(await tap(1)).toBe(0);
  vi.setSystemTime(Date.now() + 1);
  expect(await tap(1)).toBe(1);

  client.qnClickOpenBox();
  expect(await told()).toEqual([['open_box', { wecha_id: 'o1', appid: 'app', uv: 1 }]]);
});

test('a box that cannot be reached stays closed, and no log tells the key of the game', async () => {
  const show = vi.fn();
  const pages = { page: 0, count: 50 };
  client.qnGetBoxList(pages, show);
  await answered();
  // This request carries `gameKey` as its `channel`, which the box list does not, so its failure
  // is the one that could bring the key into a log.
  client.qnReportRoleInfo({ role_id: 1 });
  await answered();
  expect([show.mock.calls.length, vi.mocked(console.warn).mock.calls.length]).toEqual([0, 2]);
  expect(vi.mocked(console.warn).mock.calls.flat().map(String).join()).not.toContain('game-key');
  platform.answers['a=get_box_list'] = { data: [{ game_id: 1 }] };
  client.qnGetBoxList(pages, show);
  await answered();
  expect(show).toHaveBeenCalledExactlyOnceWith({ data: [{ game_id: 1 }] });
});

describe('a log-in', () => {
  test('that the operator answers with a jump may be refused so many times a day', async () => {
    const jump = { code: 3001, jump_mandatory_number: 2, jump_tip: '去\\n新游戏' };
    const refuse = async () => {
      const welcome = await logIn(jump);
      return [platform.take('showModal').length, welcome.mock.calls];
    };
    platform.confirms = false;
    // The count goes 0, 1, 2. The first two log-ins prompt and store one refusal more; the third
    // finds 2 of 2 and prompts no more. The player is welcomed all three times.
    expect([await refuse(), await refuse(), await refuse()]).toEqual([
      [1, [[user]]],
      [1, [[user]]],
      [0, [[user]]],
    ]);
    // Refusals are kept until the next midnight, and at that very moment they no longer count.
    vi.setSystemTime(MIDNIGHT);
    expect(await refuse()).toEqual([1, [[user]]]);
  });

  test.each([
    ['another game', { jump_to: 'wx9', jump_img: 'i' }, 'navigateToMiniProgram', { appId: 'wx9' }],
    ['a picture', { jump_img: 'i', jump_copy: 'c' }, 'previewImage', { urls: ['i'] }],
    ['a text to copy', { jump_copy_apk: 'c' }, 'setClipboardData', { data: 'c' }],
  ])('leads to %s', async (_, target, call, options) => {
    // The operator sends the line break as a backslash and an `n`, which the prompt must turn into
    // a real one. `jump_mandatory: 1` takes the cancel button away.
    const welcome = await logIn({ code: 3001, jump_mandatory: 1, jump_tip: '去\\n新游戏', ...target });
    expect(platform.take('showModal')).toEqual([
      { title: '跳转提示', content: '去\n新游戏', showCancel: false, confirmText: '确认', cancelText: '取消' },
    ]);
    // A player who jumps is not welcomed, and since only the welcome stores `openid`, it stays
    // empty.
    expect([platform.take(call), welcome.mock.calls.length, client.openid]).toEqual([[options], 0, '']);
  });

  test('meets a closed game', async () => {
    await logIn({ code: 5001 });
    expect(platform.take('showModal')).toMatchObject([{ title: '游戏提示', content: '游戏维护中，请稍后再试' }]);
  });
});

test('the operator hears every half minute that the player is there, also after the line was lost', async () => {
  const { step } = startTestStage();
  await logIn({ code: 1001 });
  platform.answers['a=reportRoleInfo'] = { is_gs_login: 1, request_time: 30 };
  // Both replies ask for a record, but the client keeps the first one, hence a single socket.
  for (const role_name of ['a', 'b']) client.qnReportRoleInfo({ role_id: 7, role_name });
  await answered();
  const { sockets } = platform;
  const [first] = sockets;
  first!.open();
  step(60_000);
  const came = { code: 1, wecha_id: 'o1' };
  const here = { code: 4, wecha_id: 'o1', timer: 30 };
  expect([sockets.length, first!.sent]).toEqual([1, [came, here, here]]);

  // The open line had set the pause back to 1 second. The second socket closes without ever
  // opening, so the third comes after 2.
  first!.close();
  step(999);
  expect(sockets).toHaveLength(1);
  step(1);
  sockets[1]!.close();
  step(1999);
  expect(sockets).toHaveLength(2);
  step(1);
  sockets[2]!.open();
  step(30_000);
  // The first socket still has its three messages: its loop ended with the loss, and the new line
  // begins with `came` again.
  expect([first!.sent.length, sockets[2]!.sent]).toEqual([3, [came, here]]);
});

test('a balance is touched only when the player says so', async () => {
  platform.answers['a=canPay'] = { payType: '1', can_use_balance: 1, midas_pay_tip: '使用余额支付？' };
  platform.confirms = false;
  client.qnPay({ price: 6 });
  expect((await told()).map(([action]) => action)).toEqual(['canPay']);
  platform.confirms = true;
  client.qnPay({ price: 6 });
  // The first request is `canPay` again, sent with `is_buckle_pay: 0`; confirming sends the same
  // order with 1.
  expect((await told())[1]).toEqual(['descMidasCoin', expect.objectContaining({ price: 6, is_buckle_pay: 1 })]);
});

test('what cannot be sent or is refused is told to the caller', async () => {
  const heard = vi.fn();
  platform.answers['a=getMaterials'] = { status: 4001 };
  // Both malformed arguments are answered at once and no request goes out, so they are heard
  // before the reply with status 4001.
  client.qnPay('6' as never, heard);
  client.qnReportRoleInfo(null as never, heard);
  client.getShareData({ error: heard });
  expect((await told()).map(([action]) => action)).toEqual(['getMaterials']);
  expect(heard.mock.calls.flat()).toEqual(['data is not obj', '参数格式不正确', { status: 4001 }]);
});

test('materials to share are told as new once', async () => {
  platform.answers['a=getMaterials'] = { status: 1001, data: { hero: [{ id: 3, title: '云中' }] } };
  client.getShareData();
  // Waits until the materials have arrived; `goShareData` picks from what is already there and
  // does not ask for them.
  await told();
  const success = vi.fn();
  // With one material the random choice is always that one. An unknown kind is an empty list,
  // which gives undefined.
  for (const type of ['hero', 'unknown']) client.goShareData({ type, success });
  const [material, none] = success.mock.calls.flat();
  // Unlike the clicks in the box, a material is marked before the request is sent, so the second
  // report says `log: 1` although neither gets a reply. Clicks have a key of their own and start
  // at 0.
  for (let i = 0; i < 2; i++) client.upShareData(material);
  client.upClickData(material);
  expect([none, await told()]).toEqual([
    undefined,
    [
      ['reportShare', { id: 3, title: '云中', log: 0 }],
      ['reportShare', { id: 3, title: '云中', log: 1 }],
      ['reportClick', { id: 3, title: '云中', log: 0 }],
    ],
  ]);
});
