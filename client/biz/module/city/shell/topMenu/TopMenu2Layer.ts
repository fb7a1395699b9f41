import { bindObj } from '../../../../../core/utils/bindObj';
import { gameview } from '../../../../../ui/view/gameview';
import { TopMenuCtrl } from './TopMenuCtrl';
import { UI_topMenu2 } from './TopMenuLayer.page';

/** The top bar for hosts that put buttons of their own over its right end. */
@gameview('TopMenu2Layer', { modal: false })
@bindObj('_ctrl')
export class TopMenu2Layer extends UI_topMenu2 {
  readonly _ctrl = new TopMenuCtrl(this);

  override onAwake(): void {
    this._ctrl.onUIAwake();
  }
}
