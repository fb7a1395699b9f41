/** The pieces of a ranking; `showRanks.ts` fills them. */

import { UIText } from '../../../core/text/UIText';
import type { Node } from '../../../engine/nodes/node';
import type { Picture } from '../../../engine/nodes/picture';
import { box, img, lab } from '../../../engine/pages/elements';
import type { AnyEl, Props } from '../../../engine/pages/page';
import { Kit } from '../../tables/Kit';
import { rewardList } from '../goods/itemCell';
import { headCell } from '../heroes/heroes';
import { listRow } from '../layout/rows';
import { Words } from '../Words';

/** A medal for the first three, else a plate with the number. The plate widens with its text. */
export const rankPlate = <const S extends string = ''>(props: Props<Node> = {}, suffix: S = '' as S) =>
  box(
    '',
    { width: 100, height: 60, ...props },
    img(`img_rank${suffix}`, { width: 52, height: 60, centerX: 0 }),
    lab(`lab_rank${suffix}`, { ...Words.art, fontSize: 22, centerX: 0, centerY: 0 }),
  );

const ROW = 100;

/** Behind the first three places, in the metal of their medals. */
export const rankShine = (rowHeight = ROW) => img('img_shine', { x: 6, y: 6, width: 536, height: rowHeight - 14 });

const rankEntry = (scoreTitle: string) =>
  [
    rankPlate({ x: 4, y: 20 }),
    headCell({ size: 74, x: 104, y: 9 }),
    lab('lab_nickname', { ...Words.head, fontSize: 24, x: 192, y: 18 }),
    img('', { skin: 'tongyong/zhanli.png', width: 28, height: 28, x: 190, y: 55 }),
    lab('lab_power', { ...Words.note, x: 224, y: 58 }),
    lab('lab_server', { ...Words.note, x: 320, y: 58 }),
    lab('lab_scoreTitle', { ...Words.note, text: scoreTitle, x: 392, y: 18, width: 144, align: 'center' }),
    lab('lab_score', { ...Words.score, fontSize: 30, x: 392, y: scoreTitle ? 46 : 34, width: 144, align: 'center' }),
  ] as const;

/** The template of a ranking's list: place, head, name, power, and a score under its title. More stands from x 392 on. */
export const rankRow = <const K extends readonly AnyEl[]>(scoreTitle = '', ...more: K) =>
  listRow(ROW, rankShine(), ...rankEntry(scoreTitle), ...more);

/** On the upper edge of a row; 14 of it stand out. */
export const ownFlag = (text: string = UIText.TEXT_RANK_INFO8) =>
  img(
    '',
    { ...Kit.tag, x: -4, y: -14, width: 28 + 18 * text.length },
    lab('', { ...Words.art, fontSize: 18, stroke: 3, text, x: 9, centerY: -2 }),
  );

/** The player's own entry, below the list. Its nodes are fields of the view, which is so filled as a row is. */
export const ownRankRow = <const K extends readonly AnyEl[]>(scoreTitle: string, props: Props<Picture>, ...more: K) =>
  img('panel_self', { ...Kit.row_on, width: 548, height: ROW, ...props }, ...rankEntry(scoreTitle), ...more, ownFlag());

/** The template of a list of reward bands: the places, and what they get. */
export const bandRow = <const K extends readonly AnyEl[]>(...more: K) =>
  listRow(
    ROW,
    rankShine(),
    img('', { skin: 'tongyong/paiming_guiguan.png', x: 452, y: 11, width: 76, height: 76, alpha: 0.22 }),
    rankPlate({ x: 24, y: 20 }),
    rewardList('list_reward', { x: 150, y: 15, width: 390, height: 70, size: 70 }),
    ...more,
  );

/** The player's own place and what it is paid, below the bands; 124 high. `showOwnBand` fills the view that has it. */
export const ownBand = <const K extends readonly AnyEl[]>(
  [rankTitle, rewardTitle]: readonly [string, string],
  props: Props<Picture>,
  ...more: K
) =>
  img(
    'panel_ownBand',
    { ...Kit.row_on, width: 548, height: 124, ...props },
    lab('', { ...Words.note, text: rankTitle, x: 14, y: 11, width: 120, align: 'center' }),
    rankPlate({ x: 24, y: 44 }, 'Own'),
    lab('lab_ownReward', { ...Words.note, text: rewardTitle, x: 150, y: 11 }),
    rewardList('list_ownReward', { x: 150, y: 40, width: 390, height: 70, size: 70 }),
    ...more,
  );
