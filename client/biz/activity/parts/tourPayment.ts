import type { Hand } from '../../../app/dev/play/Hand';

/** For the `prepare` of a tour: pays for goods, and puts the rewards away. */
export async function payAndGoOn(hand: Hand, ...goodsids: number[]): Promise<void> {
  for (const goodsid of goodsids) {
    await hand.pay(goodsid);
    (await hand.view('RewardLayer')).close();
    await hand.seeNoMore('RewardLayer');
  }
}
