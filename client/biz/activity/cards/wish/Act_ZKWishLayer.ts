/*
 * Binds the shared wish page to the weekly-card event through its layout and its two requests, and
 * adds the help button, which is the one thing wishPage leaves to its subclasses.
 */
import { ActWeeklyCardWishInfoRequest, ActWeeklyCardWishSelectRequest } from '../../../../../protocol/messages';
import { operation } from '../../../../net/operation';
import { openInfo } from '../../../../ui/helper/infoButtons';
import { gameview } from '../../../../ui/view/gameview';
import { UI_xuyuan } from './wish.page';
import { wishPage } from './wishPage';

const wish = operation(ActWeeklyCardWishSelectRequest);

@gameview('Act_ZKWishLayer', { subView: true })
export class Act_ZKWishLayer extends wishPage(UI_xuyuan, ActWeeklyCardWishInfoRequest, wish) {
  constructor() {
    super();
    openInfo(this, this.btn_info);
  }
}
