/*
 * Opens the star-up picker on a slot for three heroes of star 6 with one already chosen, and in a
 * second state taps the first cell.
 */
import { StarCostType } from '../../../../../../../protocol/enums/hero';
import { tour } from '../../../../../../ui/view/tour';
import { humanOf } from '../tourStars';

const slot = { conditiontype: StarCostType.ANY_HERO, cost1: -1, cost2: 6, cost3: 3 };

export default tour({
  account: 'middle',
  async args(hand) {
    const { heros } = await humanOf(hand, 6);
    // The account must own a hero of star 6 without a duty; otherwise the next line throws.
    const free = heros.find(({ star, duty }) => star === 6 && !duty)!;
    return [[slot, { 0: [free.code] }, 0, heros]];
  },
  states: { unload: { act: (_view, hand) => hand.tap('StarUpSelectLayer list_array[0] img_bg') } },
});
