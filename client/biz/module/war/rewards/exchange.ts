import { ActType } from '../../../../../protocol/enums/activity';
import { GameData } from '../../../../core/state/GameData';

/** Whether claims and sweeps bring points of the limited exchange; in its other states they are only spent. */
export const dropsExchangePoints = (): boolean => GameData.ActStatus[ActType.TYPE_限时兑换] === 1;
