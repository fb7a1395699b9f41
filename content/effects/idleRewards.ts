/** The chest of the campaign, and the light behind what comes out of it. */

import { coins } from '../art/common/coins';
import { ingot } from '../art/common/tokens';
import { chest } from '../art/kit/chest';
import { ellipse, place } from '../draw/shape';
import type { Clip, Key, Shade } from '../skeleton/clip';
import type { SkeletonSource } from '../skeleton/files';
import { between } from '../skeleton/loops';
import { puppetOf, type Thing } from '../skeleton/puppet';
import { Scene } from '../skeleton/scene';
import type { Puppet } from '../skeleton/skeleton';
import { halo } from './halo';
import { pulse, turningRays, twinkle } from './lights';
import { star } from './shapes';

const RED = '#c23a2a';
/**
 * A single key at alpha 0, for parts that a clip leaves out.
 */
const GONE: Shade[] = [{ at: 0, alpha: 0 }];
/** Where the coins fly when it is emptied: sideways, and how high. */
const THROWS = [
  [-70, 96],
  [-42, 140],
  [-12, 112],
  [16, 156],
  [44, 122],
  [72, 92],
] as const;

/**
 * The names coin0 to coin5 tie a coin's drawing to its keys and shades, so things, bones and
 * shades are all built through here.
 */
const eachCoin = <T>(make: (x: number, y: number, index: number) => T) =>
  Object.fromEntries(THROWS.map(([x, y], index) => [`coin${index}`, make(x, y, index)]));

const spill = () =>
  place(-78, -26, coins.gold(), 0.3) +
  place(-58, -20, coins.gold(), 0.26) +
  place(20, -20, coins.gem(), 0.26) +
  place(38, -32, ingot(), 0.42);

/** Shut while there is nothing in it, brimming when there is, bursting when it is claimed. Stands on 0,0. */
function treasureChest(): Puppet {
  const drawn = (state: 'closed' | 'open') => place(-68, -130, chest(state, RED), 1.36);
  // Here y counts downwards as in SVG, but in the keys below it counts upwards from where the part
  // stands. A coin that starts at -80 and flies to y 96 is then 176 above the ground.
  const things: Record<string, Thing> = {
    shadow: { svg: ellipse(0, -2, 66, 10, { fill: '#4a2814', alpha: 0.28 }) },
    light: { svg: halo(0, 0, 90, '#ffd24a', 0.7), y: -84, add: true, detail: 0.4 },
    chest: { svg: drawn('closed'), alternatives: { open: drawn('open') } },
    spill: { svg: spill() },
    ...eachCoin((_x, _y, index) => ({ svg: place(-17, -17, index % 3 ? coins.gold() : coins.gem(), 0.34), y: -80 })),
    gleam: { svg: star(18, '#fff6d8'), x: 24, y: -92, add: true },
  };
  const noCoins = eachCoin(() => GONE);
  const open = { chest: [{ at: 0, name: 'open' }] };

  // The first and last key are both the rest pose, so the loop closes without a jerk. No picture
  // is named, so the chest stays closed.
  const ShortTime: Clip = {
    length: 2.4,
    loop: true,
    bones: { chest: [{ at: 0 }, { at: 1.2, ease: 'soft', scaleX: 1.02, scaleY: 0.98 }, { at: 2.4, ease: 'soft' }] },
    shades: { ...noCoins, light: GONE, spill: GONE, gleam: GONE },
  };
  // Still until 1.4, then a crouch, a jump of 10, a squashed landing and rest again at 2.04. The
  // last key must stay at LongTime's length.
  const hop: Key[] = [
    { at: 0 },
    { at: 1.4 },
    { at: 1.52, scaleX: 1.06, scaleY: 0.93 },
    { at: 1.7, ease: 'out', y: 10, turn: 3, scaleX: 0.97, scaleY: 1.04 },
    { at: 1.88, ease: 'in', scaleX: 1.05, scaleY: 0.94 },
    { at: 2.04, ease: 'out' },
    { at: 2.6 },
  ];
  // The light dims and returns once in a loop, the gleam comes twice, so about every 1.3.
  const LongTime: Clip = {
    length: 2.6,
    loop: true,
    bones: { chest: hop },
    pictures: open,
    shades: {
      ...noCoins,
      light: between(2.6, 1, { alpha: 0.7 }, { alpha: 0.25 }),
      gleam: between(2.6, 2, { alpha: 0 }, { alpha: 1 }),
    },
  };
  // Full until `from`, then fading to nothing at 0.9, the length of Receive. `from` has to be
  // earlier than that.
  const fading = (from: number): Shade[] => [
    { at: 0, alpha: 1 },
    { at: from, alpha: 1 },
    { at: 0.9, alpha: 0 },
  ];
  // Starts squashed, as if struck, and does not loop. Coins grow out of the chest, reach their
  // throw at 0.45 and sink by 70 while drifting on: the first goes from -70,96 to -91,26. They
  // fade from 0.6, so they vanish in the air. The spill goes first, since its contents are what
  // flies.
  const Receive: Clip = {
    length: 0.9,
    bones: {
      chest: [
        { at: 0, scaleX: 1.14, scaleY: 0.84 },
        { at: 0.2, ease: 'out', y: 16, scaleX: 0.92, scaleY: 1.14 },
        { at: 0.42, ease: 'in', scaleX: 1.06, scaleY: 0.94 },
        { at: 0.6, ease: 'out' },
      ],
      light: [{ at: 0 }, { at: 0.4, ease: 'out', scaleX: 2, scaleY: 2 }],
      ...eachCoin((x, y): Key[] => [
        { at: 0, scaleX: 0.4, scaleY: 0.4 },
        { at: 0.45, ease: 'out', x, y, turn: x * 2 },
        { at: 0.9, ease: 'in', x: x * 1.3, y: y - 70, turn: x * 3 },
      ]),
    },
    pictures: open,
    shades: { ...eachCoin(() => fading(0.6)), light: fading(0.3), spill: fading(0.1), gleam: GONE },
  };
  return puppetOf(things, { ShortTime, LongTime, Receive });
}

/** Around 0,0; drawn small, to be shown at twice its size. */
function harvestLight(): Puppet {
  // One round lasts 12. The two sets of rays turn once in it, in opposite directions, and the glow
  // breathes four times, so once in 3.
  const scene = new Scene(12);
  turningRays(scene, 0, 0, 170, '#ffe27a');
  turningRays(scene, 0, 0, 130, '#fff0b8', -1);
  pulse(scene, 0, 0, 110, '#ffc83a', 4);
  twinkle(scene, [-140, -70, 280, 80], 8, '#fff0a8', 9);
  return scene.puppet(halo(0, 0, 120, '#ffb83a', 0.4));
}

/**
 * The builders are handed over uncalled, so loading this module draws nothing.
 */
export const idleRewardSkeletons: readonly SkeletonSource[] = [
  { address: 'view_assets/guaji/ani/chest/skeleton.sk', puppet: treasureChest },
  { address: 'view_assets/guaji/ani/light/skeleton.sk', puppet: harvestLight },
];
