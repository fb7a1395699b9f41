/*
 * Registers the tour of the chest inside a running series, first with stage 10 to claim, then with
 * an empty `box`, where the next stage is named.
 */
import { FightType } from '../../../../../../protocol/enums/fight';
import { series } from '../../../../../../tests/tour/fights';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { tour } from '../../../../../ui/view/tour';

const inFight = (box: number[]) => () =>
  ServiceHub.ui.showView('QlzdjFightLayer', series(FightType.TYPE_远古秘境, { box }));

export default tour({
  account: 'middle',
  open: inFight([10]),
  act: (_view, hand) => hand.pass(2500),
  states: { next: { open: inFight([]) } },
});
