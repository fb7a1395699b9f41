/** The phases before and after a cast: who steps forward, and the way back. */
import { SkillMoveType, SkillShowType } from '../../../../../protocol/enums/skill';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { Res } from '../../../../core/res/Res';
import type { Point } from '../../../../engine/nodes/node';
import { timers } from '../../../../engine/time/timers';
import { HeroObject } from '../stage/HeroObject';
import { HeroState } from '../stage/HeroState';
import { FighterZOrder } from '../stage/layout';
import { playEffect } from '../stage/playEffect';
import { MOVE_TIME, STEP_GAP } from '../stage/timing';
import type { SkillStep } from './SkillStep';

export function beforeShow(step: SkillStep, next: () => void): void {
  const { host, caster, hero, targets, isSuper } = step;
  // The lowest first: each slips in behind those who are raised already, so no feet cover a bar.
  host.focusRoles(isSuper ? targets.fighters.sort((a, b) => b.y - a.y) : null, caster);
  if (!hero) {
    next();
    return;
  }
  const { moveRoleTo } = ServiceHub.fight.ctrl;
  if (targets.guard) {
    const { by, over } = targets.guard;
    by.zOrder = FighterZOrder.Zorder_guard;
    for (const hero of laneOf(step)) hero.hpUI.alpha = 0;
    moveRoleTo(by, host.getFrontOf(over.posName, { guard: true }), MOVE_TIME / 3);
  }
  hero.zOrder = FighterZOrder.Zorder_caster;
  const arrived = step.callback(() => {
    if (isSuper) showRage(hero);
    next();
  });
  const destination = destinationOf(step);
  if (destination) {
    hero.setHeroState(HeroState.STATE_MOVE);
    hero.advance(destination, arrived);
  } else arrived();
}

/** Before whom a guard stands. Only his bar is of interest then, and theirs would lie under it. */
function laneOf({ host, targets: { guard } }: SkillStep): HeroObject[] {
  if (!guard) return [];
  const { by, over } = guard;
  return [over, host.getRoleAtPos(`F${over.posName.slice(1)}`)].filter(
    (role): role is HeroObject => role instanceof HeroObject && role !== by,
  );
}

/** Nobody leaves their place for a skill that meets no enemy. */
function destinationOf({ host, caster, row, targets }: SkillStep): Point | null | undefined {
  const reference = targets.referenceOf(caster);
  if (!reference) return null;
  const slot = targets.slotOf(reference);
  switch (row.moveType) {
    case SkillMoveType.到目标面前:
      return host.getFrontOf(slot, {
        former: row.skillshowtype === SkillShowType.TYPE_打一排,
        guarded: reference === targets.guard?.by,
      });
    case SkillMoveType.到目标前排武将前:
      return host.getFrontOf(slot, { former: true });
    case SkillMoveType.到场景中间:
      return host.center;
    default:
      return null;
  }
}

function showRage(hero: HeroObject): void {
  hero.showSkillLabelAni();
  playEffect(Res.Fight.AniAngerXuli, { layout: { parent: hero } });
}

export function afterShow(step: SkillStep, next: () => void): void {
  const { host, hero, targets } = step;
  const pause = step.callback(() => timers.once(ServiceHub.fight.realPlayTime(STEP_GAP), step, next));
  host.focusRoles(null);
  if (!hero) {
    pause();
    return;
  }
  for (const one of laneOf(step)) one.hpUI.alpha = 1;
  targets.guard?.by.resetPos();
  hero.resetPos(pause);
}
