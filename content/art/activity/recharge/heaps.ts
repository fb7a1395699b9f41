/** Diamonds in growing heaps, from a single one to a hoard. All stand on 0,0 and keep within 160 × 110. */
import { glow, rays } from '../../../draw/glow';
import { disc, edge, ellipse, line, place } from '../../../draw/shape';
import { BRONZE, curl, dragonHead, GOLD, gem, gilt, mirrored, solid, tassel } from '../../artifacts/parts';
import { coins } from '../../common/coins';
import { chest } from '../../kit/chest';

/**
 * The glow behind the heaps, the same blue at each step; heap() varies only its size and strength.
 */
const SHINE = '#7ad0ff';

/** Things of 100 × 100 in rows that narrow upward. */
export function pile(thing: () => string, rows: readonly number[], size: number, flat = 1): string {
  // Row 0 is the bottom one. The narrowing comes from the caller's counts; nothing here enforces
  // it.
  const drawn = rows.map((count, row) =>
    Array.from({ length: count }, (_, index) => {
      // Centres the row on 0 with pieces overlapping by a third: 3 of size 40 stand at -26.4, 0
      // and 26.4.
      const x = (index - (count - 1) / 2) * size * 0.66;
      // A tilt from -25 to 24 that looks random but is the same on each run: in row 0 the first
      // three get -25, 12 and -1.
      const turn = ((index * 37 + row * 53) % 50) - 25;
      // The inner place puts the middle of the 100 × 100 drawing on the origin, so a piece turns
      // about its own centre. A flat below 1 squashes both the piece and the height of the rows.
      return place(
        x,
        -size * flat * (0.36 + row * 0.42),
        place(-50, -50, thing()),
        size / 100,
        turn,
        (flat * size) / 100,
      );
    }).join(''),
  );
  // Upper rows are painted first, so that lower ones stand in front.
  return drawn.reverse().join('');
}

/**
 * Passes coins.gem uncalled; pile calls it once for each gem.
 */
const gems = (rows: readonly number[], size: number, x = 0, y = 0) => place(x, y, pile(coins.gem, rows, size));

/**
 * The gems come first, so the cloth hides their lower parts and they seem to stick out of the
 * neck.
 */
const pouch = () =>
  gems([2, 1], 34, 0, -60) +
  solid('M-26,-66 Q0,-58 26,-66 L18,-52 Q52,-30 38,-6 Q0,4 -38,-6 Q-52,-30 -18,-52 Z', '#c8322e', {
    inside: line(disc(0, -25, 14), GOLD, 2.5) + curl(0, -25, 0.8, GOLD),
  }) +
  edge('M-20,-51 Q0,-45 20,-51', 5) +
  place(18, -50, tassel(0, 0, 30, -24), 0.7);

const bowl = () =>
  gems([4, 3, 2], 34, 0, -40) +
  gilt('M-26,0 L-18,-12 H18 L26,0 Z') +
  gilt('M-56,-46 H56 Q52,-10 0,-10 Q-52,-10 -56,-46 Z') +
  gem(0, -29, 7, '#d63c2e');

/**
 * Here the gems are painted after the chest, as they lie on top of it; one scale enlarges both.
 */
const coffer = (colour: string, scale: number) =>
  place(0, 0, place(-50, -95, chest('open', colour)) + gems([4, 3], 26, 0, -44), scale);

const cauldron = () =>
  gems([4, 3, 2], 32, 0, -54) +
  mirrored(edge('M44,-58 V-76 H58 V-50', 6) + solid('M20,-22 H42 L40,0 H30 Z', BRONZE)) +
  solid('M-52,-60 H52 Q58,-14 0,-14 Q-58,-14 -52,-60 Z', BRONZE, {
    inside: [-30, 30].map((x) => curl(x, -38, 0.9, GOLD)).join(''),
  }) +
  edge('M-55,-60 H55', 6) +
  gem(0, -36, 8, '#d63c2e');

/**
 * Ordered from small to large; the index is the step that heap() takes.
 */
const HEAPS = [
  () => gems([1], 62, 0, -8),
  () => gems([2, 1], 50),
  () => gems([4, 3, 2], 42),
  () => pouch() + gems([1], 30, -44) + gems([2], 26, 44),
  () => bowl() + mirrored(gems([2], 24, 44)),
  () => coffer('#3a6ac0', 1.05) + mirrored(gems([1], 28, 48)),
  () => coffer('#8a3ac0', 1.12) + mirrored(gems([2, 1], 32, 50)),
  () => cauldron() + mirrored(gems([2, 1], 26, 58)),
  () =>
    mirrored(edge('M40,-20 Q64,-44 42,-66', 14) + place(40, -66, dragonHead(GOLD), 0.72, -14)) +
    gems([7, 6, 5, 4, 3], 30) +
    gems([1], 52, 0, -54),
];

/**
 * Nine at present; window.ts makes one picture for each, so a new heap adds a picture by itself.
 */
export const HEAP_COUNT = HEAPS.length;

/**
 * Takes steps from 0 to HEAP_COUNT - 1; beyond that the lookup is undefined and the call throws.
 * Rays begin at step 5 with alpha 0.25 and reach 0.34 at step 8.
 */
export const heap = (step: number) =>
  (step > 4 ? rays(0, -48, 62, 12, '#ffffff', 0.1 + step * 0.03) : '') +
  glow(0, -44, 46 + step * 4, SHINE, 0.6 + step * 0.04, 44 + step * 2) +
  ellipse(0, -2, 30 + step * 5, 6, { fill: '#0c1c44', alpha: 0.35 }) +
  HEAPS[step]!();
