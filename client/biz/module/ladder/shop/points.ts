import { RewardType } from '../../../../../protocol/enums/reward';
import { GameEvent } from '../../../../core/events/GameEvent';
import type { Picture } from '../../../../engine/nodes/picture';
import type { Label } from '../../../../engine/text/label';
import { showCurrency } from '../../../common/shop/showGoods';
import { showCounter } from '../../../common/showCounter';

/** Shows the ladder points, and follows them for as long as the view is open. */
export function showLadderPoints(view: object, icon: Picture, amount: Label): void {
  showCurrency(icon, { type: RewardType.TYPE_天梯积分, dataId: 0 });
  showCounter(view, amount, GameEvent.Event_TT_NUM);
}
