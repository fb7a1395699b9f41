/*
 * Sends a test fight or an order in plain text to the server. Both go through operation(), which
 * ties a request to its caller and to the handler of the reply.
 */
import { PlayerGMOrderRequest, type PlayerGMOrderResponse, TestFightRequest } from '../../../../protocol/messages';
import { BaseMgr } from '../../../net/BaseMgr';
import { operation, type Replied } from '../../../net/operation';

/** What game masters ask of the server. */
export class GmOrderMgr extends BaseMgr {
  static readonly onTestFightRequest = operation(TestFightRequest);

  static reqGmOrder<Caller extends object>(
    order: string,
    caller: Caller,
    func?: Replied<Caller, PlayerGMOrderResponse>,
  ): void {
    console.log('reqGmOrder:', order);
    operation(PlayerGMOrderRequest)({ order }, caller, func);
  }
}
