/*
 * Lists the workshop's tour states: a tap in the chain list, four moments of the animation, and
 * the jade tab before and after filling.
 */
import { GongFangTab } from '../../../../core/enums/tabs';
import { tour } from '../../../../ui/view/tour';

const jades = [[GongFangTab.SOUL_JADE]];

export default tour({
  account: 'rich',
  states: {
    higher: { act: (_view, hand) => hand.tap('GongFangLayer list_chain[8] img_bg') },
    hammer: { frames: [0, 600, 1200, 1800] },
    furnace: { args: jades },
    filled: { args: jades, act: (_view, hand) => hand.tap('GongFangLayer btn_fill') },
  },
});
