/*
 * Opens the artifact screen in four states: on a chosen place in the strip with one artifact in
 * the formation, on a later place, with a task reward claimed, and one step back in the chain.
 */
import { FormatType } from '../../../../../../protocol/kinds';
import {
  FormatInfoRequest,
  FormatSaveRequest,
  NiuBeeRequest,
  NiuBeeTaskBonusRequest,
} from '../../../../../../protocol/messages';
import { tour } from '../../../../../ui/view/tour';
import type { ShenQiLayer } from './ShenQiLayer';

export default tour<ShenQiLayer>({
  account: 'rich',
  // The layer hides this box on opening and shows it only once it has data.
  ready: ({ box_shown }) => box_shown.visible,
  states: {
    owned: {
      args: [[1]],
      // Spreads the present formation, so only the first artifact slot changes.
      prepare: async (hand) => {
        const { format, niubees } = await hand.ask(FormatInfoRequest, { type: FormatType.NORMAL });
        await hand.ask(FormatSaveRequest, { type: FormatType.NORMAL, format: { ...format, NB1: niubees[2]!.code } });
      },
    },
    shards: { args: [[13]] },
    tasks: {
      account: 'middle',
      // Claims the first task beforehand, so the list has a claimed one to show.
      prepare: async (hand) => {
        const { tasks } = await hand.ask(NiuBeeRequest);
        await hand.ask(NiuBeeTaskBonusRequest, { code: tasks[0]!.code });
      },
    },
    unlocked: { account: 'middle', act: (_, hand) => hand.tap('ShenQiLayer btn_left') },
  },
});
