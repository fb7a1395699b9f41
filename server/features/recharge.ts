/*
 * Offers each recharge pack of the charges table, paying its diamonds and the extra ones as one
 * sum.
 */
import { charges } from '../../content/tables/charges';
import { diamonds } from '../../content/tables/values';
import { offer } from '../rules/offers';

const RECHARGE = 0;

for (const pack of charges.rows.filter(({ type }) => type === RECHARGE))
  offer(pack, { acttype: RECHARGE, goods: () => [diamonds(pack.diamond + pack.give)] });
