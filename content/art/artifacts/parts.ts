/** What artifacts are made of. Each is drawn about 0,0 and reaches at most 100 to each side. */
import { dark, light } from '../../draw/colour';
import { radial } from '../../draw/paint';
import { type BlobStyle, blob, circle, ellipse, line, lock, place } from '../../draw/shape';

/**
 * What each table holds for an artifact: callers take the drawing and place and scale it
 * themselves.
 */
export interface ArtifactLook {
  /** Of the light around it. */
  colour: string;
  /**
   * Yields the drawing about 0,0, without the light, so a caller can scale it freely: at 0.2 and
   * moved to 20,20 it fills an icon of 40.
   */
  draw(): string;
}

export const GOLD = '#f0b93c';
export const STEEL = '#cfe2f0';
export const BRONZE = '#4fa58c';
export const JADE = '#4fd0a0';
export const RED = '#d63c2e';
export const BLUE = '#3a9cf0';

/**
 * The style is spread last, so a caller replaces only what it names: with rim 3 the top of 0.4
 * stays.
 */
export const solid = (paths: string | readonly string[], colour: string, style: BlobStyle = {}) =>
  blob(paths, colour, { rim: 4.5, top: 0.4, ...style });
export const gilt = (paths: string | readonly string[], style: BlobStyle = {}) => solid(paths, GOLD, style);

/** The right half, and the left one like it. */
export const mirrored = (half: string) => half + place(0, 0, half, -1);
/** A long thing lies across the square, where it has more room. */
export const slanted = (upright: string, scale = 1, turn = 40) => place(0, 0, upright, scale, turn);

/**
 * The pale centre of the shading and the white spot both lie up and to the left, so the light
 * comes from one side. The outline thins with the radius: at r 3 it is 1, and from r 7.2 on it
 * stays 2.4. Without that, small pearls would be mostly outline.
 */
export const pearl = (x: number, y: number, r: number, colour: string) =>
  circle(x, y, r, {
    fill: radial(
      [
        [0, light(colour, 0.8)],
        [0.45, colour],
        [1, dark(colour, 0.5)],
      ],
      0.36,
      0.3,
      0.75,
    ),
    stroke: dark(colour, 0.7),
    width: Math.min(2.4, r / 3),
  }) + ellipse(x - r * 0.32, y - r * 0.42, r * 0.26, r * 0.17, { fill: '#fff', alpha: 0.85 });
/** A stone in its setting. */
export const gem = (x: number, y: number, r: number, colour: string) =>
  pearl(x, y, r + 3.5, GOLD) + pearl(x, y, r, colour);

/** A curl of cloud, engraved. */
export const curl = (x: number, y: number, size: number, colour: string, width = 2.2) =>
  place(x, y, line('M-12,6 H4 a7,7 0 1 0 -7,-7 a3.5,3.5 0 1 0 4,-3', colour, width / Math.abs(size)), size);

/**
 * x and y are where the cord is tied, and the turn is about that point. The threads begin at 12
 * below it, so length must be well above 12; the hem sags a little further. The pearl comes last
 * to cover where cord and threads meet.
 */
export const tassel = (x: number, y: number, length = 34, turn = 0, colour = RED) =>
  place(
    x,
    y,
    line('M0,0 V12', dark(colour, 0.4), 3) +
      solid(`M-4,12 H4 L8,${length} Q0,${length + 5} -8,${length} Z`, colour, {
        rim: 3,
        inside: line(`M-2,16 L-3,${length} M2,16 L3,${length}`, dark(colour), 1),
      }) +
      pearl(0, 11, 4.5, GOLD),
    1,
    turn,
  );

/**
 * The sign of bend chooses the side to which the silk bows, seen from the start of the ribbon.
 */
export const ribbon = (x0: number, y0: number, x1: number, y1: number, bend: number, colour = RED) =>
  solid(lock(x0, y0, x1, y1, 14, bend), colour, { rim: 3.5 });

/**
 * The foot is at 0,0 and the tip at 8,-62, so a flame stands on the point it is given, and its
 * height is 62 times its size.
 */
const FLAME =
  'M0,0 C-22,0 -24,-22 -13,-36 C-12,-28 -8,-26 -6,-26 C-10,-42 -2,-54 8,-62 C5,-46 22,-36 20,-18 C19,-6 12,0 0,0 Z';
/**
 * The same outline is laid over itself, paler, at 0.55 and lifted by 3, so a band of the deeper
 * colour stays visible below the bright core. Size and turn apply to both about the foot.
 */
export const flame = (x: number, y: number, size: number, colour = '#ff7a2a', turn = 0) =>
  place(
    x,
    y,
    blob(FLAME, colour, { rim: 3, rimColour: dark(colour, 0.35), bottom: 0 }) +
      place(0, -3, blob(FLAME, light(colour, 0.7), { rim: 0, bottom: 0 }), 0.55),
    size,
    turn,
  );

/**
 * Grows from its stem at x,y and turns about it; it is 36 long at size 1 and points up when turn
 * is 0.
 */
export const leaf = (x: number, y: number, size: number, turn: number, colour = '#5ec24a') =>
  place(
    x,
    y,
    solid('M0,0 Q-11,-16 0,-36 Q11,-16 0,0 Z', colour, { rim: 3, inside: line('M0,0 V-30', dark(colour), 1.2) }),
    size,
    turn,
  );

/** Looks to the right; its neck begins at 0,0. */
export const dragonHead = (colour: string) =>
  gilt([lock(4, -10, -18, -30, 7, -5), lock(10, -12, -2, -34, 6, -4)], { rim: 3 }) +
  solid([lock(2, 0, -18, -8, 12, 3), lock(2, 6, -16, 14, 12, -3)], RED, { rim: 3 }) +
  solid('M-4,-6 Q6,-18 18,-10 L32,-10 Q40,-10 37,-1 L20,3 L32,9 Q28,15 16,13 L0,12 Q-8,4 -4,-6 Z', colour, { rim: 4 }) +
  circle(13, -5, 3.4, { fill: '#fff6c0', stroke: dark(colour, 0.8), width: 1.5 });
