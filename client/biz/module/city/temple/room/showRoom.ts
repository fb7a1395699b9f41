/*
 * Fills the parts that the temple's rooms share: the wheel, the two pedestals and the item slots.
 * A page starts the wheel once as it opens and calls the other functions again whenever its choice
 * changes. No state is kept here, so each call must bring everything to be shown, and `undefined`
 * empties a pedestal or a slot.
 */
import type { HeroRecord } from '../../../../../../protocol/messages';
import { getStarShow } from '../../../../../core/general/widgets/heroLook';
import { lightTurn } from '../../../../../core/general/widgets/motion';
import type { Skeleton } from '../../../../../engine/animation/skeleton';
import type { Node } from '../../../../../engine/nodes/node';
import type { Picture } from '../../../../../engine/nodes/picture';
import type { Label } from '../../../../../engine/text/label';
import { fitFigure } from '../../../../../ui/parts/heroes/fitFigure';
import { UISkin } from '../../../../../ui/tables/UISkin';
import { ItemGridCtrl } from '../../../../common/component/ItemGridCtrl';
import type { ItemRecord } from '../../../../common/component/itemRenders';
import { HeroMgr } from '../../../main-menu/role/HeroMgr';
import { showFigure } from '../../../main-menu/role/showFigure';

/**
 * The fields a page must have to be passed as a room. The two figures are missing because their
 * names differ between pages, so they are handed over separately.
 */
type Room = Record<'img_wheel' | 'img_unknown' | 'img_role' | 'img_next', Node> &
  Record<'lab_name' | 'lab_curlv' | 'lab_nextname' | 'lab_nextlv', Label> &
  Record<'img_camp' | 'img_curstar' | 'img_nextcamp' | 'img_nextstar', Picture>;

/**
 * Three fields are enough, so a hero that does not exist yet can be shown like a real one.
 */
type Standing = Pick<HeroRecord, 'dataId' | 'star' | 'level'> | undefined;
/**
 * The order must match both calls in `showPedestals`; the two pictures could be swapped without a
 * type error.
 */
type Stand = readonly [stand: Node, figure: Skeleton, name: Label, camp: Picture, stars: Picture, level: Label];

const HALF_TURN_MS = 20_000;
/** From a pedestal to the name above it. */
const HEADROOM = 240;

export const turnWheel = ({ img_wheel }: Room): void => lightTurn(img_wheel, HALF_TURN_MS);

function showStand([stand, figure, name, camp, stars, level]: Stand, hero: Standing): void {
  stand.visible = figure.visible = hero !== undefined;
  // An empty stand is only hidden; its old texts and pictures stay until the next hero overwrites
  // them.
  if (!hero) return;
  const row = HeroMgr.getCfg(hero.dataId);
  showFigure(figure, hero.dataId);
  // Follows `showFigure`, since it fits the figure just set for this hero.
  fitFigure(figure, HEADROOM);
  // A hero without a configuration row gets a blank name and the camp picture of entry 0.
  name.text = row?.name ?? '';
  camp.skin = UISkin.CAMP_TYPE[row?.power ?? 0] ?? '';
  getStarShow(stars, hero.star);
  level.text = `Lv.${hero.level}`;
}

/** The hero as it is, and as it will be. */
export function showPedestals(room: Room, figures: [Skeleton, Skeleton], before: Standing, after: Standing): void {
  showStand([room.img_role, figures[0], room.lab_name, room.img_camp, room.img_curstar, room.lab_curlv], before);
  showStand(
    [room.img_next, figures[1], room.lab_nextname, room.img_nextcamp, room.img_nextstar, room.lab_nextlv],
    after,
  );
  // The shadow fills the right pedestal until there is a result to show.
  room.img_unknown.visible = !after;
}

/** Fills the part `slot`, or leaves only its grey frame. */
export function showSlot(slot: Node, record: ItemRecord | undefined, tap?: string): void {
  // The part must hold a cell `img_bg` with its grid script; `slot` in the room parts builds it
  // so.
  const cell = slot.find('img_bg')!;
  const grid = cell.script(ItemGridCtrl)!;
  const plus = slot.find('img_add');
  // Only a slot that asks for something has a plus, and it gives way to the record.
  if (plus) plus.visible = !record;
  if (record) {
    // Undoes the hiding done by the empty branch below, which an earlier call may have run on the
    // same cell.
    cell.find('img_icon')!.visible = true;
    grid.setData(record, 0, tap);
    return;
  }
  const frame = cell.find<Picture>('img_frame')!;
  const circle = cell.find<Picture>('img_circle')!;
  for (const part of cell.children) part.visible = part === frame || part === circle;
  frame.skin = UISkin.COLOR_FRAME[0];
  circle.skin = UISkin.COLOR_CIRCLE[0];
  // Keeps an emptied cell from holding on to the action of the record it showed before.
  grid.clickAction = null;
}
