import type { Duty } from './heroLines';

/** How a number of a description is written: as it stands, or in hundredths of a percent. */
export const PLAIN = 0;
export const PERCENT = 2;

/** What a skill does; the same numbers stand in its description and in the battle. */
export interface Recipe {
  /** %s takes the numbers in their order. */
  text: string;
  numbers: readonly { as: typeof PLAIN | typeof PERCENT; first: number; perLevel: number }[];
  /** The animation at the target, and how the caster moves. */
  effect: string;
  show: number;
  move: number;
}

const percent = (first: number, perLevel = 0) =>
  ({ as: PERCENT, first: first * 100, perLevel: perLevel * 100 }) as const;
const plain = (first: number, perLevel = 0) => ({ as: PLAIN, first, perLevel }) as const;

/** Where the effect plays: at the target, as a flying thing, over a side. */
const AT_TARGET = 1;
const FLYING = 2;
const OVER_ENEMIES = 3;
const OVER_FRIENDS = 7;
const LANE = 8;
/** Where the caster goes. */
const STAY = 1;
const TO_TARGET = 2;
const TO_CENTRE = 3;

export const NORMAL_ATTACK: Record<Duty, Recipe> = {
  tank: attack('baozha2', AT_TARGET, TO_TARGET),
  warrior: attack('shouji2', AT_TARGET, TO_TARGET),
  assassin: attack('shouji5', AT_TARGET, TO_TARGET),
  mage: attack('feidan/skeleton.json', FLYING, STAY),
  healer: attack('feidan/skeleton.json', FLYING, STAY),
};

function attack(effect: string, show: number, move: number): Recipe {
  return { text: '对单个敌人造成攻击力%s%的伤害。', numbers: [percent(100)], effect, show, move };
}

/** The two rage skills of each duty: heroes take them in turn. */
export const RAGE: Record<Duty, readonly [Recipe, Recipe]> = {
  tank: [
    {
      text: '对敌方前排造成攻击力%s%的伤害，并为自己加上相当于生命上限%s%的护盾，持续2回合。',
      numbers: [percent(140, 20), percent(15, 3)],
      effect: 'baozha2',
      show: OVER_ENEMIES,
      move: TO_CENTRE,
    },
    {
      text: '对随机2名敌人造成攻击力%s%的伤害，并使全体队友受到的伤害降低%s%，持续2回合。',
      numbers: [percent(150, 20), percent(12, 3)],
      effect: 'luoshi',
      show: AT_TARGET,
      move: TO_CENTRE,
    },
  ],
  warrior: [
    {
      text: '对敌方前排造成攻击力%s%的伤害，并使自身攻击提升%s%，持续2回合。',
      numbers: [percent(190, 25), percent(15, 5)],
      effect: 'jianguang',
      show: OVER_ENEMIES,
      move: TO_CENTRE,
    },
    {
      text: '对敌方一列造成攻击力%s%的伤害，并有%s%的概率使其眩晕1回合。',
      numbers: [percent(210, 25), percent(30, 5)],
      effect: 'jianguang',
      show: LANE,
      move: TO_TARGET,
    },
  ],
  assassin: [
    {
      text: '对生命最低的敌人造成攻击力%s%的伤害，若将其击败，恢复%s点怒气。',
      numbers: [percent(320, 40), plain(2, 1)],
      effect: 'shouji5',
      show: AT_TARGET,
      move: TO_TARGET,
    },
    {
      text: '对敌方后排造成攻击力%s%的伤害，并使其中毒，每回合受到攻击力%s%的伤害，持续2回合。',
      numbers: [percent(170, 20), percent(40, 10)],
      effect: 'duwu',
      show: OVER_ENEMIES,
      move: TO_CENTRE,
    },
  ],
  mage: [
    {
      text: '对全体敌人造成攻击力%s%的伤害，并有%s%的概率使其灼烧，每回合受到额外伤害，持续2回合。',
      numbers: [percent(120, 15), percent(40, 5)],
      effect: 'liehuo',
      show: OVER_ENEMIES,
      move: STAY,
    },
    {
      text: '对随机4名敌人造成攻击力%s%的伤害，并有%s%的概率使其沉默1回合。',
      numbers: [percent(150, 20), percent(25, 5)],
      effect: 'leiting',
      show: AT_TARGET,
      move: STAY,
    },
  ],
  healer: [
    {
      text: '为全体队友恢复攻击力%s%的生命，并使其防御提升%s%，持续2回合。',
      numbers: [percent(130, 20), percent(10, 3)],
      effect: 'zhiliao',
      show: OVER_FRIENDS,
      move: STAY,
    },
    {
      text: '为生命最低的3名队友恢复攻击力%s%的生命，并各恢复%s点怒气。',
      numbers: [percent(210, 30), plain(1, 1)],
      effect: 'zhiliao',
      show: AT_TARGET,
      move: STAY,
    },
  ],
};

export const ACTIVE: Record<Duty, Recipe> = {
  tank: {
    text: '对单个敌人造成攻击力%s%的伤害，并使其攻击降低%s%，持续1回合。',
    numbers: [percent(120, 15), percent(10, 3)],
    effect: 'baozha2',
    show: AT_TARGET,
    move: TO_TARGET,
  },
  warrior: {
    text: '对单个敌人造成攻击力%s%的伤害。',
    numbers: [percent(160, 20)],
    effect: 'shouji2',
    show: AT_TARGET,
    move: TO_TARGET,
  },
  assassin: {
    text: '对后排单个敌人造成攻击力%s%的伤害，暴击率提升%s%。',
    numbers: [percent(150, 20), percent(20, 5)],
    effect: 'shouji5',
    show: AT_TARGET,
    move: TO_TARGET,
  },
  mage: {
    text: '对随机2名敌人造成攻击力%s%的伤害。',
    numbers: [percent(110, 15)],
    effect: 'hanbing',
    show: AT_TARGET,
    move: STAY,
  },
  healer: {
    text: '为生命最低的队友恢复攻击力%s%的生命。',
    numbers: [percent(140, 20)],
    effect: 'zhiliao',
    show: AT_TARGET,
    move: STAY,
  },
};

/** Passive skills only raise values, so nothing plays. The name tells the effect. */
const passive = (text: string, first: number, perLevel: number): Recipe => ({
  text,
  numbers: [percent(first, perLevel)],
  effect: '',
  show: 0,
  move: STAY,
});

export const PASSIVES: Readonly<Record<string, Recipe>> = {
  强攻: passive('攻击提升%s%。', 8, 4),
  固守: passive('防御提升%s%。', 10, 5),
  长生: passive('生命提升%s%。', 10, 5),
  先机: passive('速度提升%s%。', 5, 2),
  破甲: passive('造成的伤害提升%s%。', 6, 3),
  护体: passive('受到的伤害降低%s%。', 5, 3),
  会心: passive('暴击率提升%s%。', 8, 4),
  不乱: passive('抗控提升%s%。', 10, 5),
};
