import { SystemEvents } from '../../../core/events/SystemEvents';
import { GameData } from '../../../core/state/GameData';
import { dialogs } from '../../../engine/dialogs/dialogs';
import { census } from '../../../engine/nodes/census';
import { ViewMgr } from '../../../ui/view/ViewMgr';
import type { Hand } from './Hand';

const ROUNDS = 3;
/** For effects, and by when the cache has let go of what closed. */
const OPEN_MS = 300;
const REST_MS = 4000;

/** What is alive beside the pools. */
function alive() {
  const { pooled: _, ...counts } = census();
  return { ...counts, heard: SystemEvents.listeners().length };
}

/** Views that closed and still have an instance, without being meant to keep it. */
const lingering = () =>
  [...ViewMgr._viewInfo.values()]
    .filter(({ instance, showed }) => instance?.autoDestroyAtClosed && !showed)
    .map(({ name }) => name);

/**
 * Opens and closes a view some times and as often again, and tells what the second series added and which views did not
 * go. The city is gone by then, since its creatures come and go as they like.
 */
export async function wear(hand: Hand, name: string, show: () => Promise<void>): Promise<string[]> {
  GameData.gameLayer?.cityLayer.destroy();
  const rounds = async () => {
    for (let round = 0; round < ROUNDS; round++) {
      await show();
      await hand.pass(OPEN_MS);
      ViewMgr.isViewInStage(name)?.close();
      dialogs.closeAll();
      await hand.pass(OPEN_MS);
    }
    await hand.pass(REST_MS);
    return alive();
  };
  const before: Readonly<Record<string, number>> = await rounds();
  const after = await rounds();
  // Less than one a round is what happened to be under way, such as a heartbeat.
  const added = Object.entries(after).filter(([kind, count]) => count - before[kind]! >= ROUNDS);
  return [...added.map(([kind, count]) => `${count - before[kind]!} ${kind}`), ...lingering()];
}
