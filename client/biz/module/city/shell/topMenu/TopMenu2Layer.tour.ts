import { stage } from '../../../../../engine/nodes/stage';
import { gameScreen } from '../../../../../ui/helper/mainMenu';
import { tour } from '../../../../../ui/view/tour';
import { TopMenu2Layer } from './TopMenu2Layer';

/** Only some hosts ask for this bar, so it is put in the place of the usual one. */
function exchangeBars(): void {
  const usual = gameScreen()!.topUI;
  usual.visible = false;
  stage.addChild(new TopMenu2Layer()).zOrder = usual.zOrder;
}

export default tour({ account: 'rich', standing: true, open: exchangeBars });
