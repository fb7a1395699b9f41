import type { OrderResponse } from '../../../protocol/messages';
import { ChannelType } from '../../core/config/Channel';
import { GameConfig } from '../../core/config/GameConfig';
import { ServiceHub } from '../../core/hub/ServiceHub';
import type { Callable } from '../../core/utils/func';
import { renameProp } from '../../core/utils/object';
import type { PayOrder } from '../pay/PayOrderMgr';
import { ChannelSDK, type Goods } from '../sdk/ChannelSDK';
import { roleData } from '../sdk/roleData';
import type { ChannelScript, Fields } from './channelScripts';

/** In the quick games of phone makers, a script of the channel logs in, pays and takes the reports. */
export abstract class QuickGameSDK extends ChannelSDK {
  /** To the account service, all of them are the publisher's. */
  constructor(channel: string) {
    GameConfig.sdk = { name: ChannelType.Publisher, channel };
    super(GameConfig.sdk);
  }

  /** The fields of a role under the names that the channel knows, by those that all channels share. */
  protected abstract readonly roleNames: Readonly<Record<string, unknown>>;
  protected abstract readonly script: ChannelScript;
  protected abstract start(): Promise<unknown>;
  protected abstract askLogin(): void;
  protected abstract startPayment(order: PayOrder, goods: Goods, common: Fields): void;

  override init(done: () => void): void {
    if (this.inited) {
      done();
      return;
    }
    const ready = () => {
      this.inited = true;
      done();
    };
    this.start().then(ready, () => this.tellFailedLogin());
  }
  /** The result is told as an event only. */
  override login(): void {
    this.init(() => this.askLogin());
  }

  override get playerData(): Fields {
    return renameProp(roleData(ServiceHub.player.info), this.roleNames)!;
  }
  override submitPlayerData(scene: string): void {
    this.script.logRole(this.getRoleLogData(scene) ?? null);
  }

  /** The script tells nobody that it is done; the host, which answers for it, does. */
  override logout(done?: Callable): void {
    this.script.logout();
    super.logout(done);
  }
  /** These channels have no window for it, so the player leaves and is asked anew. */
  override switchAccount(): void {
    this.script.logout();
    this.login();
  }

  /** The channel confirms the payment to the game's servers, and the game server tells the player. */
  protected override onGetOrderInfoResult(goods: Goods, { orderinfo }: OrderResponse): void {
    const order = JSON.parse(orderinfo) as PayOrder;
    const { serverID, id } = ServiceHub.player.info;
    this.startPayment(order, goods, {
      orderId: order.myorderid,
      userpara: JSON.stringify({ orderId: order.myorderid }),
      server_id: serverID,
      role_id: id,
      callbackUrl: GameConfig.host.pay?.url,
    });
  }
}
