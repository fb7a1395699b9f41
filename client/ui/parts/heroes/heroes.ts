import type { List } from '../../../engine/controls/list';
import type { Node } from '../../../engine/nodes/node';
import { box, img, lab } from '../../../engine/pages/elements';
import { cell, list, type Props } from '../../../engine/pages/page';
import { Kit } from '../../tables/Kit';
import { UISkin } from '../../tables/UISkin';
import { redDot } from '../controls/marks';
import { itemGrid } from '../goods/itemCell';
import { Words } from '../Words';

interface Sized {
  /** Edge of the square. */
  size?: number;
}

/**
 * A player's head in its frame, with the level below: `getHeadByPlayerInfo(img_head, img_headFrame, player)`. Several on
 * a page are told apart by a suffix.
 */
export const headCell = <const S extends string = ''>(
  { size = 88, ...props }: Sized & Props<Node> = {},
  suffix: S = '' as S,
) =>
  box(
    '',
    { ...props, width: 100, height: 100, scaleX: size / 100, scaleY: size / 100 },
    img(`img_head${suffix}`, { x: 3, y: 3, width: 94, height: 94 }),
    img(`img_headFrame${suffix}`, { width: 100, height: 100 }),
    img(
      '',
      { ...Kit.head_level, centerX: 0, bottom: -10 },
      lab(`lab_headLevel${suffix}`, { ...Words.count, centerX: 0, centerY: -1 }),
    ),
  );

/** The card of a hero in a list of three or four columns; `showHeroCard` fills it. */
export const heroCard = () =>
  cell(
    { width: 136, height: 190 },
    img('img_frame', { skin: UISkin.COLOR_HERO_COLLECTION_FRAME[1], width: 136, height: 190 }),
    img('img_hero', { width: 136, height: 190 }),
    img('img_plate', { skin: UISkin.COLOR_HERO_COLLECTION_FRAME2[1], y: 142, width: 136, height: 44 }),
    img('img_circle', { skin: UISkin.COLOR_HERO_COLLECTION_CIRCLE[1], width: 136, height: 190 }),
    img('img_camp', { x: -4, y: -4, width: 44, height: 44 }),
    lab('lab_lv', { ...Words.count, right: 10, top: 8 }),
    img('img_star', { centerX: 0, y: 126 }, lab('', { ...Words.count, name: 'lab_starnum', centerX: 0, centerY: 0 })),
    lab('lab_name', { ...Words.name, fontSize: 22, stroke: 5, centerX: 0, y: 150 }),
    redDot(),
  );

/** Heroes as cells in columns of 107, to choose from; `HeroPicker` fills it. */
export const heroGrid = <const N extends string>(name: N, props: Props<List>) =>
  list(
    name,
    { spaceX: 21, spaceY: 16, ...props },
    cell(
      { width: 86, height: 86 },
      itemGrid({ size: 86 }),
      img('img_chosen', { ...Kit.cell_chosen, width: 86, height: 86, visible: false }),
    ),
  );
