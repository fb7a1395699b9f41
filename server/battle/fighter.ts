import { Buff, isBad } from '../../content/tables/battle/buffs';
import type { Skill } from '../../content/tables/battle/skillRow';
import { allSkills } from '../../content/tables/battle/skills';
import { dutyOf, heroData } from '../../content/tables/hero/heroData';
import { type CastRecipe, WHOLE } from '../../content/tables/recipes/recipe';
import { FULL_LIFE, type PositionName } from '../../protocol/enums/fight';
import { AttrType } from '../../protocol/enums/hero';
import type { Attributes } from '../rules/battle/attributes';
import type { Side } from './side';
import type { Member } from './team';

export type CastSkill = Skill<CastRecipe>;

/** Those of the skills that are cast; the others are already in the values. */
export const castSkills = (ids: readonly number[]): CastSkill[] =>
  ids.map((id) => allSkills.get(id)).filter((skill): skill is CastSkill => !!skill && 'effects' in skill.recipe);

/** Whoever casts: a fighter or an artifact. */
export interface Actor {
  readonly name: PositionName;
  readonly side: Side;
  /** 0 to 2 from the top. */
  readonly lane: number;
  readonly attack: number;
  /** An attribute that counts in percent, as a part of 1. */
  rate(type: AttrType): number;
}

/** A buff on its holder. */
export interface Held {
  /** Points for a shield and for what ticks, else a part of 1. */
  power: number;
  rounds: number;
  giver: Actor;
  /** Came in the holder's present turn, which therefore does not count. */
  fresh: boolean;
}

const FIRST_ANGER = 2;
const LANES = 3;

export class Fighter implements Actor {
  readonly name: PositionName;
  readonly side: Side;
  readonly member: Member;
  readonly lane: number;
  readonly inFront: boolean;
  readonly isBoss: boolean;
  readonly usesMagic: boolean;
  readonly skills: readonly CastSkill[];
  readonly speed: number;
  /** What shields are measured by: a boss's is that of its kind, not its huge one. */
  readonly ownLife: number;
  readonly maxLife: number;
  readonly buffs = new Map<Buff, Held>();
  life: number;
  anger = 0;
  /** The first round in which the active skill is rested. */
  restedFrom = 0;
  canComeBack: boolean;
  /** Has been below half of its life. */
  wounded: boolean;
  private readonly values: Attributes;
  private readonly ownAttack: number;
  private readonly maxAnger: number;

  /** `bond` is what the camp bonds add, as parts of 1. */
  constructor(member: Member, name: PositionName, side: Side, bond: { attack: number; life: number }) {
    this.member = member;
    this.name = name;
    this.side = side;
    this.values = new Map(member.values);
    this.lane = member.slot % LANES;
    this.inFront = member.slot < LANES;
    this.isBoss = member.bossLife !== undefined;
    this.usesMagic = ['mage', 'healer'].includes(dutyOf(member.dataId));
    this.skills = castSkills(member.skills);
    this.speed = this.value(AttrType.SPEED);
    this.ownAttack = this.value(AttrType.ATTACK) * (1 + bond.attack);
    this.ownLife = Math.round(this.value(AttrType.LIFE) * (1 + bond.life));
    this.maxLife = member.bossLife ?? this.ownLife;
    this.life = Math.max(1, Math.round(this.maxLife * Math.min(member.life ?? 1, 1)));
    this.wounded = this.life * 2 < this.maxLife;
    this.canComeBack = !this.isBoss;
    this.maxAnger = heroData.find(member.dataId)!.pvelangermax + this.value(AttrType.MAX_RAGE);
    this.addAnger(member.anger ?? FIRST_ANGER + this.value(AttrType.INIT_RAGE));
  }

  get alive(): boolean {
    return this.life > 0;
  }

  /** Neither dead, stunned nor frozen. */
  get canAct(): boolean {
    return this.alive && !this.buffs.has(Buff.stun) && !this.buffs.has(Buff.frost);
  }

  get debuffed(): boolean {
    return [...this.buffs.keys()].some(isBad);
  }

  /** Ratio 0 means dead, so the living never round to it. */
  get ratio(): number {
    return this.alive ? Math.max(1, Math.floor((this.life / this.maxLife) * FULL_LIFE)) : 0;
  }

  get attack(): number {
    return this.ownAttack * (1 + this.power(Buff.attackUp) - this.power(Buff.attackDown));
  }

  get defence(): number {
    return this.value(AttrType.DEFENCE) * (1 + this.power(Buff.defenceUp) - this.power(Buff.defenceDown));
  }

  rate(type: AttrType): number {
    const own = this.value(type) / WHOLE;
    if (type === AttrType.CRIT) return own + this.power(Buff.critUp);
    return type === AttrType.DAMAGE_REDUCE ? own + this.power(Buff.ward) : own;
  }

  /** Of a buff; 0 without it. */
  power(buff: Buff): number {
    return this.buffs.get(buff)?.power ?? 0;
  }

  /** Returns the change that the limits allowed. */
  addAnger(change: number): number {
    const before = this.anger;
    this.anger = Math.min(Math.max(before + change, 0), this.maxAnger);
    return this.anger - before;
  }

  gain(life: number): void {
    this.life = Math.min(this.life + life, this.maxLife);
  }

  /** The dead lose their buffs; a second life waits until the step that killed is over. */
  lose(life: number): void {
    this.life = Math.max(this.life - life, 0);
    if (!this.alive) for (const buff of this.buffs.keys()) if (buff !== Buff.secondLife) this.buffs.delete(buff);
  }

  /** Returns the life it rises with. */
  comeBack(part: number): number {
    this.canComeBack = false;
    this.buffs.clear();
    this.life = Math.max(1, Math.round(this.maxLife * part));
    return this.life;
  }

  /** The same buff again renews it, and never weakens it. */
  hold(buff: Buff, giver: Actor, power: number, rounds: number): void {
    const former = this.buffs.get(buff);
    this.buffs.set(buff, {
      giver,
      power: Math.max(power, former?.power ?? 0),
      rounds: Math.max(rounds, former?.rounds ?? 0),
      fresh: true,
    });
  }

  private value(type: AttrType): number {
    return this.values.get(type) ?? 0;
  }
}
