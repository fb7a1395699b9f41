import { gameview } from '../../../ui/view/gameview';
import { levelPackagePage } from './levelPackagePage';
import { UI_dengjilibao } from './levelPackages.page';

/** The level packages as a page of the hub. */
@gameview('ActionDJLBLayer', { subView: true })
export class ActionDJLBLayer extends levelPackagePage(UI_dengjilibao, 'img_received') {}
