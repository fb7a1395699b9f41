/*
 * Builds two tables of banners, one row for each function that a hub leads to, with samples of
 * what can be won there. Both take their rows from banner, which derives the picture from the
 * function; the title prizes come from the seats in warGod.
 */
import { FuncModule } from '../../../protocol/enums/funcModule';
import { RewardType } from '../../../protocol/enums/reward';
import { Item } from '../goods/itemIds';
import { listed } from '../table';
import { artifactShard, diamonds, gold, heroExp, type ItemValue, item, money, shard } from '../values';
import { seats } from './warGod';

/** A banner of a hub, which leads to one function. */
export interface BannerRow {
  id: number;
  name: string;
  modular: FuncModule;
  img: string;
  /** The highest stands first. */
  priority: number;
  /** What can be won there; the counts are not shown. */
  itemValue: ItemValue[];
}

const F = FuncModule;
const FOUR_STARS = shard(8014, 1);
const FIVE_STARS = shard(8015, 1);
/**
 * The seats are built from the highest down, so this takes the titles of the top three. Reordering
 * SEATS changes what the banner shows.
 */
const TITLES = seats.rows.slice(0, 3).map(({ itemValue }) => itemValue);
const one = (id: number) => item(id, 1);

const banner = (
  id: number,
  name: string,
  modular: FuncModule,
  priority: number,
  itemValue: ItemValue[],
): BannerRow => ({
  id,
  name,
  modular,
  img: `res/ui/shilian_${modular}.png`,
  priority,
  itemValue,
});

export const trialBanners = listed('exercise', [
  banner(1, '日常副本', F.TYPE_日常副本, 99, [gold(1), heroExp(1), FOUR_STARS, one(Item.artifactIron)]),
  banner(2, '神将试炼', F.TYPE_神将试炼, 98, [FIVE_STARS, one(Item.artifactToken), one(Item.platformStone)]),
  banner(3, '过关斩将', F.TYPE_过关斩将, 97, [
    money(RewardType.TYPE_过关斩将积分, 1),
    one(Item.soulCharm),
    one(Item.sealMarrow),
  ]),
  banner(4, '战魂殿', F.TYPE_武魂殿, 95, TITLES),
  banner(5, '千里走单骑', F.TYPE_千里走单骑, 95, [artifactShard(9, 1), FIVE_STARS, one(Item.banditTicket)]),
]);

/**
 * BannerRow has no text, so it is added around the finished row.
 */
export const plainsBanners = listed('chaselist', [
  { ...banner(1, '修罗试炼', F.TYPE_中原擂台, 99, [diamonds(1), FIVE_STARS, gold(1)]), text: '每周获取稀有奖励' },
]);
