import type { OrderResponse } from '../../../protocol/messages';
import { ChannelType } from '../../core/config/Channel';
import { GameConfig } from '../../core/config/GameConfig';
import { NativeEvent, SdkEvent } from '../../core/events/GameEvent';
import { SystemEvents } from '../../core/events/SystemEvents';
import { ServiceHub } from '../../core/hub/ServiceHub';
import type { NativeMessage } from '../../core/native/NativeHost';
import { UIText } from '../../core/text/UIText';
import { applyFunc, type Callable } from '../../core/utils/func';
import { EventSource } from '../../engine/base/events';
import { timers } from '../../engine/time/timers';
import { type PayOrder, PayOrderMgr } from '../pay/PayOrderMgr';
import { payInTest } from '../pay/payInTest';
import { withProtocol } from './address';

/** A row of the charge table. */
export interface Goods {
  id: number;
  name: string;
}

export interface SdkConfig {
  name: string;
  channel?: string;
}

/** What a channel tells of a login. Without a user it has failed, also when there is no code. */
export interface LoginResult extends NativeMessage {
  message?: string;
  uid?: string;
  token?: string;
}

/** The sign-in at the account service, as far as the channel fills it in. */
export interface LoginData {
  business: string;
  subChannel: string;
  uid?: string;
  token?: string;
  account?: string;
}

const ACCOUNT_PORT = 18001;

/** What the app shell tells, also unasked, and the event that it becomes. */
const TOLD: Readonly<Record<string, string>> = {
  'login-result': SdkEvent.LOGIN_RESULT,
  'logout-result': SdkEvent.LOGOUT_RESULT,
  'switch-account-result': SdkEvent.SWITCH_ACCOUNT_RESULT,
};

/**
 * Login, payment and reports, whatever the channel: `ServiceHub.sdk`. By itself it is that of a browser with the game's
 * own accounts. It raises `SdkEvent`s.
 */
export class ChannelSDK extends EventSource {
  readonly name: string;
  readonly currChannel: { readonly name: string; readonly schannel?: string };
  inited = false;
  /** The player has shown a real name, where the channel asks for it. */
  autonymAuthed = true;
  /** `silentClose`: the channel's own window may be closed without a word, so a button has to open it. */
  readonly loginViewCfg?: { readonly silentClose?: boolean };
  /** The channel never tells the game server of a payment by itself. */
  readonly loopQueryAfterPay?: boolean;
  protected loginResult: LoginResult = {};
  private baseUrl = '';
  /** The latest of each action since the last frame. */
  private readonly answers = new Map<string, NativeMessage>();

  constructor({ name, channel }: SdkConfig) {
    super();
    this.name = name;
    this.currChannel = this.initChannel(channel);
    this.updateSvrHost();
    SystemEvents.on(NativeEvent.NativeCall, this, this.onNativeCall);
  }

  // The account service.
  get svrHost(): string {
    return this.baseUrl;
  }
  set svrHost(target: string) {
    GameConfig.host.target = target;
    this.updateSvrHost();
  }
  getSvrUrl(path: string): string {
    return `${this.baseUrl}/${path}`;
  }
  /** The target is the name of a configured server, an address, or a host with or without its port. */
  private updateSvrHost(): void {
    const { host } = GameConfig;
    const { target } = host;
    const named = target === 'target' ? undefined : host[target];
    const address = typeof named === 'object' ? named.url : target;
    const hasPort = address.includes('://') || /:\d+$/.test(address);
    this.baseUrl = withProtocol(hasPort ? address : `${address}:${ACCOUNT_PORT}`, 'http').replace(/\/+$/, '');
  }

  // The player.
  /** False: the login view asks for an account and its password. */
  get nativeLogin(): boolean {
    return this.name !== ChannelType.CHANNEL_KROQA;
  }
  get loginData(): LoginData {
    return { business: this.name, subChannel: this.currChannel.name };
  }
  get playerData(): Readonly<Record<string, unknown>> {
    return {};
  }

  /** Runs `done` when the channel is ready. If it cannot be, the login has failed. */
  init(done: () => void): void {
    if (this.inited) {
      done();
      return;
    }
    ServiceHub.native.callWithBackLater('initSDK', (answer: LoginResult) => {
      if (answer.code) {
        this.tellFailedLogin(answer);
        return;
      }
      this.handleSDKInitResult(answer);
      this.inited = true;
      done();
    });
  }
  login(done?: Callable): void {
    this.init(() => ServiceHub.native.callWithBackLater('login', done));
  }
  logout(done?: Callable): void {
    ServiceHub.native.callWithBackLater('logout', done);
  }
  switchAccount(done?: Callable): void {
    ServiceHub.native.callWithBackLater('switchAccount', done);
  }
  exit(): void {
    ServiceHub.native.call('exit');
  }

  /** True when there is nothing to ask; otherwise `done` gets the channel's answer. */
  autonymAuth(done?: Callable): boolean {
    if (this.autonymAuthed) return true;
    ServiceHub.native.callWithBackLater('autonymAuth', (answer: NativeMessage) => {
      if (!answer.code) this.autonymAuthed = true;
      this.event(SdkEvent.AUTONYM_AUTH_RESULT, answer);
      applyFunc(done, null, [answer]);
    });
    return false;
  }
  isSensitiveWord(word: string, done: Callable): void {
    ServiceHub.native.callWithBackLater('isSensitiveWord', done, { word });
  }
  /** Reports the player to the channel at certain moments. */
  submitPlayerData(scene: string): void {
    const data = this.getRoleLogData(scene);
    if (data) ServiceHub.native.call('submitPlayerInfo', { ...data });
  }
  /** Nothing when the channel does not want to know. */
  getRoleLogData(_scene: string): Readonly<Record<string, unknown>> | undefined {
    return undefined;
  }

  // Payment.
  /** Every purchase begins here. */
  pay(goods: Goods): void {
    const fields = { channel: this.currChannel.name, goodsid: goods.id, system: 1 };
    PayOrderMgr.payOrder(fields, this, (response: OrderResponse) => this.onGetOrderInfoResult(goods, response));
  }
  /** Hands the order to the channel's payment; without a channel, money can only be played with. */
  protected onGetOrderInfoResult(goods: Goods, { orderinfo }: OrderResponse): void {
    payInTest(goods.name, JSON.parse(orderinfo) as PayOrder);
  }

  // For the channels.
  /** Not empty: the channel that this SDK always belongs to. */
  protected get fixChannelID(): string {
    return '';
  }
  protected initChannel(channel?: string): ChannelSDK['currChannel'] {
    if (this.fixChannelID) return { name: this.fixChannelID, schannel: channel };
    return { name: channel || ChannelType.CHANNEL_KROQA };
  }
  protected handleSDKInitResult(_answer: NativeMessage): void {}
  protected handleLoginData(result: LoginResult): LoginResult {
    return result;
  }

  private onNativeCall(answer: NativeMessage): void {
    this.answers.set(answer.__action ?? '', answer);
    timers.frameOnce(1, this, this.tellAnswers);
  }
  private tellAnswers(): void {
    const answers = [...this.answers];
    this.answers.clear();
    for (const [action, answer] of answers) {
      const event = TOLD[action];
      if (event === SdkEvent.LOGIN_RESULT) this.tellLogin(answer);
      else if (event) this.event(event, answer);
    }
  }
  protected tellLogin(result: LoginResult): void {
    this.loginResult = this.handleLoginData(result);
    this.event(SdkEvent.LOGIN_RESULT, this.loginResult);
  }
  /** The player reads the message, and can try again from there. */
  protected tellFailedLogin({ code = 1, message = UIText.TEXT_LOGIN_ERROR_TIP }: LoginResult = {}): void {
    this.event(SdkEvent.LOGIN_RESULT, { code, message });
  }
}
