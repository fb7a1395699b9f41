import { ActType } from '../../../../protocol/enums/activity';
import { gameview } from '../../../ui/view/gameview';
import { fundPage } from './fundPage';
import { UI_fuli_xiuliantajijin } from './funds.page';

/** The fund that pays for floors of the tower. */
@gameview('ActionXLJJLayer', { subView: true })
export class ActionXLJJLayer extends fundPage(UI_fuli_xiuliantajijin, ActType.TYPE_修炼塔基金) {}
