/** The narrow scenes at the head of panels, and the ink hills at the foot of their sheets. */
import { HEAD_SCENES, type HeadScene, headScenePicture, INK_HILLS } from '../../../client/ui/tables/headScenes';
import { glow, rays } from '../../draw/glow';
import { blob, circle, disc, ellipse, faded, line, path, place, rect, repeated } from '../../draw/shape';
import { flame } from '../artifacts/parts';
import { heap } from '../artifacts/treasury/vault';
import { bricks } from '../city/workshop/room';
import { moonGate } from '../contest/raid/vault';
import { chest } from '../kit/chest';
import { framed } from '../kit/framed';
import type { Entry } from '../picture';
import { ground, pillar } from '../trials/parts';
import { balustrade, banner, hall, lanternRope, terrace } from './building';
import { airOf, cloud, crane, island, mountains, petals, pine, sparks, stone, tree } from './nature';
import { stand } from './summit';

/**
 * Gives the drawing for a box of this size. Most things are placed from w / 2, w or h and follow a
 * changed size, but some have fixed places, such as the dais at x 122 or the cranes, and need a
 * look when a size changes.
 */
type Paint = (width: number, height: number) => string;

/**
 * The hall is drawn around 0,0 and then scaled, so its foot stays on y whatever the size. At 0.36
 * the wall is 54 points wide and the terrace about 66, which fits on an island of 104. Without
 * `roof` or `wall` undefined reaches `hall`, and its default colours apply.
 */
const house = (x: number, y: number, size: number, storeys: number, roof?: string, wall?: string) =>
  place(x, y, hall(0, 0, 150, storeys, { roof, wall }).drawing, size);

/** Where the three brothers swore their oath. */
const peachGarden: Paint = (w, h) =>
  airOf(w, h)('#c8506a', '#ff9a8a', '#ffe6b8') +
  rays(w / 2, h - 40, 420, 22, '#fff6dc', 0.24) +
  glow(w / 2, h - 70, 190, '#fff0c0', 0.9) +
  mountains('bonds', w, h - 40, 120, '#b85a7a', '#ffc8a8') +
  ground(w, h - 44, '#8fb85a') +
  tree(26, h - 20, 1.25, '#ff9ab8', 'bonds left') +
  tree(w - 22, h - 16, 1.3, '#ffb0c4', 'bonds right') +
  lanternRope(-10, 6, w + 10, 6, 9, 0.4) +
  petals('bonds', 40, 10, 10, w - 20, h - 30);

/** A dais before the palace, on which the hero stands at the left. */
const heroDais: Paint = (w, h) =>
  airOf(w, h)('#2c5a8a', '#6ab4c8', '#ffeec0') +
  rays(122, 100, 300, 20, '#ffffff', 0.22) +
  glow(122, 100, 130, '#fff6d0', 0.95) +
  mountains('hero', w, h - 20, 96, '#5a94ac', '#d8ecd8') +
  cloud(250, h - 64, 0.9, 0.8) +
  crane(216, 40, 0.5) +
  cloud(-40, h - 60, 0.9, 0.8) +
  ellipse(122, h - 14, 102, 20, { fill: '#1a2a40', alpha: 0.35 }) +
  blob(`M26,${h - 24} A96,18 0 0 0 218,${h - 24} v8 A96,18 0 0 1 26,${h - 16} Z`, '#b88a4a', { rim: 3.5 }) +
  blob(disc(122, h - 24, 96, 18), '#f0dcb0', { rim: 3.5 }) +
  path(disc(122, h - 24, 76, 13), { stroke: '#d89a2a', width: 2.5 }) +
  sparks('hero', 14, 20, 10, 210, 130, '#fffbe0');

/** Each island is a world of its own. */
const islands: Paint = (w, h) =>
  airOf(w, h)('#3a5ab0', '#8ab8ec', '#ffe8c0') +
  rays(w / 2, h, 380, 22, '#fff6dc', 0.24) +
  glow(w / 2, h, 150, '#fff0c0', 0.95) +
  mountains('servers', w, h + 4, 56, '#8aa4d8', '#e0e8f4') +
  cloud(150, 58, 0.7, 0.7) +
  cloud(380, 70, 0.7, 0.7) +
  island(84, 74, 104) +
  house(84, 74, 0.36, 1) +
  island(w / 2, 82, 140) +
  house(w / 2, 82, 0.36, 2, '#5a4aa0') +
  tree(w / 2 + 52, 82, 0.24, '#ff9ab8', 'servers') +
  island(w - 88, 72, 104) +
  house(w - 92, 72, 0.36, 1, '#c8742a') +
  crane(196, 34, 0.44) +
  crane(w - 172, 26, 0.4) +
  cloud(-30, 88, 0.8, 0.95) +
  cloud(w - 80, 90, 0.8, 0.95);

/**
 * The flame stands at x,y and the handle hangs 26 points below it. The glow comes first, so that
 * it lies behind both, and the handle last, so that it covers the foot of the flame.
 */
const torch = (x: number, y: number) =>
  glow(x, y - 10, 60, '#ffa83a', 0.65) + flame(x, y, 0.5) + line(`M${x},${y} v26`, '#e2ab3e', 7);

/** The way into the vault, which begins with a hoard. */
const vaultGate: Paint = (w, h) =>
  bricks(0, h - 22, '#24525a', 58, 24) +
  rect(0, h - 22, w, 22, { fill: '#173238' }) +
  place(w / 2, 68, moonGate({ wall: '#24525a', stone: '#6a9490', shine: '#5af0c8' }), 0.42) +
  torch(182, 54) +
  torch(w - 182, 54) +
  place(w - 118, h + 4, heap(96, 42)) +
  place(w - 156, h - 84, chest('open'), 0.74) +
  stand({ hero: '哪吒', x: 96, y: h + 6, height: 116, right: true }) +
  sparks('vault', 22, 10, 8, w - 20, h - 20, '#ffe9a0');

/** The judge who writes down whatever happens, before the guild's seat. */
const guildSeat: Paint = (w, h) =>
  airOf(w, h)('#2f6cc0', '#8ccaf0', '#ffeccc') +
  rays(w / 2, 100, 360, 22, '#fff6dc', 0.24) +
  glow(w / 2, 96, 130, '#fff3c0', 0.95) +
  mountains('guild', w, h - 26, 104, '#6a94b8', '#d8ecf0') +
  cloud(60, 60, 0.7, 0.8) +
  cloud(380, 50, 0.7, 0.8) +
  ground(w, h - 30, '#8fc25a') +
  house(w / 2, h - 14, 0.6, 2) +
  banner(w / 2 - 92, h - 14, 0.66, '#c8382c', true) +
  banner(w / 2 + 92, h - 14, 0.66, '#2f5fa8') +
  pine(18, h - 8, 0.74) +
  stand({ hero: '崔判官', x: w - 66, y: h + 8, height: 132 }) +
  tree(98, h - 8, 0.4, '#ffb0cc', 'guild');

/** A fort on a hill, with two who guard it. */
const fort: Paint = (w, h) =>
  airOf(w, h)('#4a3a78', '#d8708a', '#ffd09a') +
  rays(w / 2, h - 20, 340, 20, '#fff6dc', 0.2) +
  glow(w / 2, h - 30, 140, '#ffe0a0', 0.9) +
  mountains('fort', w, h - 10, 84, '#7a4a80', '#f0a890') +
  ground(w, h - 20, '#a88a58') +
  terrace(w / 2, h - 6, 250, 30, 50, '#b8a890') +
  house(w / 2, h - 34, 0.46, 1, '#3a5a8a', '#8a3a2a') +
  balustrade(w / 2 - 120, w / 2 - 62, h - 36, 13) +
  balustrade(w / 2 + 62, w / 2 + 120, h - 36, 13) +
  banner(w / 2 - 100, h - 36, 0.52, '#c8382c', true) +
  banner(w / 2 + 100, h - 36, 0.52, '#c8382c') +
  stand({ hero: '关羽', x: 78, y: h + 8, height: 108, right: true }) +
  stand({ hero: '花木兰', x: w - 78, y: h + 8, height: 104 }) +
  stone(160, h - 4, 26) +
  stone(w - 164, h - 4, 22);

/** The world under the eclipse, where the demon king waits. */
const eclipse: Paint = (w, h) =>
  airOf(w, h)('#2a0820', '#a82c2a', '#ff9a3a') +
  rays(w / 2, 56, 320, 20, '#ffb06a', 0.24) +
  glow(w / 2, 56, 110, '#ffb04a', 1) +
  circle(w / 2, 56, 40, { fill: '#fff6d0' }) +
  circle(w / 2 - 2, 57, 36.5, { fill: '#3a0c24' }) +
  mountains('demon', w, h - 8, 60, '#4a1024', '#c8502c', 2) +
  ground(w, h - 16, '#5a2a30') +
  pillar(150, h - 8, 58, '#7a5a60') +
  pillar(w - 150, h - 8, 42, '#7a5a60') +
  stand({ hero: '蚩尤', x: w - 78, y: h + 8, height: 68 }) +
  stand({ hero: '赵云', x: 78, y: h + 8, height: 92, right: true }) +
  sparks('demon', 30, 10, 6, w - 20, h - 14, '#ffc46a');

/** Where a line-up waits for its challenger; its heads are shown on the lower half. */
const field: Paint = (w, h) =>
  airOf(w, h * 0.6)('#3a2c68', '#c8607a', '#ffd09a', w, h) +
  rays(w / 2, 84, 340, 20, '#fff6dc', 0.22) +
  glow(w / 2, 80, 130, '#ffe0a0', 0.9) +
  mountains('lineup', w, 96, 74, '#6a4a86', '#e8988a') +
  house(w / 2, 96, 0.4, 2, '#4a4a8a', '#8a3a2a') +
  rect(0, 90, w, h, { fill: '#6a4a58' }) +
  line(
    repeated(5, (i) => `M0,${102 + i * (12 + i * 4)} H${w} `) +
      repeated(13, (i) => `M${w / 2 + (i - 6) * 44},91 l${(i - 6) * 40},130 `),
    '#3a2434',
    2,
    0.5,
  ) +
  line(`M0,91 H${w}`, '#ffd98a', 3, 0.8) +
  banner(w / 2 - 104, 98, 0.66, '#c8382c', true) +
  banner(w / 2 + 104, 98, 0.66, '#c8382c') +
  banner(40, 102, 0.76, '#2f5fa8', true) +
  banner(w - 40, 102, 0.76, '#2f5fa8') +
  sparks('lineup', 18, 10, 6, w - 20, 84, '#ffe9a0');

/**
 * The type asks for one paint for each name, so a new HeadScene does not compile until it has a
 * drawing here. The order of the names is also that of the pictures in `entries`. In each paint
 * what is added later lies on top, which is why skies come first and sparks or petals near the
 * end. Heroes stand at h + 6 or h + 8, a little below the box, so that the lower edge cuts off
 * their feet. In `field` the lines of the floor lie at 102, 118, 142, 174 and 214: the growing
 * gaps make it seem to come nearer.
 */
const SCENES: Readonly<Record<HeadScene, Paint>> = {
  bonds: peachGarden,
  hero: heroDais,
  servers: islands,
  vault: vaultGate,
  guild: guildSeat,
  fort,
  demon: eclipse,
  lineup: field,
};

/** Three who cheer behind the ribbon of a new level; it covers their legs. */
const cheering = () =>
  glow(240, 110, 200, '#ffe9a0', 0.6, 100) +
  cloud(20, 120, 1, 0.9) +
  cloud(320, 120, 1, 0.9) +
  stand({ hero: '貂蝉', x: 112, y: 218, height: 170, right: true }) +
  stand({ hero: '赵云', x: 366, y: 218, height: 176 }) +
  stand({ hero: '哪吒', x: 240, y: 204, height: 190 });

/**
 * Shared by the near hills and the birds, so that both look drawn with one brush.
 */
const INK = '#b08a50';

/**
 * Far hills, near hills, clouds and birds are joined first and then faded as one, so their colours
 * are chosen at full strength and 0.42 alone sets how faint the sheet's foot is. Hills and clouds
 * are measured from h, but the birds have fixed places between x 396 and 462 and near the upper
 * edge, so a picture narrower than that would lose them.
 */
const inkHills: Paint = (w, h) =>
  faded(
    0.42,
    mountains('ink far', w, h, 130, '#d8bc88', '#f3e3c0') +
      mountains('ink near', w, h + 6, 70, INK, '#ecd8ae') +
      cloud(40, h - 96, 0.9, 0.9, '#fbf1d8') +
      cloud(330, h - 74, 1.1, 0.9, '#fbf1d8') +
      line('M396,40 q10,-10 20,0 q10,-10 20,0 M448,62 q7,-7 14,0 q7,-7 14,0', INK, 3.5),
  );

/**
 * No atlas is named, so each of these is a file of its own. The cheering heroes need `room`: two
 * of them stand at y 218 in a box 180 high, so their feet are 38 points outside, well within the
 * 120 allowed. The scenes at the head of panels get no such value here; they go through `framed`
 * instead.
 */
export const entries: Entry[] = [
  {
    pictures: [
      ...(Object.keys(SCENES) as HeadScene[]).map((name) => {
        // Sizes come from the client's own table, so the page and the picture cannot disagree;
        // change them there, not here. The cast above is sound because SCENES has exactly the
        // names of HeadScene, while Object.keys only promises strings.
        const { width, height } = HEAD_SCENES[name];
        // Hands over a function and not the finished drawing, so that listing the entries does not
        // yet paint all the scenes. `name`, `width` and `height` belong to this one round of the
        // map, so each function keeps its own.
        return framed(headScenePicture(name), width, height, () => SCENES[name](width, height));
      }),
      { address: 'res/ui/levelup_heroes.png', width: 480, height: 180, scale: 1.5, room: 120, draw: cheering },
      {
        address: INK_HILLS.skin,
        width: INK_HILLS.width,
        height: INK_HILLS.height,
        scale: 1,
        // `draw` is called without arguments, so the size is bound here. It must be the same one
        // as in `width` and `height` above, or the hills would miss the lower edge of the picture.
        draw: () => inkHills(INK_HILLS.width, INK_HILLS.height),
      },
    ],
  },
];
