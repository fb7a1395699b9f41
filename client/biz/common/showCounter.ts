import { CfgUtil } from '../../core/cfg/CfgUtil';
import { DataEvents } from '../../core/events/DataEvents';
import type { GameEvent } from '../../core/events/GameEvent';
import { GameData } from '../../core/state/GameData';
import type { Label } from '../../engine/text/label';

/** The event of a currency bears the name of its field. */
type Counter = (typeof GameEvent)[`Event_${'TT' | 'PP' | 'XSDH' | 'SSSJ' | 'YYS'}_NUM`];

/** Shows how much of a currency the player has, for as long as the view is open. */
export function showCounter(view: object, label: Label, counter: Counter): void {
  const show = () => {
    label.text = `${CfgUtil.formatNum(GameData.gameData.game[counter])}`;
  };
  DataEvents.on(counter, view, show);
  show();
}
