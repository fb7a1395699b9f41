import { AttrType, StarCostType } from '../../../protocol/enums/hero';
import { nextLevelStar, SkillSlot, skillId, skillLevel } from '../battle/skills';
import { type TempleColumns, templeColumns } from '../city/temple';
import { campShard } from '../goods/debris';
import { Item } from '../goods/itemIds';
import { keyed } from '../table';
import { type AttributeValue, attribute, type ItemValue, item } from '../values';
import { heroData } from './heroData';
import { formId, type HeroLine, heroLines } from './heroLines';

export interface StarCost {
  conditionType: StarCostType;
  /** The hero for type 1, -1 otherwise; the camp for type 2. */
  heroId: number;
  raceId: number;
  starLv: number;
  count: number;
  /** The goods, for type 4. */
  type?: ItemValue['type'];
  id?: number;
}

/** A hero form at one star. The key is the form followed by the star as two digits. */
export interface HeroStarRow extends TempleColumns {
  id: number;
  heroid: number;
  starlv: number;
  /** 1 when the next star is raised through four orders. */
  herostarorder: number;
  /** The level cap that goes with the star. */
  herolvup: number;
  attributeValue: AttributeValue[];
  gradeAttributeValue: AttributeValue[];
  passiveAttribute: AttributeValue[];
  puanger: number;
  anger: number;
  skill: number;
  passive1: number;
  passive2: number;
  passive3: number;
  /** By skill slot: the level at this star, and the star that brings the next one. */
  level: number[];
  activation: number[];
  /** What the next star costs, and the picture for each entry. */
  starCost: StarCost[];
  disheroinon: number[];
  costValue?: ItemValue;
  /** The stars at which the book slots open. */
  magicopen: number[];
}

export interface HeroFormRow {
  id: number;
  name: string;
  /** The highest star of this form, the form after it and the one before it, -1 for none. */
  startop: number;
  evolutionid: number;
  degenerationid: number;
  rebirthlv: number;
}

/** One of the four orders that together raise a high star. */
export interface StarOrderRow {
  id: number;
  heroid: number;
  starlv: number;
  starorder: number;
  attributeValue: AttributeValue[];
  /** How far the level cap rises. */
  herolvup: number;
  starCost: StarCost[];
  costValue?: ItemValue;
}

const LEVEL_CAPS: Record<number, number> = {
  1: 30,
  2: 40,
  3: 60,
  4: 80,
  5: 100,
  6: 140,
  7: 160,
  8: 180,
  9: 200,
  10: 250,
  11: 270,
  12: 290,
  13: 310,
  14: 330,
  15: 350,
};
export const ORDERS = 4;
const FIRST_ORDER_STAR = 10;

/** The growth that so many stars bring. An order brings its share of one. */
const growthOf = (stars: number) => [
  attribute(AttrType.LIFE_GROWTH, stars * 1500),
  attribute(AttrType.ATTACK_GROWTH, stars * 1200),
];

type Price = (line: HeroLine) => StarCost;

const named =
  (starLv: number, count: number): Price =>
  (line) => ({
    conditionType: StarCostType.APPOINT_HERO,
    heroId: formId(line, starLv),
    raceId: -1,
    starLv,
    count,
  });
const ofCamp =
  (starLv: number, count: number): Price =>
  (line) => ({ conditionType: StarCostType.CAMP_HERO, heroId: -1, raceId: line.camp, starLv, count });
const any =
  (starLv: number, count: number): Price =>
  () => ({ conditionType: StarCostType.ANY_HERO, heroId: -1, raceId: -1, starLv, count });
const jade =
  (count: number): Price =>
  () => ({ conditionType: StarCostType.ITEM, heroId: -1, raceId: -1, starLv: 0, ...item(Item.stageJade, count) });

/** Gods and devils have no low ranks, so for those they draw on every camp. */
const ofCampOrAny =
  (starLv: number, count: number): Price =>
  (line) => {
    const found = heroLines.some(({ camp, stars }) => camp === line.camp && stars.includes(starLv));
    return (found ? ofCamp : any)(starLv, count)(line);
  };

/** What the next star takes, by the present one. Jade has no other use once a hero has all its stages. */
const PRICES: Record<number, readonly Price[]> = {
  4: [named(4, 1), ofCampOrAny(3, 4)],
  5: [named(5, 1), ofCamp(4, 4)],
  6: [ofCamp(5, 3)],
  7: [ofCamp(6, 1), ofCamp(5, 2), jade(4000)],
  8: [named(5, 1), ofCamp(6, 1), ofCamp(5, 2), jade(6000)],
  9: [named(5, 1), ofCamp(6, 1), any(8, 1), jade(20_000)],
};
/** The same by order, from ten stars on. */
const ORDER_PRICES: readonly (readonly Price[])[] = [
  [ofCamp(5, 2)],
  [named(5, 1), jade(10_000)],
  [ofCamp(6, 1)],
  [any(9, 1)],
];

const picture = (cost: StarCost) => {
  if (cost.conditionType === StarCostType.APPOINT_HERO) return cost.heroId;
  if (cost.conditionType === StarCostType.ITEM) return -1;
  return campShard(cost.conditionType === StarCostType.ANY_HERO ? 100 : cost.raceId, cost.starLv);
};

const SLOTS = [SkillSlot.attack, SkillSlot.rage, SkillSlot.active, SkillSlot.passive1, SkillSlot.passive2];

/**
 * The plain attack and the empty last slot have no levels of their own. Where the other four stand level they stand
 * with them, so that a star which lifts all four is announced as one for all skills.
 */
function levelsAt(star: number): number[] {
  const own = SLOTS.slice(1).map((slot) => skillLevel(slot, star));
  const common = new Set(own).size === 1 ? own[0]! : 0;
  return [common, ...own, common];
}

function starRow(line: HeroLine, first: number, star: number): HeroStarRow {
  const heroid = formId(line, first);
  const skill = (slot: SkillSlot) => skillId(line.id, slot, skillLevel(slot, star));
  const next = (slot: SkillSlot) => {
    const from = nextLevelStar(slot, star);
    return from > line.top ? -1 : from;
  };
  const starCost = star < line.top ? (PRICES[star] ?? []).map((price) => price(line)) : [];
  const base = heroData.find(heroid)!.attributeValue;
  return {
    id: heroid * 100 + star,
    heroid,
    starlv: star,
    herostarorder: star >= FIRST_ORDER_STAR ? 1 : 0,
    herolvup: LEVEL_CAPS[star]!,
    attributeValue: growthOf(star - line.stars[0]!),
    gradeAttributeValue: base
      .filter(({ type }) => type !== AttrType.SPEED)
      .map(({ type, count }) => attribute(type, Math.round(count * star * 0.5))),
    passiveAttribute: [],
    puanger: skill(SkillSlot.attack),
    anger: skill(SkillSlot.rage),
    skill: skill(SkillSlot.active),
    passive1: skill(SkillSlot.passive1),
    passive2: skill(SkillSlot.passive2),
    passive3: 0,
    level: levelsAt(star),
    activation: [...SLOTS.map(next), -1],
    starCost,
    disheroinon: starCost.map(picture),
    ...(star >= 6 && starCost.length > 0 && { costValue: item(Item.starStone, (star - 5) * 100) }),
    magicopen: line.rank === 4 ? [6, 8, 10] : [-1, -1, -1],
    ...templeColumns(line, star),
  };
}

/** The stars of a form: up to the one before the next form, or to the top. */
const starsOf = (line: HeroLine, index: number) => {
  const first = line.stars[index]!;
  const last = (line.stars[index + 1] ?? line.top + 1) - 1;
  return Array.from({ length: last - first + 1 }, (_, step) => first + step);
};

export const heroStars = keyed(
  'heroadvanced',
  'id',
  heroLines.flatMap((line) =>
    line.stars.flatMap((first, index) => starsOf(line, index).map((star) => starRow(line, first, star))),
  ),
);

export const heroForms = keyed(
  'heroadvanceddata',
  'id',
  heroLines.flatMap((line) =>
    line.stars.map((star, index): HeroFormRow => {
      const other = (step: number) => {
        const first = line.stars[index + step];
        return first ? formId(line, first) : -1;
      };
      return {
        id: formId(line, star),
        name: line.name,
        startop: starsOf(line, index).at(-1)!,
        evolutionid: other(1),
        degenerationid: other(-1),
        rebirthlv: 1,
      };
    }),
  ),
);

/** The key is the line, the star and the order. */
export const starOrders = keyed(
  'herostarorder',
  'id',
  heroLines
    .filter((line) => line.top > FIRST_ORDER_STAR)
    .flatMap((line) =>
      starsOf(line, 1)
        .slice(0, -1)
        .flatMap((star) =>
          ORDER_PRICES.map((prices, index): StarOrderRow => {
            const heroid = formId(line, FIRST_ORDER_STAR);
            const starCost = prices.map((price) => price(line));
            const takesGoods = starCost.some(({ conditionType }) => conditionType === StarCostType.ITEM);
            return {
              id: Number(`${line.id}${star}${index + 1}`),
              heroid,
              starlv: star,
              starorder: index + 1,
              attributeValue: growthOf(1 / ORDERS),
              herolvup: (LEVEL_CAPS[star + 1]! - LEVEL_CAPS[star]!) / ORDERS,
              starCost,
              ...(!takesGoods && { costValue: item(Item.starStone, (star - 8) * 400) }),
            };
          }),
        ),
    ),
);

export const starOrderOf = ({ dataId, star }: { dataId: number; star: number }, order: number) =>
  starOrders.find(Number(`${Math.floor(dataId / 100)}${star}${order}`));

/** The orders that a hero has won towards its next star. */
export const wonOrders = (hero: { dataId: number; star: number; starStage?: readonly number[] }): StarOrderRow[] =>
  hero.starStage?.length ? hero.starStage.flatMap((order) => starOrderOf(hero, order) ?? []) : [];
