/*
 * Checks that a seed fixes the order of a shuffle, and that seeded and system luck give each value
 * its expected share over many draws.
 */
import { expect, it } from 'vitest';
import { Random, SystemRandom } from './random';

const DRAWS = 20_000;

it('comes out the same for the same seed only', () => {
  const first = (...seed: (string | number)[]) => new Random(...seed).shuffled([...'abcdefghijkl']).join('');
  expect(first('arena', 1, 23)).toBe(first('arena', 1, 23));
  // The parts of a seed are joined with a slash, so `arena/1/23` and `arena/12/3` differ although
  // their digits agree.
  expect(first('arena', 1, 23)).not.toBe(first('arena', 12, 3));
  expect([...first(5)].sort().join('')).toBe('abcdefghijkl');
});

const one = new Random(1);
const system = new SystemRandom();
const rows = [0, 1, 0, 3].map((weight, id) => ({ weight, id }));

it.each<[string, (index: number) => number, number[]]>([
  ['between', () => one.between(1, 4), [0, 0.25, 0.25, 0.25, 0.25]],
  ['weighted', () => one.weighted(rows).id, [0, 0.25, 0, 0.75, 0]],
  ['the luck of the system', () => system.below(5), [0.2, 0.2, 0.2, 0.2, 0.2]],
  ['the first draw of neighbouring seeds', (index) => new Random('rival', index).below(5), [0.2, 0.2, 0.2, 0.2, 0.2]],
])('spreads fairly: %s', (_name, draw, shares) => {
  const drawn = Array.from({ length: DRAWS }, (_, index) => draw(index));
  const found = shares.map((_, value) => drawn.filter((other) => other === value).length / DRAWS);
  // A precision of 1.6 allows half of 10 to the power of -1.6, about 0.0126, either way; a share
  // of 0 must be met exactly.
  expect(found).toEqual(shares.map((share) => (share === 0 ? 0 : expect.closeTo(share, 1.6))));
});
