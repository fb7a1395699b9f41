/*
 * Serves three phone makers through the one `BWFAST` script. The maker given to the constructor
 * selects the channel type, the block of settings and the channel name sent at the start; login,
 * reports and payment are the same for all three.
 */
import { ChannelType } from '../../core/config/Channel';
import { GameConfig } from '../../core/config/GameConfig';
import type { PayOrder } from '../pay/PayOrderMgr';
import type { Goods, LoginData } from '../sdk/ChannelSDK';
import { channelScripts, type Fields, present } from './channelScripts';
import { PlayerDataScene } from './DataTracker';
import { QuickGameSDK } from './QuickGameSDK';

/** The script numbers the moments of a player's life. */
const ACTIONS: Readonly<Record<string, number>> = {
  [PlayerDataScene.EnterServer]: 0,
  [PlayerDataScene.CreateChar]: 1,
  [PlayerDataScene.PlayerLevelUp]: 2,
  [PlayerDataScene.ExitServer]: 3,
  [PlayerDataScene.Pay]: 4,
};

/** In Xiaomi's quick games; the other makers that share the script have only names of their own. */
export class XiaomiFastSDK extends QuickGameSDK {
  /**
   * Two new names may draw on one shared field, as `openId` and `roleId` do. The level has no
   * entry, so it stays `rolelevel`.
   */
  protected readonly roleNames = {
    openId: 'roleid',
    zoneId: 'zoneid',
    zoneName: 'zonename',
    roleId: 'roleid',
    roleName: 'rolename',
    vipLevel: 'vip',
    powerValue: 'power',
    createRoleTimestamp: 'rolecreatetime',
    gender: 0,
  };
  protected readonly script = present(channelScripts.BWFAST, 'BWFAST');
  private readonly maker: 'xiaomi' | 'oppo' | 'vivo';
  private readonly settings = present(GameConfig.channels?.fast, 'channels.fast');

  constructor(maker: 'xiaomi' | 'oppo' | 'vivo' = 'xiaomi') {
    // The channel is looked up from the parameter, since `this.maker` can be set only after
    // `super` has returned.
    super({ xiaomi: ChannelType.FastXiaomi, oppo: ChannelType.FastOppo, vivo: ChannelType.FastVivo }[maker]);
    this.maker = maker;
  }

  /**
   * Being async, it turns an exception from the script into a rejected promise, which `init` of
   * the base class reports as a failed login.
   */
  protected override async start(): Promise<void> {
    const { appID, openKey, productNo } = this.settings;
    const channel = `${this.maker.toUpperCase()}_FAST`;
    // Later spreads win, so the maker's own values replace shared ones of the same name. For oppo
    // the channel is `OPPO_FAST`.
    this.script.initBw({ appID, openKey, productNo, ...this.settings[this.maker], channel });
  }
  protected override askLogin(): void {
    this.script.loginBw(
      (uid, uname, token) => this.tellLogin({ uid, uname, token, code: 0 }),
      (message) => this.tellFailedLogin({ message }),
    );
  }
  override get loginData(): LoginData {
    const { uid, token, uname } = this.loginResult;
    return { ...super.loginData, uid, token, account: uname as string | undefined };
  }
  /** The maker's own window asks whether to leave. */
  override exit(): void {
    this.script.logout();
  }
  override getRoleLogData(scene: string): Fields | undefined {
    const actionType = ACTIONS[scene];
    // Compared with undefined because 0 is a valid number here, that of entering a server. For an
    // unknown scene the base class hands the script null in place of a role.
    return actionType === undefined ? undefined : { ...this.playerData, actionType };
  }

  protected override startPayment({ goodsprice }: PayOrder, { name }: Goods, common: Fields): void {
    this.script.payBw({ ...common, productNo: this.settings.productNo, price: goodsprice, orderName: name });
  }
}

export class OppoFastSDK extends XiaomiFastSDK {
  constructor() {
    super('oppo');
  }
}

export class VivoFastSDK extends XiaomiFastSDK {
  constructor() {
    super('vivo');
  }
}
