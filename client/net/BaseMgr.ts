import { GameEvent } from '../core/events/GameEvent';
import { SystemEvents } from '../core/events/SystemEvents';
import { ServiceHub } from '../core/hub/ServiceHub';
import { onReset } from '../engine/base/reset';
import { Script } from '../engine/nodes/script';
import { commandParse } from './commandParse';
import { NetApi, type NetService } from './NetApi';
import { SendMessage } from './SendMessage';

/**
 * The base of all data services. They lie on the root layer for the whole run: made once, they put their key on the
 * hub; enabled with the root layer, they listen to their pushes and replies; disabled with it, they let go.
 */
export class BaseMgr extends Script {
  private static _inGame = false;

  constructor() {
    super();
    this.initGameAPI();
  }

  /** True from the first entry into the game on. */
  static get inGame(): boolean {
    return BaseMgr._inGame;
  }

  static sendTvrMsg: NetService['sendMsg'] = (form, response, options, cmdOrWait) =>
    ServiceHub.net.sendMsg(form, response, options, cmdOrWait);

  static listenTvrResponse: NetService['listenResponse'] = (response, options) =>
    ServiceHub.net.listenResponse(response, options);

  static removeTvrListener: NetService['rmListener'] = (target, cmd, callback) =>
    ServiceHub.net.rmListener(target, cmd, callback);

  /** Puts the service's key on the hub. A service without one of its own brings the request API. */
  protected initGameAPI(): void {
    NetApi.sendMessage = SendMessage;
    NetApi.addMsgListener = commandParse.addListener;
    NetApi.rmMsgListener = commandParse.removeListener;
    NetApi.errHandler = (result) => SystemEvents.event(GameEvent.RESP_ERROR, result);
    ServiceHub.net = {
      sendMsg: NetApi.sendTvrMsg,
      listenResponse: NetApi.listenTvrResponse,
      rmListener: commandParse.removeListener,
    };
  }

  /** When the root layer wakes. */
  protected onInit(): void {}
  /** At the first entry into the game. */
  protected onEnterGame(): void {}

  override onAwake(): void {
    SystemEvents.once(GameEvent.IN_GAME, this, this.enterGame);
    this.onInit();
  }

  private enterGame(): void {
    BaseMgr._inGame = true;
    this.onEnterGame();
  }

  static {
    onReset(() => {
      BaseMgr._inGame = false;
    });
  }
}
