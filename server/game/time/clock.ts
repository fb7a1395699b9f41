import { Snapshot } from '../../state/snapshot';
import type { Store } from '../../state/store';

export interface ClockOptions {
  /** The time of the machine. */
  now?: () => number;
  /** Where days turn, in hours east of Greenwich. Without one: as before, and at first as on this machine. */
  zone?: number;
}

interface Setting {
  opened: number;
  zone: number;
  /** How far the clock was moved on. */
  ahead: number;
}

const KEY = 'clock';

/** The time of the game. Its setting outlasts a stop, or days would come twice. */
export class Clock {
  private readonly store: Store;
  private readonly machine: () => number;
  private readonly setting: Setting;

  constructor(store: Store, { now = Date.now, zone }: ClockOptions) {
    this.store = store;
    this.machine = now;
    const saved = store.read(KEY)?.value;
    this.setting = { opened: now(), zone: -new Date().getTimezoneOffset() / 60, ahead: 0, ...saved };
    this.setting.zone = zone ?? this.setting.zone;
    this.save();
  }

  get now(): number {
    return this.machine() + this.setting.ahead;
  }

  get zone(): number {
    return this.setting.zone;
  }

  /** When the server started for the first time. */
  get opened(): number {
    return this.setting.opened;
  }

  pass(span: number): void {
    if (!Number.isSafeInteger(span) || span < 0) throw new RangeError(`The clock cannot be moved on by ${span} ms`);
    this.setting.ahead += span;
    this.save();
  }

  private save(): void {
    this.store.write(new Map([[KEY, Snapshot.of(JSON.stringify(this.setting))]]));
  }
}
