/** What every activity is made of: its run, its documents, its red points, its ending. */

import { activities } from '../../../content/tables/activity/activities';
import type { Draft, RequestClass } from '../../../protocol/codec';
import type { ActType } from '../../../protocol/enums/activity';
import type { RedPointId } from '../../../protocol/enums/redPointId';
import { Result } from '../../../protocol/enums/result';
import { answer, type Call } from '../../game/answer';
import type { Player } from '../../game/player';
import { redPoint } from '../../game/redPoints';
import { refuse } from '../../game/refusal';
import { atEnd } from '../../game/time/endings';
import { type Cycle, DAY, daily, type Period } from '../../game/time/periods';
import type { Turn } from '../../game/turn';
import { realPlayers } from '../player/playerIndex';
import { scheduleOf } from './calendar';
import { CLOSED, OPEN, roundOf, runOf, type StateRule, scheduledIn, setStateRule, stateOf } from './states';

/** A handle without a state of its own: any file may make one. */
export class Activity {
  readonly type: ActType;

  constructor(type: ActType) {
    this.type = type;
  }

  /** As the tables and the letters call it. */
  get name(): string {
    return activities.find(this.type)!.name;
  }

  /** The rounds that all players share, for a `ranking` or a document of the world. */
  get rounds(): Cycle {
    return scheduleOf(this.type).rounds(() => {
      throw new Error(`Each player has own rounds of the activity ${this.type}`);
    });
  }

  /** Start, end and number (from 0) of the present run. */
  run(player: Player): Period {
    return runOf(player, this.type);
  }

  /** Which day of the run it is, from 1. */
  day(player: Player): number {
    return Math.round((player.turn.period(daily).end - this.run(player).start) / DAY);
  }

  state(player: Player): number {
    return stateOf(player, this.type);
  }

  isOpen(player: Player): boolean {
    return this.state(player) !== CLOSED;
  }

  /** Ends a request unless the activity is open to the player. */
  check(player: Player): Period {
    return this.isOpen(player) ? this.run(player) : refuse(Result.ActNoOpen);
  }

  /** Open only while this holds too, besides calendar and level. It is a `watch`: ask for times by `turn.reached`. */
  openWhile(holds: (player: Player) => boolean): void {
    this.stateBy((player) => (holds(player) ? OPEN : CLOSED));
  }

  /** The same for an activity with more states than these two. */
  stateBy(rule: StateRule): void {
    setStateRule(this.type, rule);
  }

  /** A player's document that is fresh in each round, or in each period of another cycle (`daily`, `life`). */
  doc<T extends object>(name: string, fresh: () => T, per?: Cycle): (player: Player) => T {
    const key = `activity/${this.type}/${name}`;
    return (player) => player.doc(key, fresh, per ?? (() => roundOf(player, this.type)));
  }

  /** Answers a request while the activity is open, and refuses it at all other times. */
  answer<Request, Reply>(
    request: RequestClass<Request, Reply>,
    rule: (call: Call<Request, Reply> & { run: Period }) => Draft<Reply> | undefined,
  ): void {
    answer(request, (call) => rule({ ...call, run: this.check(call.player) }));
  }

  /** A red point that is never lit while the activity is closed. */
  redPoint(id: RedPointId, isLit: (player: Player) => boolean): void {
    redPoint(id, (player) => this.isOpen(player) && isLit(player));
  }

  /** Settles each run of the calendar once, also after a stop. The turn stands at the run's last moment. */
  atEnd(settle: (turn: Turn, run: Period) => void): void {
    atEnd(`activity/${this.type}`, daily, (turn, day) => {
      const run = scheduledIn(turn.period(this.rounds), this.type);
      if (run?.end === day.end) settle(turn, run);
    });
  }

  /** The same for each player, in the game or away, whether or not the player took part. */
  atEndForEach(settle: (player: Player, run: Period) => void): void {
    atEnd(`activity/${this.type}/players`, daily, (turn, day) => {
      for (const { code } of realPlayers(turn)) {
        const player = turn.player(code);
        const run = scheduledIn(roundOf(player, this.type), this.type);
        if (run?.end === day.end) settle(player, run);
      }
    });
  }
}

export const activity = (type: ActType) => new Activity(type);
