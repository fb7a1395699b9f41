import type { Skeleton } from '../../../engine/animation/skeleton';
import type { Node } from '../../../engine/nodes/node';
import { timers } from '../../../engine/time/timers';

const THREAT_MS = 7000;

/** Now and then the boss, which `showFigure` has set up, lashes out. One that is grey keeps still. */
export function stirLair(view: Node & { sk_boss: Skeleton }): void {
  const { sk_boss: boss } = view;
  timers.loop(THREAT_MS, view, () => {
    if (boss.source && !boss.gray) boss.play('ani_attack', false, true);
  });
}
