/*
 * Plays the lines of a buff step on its targets: revival, healing, poison, burn or damage,
 * followed by the life that the line carries. `playBuffTick` changes the fighters' state itself
 * and leaves numbers and effects to `show`, which a silent step skips.
 */
import type { BuffRow } from '../../../../../content/tables/battle/buffs';
import { FightActionCode } from '../../../../../protocol/enums/fight';
import { Res } from '../../../../core/res/Res';
import { DamageType } from '../stage/DamageType';
import type { HeroObject } from '../stage/HeroObject';
import { countDamage, revive, setLife, showBlow, showHealing } from './outcomes';
import type { SkillHost } from './SkillHost';
import type { TargetGroup } from './StepTargets';

export interface Tick {
  host: SkillHost;
  row: Readonly<BuffRow>;
  silent: boolean;
}

const { POISON, BURN, SECOND_LIFE, BUFF_HEAL, BUFF_DAMAGE } = FightActionCode;
const CODES: readonly number[] = [POISON, BURN, SECOND_LIFE, BUFF_HEAL, BUFF_DAMAGE];

/** What a buff does when its turn has come. */
export function playBuffTick(groups: readonly TargetGroup[], tick: Tick): void {
  for (const { target, actions } of groups)
    for (const { code, fields, line } of actions) {
      if (!CODES.includes(code)) {
        console.warn('[showSkill]', `不明 buf ${line.join('|')}`);
        continue;
      }
      const amount = Number(fields[0]);
      // A revival is not skipped in silence, since it changes the fighter; it is only told to be
      // silent.
      if (code === SECOND_LIFE) revive(target, amount, tick.silent);
      else if (!tick.silent) show(target, code, amount, tick);
      setLife(target, fields[1], tick.silent);
    }
}

function show(target: HeroObject, code: number, amount: number, { host, row }: Tick): void {
  if (code === BUFF_HEAL) {
    showHealing(target, amount);
    countDamage(host, amount);
  } else if (code === BUFF_DAMAGE) {
    // Zero shows nothing at all here, while poison and burn still show their number and leave out
    // just the effect.
    if (amount === 0) return;
    target.showHurt(amount, DamageType.TYPE_DAMAGE);
    showBlow(target, row.buffshow, row.buffZoom, row.hiteffectPosition);
  } else {
    // Poison and burn are negated, so a field of 30 reaches `showHurt` as -30; BUFF_DAMAGE passes
    // its amount as it stands.
    target.showHurt(-amount, code === POISON ? DamageType.TYPE_POISON : DamageType.TYPE_FIRE);
    if (amount !== 0) showBlow(target, code === POISON ? Res.Fight.AniShouji2 : Res.Fight.AniShouji5);
  }
}
