import type { Buff } from '../../content/tables/battle/buffs';
import { skillShowId } from '../../content/tables/battle/skills';
import { FightActionCode, FightScriptSymbol, FightScriptTag, Position, SUB_ACTIONS } from '../../protocol/enums/fight';
import type { BattleStatistic } from '../../protocol/messages';
import { type Actor, Fighter } from './fighter';
import type { Artifact, Side } from './side';

type Field = string | number;
type Codes<Name extends keyof typeof FightActionCode> = (typeof FightActionCode)[Name];
export type HitCode = Codes<'ATTACK' | 'SKILL_HIT' | 'ARTIFACT_HIT' | 'COUNTER'>;
export type TickCode = Codes<'POISON' | 'BURN' | 'BUFF_DAMAGE'>;
type CureCode = Codes<'HEAL' | 'LIFE_STEAL' | 'REVIVE' | 'BUFF_HEAL' | 'SECOND_LIFE'>;
export type Totals = Pick<BattleStatistic, 'position' | 'dmg' | 'hut' | 'cur'>;

/** One number for each blow: the damage, and 1 for a critical hit or, below 0, what a shield took. */
export interface Blows {
  damages: number[];
  kinds: number[];
}

const list = (numbers: readonly number[]) => `[${numbers.join(',')}]`;

/**
 * The one writer of battle scripts. Turns and steps are written with their first line, so empty ones leave no trace.
 * It knows what the stage shows of anger and buffs, and counts the statistics from the very lines that it writes.
 */
export class Script {
  actions = 0;
  private readonly steps: string[] = [];
  private readonly totals = new Map<Actor, Totals>();
  private readonly shown = new Map<Fighter, { anger: number; buffs: Set<Buff> }>();
  private comingTurn: Actor | undefined;
  private comingStep: { tag: FightScriptTag; owner: Actor; id: number } | undefined;
  /** Whose step the last line belongs to, as long as no tag has followed. */
  private lastOwner: Actor | undefined;

  constructor(sides: readonly Side[]) {
    for (const { fighters, artifacts } of sides) {
      for (const actor of [...fighters, ...artifacts])
        this.totals.set(actor, { position: Position[actor.name], dmg: 0, hut: 0, cur: 0 });
      for (const fighter of fighters) this.shown.set(fighter, { anger: fighter.anger, buffs: new Set() });
    }
  }

  get text(): string {
    return this.steps.join(FightScriptSymbol.ACT_SETP);
  }

  get statistic(): Totals[] {
    return [...this.totals.values()];
  }

  round(number: number): void {
    this.tag(FightScriptTag.ROUND, number);
  }

  spirit(side: Side): void {
    this.tag(FightScriptTag.ENERGY, side.letter === 'L' ? 1 : 2, side.spirit);
  }

  rest(artifact: Artifact): void {
    this.tag(FightScriptTag.COOL_DOWN, artifact.name, artifact.rest);
  }

  beginTurn(actor: Actor): void {
    this.comingTurn = actor;
  }

  /** Tells the angers that have changed and the buffs that have run out. */
  endTurn(): void {
    this.comingTurn = undefined;
    for (const [fighter, shown] of this.shown) if (shown.anger !== fighter.anger) this.anger(fighter);
    for (const [fighter, { buffs }] of this.shown) {
      const ended = [...buffs].filter((buff) => !fighter.buffs.has(buff));
      for (const buff of ended) buffs.delete(buff);
      if (ended.length > 0) this.tag(FightScriptTag.BUFF_END, fighter.name, list(ended));
    }
  }

  end(): void {
    this.endTurn();
    this.tag(FightScriptTag.END);
  }

  skillStep(caster: Actor, skill: number): void {
    this.comingStep = { tag: FightScriptTag.SKILL, owner: caster, id: skillShowId(skill) };
  }

  buffStep(holder: Fighter, buff: Buff): void {
    this.comingStep = { tag: FightScriptTag.BUFF, owner: holder, id: buff };
  }

  /** `guarded` is the fighter for whom the target has stepped in. */
  hit(code: HitCode, caster: Actor, target: Fighter, { damages, kinds }: Blows, guarded?: Fighter): void {
    const fields = [list(damages), list(kinds), target.ratio];
    if (guarded) this.line(FightActionCode.GUARD, target, ...fields, guarded.name);
    else this.line(code, target, ...fields);
    for (const damage of damages) this.count(caster, target, damage);
  }

  /** Thorns and curses carry their own sign. */
  reflect(owner: Fighter, target: Fighter, damage: number): void {
    this.line(FightActionCode.REFLECT, target, -damage, target.ratio);
    this.count(owner, target, damage);
  }

  tick(code: TickCode, buff: Buff, giver: Actor, holder: Fighter, damage: number): void {
    if (code === FightActionCode.BUFF_DAMAGE) this.line(code, holder, -damage, holder.ratio, buff);
    else this.line(code, holder, damage, holder.ratio);
    this.count(giver, holder, damage);
  }

  cure(code: CureCode, giver: Actor, target: Fighter, amount: number): void {
    this.line(code, target, amount, target.ratio);
    this.totals.get(giver)!.cur += amount;
  }

  execute(target: Fighter): void {
    this.line(FightActionCode.EXECUTE, target, target.ratio);
  }

  angerChange(target: Fighter, change: number): void {
    if (change !== 0) this.line(FightActionCode.ANGER, target, change);
  }

  addBuff(target: Fighter, buff: Buff): void {
    this.line(FightActionCode.ADD_BUFF, target, list([buff]));
    this.shown.get(target)!.buffs.add(buff);
  }

  removeBuffs(target: Fighter, buffs: readonly Buff[]): void {
    if (buffs.length === 0) return;
    this.line(FightActionCode.REMOVE_BUFF, target, list(buffs));
    for (const buff of buffs) this.shown.get(target)!.buffs.delete(buff);
  }

  private count(dealer: Actor, target: Fighter, damage: number): void {
    this.totals.get(dealer)!.dmg += damage;
    this.totals.get(target)!.hut += damage;
  }

  private anger(fighter: Fighter): void {
    this.shown.get(fighter)!.anger = fighter.anger;
    this.tag(FightScriptTag.ANGER, fighter.name, fighter.anger);
  }

  private line(code: FightActionCode, target: Fighter, ...fields: Field[]): void {
    if (this.comingTurn) {
      this.tag(FightScriptTag.ACTION, this.comingTurn.name);
      this.actions++;
      this.comingTurn = undefined;
    }
    if (this.comingStep) {
      const { tag, owner, id } = this.comingStep;
      // The step before would swallow this one, and a buff step cannot play a skill's lines: a tag parts the two.
      if (owner === this.lastOwner && owner instanceof Fighter && SUB_ACTIONS.includes(code)) this.anger(owner);
      this.tag(tag, owner.name, id);
      this.lastOwner = owner;
      this.comingStep = undefined;
    }
    this.steps.push([code, target.name, ...fields].join(FightScriptSymbol.ACT_CHIP));
    // The stage takes the buffs from the dead by itself.
    if (!target.alive) this.shown.get(target)!.buffs.clear();
  }

  private tag(tag: FightScriptTag, ...fields: Field[]): void {
    this.steps.push([tag, ...fields].join(FightScriptSymbol.ACT_CHIP));
    this.lastOwner = undefined;
  }
}
