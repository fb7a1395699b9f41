import type { Values } from '../../../../../protocol/enums/values';
import { timers } from '../../../../engine/time/timers';
import type { Role, SkillHost } from './SkillHost';
import { type ActionLine, StepTargets } from './StepTargets';
import { WatchList } from './WatchList';

/** How a step is played. The script goes on without a pause after all but the first. */
export const ImmediateMode = { Played: 0, Silent: 1, WithoutClip: 2 } as const;
export type ImmediateMode = Values<typeof ImmediateMode>;

/** A part of a step; it calls `next` when it is over. */
export type Phase<S> = (step: S, next: () => void) => void;

export interface StepOrder {
  host: SkillHost;
  caster: Role;
  lines: readonly ActionLine[];
  immediate: boolean;
}

/** One playing of a step, as its phases share it. Once it is over, nothing that it started is heard any more. */
export class Step<Row> {
  readonly host: SkillHost;
  readonly caster: Role;
  readonly lines: readonly ActionLine[];
  readonly row: Readonly<Row>;
  readonly targets: StepTargets;
  readonly watch = new WatchList();
  mode: ImmediateMode;
  private over = false;
  private fail: (reason: unknown) => void = () => {};

  constructor({ host, caster, lines, immediate }: StepOrder, row: Readonly<Row>) {
    this.host = host;
    this.caster = caster;
    this.lines = lines;
    this.row = row;
    this.targets = new StepTargets(host, lines);
    this.mode = immediate ? ImmediateMode.Silent : ImmediateMode.Played;
  }

  get silent(): boolean {
    return this.mode === ImmediateMode.Silent;
  }

  /** Runs the phases one after the other. A step that is ended before its time never settles. */
  run(phases: readonly Phase<this>[]): Promise<void> {
    return new Promise((resolve, reject) => {
      this.fail = reject;
      const from = (index: number): (() => void) =>
        this.callback(() => (index < phases.length ? phases[index]!(this, from(index + 1)) : resolve()));
      from(0)();
    });
  }

  /** For timers, moves and animations to call: it does nothing after the end, and what it throws fails the step. */
  callback<Args extends unknown[]>(work: (...args: Args) => void): (...args: Args) => void {
    return (...args) => {
      if (this.over) return;
      try {
        work(...args);
      } catch (reason) {
        this.fail(reason);
      }
    };
  }

  end(): void {
    this.over = true;
    timers.clearAll(this);
    this.watch.clear();
  }
}
