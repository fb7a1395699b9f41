/** The group picture of each fetter: its heroes at the place of their story, and its name at the left. */
import { colours, dark, light } from '../../draw/colour';
import { glow, rays } from '../../draw/glow';
import { clipped, gradient } from '../../draw/paint';
import { circle, faded, path, place, rect, roundRect } from '../../draw/shape';
import { label } from '../../draw/text';
import { heroCollection } from '../../tables/hero/heroCollection';
import { type FetterName, type HeroFetterRow, heroFetters } from '../../tables/hero/heroFetters';
import { wisp } from '../common/tokens';
import type { Entry } from '../picture';
import { banner, hall, lantern, lanternRope } from '../scene/building';
import { cloud, crane, island, lotus, mountains, petals, pine, sky, sparks, stone, tree } from '../scene/nature';
import { stand } from '../scene/summit';

/**
 * Width of the picture, which the settings also use to spread their scenery.
 */
const W = 548;
/**
 * Height of the picture; the ground fills what lies between HORIZON and here.
 */
const H = 220;
/**
 * Where sky and ground meet. Palaces, trees and banners take their foot from it, so moving it
 * moves them along, but not the heroes, whose feet have a height of their own.
 */
const HORIZON = 168;
/** The heroes stand between these. */
const [LEFT, RIGHT] = [92, 536];

/**
 * What changes from one fetter to the next; groupPicture adds the heroes, the scroll and the
 * frame, which are common to them.
 */
interface Setting {
  /** Above, and at the horizon. */
  air: readonly [string, string];
  /**
   * Lightened at the horizon and darkened towards the lower edge, so a middle tone works best.
   */
  ground: string;
  /**
   * Painted over mountains and ground but before the heroes, who may cover it.
   */
  behind(): string;
  /**
   * Painted after the heroes, so it can lie over them, yet before the name scroll, which stays
   * readable.
   */
  before(): string;
}

/**
 * The halo reaches 2.2 times the radius: a moon of 36 shines out to about 79.
 */
const moon = (x: number, y: number, r: number, colour = '#fff8dc') =>
  glow(x, y, r * 2.2, colour, 0.7) + circle(x, y, r, { fill: colour });
/**
 * The hall is built at 0,0 and then shrunk to 0.7, so a width of 300 takes 210 in the picture. It
 * is a little transparent, which sets it back behind the heroes.
 */
const palace = (x: number, w: number, storeys: number, roof: string) =>
  faded(0.8, place(x, HORIZON + 4, hall(0, 0, w, storeys, { roof }).drawing, 0.7));
/**
 * Spreads the tints evenly from x 112 to 516; four of them stand at 112, about 247, about 381 and
 * 516. It needs at least two, since a single one would divide zero by zero.
 */
const banners = (...tints: string[]) =>
  tints.map((tint, i) => banner(112 + (i * 404) / (tints.length - 1), HORIZON, 0.9, tint, i % 2 === 1)).join('');
/**
 * Gives back a function, not a drawing, so that it can be used directly as a setting's before.
 * Where it is joined to other drawings, it has to be called once more.
 */
const blown = (colour: string) => () => petals(colour, 18, 80, 10, W - 80, H - 30, colour);
/**
 * Works like blown: the first call chooses the colour, the second one draws.
 */
const embers = (colour: string) => () => sparks(colour, 16, 90, 14, W - 100, H - 40, colour);
/**
 * Takes no colour, so it is itself the function that a setting needs.
 */
const mist = () => cloud(50, 214, 0.9, 0.8) + cloud(420, 218, 0.9, 0.8);

/**
 * The type asks for a setting under each fetter name, so a new name in the table does not compile
 * until it has one here.
 */
const SETTINGS: Record<FetterName, Setting> = {
  蜀汉栋梁: {
    air: ['#7ab8e8', '#ffe6dc'],
    ground: '#7cb356',
    behind: () => [120, 250, 390, 510].map((x) => tree(x, HORIZON + 4, 0.9, '#ffa6c0', `peach${x}`)).join(''),
    before: blown('#ffd0dc'),
  },
  乱世风云: {
    air: ['#5a2a5a', '#f09a5a'],
    ground: '#9a6a4a',
    behind: () => palace(314, 300, 2, '#7a2a24') + lanternRope(80, 8, W, 8, 7),
    before: embers('#ffd88a'),
  },
  兵家奇才: {
    air: ['#8a4a2a', '#f6d08a'],
    ground: '#b08a52',
    behind: () => moon(420, 70, 36, '#ffe2a0') + banners('#c8382c', '#2f5fa8', '#c8382c', '#2f5fa8'),
    before: blown('#f0c070'),
  },
  火焰之家: {
    air: ['#5a1010', '#ff8a2a'],
    ground: '#6a2a1a',
    behind: () => glow(314, HORIZON, 260, '#ffd23a', 0.8, 110) + stone(110, HORIZON + 8, 70, '#5a3028'),
    before: embers('#ffb03a'),
  },
  千年妖姬: {
    air: ['#2a2060', '#c88ad0'],
    ground: '#4a6aa8',
    behind: () => moon(314, 74, 64, '#ffe6f4') + tree(520, HORIZON + 6, 0.9, '#b888e0', 'wisteria'),
    // The second pair of brackets calls what blown gives back; without it the text of a function
    // would end up in the drawing.
    before: () => lotus(104, 204, 0.7) + lotus(244, 212, 0.5, false) + lotus(516, 206, 0.7) + blown('#f4c8ff')(),
  },
  四方妖王: {
    air: ['#14382e', '#9ad07a'],
    ground: '#5a6a3a',
    behind: () => pine(100, HORIZON + 6, 0.8) + pine(530, HORIZON + 6, 0.8, true) + moon(314, 40, 24, '#eaffc8'),
    before: embers('#d8ff8a'),
  },
  玉虚门下: {
    air: ['#3a78c0', '#eaf6ff'],
    ground: '#c8d8e8',
    behind: () => palace(314, 200, 3, '#2e8f6c') + crane(130, 34, 0.8) + crane(490, 28, 0.6),
    before: mist,
  },
  蓬莱仙会: {
    air: ['#2aa0b0', '#f4fbd8'],
    ground: '#6ac0a8',
    behind: () => island(130, 44, 90) + island(490, 36, 70) + crane(310, 26, 0.7),
    before: () => lotus(100, 208, 0.6) + lotus(520, 210, 0.6) + blown('#ffffff')(),
  },
  封神之战: {
    air: ['#3a3a7a', '#ffd27a'],
    ground: '#b89a6a',
    behind: () => glow(314, 90, 170, '#fff3c0', 0.9) + banners('#e0a21c', '#7b3bb0'),
    before: embers('#fff3c0'),
  },
  奔月之约: {
    air: ['#0e1848', '#5a78c8'],
    ground: '#8a9ad0',
    behind: () => moon(314, 92, 82) + palace(500, 110, 2, '#4a5aa8') + tree(112, HORIZON, 0.8, '#f0d060', 'cassia'),
    before: () => mist() + embers('#ffffff')(),
  },
  开天辟地: {
    air: ['#a83a2a', '#8ad8e8'],
    ground: '#a8865a',
    // Five small lights in a flat arch: x runs from 134 to 494 in steps of 90, and y is 32, 26,
    // 20, 26, 32.
    behind: () =>
      ['#ff5a4a', '#ffd23a', '#6ae08a', '#5ab8ff', '#d08aff']
        .map((tint, i) => moon(134 + i * 90, 20 + Math.abs(i - 2) * 6, 9, tint))
        .join(''),
    before: embers('#ffe9a0'),
  },
  幽冥地府: {
    air: ['#140a28', '#3a8a80'],
    ground: '#3a2a50',
    behind: () => palace(314, 320, 2, '#2a1a40') + lantern(104, 34, 0.6) + lantern(524, 34, 0.6),
    // The wisp floats in front of the heroes, shrunk to 0.42 so that it doesn't hide them.
    before: () => place(290, 168, wisp('#6af0d0'), 0.42) + embers('#8affe0')(),
  },
};

/** They turn to each other, and those in the middle stand in front. */
function group(lines: readonly number[]): string {
  // Falls on a hero when their number is odd and between two when it is even: 1 for three heroes,
  // 1.5 for four.
  const middle = (lines.length - 1) / 2;
  // The place in the row is kept before sorting, because x depends on it while the sorting only
  // decides who is painted first. With three heroes the outer ones come first, at x 166 and 462,
  // with their feet at 200 and a height of 160; the middle one follows at 314, with 206 and 168.
  // Each id must have a row in heroCollection.
  return lines
    .map((line, index) => ({ line, index, away: Math.abs(index - middle) }))
    .sort((a, b) => b.away - a.away)
    .map(({ line, index, away }) =>
      stand({
        hero: heroCollection.find(line)!.name,
        x: LEFT + ((index + 0.5) * (RIGHT - LEFT)) / lines.length,
        y: 206 - away * 6,
        height: 168 - away * 8,
        right: index < middle,
      }),
    )
    .join('');
}

/** A hanging scroll, written from the top down. */
function nameScroll(name: string, colour: string): string {
  // The lower edge has a notch at 48, the middle line on which the signs stand. Four signs sit at
  // 52, 94, 136 and 178, above the notch at 192; a fifth would fall below the scroll.
  const shape = 'M20,0 H76 V204 L48,192 L20,204 Z';
  return (
    path(shape, { fill: dark(colour, 0.55), stroke: colours.gold, width: 3 }) +
    [...name]
      .map((sign, i) => label(sign, 48, 52 + i * 42, 'title', { size: 40, width: 5, stroke: colours.rim }))
      .join('')
  );
}

/**
 * Turns a row of the table into the finished picture. The row's name must be a key of SETTINGS, as
 * the cast silences the compiler and an unknown name would throw here.
 */
function groupPicture({ name, fetterHeroIdHashType }: HeroFetterRow): string {
  const { air, ground, behind, before } = SETTINGS[name as FetterName];
  const [high, low] = air;
  const shape = roundRect(5, 5, W - 10, H - 10, 16);
  // The order is the depth: scenery, heroes, what floats before them, and the scroll on top.
  const scene =
    sky(W, H, [
      [0, high],
      [0.75, low],
    ]) +
    rays(314, 150, 340, 18, '#ffffff', 0.16) +
    mountains(name, W, HORIZON, 90, dark(high, 0.1), low) +
    rect(0, HORIZON, W, H - HORIZON, {
      fill: gradient([
        [0, light(ground, 0.25)],
        [1, dark(ground, 0.3)],
      ]),
    }) +
    behind() +
    group(fetterHeroIdHashType) +
    before() +
    nameScroll(name, high);
  // The dark plate lies under the scene and shows as a rim round it. Both lines follow the cut, so
  // the scene can't paint over them.
  return (
    path(roundRect(1, 1, W - 2, H - 2, 20), { fill: colours.rim }) +
    clipped(shape, scene) +
    path(shape, { stroke: colours.gold, width: 4 }) +
    path(roundRect(8, 8, W - 16, H - 16, 13), { stroke: '#fff0b8', width: 1.5, alpha: 0.7 })
  );
}

export const entries: Entry[] = [
  {
    pictures: heroFetters.rows.map((row) => ({
      address: row.icon,
      width: W,
      height: H,
      scale: 1.5,
      room: 200,
      // Runs when the picture is drawn, not when the list is built.
      draw: () => groupPicture(row),
    })),
  },
];
