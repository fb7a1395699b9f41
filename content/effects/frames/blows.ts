/** What a blow leaves at its target. Each drawing takes the time from 0 to 1. */
import { light, mix } from '../../draw/colour';
import { line, place } from '../../draw/shape';
import { clamp, crescent, glint, hotter, hump, many, out, polar, rough, shine, spikes, wave } from './strokes';

/**
 * Builds the SVG markup for one moment of a blow around the point 0,0, with y growing downward.
 * The functions take a colour and return a Drawing that keeps nothing between calls: what moves or
 * fades follows from the time alone. Layers are joined as text, so later ones are painted over
 * earlier ones. The crossed cuts reuse the slash and the impact by handing them a shifted, clamped
 * time.
 */
export type Drawing = (time: number) => string;

/** A bright star that bursts. */
export const impact =
  (colour: string): Drawing =>
  (time) => {
    const grown = out(time);
    // Full until 0.35, then a straight fall to nothing. The divisor is what remains after 0.35, so
    // both branches meet at 1 without a jump; at 0.675 half is left.
    const alpha = time < 0.35 ? 1 : (1 - time) / 0.65;
    return (
      shine(0, 0, 40 + 70 * grown, colour, alpha) +
      spikes(0, 0, 116 * grown + 8, 44 * (1 - time) + 4, 9, hotter(colour), alpha * 0.8, 0.2) +
      spikes(0, 0, 92 * grown + 10, 36 * (1 - time) + 3, 8, light(colour, 0.55), alpha, 0.5) +
      spikes(0, 0, 60 * grown + 16, 26 * (1 - time), 7, '#fff', clamp(1.3 - time * 2)) +
      wave(0, 20 + 92 * grown, 9 * (1 - time), colour, alpha) +
      many(14, 'impact', (_i, a, b) => {
        const angle = a * 6.28;
        const reach = (40 + 76 * b) * grown;
        const [x, y] = polar(reach, angle);
        // The inner end starts at 0.76 of the reach and comes to 0.96, so the streak shortens as
        // it flies.
        const [u, v] = polar(reach * (0.76 + 0.2 * time), angle);
        const d = `M${u.toFixed(1)},${v.toFixed(1)} L${x.toFixed(1)},${(y + time * time * 12).toFixed(1)}`;
        return line(d, light(colour, 0.6), 4 * (1 - time) + 0.6, alpha);
      })
    );
  };

/** One cut, `turn` in degrees. */
export const slash =
  (colour: string, turn: number): Drawing =>
  (time) => {
    // Radians, from -2.9 to 2.3. The head arrives at about 0.59 (1 / 1.7); the tail sets out at
    // about 0.29 (0.42 / 1.45) and arrives near 0.98, so the cut opens first and then closes
    // behind its head.
    const head = -2.9 + 5.2 * out(clamp(time * 1.7));
    const tail = -2.9 + 5.2 * clamp(time * 1.45 - 0.42);
    const alpha = time > 0.66 ? (1 - time) / 0.34 : 1;
    const drawing =
      crescent(114, 66, tail, head, colour, alpha * 0.35) +
      rough(
        crescent(110, 46, tail, head, mix(colour, '#ffffff', 0.25), alpha * 0.9) +
          crescent(108, 24, tail, head, '#ffffff', alpha),
        10 * time + 2,
      ) +
      many(9, 'slash', (_i, a, b, c) => {
        const [x, y] = polar(112 + 18 * b * time, tail + (head - tail) * a);
        return glint(x, y * 0.6, 5 + 8 * c, light(colour, 0.6), alpha * 0.9, a * 90);
      });
    return place(0, 0, drawing, 1, turn);
  };

/** Two cuts across and the blow between them. */
export const crossedCuts =
  (colour: string): Drawing =>
  (time) =>
    slash(colour, -38)(clamp(time * 1.5)) +
    slash(colour, 142)(clamp(time * 1.5 - 0.3)) +
    (time > 0.3 ? impact(colour)(clamp(time * 1.4 - 0.4)) : '');

/** Smoke with fire in it. */
export const explosion =
  (colour: string): Drawing =>
  (time) => {
    const grown = out(clamp(time / 0.5));
    const hot = 1 - clamp((time - 0.3) / 0.42);
    const smoke = hump(clamp((time - 0.16) / 0.84) ** 0.8);
    // Sines of the index place the puffs, so the layers and pictures share the same eleven and the
    // cloud does not flicker. Eleven steps of 0.571 make about 6.28, one full round.
    const puffs = Array.from({ length: 11 }, (_, i) => {
      const far = 0.55 + 0.45 * Math.abs(Math.sin(i * 1.7));
      return { angle: i * 0.571 + 0.3, far, radius: 34 + 14 * Math.abs(Math.cos(i * 2.1)) };
    });
    const cloud = (size: number, fill: string, alpha: number, rise = 0) => {
      if (alpha < 0.02) return '';
      const balls = puffs.map(({ angle, far, radius }) => {
        const [x, y] = polar(72 * far * grown * size, angle);
        const r = radius * (0.35 + 0.75 * grown) * size;
        return `M${(x - r).toFixed(1)},${(y + 8 - rise).toFixed(1)} a${r.toFixed(1)},${r.toFixed(1)} 0 1 1 ${(2 * r).toFixed(1)},0 a${r.toFixed(1)},${r.toFixed(1)} 0 1 1 ${(-2 * r).toFixed(1)},0 Z`;
      });
      // All balls go into one path, so the opacity applies to their union; separate circles would
      // show darker patches where they overlap.
      return `<path d="${balls.join(' ')}" fill="${fill}" opacity="${alpha.toFixed(2)}"/>`;
    };
    return (
      rough(
        cloud(1.02, '#3a2a2e', smoke * 0.86, 34 * time) + cloud(0.84, '#6a4a44', smoke * 0.8, 40 * time),
        24,
        0.03,
        6,
      ) +
      (hot > 0.01
        ? rough(
            cloud(0.62 + 0.36 * hot, mix(colour, '#c8260a', 0.5), clamp(hot * 2)) +
              cloud(0.4 + 0.36 * hot, colour, clamp(hot * 2)) +
              cloud(0.14 + 0.4 * hot, '#ffc03a', clamp(hot * 1.6)) +
              cloud(0.32 * hot, '#fffbe0', hot),
            20,
            0.034,
            2,
          )
        : '') +
      (time < 0.3
        ? shine(0, 0, 118 * out(time / 0.3), '#ffd98a', 1 - time / 0.3) +
          spikes(0, 0, 118 * out(clamp(time / 0.22)), 30, 10, '#fff4c8', 1 - time / 0.3, 0.3)
        : '') +
      many(13, 'explosion', (_i, a, b, c) => {
        const [x, y] = polar((44 + 74 * b) * out(time), a * 6.28);
        const radius = (3 + 5 * c) * (1 - time);
        return shine(x, y + 46 * time * time, radius * 2, c > 0.5 ? '#ffc85a' : '#ff7a3a', 1 - time * time);
      })
    );
  };
