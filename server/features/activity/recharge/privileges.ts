/*
 * Sells privileges, some for money through packs and some for diamonds through a request of their
 * own. Both ways end in bestow, which writes the time until which the player holds the privilege.
 * Rows for money can be bought again in each cycle of their limit, while rows for diamonds are
 * barred as long as the privilege is held.
 */
import { type PrivilegeRow, privileges } from '../../../../content/tables/activity/recharge/privileges';
import { diamonds } from '../../../../content/tables/values';
import { ActType } from '../../../../protocol/enums/activity';
import { LimitPeriod, PurchaseType } from '../../../../protocol/enums/recharge';
import { Result } from '../../../../protocol/enums/result';
import { ActPrerogativeBuyRequest, ActPrerogativeInfoRequest } from '../../../../protocol/messages';
import type { Player } from '../../../game/player';
import { type Cycle, DAY, monthly, weekly } from '../../../game/time/periods';
import { activity } from '../../../rules/activity/activity';
import { life } from '../../../rules/activity/calendar';
import { packs } from '../../../rules/activity/packs';
import { salesOf } from '../../../rules/goods/orders';
import { hasPrivilege, privilegesOf } from '../../../rules/player/privileges';

const shop = activity(ActType.TYPE_特权商城);

const CYCLES: Partial<Record<LimitPeriod, Cycle>> = { [LimitPeriod.WEEK]: weekly, [LimitPeriod.MONTH]: monthly };
/**
 * A limit other than a week or a month falls back to the whole life.
 */
const cycleOf = ({ limittype }: PrivilegeRow) => CYCLES[limittype] ?? life;

/** Days that are bought while others are left come on top. */
function bestow(player: Player, { id, days }: PrivilegeRow): void {
  const { turn } = player;
  const held = privilegesOf(player);
  // With 10 days left, 30 more end 40 days from now. A privilege that has run out or was never
  // held counts from now. A row without days lasts to the end of the life period.
  held[id] = days ? Math.max(held[id] ?? 0, turn.now) + days * DAY : turn.period(life).end;
}

/** What is sold for diamonds is sold once, and holds for ever. */
const mayBuy = (player: Player, row: PrivilegeRow) =>
  row.purchasetype === PurchaseType.MONEY ? salesOf(player, row.purchasever).paid === 0 : !hasPrivilege(player, row.id);

// One call for each row, because the cycle of the limit differs between rows.
for (const row of privileges.rows.filter(({ purchasetype }) => purchasetype === PurchaseType.MONEY))
  packs(shop, [{ goodsid: row.purchasever, itemValue: row.itemValue, limit: 1 }], {
    per: cycleOf(row),
    paid: (player) => bestow(player, row),
  });

// endtime is the end of the cycle that limits purchases, not of the privilege that the player
// holds.
shop.answer(ActPrerogativeInfoRequest, ({ player, turn }) => ({
  pginfo: privileges.rows.map((row) => ({
    pgid: row.id,
    limittype: row.limittype,
    purchasetype: row.purchasetype,
    purchasever: row.purchasever,
    canbuy: Number(mayBuy(player, row)),
    endtime: turn.period(cycleOf(row)).end,
  })),
}));

shop.answer(ActPrerogativeBuyRequest, ({ req, player, pay, grant, refuse }) => {
  const row = privileges.find(req.csid) ?? refuse(Result.PayNoGoods);
  // purchasever is a goods id in the rows for money and a price in diamonds in the others, so a
  // row for money must not reach pay.
  if (row.purchasetype !== PurchaseType.DIAMONDS) refuse(Result.ParamError);
  if (!mayBuy(player, row)) refuse(Result.PayDuplicate);
  pay([diamonds(row.purchasever)]);
  bestow(player, row);
  return { display: grant(row.itemValue) };
});
