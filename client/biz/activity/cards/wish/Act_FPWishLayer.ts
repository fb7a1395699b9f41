/*
 * Binds the shared wish page to the flip-card event by giving it that event's layout, info request
 * and wish request. All behaviour of the lanterns lives in wishPage; just the help button is wired
 * here.
 */
import { ActFlopCardWishInfoRequest, ActFlopCardWishSelectRequest } from '../../../../../protocol/messages';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { UIText } from '../../../../core/text/UIText';
import { operation } from '../../../../net/operation';
import { gameview } from '../../../../ui/view/gameview';
import { UI_fanpai_xuyuan } from './wish.page';
import { wishPage } from './wishPage';

const wish = operation(ActFlopCardWishSelectRequest);

@gameview('Act_FPWishLayer', { subView: true })
export class Act_FPWishLayer extends wishPage(UI_fanpai_xuyuan, ActFlopCardWishInfoRequest, wish) {
  constructor() {
    super();
    // Can follow super(), although the page has already started there, since it needs no data.
    btnAddClick(this.btn_info, this, () => ServiceHub.ui.showFuncDesc(UIText.TEXT_DES_FP_WISH));
  }
}
