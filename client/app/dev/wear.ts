import { SystemEvents } from '../../core/events/SystemEvents';
import { GameData } from '../../core/state/GameData';
import { census } from '../../engine/nodes/census';
import { stage } from '../../engine/nodes/stage';
import { ViewMgr } from '../../ui/view/ViewMgr';

const ROUNDS = 10;
/** For effects, and by when the cache has let go of what closed. */
const OPENING_MS = 300;
const REST_MS = 4000;
const HASTE = 6;

/** Lets the game's time run ahead of the clock. */
function pass(ms: number): void {
  stage.timeScale = HASTE;
  stage.step(ms / HASTE);
  stage.timeScale = 1;
}
/** Replies come when they come. */
const replies = () => new Promise((resolve) => setTimeout(resolve, 20));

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
 * Opens and closes a view ten times and ten times more, and tells what the second ten added and which views did not go.
 * The city is gone by then, since its creatures come and go as they like.
 */
export async function wear(name: string, open: () => Promise<unknown>): Promise<string[]> {
  GameData.gameLayer?.cityLayer.destroy();
  // Drawing takes most of the time, and nobody looks.
  stage.backend.draw = () => {};
  const rounds = async () => {
    for (let round = 0; round < ROUNDS; round++) {
      await open();
      pass(OPENING_MS);
      await replies();
      const view = ViewMgr.isViewInStage(name);
      if (!view?.isOpend) throw new Error(`${name} did not open`);
      view.close();
    }
    pass(REST_MS);
    return alive();
  };
  const before: Readonly<Record<string, number>> = await rounds();
  const after = await rounds();
  const added = Object.entries(after).filter(([kind, count]) => count > before[kind]!);
  return [...added.map(([kind, count]) => `${count - before[kind]!} ${kind}`), ...lingering()];
}
