import { GameEvent } from '../core/events/GameEvent';
import { SystemEvents } from '../core/events/SystemEvents';
import { SECOND } from '../core/utils/durations';
import { timers } from '../engine/time/timers';

/** The server's midnight falls on a quarter of an hour, whatever its time zone, and so do the hours of all events. */
const QUARTER = 900 * SECOND;
/** By so much the two clocks may differ without harm. */
const SLACK = 2 * SECOND;

const nextQuarter = (time: number) => (Math.floor(time / QUARTER) + 1) * QUARTER + SLACK;

/** Tells whoever shows the server's answers when these may no longer hold; `live` listens. */
export class Freshness {
  private readonly clock: { getServerTime(): number };
  private last = 0;
  private due = 0;

  constructor(clock: { getServerTime(): number }) {
    this.clock = clock;
  }

  start(): void {
    this.last = this.clock.getServerTime();
    this.due = nextQuarter(this.last);
    timers.loop(SECOND, this, this.look);
  }
  end(): void {
    timers.clearAll(this);
  }

  /** The game has stood still, or the time of something new has come. */
  private look(): void {
    const now = this.clock.getServerTime();
    const isOutdated = Math.abs(now - this.last) > SECOND + SLACK || now >= this.due;
    this.last = now;
    if (!isOutdated) return;
    this.due = nextQuarter(now);
    SystemEvents.event(GameEvent.OUTDATED);
  }
}
