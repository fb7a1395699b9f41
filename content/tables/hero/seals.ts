import { AttrType, CampType } from '../../../protocol/enums/hero';
import { Item } from '../goods/itemIds';
import { costs, goodsIn } from '../ledger';
import { listed } from '../table';
import { type AttributeValue, attribute, gold, type ItemValue, item } from '../values';

/** The seal of a camp. In all three tables `type` is the camp. */
export interface SealRow {
  id: number;
  type: CampType;
  name: string;
  story: string;
  /** Rich text. */
  explain: string;
}

export interface SealLevelRow {
  id: number;
  type: CampType;
  level: number;
  /** -1 at the top. */
  next: number;
  /** What one press is worth, and what fills the level. */
  exp: number;
  expup: number;
  /** At the start of the level, and the gain of each press; they pair by position. */
  baseAttributeValue: AttributeValue[];
  upAttributeValue: AttributeValue[];
  /** Of one press. */
  itemValue: ItemValue[];
}

export interface SealStageRow {
  id: number;
  type: CampType;
  /** The stage level, and the step within it. */
  level: number;
  stage: number;
  /** The seal level that the next step needs. */
  condition: number;
  /** 1 while there is a next step. */
  upgrade: number;
  /** All that the steps up to here give. */
  attributeValue: AttributeValue[];
  /** Of the next step. */
  itemValue: ItemValue[];
}

const SEALS: readonly [camp: CampType, people: string, name: string, story: string][] = [
  [CampType.TYPE_REN, '人族', '人皇玺', '赤玉盘龙，人皇以它号令九州。'],
  [CampType.TYPE_YAO, '妖族', '万妖印', '青丘古玉所琢，印落之处百兽俯首。'],
  [CampType.TYPE_XIAN, '仙族', '太清印', '白鹤衔来的一方寒玉，刻着长生之秘。'],
  [CampType.TYPE_SHEN, '神族', '昊天玺', '金狮镇守的天庭至宝，一印可定风雷。'],
  [CampType.TYPE_MO, '魔族', '九幽印', '沉在九幽之底的紫晶，万魔见之噤声。'],
];

const TOP_LEVEL = 60;
const PRESS = 10;
/** Each so many levels open a stage level, and ask one press more. */
const TIER = 10;
/** Of a stage level: 0 to 5. */
const STEPS = 6;
const ALL_STEPS = (TOP_LEVEL / TIER) * STEPS;

const upTo = (count: number) => Array.from({ length: count }, (_, index) => index);
const tierOf = (level: number) => Math.floor(level / TIER);
const pressesAt = (level: number) => 2 + tierOf(level);
/** The unlocking itself is worth ten. */
const pressesBefore = (level: number) => upTo(level - 1).reduce((sum, below) => sum + pressesAt(below + 1), 10);
const gainOf = (presses: number) => [attribute(AttrType.LIFE, 16 * presses), attribute(AttrType.ATTACK, 4 * presses)];

const levelId = (camp: number, level: number) => camp * 1000 + level;
const stageId = (camp: number, level: number, stage: number) => camp * 1000 + level * STEPS + stage;

const green = (text: string) => `<span style='color:#2f7d1f'>${text}</span>`;

export const seals = listed(
  'medaldata',
  SEALS.map(
    ([type, people, name, story]): SealRow => ({
      id: type,
      type,
      name,
      story,
      explain: `解锁后，全部${green(people)}英雄的${green('生命')}与${green('攻击')}永久提升。`,
    }),
  ),
);

export const sealLevels = listed(
  'medalgrade',
  SEALS.flatMap(([type]) =>
    upTo(TOP_LEVEL).map((index): SealLevelRow => {
      const level = index + 1;
      const price = 1 + tierOf(level);
      return {
        id: levelId(type, level),
        type,
        level,
        next: level < TOP_LEVEL ? level + 1 : -1,
        exp: PRESS,
        expup: PRESS * pressesAt(level),
        baseAttributeValue: gainOf(pressesBefore(level)),
        upAttributeValue: gainOf(1),
        itemValue: [item(Item.sealMarrow, 5 * price), gold(50_000 * price)],
      };
    }),
  ),
);

export const sealStages = listed(
  'medalrefine',
  SEALS.flatMap(([type]) =>
    upTo(ALL_STEPS).map((taken): SealStageRow => {
      const [level, stage] = [Math.floor(taken / STEPS), taken % STEPS];
      return {
        id: stageId(type, level, stage),
        type,
        level,
        stage,
        condition: TIER * (level + 1),
        upgrade: taken < ALL_STEPS - 1 ? 1 : 0,
        attributeValue: [attribute(AttrType.LIFE_GROWTH, 60 * taken), attribute(AttrType.ATTACK_GROWTH, 50 * taken)],
        itemValue: [item(Item.sealCinnabar, 10 + 2 * taken), gold(100_000 * (level + 1))],
      };
    }),
  ),
);

export const sealLevelRow = (camp: number, level: number) => sealLevels.find(levelId(camp, level));
export const sealStageRow = (camp: number, level: number, stage: number) =>
  sealStages.find(stageId(camp, level, stage));

export const sealCosts = costs('A level or stage of a seal', () => goodsIn(sealLevels, sealStages));
