import { call } from '../../engine/base/guard';
import { isObjValid } from '../utils/object';
import { reportDeadListener } from './deadListeners';
import { GameEvent } from './GameEvent';

// biome-ignore lint/suspicious/noExplicitAny: the payload's type is known to the two ends only
type Callback = (this: any, data: any) => unknown;

interface ListenerRecord {
  /** Null from the moment it was taken off, so that a running `emit` passes it over. */
  target: unknown;
  callback: Callback;
}

/** Tells listeners of data that changed. Each has an owner, and goes with it. */
export class EventEmitter {
  readonly listerners = new Map<string, ListenerRecord[]>();

  /** Registering twice means being called twice. */
  on(event: string, target: unknown, callback: Callback): ListenerRecord {
    const record = { target, callback };
    this.listerners.set(event, [...(this.listerners.get(event) ?? []), record]);
    return record;
  }

  off(event: string, target: unknown, callback: Callback): void {
    const record = this.listerners.get(event)?.find((one) => one.target === target && one.callback === callback);
    if (record) this.drop(event, (one) => one === record);
  }

  offTarget(target: unknown): void {
    for (const event of this.listerners.keys()) this.drop(event, (record) => record.target === target);
  }

  /** Calls those who were listening when it began and still are. */
  emit(event: string, data?: unknown): void {
    for (const record of this.listerners.get(event) ?? []) {
      const { target, callback } = record;
      if (!target) continue;
      // Red points change at any time, and their nodes are pooled with the listeners still on.
      if (event === GameEvent.Event_RED_TIP && !isObjValid(target)) reportDeadListener(target);
      else call(`event ${event}`, target, callback, [data]);
    }
  }

  clear(): void {
    for (const event of this.listerners.keys()) this.drop(event, () => true);
  }

  private drop(event: string, which: (record: ListenerRecord) => boolean): void {
    const kept: ListenerRecord[] = [];
    for (const record of this.listerners.get(event) ?? []) {
      if (which(record)) record.target = null;
      else kept.push(record);
    }
    if (kept.length) this.listerners.set(event, kept);
    else this.listerners.delete(event);
  }
}
