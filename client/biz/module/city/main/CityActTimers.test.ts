/*
 * Checks that ends on the server's clock turn into whole seconds left, and that a button whose
 * offers are over is hidden and its row closed up.
 */
import { expect, test, vi } from 'vitest';
import { GameData } from '../../../../core/state/GameData';
import { CityActTimers } from './CityActTimers';

const NOW = 1_700_000_000_000;
const ends = (...seconds: readonly number[]) => seconds.map((second) => ({ endtime: NOW + second * 1000 }));

// With ends 90 and 3600 seconds ahead the later one counts; -5 is raised to 0.
test.each([
  ['none', [], 0],
  ['the last of several counts', ends(90, 3600), 3600],
  ['over already', ends(-5), 0],
])('time left of offers: %s', (_case, offers, seconds) => {
  GameData.webManager = { getServerTime: () => NOW } as never;
  const city = { btn_yclb: { visible: true }, placeTopButtons: vi.fn() };
  CityActTimers.FlushYCLB(offers, city as never);
  expect(CityActTimers.YCLBTime).toBe(seconds);
  expect([city.btn_yclb.visible, city.placeTopButtons.mock.calls.length]).toEqual(seconds > 0 ? [true, 0] : [false, 1]);
});

test('the time until the next reward for sharing comes in milliseconds', () => {
  CityActTimers.FlushZXFX({ nextdrawtime: 90_500 });
  // 90,500 milliseconds are 90.5 seconds, rounded down.
  expect(CityActTimers.onLineTime).toBe(90);
});
