import { vi } from 'vitest';
import type { Target } from '../client/app/dev/play/Hand';
import { PayOrderMgr } from '../client/app/pay/PayOrderMgr';
import type { PaymentOutcome } from '../client/app/pay/paymentPrompt';
import { ServiceHub } from '../client/core/hub/ServiceHub';
import type { OrderResponse } from '../protocol/messages';
import type { TestGame } from './testGame';

/** Taps a price, and ends the payment as the payer's side would. */
export async function tapPrice(game: TestGame, button: Target, outcome: PaymentOutcome): Promise<void> {
  vi.spyOn(ServiceHub.sdk, 'pay').mockImplementation(({ id }) =>
    PayOrderMgr.payOrder({ channel: 'kroqa', goodsid: id, system: 1 }, {}, ({ orderinfo }: OrderResponse) => {
      const body = JSON.stringify({ orderid: JSON.parse(orderinfo).myorderid, outcome });
      // Nothing awaits this request, so a caller has to wait for what it brings about, as purchase
      // does for the RewardLayer.
      void fetch(new URL('pay', game.server.url), { method: 'POST', body });
    }),
  );
  await game.tap(button);
}

/** Pays, and puts the rewards away. */
export async function purchase(game: TestGame, button: Target): Promise<void> {
  await tapPrice(game, button, 'pay');
  await game.see('RewardLayer');
  await game.tap('RewardLayer img_click');
}
