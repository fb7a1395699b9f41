/** What the first payments bring: those of a player's life, and those of each day. */
import { RewardType } from '../../../../protocol/enums/reward';
import { campShard } from '../../goods/debris';
import { Item } from '../../goods/itemIds';
import { heroCollection } from '../../hero/heroCollection';
import { formId, lineNamed } from '../../hero/heroLines';
import { listed } from '../../table';
import { diamonds, gold, heroExp, type ItemValue, item, shard } from '../../values';
import { GUAN_YU_ACTIVATION } from '../packs/timedPacks';

export interface SuperFirstChargeRow {
  id: number;
  title: string;
  /** In fen, of all payments together. */
  chargecondition: number;
  /** The gifts of the three days; a day has room for two. */
  oneItemValue: ItemValue[];
  twoItemValue: ItemValue[];
  threeItemValue: ItemValue[];
  /** No gift of the tier: the window of the generals' packs reads here what comes with the first of them. */
  itemValue: ItemValue[];
  /** The two showcases: skeletons (empty for none), where their feet are, names, and rows of the book of heroes. */
  oneEffect: string;
  towEffect: string;
  offset: number[];
  oneName: string;
  towName: string;
  show: number[];
  /** The treasure behind them, and the sales line. */
  onePic: string;
  towPic: string;
}

export interface DailyFirstChargeRow {
  id: number;
  /** Its tab, from 1. */
  group: number;
  title: string;
  /** In fen, of the day's payments together. */
  condition: number;
  itemValue: ItemValue[];
}

const ANY_CAMP = 100;
const FEET = 290;

const hero = (name: string): ItemValue => ({ type: RewardType.TYPE_HERO, id: formId(lineNamed(name), 5), count: 1 });
const tokens = (count: number) => item(Item.superSummonToken, count);
const shards = (count: number) => shard(campShard(ANY_CAMP, 5), count);

type Days = [ItemValue[], ItemValue[], ItemValue[]];

const TIERS: readonly (readonly [yuan: number, ...days: Days])[] = [
  [6, [hero('赵云'), gold(100000)], [tokens(2), heroExp(50000)], [tokens(3), diamonds(120)]],
  [30, [hero('九尾狐'), gold(300000)], [tokens(4), item(Item.stageJade, 300)], [shards(25), diamonds(300)]],
  [98, [hero('吕洞宾'), tokens(5)], [hero('白素贞'), heroExp(300000)], [shards(50), diamonds(680)]],
  [198, [hero('杨戬'), tokens(10)], [hero('女娲'), item(Item.stageJade, 1000)], [shards(100), diamonds(1280)]],
];

function tier([yuan, ...days]: (typeof TIERS)[number], index: number): SuperFirstChargeRow {
  const number = index + 1;
  const [first, second] = days
    .flat()
    .filter(({ type }) => type === RewardType.TYPE_HERO)
    .map((gift) => heroCollection.rows.find(({ condition }) => condition.includes(gift.id)));
  return {
    id: number * 100,
    title: `${yuan}元`,
    chargecondition: yuan * 100,
    oneItemValue: days[0],
    twoItemValue: days[1],
    threeItemValue: days[2],
    itemValue: index === 0 ? GUAN_YU_ACTIVATION : [],
    oneEffect: first?.animation ?? '',
    towEffect: second?.animation ?? '',
    offset: [FEET, FEET],
    oneName: first?.name ?? '',
    towName: second?.name ?? '',
    show: [first?.id ?? 0, second?.id ?? 0],
    onePic: `shouchong/treasure${number}.png`,
    towPic: `shouchong/line${number}.png`,
  };
}

export const superFirstCharges = listed('actsupfirstcharge', TIERS.map(tier));

export const dailyFirstCharges = listed('actfirstcharge', [
  {
    id: 100,
    group: 1,
    title: '充值6元',
    condition: 600,
    itemValue: [tokens(1), diamonds(30), item(Item.stageJade, 50), gold(50000)],
  },
  {
    id: 200,
    group: 2,
    title: '充值30元',
    condition: 3000,
    itemValue: [tokens(2), shards(5), item(Item.treasureCompass, 2), heroExp(100000)],
  },
] satisfies DailyFirstChargeRow[]);
