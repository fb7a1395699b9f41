/*
 * Checks the path of a log line from the console through the level filter to the host, and from a
 * quick game's host on to the cloud in batches. The console, the table of original outputs, the
 * globals and the timers are shared by the whole process, so each test's changes to them are
 * undone after it.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { GameConfig } from '../config/GameConfig';
import { ServiceHub } from '../hub/ServiceHub';
import { MiniGameNative } from '../native/MiniGameNative';
import type { NativeHost } from '../native/NativeHost';
import { hostHandler } from './hostHandler';
import { Logger } from './Logger';
import { LogLevel } from './LogLevel';

const outputs = { ...console };
const printed = vi.fn();
/**
 * A copy, since the hooks overwrite the entries of the table itself.
 */
const original = { ...Logger.ORI_LOG_FUNC };

beforeEach(() => {
  printed.mockClear();
  for (const level of Object.values(LogLevel)) {
    // Logger reads this table when a level is set, so the entries must be replaced before a test
    // builds its logger.
    Logger.ORI_LOG_FUNC[level] = (...line) => printed(level, ...line);
  }
});
afterEach(() => {
  Object.assign(console, outputs);
  Object.assign(Logger.ORI_LOG_FUNC, original);
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

test('lines below the level are silent', () => {
  const logger = new Logger(LogLevel.Trace);
  // Debug ranks 0 and Trace 2 in the list of levels, so this line goes to the empty function.
  console.debug('a');
  console.trace('b');
  logger.logLevel = LogLevel.Error;
  console.warn('c');
  console.error('d');
  logger.oriLog(LogLevel.Debug, 'e');
  expect(printed.mock.calls).toEqual([
    ['trace', 'b'],
    ['error', 'd'],
    ['debug', 'e'],
  ]);
  expect([logger.willLog(LogLevel.Warn), logger.willLog(LogLevel.Error)]).toEqual([false, true]);
});

test('lines go to the host under their tag', () => {
  const log = vi.fn();
  ServiceHub.native = { log } as unknown as NativeHost;
  new Logger(LogLevel.Trace, hostHandler);
  const order = { _flag: 'pay-order-result', id: 1 };
  // A line of one argument has no tag, so the host gets nothing for it.
  console.warn('x');
  console.warn('[view]', 'x');
  console.info('[pay]', order);
  // With more than one value after the tag, each becomes text: 3 arrives as '3'.
  console.info('[sdk]', 'a', 3);
  console.debug('[sdk]', 'a');
  expect(log.mock.calls).toEqual([
    ['[view]', 'x', 'warn'],
    ['pay-order-result', { id: 1 }, 'info'],
    ['[sdk]', ['a', '3'], 'info'],
  ]);
  expect([printed.mock.calls.length, '_flag' in order]).toEqual([0, false]);
});

test('a quick game sends its log in batches, and at once to its developers', () => {
  // Before the first record, so that the tracker's ten-second timer is a fake one.
  vi.useFakeTimers();
  // It must give a promise, since the tracker chains a catch to it.
  const fetch = vi.fn().mockResolvedValue(null);
  vi.stubGlobal('fetch', fetch);
  GameConfig.logStore = { endpoint: 'http://log', project: 'p', store: 's' };
  const native = new MiniGameNative();
  native.init('', {}, { call: '', callWithBack: '' }, () => {});
  const info = (times: number) => {
    for (let i = 0; i < times; i++) native.log('flag', { i }, LogLevel.Info);
  };
  const sizes = () => fetch.mock.calls.map(([, { body }]) => JSON.parse(body).records.length);
  info(9);
  // A warning is printed but not queued, so the first batch holds 9 records and not 10.
  native.log('flag', 'not shipped', LogLevel.Warn);
  vi.advanceTimersByTime(9999);
  expect(sizes()).toEqual([]);
  vi.advanceTimersByTime(1);
  info(10);
  // From here on a record is sent at once, as a batch of 1.
  GameConfig.release = 'dev';
  info(1);
  expect(sizes()).toEqual([9, 10, 1]);
  // Nobody has logged in, so the absent uid is written as the text 'undefined'.
  expect(JSON.parse(fetch.mock.lastCall![1].body)).toMatchObject({
    topic: 'client-log',
    records: [{ uid: 'undefined', flag: 'flag', level: 'INFO', detail: '{"i":0}' }],
  });
});
