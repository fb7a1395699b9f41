import type { View } from '../../../../engine/nodes/view';
import { gameScreen } from '../../../../ui/helper/mainMenu';

/** The menu bar would go on marking the guild. */
export function leaveForMainScreen(view: View): void {
  gameScreen()?.showMainUI(true);
  view.close();
}
