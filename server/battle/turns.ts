/** What a fighter or an artifact does when its time has come, and what that sets off. */
import { Buff } from '../../content/tables/battle/buffs';
import type { Trigger } from '../../content/tables/recipes/recipe';
import { FightActionCode } from '../../protocol/enums/fight';
import { SkillClass } from '../../protocol/enums/skill';
import { Cast, type Field, numberOf } from './cast';
import { type Actor, type CastSkill, Fighter } from './fighter';
import { healingTaken } from './formulas';
import type { TickCode } from './script';
import type { Side } from './side';

const RAGE_COST = 6;
const ANGER_FOR_ACTING = 2;
const ACTIVE_REST = 2;

const TICKS: Partial<Record<Buff, TickCode>> = {
  [Buff.poison]: FightActionCode.POISON,
  [Buff.burn]: FightActionCode.BURN,
  [Buff.curse]: FightActionCode.BUFF_DAMAGE,
};

/** Those who have just fallen with a second life rise, each in a step of its own. */
function raiseFallen({ script }: Field, side: Side): void {
  for (const fighter of [...side.other.fighters, ...side.fighters]) {
    const held = !fighter.alive && fighter.buffs.get(Buff.secondLife);
    if (!held) continue;
    script.buffStep(fighter, Buff.secondLife);
    script.cure(FightActionCode.SECOND_LIFE, held.giver, fighter, fighter.comeBack(held.power));
  }
}

/** Casts the passives that wait for this. They set off no others. */
export function trigger(field: Field, fighter: Fighter, when: Trigger, provoker?: Fighter): void {
  for (const skill of fighter.skills) {
    const { trigger, chance } = skill.recipe;
    if (trigger !== when || !fighter.alive || !fighter.side.other.stands) continue;
    if (chance && !field.random.chance(numberOf(chance, skill))) continue;
    new Cast(field, fighter, skill).run(provoker);
    raiseFallen(field, fighter.side);
  }
}

function noteWound(field: Field, fighter: Fighter): void {
  if (fighter.wounded || fighter.life * 2 >= fighter.maxLife) return;
  fighter.wounded = true;
  trigger(field, fighter, 'wounded');
}

function castWithAnswers(field: Field, caster: Actor, skill: CastSkill): void {
  const { struck } = new Cast(field, caster, skill).run();
  const survivors = struck.filter(({ alive }) => alive);
  raiseFallen(field, caster.side);
  for (const target of survivors) noteWound(field, target);
  if (!(caster instanceof Fighter)) return;
  if (survivors.length < struck.length) trigger(field, caster, 'kill');
  for (const target of survivors) if (target.canAct) trigger(field, target, 'struck', caster);
}

/** Shields do not hold off what ticks. */
function tickBuffs(field: Field, fighter: Fighter): void {
  const { script } = field;
  for (const [buff, { power, giver }] of fighter.buffs) {
    const code = TICKS[buff];
    if (code) {
      fighter.lose(power);
      script.buffStep(fighter, buff);
      script.tick(code, buff, giver, fighter, power);
    } else if (buff === Buff.mending) {
      const amount = healingTaken(fighter, power);
      fighter.gain(amount);
      script.buffStep(fighter, buff);
      script.cure(FightActionCode.BUFF_HEAL, giver, fighter, amount);
    }
  }
  if (fighter.alive) noteWound(field, fighter);
  else raiseFallen(field, fighter.side);
}

/** Takes the best skill that is ready, and pays for it. */
function chooseSkill(fighter: Fighter, round: number): CastSkill {
  const skillOf = (kind: SkillClass) => fighter.skills.find(({ skillclass }) => skillclass === kind);
  const rage = fighter.anger >= RAGE_COST && !fighter.buffs.has(Buff.silence) && skillOf(SkillClass.怒气技能);
  fighter.addAnger(rage ? -RAGE_COST : ANGER_FOR_ACTING);
  if (rage) return rage;
  const active = round >= fighter.restedFrom && skillOf(SkillClass.普通技能);
  if (active) fighter.restedFrom = round + ACTIVE_REST + 1;
  return active || skillOf(SkillClass.NORMAL_ATK)!;
}

export function fighterTurn(field: Field, fighter: Fighter, round: number): void {
  field.script.beginTurn(fighter);
  for (const held of fighter.buffs.values()) held.fresh = false;
  tickBuffs(field, fighter);
  if (fighter.canAct) castWithAnswers(field, fighter, chooseSkill(fighter, round));
  for (const [buff, held] of fighter.buffs) if (!held.fresh && --held.rounds <= 0) fighter.buffs.delete(buff);
  field.script.endTurn();
}

/**
 * The side gains its spirit power, and the artifact whose turn it is casts if it can. None jumps the queue, so each
 * first casts in the round that the sum of the costs up to its slot names.
 */
export function artifactTurn(field: Field, side: Side): void {
  const { script } = field;
  const artifact = side.artifacts[side.casts % side.artifacts.length];
  if (!artifact) return;
  side.spirit++;
  script.spirit(side);
  if (artifact.rest > 0 || side.spirit < artifact.row.consume) return;
  side.casts++;
  side.spirit -= artifact.row.consume;
  artifact.rest = artifact.row.skillCd;
  script.beginTurn(artifact);
  castWithAnswers(field, artifact, artifact.skill);
  script.endTurn();
  script.spirit(side);
  script.rest(artifact);
}
