/** The rule of every shop: what is on its shelf, how much of it a player may buy, and when it has other goods. */

import { type ShopRow, shops } from '../../../content/tables/city/shops';
import type { Stock, Ware } from '../../../content/tables/shopGoods/stock';
import { stockOf } from '../../../content/tables/shopGoods/stocks';
import { times } from '../../../content/tables/values';
import type { Draft, RequestClass } from '../../../protocol/codec';
import type { FuncModule } from '../../../protocol/enums/funcModule';
import { Result } from '../../../protocol/enums/result';
import { LimitType, MOST_UNITS, type ShopType } from '../../../protocol/enums/shop';
import type { ChipShopBuyResponse, ChipShopResponse, ShopGoods } from '../../../protocol/messages';
import { answer } from '../../game/answer';
import { Deed, did } from '../../game/deeds';
import type { Player } from '../../game/player';
import type { Random } from '../../game/random';
import { refuse } from '../../game/refusal';
import { type Cycle, daily, monthly, weekly } from '../../game/time/periods';
import { grant, pay, reward } from '../goods/goods';
import { checkOpen } from '../player/functions';
import { payRefresh, refreshTerms } from './shopRefresh';

export interface ShopTerms {
  stock: Stock;
  /** Its row of the shop table, which tells of its refreshes. */
  row?: ShopRow;
  /** The function that it belongs to, or a check of its own that refuses. */
  opens: FuncModule | ((player: Player) => void);
  /** Refuses a ware that is not for this player; its `param` is there for that. */
  check?(player: Player, ware: Ware): void;
  /** The whole shop begins anew in each of these periods, also the limits that are for ever. */
  cycle?: Cycle;
  /** Shops of one stock have a shelf each if this differs. */
  branch?: number;
}

interface Shelf {
  /** The ids that the last roll gave; none before the player's first look. */
  rolled: number[];
  /** The units by id, with the start of the period in which they were bought. */
  sold: Record<string, { units: number; since: number }>;
}

const CYCLES: Partial<Record<LimitType, Cycle>> = {
  [LimitType.DAILY]: daily,
  [LimitType.WEEKLY]: weekly,
  [LimitType.MONTHLY]: monthly,
};

/** Stock and row of a shop of the shop table. */
export const ofKind = (kind: ShopType) => ({
  stock: stockOf.get(kind)!,
  row: shops.rows.find(({ shoptype }) => shoptype === kind)!,
});

function roll({ wares }: Stock, count: number, random: Random): number[] {
  const leading = wares.filter(({ leads }) => leads);
  const drawn = leading.length > 0 ? [random.weighted(leading)] : [];
  while (drawn.length < count) drawn.push(random.weighted(wares.filter((one) => !one.leads && !drawn.includes(one))));
  return drawn.map(({ id }) => id);
}

export class Shop {
  private readonly terms: ShopTerms;

  constructor(terms: ShopTerms) {
    this.terms = terms;
  }

  /** The reply to a list's request. */
  list(player: Player) {
    this.enter(player);
    if (this.wares(player).length === 0) this.restock(player);
    const goods = this.wares(player).map((ware) => this.record(player, ware));
    return { goods, ...refreshTerms(player, this.terms.row) };
  }

  refresh(player: Player) {
    this.enter(player);
    payRefresh(player, this.terms.row);
    this.restock(player);
    return this.list(player);
  }

  buy(player: Player, id: number, units: number) {
    this.enter(player);
    const ware = this.wares(player).find((one) => one.id === id);
    if (!ware || units < 1 || units > MOST_UNITS) return refuse(Result.ParamError);
    if (this.left(player, ware) <= 0) refuse(Result.ShopSellOut);
    if (this.left(player, ware) < units) refuse(Result.ShopSellLimitOut);
    this.terms.check?.(player, ware);
    pay(player, times([ware.cost], units));
    const purchase = grant(player, times([ware.purchase], units));
    this.shelf(player).sold[id] = { units: this.sold(player, ware) + units, since: periodStart(player, ware) };
    did(player, Deed.buyInShop, 1, id);
    return { purchase, goods: this.record(player, ware) };
  }

  /** What is on the shelf, in its order. */
  wares(player: Player): readonly Ware[] {
    const { wares, roll } = this.terms.stock;
    return roll ? this.shelf(player).rolled.flatMap((id) => wares.find((ware) => ware.id === id) ?? []) : wares;
  }

  isSoldOut(player: Player): boolean {
    return this.wares(player).every((ware) => this.left(player, ware) <= 0);
  }

  /** Rolls other goods; a fixed list stays as it is. */
  restock(player: Player): void {
    const { stock } = this.terms;
    const { random } = player.turn;
    if (!stock.roll) return;
    Object.assign(this.shelf(player), { rolled: roll(stock, random.between(...stock.roll), random), sold: {} });
  }

  private enter(player: Player): void {
    const { opens } = this.terms;
    if (typeof opens === 'function') opens(player);
    else checkOpen(player, opens);
  }
  private shelf(player: Player): Shelf {
    const { stock, cycle, branch } = this.terms;
    const name = `shop/${stock.number}${branch ? `-${branch}` : ''}`;
    return player.doc(name, (): Shelf => ({ rolled: [], sold: {} }), cycle);
  }
  private sold(player: Player, ware: Ware): number {
    const sale = this.shelf(player).sold[ware.id];
    return sale && sale.since >= periodStart(player, ware) ? sale.units : 0;
  }
  private left(player: Player, ware: Ware): number {
    return ware.limit > 0 ? ware.limit - this.sold(player, ware) : Number.POSITIVE_INFINITY;
  }
  private record(player: Player, ware: Ware): Draft<ShopGoods> {
    const { id, purchase, cost, limit, limitype, rebate, param } = ware;
    const state = { sell: this.sold(player, ware), sellout: this.left(player, ware) <= 0 };
    return { id, purchase: reward(purchase), cost: reward(cost), limit, limitype, rebate, param, ...state };
  }
}

function periodStart({ turn }: Player, { limitype }: Ware): number {
  const cycle = CYCLES[limitype];
  return cycle ? turn.period(cycle).start : 0;
}

type ListRequest = RequestClass<object, Pick<ChipShopResponse, 'goods'>>;
type BuyRequest = RequestClass<{ id: number; num: number }, Pick<ChipShopBuyResponse, 'purchase' | 'goods'>>;

/** A shop whose requests need nothing but the rule. */
export function answerShop(terms: ShopTerms, list: ListRequest, buy: BuyRequest, refresh?: ListRequest): void {
  const shop = new Shop(terms);
  answer(list, ({ player }) => shop.list(player));
  answer(buy, ({ req: { id, num }, player }) => shop.buy(player, id, num));
  if (refresh) answer(refresh, ({ player }) => shop.refresh(player));
}
