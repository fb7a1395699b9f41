/*
 * Builds the event cards of one hall from short tuples. The place in the list gives the id, while
 * the module's enum value gives both the link and the picture's path, so a new event needs a
 * picture named after that value. The priority is written out by hand and does not depend on the
 * order of the list.
 */
import { FuncModule } from '../../../protocol/enums/funcModule';
import { Item } from '../goods/itemIds';
import { listed } from '../table';
import type { BannerRow } from '../trial/trialHub';
import { diamonds, gold, type ItemValue, item, shard } from '../values';
import { ingots } from './siege';
import { pacification } from './worldBoss';

/**
 * The cross-server cards have this shape too, but take it through a type-only import, which loads
 * nothing from here at run time.
 */
export interface HonorRow extends BannerRow {
  /** When it is open. */
  text: string;
}

const one = (id: number) => item(id, 1);

/**
 * The goods are samples with a count of 1, standing for kinds and not for amounts.
 */
const EVENTS: readonly [FuncModule, name: string, priority: number, text: string, ItemValue[]][] = [
  [
    FuncModule.TYPE_决战乌巢,
    '宝库探险',
    110,
    '每两天重置一次',
    [diamonds(1), shard(8015, 1), one(Item.starStone), one(Item.soulCrystal)],
  ],
  [
    FuncModule.TYPE_七擒孟获,
    '讨伐魔王',
    109,
    '每周二、四、六开启',
    [diamonds(1), pacification(1), one(Item.starStone), gold(1)],
  ],
  [
    FuncModule.TYPE_守卫洛阳,
    '保卫仙界',
    108,
    '每三天一轮 战力榜前三名选为守方',
    [diamonds(1), ingots(1), one(Item.soulCrystal), gold(1)],
  ],
  [
    FuncModule.TYPE_火烧赤壁,
    '仙界讨伐',
    101,
    '周一至五轮流开启、周六、日全部开启',
    [one(Item.sealMarrow), one(Item.sealCinnabar), diamonds(1), gold(1)],
  ],
];

/** The cards in the hall of the glory battlefield. */
export const honorCards = listed(
  'glorylist',
  EVENTS.map(
    ([modular, name, priority, text, itemValue], index): HonorRow => ({
      id: index + 1,
      name,
      modular,
      img: `res/ui/zhanchang_${modular}.png`,
      priority,
      text,
      itemValue,
    }),
  ),
);
