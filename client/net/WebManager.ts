import type { CommandMessage, MessageClass } from '../../protocol/codec';
import { AuthenticationRequest, HeartbeatRequest, Parcal, SystemCmd } from '../../protocol/messages';
import { GameConfig } from '../core/config/GameConfig';
import { ServiceHub } from '../core/hub/ServiceHub';
import { GameData } from '../core/state/GameData';
import { UIText } from '../core/text/UIText';
import { removeObject } from '../core/utils/array';
import { getUrlParam } from '../core/utils/env';
import { random } from '../core/utils/number';
import { formatUnixtimestamp } from '../core/utils/time';
import { onReset } from '../engine/base/reset';
import { stage } from '../engine/nodes/stage';
import { timers } from '../engine/time/timers';
import { commandParse } from './commandParse';
import { unwrap, wrap } from './envelope';

/** The states of a connection; from 0 on those of the platform's socket. */
export const STATE_NONE = -1;
export const STATE_CONNECTING = 0;
export const STATE_OPEN = 1;
export const STATE_CLOSING = 2;
export const STATE_CLOSED = 3;

/** The longest time that one request may keep the waiting layer up. */
const LONGEST_WAIT = 10_000;

/** The addresses left to try while a lost connection is being restored. */
let reconnectUrls: string[] | null = null;
/** Attempts since a socket was open. */
let reconnectTime = 0;
onReset(() => {
  reconnectUrls = null;
  reconnectTime = 0;
});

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
  /** From a change of the address until the new socket is open: nothing is sent. */
  isChangingConnect = false;
  /** The new socket opens when the old one has closed. */
  changePath = false;
  /** We close this socket ourselves. */
  zhudong = false;
  /** The player has been announced again since the last socket was open. */
  sendReconnectCmd = false;
  readonly logHeartbeat = getUrlParam()?.loghb === 1;

  private _serverTimeStamp = 0;
  private socket: WebSocket | null = null;

  constructor(url: string) {
    this.url = url;
  }

  buildConnect(): void {
    const socket = new WebSocket(this.url);
    this.socket = socket;
    this.curState = STATE_CONNECTING;
    socket.binaryType = 'arraybuffer';
    // A socket that was replaced has nothing more to say.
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

  /** Moves to another address and keeps the queue. */
  changeConnect(url: string): void {
    if (!this.socket) {
      this.url = url;
      this.buildConnect();
      return;
    }
    if (this.curState === STATE_CLOSING || this.curState === STATE_CLOSED) return;
    const old = this.socket;
    this.isChangingConnect = true;
    this.changePath = !GameConfig.isNative;
    this.url = url;
    // App shells may never tell that a socket has closed.
    if (GameConfig.isNative) this.buildConnect();
    old.close();
  }

  /** Ends the connection; what was not sent yet is dropped. */
  closeConnect(): void {
    this.zhudong = true;
    this.sendList = [];
    if (!this.socket || this.curState === STATE_CLOSING || this.curState === STATE_CLOSED) return;
    this.curState = STATE_CLOSING;
    this.socket.close();
  }

  getState(): number {
    return this.socket ? this.curState : STATE_NONE;
  }

  /** Queues a message. A number stands in for its own command, `false` sends it without the waiting layer. */
  sendMessage(msg: CommandMessage, cmdOrWait?: number | boolean, wait = true): void {
    const cmd = typeof cmdOrWait === 'number' ? cmdOrWait : (msg.proto ?? -1);
    const waits = typeof cmdOrWait === 'boolean' ? cmdOrWait : wait;
    // The server hears nobody whom it does not know yet.
    this.queue(cmd, msg, cmd === SystemCmd.AuthenticationRequest ? 0 : this.sendList.length);
    if (!waits) return;
    console.log(`waiting CMD = ${hex(cmd)}`);
    ServiceHub.ui.showWaitLayer(false, armsOvertime(msg.proto ?? -1));
    timers.once(LONGEST_WAIT, this, ServiceHub.ui.closeWaitLayer, [], false);
  }

  /** Sends the first of the queue. */
  sendRun(): void {
    if (this.sendList.length === 0 || this.isChangingConnect) return;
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
  }

  /** Looks for another server after a loss. Tells what it did, for the log. */
  reconnect(): string {
    const { isInGame } = GameData;
    const { gameUrls } = GameData.gameData;
    const isOver = isInGame
      ? this.sendReconnectCmd || reconnectTime >= gameUrls.length
      : gameUrls.length === 1 && gameUrls[0] === this.url;
    if (isOver) {
      commandParse.reloadGame(UIText.TEXT_ERROR_NOCONNECT, 0);
      return ' disconnect';
    }
    const line = ` disconnect ${isInGame ? '' : 'not '}inGame  reconnectTime = ${reconnectTime++}`;
    if (isInGame) {
      this.returnToGame();
    } else {
      removeObject(gameUrls, this.url);
      connectToGameServer(gameUrls);
    }
    return line;
  }

  private returnToGame(): void {
    reconnectUrls ??= [...GameData.gameData.gameUrls];
    if (reconnectUrls.length > 1) removeObject(reconnectUrls, this.url);
    connectToGameServer(reconnectUrls);
    this.sendReconnectCmd = true;
    console.log('发送重连请求！！！！', formatUnixtimestamp(Date.now()));
    GameData.webManager?.announce();
  }

  /** Tells the server who is back, ahead of all that waits, and asks for its clock. */
  private announce(): void {
    this.sendMessage(authentication(), SystemCmd.AuthenticationRequest);
    this.queue(SystemCmd.HeartbeatRequest, HeartbeatRequest.of({ timestamp: this.getServerTime() }), 1);
  }

  private queue(cmd: number, msg: CommandMessage, place: number): void {
    if (cmd !== 0 && cmd !== SystemCmd.HeartbeatRequest) {
      console.trace('[通讯]准备发送', { cmd: hex(cmd), msg: shown(msg) });
    }
    const data = (msg.constructor as MessageClass<CommandMessage>).encode(msg);
    this.sendList.splice(place, 0, wrap(cmd, data));
  }

  private onOpen(): void {
    console.log('web Socket is onopen');
    this.sendReconnectCmd = false;
    this.curState = STATE_OPEN;
    this._serverTimeStamp = 0;
    this.isChangingConnect = false;
    reconnectUrls = null;
    reconnectTime = 0;
  }

  private onMessage(frame: ArrayBuffer): void {
    let parcal: Parcal;
    try {
      parcal = unwrap(new Uint8Array(frame));
    } catch (error) {
      console.warn('[通讯]', '无法解析的消息', error);
      return;
    }
    commandParse.parseMsg(parcal.proto, parcal.data);
  }

  private onClose(event: Event): void {
    let line = 'web Socket is onclose.  ';
    this.curState = STATE_CLOSED;
    this.socket = null;
    if (this.zhudong) {
      this.zhudong = false;
    } else if (this.changePath) {
      line += ' changePath';
      this.changePath = false;
      this.buildConnect();
    } else {
      GameData.webManager?.closeConnect();
      GameData.webManager = null;
      line += this.reconnect();
    }
    const { code, reason, wasClean } = event as CloseEvent;
    console.log(line, `   code = ${code} reason = ${reason}  wasClean = ${wasClean}`, event);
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
  if (GameData.webManager) {
    GameData.webManager.changeConnect(url);
    return;
  }
  GameData.webManager = new WebManager(url);
  GameData.webManager.buildConnect();
}
