import type { FightType } from '../../../protocol/enums/fight';
import { GameEvent } from '../../core/events/GameEvent';
import { SystemEvents } from '../../core/events/SystemEvents';
import { type ClearResponse, takeClearReply } from '../../core/general/clearReplies';
import { ServiceHub } from '../../core/hub/ServiceHub';
import { UIName } from '../../ui/tables/UIName';

interface Settlement {
  winLayer?: string;
  loseLayer?: string;
  onWin?(): void;
  onLose?(): void;
  afterAll?(): void;
}

/** Settles a battle that may have been fought out of sight. A refusal need not name its type, so the caller does. */
export function onFightResult(
  resp: ClearResponse,
  type: FightType,
  { winLayer = UIName.UI_Name_WarFightWin, loseLayer = UIName.UI_Name_Fail, onWin, onLose, afterAll }: Settlement,
): void {
  const outcome = takeClearReply(resp, type);
  if (outcome) (outcome.won ? onWin : onLose)?.();
  if (outcome?.isNews) ServiceHub.ui.showView(outcome.won ? winLayer : loseLayer, resp);
  afterAll?.();
  SystemEvents.event(GameEvent.FIGHT_RESULT, { resp, type });
}
