import type { CommandMessage, MessageClass } from '../../protocol/codec';
import { Result } from '../../protocol/enums/result';
import {
  AuthenticationRequest,
  AuthenticationResponse,
  HeartbeatRequest,
  Parcal,
  RestartGameRequest,
  RestartGameResponse,
  SystemCmd,
} from '../../protocol/messages';
import { GameConfig } from '../core/config/GameConfig';
import { GameEvent } from '../core/events/GameEvent';
import { SystemEvents } from '../core/events/SystemEvents';
import { ServiceHub } from '../core/hub/ServiceHub';
import { GameData } from '../core/state/GameData';
import { UIText } from '../core/text/UIText';
import { removeObject } from '../core/utils/array';
import { SECOND } from '../core/utils/durations';
import { getUrlParam } from '../core/utils/env';
import { random } from '../core/utils/number';
import { stage } from '../engine/nodes/stage';
import { timers } from '../engine/time/timers';
import { commandParse } from './commandParse';
import { unwrap, wrap } from './envelope';
import { Freshness } from './Freshness';
import { type Request, requests } from './requests';

/** The states of a connection; from 0 on those of the platform's socket. */
export const STATE_NONE = -1;
export const STATE_CONNECTING = 0;
export const STATE_OPEN = 1;
export const STATE_CLOSED = 3;

/** A line that says nothing for so long is taken for dead, though its socket still stands. */
const LONGEST_SILENCE = 10 * SECOND;
/** On a line that is alive a reply comes sooner. */
const LONGEST_REPLY = 5 * SECOND;
const MOST_REPEATS = 3;
/** What a new socket may take until the player is back in the game. */
const LONGEST_TRY = 8 * SECOND;
/** The pause before the second try; each further one is twice as long. */
const FIRST_PAUSE = SECOND;
/** A lift, a tunnel, a change from one network to another take less. */
const LONGEST_ABSENCE = 30 * SECOND;

const hex = (cmd: number) => cmd.toString(16).toUpperCase();

/** Game messages that wait also ask for the overtime of the waiting layer; those of the connection itself do not. */
const armsOvertime = (cmd: number) => cmd >= 2100 && cmd !== 2140 && cmd !== 2141;

/** What may be written into a log: never what proves who the player is. */
function shown(msg: CommandMessage): object {
  return msg instanceof AuthenticationRequest ? { uid: msg.uid, appId: msg.appId } : msg;
}

/** The connection to the game server: its socket, the queue of what is to be sent, and the server's clock. */
export class WebManager {
  url: string;
  curState: number = STATE_NONE;
  /** What waits to go out, one with each tick of the root layer. */
  sendList: Parcal[] = [];
  /** From the loss of the line until the server has let the player back into the game. Requests wait. */
  isReturning = false;
  readonly logHeartbeat = getUrlParam()?.loghb === 1;

  private _serverTimeStamp = 0;
  private socket: WebSocket | null = null;
  private readonly freshness = new Freshness(this);
  private hasGame = false;
  private pause = 0;
  /** When the heartbeat was sent that has no answer yet. */
  private heartbeat = 0;
  private lastHeard = 0;

  constructor(url: string) {
    this.url = url;
  }

  /** Opens a socket to the address. One that it replaces has nothing more to say, and may take long to close. */
  buildConnect(): void {
    this.socket?.close();
    const socket = new WebSocket(this.url);
    this.socket = socket;
    this.curState = STATE_CONNECTING;
    this.heartbeat = 0;
    socket.binaryType = 'arraybuffer';
    const whileCurrent =
      <E extends Event>(handle: (event: E) => void) =>
      (event: E) => {
        if (this.socket === socket) handle(event);
      };
    socket.onopen = whileCurrent(() => this.onOpen());
    socket.onmessage = whileCurrent((event: MessageEvent<ArrayBuffer>) => this.onMessage(event.data));
    socket.onerror = whileCurrent((event) => {
      console.log('web Socket is onerror ', event);
      this.onClose(event);
    });
    socket.onclose = whileCurrent((event) => this.onClose(event));
  }

  /** The game has begun on this line: from now on it is found again when it is lost. */
  enterGame(): void {
    this.hasGame = true;
    this.freshness.start();
    timers.loop(SECOND, this, this.watch);
  }

  /** Ends the connection, and with it all that was asked. */
  closeConnect(): void {
    const { socket } = this;
    this.socket = null;
    this.curState = STATE_CLOSED;
    this.sendList = [];
    timers.clearAll(this);
    this.freshness.end();
    requests.forget();
    socket?.close();
  }

  getState(): number {
    return this.socket ? this.curState : STATE_NONE;
  }

  /**
   * Queues a message. A number stands in for its own command, `false` sends it without the waiting layer. Tells the
   * number of a request, which its reply will repeat; 0 for what is not answered or on its way already.
   */
  sendMessage(msg: CommandMessage, cmdOrWait?: number | boolean, wait = true): number {
    const cmd = typeof cmdOrWait === 'number' ? cmdOrWait : (msg.proto ?? -1);
    const waits = typeof cmdOrWait === 'boolean' ? cmdOrWait : wait;
    const request = requests.isNumbered(cmd) ? requests.begin(cmd, msg, waits) : null;
    if (request === undefined) return 0;
    if (cmd !== 0 && cmd !== SystemCmd.HeartbeatRequest) {
      console.trace('[通讯]准备发送', { cmd: hex(cmd), msg: shown(msg) });
    }
    if (request) this.queue(request.cmd, request.bytes, request.serial);
    else this.queue(cmd, (msg.constructor as MessageClass<CommandMessage>).encode(msg));
    if (waits) {
      console.log(`waiting CMD = ${hex(cmd)}`);
      ServiceHub.ui.showWaitLayer(false, armsOvertime(msg.proto ?? -1));
    }
    return request?.serial ?? 0;
  }

  /** While the player is on his way back, requests wait for the end of it. */
  private queue(cmd: number, bytes: Uint8Array, serial?: number): void {
    if (serial && this.isReturning) return;
    if (cmd === SystemCmd.HeartbeatRequest) this.beat();
    this.sendList.push(wrap(cmd, bytes, serial));
  }

  /** A heartbeat that is unanswered when the next one is due was sent into a dead line. */
  private beat(): void {
    const silence = this.heartbeat && stage.now - this.heartbeat;
    if (silence > LONGEST_SILENCE / 2) this.reconnect();
    else this.heartbeat ||= stage.now;
  }

  /** Sends the first of the queue. */
  sendRun(): void {
    if (this.sendList.length === 0) return;
    if (!this.socket || this.curState !== STATE_OPEN) {
      console.log('the webSocket is not initialize');
      return;
    }
    const parcal = this.sendList.shift()!;
    this.socket.send(Parcal.encode(parcal));
    if (parcal.proto !== SystemCmd.HeartbeatRequest || this.logHeartbeat) {
      console.trace('[通讯]--- 发送消息 --->', { msg: hex(parcal.proto) }, ' ，待发送： ', this.sendList.length);
    }
  }

  getServerTime(): number {
    return this._serverTimeStamp + stage.now;
  }
  setServerTime(time: number): void {
    this._serverTimeStamp = time - stage.now;
    this.heartbeat = 0;
  }

  /** Leaves a dead line for a new one. */
  reconnect(): void {
    if (this.hasGame) this.comeBack();
    else this.lookElsewhere();
  }

  /** Before the game, a server that fails is not tried again. What was not sent goes to the next. */
  private lookElsewhere(): void {
    const { gameUrls } = GameData.gameData;
    removeObject(gameUrls, this.url);
    if (gameUrls.length > 0) connectToGameServer(gameUrls);
    else commandParse.reloadGame(UIText.TEXT_ERROR_NOCONNECT, 0);
  }

  private comeBack(): void {
    if (!this.isReturning) {
      this.isReturning = true;
      this.pause = FIRST_PAUSE;
      timers.once(LONGEST_ABSENCE, this, this.giveUp);
    }
    this.tryAgain();
  }

  /** Nothing can be done in the meantime that would rest on what has changed since. */
  private tryAgain(): void {
    const { gameUrls } = GameData.gameData;
    const others = gameUrls.filter((url) => url !== this.url);
    ServiceHub.ui.showWaitLayer(false, true);
    timers.once(LONGEST_TRY, this, this.tryAgain);
    connectToGameServer(others.length > 0 ? others : gameUrls);
  }
  private tryLater(): void {
    timers.once(this.pause, this, this.tryAgain);
    this.pause *= 2;
  }

  private giveUp(text: string = UIText.TEXT_ERROR_NOCONNECT): void {
    commandParse.reloadGame(text, 0);
  }

  /** The steps of the way back: who is there, what has changed, and then whatever had no answer. */
  private onReturn(proto: number, data: Uint8Array): void {
    if (proto === SystemCmd.AuthenticationResponse) {
      if (AuthenticationResponse.decode(data).result) this.say(new RestartGameRequest());
      else this.refuse('authentication-result');
    } else if (proto === RestartGameResponse.proto) {
      if (RestartGameResponse.decode(data).result?.number === Result.Success) this.goOn();
      else this.refuse('restart-game-result');
    }
  }
  /** Ahead of all that waits, and without a number: the next line begins anew. */
  private say(msg: CommandMessage): void {
    this.sendList.unshift(wrap(msg.proto, (msg.constructor as MessageClass<CommandMessage>).encode(msg)));
  }
  private refuse(step: string): void {
    ServiceHub.native.log(step, { result: false });
    this.giveUp(UIText.TEXT_ERROR_NOCONNECT2);
  }
  private goOn(): void {
    this.isReturning = false;
    timers.clear(this, this.giveUp);
    timers.clear(this, this.tryAgain);
    // The views ask anew. Repeated too, their questions would pile up on a line that breaks again and again.
    requests.forget(requests.all().filter(({ isQuestion }) => isQuestion || !requests.areNumbered));
    for (const request of requests.all()) this.send(request);
  }

  /** Looks after what the player asked for: a line that says nothing at all is dead, on any other one reply was lost. */
  private watch(): void {
    if (this.isReturning) return;
    const late = requests
      .all()
      .filter(
        ({ since, waits, tap }) =>
          (waits || tap) && stage.now - since > (this.lastHeard > since ? LONGEST_REPLY : LONGEST_SILENCE),
      );
    if (late.some(({ since }) => this.lastHeard <= since)) this.comeBack();
    else for (const request of late) this.repeat(request);
  }
  /** The server does nothing twice. What it never answers is given up. */
  private repeat(request: Request): void {
    if (++request.repeats <= MOST_REPEATS) {
      this.send(request);
      return;
    }
    requests.forget([request]);
    if (!requests.areAwaited()) SystemEvents.event(GameEvent.CLOSE_WAITING);
  }
  private send(request: Request): void {
    request.since = stage.now;
    this.queue(request.cmd, request.bytes, request.serial);
  }

  private onOpen(): void {
    console.log('web Socket is onopen');
    this.curState = STATE_OPEN;
    if (!this.isReturning) return;
    this.sendList = [];
    this.say(HeartbeatRequest.of({ timestamp: this.getServerTime() }));
    this.say(authentication());
  }

  private onMessage(frame: ArrayBuffer): void {
    let arrival: ReturnType<typeof unwrap>;
    try {
      arrival = unwrap(new Uint8Array(frame));
    } catch (error) {
      console.warn('[通讯]', '无法解析的消息', error);
      return;
    }
    const { proto, data, serial } = arrival;
    this.lastHeard = stage.now;
    const { isReturning } = this;
    if (isReturning) this.onReturn(proto, data);
    commandParse.parseMsg(proto, data, serial);
    if (isReturning && !this.isReturning) SystemEvents.event(GameEvent.OUTDATED, true);
  }

  private onClose(event: Event): void {
    this.curState = STATE_CLOSED;
    this.socket = null;
    const { code, reason, wasClean } = event as CloseEvent;
    console.log('web Socket is onclose.  ', `   code = ${code} reason = ${reason}  wasClean = ${wasClean}`, event);
    if (this.isReturning) this.tryLater();
    else this.reconnect();
  }
}

/** Proves to a game server who the player is, by the token of the login. */
export function authentication(): AuthenticationRequest {
  const { accountId, token } = GameData.gameData;
  return AuthenticationRequest.of({ uid: accountId, token, ethic: GameConfig.ethic, appId: GameConfig.appId });
}

/** Connects to one of the addresses. */
export function connectToGameServer(urls: readonly string[] = GameData.gameData.gameUrls): void {
  if (urls.length === 0) {
    console.error('no IP');
    commandParse.reloadGame();
    return;
  }
  const index = random(0, urls.length - 1);
  const url = urls[index]!;
  console.log('================  index = ', index, '  ip = ', url);
  GameData.webManager ??= new WebManager(url);
  GameData.webManager.url = url;
  GameData.webManager.buildConnect();
}
