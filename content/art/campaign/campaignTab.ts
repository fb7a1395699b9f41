/** The buttons in the sky of the campaign. */

import { colours, dark, light } from '../../draw/colour';
import { gradient } from '../../draw/paint';
import { blob, circle, disc, line, path, place } from '../../draw/shape';
import { label } from '../../draw/text';
import { cup } from '../common/keepsakes';
import { menuIcons } from '../common/menuIcons';
import { almanac } from '../common/tokens';
import { roundButton } from '../kit/buttons';
import { chest } from '../kit/chest';
import { goldStops } from '../kit/frames';
import type { Entry, Picture } from '../picture';

const TEAL = '#2f6f8c';
const RED = '#a83a2e';
const LACQUER = '#7a1c14';

/**
 * What the round buttons share: one folder and one size. `draw` is handed on uncalled, so nothing
 * is drawn while the list is being built.
 */
const round = (name: string, draw: () => string): Picture => ({
  address: `zhengzhan/${name}.png`,
  width: 84,
  height: 92,
  draw,
});
/**
 * At 6,3 a button of 72 has its middle at 42, half the width of the picture, and leaves the strip
 * below 75 for the caption.
 */
const ground = (colour: string) => place(6, 3, roundButton(72, colour));
/**
 * A drawing 100 wide becomes 60 and lies from 12 to 72, in the middle of the button.
 */
const sign = (drawing: string) => place(12, 8, drawing, 0.6);
/**
 * Four characters, as in 通关奖励, are set in 18 so that they fit the width; three, as in 排行榜, keep
 * 20.
 */
const caption = (text: string) => label(text, 42, 86, 'art', { size: text.length > 3 ? 18 : 20 });

/** Six stones in two rows on a board. */
const lineUp = () =>
  blob('M22,20 H78 L92,82 H8 Z', '#f0d8a0', { rim: 5 }) +
  line('M50,22 V80 M18,42 H82 M14,61 H86', '#b8884a', 2.5) +
  [30, 50, 70]
    .flatMap((y, row) =>
      [-1, 1].map((side) =>
        blob(disc(50 + side * (15 + row * 3), y, 9 + row, 8), side > 0 ? '#d8402e' : '#3a7ac8', { rim: 3.4 }),
      ),
    )
    .join('');

/** A map between two rollers, with a way across its hills. */
const unrolledMap = () =>
  blob('M12,22 Q50,14 88,22 V80 Q50,72 12,80 Z', '#fff0c8', { rim: 5 }) +
  blob('M22,52 L35,30 L44,44 L52,34 L62,52 Z', '#5fa088', { rim: 3 }) +
  path('M24,68 Q42,56 54,64 T74,46', { stroke: '#c8322e', width: 3.5, dash: '5 5' }) +
  blob(disc(74, 40, 6), '#d8402e', { rim: 3 }) +
  blob(['M6,14 h10 v74 h-10 z', 'M84,14 h10 v74 h-10 z'], colours.gold, { rim: 4 });

/**
 * The corners stay 4 from the sides and 5 from top and bottom, which leaves room for half of the 7
 * wide outline.
 */
const PLATE = 'M22,5 H274 L292,38 L274,71 H22 L4,38 Z';
const mapPlate: Picture = {
  address: 'zhengzhan/btn_map.png',
  width: 296,
  height: 76,
  // The same outline is drawn twice. The gold line of 3.5 lies on the dark one of 7 and leaves
  // 1.75 of it showing on either side.
  draw: () =>
    path(PLATE, {
      fill: gradient([
        [0, light(LACQUER, 0.14)],
        [1, dark(LACQUER, 0.45)],
      ]),
      stroke: colours.rim,
      width: 7,
    }) +
    path(PLATE, { stroke: gradient(goldStops), width: 3.5 }) +
    line('M260,28 L270,38 L260,48', colours.gold, 4) +
    place(22, 6, unrolledMap(), 0.64),
};

/**
 * The groove and its face are separate pictures of one size around the same middle, 42,40. The
 * face reaches 32 from there and the groove 40, so a ring of the groove stays in sight when one
 * lies on the other. Move both together.
 */
const pictures = [
  mapPlate,
  round('btn_daily', () => ground(TEAL) + sign(almanac('日')) + caption('日常')),
  round('btn_rank', () => ground(TEAL) + place(12, 8, cup(), 0.6) + caption('排行榜')),
  round('btn_lvlreward', () => ground(RED) + sign(chest('ready')) + caption('通关奖励')),
  round('btn_shenqi', () => ground('#6a4a9c') + caption('神器')),
  round('btn_zhenrong', () => ground('#3a7a4a') + sign(lineUp())),
  // The groove in which the intelligence runs round, and what lies on it.
  round('btn_jiaofei', () => circle(42, 40, 38.5, { fill: '#33261c', stroke: colours.rim, width: 3 })),
  round(
    'btn_jiaofei_face',
    () => place(10, 8, roundButton(64, RED)) + place(17, 13, menuIcons.campaign(), 0.5) + caption('奇遇'),
  ),
];

export const entries: Entry[] = [{ atlas: 'res/atlas/zhengzhan.atlas', pictures }];
