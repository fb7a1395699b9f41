/*
 * Lands one blow of a skill on its targets. `playHitPass` walks through the actions of each: buffs
 * are added or removed, hits take the entry of their damage list that has the blow's index, and
 * the remaining codes act with index 0 alone. A silent pass leaves out numbers and effects but
 * still goes through the changes of life, revivals and buffs.
 */
import type { SkillShowRow } from '../../../../../content/tables/battle/skills';
import { FightActionCode } from '../../../../../protocol/enums/fight';
import { Res } from '../../../../core/res/Res';
import { DamageType } from '../stage/DamageType';
import type { HeroObject } from '../stage/HeroObject';
import { HeroState } from '../stage/HeroState';
import { countDamage, revive, setLife, showBlow, showHealing } from './outcomes';
import type { SkillHost } from './SkillHost';
import { type Action, HITS, numbersOf, type TargetGroup } from './StepTargets';
import type { WatchList } from './WatchList';

/** One blow of a skill, on all its targets. */
export interface Pass {
  host: SkillHost;
  row: Readonly<SkillShowRow>;
  /** From 0. */
  index: number;
  /** Life, deaths and buffs are set, and nothing is shown. */
  silent: boolean;
  /**
   * Set for super skills, and handed on with the numbers of hits and of HEAL.
   */
  shake: boolean;
  watch: WatchList;
}

const CRITICAL = 1;
const { ADD_BUFF, REMOVE_BUFF, GUARD, HEAL, LIFE_STEAL, REVIVE, REFLECT, EXECUTE, ANGER } = FightActionCode;

export function playHitPass(groups: readonly TargetGroup[], pass: Pass): void {
  for (const { target, actions } of groups)
    for (const action of actions) {
      if (action.code === ADD_BUFF) addBuffs(target, numbersOf(action.fields[0]), pass);
      else if (action.code === REMOVE_BUFF) target.removeBuffs(numbersOf(action.fields[0]));
      else if (HITS.includes(action.code)) hit(target, action, pass);
      else if (pass.index === 0) playOnce(target, action, pass);
    }
}

function addBuffs(target: HeroObject, ids: readonly number[], { silent, watch }: Pass): void {
  const added = target.addBuffs(ids, silent);
  // Keeps the watch list from being empty until the promise of the new buffs resolves.
  if (!silent) watch.addUntil(added);
}

function hit(target: HeroObject, { code, fields: [damages, kinds, ratio] }: Action, pass: Pass): void {
  const { index, silent } = pass;
  // Lists may differ in length: with [100, 50] for one target and [80] for another, the second
  // blow gives the latter undefined, and no hit is shown on it.
  const damage = numbersOf(damages)[index];
  if (!silent && code === GUARD && index === 0) target.showHurt(0, DamageType.TYPE_PROJECT);
  if (!silent && damage !== undefined) showHit(target, damage, numbersOf(kinds)[index] ?? 0, pass);
  // The ratio is no list: each blow hands the same field to `setLife`, even one without a damage
  // entry.
  setLife(target, ratio, silent);
}

/** A kind below 0 is what a shield took. */
function showHit(target: HeroObject, damage: number, kind: number, { host, row, shake }: Pass): void {
  if (kind < 0) target.showHurt(kind, DamageType.TYPE_ABSORB);
  // A kind above CRITICAL shows no number, though damage other than 0 still brings the effect and
  // the hurt state below.
  if (kind === CRITICAL) target.showHurt(-damage, DamageType.TYPE_CRIT, shake);
  else if (kind === 0 || (kind < 0 && damage !== 0)) target.showHurt(-damage, DamageType.TYPE_DAMAGE, shake);
  // A blow that a shield took whole ends here: its absorbed amount was shown, but the fighter does
  // not flinch.
  if (damage === 0) return;
  target.showHurtEffBySkill(row);
  target.setHeroState(HeroState.STATE_HURT);
  countDamage(host, -damage - Math.min(0, kind));
}

/** What comes with the first blow only. */
function playOnce(target: HeroObject, { code, fields, line }: Action, { host, row, silent, shake }: Pass): void {
  const amount = Number(fields[0]);
  // `break` leads to the `setLife` at the end, which takes the second field; `return` passes it
  // by. A silent HEAL therefore breaks, so that life is still set.
  switch (code) {
    case HEAL:
      if (silent) break;
      showHealing(target, amount, shake);
      countDamage(host, amount);
      break;
    case LIFE_STEAL:
      if (!silent) showHealing(target, amount);
      break;
    case REVIVE:
      revive(target, amount, silent);
      break;
    case REFLECT:
      if (silent) break;
      target.showHurt(amount, DamageType.TYPE_DAMAGE);
      target.showHurtEffBySkill(row);
      target.setHeroState(HeroState.STATE_HURT);
      break;
    case EXECUTE:
      if (!silent) showBlow(target, Res.Fight.AniBaozha2);
      // Here the first field goes to `setLife`, not the second, hence the return.
      setLife(target, fields[0], silent);
      return;
    case ANGER:
      if (silent) return;
      target.showHurt(amount, DamageType.TYPE_ANGER_CHANGE);
      // Only a gain counts as positive: 25 shows AniZengyi, while -25 and 0 show AniJianyi.
      target.showHurtEffect(amount > 0 ? Res.Fight.AniZengyi : Res.Fight.AniJianyi);
      return;
    default:
      console.warn('[showSkill]', `不明指令: ${line.join('|')}`);
      return;
  }
  setLife(target, fields[1], silent);
}
