/** The fight for the three gates: the guard's life, the attackers' bonus, and what each action does to them. */
import { SIEGE } from '../../../../content/tables/contest/siege';
import { WHOLE } from '../../../../content/tables/recipes/recipe';
import { SiegeAction } from '../../../../protocol/enums/siege';
import { SECOND } from '../../../game/time/periods';
import type { Turn } from '../../../game/turn';
import { damageBoard } from '../damage';
import { GATES, OPENS, roundOf, siegeRounds } from './round';

export type Support = Exclude<SiegeAction, typeof SiegeAction.ATTACK>;

const TREATMENT = SIEGE.treatmenttime * SECOND;

/** By the damage to one guard, or to all three. */
export const siegeBoard = (turn: Turn, gate: number | 'all') => damageBoard(turn, `siege/${gate}`, siegeRounds);

/** Of a round that has its guards. */
export function frontOf(turn: Turn) {
  const round = roundOf(turn);
  const state = turn.doc(
    'siege/front',
    () => ({
      being: 0,
      life: round.guards[0]!.fullLife,
      inspire: 0,
      /** When those began that still work. */
      treatments: [] as number[],
      /** Up to when the treatments have worked and the invented players have acted. */
      until: turn.period(siegeRounds).start + OPENS,
      /** Counts the changes that a watcher would see. */
      version: 0,
    }),
    siegeRounds,
  );
  const fullLife = () => round.guards[state.being]!.fullLife;
  const partOfLife = (part: number) => Math.round((fullLife() * part) / WHOLE);

  function heal(life: number): void {
    state.life = Math.min(state.life + life, fullLife());
    state.version++;
  }

  function fall(): void {
    state.treatments = [];
    if (state.being === GATES.length - 1) round.taken = true;
    else state.life = round.guards[++state.being]!.fullLife;
  }

  return {
    state,
    /** From 0 to 1. */
    lifeLeft: (): number => state.life / fullLife(),

    /** Lets the treatments work up to a time. They give the same however the time is cut. */
    goOnTo(time: number): void {
      const givenBy = (start: number, end: number) =>
        partOfLife(SIEGE.treatmen * Math.min((end - start) / TREATMENT, 1));
      for (const start of state.treatments) heal(givenBy(start, time) - givenBy(start, state.until));
      state.treatments = state.treatments.filter((start) => start + TREATMENT > time);
      state.until = time;
    },

    /** Returns what counted: the blow with the bonus, up to the guard's life. */
    strike(code: string, blow: number): number {
      const raised = Math.round(blow * (1 + state.inspire / WHOLE));
      const damage = siegeBoard(turn, state.being).hit(code, raised, state.life);
      siegeBoard(turn, 'all').hit(code, damage);
      state.life -= damage;
      if (state.life === 0) fall();
      state.version++;
      return damage;
    },

    support(action: Support): void {
      if (action === SiegeAction.TREATMENT) state.treatments.push(state.until);
      else if (action === SiegeAction.RESCUE) heal(partOfLife(SIEGE.rescue));
      else if (action === SiegeAction.RAID) state.inspire = Math.max(state.inspire - SIEGE.raid, 0);
      else state.inspire = Math.min(state.inspire + SIEGE.inspire, SIEGE.inspiremax);
      state.version++;
    },
  };
}

export type Front = ReturnType<typeof frontOf>;
