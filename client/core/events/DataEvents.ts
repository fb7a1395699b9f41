import { onReset } from '../../engine/base/reset';
import { EventEmitter } from './EventEmitter';

/** Data that changed: currencies, level, red points, heroes. Views listen and draw anew. */
export const DataEvents = new EventEmitter();
onReset(() => DataEvents.clear());
