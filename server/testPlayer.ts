import { WebSocket } from 'ws';
import type { GameReply, LoginReply } from '../protocol/account';
import type { Draft, MessageClass, RequestClass } from '../protocol/codec';
import type { RedPointId } from '../protocol/enums/redPointId';
import { RewardType } from '../protocol/enums/reward';
import { marked } from '../protocol/label';
import { AuthenticationRequest, Parcal, type ResultInfo } from '../protocol/messages';
import type { Player } from './game/player';
import { tipsOf } from './game/redPoints';
import { mailboxOf } from './rules/social/letters';
import type { GameServer } from './start';

/** Above those of earlier processes, which a server may still remember. */
let serials = Date.now() * 1000;

/** One in another process is known by its address alone. */
type Server = Pick<GameServer, 'url'> & Partial<Pick<GameServer, 'game'>>;
type Heard = Pick<Parcal, 'proto' | 'data'>;

/** A player without a client, for tests of the server. */
export class TestPlayer {
  code = '';
  accountId = 0;
  token = '';
  private name = '';
  private line = '';
  /** Every frame that came, in its order. */
  readonly heard: Heard[] = [];
  private server: Server | undefined;
  private socket: WebSocket | undefined;
  private readonly waiting = new Set<{ look(): void; fail(): void }>();

  /** Logs an account in and enters the game with it. */
  static async join(server: Server, name = 'new'): Promise<TestPlayer> {
    const player = new TestPlayer();
    player.name = name;
    player.server = server;
    await player.logIn(server);
    return player;
  }

  /** Reads or changes what the server keeps of the player. It may be taken off the object. */
  readonly onServer = <T>(act: (player: Player) => T): T =>
    this.server!.game!.turn((turn) => act(turn.player(this.code)));

  isLit(id: RedPointId): boolean {
    return this.onServer(tipsOf)[id] ?? false;
  }

  /** Those in the mailbox whose title begins so. */
  letters(title: string) {
    return this.onServer((player) => mailboxOf(player).letters.filter((letter) => letter.title.startsWith(title)));
  }

  diamonds(): number {
    return this.onServer(({ purse }) => purse[RewardType.TYPE_DIAMOND] ?? 0);
  }

  /** Enters with a new token, as one must whose token has run out. */
  async logIn(server: Pick<GameServer, 'url'>): Promise<void> {
    const {
      accountId,
      token,
      server: suggested,
    } = await post<LoginReply>(server, 'login', { username: this.name, password: this.name });
    const entry = await post<GameReply>(server, 'game', { accountId, token, serverId: suggested!.id });
    Object.assign(this, { code: entry.playerCode, accountId, token, line: new URL(entry.gameUrls![0]!).search });
    await this.enter(server);
  }

  /** Enters the game with the token it holds, also after the connection or the server went down. */
  async enter({ url }: Pick<GameServer, 'url'>): Promise<void> {
    await this.connect(`${url.replace('http', 'ws')}ws${this.line}`);
    if (!(await this.signIn()).result) throw new Error('The token was refused');
  }

  async connect(url: string): Promise<void> {
    const socket = new WebSocket(url);
    this.socket = socket;
    socket.on('message', (frame: Buffer) => {
      this.heard.push(Parcal.decode(frame));
      for (const { look } of this.waiting) look();
    });
    socket.on('close', () => {
      if (this.socket === socket) for (const { fail } of this.waiting) fail();
    });
    await new Promise((open, fail) => socket.once('open', open).once('error', fail));
  }

  signIn() {
    return this.ask(AuthenticationRequest, { uid: this.accountId, token: this.token });
  }

  /** With a number of its own, as every client sends it. */
  send<T>(type: MessageClass<T>, message: Draft<T>): void {
    const data = marked({ serial: ++serials }, type.encode(message));
    this.sendRaw(Parcal.encode({ proto: type.proto, data }));
  }

  sendRaw(frame: Uint8Array): void {
    this.socket!.send(frame);
  }

  /** Sends a request and waits for its reply. */
  ask<Request, Reply>(type: RequestClass<Request, Reply>, fields = {} as Draft<Request>): Promise<Reply> {
    this.heard.length = 0;
    this.send(type, fields);
    return this.next(type.reply);
  }

  /** The first message of a kind since the last request; waits for it. */
  next<T>(type: MessageClass<T>): Promise<T> {
    return new Promise((resolve, reject) => {
      const wait = {
        look: () => {
          const found = this.heard.find(({ proto }) => proto === type.proto);
          if (!found) return;
          this.waiting.delete(wait);
          resolve(type.decode(found.data));
        },
        fail: () => reject(new Error('The connection ended')),
      };
      this.waiting.add(wait);
      wait.look();
    });
  }

  /** All messages of a kind since the last request. */
  all<T>(type: MessageClass<T>): T[] {
    return this.heard.filter(({ proto }) => proto === type.proto).map(({ data }) => type.decode(data));
  }

  /** Ends when the server ends the connection. */
  closed(): Promise<void> {
    return new Promise((done) => this.socket!.once('close', () => done()));
  }

  /** From now on what the server sends stays on the line. */
  stopReading(): void {
    this.socket!.pause();
  }

  leave(): void {
    this.socket?.terminate();
  }
}

/** How a request ended: `expect(await codeOf(me.ask(MailReadRequest))).toBe(Result.MailExpired)`. */
export const codeOf = async (reply: Promise<{ result: ResultInfo }>): Promise<number> => (await reply).result.number;

export async function post<Reply>({ url }: Pick<GameServer, 'url'>, path: string, body: object): Promise<Reply> {
  // A kept connection may run out while a test computes, and is then reset under the next request.
  const headers = { connection: 'close' };
  const response = await fetch(new URL(path, url), { method: 'POST', headers, body: JSON.stringify(body) });
  return (await response.json()) as Reply;
}
