import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { LoginResultCode as Code, type GameReply, type LoginReply } from '../../../protocol/account';
import { operate } from '../../../server/operator';
import { testServer } from '../../../server/testServer';
import { Channel } from '../../core/config/Channel';
import { GameConfig } from '../../core/config/GameConfig';
import { GameEvent } from '../../core/events/GameEvent';
import { SystemEvents } from '../../core/events/SystemEvents';
import { layerIsInStage } from '../../core/general/layerIsInStage';
import { ServiceHub } from '../../core/hub/ServiceHub';
import { wxStatus } from '../../core/native/miniGame/wxUtils';
import { AppShell } from '../../core/native/NativeBridge';
import { GameData } from '../../core/state/GameData';
import { sendThrough } from '../../engine/loading/http';
import { storage } from '../../engine/loading/storage';
import type { Node } from '../../engine/nodes/node';
import { LoginViewType } from '../../ui/helper/reloadGame';
import { SdkModule } from '../sdk/SdkModule';
import { TestShell } from '../sdk/testShell';
import type { LoginLayer } from './LoginLayer';
import { testLogin } from './testLogin';

const server = testServer();
const play = testLogin(server);

function tap(node: Node): void {
  play.step(300);
  play.tap(node);
}
function signIn(login: LoginLayer, name: string, password = name): void {
  login.input_account.text = name;
  login.input_password.text = password;
  tap(login.btn_login);
}
/** Signed in, with the announcement read and the texts agreed to. */
async function atServer(name = 'new', login = play.root.showLogin()): Promise<LoginLayer> {
  signIn(login, name);
  await play.until(() => login.box_server.visible);
  tap(layerIsInStage('AnnouncementLayer')!.btn_close);
  GameData.agreeUser = 1;
  return login;
}
/** Answers of an account service that says what the test wants, by the last part of the address. */
function answer(replies: Readonly<Record<string, object>>): { path: string; body: Record<string, unknown> }[] {
  const asked: { path: string; body: Record<string, unknown> }[] = [];
  sendThrough(async (url, request) => {
    const path = url.slice(url.lastIndexOf('/') + 1);
    asked.push({ path, body: JSON.parse(String(request.body)) });
    if (!replies[path]) throw new Error('unreachable');
    return new Response(JSON.stringify(replies[path]));
  });
  return asked;
}
const welcome: LoginReply = { result: 0, accountId: 7, token: 'proof', server: { id: 3, name: '三服', state: 1 } };

test('from the account to the game, and out again as somebody else', async () => {
  const first = await atServer();
  expect([first.lab_server.text, first.box_account.visible, first.input_password.text]).toEqual([
    '128服 灵山',
    false,
    '',
  ]);
  tap(first.btn_start);
  await play.until(() => play.root.entered.length);
  const { info } = ServiceHub.player;
  expect([play.root.entered, first.destroyed, GameData.gameData.player === info]).toEqual([['game'], true, true]);
  expect([info.code, info.level]).toEqual([GameData.gameData.playerCode, 1]);

  GameData.webManager!.closeConnect();
  GameData.webManager = null;
  const second = play.root.showLogin();
  expect([ServiceHub.player.info.code, second.input_account.text, second.input_password.text]).toEqual(['', 'new', '']);
  await atServer('middle', second);
  tap(second.btn_start);
  await play.until(() => play.root.entered.length === 2);
  expect([ServiceHub.player.info.level, ServiceHub.player.info.code === info.code]).toEqual([45, false]);
});

test('a password is remembered nowhere', async () => {
  const lines = vi.spyOn(console, 'debug');
  const stored = vi.spyOn(storage, 'set');
  signIn(play.root.showLogin(), 'somebody', 'a-secret');
  await play.until(() => play.root.login.box_server.visible);
  const written = (['log', 'trace', 'info', 'warn', 'error'] as const).flatMap(
    (level) => vi.mocked(console[level]).mock.calls,
  );
  const all = JSON.stringify([written, lines.mock.calls, stored.mock.calls]);
  expect([all.includes('somebody'), all.includes('a-secret'), all.includes(GameData.gameData.token)]).toEqual([
    true,
    false,
    false,
  ]);
});

describe('who may not come in is told why', () => {
  test('by the account service', async () => {
    await atServer('known');
    play.root.login.updateViewByType();
    signIn(play.root.login, 'known', 'wrong');
    await play.until(() => play.tips().includes('密码错误,请重新输入!'));
    const until = new Date(2031, 1, 3, 4, 5, 6).getTime();
    operate(server.game, { order: 'ban', name: 'known', until, reason: '' });
    signIn(play.root.login, 'known');
    await play.until(() => play.tips().includes('您已被服务器禁止登录，截止日期为2031-02-03 04:05:06'));
    expect(play.root.login.box_account.visible).toBe(true);
  });

  test.each([
    [13, '服务器维护中，请修士稍作等待'],
    [14, '服务器人数已达上限，请修士更换其他服务器'],
  ])('at server %i', async (id, text) => {
    const login = await atServer();
    login.updateServer({ id, name: '', state: 0 });
    tap(login.btn_start);
    await play.until(() => play.tips().includes(text));
    login.updateServer({ id: 5, name: '', state: 1 });
    tap(login.btn_start);
    await play.until(() => play.root.entered.length);
  });

  test('at the door of the game server', async () => {
    const login = await atServer();
    server.game.mischief.start('refuseToken', { times: 1 });
    tap(login.btn_start);
    await play.until(() => play.tips().includes('数据错误'));
    tap(login.btn_start);
    await play.until(() => play.root.entered.length);
  });

  test.each(['closeBeforeReply', 'drop'] as const)('when the way is lost: %s', async (fault) => {
    const login = await atServer();
    server.game.mischief.start(fault, { times: 1 });
    tap(login.btn_start);
    const since = Date.now();
    await play.until(() => Date.now() - since > 300);
    play.step(10_100);
    expect(play.tips()).toContain('进入游戏失败，请重试');
    tap(login.btn_start);
    await play.until(() => play.root.entered.length);
  });

  const board = '登录异常，请重新登录';
  test.each<[string, Partial<LoginReply & GameReply>, string, 'toast' | 'board']>([
    ['login', { result: Code.Err_用户名错误 }, '请输入账号', 'toast'],
    ['login', { result: Code.Err_渠道代码错误 }, '渠道验证失败,请重新登录', 'board'],
    ['login', { result: 1999 }, `${board}[1999]`, 'board'],
    ['game', { result: Code.Err_服务器尚未开启, info: '明日十点开启' }, '明日十点开启', 'toast'],
    ['game', { result: Code.Err_令牌失效 }, '令牌失效,请重新登录', 'board'],
    ['game', { result: 1999 }, '数据错误1999', 'board'],
  ])('%s %o', async (path, reply, text, kind) => {
    const login = play.root.showLogin();
    GameData.agreeUser = 1;
    answer({ login: welcome, [path]: reply });
    signIn(login, 'x');
    if (path === 'game') {
      await play.until(() => login.box_server.visible);
      tap(layerIsInStage('AnnouncementLayer')!.btn_close);
      tap(login.btn_start);
    }
    await play.until(() => (kind === 'toast' ? play.tips().includes(text) : play.board()?.includes(text)));
  });
});

test('an account service that cannot be reached is tried four times', async () => {
  const asked = answer({});
  signIn(play.root.showLogin(), 'x');
  await play.until(() => play.board());
  expect(play.board()).toContain('登录异常，请重新登录');
  expect(play.tips().at(-1)).toBe('登录失败，第3次重连中');
  expect(asked.map(({ path }) => path)).toEqual(['login', 'login', 'login', 'login']);
  play.root.login.updateViewByType();
  expect(play.root.login.input_account.text).toBe('x');
});

test('when nobody tells the way into the game, the player hears it', async () => {
  answer({ login: welcome });
  const login = await atServer();
  tap(login.btn_start);
  await play.until(() => play.board()?.includes('进入游戏失败，请重试'));
});

test('an answer that comes too late is not heard', async () => {
  let late: (reply: Response) => void = () => {};
  sendThrough(() => new Promise((resolve) => (late = resolve)));
  const login = play.root.showLogin();
  signIn(login, 'x');
  const first = late;
  play.step(5100);
  expect(play.tips()).toEqual(['登录失败，第1次重连中']);
  first(new Response(JSON.stringify(welcome)));
  await new Promise((done) => setTimeout(done, 20));
  play.step(50);
  expect(login.box_server.visible).toBe(false);
});

test('keys', () => {
  const login = play.root.showLogin();
  play.step(300);
  play.stage.key('Tab');
  expect(login.input_account.focus).toBe(true);
  play.stage.key('Tab');
  expect([login.input_account.focus, login.input_password.focus]).toEqual([false, true]);
  login.input_password.enter();
  expect(play.tips()).toEqual(['请输入账号密码']);
});

test.each([
  ['a new player of a mini-game', 'weixin', 1, 0, ['login', 'game']],
  ['one with a character', 'quarn', 1, 2, ['login']],
  ['one while it is switched off', 'weixin', 0, 0, ['login']],
  ['a new player elsewhere', 'kroqa', 1, 0, ['login']],
])('%s enters at once or reads the announcement', async (_, channel, quick, roleSize, calls) => {
  Channel.CUR_CHANNEL = channel;
  wxStatus.WX_QUICKENTER = quick;
  const asked = answer({ login: { ...welcome, roleSize }, game: { result: Code.Err_服务器维护中 } });
  const login = play.root.showLogin();
  GameData.agreeUser = 1;
  signIn(login, 'new');
  await play.until(() => login.box_server.visible);
  expect(asked.map(({ path }) => path)).toEqual(calls);
  expect(Boolean(layerIsInStage('AnnouncementLayer'))).toBe(calls.length === 1);
});

describe('a channel with a login of its own', () => {
  let shell: TestShell;
  beforeEach(() => {
    shell = new TestShell();
    const native = new AppShell();
    native.init('Shell', {}, { call: '', callWithBack: '' }, () => {});
    Object.assign(GameConfig, { isUseAccount: false, clientVersion: 'v7' });
    ServiceHub.native = native;
    ServiceHub.sdk = SdkModule.genSDK({ name: 'brenwick', channel: 'web' });
    play.root.showLogin();
    shell.answer('initSDK');
  });
  afterEach(() => shell.leave());

  test('signs in with what the channel tells', async () => {
    const asked = answer({ login: welcome });
    const { login } = play.root;
    expect(login.box_account.visible).toBe(false);
    shell.answer('login', { uid: 'u1', token: 't1' });
    await play.until(() => login.box_server.visible);
    expect(asked[0]!.body).toMatchObject({ business: 'brenwick', uid: 'u1', token: 't1', version: 'v7' });
    expect(asked[0]!.body).not.toHaveProperty('password');
  });

  test.each([
    [{ code: 3, message: '登录取消' }, '登录取消'],
    [{ code: 0 }, '登录异常，请重新登录'],
  ])('tells of a failure and asks again: %o', (result, text) => {
    shell.answer('login', result);
    play.step(50);
    const board = layerIsInStage('PromptBoardLayer')!;
    expect(board.html_desc.innerHTML).toBe(text);
    shell.actions();
    tap(board.btn_ok);
    expect(shell.actions()).toEqual(['login']);
  });

  test('changes the account while one signs in, and nobody waits for that one', () => {
    sendThrough(() => new Promise(() => {}));
    shell.answer('login', { uid: 'u1', token: 't1' });
    play.step(50);
    const waiting = () => play.stage.find('WaitingLayer')?.visible;
    expect(waiting()).toBe(true);
    play.root.login.updateViewByType(LoginViewType.SwitchAccount);
    expect(waiting()).toBe(false);
  });

  test('logs out before somebody else comes', () => {
    const left = vi.fn();
    SystemEvents.on(GameEvent.EXIT_GAME, left, left);
    shell.actions();
    play.root.login.updateViewByType(LoginViewType.Logout);
    shell.answer('logout');
    play.step(50);
    expect([left.mock.calls.length, shell.actions()]).toEqual([1, ['logout', 'login']]);
  });
});
