import type { OrderResponse } from '../../../protocol/messages';
import { GameConfig } from '../../core/config/GameConfig';
import { ServiceHub } from '../../core/hub/ServiceHub';
import type { PayOrder } from '../pay/PayOrderMgr';
import { ChannelSDK, type Goods, type LoginData, type LoginResult } from './ChannelSDK';
import { type RoleData, roleData } from './roleData';

/** In these stores a closed login window says nothing. */
const SILENT = ['SAMSUNG', 'SHUYOU'];

/** The publisher's app shell, which logs in, pays and takes the reports. */
export class NativeChannelSDK extends ChannelSDK {
  override readonly loginViewCfg = SILENT.includes(this.currChannel.name) ? { silentClose: true } : undefined;

  protected override get fixChannelID(): string {
    return GameConfig.sdk.channel ?? '';
  }
  override get loginData(): LoginData {
    const { uid, token, key } = this.loginResult;
    return { ...super.loginData, uid, token, account: key as string | undefined };
  }
  override get playerData(): RoleData {
    return roleData(ServiceHub.player.info);
  }
  override getRoleLogData(scene: string): RoleData & { type: string } {
    return { ...this.playerData, type: scene };
  }

  protected override handleLoginData(result: LoginResult): LoginResult {
    this.autonymAuthed = result.authState === 1;
    return result;
  }

  /** The game server tells how the payment ended, not the shell. */
  protected override onGetOrderInfoResult(goods: Goods, { orderinfo }: OrderResponse): void {
    const { myorderid: orderId, goodsprice: price } = JSON.parse(orderinfo) as PayOrder;
    const userpara = JSON.stringify({ orderId });
    ServiceHub.native.call('pay', { orderId, orderName: goods.name, price, userpara, payTitle: '1' });
  }
}
