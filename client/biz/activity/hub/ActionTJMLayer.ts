import { gameview } from '../../../ui/view/gameview';
import { UI_fuli_tuijianma } from './ActionTJMLayer.page';

/** The page of the referral code, which is on no tab and has nothing to offer. */
@gameview('ActionTJMLayer', { subView: true })
export class ActionTJMLayer extends UI_fuli_tuijianma {
  Clean(): void {
    this.destroy();
  }
}
