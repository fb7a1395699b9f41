import { vi } from 'vitest';
import { PayOrderMgr } from '../client/app/pay/PayOrderMgr';
import { ServiceHub } from '../client/core/hub/ServiceHub';
import type { OrderResponse } from '../protocol/messages';
import type { TestGame } from './testGame';

/** Taps a price, ends the payment as the payer's side would, and puts the rewards away. */
export async function purchase(game: TestGame, button: string): Promise<void> {
  vi.spyOn(ServiceHub.sdk, 'pay').mockImplementation(({ id }) =>
    PayOrderMgr.payOrder({ channel: 'kroqa', goodsid: id, system: 1 }, {}, ({ orderinfo }: OrderResponse) => {
      const body = JSON.stringify({ orderid: JSON.parse(orderinfo).myorderid, outcome: 'pay' });
      void fetch(new URL('pay', game.server.url), { method: 'POST', body });
    }),
  );
  await game.tap(button);
  await game.see('RewardLayer');
  await game.tap('RewardLayer img_click');
}
