import { EventSource } from '../../engine/base/events';
import { onReset } from '../../engine/base/reset';

/** The flow of the game: views opened and closed, fights begun and ended, pop-ups asked for. */
export const SystemEvents = new EventSource();
onReset(() => SystemEvents.offAll());
