import { type ItemValue, summed } from '../../../content/tables/values';
import type { Draft } from '../../../protocol/codec';
import { Result } from '../../../protocol/enums/result';
import { CurrencyTypes, RewardType } from '../../../protocol/enums/reward';
import type { RewardRecord } from '../../../protocol/messages';
import type { Player } from '../../game/player';
import { refuse } from '../../game/refusal';
import { addHero } from '../hero/heroes';
import { addSoul } from '../hero/souls';
import { gainExp } from '../player/levels';
import { addLook, isLook } from '../player/looks';

/** The kinds that lie counted in the packages of the bag. */
export const PACKAGES: ReadonlySet<number> = new Set([
  RewardType.TYPE_ITEM,
  RewardType.TYPE_EQUIP,
  RewardType.TYPE_碎片,
  RewardType.TYPE_神器碎片,
]);

/** The kinds of which the purse holds an amount. */
export const MONEY: ReadonlySet<number> = new Set([...CurrencyTypes, RewardType.TYPE_招募积分]);

export const reward = ({ type, id, count }: ItemValue): Draft<RewardRecord> => ({ type, dataId: id, number: count });

/** What several rows of a table pay. */
export const goodsOf = (rows: readonly { itemValue: readonly ItemValue[] }[]): ItemValue[] =>
  rows.flatMap(({ itemValue }) => itemValue);

export function owned(player: Player, type: RewardType, id: number): number {
  return (PACKAGES.has(type) ? player.bag[type]?.[id] : player.purse[type]) ?? 0;
}

/** What lies in one package of the bag. */
export const packageOf = ({ bag }: Player, type: number) =>
  Object.entries(bag[type] ?? {}).map(([id, number]) => ({ type, dataId: Number(id), number }));

function change(player: Player, type: RewardType, id: number, by: number): void {
  const count = owned(player, type, id) + by;
  if (!PACKAGES.has(type)) player.purse[type] = count;
  else if (count > 0) (player.bag[type] ??= {})[id] = count;
  else delete player.bag[type]?.[id];
}

/** Counts often come from a request, and one below zero would turn paying into getting. */
export function checkCounts(goods: readonly ItemValue[]): void {
  if (!goods.every(({ count }) => Number.isSafeInteger(count) && count >= 0)) refuse(Result.ParamError);
}

/** The first thing of a cost that the player has too little of. */
export const lacking = (player: Player, cost: readonly ItemValue[]): ItemValue | undefined =>
  (cost.length > 1 ? summed(cost) : cost).find(({ type, id, count }) => owned(player, type, id) < count);

/** Takes all of it, or takes nothing and ends the request with the first thing that is missing. */
export function pay(player: Player, cost: readonly ItemValue[]): void {
  checkCounts(cost);
  const missing = lacking(player, cost);
  if (missing) refuse(Result.CostFail, missing.type, missing.id);
  for (const { type, id, count } of cost) change(player, type, id, -count);
}

/** Gives all of it and returns it as the reply's rewards. */
export function grant(player: Player, goods: readonly ItemValue[]): Draft<RewardRecord>[] {
  checkCounts(goods);
  for (const { type, id, count } of goods) {
    if (type === RewardType.TYPE_HERO) for (let made = 0; made < count; made++) addHero(player, id);
    else if (type === RewardType.TYPE_魂玉) for (let made = 0; made < count; made++) addSoul(player, id);
    else if (type === RewardType.TYPE_PLAYER_EXP) gainExp(player, count);
    else if (isLook(type)) addLook(player, type, id, count);
    else if (PACKAGES.has(type) || MONEY.has(type)) change(player, type, id, count);
    else throw new Error(`Nothing keeps goods of the type ${type}`);
  }
  return goods.map(reward);
}
