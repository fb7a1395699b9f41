/** Packs that are offered for a short while: for a level, for a hero's star, and with a famous general. */
import { ActType } from '../../../../protocol/enums/activity';
import { chargesOf } from '../../goods/charges';
import { campShard } from '../../goods/debris';
import { Item } from '../../goods/itemIds';
import { formId, lineNamed } from '../../hero/heroLines';
import { diamonds, gold, heroExp, type ItemValue, item, shard } from '../../values';

const ANY_CAMP = 100;
const LEVELS = [25, 35, 45, 60, 80, 100, 120];
const STARS = [6, 8, 10, 12];

/** Each pack is sold once, and what it holds goes by its price. */
const packsOf = (type: ActType, goods: (yuan: number) => ItemValue[]) =>
  chargesOf(type).map(({ id, money }) => ({ goodsid: id, itemValue: goods(money / 100), limit: 1 }));

export const timedLevelPacks = packsOf(ActType.TYPE_等级礼包限时, (yuan) => [
  diamonds(yuan * 10),
  item(Item.superSummonToken, Math.ceil(yuan / 8)),
  heroExp(yuan * 10_000),
  gold(yuan * 10_000),
]).map((pack, index) => ({ ...pack, level: LEVELS[index]! }));

export const growthPacks = packsOf(ActType.TYPE_养成礼包, (yuan) => [
  diamonds(yuan * 10),
  shard(campShard(ANY_CAMP, 5), Math.ceil(yuan / 70) * 25 + (yuan > 30 ? 25 : 0)),
  item(Item.stageJade, yuan * 20),
  heroExp(yuan * 10_000),
]).map((pack, index) => ({ ...pack, star: STARS[index]! }));

const general = (name: string) => formId(lineNamed(name), 5);

/** Enough shards to call the general. They come with the pack, and the window shows them apart. */
const activation = (name: string, tokens: number) => [shard(general(name), 50), item(Item.campToken, tokens)];

export const GUAN_YU_ACTIVATION = activation('关羽', 1);

const GENERALS = [
  { id: 101, hero: general('关羽'), activation: GUAN_YU_ACTIVATION, foes: 4 },
  { id: 102, hero: general('吕布'), activation: activation('吕布', 2), foes: 6 },
];

export const recruitPacks = packsOf(ActType.TYPE_关羽限时, (yuan) => [
  diamonds(yuan * 10),
  item(Item.superSummonToken, Math.round(yuan / 20)),
  item(Item.stageJade, yuan * 10),
  ...(yuan > 100 ? [heroExp(yuan * 5000), gold(yuan * 5000)] : []),
]).map((pack, index) => ({ ...pack, ...GENERALS[index]! }));
