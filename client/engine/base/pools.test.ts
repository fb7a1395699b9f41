/*
 * Checks that pools reuse objects, park each one once and drop destroyed ones. The bullet notes
 * its own state while being cleaned up, which shows the order of the steps inside `give`.
 */
import { expect, test } from 'vitest';
import { Node } from '../nodes/node';
import { pools } from './pools';

class Bullet extends Node {
  inPool?: boolean;
  power = 0;
  recovered: unknown[] = [];
  initObj(power: number): void {
    this.power = power;
  }
  onRecover(): void {
    this.recovered.push(this.inPool);
    // Giving itself back from its own cleaning must be ignored, or this would call itself without
    // end.
    pools.give(this);
  }
}

test('an object comes back from its pool filled anew, and lies in it once', () => {
  const bullet = pools.take(Bullet, 5);
  expect(bullet).toMatchObject({ power: 5 });
  pools.give(bullet);
  pools.give(bullet);
  // It is cleaned up before it counts as parked.
  expect(bullet).toMatchObject({ recovered: [undefined], inPool: true });
  expect(pools.parked(Bullet)).toEqual([bullet]);
  expect(pools.take(Bullet, 7)).toBe(bullet);
  expect(bullet).toMatchObject({ power: 7, inPool: false });
  expect(pools.take(Bullet)).not.toBe(bullet);
});

test('a destroyed object never comes out', () => {
  const make = () => new Bullet();
  const [a, b] = [pools.takeNamed('arrow', make), pools.takeNamed('arrow', make)];
  pools.give(a, 'arrow');
  pools.give(b, 'arrow');
  // b was parked last and would come out first, so taking one has to discard it before reaching a.
  b.destroy();
  expect(pools.parked('arrow')).toEqual([a]);
  expect(pools.takeNamed('arrow', make)).toBe(a);
  expect(pools.count()).toBe(0);
});
