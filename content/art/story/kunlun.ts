/** The summit on which 蚩尤 lies sealed: by moonlight, and on fire. Its terrace is the field of the first battle. */
import { dark, light, mix } from '../../draw/colour';
import { glow, rays } from '../../draw/glow';
import { gradient, type Stop } from '../../draw/paint';
import { blob, circle, ellipse, line, path, place, roundRect } from '../../draw/shape';
import { balustrade, roof } from '../scene/building';
import { cloud, haze, mountains, sky, sparks, stone } from '../scene/nature';
import { SCENE_HEIGHT, vignette } from '../scene/summit';

/**
 * All that differs between the two views of the summit. `summit` holds the shapes they share, so a
 * change there shows in both.
 */
interface Hour {
  heaven: readonly Stop[];
  /**
   * The near range takes this colour as it is; the far one is mixed with the mist.
   */
  peaks: string;
  /**
   * Colours the clouds before the peaks, the haze and, in part, the far edge of the terrace, which
   * binds floor and distance together.
   */
  mist: string;
  rock: string;
  /** Of what is carved into the stone. */
  signs: string;
  /**
   * Laid over the sky but behind the mountains.
   */
  above(): string;
  /**
   * Laid over the carved floor but behind the pillars and the stones in front.
   */
  below(): string;
}

const W = 640;
const EDGE = 570;

/**
 * The four carved signs stand 54 apart, from 346 to 508. Foot and roof come after the shaft, to
 * cover its ends.
 */
const pillar = (x: number, { rock, signs }: Hour) =>
  blob(roundRect(x - 24, 300, 48, EDGE - 290, 4), light(rock, 0.12), {
    shades: [`M${x + 6},290 h30 v300 h-30 Z`],
    inside: [0, 1, 2, 3]
      .map((i) => line(`M${x - 11},${346 + i * 54} h22 v14 h-15 v-7 h8 M${x - 11},${368 + i * 54} h22`, signs, 3, 0.85))
      .join(''),
  }) +
  blob(roundRect(x - 36, EDGE - 10, 72, 32, 6), rock) +
  roof(x, 304, 44, 30, dark(rock, 0.25));

/** The eight signs, in the rings of the terrace. */
const carving = (colour: string) => {
  // The three lowest bits of `sign` are its three bars. A set bit gives an unbroken bar of 76, a
  // clear one two pieces of 28 with a gap of 20. Sign 5 thus has its first and third bars whole
  // and the second broken, and 0 to 7 give eight different signs.
  const bars = (sign: number) =>
    [0, 1, 2]
      .map((bar) => ((sign >> bar) & 1 ? `M-38,${-206 - bar * 20} h76` : `M-38,${-206 - bar * 20} h28 m20,0 h28`))
      .join(' ');
  const rings = [290, 274, 180, 70].map((r) => circle(0, 0, r, { stroke: colour, width: 5, alpha: 0.4 })).join('');
  // The bars are drawn above the middle, between the rings of 180 and 274, and each sign is turned
  // 45 degrees further round.
  const signs = Array.from({ length: 8 }, (_, i) => place(0, 0, line(bars(i), colour, 9, 0.4), 1, i * 45)).join('');
  // Everything is drawn as a true circle first and then pressed flat to lie on the floor. The
  // widest ring reaches about 302 to each side of 320, which stays within the width of 640.
  return place(320, 810, rings + signs, 1.04, 0, 0.56);
};

const summit = (hour: Hour) => {
  const { heaven, peaks, mist, rock, signs } = hour;
  // The joints are 90 apart at the far edge and 260 at the bottom, so the floor seems to come
  // toward the viewer.
  const joints = [-3, -2, -1, 0, 1, 2, 3].map((i) => `M${320 + i * 90},${EDGE} L${320 + i * 260},${SCENE_HEIGHT}`);
  // The gaps grow for the same reason: 70, 100, 130, 170.
  const courses = [620, 690, 790, 920, 1090].map((y) => `M0,${y} H${W}`);
  return (
    sky(W, SCENE_HEIGHT, heaven) +
    hour.above() +
    mountains('kunlun', W, 560, 230, mix(peaks, mist, 0.3), mist, 1.3) +
    cloud(-70, 480, 2, 0.55, mist) +
    cloud(400, 500, 2.1, 0.55, mist) +
    mountains('kunlun2', W, 600, 130, peaks, mist) +
    haze(W, 480, 130, mist, 0.6) +
    path(`M0,${EDGE} H${W} V${SCENE_HEIGHT} H0 Z`, {
      fill: gradient([
        [0, mix(rock, mist, 0.35)],
        [0.45, rock],
        [1, dark(rock, 0.6)],
      ]),
    }) +
    line([...joints, ...courses].join(' '), dark(rock, 0.6), 2.5, 0.3) +
    balustrade(-10, 650, EDGE + 2, 26, light(rock, 0.3)) +
    glow(320, 810, 340, signs, 0.25, 190) +
    carving(signs) +
    hour.below() +
    pillar(62, hour) +
    pillar(578, hour) +
    stone(30, 1130, 150, dark(rock, 0.3)) +
    stone(610, 1090, 120, dark(rock, 0.3)) +
    vignette(0.6)
  );
};

export const night = () =>
  summit({
    heaven: [
      [0, '#0c1038'],
      [0.22, '#26327c'],
      [0.45, '#6a86c8'],
    ],
    peaks: '#34407e',
    mist: '#9ab4e4',
    rock: '#505c92',
    signs: '#ffe08a',
    above: () =>
      sparks('stars', 60, 0, 0, W, 420, '#ffffff') +
      glow(120, 180, 130, '#dfe8ff', 0.6) +
      circle(120, 180, 42, { fill: '#fff8e0' }) +
      ellipse(108, 170, 11, 8, { fill: '#e8dcc0' }) +
      cloud(90, 225, 0.9, 0.5, '#b8c8f0'),
    // Nothing lies on the floor here; the empty string lets `summit` join it like any other layer.
    below: () => '',
  });

/**
 * One trunk and four branches. Each branch starts on a corner of the trunk in absolute numbers,
 * such as 296,650 after the trunk's first stroke from 320,600. Move the trunk and the branches
 * must be moved by hand.
 */
const FISSURES =
  'M320,600 l-24,50 l30,44 l-46,60 l20,56 l-60,80 l14,70 M296,650 l-90,26 l-50,50 l-110,16 M326,694 l90,30 l30,60 l120,36 l60,70 ' +
  'M300,810 l90,70 l-14,70 l70,90 M240,890 l-110,40 l-60,80';

export const blaze = () =>
  summit({
    heaven: [
      [0, '#22081e'],
      [0.2, '#7a1430'],
      [0.36, '#d8482e'],
      [0.46, '#ffb050'],
    ],
    peaks: '#5a1630',
    mist: '#f08a54',
    rock: '#74485a',
    signs: '#ff9a50',
    above: () =>
      rays(320, 400, 800, 16, '#ffb060', 0.1) +
      glow(320, 400, 300, '#ff8a3a', 0.8) +
      cloud(-80, 170, 2.4, 0.6, '#3a0c28') +
      cloud(360, 230, 2.4, 0.55, '#4a1028') +
      sparks('embers', 30, 0, 100, W, 440, '#ffc060'),
    // The same path three times, from wide to narrow: a faint glow, the dark crack, the fire
    // within. In another order the wide strokes would hide the narrow ones.
    below: () =>
      line(FISSURES, '#ff5a20', 14, 0.22) + line(FISSURES, '#3a0c18', 6.5, 0.8) + line(FISSURES, '#ffb040', 2.6),
  });
