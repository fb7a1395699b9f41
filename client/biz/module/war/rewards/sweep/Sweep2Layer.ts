import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { gameview } from '../../../../../ui/view/gameview';
import { openPrivilegeShop } from '../../../../common/shop/privilegeShop';
import { UI_saodangtequan } from './Sweep2Layer.page';

/** Offers the sweep privilege to a player who has used up the day's sweeps. */
@gameview('Sweep2Layer')
export class Sweep2Layer extends UI_saodangtequan {
  constructor() {
    super();
    btnAddClick(this.btn_go, this, this.openUI);
  }
  openUI(): void {
    if (openPrivilegeShop()) this.close();
  }
}
