import { expect, test } from 'vitest';
import { StarCostType } from '../../../protocol/enums/hero';
import { RewardType } from '../../../protocol/enums/reward';
import { huntPrizes, hunts, luckBoxes } from '../activity/hunt';
import { recruitment, recruitPools, superPools } from '../city/mansion';
import { essenceFor, soulsFor } from '../city/sacrifice';
import { summonPools, summonTerms } from '../city/summonPools';
import { BASE_STAR } from '../city/temple';
import { debris } from '../goods/debris';
import { itemPoolDates, itemPools, itemPoolTypes } from '../goods/itemPools';
import { items, optionalChoices, packages, randomDrops } from '../goods/items';
import { equipment } from '../hero/equipment';
import { formId, heroLines } from '../hero/heroLines';
import { heroStars, type StarCost } from '../hero/heroStars';
import { souls } from '../hero/souls';
import { strategies } from '../hero/strategies';
import { goodsIn } from '../ledger';
import { gold, type ItemValue, item, shard, times } from '../values';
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

/** The heroes that the stars from one up to another take. */
const fedBetween = (from: number, to: number): StarCost[] =>
  Array.from({ length: to - from }, (_, step) => from + step)
    .flatMap((star) => heroStars.rows.find((row) => row.starlv === star && row.starCost.length > 0)!.starCost)
    .filter(({ conditionType }) => conditionType !== StarCostType.ITEM);

/** How many heroes that were born with a star make all of these. Lower ones count for nothing. */
const madeOf = (entries: readonly StarCost[], born: number): number =>
  entries
    .filter(({ starLv }) => starLv >= born)
    .reduce((sum, { starLv, count }) => sum + count * (1 + madeOf(fedBetween(born, starLv), born)), 0);

/** A hero is raised and rolled back: its copies are set against the copies, all others against the shards. */
const rollbacks = heroStars.rows.flatMap(({ starlv, dropGetValue }): Trade[] => {
  if (!dropGetValue) return [];
  const [itself, shards] = dropGetValue;
  const fed = fedBetween(BASE_STAR, starlv);
  const copies = fed.filter(({ conditionType }) => conditionType === StarCostType.APPOINT_HERO);
  const others = fed.filter((entry) => !copies.includes(entry));
  return [
    [hero(itself.id, 1 + madeOf(copies, BASE_STAR)), [itself]],
    ...[4, 5].map((born): Trade => [{ ...anyHero(born), count: madeOf(others, born) }, [shards]]),
  ];
});

const trades: readonly Trade[] = [
  ...purchases,
  ...rollbacks,
  // A hero that was fed to another comes back as its shards, from the altar and from the senior rollback.
  ...heroLines
    .map((line) => formId(line, line.stars[0]!))
    .map((id): Trade => [hero(id), [shard(id, debris.find(id)!.synthesis)]]),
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
  // A chest is taken to give all that it may hold.
  ...items.rows.map(
    ({ id, packageid, randomid, optionalgid }): Trade => [
      item(id, 1),
      [
        ...((packages.find(packageid) ?? randomDrops.find(randomid))?.itemValue ?? []),
        ...optionalChoices.rows.flatMap(({ optionalgroup, itemValue }) =>
          optionalgroup === optionalgid ? itemValue : [],
        ),
      ],
    ],
  ),
  // A turn of the hunt is taken to give every prize, and its share of every chest.
  ...hunts.rows.map(({ type, oneCostValue, getValue }): Trade => {
    const boxes = luckBoxes.rows.filter((box) => box.type === type);
    const share = getValue[0].count / boxes.at(-1)!.condition;
    const { common, rare } = huntPrizes[type]!;
    return [oneCostValue, [...getValue, ...common, ...rare, ...times(goodsIn({ rows: boxes }), share)]];
  }),
  ...itemPoolDates.rows.flatMap(({ type, itemCostValue, packMoneyCostValue, Jackpot }) => {
    const pools = [...itemPoolTypes.rows.find((row) => row.type === type)!.routinePool, Jackpot];
    const prizes = pools.flatMap((id) => itemPools.find(id)!.rewardValue);
    return [itemCostValue, packMoneyCostValue].flatMap((cost) => prizes.map((prize): Trade => [cost, [prize]]));
  }),
  // A book is learnt and forgotten; jades that fail to compound leave dew.
  ...strategies.rows.flatMap(({ level, costValue, rewardValue }): Trade[] =>
    level === 1 ? [[costValue[0]!, [rewardValue]]] : [],
  ),
  ...souls.rows.flatMap(({ id, upheave, upgradeid, rate2, rate3, rate4, rate5, recostValue: [dew] }) =>
    (upheave > 0 ? [rate2, rate3, rate4, rate5] : []).map((rate, more): Trade => {
      const [used, luck] = [2 + more, rate / 10_000];
      return [goods(TYPE_魂玉, id, used), [goods(TYPE_魂玉, upgradeid, luck), ...times([dew!], used * (1 - luck))]];
    }),
  ),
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

test('no round of buying, drawing, compounding, selling, sacrificing and rolling back ends with what it began with', () => {
  expect(gaining(trades)).toEqual([]);
});

test.each<[string, Trade]>([
  [
    'shards for less than the essence of their hero',
    [{ ...essenceFor(5), count: essenceFor(5).count - 1 }, [shard(8015, 50)]],
  ],
  ['a rollback that returns more than went in', [{ ...anyHero(5), count: 3 }, [shard(8015, 200)]]],
])('%s would be found', (_, bargain) => {
  expect(gaining([...trades, bargain])).toContain(key(essenceFor(5)));
});
