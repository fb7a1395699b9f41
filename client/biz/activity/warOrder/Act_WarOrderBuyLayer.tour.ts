/*
 * Gives the tour the daily order's table row, in the array form that `initView` unwraps.
 */
import { ActType } from '../../../../protocol/enums/activity';
import { tour } from '../../../ui/view/tour';
import { WarOrderMgr } from './WarOrderMgr';

export default tour({ account: 'middle', args: () => [[WarOrderMgr.getCfg(ActType.TYPE_日常战令)]] });
