/*
 * Plays out one use of a skill: it walks the effects of the recipe in order, finds the targets of
 * each, changes the fighters and writes what happened to the script. Who was reached by one effect
 * is handed to the next, so the order of effects matters. Every chance is drawn from the battle's
 * shared `random`, so adding, dropping or moving a draw shifts all later ones. Script lines are
 * written beside the changes that they tell of, and their order matters as well.
 */
import { Buff, isBad } from '../../content/tables/battle/buffs';
import {
  type Amount,
  amountAt,
  type Bestow,
  type Effect,
  PERCENT,
  type Strike,
  WHOLE,
} from '../../content/tables/recipes/recipe';
import { FightActionCode } from '../../protocol/enums/fight';
import { SkillClass } from '../../protocol/enums/skill';
import type { Random } from '../game/random';
import { targetsOf } from './aims';
import { type Actor, type CastSkill, Fighter } from './fighter';
import { controlChance, critChance, critFactor, damage, dodgeChance, healingGiven, healingTaken } from './formulas';
import type { Blows, HitCode, Script } from './script';

/** What all that happens in one battle shares. */
export interface Field {
  random: Random;
  script: Script;
}

/** A skill's number at its level; percents as parts of 1. */
export const numberOf = (amount: Amount, { level }: CastSkill): number =>
  amountAt(amount, level) / (amount.as === PERCENT ? WHOLE : 1);

/**
 * Classes that are not listed fall back to `SKILL_HIT`. The counter code also decides in `strike`
 * that guards, thorns and anger are left out.
 */
const HIT_CODES: Partial<Record<SkillClass, HitCode>> = {
  [SkillClass.NORMAL_ATK]: FightActionCode.ATTACK,
  [SkillClass.神器技能]: FightActionCode.ARTIFACT_HIT,
  [SkillClass.被动技能]: FightActionCode.COUNTER,
};
const CONTROLS: readonly Buff[] = [Buff.stun, Buff.frost, Buff.silence];
const ANGER_WHEN_HIT = 1;

/** Deals a damage out to the blows of a clip, and lets the target's shield take what it can. */
function land(target: Fighter, total: number, count: number, critical: boolean): Blows & { taken: number } {
  const blows = { damages: [] as number[], kinds: [] as number[], taken: 0 };
  // The sum of `count + blow` over all blows. For 3 blows it is 4 + 5 + 6 = 15, so a total of 100
  // falls into 26, 33 and, as the remainder, 41. A total below the number of blows grows, since
  // each deals at least 1.
  const weights = (count * (3 * count + 1)) / 2;
  let left = total;
  for (let blow = 1; blow <= count; blow++) {
    // Each is heavier than the one before: twice the same number would look like a slip. One of 0 would show as a dodge.
    const amount = Math.max(1, blow < count ? Math.floor((total * (count + blow)) / weights) : left);
    left -= amount;
    const shield = target.buffs.get(Buff.shield);
    const absorbed = Math.min(amount, shield?.power ?? 0);
    if (shield) shield.power -= absorbed;
    if (shield?.power === 0) target.buffs.delete(Buff.shield);
    // A blow of 33 on a shield of 10 is written as damage 33 and kind -10, and takes 23 life. One
    // that is absorbed whole is written as 0, with the absorbed amount in its kind. Any absorption
    // displaces the mark of a critical hit.
    blows.damages.push(absorbed === amount ? 0 : amount);
    blows.kinds.push(absorbed > 0 ? -absorbed : Number(critical));
    blows.taken += amount - absorbed;
  }
  return blows;
}

/** One use of a skill, which is one step of the script. */
export class Cast {
  /** Those whom a blow has reached. */
  readonly struck: Fighter[] = [];
  private readonly random: Random;
  private readonly script: Script;
  private readonly caster: Actor;
  private readonly skill: CastSkill;

  constructor({ random, script }: Field, caster: Actor, skill: CastSkill) {
    this.random = random;
    this.script = script;
    this.caster = caster;
    this.skill = skill;
  }

  /** `provoker` is the one whose blow a passive answers. */
  run(provoker?: Fighter): this {
    this.script.skillStep(this.caster, this.skill.id);
    // Without a provoker this starts empty, so a first effect aimed at `them` reaches nobody.
    let them: readonly Fighter[] = provoker ? [provoker] : [];
    for (const effect of this.skill.recipe.effects) {
      const targets = targetsOf(effect.aim, this.caster, them, this.random);
      if (effect.kind === 'strike') for (const target of targets) this.strike(effect, target, targets.length === 1);
      else for (const target of targets) this.apply(effect, target);
      // `struck` gathers over the whole cast, so after a second strike it still holds those of the
      // first. It leaves out whoever dodged and names a guard in place of the one aimed at.
      them = effect.kind === 'strike' ? this.struck : targets;
    }
    return this;
  }

  private number(amount: Amount | undefined): number {
    return amount ? numberOf(amount, this.skill) : 0;
  }

  private strike(effect: Strike, aimedAt: Fighter, alone: boolean): void {
    const { caster, skill, random, script } = this;
    const code = HIT_CODES[skill.skillclass] ?? FightActionCode.SKILL_HIT;
    const isCounter = code === FightActionCode.COUNTER;
    // Guards and thorns meet only a fighter's own attack.
    const attacker = caster instanceof Fighter && !isCounter ? caster : undefined;
    // A guard steps in only when the strike has a single target.
    const guard = attacker && alone ? this.guardOf(aimedAt) : undefined;
    const target = guard ?? aimedAt;
    // A guard does not dodge, and no chance is drawn for it. A dodge ends the strike here: no
    // anger, no thorns, no entry in `struck`.
    if (!guard && random.chance(dodgeChance(caster, target))) {
      const nothing = Array<number>(skill.blows).fill(0);
      script.hit(code, caster, target, { damages: nothing, kinds: nothing });
      return;
    }
    const critical = random.chance(critChance(caster, target) + this.number(effect.crit));
    const plain = damage(caster, target, this.number(effect.power), skill.skillclass === SkillClass.怒气技能);
    const blows = land(
      target,
      Math.round(critical ? plain * critFactor(caster, target) : plain),
      skill.blows,
      critical,
    );
    // Measured by the life taken, not by what the shield absorbed: 200 taken at a power of 0.3
    // returns 60.
    const thorns = Math.round(blows.taken * target.power(Buff.thorns));
    target.lose(blows.taken);
    // Without `execute` the limit is 0 and nobody is slain this way. With 0.15 and a `maxLife` of
    // 1000, 149 left is death and 150 is not.
    const slain = target.alive && !target.isBoss && target.life < target.maxLife * this.number(effect.execute);
    // Each blow sets the hit line's ratio anew, so that line must already tell of the death.
    if (slain) target.lose(target.life);
    script.hit(code, caster, target, blows, guard && aimedAt);
    if (slain) script.execute(target);
    if (target.alive && !isCounter) target.addAnger(ANGER_WHEN_HIT);
    this.struck.push(target);
    if (attacker) this.recoil(effect, attacker, target, blows.taken, thorns);
  }

  /** What a blow does to the one who dealt it. */
  private recoil(
    { steal, angerOnKill }: Strike,
    attacker: Fighter,
    target: Fighter,
    taken: number,
    thorns: number,
  ): void {
    if (attacker.alive && thorns > 0) {
      attacker.lose(thorns);
      this.script.reflect(target, attacker, thorns);
    }
    // Whoever dies of the thorns neither steals life nor gains anger for the kill.
    if (!attacker.alive) return;
    if (steal && taken > 0) {
      const amount = healingTaken(attacker, taken * this.number(steal));
      attacker.gain(amount);
      this.script.cure(FightActionCode.LIFE_STEAL, attacker, attacker, amount);
    }
    if (angerOnKill && !target.alive) this.script.angerChange(attacker, attacker.addAnger(this.number(angerOnKill)));
  }

  /** Guards do not step in for each other. */
  private guardOf(target: Fighter): Fighter | undefined {
    if (target.buffs.has(Buff.guard)) return undefined;
    // The first in the side's order whose draw succeeds steps in. The chance comes last in the
    // condition, so that only those able to guard use up a draw.
    return target.side.fighters.find(
      (friend) => friend.canAct && friend.buffs.has(Buff.guard) && this.random.chance(friend.power(Buff.guard)),
    );
  }

  private apply(effect: Exclude<Effect, Strike>, target: Fighter): void {
    const { caster, script } = this;
    switch (effect.kind) {
      case 'buff':
        this.bestow(effect, target);
        break;
      case 'heal': {
        const amount = healingTaken(target, healingGiven(caster, this.number(effect.power)));
        target.gain(amount);
        script.cure(FightActionCode.HEAL, caster, target, amount);
        break;
      }
      case 'revive':
        // The argument is evaluated first, so the fighter is back before the line is written.
        script.cure(FightActionCode.REVIVE, caster, target, target.comeBack(this.number(effect.power)));
        break;
      case 'rouse':
      case 'calm':
        script.angerChange(target, target.addAnger(this.number(effect.power) * (effect.kind === 'calm' ? -1 : 1)));
        break;
      case 'cleanse':
      case 'dispel': {
        // Cleansing removes the bad ones, dispelling the others. The keys are copied to a list,
        // which is still needed for the script after the deletion.
        const gone = [...target.buffs.keys()].filter((buff) => isBad(buff) === (effect.kind === 'cleanse'));
        for (const buff of gone) target.buffs.delete(buff);
        script.removeBuffs(target, gone);
      }
    }
  }

  private bestow({ buff, power, chance, rounds }: Bestow, target: Fighter): void {
    // Silence is not among these, so a boss can still be silenced.
    if (target.isBoss && (buff === Buff.stun || buff === Buff.frost)) return;
    if (buff === Buff.secondLife && !target.canComeBack) return;
    // An effect without a chance counts as certain, but for a control `controlChance` still has
    // its say.
    const odds = chance ? this.number(chance) : 1;
    if (!this.random.chance(CONTROLS.includes(buff) ? controlChance(this.caster, target, odds) : odds)) return;
    target.hold(buff, this.caster, this.strength(buff, this.number(power), target), rounds);
    this.script.addBuff(target, buff);
  }

  /** Shields and what ticks are worked out once, as they are given. */
  private strength(buff: Buff, power: number, target: Fighter): number {
    // A shield is measured by the target's `ownLife`, mending by the caster's healing, and burn,
    // poison and curse by a blow of the caster against this target. Later changes to either do not
    // alter the stored amount. The rest keep the bare number, such as the share that thorns
    // return.
    switch (buff) {
      case Buff.shield:
        return Math.ceil(target.ownLife * power);
      case Buff.mending:
        return healingGiven(this.caster, power);
      case Buff.burn:
      case Buff.poison:
      case Buff.curse:
        return Math.ceil(damage(this.caster, target, power, false));
      default:
        return power;
    }
  }
}
