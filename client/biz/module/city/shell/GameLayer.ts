/*
 * Holds a running game together from login to logout. The constructor sets up the listeners, the
 * chat and the heartbeat; initMenus later builds the two main screens and the bars. isWarLayer
 * decides which screen showMainUI makes visible, while the music follows the chosen button of the
 * lower bar. Replies from the server pass through listeners into GameData and the views, and a
 * returned line brings state, guild and chat up to date again. closeDialog undoes all this in a
 * fixed order, because timers, events and the bars live outside this view.
 */
import type { FightType } from '../../../../../protocol/enums/fight';
import { FuncModule } from '../../../../../protocol/enums/funcModule';
import { ChatChannel } from '../../../../../protocol/enums/social';
import {
  ChatHistoryRequest,
  ChatRegisterRequest,
  ChatRegisterResponse,
  HeartbeatRequest,
  HeartbeatResponse,
  type Playback,
  RestartGameResponse,
  SystemCmd,
} from '../../../../../protocol/messages';
import { GameConfig } from '../../../../core/config/GameConfig';
import { DataEvents } from '../../../../core/events/DataEvents';
import { GameEvent } from '../../../../core/events/GameEvent';
import { SystemEvents } from '../../../../core/events/SystemEvents';
import { getTimeNow } from '../../../../core/general/clock';
import { checkFunctionIsOpen } from '../../../../core/general/functions';
import { heartArrived } from '../../../../core/general/heartCheck';
import { layerIsInStage } from '../../../../core/general/layerIsInStage';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { Res } from '../../../../core/res/Res';
import { SoundMgr } from '../../../../core/sound/SoundMgr';
import { applyReturn } from '../../../../core/state/applyReturn';
import { GameData } from '../../../../core/state/GameData';
import { UIText } from '../../../../core/text/UIText';
import { dialogs } from '../../../../engine/dialogs/dialogs';
import { stage } from '../../../../engine/nodes/stage';
import { View } from '../../../../engine/nodes/view';
import { timers } from '../../../../engine/time/timers';
import { commandParse } from '../../../../net/commandParse';
import { SendMessage } from '../../../../net/SendMessage';
import { MainMenuBtnType } from '../../../../ui/helper/mainMenu';
import { UIHelper } from '../../../../ui/helper/UIHelper';
import { UI_ZORDER } from '../../../../ui/tables/UIConst';
import { UIName } from '../../../../ui/tables/UIName';
import { gameview } from '../../../../ui/view/gameview';
import { ViewCache } from '../../../../ui/view/ViewCache';
import type { ViewClass } from '../../../../ui/view/ViewOptions';
import { AddItemConst } from '../../arena/AddItemConst';
import { MainMenuLayer } from '../../main-menu/bar/MainMenuLayer';
import { NewWarLayer } from '../../war/NewWarLayer';
import type { City } from '../City';
import { CityLayer } from '../legacy/CityLayer';
import { MainCityView } from '../main/MainCityView';
import { BackgroundBattles } from './BackgroundBattles';
import { ChatButton } from './chat/ChatButton';
import { loadDailyPopup } from './dailyPopup';
import { GlobalBlockCtrl } from './GlobalBlockCtrl';
import { hearGame } from './gameReplies';
import { openGuide } from './guide/openGuide';
import { catchUpGuild, closeGuildViews, hearGuild } from './guildReplies';
import { TopMenu2Layer } from './topMenu/TopMenu2Layer';
import type { TopMenuCtrl } from './topMenu/TopMenuCtrl';
import { TopMenuLayer } from './topMenu/TopMenuLayer';

/** The bar shows the members of its controller as its own. */
type TopBar = (TopMenuLayer | TopMenu2Layer) & Pick<TopMenuCtrl, keyof TopMenuCtrl>;

/**
 * The key under which the blocking layer of a guided fight is shown.
 */
const BLOCK = 'guide-fight';

/**
 * The bare parameter is enough, its value is not read. Where there is no location, as outside a
 * browser, the search is empty and the answer is false.
 */
const wantsOldCity = () => new URLSearchParams(globalThis.location?.search).has('oldcity');

/** The root of the running game: the city and the campaign, the bars above them, and the line to the server. */
@gameview('GameLayer', { modal: false })
export class GameLayer extends View {
  warLayer!: NewWarLayer;
  cityLayer!: City;
  topUI!: TopBar;
  mainUI!: MainMenuLayer;
  /** The campaign is the screen below all others; otherwise the city is. */
  isWarLayer = false;
  /** Whose music is heard: the panel of the culture opens over any area. */
  private musicArea: MainMenuBtnType = MainMenuBtnType.TYPE_主城;
  readonly chatBtn = new ChatButton(this);
  private readonly _globaBlockCtrl = this.addScript(GlobalBlockCtrl);
  /**
   * Field initialisers run right after super(), so the battle loop is already set before the rest
   * of the constructor.
   */
  private readonly battles = new BackgroundBattles(this);

  constructor() {
    super();
    this.name = UIName.UI_Name_Game;
    Object.assign(this, { left: 0, right: 0, top: 0, bottom: 0 });

    // All listeners are in place before the first messages go out at the end of the constructor,
    // so no early answer is missed.
    commandParse.addListener(SystemCmd.HeartbeatResponse, this, this.heartBeatBack);
    ServiceHub.net.listenResponse(RestartGameResponse, { thisObj: this, func: this.restartGameResponse, onError() {} });
    ServiceHub.net.listenResponse(ChatRegisterResponse, { thisObj: this, func: this.askChatHistory });
    hearGuild(this);
    hearGame(this);
    SystemEvents.on(GameEvent.ROOT_VIEW_SHOW, this, this.onRootView);
    SystemEvents.on(GameEvent.FIGHT_START, this, this.onFightStart);
    SystemEvents.on(GameEvent.FIGHT_END, this, this.onFightEnd);
    DataEvents.on(GameEvent.Event_LV, this, this.showChatRed);
    DataEvents.on(GameEvent.Event_RESIZE, this, this.onResize);

    this.sendRegisterChat();
    // The first heartbeat goes out at once instead of after a full period. The rate is in seconds:
    // 5 would give a loop of 5000 ms.
    this.updateHeat();
    timers.loop(GameConfig.heartbeatRate * 1000, this, this.updateHeat);
  }

  /** Builds what the player sees; the bars ask for their game, so it must be known by now. */
  initMenus(): void {
    loadDailyPopup();
    this.warLayer = this.addChild(new NewWarLayer(this));
    this.cityLayer = this.addChild(wantsOldCity() ? new CityLayer() : new MainCityView());
    this.cityLayer.visible = false;
    const Bar = ServiceHub.ui.config.bannerStyle === 'paddingRight' ? TopMenu2Layer : TopMenuLayer;
    this.topUI = new Bar() as TopBar;
    this.mainUI = new MainMenuLayer();
    this.changeTitleMainZorder();
    // The bars are children of the stage and not of this view. They stay when onRootView hides the
    // game, and closeDialog has to destroy them separately.
    stage.addChild(this.topUI);
    stage.addChild(this.mainUI);
    // Works only from here on, since the music is chosen by the current button of the lower bar.
    this.changeBGM();
    if (!GameData.isGuideFinish) openGuide();
    this.onResize();
    this.showChatRed();
    // The services wake after this, and the pop-ups need them.
    timers.frameOnce(1, this, this.showDailyPopups);
  }
  private showDailyPopups(): void {
    UIHelper.nowNextLayer = UIName.UI_Name_Show;
    UIHelper.showAutoLayer();
  }
  private onResize(): void {
    this.chatBtn.place();
  }

  // The two main screens.
  switchWarLayer(): void {
    this.isWarLayer = true;
    this.showMainUI();
  }
  /**
   * Calls without force change only the screens; the chosen button stays as it is.
   */
  switchCityLayer(): void {
    this.isWarLayer = false;
    this.showMainUI();
  }
  showMainUI(force = false): void {
    if (force) {
      this.visible = true;
      // The false notes the button without entering its area, which would switch the layer a
      // second time; showChosen then draws the choice.
      this.mainUI.openBtn(this.isWarLayer ? this.mainUI.btn_war : this.mainUI.btn_city, false);
      this.mainUI.showChosen();
    }
    this.warLayer.showLayer(this.isWarLayer);
    this.cityLayer.visible = !this.isWarLayer;
  }
  /** Nothing of the game can be seen behind a view that fills the screen. */
  private onRootView(event: { view?: View; show: boolean }): void {
    const of = event.view?.constructor as ViewClass | undefined;
    // An event that has no view key applies in any case. One that names a view counts only if its
    // class fills the screen: a small pop-up leaves the game visible, a full view hides it on show
    // and brings it back on hide.
    if (!('view' in event) || of?.__isFullScreen) this.visible = !event.show;
  }

  /**
   * Moves the upper bar alone; changeTitleMainZorder moves both bars together.
   */
  changeZorderTitleMenu(zOrder: number = UI_ZORDER.ZORDER_Main_UI): void {
    this.topUI.zOrder = zOrder;
  }
  changeTitleMainZorder(zOrder: number = UI_ZORDER.ZORDER_Main_UI): void {
    this.changeZorderTitleMenu(zOrder);
    this.mainUI.zOrder = zOrder;
  }

  changeBGM(music?: string): void {
    const area = this.mainUI?.curBtn?.btnType;
    // Before initMenus there is no lower bar, and without a chosen button there is no area to play
    // for. The test is against undefined, so a type of 0 would still count.
    if (area === undefined) return;
    // From the campaign to the culture, musicArea stays at the campaign and its music plays on.
    // Music passed in is played instead, but the area is still noted.
    if (area !== MainMenuBtnType.TYPE_培养) this.musicArea = area;
    SoundMgr.playBGM(music ?? this.musicOf(this.musicArea));
  }
  private musicOf(area: MainMenuBtnType): string {
    const { sound_city, sound_zz, sound_zz_war, sound_union } = Res.Sound;
    switch (area) {
      case MainMenuBtnType.TYPE_征战:
        return this.warLayer.isFighting ? sound_zz_war : sound_zz;
      case MainMenuBtnType.TYPE_联盟:
        // The guild music needs both the opened function and a guild name; otherwise the city is
        // heard.
        return checkFunctionIsOpen(FuncModule.TYPE_联盟) && ServiceHub.player.info.gangName ? sound_union : sound_city;
      default:
        return sound_city;
    }
  }

  // Battles that go on without a view.
  addFight(playback: Playback): void {
    // Fights are kept by battle type, the same key by which removeFight and getFightByType find
    // them.
    ServiceHub.fight.setFightInfo(playback.battletype, { playback }, true);
  }
  removeFight(type: FightType): void {
    ServiceHub.fight.rmFightInfo(type);
  }
  getFightByType(type: FightType): Playback | undefined {
    return ServiceHub.fight.getFightInfo(type)?.playback;
  }
  checkFight(rearm = false): void {
    // Without rearm this only stops the loop.
    this.battles.checkFight(rearm);
  }
  loopFight(): void {
    this.battles.loopFight();
  }

  // While the guide leads through a fight.
  private onFightStart(): void {
    // Outside the guide a fight may not be blocked, so a block still standing from before is taken
    // away here.
    if (!GameData.gameGuide?.isGuiding) {
      this._globaBlockCtrl.hideLayer();
      return;
    }
    this._globaBlockCtrl.showLayer(BLOCK, { func: () => ServiceHub.ui.floatTips(UIText.TEXT_GUIDE_NO_CLICK) });
  }
  private onFightEnd(): void {
    this._globaBlockCtrl.hideLayer();
  }

  // The line to the server.
  updateHeat(): void {
    SendMessage(HeartbeatRequest.of({ timestamp: getTimeNow() }), SystemCmd.HeartbeatRequest, false);
  }
  heartBeatBack(data: Uint8Array): void {
    // The sign of life is noted first, whether or not there is still a manager to take the time.
    heartArrived();
    GameData.webManager?.setServerTime(HeartbeatResponse.decode(data).timestamp);
  }
  /** A lost line is back. */
  private restartGameResponse(resp: RestartGameResponse): void {
    // The state of the player is applied before the guild catches up, and the chat comes last, as
    // registering empties its lists.
    GameData.gameBaseLayer!.active = true;
    applyReturn(resp);
    catchUpGuild(this, resp.unionInfo);
    this.sendRegisterChat();
  }

  // Chat.
  sendRegisterChat(): void {
    GameData.scrollTextArray = [];
    ServiceHub.chat.scrollText();
    // The arrays are emptied in place, so whoever holds one of them sees it cleared. The history
    // asked for later then fills them without doubling old lines.
    for (const list of Object.values(GameData.gameData.chatList)) list.length = 0;
    if (GameData.webManager) SendMessage(new ChatRegisterRequest(), false);
  }
  /**
   * Runs on the answer to the registration and sends one request for each of the five channels.
   */
  private askChatHistory(): void {
    const { TYPE_SYS, TYPE_WORLD, TYPE_SERVER, TYPE_GANG, TYPE_PROVINCE } = ChatChannel;
    for (const channel of [TYPE_SYS, TYPE_WORLD, TYPE_SERVER, TYPE_GANG, TYPE_PROVINCE])
      SendMessage(ChatHistoryRequest.of({ channel }), false);
  }
  showChatRed(): void {
    this.chatBtn.showRed();
  }

  CloseAllGang(): boolean {
    return closeGuildViews();
  }

  override close(): void {
    this.closeDialog();
  }
  /** The player leaves: nothing of this game goes on. */
  closeDialog(): void {
    // The line is closed and forgotten first, so nothing below can still send through it.
    GameData.webManager?.closeConnect();
    GameData.webManager = null;
    // A reward left here could be shown by the battle loop to the next player who signs in.
    AddItemConst.arenaReward = null;
    // Nobody answers any more.
    ServiceHub.ui.closeWaitLayer();
    dialogs.closeAll();
    layerIsInStage('FightValueLayer')?.close();
    ViewCache.clearKeptViews();
    timers.clearAll(this);
    // The battle loop belongs to the BackgroundBattles object, so clearing the timers of this view
    // does not reach it.
    this.checkFight();
    DataEvents.clear();
    commandParse.clear();
    // The bars are missing if initMenus never ran, hence the optional call. This view goes last,
    // after those that stand beside it.
    for (const view of [GameData.newTaskLay, this.topUI, this.mainUI, this]) view?.destroy();
    // Emptied only after the views are destroyed, since the loop above still reads newTaskLay from
    // here.
    Object.assign(GameData, {
      gameLayer: null,
      newTaskLay: null,
      gameFightValueLay: null,
      gameGuide: null,
      teachSanXiao: false,
      GoodsOrdersList: [],
      OrderExtList: [],
    });
    GameData.gameData.player.power = 0;
    GameData.gameBaseLayer!.active = false;
  }
}
