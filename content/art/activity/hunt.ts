/** The two turntables of the treasure hunt, and what moves on them. */
import { colours, dark, light, mix } from '../../draw/colour';
import { glow, rays } from '../../draw/glow';
import { gradient, radial } from '../../draw/paint';
import { around, blob, circle, disc, edge, line, path, place, rect, roundRect } from '../../draw/shape';
import { label } from '../../draw/text';
import { heap } from '../artifacts/treasury/vault';
import { chest } from '../kit/chest';
import { type Entry, type Picture, picturesAt } from '../picture';
import { backdropAt } from '../scene/backdropAt';
import { hall, lantern, lanternRope, terrace } from '../scene/building';
import { cloud, crane, mountains, pine, sky, sparks } from '../scene/nature';
import { SCENE_HEIGHT, vignette } from '../scene/summit';

/**
 * The stand, the rays and the wheel use 320, half of this, as a plain number, so a new width would
 * need those changed as well.
 */
const W = 640;
/** Of the turntable, and where its stand meets the floor; both in the whole picture, which begins above the screen. */
const MIDDLE = 496;
/**
 * The sky ends and the ground begins here. Halls, near mountains, terrace and heaps are measured
 * from it, so they move along with it.
 */
const FLOOR = 740;
const JADE = '#1f8f86';
const CRIMSON = '#b8242c';

/** Three lines, of which the bits of the number break some. */
const trigram = (number: number) =>
  line(
    [0, 1, 2].map((bit) => `M-12,${-66 - bit * 7} ${(number >> bit) & 1 ? 'h8 m8,0 h8' : 'h24'}`).join(' '),
    '#6a3410',
    3.6,
  );

/**
 * Drawn at the top, at radius 226, midway between the two gold rings at 213 and 238; `around`
 * turns it to its place. Even lamps are lit and odd ones dim, which needs an even number of lamps,
 * or two alike would meet where the ring closes.
 */
const lamp = (index: number) =>
  glow(0, -226, 17, '#fff0a0', index % 2 ? 0.3 : 0.95) +
  blob(disc(0, -226, 6), index % 2 ? '#ff9a5a' : '#fffbe0', { rim: 2 });

/** A geomancer's compass around 0,0, 480 across, with a field for each slot of the page part `turntable`. */
export function wheel(colour: string): string {
  // Each field is drawn pointing upwards and `around` turns it, so field 0 has its middle at the
  // top.
  const field = (index: number) => {
    // Fields 0 and 4 are gold, 1, 3, 5 and 7 a lighter shade, 2 and 6 the plain colour. No two
    // neighbours are alike.
    const tone = index % 4 === 0 ? '#f0b030' : index % 2 ? light(colour, 0.3) : colour;
    const fill = gradient([
      [0, light(tone, 0.25)],
      [0.7, dark(tone, 0.3)],
    ]);
    // A sector of 45 degrees with radius 215: half of it is 22.5 degrees, and 215 × sin 22.5° =
    // 82.3, 215 × cos 22.5° = 198.6. Eight of them close the circle, so another number of slots
    // needs other corners.
    return path('M0,0 L-82.3,-198.6 A215,215 0 0 1 82.3,-198.6 Z', { fill });
  };
  const face = radial([
    [0, '#fff6dc'],
    [1, '#e8b860'],
  ]);
  // Painted from the outside inwards, so that each smaller disc covers the inner ends of what came
  // before. The dividers are turned by 22.5 degrees to fall between the fields. The trigrams lie
  // between radius 54 and 94: number 5, binary 101, breaks the lines at 66 and 80 and leaves the
  // one at 73 whole.
  return (
    glow(0, 0, 330, '#fff0c0', 0.75) +
    circle(0, 0, 238, { fill: dark(colour, 0.55) }) +
    around(8, field) +
    around(8, () => edge('M0,-96 V-214', 3), 22.5) +
    edge(disc(0, 0, 238), 6) +
    edge(disc(0, 0, 213), 5) +
    around(32, lamp) +
    circle(0, 0, 94, { fill: face }) +
    edge(disc(0, 0, 94), 6) +
    around(8, trigram) +
    circle(0, 0, 54, { fill: dark(colour, 0.35) }) +
    around(24, () => line('M0,-52 v7', colours.gold, 1.5)) +
    edge(disc(0, 0, 54), 3)
  );
}

/** The turntable on its stand, before a view and between what lies on the floor. */
function stage(colour: string, view: string, floor: string): string {
  const ground = gradient([
    [0, dark(colour, 0.25)],
    [1, dark(colour, 0.75)],
  ]);
  // The order matters: what lies on the floor may cover the foot of the stand, and the wheel comes
  // after the vignette so that its rim is not darkened. The wheel reaches down to 496 + 238 = 734
  // and hides the top of the stand at 660.
  return (
    sky(W, FLOOR, [
      [0, dark(colour, 0.6)],
      [0.55, colour],
      [1, mix(colour, '#fff0d0', 0.6)],
    ]) +
    rays(320, MIDDLE, 560, 28, '#fff4d0', 0.22) +
    view +
    rect(0, FLOOR, W, SCENE_HEIGHT - FLOOR, { fill: ground }) +
    terrace(320, FLOOR + 44, 620, 44, 220) +
    blob(`M230,660 H410 L440,${FLOOR + 6} H200 Z`, '#8a4a22') +
    floor +
    vignette(0.45) +
    place(320, MIDDLE, wheel(colour))
  );
}

/**
 * The far mountains are paler, end higher up and come first, so the near ones stand before them.
 * Pines and low clouds are passed as the floor and therefore lie over the stand.
 */
const amongPeaks = () =>
  stage(
    JADE,
    mountains('hunt far', W, 640, 300, light(JADE, 0.35), light(JADE, 0.75)) +
      mountains('hunt', W, FLOOR, 190, dark(JADE, 0.2), light(JADE, 0.4)) +
      cloud(570, 340, 1, 0.7) +
      cloud(50, 430, 0.9, 0.6) +
      crane(570, 286, 0.9) +
      crane(606, 372, 0.6),
    pine(36, 720, 1.3) + pine(612, 700, 1.1, true) + cloud(170, 735, 1.2) + cloud(450, 730, 1.1),
  );

/**
 * Halls and heaps stand in pairs at equal distances from the middle, 320. The rope of lanterns
 * runs from -10 to 650, so both its ends lie beyond the picture.
 */
const inPalace = () =>
  stage(
    CRIMSON,
    hall(20, FLOOR, 220, 4, { roof: '#e0a030' }).drawing +
      hall(620, FLOOR, 220, 4, { roof: '#e0a030' }).drawing +
      lanternRope(-10, 150, 650, 150, 10, 0.5) +
      lantern(586, 290, 1.1) +
      sparks('hunt', 50, 0, 120, W, 600, '#ffe9a0'),
    place(90, FLOOR + 10, heap(150, 120)) + place(550, FLOOR + 10, heap(150, 120)),
  );

/**
 * The hub is at 40,100, the middle of the 80 × 200 picture, so a turn about the middle keeps it in
 * place. The red half points up and is the longer, 95 against 58. The hub comes last and covers
 * the seam of the two halves.
 */
const needle = () =>
  blob('M40,158 L53,100 H27 Z', '#f6ead0', { rim: 3.5 }) +
  blob('M40,5 L57,100 H23 Z', '#e0342a', { rim: 3.5 }) +
  blob(disc(40, 100, 22), colours.gold, { rim: 4 }) +
  blob(disc(40, 100, 10), '#e0342a', { rim: 2.5, top: 0.6 });

function spotlight(): string {
  // 28 + 94 + 28 = 150, so the frame sits in the middle of its picture, around 75,75.
  const rim = roundRect(28, 28, 94, 94, 14);
  // The light line, 9 wide, lies upon the orange one, 16 wide, and leaves 3.5 of it on either
  // side. Glow and rays have radius 75 and just reach the edges.
  return (
    glow(75, 75, 75, '#fff6b0', 1) +
    rays(75, 75, 75, 16, '#ffffff', 0.9) +
    path(rim, { stroke: '#ff9a10', width: 16, alpha: 0.7 }) +
    path(rim, { stroke: '#fffde0', width: 9 })
  );
}

const cover = () =>
  blob(roundRect(3, 3, 76, 76, 10), '#7a2a5a', { rim: 4 }) +
  edge(roundRect(9, 9, 64, 64, 7), 2.5) +
  label('宝', 41, 58, 'banner', { size: 48, width: 6 });

/**
 * Drawn around 0,0, because `around` turns about that point, and then moved to the middle of the
 * 240 × 240 picture. The sparks lie at radius 70, 88 and 106 in turn; the outermost reach 115 and
 * stay inside.
 */
const whirl = () =>
  place(
    120,
    120,
    glow(0, 0, 118, '#ffd24a', 0.7) +
      around(5, () => path('M0,-14 Q-74,-70 30,-112 Q-38,-66 14,-12 Z', { fill: '#fffbe0', alpha: 0.85 })) +
      around(10, (index) => glow(0, -70 - (index % 3) * 18, 9, '#ffffff', 1)) +
      glow(0, 0, 44, '#ffffff', 1),
  );

const piece = picturesAt('xunbao/');
const backdrop = (name: string, draw: () => string): Picture =>
  backdropAt(`res/ui/xunbao_${name}.jpg`, draw, { room: 200 });

/**
 * The two backdrops are files of their own, while the small pieces share one atlas.
 */
export const entries: Entry[] = [
  { pictures: [backdrop('low', amongPeaks), backdrop('high', inPalace)] },
  {
    atlas: 'res/atlas/xunbao.atlas',
    pictures: [
      piece('needle', 80, 200, needle),
      piece('light', 150, 150, spotlight),
      piece('cover', 82, 82, cover),
      piece('whirl', 240, 240, whirl),
      piece('shop', 88, 96, () => place(2, 0, chest('open'), 0.84)),
    ],
  },
];
