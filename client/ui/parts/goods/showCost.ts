import { held, iconOf } from '../../../core/general/holdings';
import { getCostShow } from '../../../core/general/widgets/costs';
import { onTap } from '../../../core/general/widgets/taps';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import type { Picture } from '../../../engine/nodes/picture';
import type { Label } from '../../../engine/text/label';

export interface Cost {
  type: number;
  id: number;
  count: number;
}

/** Shows what something costs and whether the player has it; a tap on the picture tells what it is. */
export function showCost(picture: Picture, label: Label, cost: Cost): void {
  picture.skin = iconOf(cost);
  getCostShow(label, held(cost), cost.count);
  onTap(picture, ServiceHub.ui, ServiceHub.ui.showItemInfo, [cost]);
}
