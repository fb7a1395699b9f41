/*
 * Opens the bond view with the artifacts of a rich account, as it is and with bonds activated.
 */
import { NiuBeeFettersRequest, NiuBeeRequest } from '../../../../../../protocol/messages';
import { tour } from '../../../../../ui/view/tour';
import type { ShenQiFettersLayer } from './ShenQiFettersLayer';

export default tour<ShenQiFettersLayer>({
  account: 'rich',
  args: async (hand) => [[await hand.ask(NiuBeeRequest)]],
  // The chart is hidden until the first draw, which needs the reply with the activated tiers.
  ready: ({ box_chart }) => box_chart.visible,
  states: {
    lit: {
      prepare: async (hand) => {
        for (const dataId of [101, 201, 301, 401, 501, 701, 801, 901]) await hand.ask(NiuBeeFettersRequest, { dataId });
      },
      act: (_, hand) => hand.tap('ShenQiFettersLayer img_frame4'),
    },
  },
});
