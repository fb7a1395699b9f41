/**
 * The picture behind a page of an activity: a scene above, brocade below, all in the page's own colour. It is drawn in
 * the points of the screen, where y 104 to 380 is in sight between the top bar and the page's board.
 */
import { dark, light, mix } from '../../draw/colour';
import { glow, rays } from '../../draw/glow';
import { gradient } from '../../draw/paint';
import { circle, line, path, place, rect } from '../../draw/shape';
import { label } from '../../draw/text';
import type { Picture } from '../picture';
import { hall, lantern, lanternRope } from '../scene/building';
import { cloud, crane, mountains, petals, pine, sparks } from '../scene/nature';
import { type Standing, stand } from '../scene/summit';

const W = 640;
/** A long phone shows so much more above. */
const ABOVE = 72;
const H = 1000;
const GROUND = 400;

type Setting = (colour: string, seed: string) => string;

const ranges: Setting = (colour, seed) =>
  mountains(`${seed} far`, W, 350, 150, mix(colour, '#ffffff', 0.3), mix(colour, '#fff0d8', 0.7)) +
  mountains(seed, W, GROUND, 100, dark(colour, 0.2), light(colour, 0.3));

const SETTINGS = {
  peaks: (colour, seed) =>
    ranges(colour, seed) + cloud(330, 150, 0.9, 0.6) + crane(270, 140, 0.7) + crane(220, 122, 0.5) + pine(610, 400, 1),
  palace: (colour, seed) =>
    ranges(colour, seed) + hall(340, 400, 190, 2).drawing + cloud(90, 370, 1.2, 0.7) + cloud(590, 350, 1, 0.7),
  festival: (_colour, seed) =>
    lanternRope(-10, 96, 650, 110, 9, 0.55) + lantern(606, 210, 1) + sparks(seed, 30, 0, 90, W, 300, '#ffe9a0'),
  night: (colour, seed) =>
    sparks(seed, 44, 0, 0, W, 320, '#ffffff') +
    circle(470, 220, 112, { fill: '#fff6d8', alpha: 0.92 }) +
    mountains(seed, W, GROUND, 110, dark(colour, 0.55), dark(colour, 0.2)) +
    cloud(340, 300, 1, 0.45),
  blossom: (colour, seed) => ranges(colour, seed) + cloud(300, 160, 1, 0.6) + petals(seed, 40, 0, 90, W, 300),
  /** Only light, for a page that paints a `scene` of its own. */
  light: () => '',
} satisfies Record<string, Setting>;

export interface Banner {
  /** Four or five signs. */
  headline: string;
  colour: string;
  setting?: keyof typeof SETTINGS;
  /** Of the cast; stands at the right, down to the knees behind the board. */
  hero?: string;
  /** Another place for him: above a button, beside a chest, or turned so that his weapon does not cross the headline. */
  stance?: Partial<Omit<Standing, 'hero'>>;
  /** What else is to be seen behind the hero, and before. The left half belongs to the texts. */
  scene?(): string;
  front?(): string;
}

/** Rows of waves, which show beside the board. */
const brocade = (colour: string) =>
  rect(0, GROUND, W, H - ABOVE - GROUND, {
    fill: gradient([
      [0, dark(colour, 0.2)],
      [1, dark(colour, 0.6)],
    ]),
  }) +
  line(
    Array.from(
      { length: 26 },
      (_, row) => `M${(row % 2) * -20},${GROUND + 20 + row * 20}${' q20,-26 40,0'.repeat(17)}`,
    ).join(' '),
    light(colour, 0.5),
    2,
    0.25,
  );

/** One sweep of a broad brush, on which the headline stands. */
const sweep = (colour: string) =>
  path('M-10,196 Q150,168 372,182 L338,194 L388,200 L346,214 L380,226 L330,238 L362,250 Q170,250 -10,276 Z', {
    fill: gradient(
      [
        [0, dark(colour, 0.62), 0.85],
        [1, dark(colour, 0.45), 0.3],
      ],
      0,
      0,
      1,
      0,
    ),
  });

export const headlineOn = (colour: string, text: string) =>
  sweep(colour) +
  label(text, 30, 248, 'banner', {
    size: Math.min(78, 330 / text.length),
    width: 14,
    align: 'start',
    stroke: dark(colour, 0.72),
  });

function paint(name: string, { headline, colour, setting = 'peaks', hero, stance, scene, front }: Banner): string {
  const air = gradient([
    [0, dark(colour, 0.5)],
    [0.5, colour],
    [1, mix(colour, '#fff0d0', setting === 'night' ? 0.25 : 0.6)],
  ]);
  return (
    rect(0, -ABOVE, W, GROUND + ABOVE, { fill: air }) +
    rays(480, 250, 520, 24, '#fff4d0', 0.2) +
    glow(480, 250, 220, '#fff0c0', 0.7) +
    SETTINGS[setting](colour, name) +
    (scene?.() ?? '') +
    (hero ? stand({ hero, x: 480, y: 430, height: 270, ...stance }) : '') +
    (front?.() ?? '') +
    brocade(colour) +
    headlineOn(colour, headline)
  );
}

/** For a page that is one scene: from y -72 down to 928. */
export const backdrop = (name: string, draw: () => string): Picture => ({
  address: `res/ui/huodong_${name}.jpg`,
  width: W,
  height: H,
  scale: 1.5,
  room: 120,
  draw: () => place(0, ABOVE, draw()),
});

/** `entries = [{ pictures: [banner('qiandao', { … })] }]`; a page shows it by the same name. */
export const banner = (name: string, look: Banner): Picture => backdrop(name, () => paint(name, look));
