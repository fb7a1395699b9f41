/*
 * Sets up the summoning view for a tour, with pools opened by index and draws made beforehand or
 * by a tap.
 */
import { GachaHeroRequest } from '../../../../../protocol/messages';
import { tour } from '../../../../ui/view/tour';
import type { SummonLayer } from './SummonLayer';

export default tour<SummonLayer>({
  account: 'middle',
  // The count appears once the special pool's state has arrived with draws left.
  ready: ({ lab_count }) => lab_count.visible,
  states: {
    normal: { args: [[0]] },
    friend: { args: [[2]] },
    spent: { account: 'new', prepare: (hand) => hand.ask(GachaHeroRequest, { type: 2, times: 1 }) },
    calling: {
      act: (_, hand) => hand.tap('SummonLayer box_special btn_summon10'),
      frames: [150, 550, 850, 1100, 1400, 1900],
    },
  },
});
