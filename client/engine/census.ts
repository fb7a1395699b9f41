import { dialogs } from './dialogs';
import { liveNodes } from './node';
import { players } from './players';
import { pools } from './pools';
import { stage } from './stage';
import { timers } from './timers';
import { tweens } from './tweens';

/** What is alive now: a view that closes leaves all of it as it was before, pooled objects aside. */
export function census() {
  return {
    nodes: liveNodes(),
    timers: timers.count(),
    tweens: tweens.count(),
    playing: players.count(),
    listeners: stage.listeners().length + dialogs.listeners().length,
    pooled: pools.count(),
  };
}
