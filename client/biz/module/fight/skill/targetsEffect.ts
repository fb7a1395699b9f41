/** The phases in which a step's lines take effect. */
import type { BuffRow } from '../../../../../content/tables/battle/buffs';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { stage } from '../../../../engine/nodes/stage';
import { timers } from '../../../../engine/time/timers';
import { BulletObj } from '../stage/BulletObj';
import { HeroObject } from '../stage/HeroObject';
import { HeroState } from '../stage/HeroState';
import { playBuffTick } from './buffTick';
import type { SkillStep } from './SkillStep';
import { ImmediateMode, type Step } from './Step';

// Milliseconds at speed 1.
export const MAX_ACTION_TIME = 5000;
const BUFF_STEP_TIME = 500;
/** Between blows that no clip called for, so that their numbers can be told apart. */
const OWED_PASS_GAP = 150;

/** Waits until the cast is over and all its blows have landed. */
export function targetsEffect(step: SkillStep, next: () => void): void {
  if (step.mode !== ImmediateMode.Played) {
    step.doTargetsEffect();
    next();
    return;
  }
  let time = 0;
  let nextOwed = 0;
  const finish = () => {
    timers.clearAll(step);
    next();
  };
  const look = step.callback(() => {
    time += stage.delta * ServiceHub.fight.playRate;
    if (time >= MAX_ACTION_TIME) {
      giveUp(step);
      finish();
    } else if (isCasting(step)) return;
    else if (!step.owesPasses) {
      if (step.watch.isEmpty) finish();
    } else if (time >= nextOwed) {
      // The clip had too few labels, or was cut short by a hurt.
      nextOwed = time + OWED_PASS_GAP;
      step.doTargetsEffect();
    }
  });
  timers.frameLoop(1, step, look);
}

/** Whether a clip or a bullet may still call for a blow. A caster that fell never will. */
function isCasting({ hero, watch }: SkillStep): boolean {
  if (!hero) return !watch.isEmpty;
  return (hero.isActive && hero.curState !== HeroState.STATE_STANDBY) || watch.holds(BulletObj);
}

function giveUp(step: SkillStep): void {
  const lines = step.lines.map((line) => line.join('|')).join(';');
  console.warn('[showSkill]', `行动超时! ${step.caster.name} | ${step.row.id} | ${lines}`);
  while (step.owesPasses) step.doTargetsEffect();
}

export function targetBuffEffect(step: Step<BuffRow>, next: () => void): void {
  const { host, caster, row, silent, targets } = step;
  if (!silent && caster instanceof HeroObject) caster.showText(row.name, row.resulttype);
  playBuffTick(targets.groups, { host, row, silent });
  if (silent) next();
  else timers.once(ServiceHub.fight.realPlayTime(BUFF_STEP_TIME), step, next);
}
