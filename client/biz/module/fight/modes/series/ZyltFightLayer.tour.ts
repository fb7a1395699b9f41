/*
 * Registers the tour of a plains challenge. The reply to a real request serves twice, as the
 * battles to play and as the result shown afterwards.
 */
import { isUnderWay } from '../../../../../../tests/tour/fights';
import { tour } from '../../../../../ui/view/tour';
import { FightKind } from '../../../plains/fight/fightRoad';
import { challenge } from '../../../plains/tourPlains';
import type { ZyltFightLayer } from './ZyltFightLayer';

export default tour<ZyltFightLayer>({
  account: 'rich',
  async args(hand) {
    const resp = await challenge(hand);
    return [resp, false, { resp, flag: FightKind.CHALLENGE }];
  },
  ready: isUnderWay,
});
