/** Eyes, in head space. */
import { dark, light } from '../../colour';
import { clipped, gradient } from '../../paint';
import { ellipse, line, path, rect } from '../../shape';
import type { Look } from '../look';
import { INK } from '../materials';

/** Width, height, and how flat the upper lid is. */
const eyeKinds: Readonly<Record<string, { w: number; h: number; lid: number }>> = {
  round: { w: 1, h: 27, lid: 0 },
  sharp: { w: 1, h: 22, lid: 5 },
  big: { w: 1.12, h: 31, lid: 0 },
  narrow: { w: 1.05, h: 14, lid: 4 },
  sly: { w: 1.08, h: 17, lid: 7 },
  glow: { w: 1, h: 19, lid: 7 },
};
/**
 * An explicit kind wins; otherwise women get round eyes and men sharp ones.
 */
const kindOf = (hero: Look) => hero.eye ?? (hero.female ? 'round' : 'sharp');

/** The far eye is the smaller one. */
const FAR = { x: 185, y: 220, size: 0.82 };
/**
 * The middles of the two eyes lie 78 apart. Size scales the width, while the height comes from the
 * kind and is equal for both.
 */
const NEAR = { x: 263, y: 221, size: 1.08 };

/**
 * An unknown kind is drawn as round. White, iris, shine, lid and lashes are stacked in that order.
 */
function openEye(hero: Look, x: number, y: number, size: number): string {
  const { w, h: ry, lid: flat } = eyeKinds[kindOf(hero)] ?? eyeKinds.round!;
  // Half the width: a round near eye gets 20.5, a round far one 15.6 at most.
  const rx = 19 * size * w;
  const colour = hero.eyes;
  // Starts at the left corner and runs clockwise over the top. The flat value lowers the curve at
  // that corner only, which gives the slanted look.
  const shape =
    `M${x - rx},${y + 2} C${x - rx},${y - ry + flat} ${x - rx * 0.4},${y - ry} ${x + 2},${y - ry} ` +
    `C${x + rx * 0.9},${y - ry} ${x + rx},${y - ry * 0.35} ${x + rx},${y + 3} ` +
    `C${x + rx},${y + ry * 0.75} ${x + rx * 0.5},${y + ry} ${x},${y + ry} ` +
    `C${x - rx * 0.6},${y + ry} ${x - rx},${y + ry * 0.7} ${x - rx},${y + 2} Z`;
  // Follows the upper half of the outline about 1 higher and a little wider, so the ink covers the
  // edge of the white.
  const lid = line(
    `M${x - rx - 3},${y + 1 - flat / 2} C${x - rx},${y - ry + flat} ${x - rx * 0.4},${y - ry - 1} ${x + 2},${y - ry - 1} ` +
      `C${x + rx * 0.9},${y - ry - 1} ${x + rx + 1},${y - ry * 0.5} ${x + rx + 2},${y - 2}`,
    INK,
    6.5,
  );
  // Glowing eyes have no white and no iris, so they leave before those are made.
  if (kindOf(hero) === 'glow')
    return path(shape, { fill: colour }) + ellipse(x, y, rx * 0.6, ry * 0.6, { fill: '#fff', alpha: 0.85 }) + lid;
  // Kept at 19 or more so that low eyes do not get a tiny iris: a narrow eye is only 14 high, and
  // the clip cuts off what sticks out.
  const iris = Math.max(ry, 19);
  const face = gradient([
    [0, dark(colour, 0.55)],
    [0.5, colour],
    [1, light(colour, 0.45)],
  ]);
  // Shadow, iris and pupil are clipped to the outline. The white shine, the lid and the lashes
  // stay outside the clip because they may cross it.
  return (
    path(shape, { fill: '#fff' }) +
    clipped(
      shape,
      rect(x - 40, y - ry - 14, 80, 26, { fill: '#8d7f9c', alpha: 0.45 }) +
        ellipse(x - 1, y + 1, rx * 0.78, iris * 0.92, { fill: face, stroke: dark(colour, 0.7), width: 2.5 }) +
        ellipse(x - 1, y, rx * 0.36, iris * 0.45, { fill: dark(colour, 0.88) }) +
        ellipse(x, y + ry * 0.55, rx * 0.5, ry * 0.25, { fill: light(colour, 0.7), alpha: 0.75 }),
    ) +
    ellipse(x - rx * 0.32, y - ry * 0.38, 5.6 * size, Math.min(6.6, ry * 0.3), { fill: '#fff' }) +
    lid +
    (hero.female ? line(`M${x + rx},${y - 8} l9,-7 M${x + rx + 1},${y - 2} l9,-2`, INK, 3.5) : '')
  );
}

const shutEye = (x: number, y: number, size: number) =>
  line(`M${x - 19 * size},${y + 2} Q${x},${y + 14} ${x + 20 * size},${y + 1}`, INK, 6.5);

/**
 * A turn of 20 takes the far eye from 0.82 to 0.70. Shut eyes keep the full size.
 */
export function eyes(hero: Look, shut: boolean): string {
  // The more the face turns away, the smaller is the far eye.
  const far = shut ? FAR.size : FAR.size - (hero.turn ?? 0) * 0.006;
  // Eyes of the kind closed are drawn shut at all times, so openEye never meets that kind.
  if (shut || hero.eye === 'closed') return shutEye(FAR.x, FAR.y, far) + shutEye(NEAR.x, NEAR.y, NEAR.size);
  return openEye(hero, FAR.x, FAR.y, far) + openEye(hero, NEAR.x, NEAR.y, NEAR.size);
}

/** Eyelids over the open eyes, for blinking. */
export function lids(hero: Look): string {
  // Only patch, jaw and veil leave an eye to blink; any other mask means no lids.
  const covered = hero.mask && !['patch', 'jaw', 'veil'].includes(hero.mask);
  if (covered || hero.eye === 'closed') return '';
  const { w, h } = eyeKinds[kindOf(hero)] ?? eyeKinds.round!;
  return [FAR, NEAR]
    .map(({ x, size }) => {
      // The lid is centred on the eye moved left by the turn: a turn of 10 puts the near one at x
      // 253. It is skin-coloured and slightly larger than the eye, 23.6 against 20.5 in half width
      // for a round near one, so no white shows around it.
      const middle = x - (hero.turn ?? 0);
      const rx = 20 * size * w + 2;
      return (
        ellipse(middle, 220, rx, h + 3, { fill: hero.skin }) +
        line(`M${middle - rx},222 q${rx},14 ${rx * 2},0`, INK, 6.5)
      );
    })
    .join('');
}
