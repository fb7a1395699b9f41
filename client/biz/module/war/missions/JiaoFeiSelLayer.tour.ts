/*
 * Shows the hero choice for a fixed mission, empty and with a party picked automatically.
 */
import { BanditProgressAcquireRequest } from '../../../../../protocol/messages';
import { tour } from '../../../../ui/view/tour';
import type { JiaoFeiSelLayer } from './JiaoFeiSelLayer';
import { rowOf } from './missionRules';

const MISSION = { id: 501, time: 0, index: 0 };

export default tour<JiaoFeiSelLayer>({
  account: 'middle',
  // The outer array is the constructor's argument list and the inner one the single tuple it
  // takes.
  args: async (hand) => [[(await hand.ask(BanditProgressAcquireRequest)).heros, rowOf(MISSION), MISSION, 0]],
  states: { picked: { act: (view) => view.onePaiqian() } },
});
