/** The phases in which a hero or an artifact casts. Their clips call for the blows. */
import { SkillShowType } from '../../../../../protocol/enums/skill';
import type { AniEvent } from '../../../../core/ani/AniConfig';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { genBulletObj } from '../stage/BulletObj';
import type { HeroObject } from '../stage/HeroObject';
import { HeroState } from '../stage/HeroState';
import { FighterZOrder } from '../stage/layout';
import { playEffect } from '../stage/playEffect';
import type { SkillStep } from './SkillStep';
import { ImmediateMode } from './Step';
import { SkillPlayType, SkillRangeType } from './skillEnums';

/**
 * Play types without an entry, such as None and ShowAtk_1, have no clip, and `roleShowSkill` then
 * marks the step as WithoutClip.
 */
const CASTING: Readonly<Record<number, HeroState>> = {
  [SkillPlayType.Attack]: HeroState.STATE_ATTACK,
  [SkillPlayType.NormalSkill]: HeroState.STATE_SKILL,
  [SkillPlayType.SuperSkill]: HeroState.STATE_SKILL,
};

/**
 * Starts the hero's clip and goes on to the next phase at once. The blows come later, as the
 * labels of the clip are heard.
 */
export function roleShowSkill(step: SkillStep, next: () => void): void {
  const hero = step.hero!;
  const state = CASTING[step.playType];
  hero.setHeroState(HeroState.STATE_STANDBY);
  if (state === undefined) step.mode = ImmediateMode.WithoutClip;
  else if (hero.setHeroState(state)) step.hearLabels(hero.heroAni, (label) => onLabel(step, hero, label));
  // Without the clip there is no end of it to wait for.
  else hero.setHeroState(HeroState.STATE_STANDBY);
  next();
}

/**
 * A bullet skill only shoots on a label, and its blow lands when a bullet arrives. Other skills
 * strike on 'atk', while 'skill' shows one effect for the whole field or one on each target that
 * is meant.
 */
function onLabel(step: SkillStep, hero: HeroObject, label: string): void {
  const { rangeType } = ServiceHub.skill.getSkillInfo(step.row);
  if (rangeType === SkillRangeType.Bullet) {
    if (label === 'atk' || label === 'fire') shoot(step, hero);
  } else if (label === 'atk') step.doTargetsEffect();
  else if (label === 'skill' && rangeType === SkillRangeType.Range) showSkillEffect(step, null);
  else if (label === 'skill') showOnTargets(step);
}

/** On those whom the skill is meant for: the others only get its side effects, and their lines begin otherwise. */
function showOnTargets(step: SkillStep): void {
  const { row, targets } = step;
  // If the first target's lines begin with SKILL_HIT and another's with ADD_BUFF, the second gets
  // no effect. A group is created together with its first action, so `actions[0]` exists.
  const meant = targets.groups.filter(({ actions }) => actions[0]!.code === targets.groups[0]!.actions[0]!.code);
  for (const { target } of meant)
    switch (row.skillshowtype) {
      case SkillShowType.TYPE_目标:
        target.showHurtEffBySkill(row);
        break;
      case SkillShowType.TYPE_目标2:
      case SkillShowType.TYPE_打一排:
        showSkillEffect(step, targets.slotOf(target));
        break;
      default:
        console.warn('[showSkill]', `只播放技能动作 ${row.id} | ${row.skillshowtype}`);
    }
}

function showSkillEffect({ host, row, caster, watch }: SkillStep, slot: string | null): void {
  // `done` reads `effect`, so it must not run before `showSkillEff` has returned.
  const effect = host.showSkillEff(row, caster, slot, () => watch.remove(effect!));
  if (effect) watch.add(effect);
}

function shoot(step: SkillStep, hero: HeroObject): void {
  const { host, row, watch } = step;
  // There is a bullet for each enemy, but a blow strikes all targets. With three enemies and a
  // single pass, the first arrival strikes everyone, and the other two bullets merely leave the
  // watch list.
  for (const target of step.targets.enemiesOf(hero)) {
    const arrived = step.callback(() => {
      watch.remove(bullet);
      step.doTargetsEffect();
    });
    const bullet = genBulletObj(hero, target, row.skillEffUrl, row.skillshowtype, step, arrived);
    watch.add(host.scene.fightLayer.addChild(bullet));
  }
}

/** The artifact shows its name over the field, then comes down and strikes. */
export function shenqiShowSkill(step: SkillStep, next: () => void): void {
  const { host, caster, watch } = step;
  if (!step.isSuper || !caster.cfg) {
    step.mode = ImmediateMode.WithoutClip;
    next();
    return;
  }
  const { x, y } = host.center;
  // One animation object plays two clips, so it must not recover itself after the first. `onStop`
  // hears both ends: the first starts 'ani_skill', the second gives the object back.
  const ani = playEffect(caster.cfg.animation, {
    layout: { parent: host.scene.fightLayer, x, y: y - 100, zOrder: FighterZOrder.Zorder_shenqi },
    toPLay: { nameOrIndex: 'ani_piaozi', loop: false },
    autoRecover: false,
    onStop: step.callback(({ name }: AniEvent) => {
      if (name === 'ani_skill') {
        watch.remove(ani);
        ani.recover();
        return;
      }
      ani.y = y;
      ani.scaleX = caster.isLeft ? -1 : 1;
      ani.play('ani_skill');
      // Called when the strike begins, not when it ends. The watch list holds `ani` until the clip
      // stops, so later phases can tell that it still runs.
      next();
    }),
  });
  watch.add(ani);
  step.hearLabels(ani, (label) => {
    if (label === 'atk') step.doTargetsEffect();
  });
  // An address that is no animation never stops.
  if (!ani.url) {
    // No stop will come to give `ani` back or to call `next`, so both are done here.
    watch.clear();
    next();
  }
}
