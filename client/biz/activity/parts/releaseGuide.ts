import { DataEvents } from '../../../core/events/DataEvents';
import { GameEvent } from '../../../core/events/GameEvent';
import { GameData } from '../../../core/state/GameData';

/** The guide hides its finger at a tap that starts a show, and waits for this word to go on. */
export function releaseGuide(): void {
  if (GameData.newTaskLay?.visible) DataEvents.emit(GameEvent.Event_SUMMONEND);
}
