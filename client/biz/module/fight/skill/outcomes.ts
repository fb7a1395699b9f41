/** What the lines of skill steps and of buff steps have in common. */
import { GameEvent } from '../../../../core/events/GameEvent';
import { SystemEvents } from '../../../../core/events/SystemEvents';
import { Res } from '../../../../core/res/Res';
import { DamageType } from '../stage/DamageType';
import type { HeroObject } from '../stage/HeroObject';
import { HeroState } from '../stage/HeroState';
import type { SkillHost } from './SkillHost';

/** The position code of an effect at the middle of a fighter. */
const BODY = 2;

/** The life that a line leaves; with none left the fighter falls. */
export function setLife(target: HeroObject, field: string | undefined, silent: boolean): void {
  const ratio = Number.parseFloat(field ?? '');
  if (Number.isNaN(ratio)) return;
  target.changeHp(ratio, !silent);
  if (ratio <= 0) target.setHeroState(HeroState.STATE_DEAD, !silent);
}

/** Adds to the total that the fight shows: damage below 0, healing above. */
export function countDamage(host: SkillHost, value: number): void {
  SystemEvents.event(GameEvent.Event_FIGHT_DAMAGE, { value, target: host });
}

export function showHealing(target: HeroObject, amount: number, shake = false): void {
  target.showHurtEffect(Res.Fight.AniZhiliao, undefined, 1, BODY);
  target.showHurt(amount, DamageType.TYPE_CURE, shake);
}

export function revive(target: HeroObject, amount: number, silent: boolean): void {
  if (!silent) {
    target.showHurtEffect(Res.Fight.AniFuhuo);
    target.showHurt(amount, DamageType.TYPE_CURE);
  }
  target.setHeroState(HeroState.STATE_RELIFE, !silent);
}

/** Flinches under an effect that is drawn around its middle. */
export function showBlow(target: HeroObject, effect: string, scale = 1, position = BODY): void {
  target.showHurtEffect(effect, undefined, scale, position);
  target.setHeroState(HeroState.STATE_HURT);
}
