import { dialogs } from '../../engine/dialogs/dialogs';
import type { View } from '../../engine/nodes/view';
import { gameScreen } from '../helper/mainMenu';
import { ViewMgr } from './ViewMgr';

/**
 * Remembers where the player is, for a view that comes later. The answer tells whether they are still there: in the same
 * game, and before the opener, if it is known, or else before the topmost dialog or the main screen.
 */
export async function whereabouts(opener?: View): Promise<() => boolean> {
  const game = gameScreen();
  // Many views close in the same breath in which they open another.
  await null;
  const dialog = dialogs.top();
  const isWarLayer = game?.isWarLayer;
  return () => {
    if (gameScreen() !== game) return false;
    if (opener) return opener.onStage;
    if (dialog) return dialogs.holds(dialog);
    return !ViewMgr.currRootView && game?.visible !== false && game?.isWarLayer === isWarLayer;
  };
}
