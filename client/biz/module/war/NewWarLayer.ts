import { View } from '../../../engine/nodes/view';
import { timers } from '../../../engine/time/timers';
import { MainMenuBtnType, openArea } from '../../../ui/helper/mainMenu';
import { showNoOpen } from '../../../ui/helper/messages';
import { gameview } from '../../../ui/view/gameview';

const notOpen = () => showNoOpen();

/** Keeps the place of the campaign until it opens: whoever comes is told so and led back to the city. */
@gameview('NewWarLayer', { modal: false })
export class NewWarLayer extends View {
  readonly inited = true;
  readonly isFighting = false;
  readonly goFight = notOpen;
  readonly goSweep = notOpen;
  readonly getBoxReward = notOpen;
  readonly openJiaofei = notOpen;
  readonly openDaily = notOpen;
  readonly openReward = notOpen;

  showLayer(visible: boolean): void {
    this.visible = visible;
    // The menu bar is still busy with the tap that led here.
    if (visible) timers.frameOnce(1, this, this.leave);
  }
  private leave(): void {
    notOpen();
    openArea(MainMenuBtnType.TYPE_主城);
  }
}

declare module '../../../core/hub/views' {
  interface Views {
    NewWarLayer: typeof NewWarLayer;
  }
}
