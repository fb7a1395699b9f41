/*
 * Drives log-in, the server list and entry to the game over HTTP, against one server for
 * developers and one that is not. Accounts and failed attempts outlive a single case, so the cases
 * use different account names and one of them makes its guesses from an address of its own. The
 * clock is a variable that the cases move forward and never back.
 */
import { request } from 'node:http';
import { json } from 'node:stream/consumers';
import { describe, expect, it } from 'vitest';
import { LoginResultCode as Code, type GameReply, type LoginReply, type ServersReply } from '../../protocol/account';
import { post } from '../testPlayer';
import { testServer } from '../testServer';

/**
 * Time stands still unless a case moves it, so all guesses fall within the same minute however
 * long the hashing takes.
 */
let now = Date.UTC(2030, 0, 1);
const server = testServer({ now: () => now });

const published = testServer({ development: false });

const login = (username: string, password: string) => post<LoginReply>(server, 'login', { username, password });
/** Logs in from another address of this machine. */
const loginFrom = (localAddress: string, username: string, password: string) =>
  new Promise<LoginReply>((done, fail) => {
    // Without a shared agent each request opens its own connection, which is bound to
    // `localAddress`.
    const asked = request(new URL('login', server.url), { method: 'POST', localAddress, agent: false }, (response) =>
      json(response).then((reply) => done(reply as LoginReply), fail),
    );
    asked.on('error', fail).end(JSON.stringify({ username, password }));
  });
const enter = (account: LoginReply, serverId: number) =>
  post<GameReply>(server, 'game', { accountId: account.accountId, token: account.token, serverId });

describe('the account service', () => {
  it('makes an account at its first log-in and asks for its password from then on', async () => {
    const first = await login('云中', 'first');
    expect(first).toMatchObject({ result: Code.OK, roleSize: 0, server: { state: 3 } });
    expect(await login('云中', 'other')).toEqual({ result: Code.Err_密码错误 });
    // Names are trimmed before the lookup, so the spaces lead to the same account.
    const { accountId } = await login(' 云中 ', 'first');
    expect(accountId).toBe(first.accountId);
  });

  it('closes its door for a while to who tries thirty passwords, and to nobody else', async () => {
    await login('guessed', 'right');
    // 28 failures leave room for one more: the 29th is still allowed and the 30th locks.
    const guesses = Array.from({ length: 28 }, () => loginFrom('127.0.0.2', 'guessed', 'wrong'));
    await Promise.all(guesses);
    expect((await loginFrom('127.0.0.2', 'guessed', 'right')).result).toBe(Code.OK);
    // Those that are tried side by side count too.
    const late = ['wrong', 'wrong', 'right'].map((password) => loginFrom('127.0.0.2', 'guessed', password));
    // Whichever order the three finish in, the second wrong one is the 30th failure and its answer
    // carries `endtime`. The right one may come before or after it, so the place in the list is
    // not relied on.
    const closed = (await Promise.all(late)).find(({ endtime }) => endtime);
    expect(closed).toMatchObject({ result: Code.Err_服务器禁止登陆 });
    // A name never seen before would otherwise get a new account, so this refusal comes from the
    // address alone.
    expect((await loginFrom('127.0.0.2', 'other', 'x')).result).toBe(Code.Err_服务器禁止登陆);
    expect((await login('guessed', 'right')).result).toBe(Code.OK);
    // A lock holds only while its end lies after now, so the door is open at exactly `endtime`.
    now = closed!.endtime!;
    expect((await loginFrom('127.0.0.2', 'guessed', 'right')).result).toBe(Code.OK);
  });

  it.each([
    ['an empty name', { username: ' ', password: 'x' }, Code.Err_用户名错误],
    ['a very long name', { username: 'x'.repeat(33), password: 'x' }, Code.Err_用户名错误],
    ['the log-in of a channel', { uid: '7', token: 'x' }, Code.Err_渠道代码错误],
    ['a name that is no text', { username: 7, password: 'x' }, Code.Err_用户名错误],
    ['a new name without a password', { username: 'careless' }, Code.Err_密码错误],
    ['a password that is no text', { username: 'odd', password: { toString: 1 } }, Code.Err_密码错误],
  ])('refuses %s', async (_name, body, result) => {
    expect(await post(server, 'login', body)).toEqual({ result });
  });

  it('lets developers play a channel with a prepared account, and nobody else', async () => {
    const user = { uid: 'new', token: 'x' };
    expect(await post(server, 'login', user)).toMatchObject({ result: Code.OK });
    // Outside development a `uid` is never taken for a name, not even that of a prepared account.
    expect(await post(published, 'login', user)).toEqual({ result: Code.Err_渠道代码错误 });
  });

  it('refuses tokens and ids that are neither text nor number', async () => {
    // Plain objects inherit a property called `constructor`, yet as a name it must count as
    // unknown until its account is made.
    const { accountId, token } = await login('constructor', 'x');
    const odd = { toString: 1 };
    // The empty change is the control: the same request with nothing spoiled must succeed.
    const answers = [{ accountId: odd }, { token: odd }, {}].map((fields) =>
      post<GameReply>(server, 'game', { accountId, token, serverId: 5, ...fields }),
    );
    expect((await Promise.all(answers)).map(({ result }) => result)).toEqual([
      Code.Err_令牌失效,
      Code.Err_令牌失效,
      Code.OK,
    ]);
  });

  it('lets into a server as its state allows', async () => {
    const account = await login('traveller', 'x');
    const states = {
      999: Code.Err_服务器不存在,
      13: Code.Err_服务器维护中,
      14: Code.Err_服务器不能创建新角色,
      5: Code.OK,
    };
    // Integer keys are walked in ascending order, so 5 is entered first. 14 is still refused after
    // that, because it is a multiple of 7 and the account has no character there.
    for (const [id, result] of Object.entries(states))
      expect((await enter(account, Number(id))).result, id).toBe(result);
    const { accountId, token } = account;
    const { server: known } = await post<ServersReply>(server, 'servers', { accountId, token });
    // Only the entry that succeeded leaves a character; the three refusals add nothing to the
    // account.
    expect(known!.roles).toEqual([{ serverId: 5, name: expect.any(String), level: 1 }]);
    expect(new Set(known!.list.map(({ state }) => state)).size).toBe(4);
  });

  it('knows only the newest token, and that for a week', async () => {
    const old = await login('forgetful', 'x');
    const fresh = await login('forgetful', 'x');
    expect((await enter(old, 5)).result).toBe(Code.Err_令牌失效);
    // The right token with another id fails, whether or not an account has that id.
    expect((await enter({ ...fresh, accountId: old.accountId! + 1 }, 5)).result).toBe(Code.Err_令牌失效);
    expect((await enter(fresh, 5)).gameUrls).toHaveLength(2);
    // Eight days exceed the seven that a token lives.
    now += 8 * 24 * 3600_000;
    expect((await enter(fresh, 5)).result).toBe(Code.Err_令牌失效);
  });
});
