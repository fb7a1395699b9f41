/*
 * Declares a tour that opens the statistics layer on a test battle's report, with a healing state
 * reached through the third tab.
 */
import { heaviestBattle, testReport } from '../../../../../../server/battle/testBattles';
import { tour } from '../../../../../ui/view/tour';

export default tour({
  account: 'middle',
  args: () => [testReport(heaviestBattle())],
  states: { healing: { act: (_view, hand) => hand.tap('FightStatisticsLayer tab_kind[2]') } },
});
