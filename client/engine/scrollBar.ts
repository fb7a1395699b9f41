import { EventSource } from './events';

/** How far something is scrolled, in points. Events: change, scrollEnd. */
export class ScrollBar extends EventSource {
  declare value: number;
  declare readonly max: number;
  declare touchScrollEnable: boolean;
  declare hide: boolean;
}
