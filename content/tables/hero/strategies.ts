/*
 * Expands eight books into three lists: the books as items, their passive skills and the priced
 * rows, the last two at four levels each. All ids derive from a book's position in BOOKS, so
 * inserting or reordering entries there shifts them together. A row finds its skill because both
 * call the same id helper.
 */
import { SkillClass } from '../../../protocol/enums/skill';
import type { Skill } from '../battle/skillRow';
import { Item } from '../goods/itemIds';
import { PASSIVES } from '../recipes/skillRecipes';
import { keyed } from '../table';
import { diamonds, type ItemValue, item } from '../values';

/** A strategy book at one of its four levels. */
export interface StrategyRow {
  id: number;
  name: string;
  level: number;
  /**
   * Id of the same book one level up, or -1 at the last level.
   */
  upgradeid: number;
  icon: string;
  skillid: number;
  /** The book at the first level; three of the level below and essence for a higher one. */
  costValue: ItemValue[];
  rewardValue: ItemValue;
  forgetValue: ItemValue;
  describe: string;
}

/** Each book teaches a passive skill. */
const BOOKS: readonly [string, keyof typeof PASSIVES, string][] = [
  ['擒贼擒王', '强攻', '先取其首，余者自溃。'],
  ['以逸待劳', '固守', '以静制动，敌疲我打。'],
  ['金蝉脱壳', '长生', '留其形，走其实。'],
  ['声东击西', '先机', '敌志乱萃，不虞而取。'],
  ['釜底抽薪', '破甲', '不敌其力，而消其势。'],
  ['隔岸观火', '护体', '坐观其变，静待其乱。'],
  ['暗度陈仓', '会心', '示之以动，利其静而有主。'],
  ['空城计', '不乱', '虚者虚之，疑中生疑。'],
];
const LEVELS = [1, 2, 3, 4] as const;
/**
 * Indexed by the level itself; the first entry fills place 0, which LEVELS doesn't use.
 */
const NUMERALS = ['', '一', '二', '三', '四'];

/**
 * Books count from 0, so the first book at level 2 is 102 and the eighth at level 4 is 804.
 */
const rowId = (book: number, level: number) => (book + 1) * 100 + level;
const skillId = (book: number, level: number) => 5000000 + rowId(book, level);
/** The item that a book of the first level is. */
const bookItem = (book: number) => 3001 + book;

export const strategyBooks = BOOKS.map(([name, , describe], book) => ({ id: bookItem(book), name, describe }));

export const strategySkills = BOOKS.flatMap(([name, effect], book) =>
  LEVELS.map(
    (level): Skill => ({
      id: skillId(book, level),
      name,
      icon: `bingfa/${book + 1}.png`,
      skillclass: SkillClass.兵法技能,
      condition: 0,
      level,
      levelmax: LEVELS.length,
      recipe: PASSIVES[effect],
      blows: 0,
    }),
  ),
);

/**
 * Costs count first-level books: level 3 asks 3 ** 2 = 9 of them and 10 * 25 = 250 crystals, and
 * rewards 5 * 9 = 45.
 */
export const strategies = keyed(
  'magicdata',
  'id',
  BOOKS.flatMap(([name, , describe], book) =>
    LEVELS.map(
      (level): StrategyRow => ({
        id: rowId(book, level),
        name: `${name} ${NUMERALS[level]}重`,
        level,
        upgradeid: level < LEVELS.length ? rowId(book, level + 1) : -1,
        icon: `bingfa/${book + 1}.png`,
        skillid: skillId(book, level),
        costValue:
          level === 1
            ? [item(bookItem(book), 1)]
            : [item(bookItem(book), 3 ** (level - 1)), item(Item.soulCrystal, 10 * 5 ** (level - 1))],
        rewardValue: item(Item.soulCrystal, 5 * 3 ** (level - 1)),
        forgetValue: diamonds(100),
        describe,
      }),
    ),
  ),
);
