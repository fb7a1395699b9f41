/*
 * Joins the monthly layout to the monthly request; `specialsPage` supplies the behaviour, so the
 * class body stays empty.
 */
import { MonthPayInfoRequest } from '../../../../../protocol/messages';
import { gameview } from '../../../../ui/view/gameview';
import { UI_fuli_meiyuelibao } from './specials.page';
import { specialsPage } from './specialsPage';

@gameview('ActionMYTHLayer', { subView: true })
export class ActionMYTHLayer extends specialsPage(UI_fuli_meiyuelibao, MonthPayInfoRequest) {}
