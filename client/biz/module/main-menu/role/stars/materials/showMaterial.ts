/*
 * Fills one cell of a star's price from its slot: the marks and the count first, then the picture
 * and name by the kind of cost. Goods are shown as themselves, a named hero by its own picture,
 * and heroes asked for by camp or star by a shard that stands for them.
 */
import { StarCostType } from '../../../../../../../protocol/enums/hero';
import { RewardType } from '../../../../../../../protocol/enums/reward';
import { held, nameOf } from '../../../../../../core/general/holdings';
import { getCostShow } from '../../../../../../core/general/widgets/costs';
import { UIText } from '../../../../../../core/text/UIText';
import type { Node } from '../../../../../../engine/nodes/node';
import type { Label } from '../../../../../../engine/text/label';
import { showItem } from '../../../../../../ui/parts/goods/showRewards';
import type { StarCostSlot } from './StarCostSlot';
import { shardOf } from './shardOf';

/**
 * Names only the nodes that are written here, so any cell that has these four will do.
 */
type MaterialCell = Node & { img_full: Node; img_wanted: Node; lab_material: Label; lab_count: Label };

/** Fills a slot of the part `materialList`, for which so many heroes are chosen. Without `tap` goods tell what they are. */
export function showMaterial(cell: MaterialCell, slot: StarCostSlot, chosen: number, tap?: () => unknown): void {
  const { conditiontype, cost1, cost2, cost3, disheroinon, showlist } = slot;
  const { lab_material, lab_count, img_full, img_wanted } = cell;
  img_full.visible = chosen >= cost3;
  // With nothing chosen, the mark asks whether enough heroes could be given; once choosing has
  // begun, it stays until the slot is full. For a cost of 4, five on offer and none chosen show
  // it, 3 chosen show it, and 4 hide it.
  img_wanted.visible = showlist !== undefined && (chosen === 0 ? showlist.length >= cost3 : chosen < cost3);
  lab_count.text = `${chosen}/${cost3}`;
  // Goods are counted in five digits on either side.
  lab_count.fontSize = conditiontype === StarCostType.ITEM ? 14 : 17;
  if (conditiontype === StarCostType.ITEM) {
    const goods = { type: cost1, id: cost2 };
    showItem(cell, goods, tap);
    lab_material.text = nameOf(goods);
    // Goods are held and not chosen, so the label is handed the amount held in place of the count
    // set above.
    getCostShow(lab_count, held(goods), cost3, true, false);
  } else if (conditiontype === StarCostType.APPOINT_HERO) {
    // `||` also passes over a 0, so the hero named by the cost is used then.
    const id = disheroinon || cost1;
    showItem(cell, { type: RewardType.TYPE_HERO, id, star: cost2 }, tap);
    lab_material.text = nameOf({ type: RewardType.TYPE_HERO, id });
  } else {
    showItem(cell, { type: RewardType.TYPE_碎片, id: shardOf(slot), star: cost2 }, tap);
    lab_material.text = `${cost2}${UIText.TEXT_ROLE_STARUP_INFO6}`;
  }
}
