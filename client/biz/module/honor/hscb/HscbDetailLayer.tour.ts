/*
 * Opens a camp for a tour, with the row, state and record that HscbDetailLayer takes as its one
 * argument.
 */
import { ChibiMainRequest } from '../../../../../protocol/messages';
import type { Hand } from '../../../../app/dev/play/Hand';
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { Res } from '../../../../core/res/Res';
import { tour } from '../../../../ui/view/tour';

async function openCamp(hand: Hand) {
  const record = await hand.ask(ChibiMainRequest);
  // Takes the first open camp; the tour cannot go on if none is open.
  const state = record.boss.find(({ open }) => open)!;
  return [[CfgUtil.getJsonDataById(Res.Json.JSON_chibishow, 'type', state.type), state, record]];
}

export default tour({
  account: 'rich',
  args: openCamp,
  states: { untouched: { prepare: (hand) => hand.leapToWeekday(4) } },
});
