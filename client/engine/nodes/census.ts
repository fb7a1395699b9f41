import { pools } from '../base/pools';
import { dialogs } from '../dialogs/dialogs';
import { players } from '../time/players';
import { timers } from '../time/timers';
import { tweens } from '../time/tweens';
import { liveNodes } from './node';
import { stage } from './stage';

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
