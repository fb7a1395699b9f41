/** Pictures of the page components that no table names. */
import { colours } from '../../draw/colour';
import { gradient } from '../../draw/paint';
import { blob, circle, disc, ellipse, line, path, place, rect } from '../../draw/shape';
import { label } from '../../draw/text';
import { chest } from '../chest';
import { goldStops } from '../frames';
import type { Picture } from '../picture';
import { common } from './named';

/**
 * The discs shrink from 19 to 17 to 12.5, so that each leaves a ring of the one below: a dark edge
 * of 2 and a golden rim inside it. Both hands are a single bent line through the middle and show
 * four o'clock, since the short one points 6 to the right and 3.5 down. The pin comes last and
 * covers the bend.
 */
const clock = () =>
  circle(20, 20, 19, { fill: colours.rim }) +
  circle(20, 20, 17, { fill: gradient(goldStops, 0, 0, 0.6, 1) }) +
  circle(20, 20, 12.5, { fill: '#fffaf0', stroke: '#7a4a14', width: 1.5 }) +
  line('M20,11.500 V20 L26,23.500', '#a02c14', 3.4) +
  circle(20, 20, 2.2, { fill: colours.rim });

/** A little cloud spirit that has fallen asleep, since there is nothing to guard. */
const sleeper = () =>
  ellipse(74, 116, 58, 9, { fill: '#8a5a2c', alpha: 0.16 }) +
  blob(
    'M22,112 Q2,110 6,92 Q8,78 24,78 Q24,44 60,40 Q78,38 92,48 Q114,52 116,78 Q136,78 138,94 Q138,112 118,112 Z',
    '#fff6e2',
    {
      rim: 5,
      shades: ['M6,96 Q40,108 138,92 V120 H0 Z'],
      lights: ['M34,72 Q38,52 62,49 Q46,58 42,76 Z'],
      lightAlpha: 0.9,
    },
  ) +
  line('M44,80 Q51,87 58,80 M78,80 Q85,87 92,80', colours.rim, 4) +
  line('M64,90 Q68,93 72,90', colours.rim, 3) +
  path(disc(42, 91, 7, 4), { fill: '#f2a08a', alpha: 0.75 }) +
  path(disc(94, 91, 7, 4), { fill: '#f2a08a', alpha: 0.75 }) +
  blob('M56,40 Q52,24 64,18 Q62,28 70,30 Q66,36 68,40 Z', '#7fc46a', { rim: 3.5 }) +
  label('z', 108, 42, 'count', { size: 24, fill: '#a67c4a', stroke: undefined }) +
  label('z', 124, 26, 'count', { size: 32, fill: '#a67c4a', stroke: undefined });

/** From the value before to the one after. */
const onward = () =>
  path('M2,9 H22 V2 L38,14 L22,26 V19 H2 Z', {
    fill: gradient([
      [0, '#8fd86a'],
      [1, '#3f9a34'],
    ]),
    stroke: '#1f4a14',
    width: 2.5,
  });

/** A dark band between two golden lines, on which rewards lie. */
const band = () =>
  rect(0, 0, 64, 64, { fill: '#1a0a10', alpha: 0.62 }) +
  rect(0, 0, 64, 3, { fill: colours.gold }) +
  rect(0, 61, 64, 3, { fill: colours.gold });

/**
 * Drawings without arguments are handed over as they are; the chest needs its state and is wrapped
 * in a function. Scaled by 1.12 and moved by 4, a drawing of 100 becomes 112 and leaves 4 free on
 * each side of 120. The band is the one picture here marked as stretched: it looks the same at
 * every x, so pulling it wider changes nothing in it.
 */
export const partPictures: readonly Picture[] = [
  common('img_shizhong', 40, 40, clock),
  common('img_kong', 150, 130, sleeper),
  common('img_jiantou', 40, 28, onward),
  common('img_kaixiang', 120, 120, () => place(4, 4, chest('open'), 1.12), { glow: 30 }),
  common('img_dai', 64, 64, band, { stretched: true }),
];
