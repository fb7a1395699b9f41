/*
 * Joins the weekly layout to the weekly request; `specialsPage` supplies the behaviour, so the
 * class body stays empty.
 */
import { WeekPayInfoRequest } from '../../../../../protocol/messages';
import { gameview } from '../../../../ui/view/gameview';
import { UI_fuli_meizhoulibao } from './specials.page';
import { specialsPage } from './specialsPage';

@gameview('ActionMZTHLayer', { subView: true })
export class ActionMZTHLayer extends specialsPage(UI_fuli_meizhoulibao, WeekPayInfoRequest) {}
