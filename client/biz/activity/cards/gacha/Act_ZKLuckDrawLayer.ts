/*
 * Joins the weekly-card stage to the ZkLuckDraw pool; all behaviour comes from gachaPage.
 */
import { gameview } from '../../../../ui/view/gameview';
import { UI_qifuxunxian } from './gacha.page';
import { gachaPage } from './gachaPage';
import { LuckDrawActType } from './pools';

@gameview('Act_ZKLuckDrawLayer', { subView: true })
export class Act_ZKLuckDrawLayer extends gachaPage(UI_qifuxunxian, LuckDrawActType.ZkLuckDraw) {}
