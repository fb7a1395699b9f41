/*
 * Runs 3000 random steps of taking and giving on one page, checks each new spot against those
 * still standing, and at last gives everything back.
 */
import { expect, test } from 'vitest';
import { Shelves } from './shelves';

test('pictures never overlap, and all the room comes back', () => {
  const size = 256;
  const shelves = new Shelves(size);
  const standing: { x: number; y: number; width: number; height: number }[] = [];
  let seed = 7;
  // A fixed seed makes each run repeat the same steps; the first draw is 7 * 16807 = 117649.
  const random = (below: number) => (seed = (seed * 16807) % 2147483647) % below;
  for (let step = 0; step < 3000; step++) {
    const [width, height] = [8 + random(80), 10 + random(30)];
    const spot = random(3) > 0 ? shelves.take(width, height) : null;
    if (spot) {
      expect(spot.x + width <= size && spot.y + height <= size).toBe(true);
      const clash = standing.find(
        (one) =>
          spot.x < one.x + one.width &&
          one.x < spot.x + width &&
          spot.y < one.y + one.height &&
          one.y < spot.y + height,
      );
      expect(clash).toBeUndefined();
      standing.push({ ...spot, width, height });
    } else if (standing.length > 0) {
      // Also reached when `take` finds no room, so a full page empties again.
      const [gone] = standing.splice(random(standing.length), 1);
      shelves.give(gone!, gone!.width);
    }
  }
  for (const one of standing) shelves.give(one, one.width);
  // Succeeds only if all shelves have joined into a single empty one.
  expect(shelves.take(size, size)).toEqual({ x: 0, y: 0 });
});
