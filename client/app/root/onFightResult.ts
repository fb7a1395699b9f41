import type { Playback } from '../../../protocol/messages';
import { GameEvent } from '../../core/events/GameEvent';
import { SystemEvents } from '../../core/events/SystemEvents';
import { ServiceHub } from '../../core/hub/ServiceHub';
import { now } from '../../core/utils/time';
import { UIName } from '../../ui/tables/UIName';

const WON = 1;
/** The result of a battle that ended longer ago is no news any more. */
const OLD_BATTLE = 1_800_000;

interface Settlement {
  winLayer?: string;
  loseLayer?: string;
  onWin?(): void;
  onLose?(): void;
  afterAll?(): void;
}

/** Settles a battle that may have been fought out of sight. */
export function onFightResult(
  resp: { info: Playback | null },
  { winLayer = UIName.UI_Name_WarFightWin, loseLayer = UIName.UI_Name_Fail, onWin, onLose, afterAll }: Settlement,
): void {
  const { battletype: type, result, endtime } = resp.info!;
  ServiceHub.fight.rmFightInfo(type);
  const won = result === WON;
  if (won) onWin?.();
  else onLose?.();
  if (now() - endtime < OLD_BATTLE) ServiceHub.ui.showView(won ? winLayer : loseLayer, resp);
  afterAll?.();
  SystemEvents.event(GameEvent.FIGHT_RESULT, { resp, type });
}
