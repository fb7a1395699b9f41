import { equipment } from '../../../content/tables/hero/equipment';
import { RewardType } from '../../../protocol/enums/reward';
import type { Player } from '../../game/player';
import type { Hero } from '../../game/state';
import { grant, pay } from '../goods/goods';

const piece = (id: number) => ({ type: RewardType.TYPE_EQUIP, id, count: 1 });

const bestFirst = equipment.rows.toSorted((a, b) => b.quality - a.quality || b.star - a.star || b.id - a.id);
const bestByPlace = [1, 2, 3, 4].map((place) => bestFirst.filter(({ position }) => position === place));

/** Puts a piece of the bag in a place, counted from 0, or nothing for id 0. What was worn there goes back. */
export function wear(player: Player, hero: Hero, place: number, id: number): void {
  if (id > 0) pay(player, [piece(id)]);
  const worn = hero.equips[place]!;
  if (worn > 0) grant(player, [piece(worn)]);
  hero.equips[place] = id;
}

/** For each place the best piece of the bag, if that beats what the hero wears; else 0. */
export function betterPieces(player: Player, hero: Hero): number[] {
  const counts = player.bag[RewardType.TYPE_EQUIP];
  return hero.equips.map((worn, place) => {
    const best = bestByPlace[place]!.find(({ id }) => id === worn || counts?.[id]);
    return best && best.id !== worn ? best.id : 0;
  });
}
