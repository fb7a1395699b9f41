import { gameview } from '../../../ui/view/gameview';
import { levelPackagePage } from './levelPackagePage';
import { UI_baichoushengdian } from './levelPackages.page';

/** The level packages in a window of their own. */
@gameview('ActBCSDLayer')
export class ActBCSDLayer extends levelPackagePage(UI_baichoushengdian, 'imgComplete') {}
