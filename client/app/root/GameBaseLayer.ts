import { ReferPlayerCreateUpgradeTimeRequest, ReferPlayerCreateUpgradeTimeResponse } from '../../../protocol/messages';
import { GameConfig } from '../../core/config/GameConfig';
import { GameEvent } from '../../core/events/GameEvent';
import { SystemEvents } from '../../core/events/SystemEvents';
import { layerIsInStage } from '../../core/general/layerIsInStage';
import { ServiceHub } from '../../core/hub/ServiceHub';
import { GameData } from '../../core/state/GameData';
import { UIText } from '../../core/text/UIText';
import { dialogs } from '../../engine/dialogs/dialogs';
import type { PointerEvent } from '../../engine/input/pointer';
import { stage } from '../../engine/nodes/stage';
import { View } from '../../engine/nodes/view';
import { timers } from '../../engine/time/timers';
import { STATE_OPEN } from '../../net/WebManager';
import { autoPopups } from '../../ui/helper/autoPopups';
import { reloadGame } from '../../ui/helper/reloadGame';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../ui/tables/UIConst';
import { UIName } from '../../ui/tables/UIName';
import { gameArea } from '../../ui/view/gameArea';
import { gameview } from '../../ui/view/gameview';
import { ViewMgr } from '../../ui/view/ViewMgr';
import { GameMgr } from './GameMgr';

const { UI_Name_Login, UI_Name_Game, UI_Name_GameStart, UI_Name_GuideChangeName, UI_NAME_NewTaskEx } = UIName;
const PLACE = { showType: UI_SHOW_TYPE.TYPE_NONE, zorder: UI_ZORDER.ZORDER_Base_UI };

/**
 * Lies below everything from the end of the loading on, and shows one of three views: the login, the opening story or
 * the game. `active` switches only its scripts, which are the services.
 */
@gameview('GameBaseLayer', { modal: false })
export class GameBaseLayer extends View {
  /** The view that was asked for last; one that needs its files first may come too late. */
  private wanted = '';

  constructor() {
    super();
    this.name = UIName.UI_Name_GameBase;
    this.centerX = this.centerY = 0;
    this.fit();
    // The data bus forgets everybody at each log-out.
    stage.on('resize', this, this.fit);
    this.addScript(GameMgr);
    timers.loop(GameConfig.UPDATE_SEND_CMD_TIME, this, this.sendCmd);
    SystemEvents.on(GameEvent.GAME_START_LATER, GameData, GameData.initGameData);
    this.on('down', this, this.onDown);
    this.switchToLogin();
  }
  override onAwake(): void {
    this.mouseThrough = false;
  }
  private fit(): void {
    const { width, height } = gameArea();
    this.setSize(width, height);
  }
  /** Nothing lies there, so nothing covers the game. */
  private onDown({ target }: PointerEvent): void {
    if (target === this) SystemEvents.event(GameEvent.ROOT_VIEW_SHOW, { show: false });
  }

  /** One message a tick, and none while the game is paused. */
  private sendCmd(): void {
    const { webManager } = GameData;
    if (webManager && stage.rendering && webManager.getState() === STATE_OPEN) webManager.sendRun();
  }

  /** A `LoginViewType`; with `sdkDone` the channel has logged the player in already. */
  switchToLogin(viewType?: number, sdkDone?: unknown): void {
    // Of the pop-ups that greet a player, each calls the next one as it closes.
    autoPopups.next = UIName.UI_Name_NULL;
    // Ahead of the game, which destroys the views that are kept.
    this.closeViews(UIName.UI_Name_SummonEffect);
    this.closeViews(UI_Name_Login, UI_Name_Game, UI_Name_GameStart, UI_Name_GuideChangeName, UI_NAME_NewTaskEx);
    this.closeViews(UIName.UI_Name_GameGuide);
    void this.show(UI_Name_Login, [viewType, sdkDone]);
    GameData.isInGame = false;
  }
  switchToGame(): void {
    this.closeViews(UI_Name_Login, UI_Name_GameStart, UI_Name_Game);
    this.wanted = UI_Name_Game;
    const game = ViewMgr.createUIByName(UI_Name_Game, PLACE.showType, PLACE.zorder);
    GameData.gameLayer = game;
    if (game) this.addChild(game).initMenus();
    GameData.isInGame = true;
  }
  /** For a new character. */
  switchToGameStart(): void {
    this.closeViews(UI_Name_Login, UI_Name_GameStart);
    void this.show(UI_Name_GameStart);
  }

  private closeViews(...names: string[]): void {
    dialogs.closeAll();
    for (const name of names) layerIsInStage(name)?.close();
  }
  private async show(name: string, args?: readonly unknown[]): Promise<void> {
    this.wanted = name;
    const view = await ServiceHub.ui.showView({ name, args, ...PLACE, opener: this });
    if (this.wanted !== name) view?.destroy();
    else if (view) this.addChild(view);
    else reloadGame(UIText.TEXT_LOGIN_ERROR_GOGAME);
  }

  /** Asks when the character was made and when it last rose a level. */
  sendCreateLvupTime(): void {
    const func = ({ createTime, upgradeTime }: ReferPlayerCreateUpgradeTimeResponse) =>
      Object.assign(GameData.gameData, { createTime, levelUpTime: upgradeTime });
    const options = { thisObj: this, func };
    ServiceHub.net.sendMsg(ReferPlayerCreateUpgradeTimeRequest, ReferPlayerCreateUpgradeTimeResponse, options, false);
  }
}
