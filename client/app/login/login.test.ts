/*
 * Plays the login against a test server, from typing an account to being in the game, and checks
 * what a player is told when something refuses or fails. A fresh game and login view are made
 * before each test. Most tests use the real test server; those that need a particular reply, or
 * none, replace the transport through answer or sendThrough. The last group swaps in a channel
 * SDK, whose replies come from a test shell, to check the path without an account form.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { LoginResultCode as Code, type GameReply, type LoginReply } from '../../../protocol/account';
import { operate } from '../../../server/operator';
import { type TestGame, testGame } from '../../../tests/testGame';
import { Channel } from '../../core/config/Channel';
import { GameConfig } from '../../core/config/GameConfig';
import { GameEvent } from '../../core/events/GameEvent';
import { SystemEvents } from '../../core/events/SystemEvents';
import { layerIsInStage } from '../../core/general/layerIsInStage';
import { ServiceHub } from '../../core/hub/ServiceHub';
import { LogLevel } from '../../core/log/LogLevel';
import { wxStatus } from '../../core/native/miniGame/wxUtils';
import { AppShell } from '../../core/native/NativeBridge';
import { GameData } from '../../core/state/GameData';
import { sendThrough } from '../../engine/loading/http';
import { storage } from '../../engine/loading/storage';
import { stage } from '../../engine/nodes/stage';
import type { RichText } from '../../engine/text/richText';
import { LoginViewType } from '../../ui/helper/reloadGame';
import { signIn } from '../dev/play/enterGame';
import { SdkModule } from '../sdk/SdkModule';
import { TestShell } from '../sdk/testShell';
import type { LoginLayer } from './LoginLayer';

let game: TestGame;
let login: LoginLayer;
beforeEach(async () => {
  game = await testGame();
  login = await game.view('LoginLayer');
});

/** The text of the board that leads back to the login. */
const board = () => game.find<RichText>('closeWeb html_desc')?.innerHTML;
const told = (text: string) => game.until(() => game.toasts.includes(text));
const entered = () => game.until(() => GameData.isInGame);

/**
 * Goes through the real form, with the name doubling as the password unless one is given.
 */
async function send(name: string, password = name): Promise<void> {
  await game.type('input_account', name);
  await game.type('input_password', password);
  await game.tap('btn_login');
}
/** Answers of an account service that says what the test wants, by the last part of the address. */
function answer(replies: Readonly<Record<string, object>>): { path: string; body: Record<string, unknown> }[] {
  const asked: { path: string; body: Record<string, unknown> }[] = [];
  sendThrough(async (url, request) => {
    const path = url.slice(url.lastIndexOf('/') + 1);
    // Recorded before the check for a reply, so that failed calls are counted as well.
    asked.push({ path, body: JSON.parse(String(request.body)) });
    if (!replies[path]) throw new Error('unreachable');
    return new Response(JSON.stringify(replies[path]));
  });
  return asked;
}
const welcome: LoginReply = { result: 0, accountId: 7, token: 'proof', server: { id: 3, name: '三服', state: 1 } };

test('from the account to the game, and out again as somebody else', async () => {
  await signIn(game, 'new');
  // The account form has given way to the server, and the password field has been emptied.
  expect([login.lab_server.text, login.box_account.visible, login.input_password.text]).toEqual([
    '128服 灵山',
    false,
    '',
  ]);
  await game.tap('btn_start');
  await entered();
  const { info } = ServiceHub.player;
  expect([login.destroyed, GameData.gameData.player === info]).toEqual([true, true]);
  expect([info.code, info.level]).toEqual([GameData.gameData.playerCode, 1]);

  await game.logOut();
  const second = await game.view('LoginLayer');
  // The new view has put an empty profile in place of the old player, while the account name came
  // back from storage.
  expect([ServiceHub.player.info.code, second.input_account.text, second.input_password.text]).toEqual(['', 'new', '']);
  await game.logIn('middle');
  expect([ServiceHub.player.info.level, ServiceHub.player.info.code === info.code]).toEqual([45, false]);
});

test('a password is remembered nowhere', async () => {
  // The lowest threshold lets the logger write its debug output too, so the search below covers
  // more.
  ServiceHub.logger.logLevel = LogLevel.Debug;
  const stored = vi.spyOn(storage, 'set');
  await send('somebody', 'a-secret');
  await game.see('btn_start');
  const written = Object.values(LogLevel).flatMap((level) => vi.mocked(console[level]).mock.calls);
  const all = JSON.stringify([written, stored.mock.calls]);
  // The account name must be found: it shows that the search really has something to look through.
  // The password and the token must not.
  expect([all.includes('somebody'), all.includes('a-secret'), all.includes(GameData.gameData.token)]).toEqual([
    true,
    false,
    false,
  ]);
});

describe('who may not come in is told why', () => {
  test('by the account service', async () => {
    await signIn(game, 'known');
    // Back to the account form, this time with an account that already exists.
    login.updateViewByType();
    await send('known', 'wrong');
    await told('密码错误,请重新输入!');
    // Months count from 0, so 1 is February, as the expected text 2031-02-03 shows.
    const until = new Date(2031, 1, 3, 4, 5, 6).getTime();
    operate(game.server.game, { order: 'ban', name: 'known', until, reason: '' });
    await send('known');
    await told('您已被服务器禁止登录，截止日期为2031-02-03 04:05:06');
    expect(login.box_account.visible).toBe(true);
  });

  test.each([
    [13, '服务器维护中，请修士稍作等待'],
    [14, '服务器人数已达上限，请修士更换其他服务器'],
  ])('at server %i', async (id, text) => {
    await signIn(game, 'new');
    // Entering sends the id alone, so the empty name and the state have no effect on the answer.
    login.updateServer({ id, name: '', state: 0 });
    await game.tap('btn_start');
    await told(text);
    // The second start must not be answered with the tip for an entry under way, so a refusal has
    // to release the first one.
    login.updateServer({ id: 5, name: '', state: 1 });
    await game.tap('btn_start');
    await entered();
  });

  test.each([
    ['refuseToken', '数据错误'],
    ['closeBeforeReply', '进入游戏失败，请重试'],
    ['drop', '进入游戏失败，请重试'],
  ] as const)('at the door of the game server: %s', async (fault, text) => {
    await signIn(game, 'new');
    // The fault strikes once; the next tap on start meets a working server and must get in.
    game.server.game.mischief.start(fault, { times: 1 });
    await game.tap('btn_start');
    await told(text);
    await game.tap('btn_start');
    await entered();
  });

  // A toast leaves the player where he is, while a board leads back to the login. The unknown code
  // 1999 must appear in the text, and for a server not yet open the reply's own info is shown.
  test.each<[string, Partial<LoginReply & GameReply>, string, 'toast' | 'board']>([
    ['login', { result: Code.Err_用户名错误 }, '请输入账号', 'toast'],
    ['login', { result: Code.Err_渠道代码错误 }, '渠道验证失败,请重新登录', 'board'],
    ['login', { result: 1999 }, '登录异常，请重新登录[1999]', 'board'],
    ['game', { result: Code.Err_服务器尚未开启, info: '明日十点开启' }, '明日十点开启', 'toast'],
    ['game', { result: Code.Err_令牌失效 }, '令牌失效,请重新登录', 'board'],
    ['game', { result: 1999 }, '数据错误1999', 'board'],
  ])('%s %o', async (path, reply, text, kind) => {
    // For the path login the later key replaces the welcome; for game it stands beside it, so
    // signing in succeeds first.
    answer({ login: welcome, [path]: reply });
    if (path === 'game') {
      await signIn(game, 'x');
      await game.tap('btn_start');
    } else await send('x');
    await (kind === 'toast' ? told(text) : game.until(() => board()?.includes(text)));
  });
});

test('an account service that cannot be reached is tried four times', async () => {
  const asked = answer({});
  await send('x');
  expect(await game.until(board)).toContain('登录异常，请重新登录');
  expect(game.toasts.at(-1)).toBe('登录失败，第3次重连中');
  // One first attempt and three repeats, which is why the last toast counts to 3.
  expect(asked.map(({ path }) => path)).toEqual(['login', 'login', 'login', 'login']);
  expect(game.faults.splice(0)).toHaveLength(4);
  login.updateViewByType();
  // The name typed before the failure survives the reset of the view.
  expect(login.input_account.text).toBe('x');
});

test('when nobody tells the way into the game, the player hears it', async () => {
  answer({ login: welcome });
  await signIn(game, 'new');
  await game.tap('btn_start');
  expect(await game.until(board)).toContain('进入游戏失败，请重试');
  // Unlike the sign-in, this call is not repeated: one failure leads straight to the board.
  expect(game.faults.splice(0)).toHaveLength(1);
});

test('an answer that comes too late is not heard', async () => {
  let late: (reply: Response) => void = () => {};
  // No request is answered by itself; late holds the function that answers the newest one.
  sendThrough(() => new Promise((resolve) => (late = resolve)));
  await send('x');
  // Kept now, because the repeated request will overwrite late.
  const first = late;
  // Long enough for the first attempt to be given up and the first repeat announced.
  await game.pass(5100);
  expect(game.toasts).toEqual(['登录失败，第1次重连中']);
  first(new Response(JSON.stringify(welcome)));
  await game.pass(100);
  // The old reply was a valid welcome, so a visible server box would mean that it had still been
  // heard.
  expect(login.box_server.visible).toBe(false);
});

test('keys', () => {
  // Nothing has had the focus yet, so Tab starts at the account field.
  stage.key('Tab');
  expect(login.input_account.focus).toBe(true);
  stage.key('Tab');
  expect([login.input_account.focus, login.input_password.focus]).toEqual([false, true]);
  // Enter in a field submits the form; with both fields empty the player gets a tip and nothing is
  // sent.
  login.input_password.enter();
  expect(game.toasts).toEqual(['请输入账号密码']);
});

// The columns are the channel, the quick-enter switch, the number of characters and the calls
// expected. Entering at once takes all three conditions together; when one fails, the second call
// is missing.
test.each([
  ['a new player of a mini-game', 'weixin', 1, 0, ['login', 'game']],
  ['one with a character', 'quarn', 1, 2, ['login']],
  ['one while it is switched off', 'weixin', 0, 0, ['login']],
  ['a new player elsewhere', 'kroqa', 1, 0, ['login']],
])('%s enters at once or reads the announcement', async (_, channel, quick, roleSize, calls) => {
  Channel.CUR_CHANNEL = channel;
  wxStatus.WX_QUICKENTER = quick;
  // The game call is refused, so the test stays at the login and can look at the calls made.
  const asked = answer({ login: { ...welcome, roleSize }, game: { result: Code.Err_服务器维护中 } });
  // Consent is given beforehand; otherwise goGame would stop to ask for it.
  GameData.agreeUser = 1;
  await send('new');
  await game.see('btn_start');
  expect(asked.map(({ path }) => path)).toEqual(calls);
  // One call means that the player did not enter at once and therefore sees the announcement.
  expect(Boolean(layerIsInStage('AnnouncementLayer'))).toBe(calls.length === 1);
});

describe('a channel with a login of its own', () => {
  let shell: TestShell;
  beforeEach(async () => {
    shell = new TestShell();
    const native = new AppShell();
    native.init('Shell', {}, { call: '', callWithBack: '' }, () => {});
    GameConfig.clientVersion = 'v7';
    ServiceHub.native = native;
    // The old SDK lets go of its system events before another takes its place.
    SystemEvents.offAllCaller(ServiceHub.sdk);
    ServiceHub.sdk = SdkModule.genSDK({ name: 'brenwick', channel: 'web' });
    // The login view registers with the SDK it finds when it opens, so a new view is needed after
    // the exchange.
    GameData.gameBaseLayer!.switchToLogin();
    login = await game.view('LoginLayer');
    shell.answer('initSDK');
  });
  afterEach(() => shell.leave());

  test('signs in with what the channel tells', async () => {
    const asked = answer({ login: welcome });
    expect(login.box_account.visible).toBe(false);
    shell.answer('login', { uid: 'u1', token: 't1' });
    await game.until(() => login.box_server.visible);
    // The channel's uid and token travel with the request, and so does the client version, which
    // is added only when there is no account form.
    expect(asked[0]!.body).toMatchObject({ business: 'brenwick', uid: 'u1', token: 't1', version: 'v7' });
    expect(asked[0]!.body).not.toHaveProperty('password');
  });

  test.each([
    [{ code: 3, message: '登录取消' }, '登录取消'],
    [{ code: 0 }, '登录异常，请重新登录'],
  ])('tells of a failure and asks again: %o', async (result, text) => {
    // Code 0 without a uid counts as a failure too and gets the general text.
    shell.answer('login', result);
    await game.pass(50);
    const question = await game.view('PromptBoardLayer');
    expect(question.html_desc.innerHTML).toBe(text);
    // Clears the actions recorded so far, so that the last check sees just what the button causes.
    shell.actions();
    await game.tap(question.btn_ok);
    expect(shell.actions()).toEqual(['login']);
  });

  test('changes the account while one signs in, and nobody waits for that one', async () => {
    // A promise that never settles keeps the sign-in waiting for as long as the test needs.
    sendThrough(() => new Promise(() => {}));
    shell.answer('login', { uid: 'u1', token: 't1' });
    await game.pass(50);
    const waiting = () => stage.find('WaitingLayer')?.visible;
    expect(waiting()).toBe(true);
    login.updateViewByType(LoginViewType.SwitchAccount);
    expect(waiting()).toBe(false);
  });

  test('logs out before somebody else comes', async () => {
    const left = vi.fn();
    SystemEvents.on(GameEvent.EXIT_GAME, left, left);
    shell.actions();
    login.updateViewByType(LoginViewType.Logout);
    shell.answer('logout');
    await game.pass(50);
    // The exit is announced once, and the login follows the logout without another tap.
    expect([left.mock.calls.length, shell.actions()]).toEqual([1, ['logout', 'login']]);
  });
});
