/*
 * Fits the `BWMIX` script to the steps of the base class, which decides when to start, log in and
 * pay. The constructor moves the host settings to this channel's servers, the login answer is
 * translated into the common result code, and roles and orders leave under the names in use here.
 */
import { ChannelType } from '../../core/config/Channel';
import { GameConfig } from '../../core/config/GameConfig';
import { ServiceHub } from '../../core/hub/ServiceHub';
import type { PayOrder } from '../pay/PayOrderMgr';
import type { Goods, LoginData } from '../sdk/ChannelSDK';
import { channelScripts, type Fields, present } from './channelScripts';
import { QuickGameSDK } from './QuickGameSDK';

/** In Huawei's fast-H5 games. */
export class HuaweiFastSDK extends QuickGameSDK {
  /**
   * A string names the shared field whose value moves to the new name; the 0 is handed on as the
   * value itself.
   */
  protected readonly roleNames = {
    server_id: 'zoneid',
    server_name: 'zonename',
    role_id: 'roleid',
    role_name: 'rolename',
    role_level: 'rolelevel',
    reborn_level: 0,
  };
  protected readonly script = present(channelScripts.BWMIX, 'BWMIX');
  private readonly settings = present(GameConfig.channels?.huawei, 'channels.huawei');

  /** The channel has servers of its own, and wants every line to be encrypted. */
  constructor() {
    // `this` does not exist before `super`, so only the global settings are changed here. The
    // field initialisers run right after `super`, and a missing script or settings throws from
    // there.
    const { host } = GameConfig;
    host.target = 'prod_hw';
    if (host.clientParam_prod?.url_https) host.clientParam_prod.url = host.clientParam_prod.url_https;
    super(ChannelType.FastHuaweiH5);
  }

  protected override start(): Promise<unknown> {
    const { appid, openKey } = this.settings;
    return this.script.init({ appid, openKey });
  }
  protected override askLogin(): void {
    this.script.login((status, result) => {
      // Code 0 means success to the listeners, so the status is shifted by one: 0 becomes -1 and 2
      // becomes 1, and no failure can end up as 0.
      if (status === 1) this.tellLogin({ ...result, code: 0 });
      else this.tellFailedLogin({ ...result, code: status - 1 });
    });
  }
  override get loginData(): LoginData {
    const { uid, token, userName } = this.loginResult;
    return { ...super.loginData, uid, token, account: userName as string | undefined };
  }
  override getRoleLogData(scene: string): Fields {
    return { ...this.playerData, type: scene };
  }

  protected override startPayment({ goodsprice, goodsid }: PayOrder, { name }: Goods, common: Fields): void {
    const { serverName, name: roleName, level } = ServiceHub.player.info;
    this.script.showPay({
      ...common,
      productNo: this.settings.productNo,
      amount: goodsprice,
      productId: goodsid,
      productName: name,
      server_name: serverName,
      role_name: roleName,
      role_level: level,
    });
  }
}
