/*
 * Shows a tier's ticket cost on a button, as the icon and count of the cost, with the button's own
 * word shifted to make room.
 */
import type { TierRow } from '../../../../content/tables/contest/plains';
import { iconOf } from '../../../core/general/holdings';
import type { Node } from '../../../engine/nodes/node';
import type { Picture } from '../../../engine/nodes/picture';
import type { Label } from '../../../engine/text/label';

/**
 * Used as `centerX`, so it's an offset from the button's middle and not a position from its edge.
 */
const BESIDE_COST = 30;

/** Fills the part `ticketCost`, and moves the button's word aside. */
export function showTicketCost(
  button: Node,
  { img_cost, lab_cost }: { img_cost: Picture; lab_cost: Label },
  { costValue }: TierRow,
): void {
  img_cost.skin = iconOf(costValue);
  lab_cost.text = `${costValue.count}`;
  button.find<Label>('lab_text')!.centerX = BESIDE_COST;
}
