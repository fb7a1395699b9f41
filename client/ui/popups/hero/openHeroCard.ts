import type { ArgsOf } from '../../../core/hub/views';
import { UI_ZORDER } from '../../tables/UIConst';
import { UIName } from '../../tables/UIName';
import { opener } from '../../view/opener';

/** What a tap on a hero of a line-up does. */
export function openHeroCard(card: ArgsOf<'RoleShowInfoLayer'>[0], zorder: number = UI_ZORDER.ZORDER_4th_UI): void {
  opener(zorder)(UIName.UI_Name_RoleShowInfo, card);
}
