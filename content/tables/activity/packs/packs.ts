/** What the lists of packs sell. Contents grow with the price, so a dearer pack is worth more. */
import { ActType, ALL_DAILY_SPECIALS } from '../../../../protocol/enums/activity';
import { RewardType } from '../../../../protocol/enums/reward';
import { chargesOf } from '../../goods/charges';
import { campShard } from '../../goods/debris';
import { Item } from '../../goods/itemIds';
import { diamonds, gold, heroExp, type ItemValue, item, money, shard, summed } from '../../values';

const ANY_CAMP = 100;
/**
 * Charge prices are in hundredths of a yuan. packsOf divides by this before it calls a share or a
 * limit, so both work in whole yuan.
 */
const FEN = 100;

/** So much of a thing as belongs into a pack of this price. */
type Share = (yuan: number) => ItemValue;

const gems: Share = (yuan) => diamonds(yuan * 10);
const coins: Share = (yuan) => gold(yuan * 10_000);
const experience: Share = (yuan) => heroExp(yuan * 8000);
const jade: Share = (yuan) => item(Item.stageJade, yuan * 15);
const tokens: Share = (yuan) => item(Item.summonToken, yuan);
/**
 * Rounded up, so that even a cheap pack holds one: 6 yuan give 1, 30 yuan give 3.
 */
const superTokens: Share = (yuan) => item(Item.superSummonToken, Math.ceil(yuan / 12));
const starSouls: Share = (yuan) => money(RewardType.TYPE_将点魂, yuan * 10);
const iron: Share = (yuan) => item(Item.artifactIron, yuan * 5);
const marrow: Share = (yuan) => item(Item.sealMarrow, yuan * 5);
const shards: Share = (yuan) => shard(campShard(ANY_CAMP, 5), Math.ceil(yuan / 3));

/**
 * What differs between the lists. The shares are chosen by the pack's place in its list, counted
 * from 0, and the limit by its price.
 */
interface Shelf {
  shares(index: number): readonly Share[];
  limit(yuan: number): number;
}

/** The cheapest first. */
const packsOf = (activity: ActType, { shares, limit }: Shelf) =>
  chargesOf(activity).map(({ id, name, money: price }, index) => ({
    id: index + 1,
    goodsid: id,
    packname: name,
    itemValue: shares(index).map((share) => share(price / FEN)),
    limit: limit(price / FEN),
  }));

const once = () => 1;
/**
 * A pack of 98 yuan can be bought three times, one of 100 twice, one of 300 once.
 */
const fewerWhenDear = (yuan: number) => (yuan < 100 ? 3 : yuan < 300 ? 2 : 1);

export const dailyGift: readonly ItemValue[] = [diamonds(10), gold(5000)];

/** Their diamonds are twice those of a recharge. */
export const dailyPacks = packsOf(ActType.TYPE_每日礼包, {
  // The diamonds must stay first, because the description below prints the count of the first
  // item. A pack of 6 yuan holds 120 of them.
  shares: (index) => [(yuan) => gems(2 * yuan), starSouls, index % 2 === 0 ? coins : experience],
  limit: once,
}).map((row) => ({
  ...row,
  desc: `每日限购${row.limit}次，立得<span style='color:#c5301f'>${row.itemValue[0]!.count}</span>仙玉`,
}));

/**
 * This also fills the pack that bundles all the others, by its own price; those contents are
 * replaced in dailySpecials.
 */
const specials = packsOf(ActType.TYPE_每日特惠, { shares: () => [gems, tokens, jade, coins], limit: once });
const singleSpecials = specials.filter(({ goodsid }) => goodsid !== ALL_DAILY_SPECIALS);

/**
 * The bundle holds the summed goods of all single packs, so a change to any of them carries over
 * to it. The test with includes works by identity, since filter keeps the same row objects.
 */
export const dailySpecials = specials.map((row) =>
  singleSpecials.includes(row) ? row : { ...row, itemValue: summed(singleSpecials.flatMap((one) => one.itemValue)) },
);

/**
 * Every second pack swaps jade for iron, beginning with jade for the cheapest.
 */
export const weeklySpecials = packsOf(ActType.TYPE_每周特惠, {
  shares: (index) => [gems, superTokens, index % 2 === 0 ? jade : iron, experience],
  limit: fewerWhenDear,
});

export const monthlySpecials = packsOf(ActType.TYPE_每月特惠, {
  shares: (index) => [gems, shards, index % 2 === 0 ? superTokens : marrow, coins],
  // Two more than the usual limit, which makes 5, 4 or 3 purchases by price.
  limit: (yuan) => fewerWhenDear(yuan) + 2,
});

export const flashSale = packsOf(ActType.TYPE_限时抢购, {
  shares: () => [gems, superTokens, shards, jade],
  limit: fewerWhenDear,
});

export const limitedPacks = packsOf(ActType.TYPE_限时礼包, {
  shares: () => [gems, superTokens, shards, coins],
  limit: fewerWhenDear,
});

/**
 * Wraps a share so that it counts four times the price. For 30 yuan, plenty(jade) gives 1800 jade
 * where jade alone gives 450.
 */
const plenty =
  (share: Share): Share =>
  (yuan) =>
    share(4 * yuan);

/** The first three answer a lack of hero experience, of gold and of jade. */
const MATERIALS: readonly { name: string; shares: readonly Share[] }[] = [
  { name: '修为特惠', shares: [plenty(experience)] },
  { name: '灵石特惠', shares: [plenty(coins)] },
  { name: '进阶特惠', shares: [plenty(jade)] },
  { name: '炼器特惠', shares: [plenty(iron), coins] },
  { name: '百宝特惠', shares: [plenty(marrow), jade, experience] },
];

/**
 * MATERIALS is read by position, for the goods and again for the name, which replaces the charge's
 * own. It needs an entry for each charge of this activity, or building the table throws.
 */
export const materialPacks = packsOf(ActType.TYPE_材料特惠, {
  shares: (index) => [gems, ...MATERIALS[index]!.shares],
  limit: fewerWhenDear,
}).map((row, index) => ({ ...row, packname: MATERIALS[index]!.name }));

/** Two rewards for every ten player levels; the diamonds come to ten times the fund's price. */
export const growthFund = [500, 600, 700, 800, 900, 1000, 1100, 1200, 1400, 1600].map((count, index) => ({
  id: index + 1,
  condition: 10 * (index + 1),
  goods: [
    diamonds(count),
    index % 2 === 0 ? gold(100_000 * (index + 1)) : item(Item.superSummonToken, (index + 1) / 2),
  ] as const,
}));
