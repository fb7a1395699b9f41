/** The night sky on which the bonds of artifacts are charted, their round frames and the lines between them. */
import { light, qualities } from '../../draw/colour';
import { glow, rays } from '../../draw/glow';
import { gradient } from '../../draw/paint';
import { around, circle, disc, edge, line, path, place, rect } from '../../draw/shape';
import { label } from '../../draw/text';
import type { Entry, Picture } from '../picture';
import { backdropAt } from '../scene/backdropAt';
import { cloud, mountains, sky, sparks } from '../scene/nature';
import { SCENE_HEIGHT, vignette } from '../scene/summit';
import { GOLD, gilt } from './parts';

/**
 * The spread gives one string for each sign, and the number of signs sets the spokes and names of
 * the disc. The 112 small ticks are a number of their own, four for each of the 28. Names start
 * 180 / 28 degrees round, half the step between spokes, so they stand in the fields and not on the
 * lines.
 */
const MANSIONS = [...'角亢氐房心尾箕斗牛女虚危室壁奎娄胃昴毕觜参井鬼柳星张翼轸'];
const ENGRAVED = '#8a9ad8';

/** The astronomer's disc: the twenty-eight mansions of the moon around the pole. */
const planisphere = () =>
  [70, 170, 272, 318].map((r) => line(disc(0, 0, r), GOLD, r > 200 ? 2 : 1.2, 0.3)).join('') +
  line(disc(34, -26, 214), ENGRAVED, 1.2, 0.3) +
  around(MANSIONS.length, () => line('M0,-70 V-272', ENGRAVED, 0.8, 0.16) + line('M0,-272 V-318', GOLD, 1.2, 0.3)) +
  around(112, () => line('M0,-318 v-7', GOLD, 1.2, 0.35)) +
  around(
    MANSIONS.length,
    (index) => label(MANSIONS[index]!, 0, -286, 'banner', { size: 26, fill: '#6a6a96', width: 0 }),
    180 / MANSIONS.length,
  );

/**
 * The river is laid out level about its own middle, from -460 to 460, and then turned as a whole
 * by -48 degrees about 320,440. Move its parts along the level axis, not along the slant seen in
 * the picture.
 */
const milkyWay = () =>
  place(
    320,
    440,
    glow(0, 0, 560, '#5a6ad8', 0.5, 150) +
      glow(-170, 10, 260, '#b06ad8', 0.35, 80) +
      glow(200, -10, 240, '#5ad0f0', 0.3, 70) +
      sparks('river', 60, -460, -80, 920, 160, '#c8d8ff'),
    1,
    -48,
  );

/**
 * Painted from back to front. The disc reaches down to about 462 + 325 = 787 and comes before the
 * mountains, so peaks may stand in front of it. The ground starts at 860 in the colour last given
 * to the mountains, which hides the seam.
 */
const night = () =>
  sky(640, SCENE_HEIGHT, [
    [0, '#060818'],
    [0.3, '#101a48'],
    [0.62, '#222a68'],
    [1, '#0a0c22'],
  ]) +
  milkyWay() +
  sparks('chart', 50, 0, 0, 640, 780, '#ffffff') +
  place(320, 462, planisphere()) +
  mountains('chart', 640, 860, 120, '#141a44', '#2c3878') +
  [30, 330, 620].map((x) => cloud(x, 800, 1.5, 0.22, '#a8b8f0')).join('') +
  rect(0, 860, 640, SCENE_HEIGHT - 860, {
    fill: gradient([
      [0, '#2c3878'],
      [1, '#0a0c22'],
    ]),
  }) +
  vignette(0.4);

/**
 * The frame is centred in a picture of 80, but its glow has a radius of 48, so it runs 8 past the
 * border. That is the 8 which `entries` hands to `piece` as `reach`; change the two together.
 */
const ring = (colour: string) =>
  place(
    40,
    40,
    glow(0, 0, 48, colour, 0.8) +
      around(4, () => gilt('M0,-44 L6,-35 H-6 Z', { rim: 2.5 })) +
      circle(0, 0, 36, { fill: '#140c24' }) +
      edge(disc(0, 0, 35), 5, colour),
  );

/**
 * Its four points are turned by 45 degrees, so over a `ring` with the same centre they fall
 * between the points of that ring. The tips lie 53 from the centre, inside the half width of 56.
 */
const halo = (colour: string) =>
  place(
    56,
    56,
    line(disc(0, 0, 43), light(colour, 0.5), 12, 0.35) +
      line(disc(0, 0, 42), '#fff6c8', 3.5) +
      around(4, () => gilt('M0,-42 L6,-53 H-6 Z', { rim: 2.5 }), 45),
  );

/**
 * The gold fades to nothing at both ends of the gradient, so the strip has no hard border along
 * its length. The bright core and the star share the middle line at y 12.
 */
const beam = () =>
  rect(0, 0, 120, 24, {
    fill: gradient([
      [0, '#ffc24a', 0],
      [0.5, '#ffd24a', 0.85],
      [1, '#ffc24a', 0],
    ]),
  }) +
  line('M0,12 H120', '#fffbe0', 3.5) +
  rays(60, 12, 12, 4, '#ffffff', 0.9) +
  path('M60,2 L63,9 L70,12 L63,15 L60,22 L57,15 L50,12 L57,9 Z', { fill: '#ffffff' });

/**
 * `reach` is how far the glow of a picture goes beyond its size; it stays 0 where the drawing
 * keeps within its bounds.
 */
const piece = (name: string, width: number, height: number, draw: () => string, reach = 0): Picture => ({
  address: `view_assets/artifact/${name}.png`,
  width,
  height,
  draw,
  glow: reach,
});

/**
 * The keys become the first part of the file names, and the colours go to both frames. Another key
 * here adds two more pictures to the atlas.
 */
const RINGS = { lan: qualities[2], zi: qualities[3], huang: qualities[6] } as const;

/**
 * The two bond lines have the same size of 120 × 24 and run along y 12, so one can take the place
 * of the other without a shift.
 */
export const entries: Entry[] = [
  { pictures: [backdropAt('res/ui/shenqipu_bg.jpg', night)] },
  {
    atlas: 'res/atlas/view_assets/artifact/img.atlas',
    pictures: Object.entries(RINGS).flatMap(([name, colour]) => [
      piece(`img/${name}_jibankuang`, 80, 80, () => ring(colour), 8),
      piece(`img/${name}_xuanzhongkuang`, 112, 112, () => halo(colour)),
    ]),
  },
  {
    atlas: 'res/atlas/view_assets/artifact/bonds.atlas',
    pictures: [
      piece('bonds/img_xuxian', 120, 24, () =>
        path('M0,12 H120', { stroke: '#d8e4ff', width: 4, dash: '5 8', alpha: 0.9 }),
      ),
      piece('bonds/img_lianxian', 120, 24, beam),
    ],
  },
];
