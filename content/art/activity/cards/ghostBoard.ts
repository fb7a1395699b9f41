/** The nine palaces of the daily board, on a formation that floats before the eclipse. */

import { dark, light } from '../../../draw/colour';
import { glow } from '../../../draw/glow';
import { icon } from '../../../draw/icon';
import { circle, ellipse, line, path, place, roundRect } from '../../../draw/shape';
import { label } from '../../../draw/text';
import { boardTasks } from '../../../tables/activity/cards/ghostTasks';
import type { Entry, Picture } from '../../picture';
import { stand } from '../../scene/summit';
import { backdrop } from '../banner';
import { brocade } from '../festive';
import { eventBanner, RIFT } from './places';

/**
 * Columns and rows are 138 apart, so neighbouring cells keep a gap of 2.
 */
const CELL = 136;
const GOLD = '#ffd870';
/** The middles of the columns and rows as the page has them, and where their boxes stand. */
const COLUMNS = [112, 250, 388];
/**
 * Must stay in step with the page: the beams and the panel are laid by these numbers, but the
 * cells are separate pictures.
 */
const ROWS = [290, 428, 566];
/**
 * `x` serves the boxes at the ends of the rows, `y` those below the columns.
 */
const BOXES = { x: 540, y: 676 };

/**
 * Keyed by the goals of the table, so the type asks for a look for each goal that the table names.
 */
const LOOKS: Record<(typeof boardTasks)[number]['goal'], readonly [sign: string, colour: string]> = {
  claimIdleRewards: ['open-treasure-chest', '#3a9a4a'],
  sweep: ['whirlwind', '#2f8a9a'],
  convertGold: ['two-coins', '#c8902a'],
  summon: ['magic-portal', '#a83aa0'],
  fightArena: ['crossed-swords', '#c8402e'],
  fuseEquipment: ['anvil-impact', '#2f6fc0'],
  fightTower: ['pagoda', '#d8702a'],
  fightDungeons: ['scroll-unfurled', '#6a4ac0'],
  buyInShop: ['shop', '#2f9a78'],
};

/** What it asks for is written by the page. */
const cell = ({ goal }: (typeof boardTasks)[number], index: number): Picture => {
  const [sign, colour] = LOOKS[goal];
  // The place in the table gives both the number in the address and the sign in the corner: index
  // 0 becomes qmdj_renwu_1 with 一. A new order of the tasks changes both, and the string of signs
  // has room for nine tasks, no more.
  return {
    address: `res/ui/qmdj_renwu_${index + 1}.png`,
    width: CELL,
    height: CELL,
    scale: 1.5,
    draw: () =>
      brocade(CELL, CELL, colour, glow(68, 42, 46, '#fff0c0', 0.6)) +
      icon(sign, 42, 15, 52, light(colour, 0.75), light(colour, 0.3)) +
      label('一二三四五六七八九'[index]!, 27, 35, 'title', { size: 20, width: 4, stroke: dark(colour, 0.75) }),
  };
};

/** Each bit of the number is a whole line or a broken one. */
const trigram = (bits: number) =>
  line(
    [0, 1, 2].map((i) => `M-26,${-298 + i * 11} ${(bits >> i) & 1 ? 'h52' : 'h20 m12,0 h20'}`).join(' '),
    GOLD,
    5,
    0.7,
  );

const ring = () =>
  [262, 312].map((radius) => circle(0, 0, radius, { stroke: GOLD, width: 2.5, alpha: 0.6 })).join('') +
  [7, 6, 2, 4, 0, 1, 5, 3].map((bits, i) => place(0, 0, trigram(bits), 1, 22.5 + i * 45)).join('');

/**
 * The same path three times, each narrower and brighter than the one before, which makes a glowing
 * core.
 */
const beam = (d: string) => line(d, '#ffb040', 22, 0.25) + line(d, GOLD, 9, 0.8) + line(d, '#fffbe8', 3);
const seat = (x: number, y: number) =>
  glow(x, y, 62, '#ffd070', 0.6) + ellipse(x, y + 26, 48, 13, { fill: '#2a1256', stroke: GOLD, width: 3 });

/**
 * The panel covers the middle of the ring and reaches 8 to 10 points beyond the outer cells. Beams
 * start at the middle of the first cell, so they run on under the cells and come into sight in the
 * gaps and towards the boxes. Each seat is drawn after its beam and covers the end.
 */
const formation = () =>
  RIFT.view() +
  place(300, 440, ring()) +
  path(roundRect(34, 214, 432, 428, 34), { fill: '#160a34', alpha: 0.9 }) +
  path(roundRect(34, 214, 432, 428, 34), { stroke: GOLD, width: 3 }) +
  ROWS.map((y) => beam(`M${COLUMNS[0]},${y} H${BOXES.x}`) + seat(BOXES.x, y)).join('') +
  COLUMNS.map((x) => beam(`M${x},${ROWS[0]} V${BOXES.y}`) + seat(x, BOXES.y)).join('');

export const entries: Entry[] = [
  {
    pictures: [
      eventBanner('shenmo_tasks', RIFT, {
        headline: '唤神有礼',
        scene: () => stand({ hero: '东皇太一', x: 490, y: 430, height: 236 }),
      }),
      { ...backdrop('shenmo_board', formation), room: 200 },
      ...boardTasks.map(cell),
    ],
  },
];
