import type { Values } from './values';

/** The kinds of battle, and the keys of the battle table. The battle of the opening story is 0 and has no name. */
export const FightType = {
  TYPE_征战: 1,
  TYPE_修炼塔: 2,
  TYPE_日常副本: 3,
  TYPE_过关斩将: 4,
  TYPE_战神殿: 5,
  TYPE_剿匪: 6,
  TYPE_ARENA: 7,
  TYPE_GANG_BOSS: 8,
  TYPE_联盟战: 9,
  TYPE_灵台试炼: 10,
  TYPE_天梯: 11,
  TYPE_七擒孟获: 12,
  TYPE_奇袭乌巢: 13,
  TYPE_天下第一: 14,
  TYPE_修罗试炼: 15,
  TYPE_赤壁之战: 16,
  TYPE_远古秘境: 17,
  TYPE_保卫洛阳: 18,
  TYPE_限时挑战: 100,
  TYPE_REPLAY: 9999,
} as const;
export type FightType = Values<typeof FightType>;

/**
 * The slots of a battle: Front or Back row, Upper, Middle or Down lane, Left or Right side; NB holds an artifact.
 * A line-up carries the numbers, a script the names.
 */
export const Position = {
  FUL: 1,
  FML: 2,
  FDL: 3,
  BUL: 4,
  BML: 5,
  BDL: 6,
  NBL1: 7,
  NBL2: 8,
  NBL3: 9,
  FUR: 21,
  FMR: 22,
  FDR: 23,
  BUR: 24,
  BMR: 25,
  BDR: 26,
  NBR1: 27,
  NBR2: 28,
  NBR3: 29,
} as const;
export type Position = Values<typeof Position>;
export type PositionName = keyof typeof Position;

/** `result` of a report; anything but a victory is a defeat of the left side. */
export const FightResult = { WIN: 1, LOSE: 2 } as const;
export type FightResult = Values<typeof FightResult>;

/** The separators of a script. `ROUND` is reserved. */
export const FightScriptSymbol = { ROUND: '&', ACTION: '#', ACT_SETP: ';', ACT_CHIP: '|' } as const;

/** The steps of a script, each with the fields that follow its tag. */
export const FightScriptTag = {
  /** Number; round 0 is the preparation. */
  ROUND: '#RND',
  /** Slot: a turn begins. */
  ACTION: '#ACT',
  /** Caster, row of the skill shows; action lines follow. */
  SKILL: '#SKL',
  /** Holder, buff; action lines follow. */
  BUFF: '#BUF',
  /** Slot, its anger from now on. */
  ANGER: '#ANG',
  /** Slot, list of the buffs that end. */
  BUFF_END: '#BFA',
  /** Side (1 is left), its spirit power from now on. */
  ENERGY: '#ENG',
  /** Artifact slot, its rounds of rest. */
  COOL_DOWN: '#CD',
  END: '#END',
} as const;
export type FightScriptTag = Values<typeof FightScriptTag>;

/** An action line is its code, the slot of the fighter it befalls, and the fields named here. Lists are JSON. */
export const FightActionCode = {
  /** List of buffs. */
  ADD_BUFF: 1,
  REMOVE_BUFF: 7,
  /** List of damages, list of hit kinds (1 critical, below 0 what a shield took), life ratio. */
  ATTACK: 2,
  SKILL_HIT: 3,
  ARTIFACT_HIT: 25,
  COUNTER: 43,
  /** The same, then the slot that was aimed at. */
  GUARD: 27,
  /** Amount, life ratio. */
  HEAL: 4,
  REVIVE: 5,
  REFLECT: 12,
  LIFE_STEAL: 15,
  /** Life ratio. */
  EXECUTE: 23,
  /** The change, only to be shown. */
  ANGER: 24,
  /** In a buff step: amount, life ratio. */
  POISON: 16,
  BURN: 26,
  BUFF_HEAL: 33,
  SECOND_LIFE: 42,
  /** The same, then the buff. */
  BUFF_DAMAGE: 40,
} as const;
export type FightActionCode = Values<typeof FightActionCode>;

/** A step that begins with one of these joins the step before it, if that is of the same slot. */
export const SUB_ACTIONS: readonly number[] = [
  FightActionCode.ADD_BUFF,
  FightActionCode.REMOVE_BUFF,
  FightActionCode.LIFE_STEAL,
  FightActionCode.REFLECT,
];

/** What one action of a report takes on the screen at speed 1, in milliseconds, with its pauses and all that it sets off. */
export const ACTION_TIME = 2700;

/** The life ratio of an unhurt fighter; 0 is dead. */
export const FULL_LIFE = 10_000;

/** The dead of the gauntlet that come back by one request. */
export const MOST_REVIVED_AT_ONCE = 6;
