/*
 * Supplies the colours and plants with which the gauntlet's mountain, cards and stations are
 * painted. The drawing functions take a `Look` and read its colours by role, so the same shapes
 * serve for three moods. Plants differ in shape as well, so each look brings its own function for
 * them: the first two are built by `grove`, the third switches between dead trees and crystals.
 */
import { mix } from '../../../draw/colour';
import { glow } from '../../../draw/glow';
import { blob, line, place } from '../../../draw/shape';
import { pine, tree } from '../../scene/nature';

/** The same mountain on a spring morning, an autumn evening and a haunted night. */
export interface Look {
  /**
   * `heavens` sets these at 0, 0.6 and 1 of the height, and also mixes the low colour into the
   * distant mountains.
   */
  sky: readonly [top: string, middle: string, low: string];
  sun: string;
  /**
   * Also mixed into the rock of the ledges.
   */
  far: string;
  mist: string;
  rock: string;
  grass: string;
  road: string;
  water: string;
  /**
   * For the wooden and painted parts; battlements take `stone`.
   */
  wall: string;
  /**
   * The palace ignores this and keeps its own golden roof.
   */
  roof: string;
  stone: string;
  flag: string;
  /** What drifts through the air. */
  motes: string;
  /** Something about 170 high at scale 1. */
  plant(x: number, y: number, scale: number, number: number): string;
}

/**
 * A remainder of 2 gives a pine, so the index into `colours` is only 0 or 1 and two colours
 * suffice. Number 4, for instance, gives a tree in the second colour.
 */
const grove =
  (colours: readonly string[]): Look['plant'] =>
  (x, y, scale, number) =>
    number % 3 === 2 ? pine(x, y, scale, x > 320) : tree(x, y, scale, colours[number % 3]!, `${number}`);

/**
 * Rooted at 0,0 and stroked twice by `deadTree`: the dark stroke of 15 leaves an outline of 3.5
 * around the lighter one of 8.
 */
const BRANCHES =
  'M0,0 Q6,-50 -6,-90 Q-14,-126 6,-164 M-2,-66 Q30,-80 44,-122 M28,-86 L62,-88 M-6,-96 Q-40,-104 -52,-142';

const deadTree = (x: number, y: number, scale: number) =>
  place(
    x,
    y,
    line(BRANCHES, '#150a20', 15) +
      line(BRANCHES, '#4a3558', 8) +
      glow(50, -64, 30, '#6af0d8', 0.9) +
      glow(-48, -108, 22, '#6af0d8', 0.9),
    x > 320 ? -scale : scale,
  );

/**
 * The upright middle crystal comes last, to stand in front of the two leaning ones.
 */
const crystals = (x: number, y: number, scale: number) =>
  place(
    x,
    y,
    glow(0, -40, 90, '#e05af0', 0.55) +
      [
        'M-14,0 L-52,-48 L-50,-76 L-24,-60 L4,0 Z',
        'M0,0 L28,-62 L54,-72 L54,-44 L20,0 Z',
        'M-14,2 L-20,-88 L0,-124 L20,-88 L14,2 Z',
      ]
        .map((d, index) => blob(d, mix('#8a3cd0', '#f08af0', index / 3), { shades: ['M0,-130 h12 v140 h-12 z'] }))
        .join(''),
    scale,
  );

/**
 * The position sets the number in the file names. A fourth look would also need a fourth entry in
 * the station list inside `card`.
 */
export const LOOKS: readonly Look[] = [
  {
    sky: ['#2f7fd0', '#8fd0f4', '#f0fbff'],
    sun: '#fffbe0',
    far: '#7aa8d0',
    mist: '#ffffff',
    rock: '#a08c7c',
    grass: '#86c058',
    road: '#f0dcae',
    water: '#6cc8f0',
    wall: '#c2402e',
    roof: '#2f8f7c',
    stone: '#ddd0b8',
    flag: '#e2402c',
    motes: '#ffc0d4',
    plant: grove(['#ff9ab8', '#5aae5a']),
  },
  {
    sky: ['#5b3f98', '#f0807a', '#ffdca0'],
    sun: '#fff0c4',
    far: '#b0688c',
    mist: '#ffe4cc',
    rock: '#a8684c',
    grass: '#d8a844',
    road: '#fbe8c4',
    water: '#6ab8d8',
    wall: '#a82c28',
    roof: '#3a6ab8',
    stone: '#e0c8a8',
    flag: '#2f7fd6',
    motes: '#f0602c',
    plant: grove(['#e2482c', '#f08a28']),
  },
  {
    sky: ['#0e0820', '#3a1650', '#a82c58'],
    sun: '#ff7a6a',
    far: '#3c1c50',
    mist: '#b078d0',
    rock: '#4c3c62',
    grass: '#5c5490',
    road: '#b4a4c8',
    water: '#58e0d0',
    wall: '#6a2c78',
    roof: '#c02c40',
    stone: '#9888b0',
    flag: '#38c8b0',
    motes: '#ff8a5a',
    // The mountain passes `index * 4 + gap`, so on a ledge even gaps get a dead tree and odd gaps
    // crystals.
    plant: (x, y, scale, number) => (number % 2 ? crystals : deadTree)(x, y, scale),
  },
];
