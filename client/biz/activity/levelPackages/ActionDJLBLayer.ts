import { gameview } from '../../../ui/view/gameview';
import { levelPackagePage } from './levelPackagePage';
import { UI_dengjilibao } from './levelPackages.page';

/** The level packages as a page of the hub. */
@gameview('ActionDJLBLayer', { subView: true })
export class ActionDJLBLayer extends levelPackagePage(UI_dengjilibao, {
  stamp: 'img_received',
  timeShift: 5,
  timeAtOnce: false,
}) {}

declare module '../../../core/hub/views' {
  interface Views {
    ActionDJLBLayer: typeof ActionDJLBLayer;
  }
}
