/** The forge: a hearth, an anvil before it, and a stand on each side for what goes in and what comes out. */
import { colours } from '../../../draw/colour';
import { glow, rays } from '../../../draw/glow';
import { clipped, gradient } from '../../../draw/paint';
import { blob, circle, disc, edge, ellipse, line, path, place, repeated, roundRect } from '../../../draw/shape';
import { label } from '../../../draw/text';
import { lantern } from '../../scene/building';
import { sparks } from '../../scene/nature';
import { bricks, floor, room } from './room';

const IRON = '#59627a';
const STEEL = '#cfdbe8';
const STONE = '#a08c80';
/**
 * One colour for the fire, the light it throws into the room and the glow of the metal on the
 * anvil, so that they read as one heat.
 */
const HEAT = '#ff8a2a';

/**
 * Used both to paint the opening and to clip the fire's glow, which would otherwise spill over the
 * bricks. The arch is centred on 320,384 with radii 104 and 92, and archStones is laid out from
 * the same centre.
 */
const MOUTH = 'M216,462 V384 A104,92 0 0 1 424,384 V462 Z';
/**
 * Reaches down to 480 so that its lower edge disappears behind the stone shelf, which covers 462
 * to 488.
 */
const HOOD = 'M246,190 H394 C398,250 470,262 470,340 V480 H170 V340 C170,262 242,250 246,190 Z';

/**
 * Eleven wedges form the arch, then four blocks form the jambs. For these i % 2 picks the side and
 * i >> 1 the course: i = 3 lies at x 422, y 434.
 */
const archStones = () =>
  repeated(11, (i) => {
    // Runs from half a turn to a full one, which passes over the top because y grows downwards.
    // The middle stone, i = 5, comes to 320,280.
    const angle = Math.PI * (1 + i / 10);
    // The wide side faces outwards, and the middle stone is the golden one.
    const stone = blob('M-18,-14 H18 L14,14 H-14 Z', i === 5 ? colours.gold : STONE, { rim: 4 });
    // The radii are 12 larger than those of the mouth while a stone reaches 14 inwards, so the
    // stones overlap the edge of the opening. The turn is 0 at i = 5.
    return place(320 + 116 * Math.cos(angle), 384 + 104 * Math.sin(angle), stone, 1, i * 18 - 90);
  }) + repeated(4, (i) => blob(roundRect(i % 2 ? 422 : 190, 404 + (i >> 1) * 30, 28, 27, 3), STONE, { rim: 4 }));

/**
 * The mouth goes over the hood, the clipped glow over the mouth, and the stones after both to
 * cover the seam.
 */
const hearth = () =>
  blob(HOOD, '#9a4a34', { rim: 7, inside: bricks(190, 490, '#a8543a', 50, 24) + glow(320, 400, 190, HEAT, 0.55) }) +
  path(MOUTH, {
    fill: gradient([
      [0, '#240a0a'],
      [0.6, '#8a2410'],
      [1, '#ff8a2a'],
    ]),
  }) +
  clipped(MOUTH, glow(320, 450, 130, '#ffc24a', 0.9)) +
  archStones() +
  blob(roundRect(160, 462, 320, 26, 6), STONE, { lights: ['M160,462 H480 V470 H160 Z'] }) +
  blob(roundRect(262, 208, 116, 50, 8), '#3a1c14', { rim: 4 }) +
  edge(roundRect(262, 208, 116, 50, 8), 3) +
  label('器室', 320, 246, 'title', { size: 38, fill: '#ffe27a', stroke: colours.rim, width: 4 });

/**
 * The x is the middle of the blade. The sword hangs point down from the rail and ends at y 364.
 */
const sword = (x: number, colour: string) =>
  place(
    x,
    236,
    blob('M-8,34 H8 V112 L0,128 L-8,112 Z', STEEL, { rim: 4, shades: ['M0,34 H9 V130 H0 Z'] }) +
      blob(roundRect(-4, 4, 8, 26, 2), colour, { rim: 4 }) +
      blob([roundRect(-16, 27, 32, 8, 4), disc(0, 2, 6)], colours.gold, { rim: 4 }),
  );

/**
 * The x is the left end. 18 and 486 leave the same 18 free at either side of the page.
 */
const rail = (x: number) => blob(roundRect(x, 240, 136, 12, 4), colours.woodHigh, { rim: 4 });

/**
 * The rivets sit at 25 from the middle, between the boss of 13 and the edge at 38, an eighth of a
 * turn apart.
 */
const shield = () =>
  blob(disc(574, 300, 42), '#b23a2a') +
  edge(disc(574, 300, 38), 5) +
  repeated(8, (i) => place(574, 300, circle(0, -25, 3, { fill: colours.goldHigh }), 1, i * 45)) +
  blob(disc(574, 300, 13), colours.gold, { rim: 3 });

/**
 * Two strokes mirrored about x 503; they cross at about y 301, which makes the joint.
 */
const tongs = () => edge('M500,250 Q486,268 500,286 L514,356 M506,250 Q520,268 506,286 L492,356', 5, IRON);

/**
 * The grain of the block fans out with its sides: line i leans by i - 3, so the middle one is
 * upright. The glow comes before the hot bar, which rests on the anvil's face at y 490, and the
 * tool that grips the bar comes last.
 */
const anvil = () =>
  ellipse(320, 618, 120, 16, { fill: '#140a10', alpha: 0.5 }) +
  blob('M244,578 H396 L406,616 Q320,632 234,616 Z', '#8a5630', {
    inside: repeated(7, (i) => line(`M${256 + i * 22},582 l${i - 3},46`, '#4a2814', 2.5, 0.6)),
  }) +
  edge('M240,602 Q320,616 400,602', 5, IRON) +
  blob(
    'M192,498 H250 V490 H424 V518 Q368,520 360,546 Q364,562 390,568 V582 H250 V568 Q278,562 282,546 Q278,528 250,526 Q208,522 192,498 Z',
    IRON,
    {
      rim: 7,
      lights: ['M190,488 H426 V503 H190 Z'],
      shades: ['M338,520 H426 V584 H354 Q330,556 338,520 Z'],
      lightAlpha: 0.55,
    },
  ) +
  edge('M304,548 q-4,-16 12,-16 q14,0 12,12 q-2,8 -10,6', 3) +
  glow(326, 484, 100, HEAT, 0.9, 34) +
  blob('M244,484 L268,476 H384 V490 H268 Z', '#ffc24a', { rim: 3, rimColour: '#c23a12', top: 0.8, bottom: 0 }) +
  blob([roundRect(382, 470, 8, 24, 3), roundRect(388, 479, 30, 8, 3)], '#8a3a20', { rim: 3 });

/**
 * The x is the middle of the block. The coloured glow hangs above the top slab, where a thing on
 * the stand would be.
 */
const stand = (x: number, colour: string) =>
  place(
    x,
    0,
    glow(0, 450, 96, colour, 0.75) +
      ellipse(0, 612, 82, 12, { fill: '#140a10', alpha: 0.5 }) +
      blob('M-54,530 H54 L60,596 H-60 Z', '#75645e') +
      blob([roundRect(-72, 592, 144, 20, 5), roundRect(-72, 516, 144, 20, 5)], STONE) +
      edge('M-68,517 H68', 3),
  );

/**
 * Both pairs point right, so the eye goes from the left stand past the anvil to the right one.
 */
const chevrons = (x: number) => repeated(2, (i) => edge(`M${x + i * 16},430 l14,16 l-14,16`, 6, '#ffd95a'));

/**
 * Listed from back to front. The bricks run to 500 and the floor starts at 490, so no gap can open
 * between them. The rails must precede what hangs on them, the hearth the anvil, and the sparks
 * fly over all. The 450 is the height from which room lets the darkness grow.
 */
export const forge = () =>
  room(
    bricks(-72, 500, '#5e4442') +
      floor(490, '#7a5c4c') +
      glow(320, 420, 340, HEAT, 0.45) +
      glow(320, 560, 300, HEAT, 0.5, 90) +
      rail(18) +
      [sword(46, '#c23a2a'), sword(86, '#2f7fd6'), sword(126, colours.jade)].join('') +
      rail(486) +
      tongs() +
      shield() +
      hearth() +
      lantern(196, 232, 0.7) +
      lantern(444, 232, 0.7) +
      stand(92, '#7ab8ff') +
      stand(548, '#ffd24a') +
      chevrons(158) +
      chevrons(452) +
      anvil() +
      sparks('forge', 40, 170, 270, 300, 260, '#ffd27a'),
    450,
  );

/** 150 x 80; its head is at the left. */
export const hammer = () =>
  blob(roundRect(30, 33, 114, 14, 6), '#a8683a', {
    inside: repeated(5, (i) => line(`M${100 + i * 9},30 l-5,20`, '#b22a1a', 5)),
  }) +
  blob(roundRect(8, 6, 46, 68, 8), '#7c88a2', { lights: ['M8,6 H22 V74 H8 Z'] }) +
  edge('M10,20 H52 M10,60 H52', 4);

/** 200 x 200. */
export const burst = () =>
  glow(100, 100, 70, '#ffb03a', 0.95) +
  rays(100, 100, 98, 14, '#fff0b8', 0.8) +
  repeated(12, (i) => place(100, 100, line(`M0,${-48 - (i % 3) * 13} v-16`, '#fff6c8', 3.5), 1, i * 30 + 8));
