/*
 * Joins the flip-card stage to the FpLuckDraw pool; all behaviour comes from gachaPage.
 */
import { gameview } from '../../../../ui/view/gameview';
import { UI_fanpai_qifuxunxian } from './gacha.page';
import { gachaPage } from './gachaPage';
import { LuckDrawActType } from './pools';

@gameview('Act_FPLuckDrawLayer', { subView: true })
export class Act_FPLuckDrawLayer extends gachaPage(UI_fanpai_qifuxunxian, LuckDrawActType.FpLuckDraw) {}
