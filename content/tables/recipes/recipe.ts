/** What a skill does, as data. Its description is made from this, and the simulator carries it out. */
import type { AttrType } from '../../../protocol/enums/hero';
import type { Buff } from '../battle/buffs';
import type { Look } from './looks';

/** How a number of a description is written: as it stands, or in hundredths of a percent. */
export const PLAIN = 0;
export const PERCENT = 2;
/** A hundred percent. */
export const WHOLE = 10_000;

/** A number that grows with the skill's level. */
export interface Amount {
  as: typeof PLAIN | typeof PERCENT;
  first: number;
  perLevel: number;
}

export const percent = (first: number, perLevel = 0): Amount => ({
  as: PERCENT,
  first: first * 100,
  perLevel: perLevel * 100,
});
export const plain = (first: number, perLevel = 0): Amount => ({ as: PLAIN, first, perLevel });
export const amountAt = ({ first, perLevel }: Amount, level: number): number => first + perLevel * (level - 1);

/** Whom an effect befalls, and how a description says it. */
export const AIMS = {
  one: '单个敌人',
  oneBehind: '后排单个敌人',
  lane: '敌方一列',
  frontRow: '敌方前排',
  backRow: '敌方后排',
  enemies: '全体敌人',
  random1: '随机1名敌人',
  random2: '随机2名敌人',
  random3: '随机3名敌人',
  random4: '随机4名敌人',
  weakest: '生命最低的敌人',
  strongest: '攻击最高的敌人',
  self: '自身',
  friends: '全体队友',
  ownFrontRow: '己方前排',
  mostHurt: '伤势最重的队友',
  mostHurt3: '伤势最重的3名队友',
  fallen: '随机1名阵亡的队友',
  /** Of the blow that a passive answers. */
  attacker: '攻击者',
  /** Those whom the effect before has reached. */
  them: '其',
} as const;
export type Aim = keyof typeof AIMS;

export interface Strike {
  kind: 'strike';
  aim: Aim;
  /** Of the caster's attack. */
  power: Amount;
  /** Added to the chance of a critical hit. */
  crit?: Amount;
  /** The part of the damage that heals the caster. */
  steal?: Amount;
  /** Whoever is left with less than this part of his life is slain. */
  execute?: Amount;
  angerOnKill?: Amount;
}

export interface Bestow {
  kind: 'buff';
  aim: Aim;
  buff: Buff;
  /** How strong it is, for the buffs that have a strength. */
  power?: Amount;
  /** Certain without one. */
  chance?: Amount;
  rounds: number;
}

/** Healing counts from the caster's attack, revival from the full life of the fallen. */
interface Measured<Kind> {
  kind: Kind;
  aim: Aim;
  power: Amount;
}

/** Cleansing takes the bad buffs away, dispelling the good ones. */
interface Removal<Kind> {
  kind: Kind;
  aim: Aim;
}

export type Effect =
  | Strike
  | Bestow
  | Measured<'heal'>
  | Measured<'revive'>
  | Measured<'rouse'>
  | Measured<'calm'>
  | Removal<'cleanse'>
  | Removal<'dispel'>;

/** What sets a passive skill off: the battle's start, a blow taken, a kill, the first fall below half life. */
export type Trigger = 'opening' | 'struck' | 'kill' | 'wounded';

/** A skill that is cast. It strikes once at most, and before all else: a step has one hit line for a fighter. */
export interface CastRecipe {
  effects: readonly [Effect, ...Exclude<Effect, Strike>[]];
  look: Look;
  trigger?: Trigger;
  /** That the trigger works; certain without one. */
  chance?: Amount;
}

/** A skill that raises a value for good, so that nothing plays. */
export interface RaiseRecipe {
  raises: AttrType;
  by: Amount;
}

export type Recipe = CastRecipe | RaiseRecipe;

export const recipe = (look: Look, ...effects: CastRecipe['effects']): CastRecipe => ({ look, effects });

export const strike = (aim: Aim, power: Amount, more?: Omit<Strike, 'kind' | 'aim' | 'power'>): Strike => ({
  kind: 'strike',
  aim,
  power,
  ...more,
});

export const bestow = (aim: Aim, buff: Buff, rounds: number, more?: Pick<Bestow, 'power' | 'chance'>): Bestow => ({
  kind: 'buff',
  aim,
  buff,
  rounds,
  ...more,
});

export const heal = (aim: Aim, power: Amount) => ({ kind: 'heal', aim, power }) as const;
export const revive = (power: Amount) => ({ kind: 'revive', aim: 'fallen', power }) as const;
export const rouse = (aim: Aim, power: Amount) => ({ kind: 'rouse', aim, power }) as const;
export const calm = (aim: Aim, power: Amount) => ({ kind: 'calm', aim, power }) as const;
export const cleanse = (aim: Aim) => ({ kind: 'cleanse', aim }) as const;
export const dispel = (aim: Aim) => ({ kind: 'dispel', aim }) as const;

/** The rounds of a buff that stays until it is used up. */
export const FOR_GOOD = Number.POSITIVE_INFINITY;
