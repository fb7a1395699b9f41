/** The crests over the result screens. Both have their middle at 0,0 and end their first clip at rest. */
import { colours, dark, light } from '../draw/colour';
import { blob, circle, disc, ellipse, line, path, place, rect } from '../draw/shape';
import { label } from '../draw/text';
import type { Clip, Key, Shade } from '../skeleton/clip';
import { puppetOf, type Thing } from '../skeleton/puppet';
import type { Puppet } from '../skeleton/skeleton';
import { burst, ring, star } from './shapes';

/**
 * The number mirrors places, turns and drawings; the name begins the part's name, as in leftWing.
 */
const SIDES = [
  ['left', -1],
  ['right', 1],
] as const;

/** Evenly spread over 0 to 1, in no visible order. */
const spread = (i: number, step = 0.618) => (i * step + 0.13) % 1;

/**
 * Hidden up to `at`, full 0.08 later. The key at `at` is needed, or the part would fade in slowly
 * from 0.
 */
const appear = (at: number): Shade[] => [
  { at: 0, alpha: 0 },
  { at, alpha: 0 },
  { at: at + 0.08, alpha: 1 },
];
/**
 * `until` must lie more than 0.08 after `at` to keep the keys in order. From 0.55 until 1.05 it is
 * full at 0.63, at 0.9 strength at 0.84 and then gone.
 */
const flash = (at: number, until: number): Shade[] => [
  ...appear(at),
  { at: (at + 0.08 + until) / 2, alpha: 0.9 },
  { at: until, alpha: 0 },
];

/**
 * The root is at 0,0, so feathers with different turns fan out from one point.
 */
const feather = (length: number, turn: number, colour: string) =>
  place(
    0,
    0,
    blob(`M0,0 Q${length * 0.5},-34 ${length},-20 Q${length * 0.8},22 0,14 Z`, colour, { rim: 5 }) +
      line(`M20,4 Q${length * 0.6},-2 ${length * 0.9},-15`, light(colour, 0.6), 2.5, 0.8),
    1,
    turn,
  );

/** Spread to the right of its root. */
const wing = () =>
  [150, 184, 214, 238, 250].map((length, i) => feather(length, 22 - i * 12, '#f0a828')).join('') +
  [104, 128, 148, 160].map((length, i) => feather(length, 14 - i * 14, '#ffd95a')).join('');

/** Its hilt is up, where it shows above the shield. */
const sword = () =>
  blob('M-13,-140 H13 V120 L0,150 L-13,120 Z', '#dfe8f4', { rim: 5, shades: ['M0,-140 H13 V150 H0 Z'] }) +
  blob('M-7,-186 H7 V-146 H-7 Z', '#8a2a1a', { rim: 5 }) +
  line('M-7,-176 l14,5 M-7,-166 l14,5', colours.gold, 2) +
  blob(['M-36,-156 Q0,-144 36,-156 L30,-138 Q0,-130 -30,-138 Z', disc(0, -192, 11)], colours.gold, { rim: 5 }) +
  circle(0, -142, 5, { fill: '#3ac08a' });

function shield(face: string, metal: string): string {
  // 16 studs, 22.5 degrees apart. 99 is halfway between the face at 88 and the rim at 110, so the
  // face drawn after them does not cover them.
  const studs = Array.from({ length: 16 }, (_, i) =>
    circle(99 * Math.cos(i * 0.3927), 99 * Math.sin(i * 0.3927), 4, { fill: light(metal, 0.6) }),
  );
  return (
    blob(disc(0, 0, 110), metal, { rim: 7 }) +
    studs.join('') +
    blob(disc(0, 0, 88), face, { rim: 5, lights: [disc(0, -52, 70, 34)] }) +
    circle(0, 0, 74, { stroke: metal, width: 2, alpha: 0.6 })
  );
}

/**
 * `tail` is the right end only; the left one is its mirror image. Both come before the band, which
 * reaches to 190 and so hides where the tails begin at 150.
 */
function ribbon(cloth: string, hem: string, tail: string): string {
  const end = blob(tail, dark(cloth, 0.25), { rim: 6 });
  return (
    end +
    place(0, 0, end, -1) +
    blob('M-190,-30 Q0,4 190,-30 L184,34 Q0,68 -184,34 Z', cloth, { rim: 6 }) +
    line('M-184,-20 Q0,14 184,-20 M-180,25 Q0,58 180,25', hem, 3)
  );
}

const CONFETTI = ['#ffd95a', '#ff6a4a', '#fff6dc', '#6ad8a0', '#7ccfff'];

/** A shield lands, swords cross behind it, wings open, and the word strikes with the fanfare's chord. */
export function victoryCrest(): Puppet {
  // Flash, ring and confetti start here. The two letters land at 0.53 and 0.61, just around it.
  const STRIKE = 0.55;
  const things: Record<string, Thing> = {};
  const bones: Record<string, Key[]> = {};
  const shades: Record<string, Shade[]> = {};
  // Files drawing, keys and shade under one name, so none of the three can be missing.
  const add = (name: string, thing: Thing, keys: Key[], shade: Shade[]) => {
    things[name] = thing;
    bones[name] = keys;
    shades[name] = shade;
  };

  for (const [name, side] of SIDES) {
    // The wings wait folded and small, then swing past their rest, back over it and settle at 1.5.
    const folded = { turn: side * 70, scaleX: 0.3, scaleY: 0.5 };
    const beat: Key[] = [
      { at: 0.3, ...folded },
      { at: 0.62, ease: 'out', turn: -side * 9, scaleX: 1.08 },
      { at: 1.0, ease: 'soft', turn: side * 6 },
      { at: 1.5, ease: 'soft' },
    ];
    // A wing is drawn to the right, so side -1 flips it for the left.
    add(`${name}Wing`, { svg: place(0, 0, wing(), side), x: side * 56, y: 6 }, beat, appear(0.3));
  }
  for (const [name, side] of SIDES) {
    // The way in from 220,260 slopes at about 40 degrees, the same as the sword's own tilt, so the
    // blade slides in along its length. Change one and the other has to follow.
    const thrust: Key[] = [
      { at: 0.1, x: side * 220, y: 260 },
      { at: 0.32, ease: 'hit' },
    ];
    add(`${name}Sword`, { svg: place(0, 0, sword(), 1, side * 40), y: -14 }, thrust, appear(0.1));
  }
  const land: Key[] = [
    { at: 0, scaleX: 2.4, scaleY: 2.4, turn: 40 },
    { at: 0.16, ease: 'in', scaleX: 0.92, scaleY: 0.92 },
    { at: 0.28, ease: 'out' },
  ];
  add('shield', { svg: shield('#c23a2a', colours.gold), y: -14 }, land, appear(0.01));
  add(
    'ribbon',
    { svg: ribbon('#c8281e', '#ffd66a', 'M150,-6 L262,-18 L236,20 L268,52 L150,56 Z'), y: 54 },
    [
      { at: 0.32, scaleX: 0.1 },
      { at: 0.6, ease: 'over' },
    ],
    appear(0.32),
  );
  // The growth lasts 0.6, but the flash has faded after 0.5, so its end is never seen.
  const swell = (to: number): Key[] => [
    { at: STRIKE, scaleX: 0.3, scaleY: 0.3 },
    { at: STRIKE + 0.6, ease: 'out', scaleX: to, scaleY: to, turn: 24 },
  ];
  add('flash', { svg: burst(200, '#ffd66a'), detail: 0.3, add: true }, swell(1.8), flash(STRIKE, STRIKE + 0.5));
  add('ring', { svg: ring(120, 7, '#ffd66a'), detail: 0.5, add: true }, swell(2.8), flash(STRIKE, STRIKE + 0.6));
  SIDES.forEach(([name, side], i) => {
    // The letters start at 0.39 and 0.47, at three times their size, and hit 0.14 later.
    const at = STRIKE - 0.16 + i * 0.08;
    const stamp: Key[] = [
      { at, scaleX: 3, scaleY: 3 },
      { at: at + 0.14, ease: 'in', scaleX: 0.92, scaleY: 0.92 },
      { at: at + 0.26, ease: 'out' },
    ];
    const svg = label('胜利'[i]!, 0, 44, 'banner', { size: 132, width: 18 });
    add(`${name}Word`, { svg, x: side * 66, y: 20 }, stamp, appear(at));
  });
  for (let i = 0; i < 26; i++) {
    // The different steps keep width, height and end from running together. The first piece gets x
    // -222 and y about 45.
    const [x, y] = [(spread(i) - 0.5) * 600, 20 + spread(i, 0.755) * 190];
    const end = 2 + spread(i, 0.29) * 0.6;
    // Thrown out by 1.0, then falling until `end`, which stays under 2.6 and so inside the clip of
    // 2.7. The small scaleY on the way makes the paper look edge-on as it tumbles.
    const flight: Key[] = [
      { at: STRIKE, scaleX: 0.3, scaleY: 0.3 },
      { at: STRIKE + 0.45, ease: 'out', x: x * 0.85, y, turn: 160 },
      { at: STRIKE + 0.9, ease: 'in', x: x * 0.95, y: y - 50, turn: 300, scaleY: 0.3 },
      { at: end, ease: 'even', x, y: y - 260, turn: 460 },
    ];
    const svg = rect(-8, -5, 16, 10, { fill: CONFETTI[i % CONFETTI.length] });
    add(`confetti${i}`, { svg }, flight, flash(STRIKE, end));
  }
  for (let i = 0; i < 7; i++) {
    // The last star starts at 1.92 and is gone at 2.52, before the clip ends.
    const at = 0.9 + i * 0.17;
    const twinkle: Key[] = [
      { at, scaleX: 0.2, scaleY: 0.2 },
      { at: at + 0.5, ease: 'out', turn: 70 },
    ];
    const spot = { x: (spread(i) - 0.5) * 480, y: spread(i, 0.755) * 170 - 110 };
    add(`star${i}`, { svg: star(30, '#fff0a8'), add: true, ...spot }, twinkle, flash(at, at + 0.6));
  }
  return puppetOf(things, { enter: { length: 2.7, bones, shades } }, 1, 1.5);
}

const STEEL = '#8794a8';
/**
 * Goes down from 0,-130 to 0,130. Both halves are clipped along this same line and differ only in
 * their outer side, so they fit together without a gap. The dark line in `shard` repeats these
 * corners, so change both together.
 */
const CRACK = 'L10,-70 L-14,-36 L12,-4 L-10,34 L8,70 L0,130';

/** One half of the shield, along its crack. */
const shard = (side: number) =>
  `<clipPath id="shard${side + 1}"><path d="M${side * 130},130 V-130 H0 ${CRACK} Z"/></clipPath>` +
  `<g clip-path="url(#shard${side + 1})">${shield('#3c4a66', STEEL)}` +
  `${line('M0,-110 L10,-70 L-14,-36 L12,-4 L-10,34 L8,70 L3,110', '#141a26', 8)}</g>`;

const cloud = () =>
  blob([disc(-62, 6, 50, 26), disc(-12, -14, 52, 36), disc(50, 2, 54, 28), disc(0, 14, 80, 22)], '#566178', {
    rim: 5,
  }) + line('M-34,-6 q4,-22 26,-18 q16,6 6,18 q-8,6 -12,-2', '#8794a8', 3, 0.8);

/** A shield drops and breaks under rain clouds. After "enter" the rain goes on in "rain". */
export function defeatCrest(): Puppet {
  const [BREAK, LENGTH, SHOWER] = [0.42, 1.6, 2.4];
  const things: Record<string, Thing> = {};
  const enter = { length: LENGTH, bones: {}, shades: {} } as Required<Pick<Clip, 'length' | 'bones' | 'shades'>>;
  // The clone gives `rain` its own bones and shades. With the spread alone both clips would share
  // them, and rain's keys would land in `enter`.
  const rain = { ...structuredClone(enter), length: SHOWER, loop: true };
  // Writes to `enter` only; what moves in the rain is set on `rain` separately.
  const add = (name: string, thing: Thing, keys: Key[], from: number) => {
    things[name] = thing;
    enter.bones[name] = keys;
    enter.shades[name] = appear(from);
  };

  for (let i = 0; i < 28; i++) {
    const name = `drop${i}`;
    const svg =
      path('M3,-18 L-3,16', { stroke: '#a8c8f0', width: 3, alpha: 0.7 }) + ellipse(-3, 16, 2.4, 3, { fill: '#d8ecff' });
    // At least 116 from the middle, so the drops fall beside the shield, whose radius is 110.
    things[name] = { svg, x: (i % 2 ? 1 : -1) * (116 + spread(i) * 140), y: -60 };
    // Two falls in a loop, 0.9 apart. The first drop falls at about 0.14 and 1.04. The latest
    // possible fall ends before 2.37, so none is cut off at 2.4.
    const falls = [0, 1].map((round) => 0.02 + round * 0.9 + spread(i, 0.755) * 0.9);
    enter.shades[name] = [{ at: 0, alpha: 0 }];
    // `flash` begins with a key at 0. It is dropped here, or the second fall would put a 0 after
    // later moments.
    rain.shades[name] = [{ at: 0, alpha: 0 }, ...falls.flatMap((at) => flash(at, at + 0.55).slice(1))];
    // The drop goes back to its start while it is invisible. It falls 170 and drifts 28 to the
    // left, nearly the slant of its drawn streak.
    rain.bones[name] = falls.flatMap((at): Key[] => [
      { at, ease: 'jump' },
      { at: at + 0.55, ease: 'even', x: -28, y: -170 },
    ]);
  }
  for (const [name, side] of SIDES) {
    const gather: Key[] = [
      { at: 0.1, x: side * 130 },
      { at: 1.2, ease: 'out' },
    ];
    add(`${name}Cloud`, { svg: place(0, 0, cloud(), side), x: side * 170, y: -84 + side * 8 }, gather, 0.1);
    // Begins and ends at rest, which is also where `enter` leaves the cloud, so both the change of
    // clip and the loop are smooth.
    rain.bones[`${name}Cloud`] = [
      { at: 0 },
      { at: SHOWER / 2, ease: 'soft', x: side * 10 },
      { at: SHOWER, ease: 'soft' },
    ];
  }
  for (const [name, side] of SIDES) {
    // At rest the halves lean apart, so they begin turned towards each other.
    const whole = { x: -side * 6, turn: side * 9 };
    // A turn in the keys runs opposite to one in `place`, so side * 9 here cancels the same turn
    // in the drawing, and the x cancels the part's own. The halves fall and bounce as one shield
    // until BREAK, then slide to their places.
    const drop: Key[] = [
      { at: 0, ...whole, y: 200 },
      { at: 0.26, ease: 'in', ...whole, y: 6 },
      { at: 0.34, ease: 'out', ...whole, y: 18 },
      { at: BREAK, ease: 'in', ...whole, y: 6 },
      { at: 0.9, ease: 'out' },
    ];
    // Moved up by 110 before it is turned, so each half tips about the shield's lowest point. With
    // the part at y 96 the middle is at -14, as in the victory crest.
    const svg = place(0, 0, place(0, -110, shard(side)), 1, side * 9);
    add(`${name}Shard`, { svg, x: side * 6, y: 96 }, drop, 0.01);
  }
  const torn = 'M150,0 L236,22 L218,36 L246,62 L212,60 L222,90 L150,56 Z';
  const sink: Key[] = [
    { at: BREAK, y: 30, scaleX: 0.6 },
    { at: 1, ease: 'out' },
  ];
  add('ribbon', { svg: ribbon('#3f4f74', STEEL, torn), y: 54 }, sink, BREAK);
  SIDES.forEach(([name, side], i) => {
    const at = 0.55 + i * 0.34;
    // The second letter hangs askew.
    const askew = i * 12;
    // The turn and the y of i * 8 undo what is built into the part: the second letter lands
    // straight and level, then slips into its crooked rest. It is done at 1.49, before the clip
    // ends at 1.6.
    const fall: Key[] = [
      { at, y: 120, turn: askew },
      { at: at + 0.22, ease: 'in', y: i * 8, turn: askew },
      { at: at + 0.6, ease: 'over' },
    ];
    const letter = label('失败'[i]!, 0, 42, 'banner', { size: 124, width: 17, fill: '#d4e2f4', stroke: '#1a2238' });
    add(`${name}Word`, { svg: place(0, 0, letter, 1, askew), x: side * 64, y: 20 + i * 8 }, fall, at);
  });
  // Only the crooked letter sways, and it returns to rest to close the loop.
  rain.bones.rightWord = [{ at: 0 }, { at: SHOWER / 2, ease: 'soft', turn: -4 }, { at: SHOWER, ease: 'soft' }];
  return puppetOf(things, { enter, rain }, 1, 1.5);
}
