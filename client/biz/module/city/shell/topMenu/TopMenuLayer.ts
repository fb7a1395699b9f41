import { bindObj } from '../../../../../core/utils/bindObj';
import { gameview } from '../../../../../ui/view/gameview';
import { TopMenuCtrl } from './TopMenuCtrl';
import { UI_topMenu } from './TopMenuLayer.page';

/** The bar at the top of the game. What its controller offers can be asked of the bar itself. */
@gameview('TopMenuLayer', { modal: false })
@bindObj('_ctrl')
export class TopMenuLayer extends UI_topMenu {
  readonly _ctrl = new TopMenuCtrl(this);

  override onAwake(): void {
    this._ctrl.onUIAwake();
  }
}
