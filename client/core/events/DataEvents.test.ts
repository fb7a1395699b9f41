/*
 * Runs the shared DataEvents emitter with real registrations and checks the order and number of
 * calls. Two tests change the listener list, during an emit or between two; the last follows a
 * destroyed red-point owner through to the record kept in storage.
 */
import { expect, test, vi } from 'vitest';
import { onFault } from '../../engine/base/guard';
import { storage } from '../../engine/loading/storage';
import { DataEvents } from './DataEvents';
import { GameEvent } from './GameEvent';

test('a listener that is added, taken off or faulty while an event is raised', () => {
  const heard: string[] = [];
  const faults: unknown[] = [];
  onFault((place, owner) => faults.push([place, owner]));
  const owner = { name: 'owner' };
  const later = () => heard.push('later');
  const gone = () => heard.push('gone');
  DataEvents.on('gold', owner, () => {
    heard.push('first');
    // `on` stores a new array while the running emit walks the old one, so `later` waits a round.
    // `off` empties the record's target, so `gone` is passed over at once.
    DataEvents.on('gold', owner, later);
    DataEvents.off('gold', owner, gone);
    throw new Error('broken view');
  });
  DataEvents.on('gold', owner, gone);
  DataEvents.on('gold', owner, (data) => heard.push(data));
  DataEvents.emit('gold', 'last');
  expect(heard).toEqual(['first', 'last']);
  expect(faults).toEqual([['event gold', owner]]);
  DataEvents.emit('gold', 'last');
  // This round registers `later` a second time, again too late to be heard in it.
  expect(heard).toEqual(['first', 'last', 'first', 'last', 'later']);
  DataEvents.offTarget(owner);
  DataEvents.emit('gold');
  expect(heard).toHaveLength(5);
});

test('registered twice, called twice, and taken off one by one', () => {
  const call = vi.fn();
  DataEvents.on('vip', call, call);
  DataEvents.on('vip', call, call);
  DataEvents.emit('vip');
  // Only the first matching record goes: two calls before, one after.
  DataEvents.off('vip', call, call);
  DataEvents.emit('vip');
  expect(call).toHaveBeenCalledTimes(3);
});

test('a destroyed view that still listens to red points is skipped and logged once on a device', () => {
  class LostLayer {
    $_GID = 1;
    destroyed = true;
  }
  const error = vi.spyOn(console, 'error').mockReturnValue();
  const dead = vi.fn();
  const live = vi.fn();
  DataEvents.on(GameEvent.Event_RED_TIP, new LostLayer(), dead);
  DataEvents.on(GameEvent.Event_RED_TIP, live, live);
  DataEvents.emit(GameEvent.Event_RED_TIP);
  DataEvents.emit(GameEvent.Event_RED_TIP);
  expect([dead, live, error].map((call) => call.mock.calls.length)).toEqual([0, 2, 1]);
  // The class name is stored, which keeps later sessions on this device quiet too.
  expect(JSON.parse(storage.get('orln-temp')!)).toEqual({ invalidObj: { LostLayer: true } });
  error.mockRestore();
});
