/** The light of the summoning circle: its wheel at rest, the call, and the burst in which a rare hero appears. */

import { crystal, dragonPearl, peachKnot, scoreStar } from '../art/city/summon/hearts';
import { innerStar, middleRing, outerRing } from '../art/city/summon/wheel';
import { campEmblem } from '../art/kit/emblem';
import { glow, rays } from '../draw/glow';
import { gradient } from '../draw/paint';
import { path } from '../draw/shape';
import type { Clip, Key, Shade } from '../skeleton/clip';
import type { SkeletonSource } from '../skeleton/files';
import { around, between } from '../skeleton/loops';
import { growing, seenBetween } from '../skeleton/moments';
import { puppetOf, type Thing } from '../skeleton/puppet';
import { Scene } from '../skeleton/scene';
import type { Puppet } from '../skeleton/skeleton';
import { halo } from './halo';
import { pulse, rise, turningRays, twinkle } from './lights';
import { burst, ring, star } from './shapes';

const LIGHT = { add: true, detail: 0.3 };
const LINES = { add: true, detail: 0.7 };
/** Seconds in which the wheel turns once. */
const ROUND = 24;
const WHITE = '#ffffff';
/**
 * The stars become the names of the clips in Show, "ani_3" to "ani_5", so a key added here adds a
 * clip there.
 */
const BY_STAR = { 3: '#5ac8ff', 4: '#c878ff', 5: '#ffc23a' } as const;
const sized = (scale: number, scaleY = scale) => ({ scaleX: scale, scaleY });

/** The upright wheel about 0,0 and its image on the floor so far below, with what floats in it. */
function wheel(colour: string, floor: number, heart?: () => string, scene = new Scene(ROUND)): Puppet {
  const { length } = scene;
  const turning = (rounds: number) => ({ bone: around(length, rounds) });
  // One key holds the glow flat at 0.24 of its height. The rings added on it take over this
  // squeeze, and so the same upright drawings become the image on the floor.
  const flat = scene.add(glow(0, 0, 220, colour, 0.75), 0, floor, { bone: [{ at: 0, ...sized(0.94, 0.24) }] }, LIGHT);
  const rings = [outerRing(colour), middleRing(colour), innerStar(colour)];
  // The rounds are whole numbers, so each ring is back at its start when the loop ends. The same
  // holds for the upright rings below.
  for (const [index, svg] of rings.entries()) scene.add(svg, 0, 0, turning(index % 2 ? -2 : 1), { ...LINES, on: flat });
  turningRays(scene, 0, 0, 330, colour, 1);
  for (const [index, svg] of rings.entries()) scene.add(svg, 0, 0, turning([-1, 1, -2][index]!), LINES);
  pulse(scene, 0, 0, 150, colour, 8, 0.7);
  for (const side of [-200, 0]) rise(scene, side, floor, 200, floor + 60, 9, colour);
  if (heart) scene.add(heart(), 0, 0, { bone: between(length, 7, { y: -8 }, { y: 10 }) });
  twinkle(scene, [-230, -220, 460, 440], 12, colour, 16);
  return scene.puppet(glow(0, 0, 30, colour, 0.1));
}

/** The wheel behind a rare hero stands in a sun of its own, deep enough to colour the night. */
function aura(colour: string, deep: string): Puppet {
  // Sun and rays go into the scene before wheel adds its own things to it, which puts them behind.
  // The scene must be handed on, since wheel would otherwise begin a new one.
  const scene = new Scene(ROUND);
  scene.add(glow(0, 0, 420, deep, 0.95), 0, 0, {}, { detail: 0.15 });
  for (const [count, rounds] of [
    [14, 1],
    [9, -1],
  ] as const)
    scene.add(rays(0, 0, 520, count, colour, 0.3), 0, 0, { bone: around(ROUND, rounds) }, LIGHT);
  return wheel(colour, 200, undefined, scene);
}

/** Drawings with their motions. The tinted ones take the colour of the best hero that comes. */
class Show {
  private readonly things: Record<string, Thing> = {};
  private readonly bones: Clip['bones'] = {};
  /**
   * One entry for each thing, and its length gives the next name, so add must push here exactly
   * once. Clips are made from this list only in puppet(), because the tint differs for each of
   * them.
   */
  private readonly shades: [name: string, shade: Shade[], isTinted: boolean][] = [];

  add(thing: Thing, bone: Key[], shade: Shade[], isTinted = true): void {
    const name = `p${this.shades.length}`;
    this.things[name] = thing;
    this.bones[name] = bone;
    this.shades.push([name, shade, isTinted]);
  }

  /** A flash, rings that run out, and stars flung far. */
  explode(at: number): void {
    // Three rings, 0.12 seconds apart, each running less far than the one before. From 0.95 they
    // last until 1.65, 1.77 and 1.89.
    for (const [index, scale] of [5.5, 4, 2.8].entries()) {
      const [from, to] = [at + index * 0.12, at + 0.7 + index * 0.12];
      this.add({ svg: ring(90, 5, WHITE), ...LINES }, growing(from, to, scale), fading(from, to));
    }
    const flash = { svg: burst(150, WHITE), ...LIGHT, detail: 0.5 };
    this.add(flash, growing(at, at + 0.5, 3.4, { turn: 25 }), fading(at, at + 0.5));
    // A step of 2.4 radians, about 137 degrees, spreads the stars without visible rows. The
    // remainders vary distance, size and end without chance: 240 to 540 far, ending 0.8 to 1.16
    // seconds after at. One star in four stays white.
    for (let i = 0; i < 30; i++) {
      const [angle, far, end] = [i * 2.4, 240 + (i % 6) * 60, at + 0.8 + (i % 4) * 0.12];
      const flung = { x: Math.cos(angle) * far, y: Math.sin(angle) * far * 1.2, turn: 160 };
      const bone = growing(at, end, 0.6 + (i % 3) * 0.4, flung);
      this.add({ svg: star(26, WHITE), ...LINES }, bone, seenBetween(at, end, 0.2), i % 4 > 0);
    }
  }

  /** "ani_3" to "ani_5". */
  puppet(length: number): Puppet {
    // The clips share the things and the bones and differ only in the tint of the shades. That is
    // why tinted things are drawn in white. The tint is written without its #, as in "5ac8ff".
    const clips = Object.entries(BY_STAR).map(([stars, colour]): [string, Clip] => {
      const tinted = (shade: Shade[]) => shade.map((key) => ({ ...key, tint: colour.slice(1) }));
      const shades = this.shades.map(([name, shade, isTinted]) => [name, isTinted ? tinted(shade) : shade]);
      return [`ani_${stars}`, { length, bones: this.bones, shades: Object.fromEntries(shades) }];
    });
    return puppetOf(this.things, Object.fromEntries(clips));
  }
}

/**
 * Full after 0.04 seconds, then fading right up to the end. As the first key is at 0, from has to
 * be later than that; the earliest used here is 0.1.
 */
const fading = (from: number, to: number): Shade[] => [
  { at: 0, alpha: 0 },
  { at: from, alpha: 0 },
  { at: from + 0.04, alpha: 1 },
  { at: to, alpha: 0 },
];

/** Round and round towards the middle, ever faster. */
const spiral = (angle: number, radius: number, from: number, to: number): Key[] =>
  Array.from({ length: 17 }, (_, step) => {
    // The angle grows with the square of the time, by 5 radians in the end, while the distance
    // hardly shrinks at first. Halfway the turn is 1.25 and the distance still 0.94 of the radius.
    // At the end the thing is in the middle, at 0.3 of its size. Seventeen keys with even steps
    // between them stand in for the curve.
    const part = step / 16;
    const [turn, far] = [angle + part ** 2 * 5, radius * (1 - part ** 4)];
    const place = { x: Math.cos(turn) * far, y: Math.sin(turn) * far, ...sized(1 - part ** 4 * 0.7) };
    return { at: from + (to - from) * part, ease: 'even', ...place };
  });

const beam = () => {
  // Clear at both sides and full in the middle. The last four numbers of gradient lay it from left
  // to right, so the edges of the shaft are soft.
  const across = [0, 0.35, 0.5, 0.65, 1].map((at, i) => [at, WHITE, [0, 0.5, 1, 0.5, 0][i]!] as const);
  return path('M-60,-100 H60 V100 H-60 Z', { fill: gradient(across, 0, 0, 1, 0) });
};

/** The six peoples are drawn into the wheel; it breaks open with the bell of the sound, and its light fills the screen. */
function call(): Puppet {
  const [BELL, END] = [0.95, 2.1];
  const show = new Show();
  // The beam is 120 by 200, so the scale 9 makes it 1800 high, and its width goes from 6 over 264
  // to 600. It opens only from BELL on, when it also begins to be seen.
  const shaft: Key[] = [
    { at: 0, ...sized(0.05, 9) },
    { at: BELL, ...sized(0.05, 9) },
    { at: BELL + 0.25, ease: 'out', ...sized(2.2, 9) },
    { at: END, ease: 'in', ...sized(5, 9) },
  ];
  show.add({ svg: beam(), ...LIGHT }, shaft, seenBetween(BELL, END + 0.1));
  const sun = { svg: rays(0, 0, 220, 18, WHITE, 0.5), ...LIGHT, detail: 0.5 };
  show.add(sun, growing(BELL, END, 4, { turn: -70 }), seenBetween(BELL, END + 0.1));
  for (const [index, draw] of [outerRing, middleRing, innerStar].entries()) {
    const way = index % 2 ? -1 : 1;
    // Neighbouring rings turn against each other. They wind up slowly, tighten to 0.7 just before
    // BELL and then spring open to 1.45.
    const spin: Key[] = [
      { at: 0 },
      { at: BELL * 0.6, ease: 'in', turn: 70 * way, ...sized(1.15) },
      { at: BELL, ease: 'even', turn: 230 * way, ...sized(0.7) },
      { at: BELL + 0.4, ease: 'out', turn: 330 * way, ...sized(1.45) },
      { at: END, ease: 'even', turn: 390 * way, ...sized(1.7) },
    ];
    // Until it breaks open, the wheel does not tell who comes.
    show.add({ svg: draw(WHITE), ...LINES }, spin, seenBetween(0.01, BELL + 0.1), false);
    // The same drawing with the same motion, now tinted. The white one stays until 0.1 seconds
    // after BELL, so the change of colour happens in the flash, without a gap.
    show.add({ svg: draw(WHITE), ...LINES }, spin, seenBetween(BELL, END + 0.1));
  }
  for (let i = 0; i < 20; i++) {
    // The motes set out in five groups, 0.05 seconds apart, but all reach the middle at BELL, so
    // late ones travel faster.
    const from = (i % 5) * 0.05;
    const mote = { svg: star(18, WHITE), ...LINES };
    show.add(mote, spiral(i * 2.4, 250 + (i % 4) * 50, from, BELL), seenBetween(from + 0.01, BELL + 0.1), false);
  }
  for (let camp = 1; camp <= 6; camp++) {
    // The emblem is 76 wide and begins at -38, which puts its middle on the bone. Otherwise it
    // would circle beside its own path.
    const emblem = { svg: glow(0, 0, 62, '#ffe9a0', 0.8) + campEmblem(camp, -38, -38, 76) };
    show.add(emblem, spiral((camp * Math.PI) / 3, 236, 0, BELL), seenBetween(camp * 0.03, BELL + 0.08), false);
  }
  show.explode(BELL);
  // The white core gathers until BELL and in the last half second grows to 16 times its size, a
  // radius of about 1760. Added last, it covers the rest, and untinted, it ends the three clips in
  // the same white.
  const core: Key[] = [
    { at: 0, ...sized(0.2) },
    { at: BELL, ease: 'in', ...sized(1.1) },
    { at: END - 0.5, ...sized(1.7) },
    { at: END, ease: 'in', ...sized(16) },
  ];
  show.add({ svg: halo(0, 0, 110, WHITE), ...LIGHT }, core, seenBetween(0.01, END + 0.2), false);
  return show.puppet(END);
}

function arrival(): Puppet {
  const show = new Show();
  // It begins at 0.1 and not at 0, as fading needs room for its first key. The last star is gone
  // at 1.26, within the 1.4 seconds of the clip.
  show.explode(0.1);
  return show.puppet(1.4);
}

const skeleton = (name: string, puppet: () => Puppet): SkeletonSource => ({
  address: `view_assets/zhaomu/ani/${name}/skeleton.json`,
  puppet,
});

function fullScore(): Puppet {
  const scene = new Scene(6);
  turningRays(scene, 0, 0, 78, BY_STAR[5]);
  pulse(scene, 0, 0, 56, BY_STAR[5], 4);
  // The pulse of the star is made for 6 seconds, the length of the scene; the two numbers must be
  // changed together.
  scene.add(scoreStar(), 0, 0, { bone: between(6, 5, sized(1), sized(1.18)) });
  twinkle(scene, [-40, -40, 80, 80], 4, BY_STAR[5]);
  return scene.puppet(glow(0, 0, 30, BY_STAR[5], 0.1));
}

/**
 * Wheels and auras are wrapped in functions because they need arguments; nothing is built until
 * puppet() is called. Three stars get the bare wheel, four and five the sun behind it as well. The
 * auras have no heart, which leaves the middle free.
 */
export const summonSkeletons: readonly SkeletonSource[] = [
  skeleton('normal', () => wheel('#4ad8f0', 250, crystal)),
  skeleton('special', () => wheel('#ffb83a', 250, dragonPearl)),
  skeleton('friend', () => wheel('#ff7ab8', 250, peachKnot)),
  skeleton('aura3', () => wheel(BY_STAR[3], 200)),
  skeleton('aura4', () => aura(BY_STAR[4], '#7a1ec8')),
  skeleton('aura5', () => aura(BY_STAR[5], '#d8620c')),
  skeleton('call', call),
  skeleton('arrival', arrival),
  skeleton('score', fullScore),
];
