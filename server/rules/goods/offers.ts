import type { ChargeRow } from '../../../content/tables/goods/charges';
import type { ItemValue } from '../../../content/tables/values';
import type { Player } from '../../game/player';
import type { Order } from './orders';

/** What a feature sells for money. The price and the VIP experience are those of the charge row. */
export interface Offer {
  /** The activity whose views draw anew after the payment. */
  acttype: number;
  /** Asked when the order is placed; the payment brings just these, whatever happens in between. */
  goods(player: Player): readonly ItemValue[];
  /** How often a player may buy it. Open orders count too. */
  limit?: number;
  /** From when purchases count against the limit: the start of the day, of the round. For life without it. */
  since?(player: Player): number;
  /** Refuses a player to whom it is not for sale now. */
  check?(player: Player): void;
  /** What the payment does besides bringing the goods. It must not refuse: the money has moved. */
  paid?(player: Player, order: Order): void;
}

/** The `acttype` of what is sold outside all activities. */
export const NO_ACTIVITY = 0;

const offers = new Map<number, Offer & { charge: ChargeRow }>();

/** Puts a row of the charge table up for sale. */
export function offer(charge: ChargeRow, terms: Offer): void {
  if (offers.has(charge.id)) throw new Error(`The goods ${charge.id} are offered twice`);
  offers.set(charge.id, { ...terms, charge });
}

export const offerOf = (goodsid: number) => offers.get(goodsid);
