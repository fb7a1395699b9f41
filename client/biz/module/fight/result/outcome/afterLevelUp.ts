import { layerIsInStage } from '../../../../../core/general/layerIsInStage';
import type { Dialog } from '../../../../../engine/dialogs/dialog';
import { dialogs } from '../../../../../engine/dialogs/dialogs';
import { UIName } from '../../../../../ui/tables/UIName';

/** A new level, and the offer that some levels bring. */
const isReading = () => [UIName.UI_Name_LevelUp, UIName.UI_Name_ActCJSC].some((name) => layerIsInStage(name));

/** Goes on once the player has read what came with a victory. Who leaves for another area instead stays there. */
export function afterLevelUp(goOn: () => void): void {
  if (!isReading()) {
    goOn();
    return;
  }
  const owner = {};
  dialogs.on('close', owner, ({ dialog }: { dialog?: Dialog } = {}) => {
    if (dialog && isReading()) return;
    dialogs.offAllCaller(owner);
    if (dialog) goOn();
  });
}
