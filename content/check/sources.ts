import { RewardType } from '../../protocol/enums/reward';
import { exported } from '../tables/all';
import { currencies } from '../tables/goods/currencies';
import { campShard, debris } from '../tables/goods/debris';
import { items } from '../tables/goods/items';
import { type JumpRow, jumps } from '../tables/goods/jumps';
import type { Costs, Source } from '../tables/ledger';
import type { ItemValue } from '../tables/values';
import { isReward } from './references';
import { everyValue } from './walk';

const ANY_CAMP = 100;
const COST_FIELD = /cost|consume|price|upStar/i;

const declared = [...new Set(exported)].filter(
  (value): value is Source | Costs => value instanceof Object && 'ledger' in value,
);
const keyOf = ({ type, id }: ItemValue) => `${type}/${id}`;
const nameOf = ({ type, id }: ItemValue) =>
  (type === RewardType.TYPE_ITEM ? items.find(id) : currencies.find(type))?.name ?? `${id} of type ${type}`;

/** What each view gives. */
function givenByViews(): Map<string, ItemValue[]> {
  const given = new Map<string, ItemValue[]>();
  for (const one of declared)
    if (one.ledger === 'source')
      given.set(one.view, [...(given.get(one.view) ?? []), ...one.goods().filter(({ count }) => count > 0)]);
  return given;
}

function* everyCost(): Generator<[where: string, cost: ItemValue]> {
  for (const { where, field, value } of everyValue())
    if (COST_FIELD.test(field) && isReward(value)) yield [where, value];
  for (const one of declared) if (one.ledger === 'costs') for (const cost of one.goods()) yield [one.name, cost];
}

/** Each is told once, at the first place that asks for it. */
function unpayableCosts(given: readonly ItemValue[]): string[] {
  const settled = new Set(given.map(keyOf));
  const faults: string[] = [];
  for (const [where, cost] of everyCost()) {
    if (cost.count === 0 || settled.has(keyOf(cost))) continue;
    settled.add(keyOf(cost));
    faults.push(`${where} costs ${nameOf(cost)}, which nothing gives`);
  }
  return faults;
}

/** Shards of any hero with as many stars may become the one that is wanted. */
function mayBecome({ type, id }: ItemValue, wanted: number): boolean {
  const row = type === RewardType.TYPE_碎片 && debris.find(wanted);
  return row ? id === campShard(ANY_CAMP, row.star) : false;
}

/** A view that declares no source is not judged. A row of one item names all that give it, as far as it has room. */
function wayFaults(row: JumpRow, given: Map<string, ItemValue[]>): string[] {
  const isMeant = (one: ItemValue) =>
    one.type === row.type && ([-1, one.id].includes(row.tid) || mayBecome(one, row.tid));
  const namesAll = row.type === RewardType.TYPE_ITEM && row.linktype.includes('-1');
  return [...given].flatMap(([view, goods]) => {
    const [isNamed, gives] = [row.linktype.includes(view), goods.some(isMeant)];
    const where = `${jumps.file} ${row.id}`;
    if (isNamed && !gives) return `${where} leads to ${view}, which gives no ${row.describe}`;
    return namesAll && gives && !isNamed ? `${where} does not lead to ${view}, which gives ${row.describe}` : [];
  });
}

/** Costs that nothing gives, and ways in `jumps` that are untrue. */
export function sourceFaults(): string[] {
  const given = givenByViews();
  return [...unpayableCosts([...given.values()].flat()), ...jumps.rows.flatMap((row) => wayFaults(row, given))];
}
