import type {
  GameReply,
  GameRequest,
  LoginReply,
  LoginRequest,
  ServersReply,
  ServersRequest,
} from '../../protocol/account';
import { LoginResultCode as Code, ServerState } from '../../protocol/account';
import type { Game, SignIn } from '../game/game';
import type { Turn } from '../game/turn';
import {
  type Account,
  accountById,
  accountByName,
  createAccount,
  hashPassword,
  holdsToken,
  issueToken,
  newSalt,
  playerCode,
  sameText,
} from './account';
import { Attempts } from './attempts';
import { notice } from './notice';
import { createPlayer, isPrepared } from './players';
import { newestServer, servers } from './servers';

const MAX_NAME = 32;

/** Its rights and goods were a present to a developer, and count on no other server that runs on the same state. */
const wasPrepared = (turn: Turn, { id, name, servers }: Account) =>
  isPrepared(name) && servers.some((serverId) => turn.player(playerCode(id, serverId)).profile.gm);

/** The account that a token opens. */
function holderOf(turn: Turn, accountId: number, token: string, development: boolean): Account | undefined {
  const account = accountById(turn, accountId);
  if (!account || !holdsToken(account, token, turn.now)) return undefined;
  return development || !wasPrepared(turn, account) ? account : undefined;
}

/** Signs accounts in, lists the servers and hands out the address of the game. */
export class AccountService {
  private readonly game: Game;
  /** Prepared accounts are open to everybody, with any password. */
  private readonly development: boolean;
  private readonly attempts = new Attempts();

  constructor(game: Game, development: boolean) {
    this.game = game;
    this.development = development;
  }

  /** `from` is the address of whoever asks. */
  async login(
    { uid, username = this.playedUser(uid), password = '' }: LoginRequest,
    from: string,
  ): Promise<LoginReply> {
    // Log-ins of channels are checked by the channel, and none is connected here.
    if (username === undefined) return { result: Code.Err_渠道代码错误 };
    const name = typeof username === 'string' ? username.trim() : '';
    if (!name || name.length > MAX_NAME) return { result: Code.Err_用户名错误 };
    if (typeof password !== 'string') return { result: Code.Err_密码错误 };
    const locked = this.locked(from, this.game.now());
    if (locked) return locked;

    const salt = this.game.turn((turn) => accountByName(turn, name)?.salt) ?? newSalt();
    const hash = await hashPassword(password, salt);
    return this.game.turn((turn) => {
      // Many passwords may have been tried side by side.
      const closed = this.locked(from, turn.now);
      if (closed) return closed;
      const open = this.development && isPrepared(name);
      const known = accountByName(turn, name);
      // Anybody could take over an account without a password.
      if (!known && !password && !open) return { result: Code.Err_密码错误 };
      const account = known ?? createAccount(turn, name, salt, hash);
      if (!this.development && wasPrepared(turn, account)) return { result: Code.Err_用户名错误 };
      return open || sameText(account.password, hash) ? this.welcome(turn, account) : this.reject(turn, from);
    });
  }

  /** Developers play the channels with prepared accounts, which are open to everybody. */
  private playedUser(uid: string | undefined): string | undefined {
    return this.development && typeof uid === 'string' && isPrepared(uid) ? uid : undefined;
  }

  private reject({ now }: Turn, from: string): LoginReply {
    this.attempts.fail(from, now);
    return this.locked(from, now) ?? { result: Code.Err_密码错误 };
  }
  /** The answer to whoever has tried too many passwords. */
  private locked(from: string, now: number): LoginReply | undefined {
    const endtime = this.attempts.lockedUntil(from, now);
    return endtime > 0 ? { result: Code.Err_服务器禁止登陆, endtime, reason: '密码错误次数过多' } : undefined;
  }

  private welcome({ now }: Turn, account: Account): LoginReply {
    if (account.banEnds > now)
      return { result: Code.Err_服务器禁止登陆, endtime: account.banEnds, reason: account.banReason };
    return {
      result: Code.OK,
      accountId: account.id,
      token: issueToken(account, now),
      notice,
      server: servers.find(({ id }) => id === account.servers[0]) ?? newestServer,
      roleSize: account.servers.length,
      offset: 0,
    };
  }

  servers({ accountId, token }: ServersRequest): ServersReply {
    return this.game.turn((turn) => {
      const account = holderOf(turn, accountId, token, this.development);
      if (!account) return { result: Code.Err_令牌失效 };
      const roles = account.servers.map((serverId) => {
        const { nickname, level } = turn.player(playerCode(account.id, serverId)).profile;
        return { serverId, name: nickname, level };
      });
      return { result: Code.OK, server: { list: [...servers], roles } };
    });
  }

  /** `address` is this server as the caller reaches it. */
  entry({ accountId, token, serverId }: GameRequest, address: string): GameReply {
    return this.game.turn((turn) => {
      const account = holderOf(turn, accountId, token, this.development);
      if (!account) return { result: Code.Err_令牌失效 };
      const server = servers.find(({ id }) => id === serverId);
      if (!server) return { result: Code.Err_服务器不存在 };
      if (server.state === ServerState.STATE_维护) return { result: Code.Err_服务器维护中, info: '' };
      const player = playerCode(account.id, serverId);
      if (!account.servers.includes(serverId)) {
        if (server.state === ServerState.STATE_火爆) return { result: Code.Err_服务器不能创建新角色 };
        createPlayer(turn, player, serverId, this.development ? account.name : '');
      }
      account.servers = [serverId, ...account.servers.filter((id) => id !== serverId)];
      // Two lines to the same server, so that a lost connection has somewhere to go.
      const gameUrls = [1, 2].map((line) => `ws://${address}/ws?server=${serverId}&line=${line}`);
      return { result: Code.OK, playerCode: player, gameUrls };
    });
  }
}

/** The player behind a token, for the game's own connection. */
export const signIn =
  (development: boolean): SignIn =>
  (turn, accountId, token, serverId) => {
    const account = holderOf(turn, accountId, token, development);
    const valid = account?.servers.includes(serverId) && account.banEnds <= turn.now;
    return valid ? playerCode(accountId, serverId) : undefined;
  };
