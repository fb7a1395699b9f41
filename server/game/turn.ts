import type { Draft, MessageClass } from '../../protocol/codec';
import type { Work } from '../state/work';
import { Player } from './player';
import type { Random } from './random';
import type { Clock } from './time/clock';
import { type Cycle, daily, type Period } from './time/periods';
import type { Audience } from './turns';

export interface Push {
  /** Player codes; everybody in the game when absent. */
  to: readonly string[] | undefined;
  proto: number;
  data: Uint8Array;
}

/** What a result rests on: it holds while these documents stay as they are, until this time. */
export interface Grounds {
  reads: Set<string>;
  until: number;
}

/** One step of the game: what a request or a job reads, changes and tells the players, all or nothing. */
export class Turn {
  readonly now: number;
  /** The same as `now`, unless the turn settles a period that ended earlier. */
  readonly present: number;
  /** Where days turn, in hours east of Greenwich. */
  readonly zone: number;
  /** When the server opened. */
  readonly opened: number;
  readonly random: Random;
  /** The server runs for developers. */
  readonly development: boolean;
  readonly pushes: Push[] = [];
  readonly pushesAfterReply: Push[] = [];
  private readonly work: Work;
  private readonly audience: Audience;
  private codes: readonly string[] | undefined;
  private readonly players = new Map<string, Player>();
  private grounds: Grounds | undefined;
  private isReading = false;

  constructor(work: Work, clock: Clock, random: Random, audience: Audience, time?: number) {
    this.work = work;
    this.present = clock.now;
    this.now = time ?? this.present;
    this.zone = clock.zone;
    this.opened = clock.opened;
    this.random = random;
    this.audience = audience;
    this.development = audience.development;
  }

  /** The codes of the players in the game. */
  get online(): readonly string[] {
    return (this.codes ??= this.audience.online());
  }

  player(code: string): Player {
    let player = this.players.get(code);
    if (!player) this.players.set(code, (player = new Player(this, code)));
    return player;
  }

  /** A document that belongs to no single player. With a cycle it is made anew in each period. */
  doc<T extends object>(name: string, fresh: () => T, cycle?: Cycle): T {
    return this.docAt(`world/${name}`, fresh, cycle);
  }

  /** The same, if there is one; not for those with a cycle. */
  find<T extends object>(name: string): T | undefined {
    return this.findAt(`world/${name}`);
  }

  /** The period of a cycle that runs now. */
  period(cycle: Cycle): Period {
    const period = cycle(this.now, this);
    this.reached(period.end);
    return period;
  }

  /** Whether a time has come. A red point or another watch that asks so looks again when it does. */
  reached(time: number): boolean {
    if (this.grounds && this.now < time) this.grounds.until = Math.min(this.grounds.until, time);
    return this.now >= time;
  }

  /** Tells players something of their own accord; it leaves before the reply. */
  push<T>(to: readonly string[] | undefined, type: MessageClass<T>, message: Draft<T>): void {
    this.pushes.push({ to, proto: type.proto, data: type.encode(message) });
  }

  pushAfterReply<T>(to: readonly string[] | undefined, type: MessageClass<T>, message: Draft<T>): void {
    this.pushesAfterReply.push({ to, proto: type.proto, data: type.encode(message) });
  }

  /** Does something and tells what it rested on, which an outer call does not learn. Nothing holds past midnight. */
  groundsOf(act: () => void): Grounds {
    const outer = this.grounds;
    const grounds = { reads: new Set<string>(), until: daily(this.now, this).end };
    this.grounds = grounds;
    try {
      act();
    } finally {
      this.grounds = outer;
    }
    return grounds;
  }

  /**
   * Works something out from frozen documents, which spares copying them and looking for changes. What it returns of
   * them must not be changed. If it does change one on its way, that throws, and it is done again with copies.
   */
  reading<T>(reckon: () => T): T {
    if (this.isReading) return reckon();
    this.isReading = true;
    try {
      return reckon();
    } catch (error) {
      if (!(error instanceof TypeError)) throw error;
    } finally {
      this.isReading = false;
    }
    return reckon();
  }

  /** Saves a document that nobody watches. */
  keep(key: string, value: object): void {
    this.work.keep(key, value);
  }

  /** By the whole key; features use `doc` and `find`, here and of a player. */
  docAt<T extends object>(key: string, fresh: () => T, cycle?: Cycle): T {
    const found = this.findAt<T>(key);
    if (!cycle) return found ?? this.work.put(key, fresh());
    const { start } = this.period(cycle);
    const stamp = `periods/${key}`;
    const made = this.work.view<{ start: number }>(stamp);
    if (found && made && made.start >= start) return found;
    this.work.put(stamp, { start });
    return this.work.put(key, fresh());
  }

  /** The document as it is saved or changed so far, only to look at; it does not count among the grounds. */
  shared(key: string): object | undefined {
    return this.work.view(key);
  }

  /** One row of a list in a document: to change in place without a copy of the others. */
  rowAt<T extends object>(key: string, list: string, index: number): T {
    this.grounds?.reads.add(key);
    return this.isReading
      ? this.work.view<Record<string, T[]>>(key)![list]![index]!
      : this.work.findRow(key, list, index);
  }

  findAt<T extends object>(key: string): T | undefined {
    this.grounds?.reads.add(key);
    return this.isReading ? this.work.view(key) : this.work.find(key);
  }
}
