import { EventSource } from '../../engine/events';

/** The flow of the game: views opened and closed, fights begun and ended, pop-ups asked for. */
export const SystemEvents = new EventSource();
