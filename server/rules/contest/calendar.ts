/** The states that an event goes through in each of its seasons. They follow from the clock alone. */
import { atEnd } from '../../game/time/endings';
import { at, type Cycle, type Period } from '../../game/time/periods';
import type { Turn } from '../../game/turn';

export interface Phase<State> {
  state: State;
  start: number;
  end: number;
  season: Period;
}

/** A state, and how long after the season's start it begins. */
type Step<State> = readonly [state: State, after: number];

/** The steps are in rising order, and the first begins with the season. A state may come several times. */
export function calendar<const State>(seasons: Cycle, steps: readonly [readonly [State, 0], ...Step<State>[]]) {
  const phases = at(seasons, 0, ...steps.slice(1).map(([, after]) => after));

  function phaseOf({ start, end }: Period, turn: Turn): Phase<State> {
    const season = seasons(start, turn);
    const [state] = steps.findLast(([, after]) => season.start + after <= start)!;
    return { state, start, end, season };
  }

  return {
    /** Turns with each change of state: for a document that lasts one phase, and for `server.pass`. */
    phases,

    /** A red point that asks this looks again when the phase ends. */
    now: (turn: Turn): Phase<State> => phaseOf(turn.period(phases), turn),

    /** When a state next begins, which is never now or in the past. */
    next(turn: Turn, state: State): number {
      const { start, end } = turn.period(seasons);
      const offsets = steps.filter(([one]) => one === state).map(([, after]) => after);
      return [start, end].flatMap((from) => offsets.map((after) => from + after)).find((time) => time > turn.now)!;
    },

    /** Settles each phase as `atEnd` does: once, in order, at its last moment. */
    atEnd(name: string, settle: (turn: Turn, phase: Phase<State>) => void): void {
      atEnd(name, phases, (turn, period) => settle(turn, phaseOf(period, turn)));
    },
  };
}
