/*
 * Registers the tour of the 远古秘境 series with a chest ready for stage 10. Besides the start it
 * visits the third battle, recognised by its experience label, and the question asked on leaving.
 */
import { FightType } from '../../../../../../protocol/enums/fight';
import { isUnderWay, series } from '../../../../../../tests/tour/fights';
import { tour } from '../../../../../ui/view/tour';
import type { QlzdjFightLayer } from './QlzdjFightLayer';

export default tour<QlzdjFightLayer>({
  account: 'middle',
  args: () => [series(FightType.TYPE_远古秘境, { box: [10] })],
  ready: isUnderWay,
  states: {
    third: { ready: (view) => view.lab_jy.text === '28800' && isUnderWay(view) },
    quit: { act: (_view, hand) => hand.tap('QlzdjFightLayer btnBack') },
  },
});
