/** What stands and hangs in the altar's hall. Each is drawn about 0,0. */
import { dark, light } from '../../../draw/colour';
import { glow } from '../../../draw/glow';
import { around, circle, disc, edge, line, path, place, roundRect } from '../../../draw/shape';
import { BRONZE, curl, GOLD, gem, gilt, JADE, mirrored, pearl, RED, solid } from '../../artifacts/parts';

/** One of the eight signs: three lines, whole or broken by the bits of its number. */
const sign = (number: number) =>
  [0, 1, 2]
    .map((bit) =>
      line((number >> bit) & 1 ? `M-14,${-68 - bit * 8} h28` : `M-14,${-68 - bit * 8} h10 m8,0 h10`, '#fff0b8', 4),
    )
    .join('');

/** Reaches 100. */
export const wheel = () =>
  path(disc(0, 0, 76), { stroke: '#1a0d28', width: 36, alpha: 0.4 }) +
  edge(disc(0, 0, 95), 3) +
  edge(disc(0, 0, 58), 2) +
  around(8, sign) +
  around(8, () => circle(0, -76, 3, { fill: GOLD }), 22.5) +
  [0, 45].map((turn) => place(0, 0, line(roundRect(-40, -40, 80, 80, 2), '#ffe9a0', 1.2, 0.4), 1, turn)).join('');

/** 220 x 160. */
export const cauldron = () =>
  solid('M-12,40 H12 L8,68 H-8 Z', dark(BRONZE, 0.35)) +
  mirrored(
    solid('M38,34 L68,22 Q80,48 66,62 Q80,66 78,75 H48 Q54,54 38,34 Z', BRONZE) +
      solid('M62,-36 L70,-74 H104 L92,-26 L80,-30 L88,-62 H80 L75,-36 Z', BRONZE),
  ) +
  solid('M-80,-34 Q-98,46 0,48 Q98,46 80,-34 Z', BRONZE, {
    inside:
      path('M-100,-16 H100 V20 H-100 Z', { fill: dark(BRONZE, 0.35) }) +
      edge('M-100,-16 H100 M-100,20 H100', 2.5) +
      mirrored(curl(44, 1, 1, GOLD) + curl(72, 1, 0.8, GOLD)),
  }) +
  gilt(roundRect(-92, -44, 184, 14, 6)) +
  gilt(['M-24,-12 L-30,-26 L-10,-18 H10 L30,-26 L24,-12 Q28,16 0,28 Q-28,16 -24,-12 Z']) +
  mirrored(pearl(10, -3, 4.5, RED) + line('M3,-11 L19,-12', dark(GOLD, 0.6), 3)) +
  line('M-11,12 l5.5,5 l5.5,-5 l5.5,5 l5.5,-5', dark(GOLD, 0.6), 2.5);

/**
 * Turn and size work about the petal's root, which sits at 0,18 whatever they are, so all petals
 * spring from one point. At size 1 the tip is 66 away. The outermost, at 84 degrees and 1.5,
 * reaches 99 and lies nearly flat, its tip about 98 from the middle, inside the basin's half width
 * of 110. Larger petals must be drawn first, since the smaller ones stand in front.
 */
const petal = (turn: number, size: number, colour: string) =>
  place(
    0,
    18,
    solid('M0,0 Q-34,-26 0,-66 Q34,-26 0,0 Z', colour, { rim: 3.5, inside: line('M0,-8 V-46', light(colour, 0.6), 2) }),
    size,
    turn,
  );

/** A lotus of jade on a gilt foot, 220 x 120. */
export const lotusBasin = () =>
  gilt('M-62,56 Q-58,42 -24,38 L-16,14 H16 L24,38 Q58,42 62,56 Z') +
  mirrored(petal(84, 1.5, dark(JADE, 0.25)) + petal(60, 1.3, dark(JADE, 0.1)) + petal(32, 0.95, JADE)) +
  petal(0, 0.75, light(JADE, 0.2)) +
  gem(0, 24, 6, '#4ac8ff');

/** A place that waits for an offering; reaches 50. */
export const socket = () =>
  path(roundRect(-45, -45, 90, 90, 14), { fill: '#1a0d18', alpha: 0.55 }) +
  edge(roundRect(-45, -45, 90, 90, 14), 3.5) +
  line('M0,-24 L24,0 L0,24 L-24,0 Z M0,-10 L10,0 L0,10 L-10,0 Z', GOLD, 3, 0.45);

/**
 * An arrowhead starts at its x, has its point 28 to the right and its notch 15 to the right. The
 * two together run from -26 to 28, which leaves room for the rim in a picture of 76 x 60. The glow
 * comes first, to lie behind them.
 */
export const chevrons = () =>
  glow(0, 0, 30, '#ffe27a', 0.7) +
  [-26, 0].map((x) => gilt(`M${x},-22 h12 l16,22 l-16,22 h-12 l15,-22 Z`, { rim: 3.5 })).join('');

/**
 * Two bars of 22 x 7, both centred on 0,0 and handed over as one shape. They reach 11, so a
 * picture of 28 leaves 3 on every side for the rim.
 */
export const plus = () => gilt([roundRect(-11, -3.5, 22, 7, 2), roundRect(-3.5, -11, 7, 22, 2)], { rim: 3 });

/** The two tools reach 36. */
export const stall = () =>
  solid('M-24,-8 H24 V28 H-24 Z', '#b8783c', { inside: path('M-17,-8 H17 V12 H-17 Z', { fill: '#3a1c14' }) }) +
  pearl(0, 5, 7, '#c86aff') +
  gilt(roundRect(-28, 12, 56, 7, 3), { rim: 3 }) +
  solid('M-20,-30 H20 L32,-10 q-8,9 -16,0 q-8,9 -16,0 q-8,9 -16,0 q-8,9 -16,0 Z', RED, {
    inside: path('M-10,-30 H0 V0 H-19 Z M10,-30 H20 L38,0 H19 Z', { fill: '#fff0d0' }),
  });

/**
 * The glass sits at -6,-6 to make room for the handle at the lower right; the whole then runs from
 * about -30 to 31 and fits a reach of 36. The handle just touches the gilt disc of 24 and is drawn
 * first, so that the disc's rim covers the joint. The pearl of 17 leaves a gilt ring of 7.
 */
export const lookingGlass = () =>
  solid('M8,14 L14,8 L31,24 L24,31 Z', '#8a4a24') +
  gilt(disc(-6, -6, 24)) +
  pearl(-6, -6, 17, '#7ad8ff') +
  curl(-5, -6, 0.8, '#ffffff');
