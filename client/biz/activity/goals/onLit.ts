import { DataEvents } from '../../../core/events/DataEvents';
import { GameEvent } from '../../../core/events/GameEvent';
import { getIsRed } from '../../../core/general/redPoints';

/** A page stays open below the view that its go button opens, and hears so that a goal was reached there. */
export function onLit(redPoint: number, page: object, lit: () => void): void {
  let wasLit = getIsRed(redPoint);
  DataEvents.on(GameEvent.Event_RED_TIP, page, () => {
    const isNew = !wasLit && getIsRed(redPoint);
    wasLit = getIsRed(redPoint);
    if (isNew) lit();
  });
}
