import { GameConfig } from '../../core/config/GameConfig';
import { DataEvents } from '../../core/events/DataEvents';
import { GameEvent } from '../../core/events/GameEvent';
import { ServiceHub } from '../../core/hub/ServiceHub';
import { GameData } from '../../core/state/GameData';
import { dialogs } from '../../engine/dialogs';
import { stage } from '../../engine/stage';
import { timers } from '../../engine/timers';
import { View } from '../../engine/view';
import { STATE_OPEN } from '../../net/WebManager';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../ui/tables/UIConst';
import { UIName } from '../../ui/tables/UIName';
import { gameArea } from '../../ui/view/gameArea';
import { gameview } from '../../ui/view/gameview';
import { GameMgr } from './GameMgr';

@gameview('GameBaseLayer', { modal: false })
export class GameBaseLayer extends View {
  constructor() {
    super();
    const { width, height } = gameArea();
    this.setSize(width, height);
    this.centerX = this.centerY = 0;
    this.addScript(GameMgr);
    timers.loop(GameConfig.UPDATE_SEND_CMD_TIME, this, this.sendCmd);
    this.switchToLogin();
    DataEvents.on(GameEvent.Event_RESIZE, this, ({ gameSize }: { gameSize: { height: number } }) => {
      this.height = gameSize.height;
    });
  }

  private sendCmd(): void {
    const { webManager } = GameData;
    if (webManager && stage.rendering && webManager.getState() === STATE_OPEN) webManager.sendRun();
  }

  switchToLogin(viewType?: number, sdkDone?: unknown): void {
    dialogs.closeAll();
    const login = ServiceHub.ui.showView({
      name: UIName.UI_Name_Login,
      showType: UI_SHOW_TYPE.TYPE_NONE,
      zorder: UI_ZORDER.ZORDER_Base_UI,
      args: [viewType, sdkDone],
    });
    if (login instanceof View) this.addChild(login);
    GameData.isInGame = false;
  }
  switchToGame(): void {}
}
