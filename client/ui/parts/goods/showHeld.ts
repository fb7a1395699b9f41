import { formatNum } from '../../../core/cfg/numberText';
import { GameEvent } from '../../../core/events/GameEvent';
import { SystemEvents } from '../../../core/events/SystemEvents';
import { held, iconOf, type Resource } from '../../../core/general/holdings';
import type { Picture } from '../../../engine/nodes/picture';
import type { Label } from '../../../engine/text/label';

/** Shows how much of something the player has, for as long as the view is open. */
export function showHeld(view: object, amount: Label, resource: Resource): void {
  const show = () => {
    amount.text = `${formatNum(held(resource))}`;
  };
  SystemEvents.on(GameEvent.ITEM_NUMBER_UPDATE, view, show);
  show();
}

/** The same beside its picture. */
export function showPurse(view: object, icon: Picture, amount: Label, resource: Resource): void {
  icon.skin = iconOf(resource);
  showHeld(view, amount, resource);
}
