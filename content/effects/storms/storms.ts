/**
 * The rage skills that take a whole side. 0,0 is the middle of its six places, and the caster stands to the left. The
 * first blow of a clip follows its effect within a tenth of a second, so they begin at full force.
 */
import { faded, place } from '../../draw/shape';
import type { Key, Shade } from '../../skeleton/clip';
import type { SkeletonSource } from '../../skeleton/files';
import { puppetOf, type Thing } from '../../skeleton/puppet';
import type { Puppet } from '../../skeleton/skeleton';
import { halo } from '../halo';
import { burst, ring } from '../shapes';
import { crags, cut, drop, flames, ghost, lotus, meteor, sword, whirlwind } from './things';

const LENGTH = 1;
const FALL = 0.14;
/** What rises stays below the numbers over the heads, which a storm would cover. */
const RISEN = 0.6;
type Spot = readonly [x: number, y: number];

/** In the order in which they are struck: the six places, then beside them. Between the lanes the numbers show. */
const SIDE: readonly Spot[] = [
  [-58, 4],
  [-58, 162],
  [-58, -154],
  [50, -18],
  [50, -176],
  [50, 140],
  [-4, 18],
  [-128, 168],
  [-4, -142],
  [-128, 10],
  [-4, 176],
  [-128, -148],
];
/** From the middle of the field over the far side. */
const FIELD: readonly Spot[] = [
  ...SIDE.map(([x, y]): Spot => [x + 200, y]),
  ...Array.from({ length: 10 }, (_, i): Spot => [-70 + ((i * 53) % 150), -190 + ((i * 167) % 420)]),
];

/** Things that each show for a while, under one light on the ground. */
class Storm {
  private readonly things: Record<string, Thing> = {};
  private readonly bones: Record<string, Key[]> = {};
  private readonly shades: Record<string, Shade[]> = {};

  constructor(colour: string, x = 0) {
    const light = { svg: halo(0, 0, 200, colour, 0.3, 330), x, y: -30, add: true, detail: 0.15 };
    this.add(light, [{ at: 0 }, { at: LENGTH }], 0.1, 0.5);
  }

  /** It is seen from its first key to its last. */
  add(thing: Thing, keys: Key[], fadeIn = 0.02, fadeOut = 0.16): void {
    const name = `p${Object.keys(this.things).length}`;
    const [from, to] = [keys[0]!.at, keys.at(-1)!.at];
    this.things[name] = thing;
    this.bones[name] = keys;
    this.shades[name] = [
      ...(from > 0 ? [{ at: 0, alpha: 0 }] : []),
      { at: from, alpha: 0 },
      { at: from + fadeIn, alpha: 1 },
      { at: to - fadeOut, alpha: 1 },
      { at: to, alpha: 0 },
    ];
  }

  get puppet(): Puppet {
    return puppetOf(this.things, { storm: { length: LENGTH, bones: this.bones, shades: this.shades } }, 1, 1.6);
  }
}

const sized = (at: number, scaleX: number, scaleY = scaleX): Key => ({ at, ease: 'out', scaleX, scaleY });

interface Shower {
  colour: string;
  falls?: string;
  /** Degrees from upright, and whether it stays in the ground. */
  slant?: number;
  sticks?: boolean;
  rises?: string;
  gentle?: boolean;
  spots?: readonly Spot[];
}

/** Spot after spot, something comes down, the ground flashes, and something rises from it. */
function shower({ colour, falls, slant = 0, sticks, rises, gentle, spots = SIDE }: Shower): Puppet {
  const storm = new Storm(colour, spots === SIDE ? 0 : 160);
  const away = { x: -420 * Math.tan((slant * Math.PI) / 180), y: 420, turn: slant };
  const timed = spots.map(([x, y], i) => ({ x, y, at: 0.08 + (0.42 * i) / spots.length }));
  // What is lower on the screen stands in front.
  for (const { x, y, at } of timed.sort((a, b) => a.y - b.y)) {
    const wave = place(0, 0, ring(60, 7, colour), 1, 0, 0.32);
    storm.add({ svg: wave, x, y, detail: 0.7 }, [sized(at, 0.3), sized(at + 0.4, 1.4)], 0.02, 0.28);
    if (rises) {
      const grown = [
        sized(at - 0.04, 0.7, 0.1),
        sized(at + 0.1, 1, 1.1),
        sized(at + 0.3, 1),
        sized(at + 0.5, 0.85, 1.15),
      ];
      storm.add({ svg: faded(0.88, place(0, 0, rises, RISEN)), x, y }, grown);
    }
    if (falls) {
      const landed: Key = { at, ease: 'even', turn: slant };
      const keys = [{ ...away, at: Math.max(0, at - FALL) }, landed, { ...landed, at: at + (sticks ? 0.45 : 0.06) }];
      storm.add({ svg: falls, x, y }, keys, 0.02, sticks ? 0.2 : 0.05);
    }
    if (!gentle)
      storm.add(
        { svg: burst(56, colour), x, y: y - 10, detail: 0.6 },
        [sized(at, 0.4), sized(at + 0.22, 1.2)],
        0.02,
        0.14,
      );
  }
  return storm.puppet;
}

/** Great cuts, one across the other. */
function cuts(colour: string): Puppet {
  const storm = new Storm(colour);
  [-72, 66, -100, -48, 84].forEach((turn, i) => {
    const at = i * 0.09;
    const place = { x: -50 + (i % 3) * 16, y: -60 + (i % 2) * 16 };
    const keys = [sized(at, 0.2, 1.6), sized(at + 0.1, 1, 1.2), sized(at + 0.45, 1.15, 0.15)];
    storm.add(
      { svg: cut(colour), ...place, detail: 0.8 },
      keys.map((key) => ({ ...key, turn })),
    );
  });
  storm.add(
    { svg: burst(110, colour), x: -40, y: -44, add: true, detail: 0.4 },
    [sized(0.42, 0.3), sized(0.8, 1.4)],
    0.03,
    0.3,
  );
  return storm.puppet;
}

const STORMS: Readonly<Record<string, () => Puppet>> = {
  dilie: () => shower({ colour: '#ffb04a', rises: crags('#ffd66a') }),
  rongyan: () => shower({ colour: '#ff4a1e', rises: flames() + crags('#ff6a1e') }),
  liuxing: () => shower({ colour: '#ff5a1e', falls: place(0, 0, meteor('#f0461a'), 0.7), slant: 28, rises: flames() }),
  jufeng: () => shower({ colour: '#6ae0d0', rises: whirlwind('#6ae0d0') }),
  youhun: () => shower({ colour: '#a04ae8', rises: ghost('#a04ae8'), gentle: true }),
  wanjian: () =>
    shower({ colour: '#58b8ff', falls: place(0, 0, sword('#58b8ff'), 0.6), slant: 22, sticks: true, spots: FIELD }),
  luanwu: () => cuts('#ffb42a'),
  xueren: () => cuts('#f0283c'),
  ganlin: () => shower({ colour: '#45e07c', falls: drop('#45e07c'), rises: lotus('#45e07c'), gentle: true }),
  shengguang: () => shower({ colour: '#ffc03a', falls: drop('#ffc03a'), rises: lotus('#ff9ab8'), gentle: true }),
};

export const stormSkeletons: readonly SkeletonSource[] = Object.entries(STORMS).map(([name, puppet]) => ({
  address: `res/ani/effect/${name}/skeleton.json`,
  puppet,
}));
