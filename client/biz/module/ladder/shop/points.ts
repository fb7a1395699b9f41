import { RewardType } from '../../../../../protocol/enums/reward';
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { DataEvents } from '../../../../core/events/DataEvents';
import { GameEvent } from '../../../../core/events/GameEvent';
import { GameData } from '../../../../core/state/GameData';
import type { Picture } from '../../../../engine/nodes/picture';
import type { Label } from '../../../../engine/text/label';
import { showCurrency } from '../../../common/shop/showGoods';

/** Shows the ladder points, and follows them for as long as the view is open. */
export function showLadderPoints(view: object, icon: Picture, amount: Label): void {
  const show = () => {
    amount.text = `${CfgUtil.formatNum(GameData.gameData.game.ttNum)}`;
  };
  showCurrency(icon, { type: RewardType.TYPE_天梯积分, dataId: 0 });
  DataEvents.on(GameEvent.Event_TT_NUM, view, show);
  show();
}
