/** Where the three card events take place. All is drawn in the points of the screen; y 104 to 896 is in sight. */
import { dark, light } from '../../../draw/colour';
import { glow, rays } from '../../../draw/glow';
import { gradient, type Stop } from '../../../draw/paint';
import { circle, ellipse, line, place, rect } from '../../../draw/shape';
import type { Picture } from '../../picture';
import { balustrade, hall, lanternRope } from '../../scene/building';
import { cloud, crane, island, lotus, mountains, petals, sparks, tree, waterfall } from '../../scene/nature';
import { type Banner, backdrop, banner, headlineOn } from '../banner';

/**
 * The bounds of a view: 1000 points from TOP to BOTTOM, which `backdrop` moves down by 72 to begin
 * at the picture's upper edge.
 */
const W = 640;
const TOP = -72;
const BOTTOM = 928;
/**
 * Where the ground or water begins. Buildings and shores are set by it, so they move along when it
 * changes.
 */
export const HORIZON = 590;

/**
 * One place serves two kinds of pages: `eventScene` paints its `view`, while `eventBanner` takes
 * only colour and setting and leaves the scenery to the banner.
 */
export interface EventPlace {
  colour: string;
  /** Of its pages with a board. */
  setting: Banner['setting'];
  /**
   * Has to fill the whole height from TOP to BOTTOM, as `eventScene` lays nothing beneath it.
   */
  view(): string;
}

/**
 * Stops are fractions of the band's own height. From TOP to HORIZON it is 662, so a stop at 0.55
 * lies near y 292.
 */
const band = (from: number, to: number, ...stops: Stop[]) => rect(0, from, W, to - from, { fill: gradient(stops) });

/**
 * Thirteen joints run towards the viewer, 60 apart at the horizon and 190 at the bottom; the one
 * with i = 6 stands upright at x 320. The cross joints spread in the same sense, with gaps of 32,
 * 46, 65 and 90, and that makes the floor look flat.
 */
const paving = (colour: string) =>
  line(
    Array.from({ length: 13 }, (_, i) => `M${320 + (i - 6) * 60},${HORIZON} L${320 + (i - 6) * 190},${BOTTOM}`).join(
      ' ',
    ) + [22, 54, 100, 165, 255].map((y) => ` M0,${HORIZON + y} H${W}`).join(''),
    colour,
    2,
    0.3,
  );

/**
 * Each ray is drawn straight up from 0,0 and then turned, 16 times 22.5 degrees for the full
 * circle.
 */
const firework = (x: number, y: number, radius: number, colour: string) =>
  glow(x, y, radius * 1.3, colour, 0.4) +
  Array.from({ length: 16 }, (_, i) => {
    // Every other ray is shorter: with a radius of 62 the sparks sit at 62 and 43.4 by turns.
    const reach = radius * (i % 2 ? 0.7 : 1);
    return place(
      x,
      y,
      line(`M0,${-reach * 0.35} V${-reach * 0.85}`, colour, 2) + circle(0, -reach, 2.4, { fill: '#fff' }),
      1,
      i * 22.5,
    );
  }).join('');

/** The flip cards: a lantern fair. */
export const FAIR: EventPlace = {
  colour: '#b02a4a',
  setting: 'festival',
  // Painted from back to front. The ground comes after mountains and halls, so anything of them
  // below the horizon is hidden, and the balustrade stands before its edge.
  view: () =>
    band(TOP, HORIZON, [0, '#2a0c34'], [0.55, '#8e2250'], [1, '#ff9a5a']) +
    sparks('fair', 40, 0, TOP, W, 460, '#ffe9a0') +
    firework(500, 250, 62, '#ffd24a') +
    firework(130, 320, 44, '#ff9ad0') +
    firework(400, 170, 32, '#8fe0ff') +
    mountains('fair', W, HORIZON, 150, '#6a1c48', '#d8605a') +
    hall(320, HORIZON, 170, 2, { roof: '#5a2450', wall: '#d8785a' }).drawing +
    hall(30, HORIZON, 190, 3, { roof: '#3c2a66' }).drawing +
    hall(610, HORIZON, 190, 3, { roof: '#3c2a66' }).drawing +
    lanternRope(60, 440, 580, 440, 11, 0.42) +
    band(HORIZON, BOTTOM, [0, '#9a4448'], [1, '#2c0e24']) +
    paving('#ffc890') +
    balustrade(-10, 650, HORIZON + 4, 22, '#e8c0a8'),
};

/** The weekly cards: the lake of the tree god. */
export const GARDEN: EventPlace = {
  colour: '#1f8f74',
  setting: 'blossom',
  // The waterfall's height is HORIZON - 384, so it ends just where the water starts. The water is
  // painted after it, and the near tree and the lotus after the water, or they would drown. The
  // four ripples start further right and close their gap line by line, from 330 down to 240, so
  // that they don't look like a grid.
  view: () =>
    band(TOP, HORIZON, [0, '#14586a'], [0.55, '#58c0b0'], [1, '#f4f8d0']) +
    rays(320, 400, 620, 22, '#fffbe0', 0.16) +
    mountains('garden far', W, HORIZON - 20, 270, '#7cc4b8', '#e0f4dc') +
    mountains('garden', W, HORIZON, 150, '#2f8a74', '#a8dcb8') +
    island(566, 380, 170) +
    waterfall(540, 384, 34, HORIZON - 384) +
    tree(590, 378, 0.9, '#ffb0c8', 'island') +
    cloud(40, 380, 1.2, 0.7) +
    crane(120, 300, 0.8) +
    crane(170, 330, 0.55) +
    band(HORIZON, BOTTOM, [0, '#8adcc8'], [0.4, '#23907f'], [1, '#0a3440']) +
    [30, 70, 130, 200]
      .map((y, i) => line(`M${20 + i * 24},${HORIZON + y} h70 m${330 - i * 30},8 h110`, '#e8fff4', 2.5, 0.4))
      .join('') +
    tree(30, HORIZON + 8, 1.7, '#ffb0c8', 'shore') +
    lotus(60, 760, 1.3) +
    lotus(590, 750, 1.2) +
    lotus(520, 616, 0.7) +
    lotus(130, 622, 0.7, false) +
    petals('garden', 36, 0, 100, W, 620),
};

/**
 * Rock and hall get the same point, which puts the hall on the island. One colour does for its
 * roof and the light behind it, and two shades of the rock's colour tie the walls to the ground.
 */
const shrine = (x: number, y: number, colour: string, rock: string) =>
  glow(x, y - 40, 150, colour, 0.6) +
  island(x, y, 150, light(rock, 0.3), rock) +
  hall(x, y, 74, 3, { roof: colour, wall: light(rock, 0.4), floor: 32, terrace: 8 }).drawing;

/** The gods and demons: an eclipse, with heaven to its left and the abyss to its right. */
export const RIFT: EventPlace = {
  colour: '#5b2fa6',
  setting: 'night',
  // One band fills the whole height, for there is no ground here; HORIZON only sets the height of
  // haze and clouds. The dark disc shares its centre, 320,400, with the glow before it: 168
  // against 260, which leaves a ring of light. Pale clouds go to the left and dark ones to the
  // right, like the two shrines.
  view: () =>
    band(TOP, BOTTOM, [0, '#0e0a2c'], [0.5, '#45238c'], [0.7, '#7a3aa0'], [1, '#120826']) +
    glow(-20, 380, 400, '#ffc860', 0.75) +
    glow(660, 400, 380, '#f02860', 0.65) +
    sparks('rift', 60, 0, TOP, W, 620, '#ffffff') +
    rays(320, 400, 520, 30, '#e8d0ff', 0.16) +
    glow(320, 400, 260, '#ffe0b0', 1) +
    circle(320, 400, 168, { fill: '#25124e', stroke: '#fff0c8', width: 5 }) +
    line('M590,110 l-34,80 l30,8 l-44,96 m14,-104 l-40,30', '#ffd0f0', 3.5, 0.85) +
    shrine(62, 440, '#e8b030', '#c8a890') +
    shrine(580, 470, '#c02050', '#40285a') +
    ellipse(320, HORIZON + 90, 520, 80, { fill: dark('#5b2fa6', 0.4), alpha: 0.5 }) +
    cloud(-50, HORIZON + 10, 2, 0.75, '#ffe2b0') +
    cloud(90, HORIZON + 70, 1.6, 0.5, '#e8c0c8') +
    cloud(470, HORIZON + 16, 2, 0.75, '#8a2a6a') +
    cloud(380, HORIZON + 84, 1.6, 0.5, '#5a2478'),
};

/** The backdrop of a page that is one scene at the event's place. Its headline takes y 106 to 204 at the left. */
export const eventScene = (
  name: string,
  { colour, view }: EventPlace,
  headline: string,
  scene?: () => string,
): Picture => ({
  ...backdrop(name, () => view() + (scene?.() ?? '') + place(0, -72, headlineOn(colour, headline))),
  room: 200,
});

/** That of a page with a board. */
export const eventBanner = (name: string, { colour, setting }: EventPlace, look: Omit<Banner, 'colour'>): Picture =>
  banner(name, { colour, setting, ...look });
