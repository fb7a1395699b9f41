import { ActType } from '../../../../protocol/enums/activity';
import { gameview } from '../../../ui/view/gameview';
import { fundPage } from './fundPage';
import { UI_fuli_saodangjijin } from './funds.page';

/** The fund that pays for sweeps. */
@gameview('ActionSDJJLayer', { subView: true })
export class ActionSDJJLayer extends fundPage(UI_fuli_saodangjijin, ActType.TYPE_扫荡基金) {}
