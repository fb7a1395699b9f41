import { ActType } from '../../../../protocol/enums/activity';
import { gameview } from '../../../ui/view/gameview';
import { fundPage } from './fundPage';
import { UI_fuli_zhengzhanjijin } from './funds.page';

/** The fund that pays for stages of the campaign. */
@gameview('ActionZZJJLayer', { subView: true })
export class ActionZZJJLayer extends fundPage(UI_fuli_zhengzhanjijin, ActType.TYPE_征战基金) {}
