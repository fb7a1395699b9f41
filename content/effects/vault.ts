/** The vault opens for a draw: the seal turns and bursts, the leaves swing back, and the hoard spills out. */

import { GATE, leaf, seal } from '../art/artifacts/treasury/gate';
import { coins } from '../art/common/coins';
import { rays } from '../draw/glow';
import { place } from '../draw/shape';
import type { Clip, Key, Shade } from '../skeleton/clip';
import { growing, seenBetween } from '../skeleton/moments';
import { puppetOf, type Thing } from '../skeleton/puppet';
import type { Puppet } from '../skeleton/skeleton';
import { halo } from './halo';
import { burst, star } from './shapes';

const SHINE = '#ffd24a';
/**
 * In seconds: the leaves start to move at 0.6, stand open at 1.15, and the clip ends at 1.9. Times
 * below are mostly told from these, so moving one shifts whatever leans on it.
 */
const [UNLOCKED, OPEN, LENGTH] = [0.6, 1.15, 1.9];
const SPILLED = 15;

export function vaultGate(): Puppet {
  // Each leaf hangs on its outer edge.
  const hinged = place(-GATE.half, 0, leaf());
  const things: Record<string, Thing> = {
    left: { svg: place(0, 0, hinged, -1), x: -GATE.half },
    right: { svg: hinged, x: GATE.half },
    rays: { svg: rays(0, 0, 220, 16, SHINE, 0.22), add: true, detail: 0.4 },
    light: { svg: halo(0, 0, 130, SHINE, 0.55), add: true, detail: 0.3 },
    seal: { svg: seal() },
    flash: { svg: burst(150, SHINE), add: true, detail: 0.4 },
  };
  // Both leaves share this one array. That works because scaling goes about each bone's own
  // origin, the hinge; a shift or turn added here would send both the same way instead of
  // mirroring them.
  const swing: Key[] = [{ at: 0 }, { at: UNLOCKED }, { at: OPEN, scaleX: 0.12, scaleY: 1.06 }];
  const bones: Clip['bones'] = {
    left: swing,
    right: swing,
    seal: [
      { at: 0 },
      { at: 0.28, ease: 'in', turn: -120 },
      { at: UNLOCKED - 0.1, ease: 'out', turn: -270, scaleX: 1.12, scaleY: 1.12 },
      { at: UNLOCKED + 0.2, turn: -270, scaleX: 1.7, scaleY: 1.7 },
    ],
    flash: growing(UNLOCKED - 0.12, UNLOCKED + 0.3, 1.6),
    rays: growing(UNLOCKED, LENGTH, 2.2, { turn: -50 }),
    light: growing(OPEN, LENGTH, 2.6),
  };
  // The fades keep time with the movements above: the seal is gone at 0.8, just as its scale
  // reaches 1.7, and the flash has 0.48 to 0.9 in both. Change the two together.
  const shades: Record<string, Shade[]> = {
    seal: [
      { at: 0, alpha: 1 },
      { at: UNLOCKED - 0.05, alpha: 1 },
      { at: UNLOCKED + 0.2, alpha: 0 },
    ],
    flash: seenBetween(UNLOCKED - 0.12, UNLOCKED + 0.3),
    rays: seenBetween(UNLOCKED, LENGTH, 0.25),
    light: seenBetween(OPEN, LENGTH, 0.25),
  };
  const treasures = [place(-20, -20, coins.gold(), 0.4), star(24, SHINE), place(-20, -20, coins.gem(), 0.4)];
  for (let i = 0; i < SPILLED; i++) {
    const name = `treasure${i}`;
    // Steps of 2.4 radians, about 137.5 degrees, keep neighbours far apart. Starts run from 0.85
    // to 1.09, before the leaves stand fully open. For i = 7: 16.8 radians, 302 units out, from
    // 0.97 seconds.
    const [angle, far, start] = [i * 2.4, 200 + (i % 4) * 34, OPEN - 0.3 + (i % 5) * 0.06];
    things[name] = { svg: treasures[i % treasures.length]!, detail: 0.7 };
    bones[name] = growing(start, LENGTH, 1.2, { x: Math.cos(angle) * far, y: Math.sin(angle) * far, turn: 120 });
    shades[name] = seenBetween(start, LENGTH);
  }
  return puppetOf(things, { ani_open: { length: LENGTH, bones, shades } });
}
