/*
 * Takes the player from signing in to entering a game server. The view either shows an account
 * form or waits for the channel's SDK to report a login; both paths lead to sendLoginAccount, and
 * the reply comes back through SignIn to welcome. There the account id and token go into
 * GameData.gameData, where proof reads them for the server list and for goGame. updateViewByType
 * brings the view back to its start by stopping what is under way before it picks the next step
 * from viewType. Listeners set in initView are removed in onClosed.
 */
import type { LoginReply, LoginRequest, ServerRecord, ServersReply } from '../../../protocol/account';
import { LoginResultCode, ServerState } from '../../../protocol/account';
import { isMiniGame } from '../../core/config/Channel';
import { GameConfig } from '../../core/config/GameConfig';
import { GameEvent, SdkEvent } from '../../core/events/GameEvent';
import { SystemEvents } from '../../core/events/SystemEvents';
import { btnAddClick } from '../../core/general/widgets/buttons';
import { ServiceHub } from '../../core/hub/ServiceHub';
import { wxStatus } from '../../core/native/miniGame/wxUtils';
import { Res } from '../../core/res/Res';
import { SoundMgr } from '../../core/sound/SoundMgr';
import { GameData } from '../../core/state/GameData';
import { PlayerProfile } from '../../core/state/PlayerProfile';
import { UIText } from '../../core/text/UIText';
import { parseInnerHTML } from '../../core/utils/string';
import type { TextInput } from '../../engine/controls/textInput';
import type { HttpRequest } from '../../engine/loading/http';
import { storage } from '../../engine/loading/storage';
import { stage } from '../../engine/nodes/stage';
import { LoginViewType, reloadGame } from '../../ui/helper/reloadGame';
import { UI_SHOW_TYPE } from '../../ui/tables/UIConst';
import { UIName } from '../../ui/tables/UIName';
import { UISkin } from '../../ui/tables/UISkin';
import { showTipLayer } from '../../ui/toast/TipLayer';
import { gameview } from '../../ui/view/gameview';
import { askAccounts } from '../account/accountCalls';
import { SignIn } from '../account/SignIn';
import { showRefusal } from '../account/showRefusal';
import type { LoginData, LoginResult } from '../sdk/ChannelSDK';
import { Consent } from './Consent';
import { GameEntry } from './GameEntry';
import { UI_login } from './LoginLayer.page';

const NAME_KEY = 'userName';

/** The door of the game: who plays, on which server. It also receives those who leave the game. */
@gameview('LoginLayer', { modal: false, res: Res.LoginRes, showOnce: true })
export class LoginLayer extends UI_login {
  /**
   * Null until welcome receives a server. While it is null, updateServer ignores a choice and
   * goGame reloads instead of entering.
   */
  loginServer: ServerRecord | null = null;
  private viewType: number = LoginViewType.Login;
  private sdkData: LoginData | null = null;
  /**
   * The field that lost focus last; onKey uses it to decide where Tab goes next.
   */
  private lastField: TextInput | null = null;
  private listing: HttpRequest | null = null;
  private readonly signIn = new SignIn((reply) => this.welcome(reply));
  private readonly entry = new GameEntry();
  private readonly consent: Consent;

  constructor() {
    super();
    // Nobody meets what the last player left.
    ServiceHub.player = { info: new PlayerProfile() };
    GameData.LoadLocalStorage();
    // The empty defaults keep the word "undefined" out of the version label when a value is not
    // configured.
    const { gameVersionPer = '', gameVersion = '' } = GameConfig;
    this.lab_version.text = UIText.TEXT_GAMEVERSION + gameVersionPer + gameVersion;
    // Has to exist before wire, which binds the age button to its read method.
    this.consent = new Consent(this, () => this.openAd());
    this.wire();
  }

  private wire(): void {
    btnAddClick(this.btn_login, this, this.sendLoginAccount);
    btnAddClick(this.btn_start, this, this.goGame);
    btnAddClick(this.btn_authorise, this, this.updateViewByType, []);
    btnAddClick(this.btn_switch, this, this.switchAccount);
    btnAddClick(this.btn_notice, this, this.openAd);
    btnAddClick(this.btn_age, this.consent, this.consent.read, [Res.TXT.TXT_agetip]);
    this.img_server.on('click', this, this.selectServer);
    for (const field of [this.input_account, this.input_password]) {
      field.on('enter', this, this.sendLoginAccount);
      field.on('blur', this, () => {
        this.lastField = field;
      });
    }
  }

  initView(viewType?: number, sdkDone?: boolean): void {
    SoundMgr.playBGM(Res.Sound.sound_city, true, false);
    // The listeners come before updateViewByType, because that call may start sdk.login or
    // sdk.logout and their results must find a receiver.
    ServiceHub.sdk
      .on(SdkEvent.LOGIN_RESULT, this, this.onLoginResult)
      .on(SdkEvent.LOGOUT_RESULT, this, this.onLogoutResult);
    stage.on('key', this, this.onKey);
    this.updateViewByType(viewType, sdkDone);
  }
  override onOpened(): void {
    const { ani_intro, ani_idle } = this;
    ani_idle.play(0, true);
    ani_intro.once('complete', ani_idle, ani_idle.play, [0, true]);
    ani_intro.play();
    if (GameConfig.autoShowUser && GameData.agreeUser === 0) this.openUserAgreementTip(false, false);
  }
  /**
   * Ends sign-in, entry and the server list request, so that a late answer does not act on a
   * closed view.
   */
  override onClosed(): void {
    this.signIn.end();
    this.entry.end();
    this.listing?.offAll();
    ServiceHub.sdk.offAllCaller(this);
    stage.offAllCaller(this);
  }

  /** A `LoginViewType`; with `sdkDone` the channel has logged in already. */
  updateViewByType(viewType: number = LoginViewType.Login, sdkDone = false): void {
    this.viewType = viewType;
    // Whatever was under way is over, and nobody waits for it.
    this.signIn.end();
    this.entry.cancel();
    ServiceHub.ui.closeWaitLayer();
    // Everything starts hidden and the later steps show what they need: checkLogin the account
    // form, waitForLogin the authorise button, welcome the server box.
    for (const part of [this.box_account, this.box_server, this.btn_authorise]) part.visible = false;
    if (viewType === LoginViewType.Logout) ServiceHub.sdk.logout();
    else if (sdkDone) this.sendLoginAccount();
    // A channel that changes the account tells by itself who came.
    else if (viewType === LoginViewType.Login || GameConfig.isUseAccount) this.checkLogin();
  }
  private checkLogin(): void {
    const { isUseAccount } = GameConfig;
    this.box_account.visible = isUseAccount ?? false;
    // What the player typed before a failure stays.
    if (isUseAccount) this.input_account.text ||= storage.get(NAME_KEY) ?? '';
    else this.waitForLogin();
  }
  /**
   * Runs for LoginViewType.Login alone. With silentClose the player gets a button to try again;
   * otherwise the wait layer stays up until onLoginResult closes it.
   */
  private waitForLogin(): void {
    const sdk = ServiceHub.sdk;
    if (this.viewType !== LoginViewType.Login) return;
    this.btn_authorise.visible = sdk.loginViewCfg?.silentClose ?? false;
    if (!this.btn_authorise.visible) ServiceHub.ui.showWaitLayer(true);
    sdk.login();
  }
  /**
   * The reset comes first, so it cannot cancel anything the SDK starts in switchAccount. With an
   * account form no SDK call is needed, since updateViewByType has already shown the form.
   */
  private switchAccount(): void {
    this.updateViewByType(LoginViewType.SwitchAccount);
    if (!GameConfig.isUseAccount) ServiceHub.sdk.switchAccount();
  }

  private onLoginResult({ code, message, uid }: LoginResult): void {
    ServiceHub.ui.closeWaitLayer();
    // A non-zero code brings the channel's own message, while code 0 without a uid gets the
    // general error text. For example, code 3 with a message shows that message, and confirming it
    // starts the login again.
    const text = code ? message : UIText.TEXT_LOGIN_ERROR_TIP;
    if (!code && uid) this.sendLoginAccount();
    else if (text) ServiceHub.ui.showConfirm(text, [{ func: () => this.updateViewByType() }]);
  }
  private onLogoutResult(): void {
    SystemEvents.event(GameEvent.EXIT_GAME);
    // Without this change waitForLogin would return at once and nobody could log in after a
    // logout. A view in SwitchAccount keeps its type, so no second sdk.login is started there.
    if (this.viewType === LoginViewType.Logout) this.viewType = LoginViewType.Login;
    this.checkLogin();
  }
  private onKey(key: string): void {
    if (key !== 'Tab' || !this.box_account.visible) return;
    const { input_account, input_password } = this;
    // Dropping the focus fires blur, which updates lastField before the next line reads it. On the
    // first Tab nothing was focused, lastField is null and the account field is chosen; the second
    // Tab then goes to the password.
    for (const field of [input_account, input_password]) field.focus = false;
    (this.lastField === input_account ? input_password : input_account).select();
  }

  private sendLoginAccount(): void {
    this.btn_authorise.visible = false;
    this.sdkData = ServiceHub.sdk.loginData;
    // The spread makes a new object, so the username and password added below do not end up in
    // sdkData. Spreading null gives an empty object.
    const body: LoginRequest = { ...this.sdkData };
    if (GameConfig.isUseAccount) {
      body.username = this.input_account.text;
      body.password = this.input_password.text;
      // Both fields must be filled in; otherwise nothing is sent and the player sees a tip.
      if (!body.username || !body.password) {
        showTipLayer(UIText.TEXT_NOACCOUNT);
        return;
      }
    } else if (GameConfig.clientVersion) {
      body.version = GameConfig.clientVersion;
    }
    body.type = GameConfig.clientType;
    this.signIn.send(body);
  }
  /**
   * Order matters here: token, serverOffset and loginServer must be in place before goGame, which
   * may run at the end of this same call.
   */
  private welcome(reply: LoginReply): void {
    const { accountId = 0, token = '', notice = '', server = null, offset = 0, roleSize } = reply;
    storage.set(NAME_KEY, this.input_account.text);
    // The password is cleared after use, while the name is kept in storage for the next visit.
    this.input_password.text = '';
    Object.assign(GameData.gameData, { accountId, token });
    GameData.AnnounceStr = parseInnerHTML(notice);
    this.entry.serverOffset = offset;
    this.box_account.visible = false;
    this.box_server.visible = true;
    // Set directly, because updateServer does not replace a null loginServer.
    this.loginServer = server;
    this.updateServer();
    // Who just tapped on a mini-game wants to play, not to read.
    if (roleSize === 0 && isMiniGame() && wxStatus.WX_QUICKENTER === 1) this.goGame();
    else this.openAd();
  }

  /** The server list hands in its choice, which counts only where a server can be entered at all. */
  updateServer(server = this.loginServer): void {
    // Called without an argument, this merely redraws the current server. When there is none, the
    // label shows a fallback text with the maintenance state.
    if (this.loginServer) this.loginServer = server;
    const { name, state } = this.loginServer ?? { name: UIText.TEXT_LOGIN_LAB_4, state: ServerState.STATE_维护 };
    this.lab_server.text = name;
    this.img_state.skin = UISkin.SERVER_STATE_SKIN[state];
  }
  private selectServer(): void {
    ServiceHub.ui.showWaitLayer();
    const failed = () => {
      ServiceHub.ui.closeWaitLayer();
      showTipLayer(UIText.TEXT_LOGIN_USER_ERROR_3);
    };
    this.listing = askAccounts('servers', this.proof(), (reply) => this.showServers(reply), failed);
  }
  /**
   * Closes the wait layer first, whatever the result. A refusal, a reply without servers and a
   * usable list are then told apart.
   */
  private showServers(reply: ServersReply): void {
    ServiceHub.ui.closeWaitLayer();
    if (reply.result !== LoginResultCode.OK) showRefusal('servers', reply);
    else if (!reply.server) showTipLayer(UIText.TEXT_NOCONNECT);
    else {
      // The order matches the constructor of SelectServerLayer: the servers, the view that
      // receives the choice, and the function that names a server.
      const args = [reply.server, this, ({ name }: ServerRecord) => name] as const;
      ServiceHub.ui.showView({ name: UIName.UI_Name_SERVER, showType: UI_SHOW_TYPE.TYPE_SHOW_TRUE, args });
    }
  }

  /**
   * The checks run in order: an entry already under way gets a tip, missing consent is asked for,
   * and a missing server leads to a reload. Only then does the entry begin, with the chosen
   * server's id and the SDK's subChannel.
   */
  private goGame(): void {
    if (this.entry.underWay) showTipLayer(UIText.TEXT_LOGIN_USER_ERROR_2);
    else if (this.consent.missing) this.openUserAgreementTip(false);
    else if (!this.loginServer) reloadGame(UIText.TEXT_NOCONNECT);
    else this.entry.begin({ ...this.proof(), serverId: this.loginServer.id, subChannel: this.sdkData?.subChannel });
  }
  /** Tells the account service who asks. */
  private proof() {
    const { accountId, token } = GameData.gameData;
    return { business: ServiceHub.sdk.name, accountId, token, type: GameConfig.clientType };
  }

  private openAd(): void {
    ServiceHub.ui.showView('AnnouncementLayer');
  }
  /**
   * Public because UserAgreementLayer calls it on closing, to put the question again while consent
   * has not been given.
   */
  openUserAgreementTip(openAnnouncement: boolean, store = true): void {
    this.consent.ask(openAnnouncement, store);
  }
}
