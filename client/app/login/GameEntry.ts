import { type GameReply, type GameRequest, LoginResultCode } from '../../../protocol/account';
import { Result } from '../../../protocol/enums/result';
import { AuthenticationResponse, StartGameRequest, StartGameResponse, SystemCmd } from '../../../protocol/messages';
import { GameEvent } from '../../core/events/GameEvent';
import { SystemEvents } from '../../core/events/SystemEvents';
import { ServiceHub } from '../../core/hub/ServiceHub';
import { applyGameStart } from '../../core/state/applyGameStart';
import { GameData } from '../../core/state/GameData';
import { PlayerProfile } from '../../core/state/PlayerProfile';
import { UIText } from '../../core/text/UIText';
import type { HttpRequest } from '../../engine/loading/http';
import { timers } from '../../engine/time/timers';
import { commandParse } from '../../net/commandParse';
import { SendMessage } from '../../net/SendMessage';
import { authentication, connectToGameServer } from '../../net/WebManager';
import { showError } from '../../ui/helper/messages';
import { reloadGame } from '../../ui/helper/reloadGame';
import { showTipLayer } from '../../ui/toast/TipLayer';
import { askAccounts } from '../account/accountCalls';
import { showRefusal } from '../account/showRefusal';
import { GameLoad, type Lost } from '../loading/GameLoad';
import { withProtocol } from '../sdk/address';
import { logStep } from '../sdk/logStep';

const PATIENCE = 10_000;

/** The way from a chosen server into the game: its address, the connection, the player's state. */
export class GameEntry {
  /** Between a server's number and the one that is shown. */
  serverOffset = 0;
  private request: HttpRequest | null = null;
  private _underWay = false;
  /** The request that waits for the rest of the game to come. */
  private waiting: GameRequest | null = null;

  /** The login view makes one while it opens, so the state is there before the services hear of the same reply. */
  constructor() {
    commandParse.addListener(SystemCmd.AuthenticationResponse, this, this.authenticationResponse);
    commandParse.addListener(StartGameResponse.proto, this, this.startGameResponse);
  }

  get underWay(): boolean {
    return this._underWay;
  }

  begin(body: GameRequest): void {
    ServiceHub.ui.showWaitLayer(GameLoad.due !== null);
    this._underWay = true;
    if (GameLoad.due) void this.askAfter(GameLoad.due, body);
    else this.ask(body);
  }
  /** A slow line may take its time: patience begins with the request. */
  private async askAfter(load: GameLoad, body: GameRequest): Promise<void> {
    this.waiting = body;
    const lost = await load.run();
    if (this.waiting !== body) return;
    if (lost) this.fail(() => tellLost(lost));
    else this.ask(body);
  }
  private ask(body: GameRequest): void {
    this.request = askAccounts(
      'game',
      body,
      (reply) => this.goGameBack(reply),
      () => this.fail(() => reloadGame(UIText.TEXT_LOGIN_ERROR_GOGAME)),
    );
    timers.once(PATIENCE, this, this.timeOut);
  }
  /** The player may try again. What an earlier attempt still brings must not be taken for an answer to the next. */
  cancel(): void {
    this.stopWaiting();
    GameData.webManager?.closeConnect();
    GameData.webManager = null;
  }
  /** When the game has begun, its connection stays. */
  end(): void {
    this.stopWaiting();
    commandParse.removeListener(this);
  }
  private stopWaiting(): void {
    timers.clearAll(this);
    this.request?.offAll();
    this.waiting = null;
    this._underWay = false;
  }

  private fail(tell: () => void): void {
    this.cancel();
    ServiceHub.ui.closeWaitLayer();
    tell();
  }
  private timeOut(): void {
    logStep('warn', '游戏服务器登录超时', 'login-gamesvr-login-timeout');
    this.fail(() => showTipLayer(UIText.TEXT_LOGIN_ERROR_GOGAME));
  }

  private goGameBack(reply: GameReply): void {
    if (reply.result !== LoginResultCode.OK) {
      this.fail(() => showRefusal('game', reply));
      return;
    }
    const { playerCode = '', gameUrls = [] } = reply;
    // A profile is somebody for good, and an earlier attempt may have been for another server.
    ServiceHub.player = { info: new PlayerProfile() };
    Object.assign(ServiceHub.player.info, { code: playerCode, socketToken: GameData.gameData.token });
    Object.assign(GameData.gameData, { playerCode, gameUrls: gameUrls.map((url) => withProtocol(url, 'ws')) });
    ServiceHub.ui.showWaitLayer();
    connectToGameServer();
    const request = authentication();
    SendMessage(request, SystemCmd.AuthenticationRequest);
    logStep('info', '游戏服务器身份认证', 'login-gamesvr-auth', request);
    timers.once(PATIENCE, this, this.timeOut);
  }

  private authenticationResponse(data: Uint8Array): void {
    ServiceHub.ui.closeWaitLayer();
    const { result } = AuthenticationResponse.decode(data);
    logStep('info', '游戏服务器身份认证结果', 'login-gamesvr-auth-result', { result: result ? 0 : 1 });
    if (!result) {
      this.fail(showError);
      return;
    }
    SendMessage(new StartGameRequest());
    logStep('info', '请求开始游戏', 'login-game-start');
  }

  private startGameResponse(data: Uint8Array): void {
    const reply = StartGameResponse.decode(data);
    const { result, gm, recharge } = reply;
    logStep('info', '开始游戏响应结果', 'login-game-start-result', { result: result.number, gm, recharge });
    if (result.number === Result.Success) this.startGame(reply);
    else this.fail(() => commandParse.showErrorByResult(result));
  }

  private startGame(reply: StartGameResponse): void {
    applyGameStart(reply, this.serverOffset);
    GameData.webManager?.enterGame();
    if (reply.gm) void import('../start/masterTools');
    const root = GameData.gameBaseLayer!;
    // Either of them closes the login view.
    if (GameData.gameGuide?.changename) root.switchToGame();
    else root.switchToGameStart();
    // The services on it begin to listen, and hear this very reply.
    root.active = true;
    SystemEvents.event(GameEvent.ENTER_GAME);
  }
}

function tellLost(lost: Lost): void {
  if (lost === 'files') showTipLayer(UIText.TEXT_LOGIN_ERROR_GOGAME);
  else ServiceHub.ui.showConfirm(UIText.TEXT_LOGIN_ERROR_GOGAME, [{ func: () => location.reload() }]);
}
