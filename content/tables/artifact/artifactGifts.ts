/** What the artifact treasury sells for money. Tiered gifts and the artifact on sale reach the client within replies. */

import { Item } from '../goods/itemIds';
import { keyed } from '../table';
import { artifactShard, diamonds, type ItemValue, item } from '../values';
import { artifactShards, artifacts } from './artifacts';

export interface GearGiftRow {
  /** Stages follow each other week by week, from 1, and begin again after the last. */
  stage: number;
  name: string;
  chargeId: number;
  /** In yuan. */
  price: number;
  /** How often it may be bought while its stage lasts. */
  num: number;
  itemValue: ItemValue[];
}

export interface BuyGiftRow extends GearGiftRow {
  bigIcon: string;
}

export interface CommonGiftRow {
  /** That of its charge row. */
  id: number;
  giftType: number;
  name: string;
  price: number;
  limitNum: number;
  itemValue: ItemValue[];
}

/** Name, yuan, limit, tokens. */
const TIERS = [
  ['探宝礼包', 6, 3, 1],
  ['寻珍礼包', 30, 3, 4],
  ['聚灵礼包', 98, 2, 12],
  ['通天礼包', 328, 1, 40],
] as const;

export const gearGifts = [Item.forgingFlame, Item.talentSpirit].flatMap((material, index) =>
  TIERS.map(
    ([name, price, num, tokens], tier): GearGiftRow => ({
      stage: index + 1,
      name,
      chargeId: 94101 + index * 10 + tier,
      price,
      num,
      itemValue: [
        diamonds(price * 10),
        item(Item.artifactToken, tokens),
        item(Item.artifactIron, tokens * 30),
        item(material, tokens * 5),
      ],
    }),
  ),
);

export const buyGifts = [14, 16, 19, 24].map((id, index): BuyGiftRow => {
  const { name, bigIcon } = artifacts.find(id)!;
  return {
    stage: index + 1,
    name,
    bigIcon,
    chargeId: 94201 + index,
    price: 128,
    num: 3,
    itemValue: [artifactShard(id, artifactShards.find(id)!.synthesis), diamonds(1280), item(Item.artifactIron, 300)],
  };
});

export const commonGifts = keyed('commongift', 'id', [
  {
    id: 94001,
    giftType: 1,
    name: '神器宝库礼包',
    price: 30,
    limitNum: 1,
    itemValue: [diamonds(300), item(Item.artifactToken, 10), item(Item.artifactIron, 200)],
  },
] satisfies CommonGiftRow[]);
