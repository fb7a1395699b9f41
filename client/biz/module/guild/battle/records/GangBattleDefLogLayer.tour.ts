/*
 * Opens the defence log on the last enemy fort that has three stars; the battle must hold one.
 */
import { UnionWarDefenceLogRequest, UnionWarRequest } from '../../../../../../protocol/messages';
import { tour } from '../../../../../ui/view/tour';
import { intoBattle } from '../tourBattle';

export default tour({
  account: 'all',
  prepare: intoBattle,
  async args(hand) {
    const { oppoForts } = await hand.ask(UnionWarRequest);
    // The result is nested twice below because the layer's single parameter is itself a tuple.
    const { code } = oppoForts.findLast(({ star }) => star === 3)!;
    return [[await hand.ask(UnionWarDefenceLogRequest, { code })]];
  },
});
