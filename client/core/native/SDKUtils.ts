import type { Goods } from '../../app/sdk/ChannelSDK';
import { ServiceHub } from '../hub/ServiceHub';

/** What pages ask of the channel. No channel shares yet; one that does has its place here. */
export const SDKUtils = {
  /** Buys a row of the charge table. */
  SDKPay: (goods: Goods): void => ServiceHub.sdk.pay(goods),
  /** The kind is 1 for a share of one who is online, 2 for an invitation. */
  SDKShare(_query?: string | null, _extra?: unknown, _shareKind?: number): void {},
  SDKShareHero(_name: string, _heroId: number, _isRewarded: boolean): void {},
};
