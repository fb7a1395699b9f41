/*
 * Describes one small jointed figure as plain data: bones that hang from a root, a slot for each
 * drawn part, one skin, and a looping-length idle animation of 1.6 seconds. The helpers run once
 * while the module loads and only fill in that literal. A slot takes the part of its name before
 * the underscore as its attachment, and the skin entries are keyed by region name, so ear_left and
 * ear_right both find ear.
 */
import type { SkeletonFile } from '../animation/skeletonFile';

/** Regions of the spirit's picture, with what is drawn in them. */
export const REGIONS = {
  body: [0, 0, 96, 108],
  head: [100, 0, 128, 112],
  ear: [232, 0, 44, 76],
  hand: [232, 80, 40, 40],
  tail: [280, 0, 72, 72],
} as const;

const part = (name: keyof typeof REGIONS, x: number, y: number, rotation = 0) => {
  const [, , width, height] = REGIONS[name];
  // Halves the region's size, so the 96 × 108 body stands 48 × 54 in the skeleton's units.
  return { [name]: { x, y, rotation, width: width / 2, height: height / 2 } };
};
/**
 * Spreads the angles evenly over 1.6 seconds: five fall at 0, 0.4, 0.8, 1.2 and 1.6, three at 0,
 * 0.8 and 1.6. It needs at least two, since one alone would divide zero by zero.
 */
const swing = (...angles: readonly number[]) => ({
  rotate: angles.map((angle, index) => ({
    time: (index * 1.6) / (angles.length - 1),
    angle,
    curve: [0.4, 0, 0.6, 1] as const,
  })),
});
/**
 * Its last key also falls at 1.6, so it ends together with every swing.
 */
const rise = (height: number) => ({
  translate: [0, height, 0].map((y, index) => ({ time: index * 0.8, y, curve: [0.4, 0, 0.6, 1] as const })),
});

/** A little spirit that breathes, wags its tail and moves its ears. */
export const spirit: SkeletonFile = {
  bones: [
    { name: 'root' },
    { name: 'body', parent: 'root', y: 4 },
    { name: 'tail', parent: 'body', x: 16, y: 12 },
    { name: 'head', parent: 'body', y: 48 },
    { name: 'ear_left', parent: 'head', x: -20, y: 38, rotation: 14 },
    { name: 'ear_right', parent: 'head', x: 20, y: 38, rotation: -14 },
    { name: 'hand_left', parent: 'body', x: -22, y: 34 },
    { name: 'hand_right', parent: 'body', x: 22, y: 34 },
  ],
  slots: (['tail', 'ear_left', 'ear_right', 'body', 'head', 'hand_left', 'hand_right'] as const).map((name) => ({
    name,
    bone: name,
    attachment: name.split('_')[0]!,
  })),
  skins: {
    default: {
      tail: part('tail', 14, 10),
      body: part('body', 0, 26),
      head: part('head', 0, 24),
      ear_left: part('ear', 0, 14),
      ear_right: part('ear', 0, 14),
      hand_left: part('hand', 0, -8),
      hand_right: part('hand', 0, -8),
    },
  },
  regions: REGIONS,
  animations: {
    idle: {
      bones: {
        body: rise(3),
        head: swing(0, 4, 0, -4, 0),
        tail: swing(0, 18, 0, 18, 0),
        ear_left: swing(0, 8, 0),
        ear_right: swing(0, -8, 0),
        hand_left: swing(0, -16, 0),
        hand_right: swing(0, 16, 0),
      },
    },
  },
};
