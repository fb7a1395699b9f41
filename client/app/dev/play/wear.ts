import { SystemEvents } from '../../../core/events/SystemEvents';
import { GameData } from '../../../core/state/GameData';
import { dialogs } from '../../../engine/dialogs/dialogs';
import { census } from '../../../engine/nodes/census';
import { ViewMgr } from '../../../ui/view/ViewMgr';
import type { Hand } from './Hand';

const ROUNDS = 3;
const OPEN_MS = 300;
/** By then the cache has let go of what closed, and the timers of requests have run out. */
const REST_MS = 11_000;
const NEWS_MS = 120_000;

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
    // A long tour meets the news that run through the top bar.
    await hand.until(() => GameData.gameLayer?.topUI.isScrollCompleted ?? true, NEWS_MS);
    return alive();
  };
  let before: Readonly<Record<string, number>> = await rounds();
  let after = await rounds();
  const grown = () => Object.entries(after).filter(([kind, count]) => count > before[kind]!);
  // What a view leaves behind grows with every series; what the game around it happened to make does not.
  if (grown().length > 0) [before, after] = [after, await rounds()];
  const added = grown();
  return [...added.map(([kind, count]) => `${count - before[kind]!} ${kind}`), ...lingering()];
}
