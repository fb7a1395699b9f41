import { RewardType } from '../../../../protocol/enums/reward';
import type { HeroRecord } from '../../../../protocol/messages';
import type { Node } from '../../../engine/nodes/node';
import type { Picture } from '../../../engine/nodes/picture';
import type { Label } from '../../../engine/text/label';
import { showCost } from '../../../ui/parts/goods/showCost';
import { ItemGridCtrl } from '../../common/component/ItemGridCtrl';
import { costAfter } from './terms';

export const levelText = (level: number) => `Lv.${level}`;

/** Fills an `itemGrid`. */
export function showHero(grid: Node, { dataId, code, star, level, platformLv }: HeroRecord, tap?: () => void): void {
  grid.script(ItemGridCtrl)!.setData({ type: RewardType.TYPE_HERO, id: dataId, code, star, level, platformLv }, 0, tap);
}

/** Fills the part `costRow` with the cost of the next level. `places` are those for one cost, for two and for three. */
export function showLevelCosts(row: Node, level: number, places: readonly (readonly number[])[]): void {
  const costs = costAfter(level)?.slice(0, places.length) ?? [];
  for (const [index, slot] of row.children.entries()) {
    const cost = costs[index];
    slot.visible = cost !== undefined;
    if (!cost) continue;
    slot.x = places[costs.length - 1]![index]!;
    showCost(slot.find<Picture>('img_cost')!, slot.find<Label>('lab_cost')!, cost);
  }
}
