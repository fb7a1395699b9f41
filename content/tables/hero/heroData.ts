/*
 * Makes the table of all fighters, hero forms and monsters alike, from a few traits per duty. A
 * hero's line gives the duty and rank; the duty's traits are then scaled by rank and form, and a
 * monster's by one fixed factor. Both kinds use ids of a line times 100 plus a star, which lets
 * `dutyOf` find the duty of either from its id alone. `dutyShare` compares the unscaled traits.
 */
import { AttrType, type CampType } from '../../../protocol/enums/hero';
import { monsterLines } from '../battle/monsterLines';
import { keyed } from '../table';
import { type AttributeValue, attribute } from '../values';
import { type Duty, formId, heroLines } from './heroLines';

/** One form of a hero. */
export interface HeroRow {
  id: number;
  /**
   * The hero's `id` in the book of heroes, shared by all its forms; -1 for a monster.
   */
  collectionId: number;
  name: string;
  describe: string;
  /** The head, and the skeleton of the whole figure. */
  icon: string;
  animation: string;
  /** The name of its rage skill as a picture for the banner, "-1" for none. */
  skillname: string;
  quality: number;
  /** The camp. */
  power: CampType;
  startcs: number;
  /** 1 melee, 2 shield, 3 strategist, 4 support, 5 bagua. */
  herotype: number;
  pvelangermax: number;
  attributeValue: AttributeValue[];
  /** For both soul-jade slots: 0 missing, 1 open from a level, 2 open from a star; then that level or star. */
  soulposition1: number;
  /**
   * Filled in for every hero, even where the slot is missing, so `soulposition1` has to be read
   * first.
   */
  soulasever1: number;
  soulposition2: number;
  soulasever2: number;
  /** What the hero says on the campaign map. */
  dialogue: string[];
}

/**
 * Life, attack and defence are base values, before the factor of a rank, form or monster. Speed is
 * used as it stands.
 */
interface DutyTraits {
  herotype: number;
  life: number;
  attack: number;
  defence: number;
  speed: number;
  describe: string;
  /**
   * All rows of one duty share this same array, so changing it through one hero would change it
   * for the others.
   */
  dialogue: string[];
}

/**
 * A change to one duty's numbers also moves the mean in `dutyShare`, and with it the shares of the
 * other four.
 */
const TRAITS: Record<Duty, DutyTraits> = {
  tank: {
    herotype: 2,
    life: 480,
    attack: 84,
    defence: 54,
    speed: 96,
    describe: '擅守御，立于阵前替队友承受伤害',
    dialogue: [
      '躲到我身后来！',
      '这点力气，也想伤我？',
      '此路不通。',
      '站稳了，天塌不下来。',
      '盾在，人就在。',
      '今日的城门，归我守。',
    ],
  },
  warrior: {
    herotype: 1,
    life: 410,
    attack: 112,
    defence: 44,
    speed: 104,
    describe: '擅近战，攻守兼备，越战越勇',
    dialogue: [
      '来得正好，陪我练练手！',
      '随我冲！',
      '还有谁敢上前？',
      '刀许久没出鞘了。',
      '修行一日也不能停。',
      '打完这仗，去喝一杯！',
    ],
  },
  assassin: {
    herotype: 5,
    life: 350,
    attack: 128,
    defence: 38,
    speed: 116,
    describe: '身法极快，专取后排要害',
    dialogue: [
      '一击足矣。',
      '你看得清我的身影吗？',
      '速战速决。',
      '嘘，别出声。',
      '风声不对，小心些。',
      '下一个目标在哪？',
    ],
  },
  mage: {
    herotype: 3,
    life: 340,
    attack: 124,
    defence: 36,
    speed: 102,
    describe: '精通法术，以大范围攻势压制敌阵',
    dialogue: [
      '天地灵气，听我号令！',
      '此计已成。',
      '且看我这一招。',
      '昨夜星象有变。',
      '书上说的，未必都对。',
      '让我再推算一回。',
    ],
  },
  healer: {
    herotype: 4,
    life: 370,
    attack: 94,
    defence: 42,
    speed: 100,
    describe: '擅疗伤与增益，令队伍久战不疲',
    dialogue: [
      '别怕，有我在。',
      '伤口交给我。',
      '大家小心前面！',
      '累了就歇一歇吧。',
      '这株灵草正合用。',
      '今天有人受伤吗？',
    ],
  },
};

const CAMP_NAMES = ['', '人', '妖', '仙', '异', '神', '魔'];
/**
 * Indexed by rank; ranks begin at 1, so the 0 just fills the first place. A form that begins at
 * ten stars gets 1.6 times its rank's factor: a tank of rank 4 has 480 life in its first form and
 * 768 in its second.
 */
const RANK_FACTOR = [0, 0.6, 0.75, 0.9, 1];

/**
 * This lies between the factors of rank 1 and rank 2. A monster with the warrior duty has 112 *
 * 0.65 = 72.8 attack, rounded to 73.
 */
const MONSTER_FACTOR = 0.65;

/**
 * Speed skips the factor, so a tank has 96 at any rank and in any form. The entry must stay in the
 * list: the book of heroes looks it up by type and counts on finding it.
 */
function attributes(duty: Duty, factor: number): AttributeValue[] {
  const { life, attack, defence, speed } = TRAITS[duty];
  const whole = (value: number) => Math.round(value * factor);
  return [
    attribute(AttrType.LIFE, whole(life)),
    attribute(AttrType.ATTACK, whole(attack)),
    attribute(AttrType.DEFENCE, whole(defence)),
    attribute(AttrType.SPEED, speed),
  ];
}

const heroes = heroLines.flatMap((line) =>
  line.stars.map(
    (star): HeroRow => ({
      id: formId(line, star),
      collectionId: line.id,
      name: line.name,
      describe: `${CAMP_NAMES[line.camp]}族英雄，${TRAITS[line.duty].describe}。`,
      icon: `tx/${line.id}.png`,
      animation: `res/ani/hero/${line.id}/skeleton.json`,
      skillname: `res/skillname/${line.id}.png`,
      quality: line.rank,
      power: line.camp,
      startcs: star,
      herotype: TRAITS[line.duty].herotype,
      pvelangermax: 12,
      attributeValue: attributes(line.duty, RANK_FACTOR[line.rank]! * (star >= 10 ? 1.6 : 1)),
      soulposition1: line.rank >= 3 ? 1 : 0,
      soulasever1: 60,
      soulposition2: line.rank >= 4 ? 2 : 0,
      soulasever2: 10,
      dialogue: TRAITS[line.duty].dialogue,
    }),
  ),
);

/** Monsters fight like heroes, but nobody owns them: they have no star rows and no place in the book. */
const monsters = monsterLines.map(
  ({ id, name, camp, duty }): HeroRow => ({
    id: id * 100 + 1,
    collectionId: -1,
    name,
    describe: `出没于野外的${name}。`,
    icon: `tx/${id}.png`,
    animation: `res/ani/hero/${id}/skeleton.json`,
    skillname: `res/skillname/${id}.png`,
    quality: 1,
    power: camp,
    startcs: 1,
    herotype: TRAITS[duty].herotype,
    pvelangermax: 12,
    attributeValue: attributes(duty, MONSTER_FACTOR),
    soulposition1: 0,
    soulasever1: 0,
    soulposition2: 0,
    soulasever2: 0,
    dialogue: ['此地不欢迎你！', '留下买路的灵石！', '好香的仙气……'],
  }),
);

/**
 * Heroes and monsters share one key, so a monster line must not take the number of a hero line.
 */
export const heroData = keyed('herodata', 'id', [...heroes, ...monsters]);
/**
 * These are the full ids of the rows, with the star digits, and not the ids of the monster lines.
 */
export const monsterIds = monsters.map(({ id }) => id);

/**
 * Keyed by line and not by form. If a number stood in both lists, the monster's duty would replace
 * the hero's.
 */
const DUTIES = new Map([...heroLines, ...monsterLines].map(({ id, duty }) => [id, duty]));
/**
 * Dropping the last two digits leaves the line: 2140110 gives 21401. The id must belong to a known
 * line, since the map holds nothing for others.
 */
export const dutyOf = (dataId: number): Duty => DUTIES.get(Math.floor(dataId / 100))!;

/** How much of a value a duty has, against the mean of all duties. */
export function dutyShare(duty: Duty, value: 'life' | 'attack' | 'defence' | 'speed'): number {
  const all = Object.values(TRAITS);
  // This is the value divided by the mean, so 1 is average. The five life values add up to 1950, a
  // mean of 390, and a tank's 480 gives 480 * 5 / 1950, about 1.23.
  return (TRAITS[duty][value] * all.length) / all.reduce((sum, traits) => sum + traits[value], 0);
}
