import type { ItemValue } from '../../../content/tables/values';
import { Result } from '../../../protocol/enums/result';
import type { Player } from '../../game/player';
import { Refusal, refuse } from '../../game/refusal';
import { pay } from '../goods/goods';

/** One level, stage or star more: what it costs, and what it changes. */
export interface Step {
  cost: readonly ItemValue[];
  raise(): void;
}

/**
 * Raises something up to so many times, as far as rules and purse allow. `next` only looks: it names the step from
 * where things stand, or refuses. That ends the request only when not even one step was made. Returns how many were.
 */
export function takeSteps(player: Player, next: () => Step, times = 1): number {
  if (times < 1) refuse(Result.ParamError);
  for (let made = 0; made < times; made++) {
    let step: Step;
    try {
      step = next();
      pay(player, step.cost);
    } catch (error) {
      if (made > 0 && error instanceof Refusal) return made;
      throw error;
    }
    step.raise();
  }
  return times;
}
