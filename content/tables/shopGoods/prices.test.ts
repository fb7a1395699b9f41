import { expect, test } from 'vitest';
import { RewardType } from '../../../protocol/enums/reward';
import { debris } from '../debris';
import { equipment } from '../equipment';
import { formId, heroLines } from '../heroLines';
import { packages, randomDrops } from '../items';
import { recruitment, recruitPools, superPools } from '../mansion';
import { essenceFor, soulsFor } from '../sacrifice';
import { souls } from '../souls';
import { summonPools, summonTerms } from '../summonPools';
import { gold, type ItemValue, item, shard } from '../values';
import { goods } from './stock';
import { stocks } from './stocks';

/** One thing is given, several may come of it. Fees beside it are left out, so a real round loses even more. */
type Trade = readonly [given: ItemValue, got: readonly ItemValue[]];

const { TYPE_EQUIP, TYPE_HERO, TYPE_魂玉 } = RewardType;
const hero = (id: number, count = 1) => goods(TYPE_HERO, id, count);
const anyHero = (star: number) => hero(formId(heroLines.find(({ stars }) => stars[0] === star)!, star));

/** What a draw brings on average. */
const drawn = (pool: number) =>
  summonPools.rows
    .filter(({ type }) => type === pool)
    .flatMap(({ rewardValue }) => rewardValue.map(({ id, probability }) => hero(id, probability / 100)));

const purchases = stocks.flatMap(({ wares }) => wares.map(({ cost, purchase }): Trade => [cost, [purchase]]));

const trades: readonly Trade[] = [
  ...purchases,
  ...debris.rows
    .filter(({ synthesis }) => synthesis > 0)
    .flatMap(({ id, star, synthesis }): Trade[] => [
      [shard(id, synthesis), [anyHero(star)]],
      [shard(id, 1), [soulsFor(star, 1)]],
    ]),
  ...heroLines.map((line): Trade => [hero(formId(line, line.stars[0]!)), [essenceFor(line.stars[0]!)]]),
  ...summonTerms.rows.flatMap(({ type, itemCostValue, packMoneyCostValue, getValue }) =>
    [itemCostValue, packMoneyCostValue ?? itemCostValue].map((cost): Trade => [cost, [...getValue, ...drawn(type)]]),
  ),
  // The mansion is taken to give the best of its prizes each time.
  ...recruitPools.rows.flatMap(({ itemValue }) =>
    itemValue.map((prize): Trade => [recruitment.costValue, [...recruitment.getValue, prize]]),
  ),
  ...superPools.rows.flatMap(({ costValue, itemValue }) => itemValue.map((prize): Trade => [costValue, [prize]])),
  ...equipment.rows.flatMap(({ id, sellgold, heavenum, upgradeid }): Trade[] => [
    [goods(TYPE_EQUIP, id), [gold(sellgold)]],
    [goods(TYPE_EQUIP, id, heavenum), [goods(TYPE_EQUIP, upgradeid)]],
  ]),
  ...souls.rows.map(({ id, resolveValue }): Trade => [goods(TYPE_魂玉, id), resolveValue]),
  ...[...packages.rows, ...randomDrops.rows].map(({ id, itemValue }): Trade => [item(id, 1), itemValue]),
];

const key = ({ type, id }: ItemValue) => `${type}/${id}`;
const LONGEST_ROUND = 30;

/** The most that one unit of a currency can come back as, by any chain of trades. */
function bestReturn(currency: string, ways: readonly Trade[]): number {
  const worth = new Map([[currency, 1]]);
  const yieldOf = ([given, got]: Trade) =>
    got.reduce((sum, one) => sum + one.count * (worth.get(key(one)) ?? 0), 0) / given.count;
  const [first, further] = [true, false].map((is) => ways.filter(([given]) => (key(given) === currency) === is));
  for (let step = 0; step < LONGEST_ROUND; step++)
    for (const way of further!) worth.set(key(way[0]), Math.max(worth.get(key(way[0])) ?? 0, yieldOf(way)));
  return Math.max(...first!.map(yieldOf));
}

const gaining = (ways: readonly Trade[]) =>
  [...new Set(purchases.map(([cost]) => key(cost)))].filter((currency) => bestReturn(currency, ways) >= 1);

test('no round of buying, drawing, compounding, selling and sacrificing ends with what it began with', () => {
  expect(gaining(trades)).toEqual([]);
});

test('shards for less than the essence of their hero would be found', () => {
  const bargain: Trade = [{ ...essenceFor(5), count: essenceFor(5).count - 1 }, [shard(8015, 50)]];
  expect(gaining([...trades, bargain])).toContain(key(bargain[0]));
});
