/*
 * Opens two optional packs, and ticks the second choice of the first one.
 */
import { RewardType } from '../../../../../protocol/enums/reward';
import { choicesOf } from '../../../../ui/popups/preview/choicesOf';
import { tour } from '../../../../ui/view/tour';

/**
 * Gives a function, so the choices are looked up when the arguments are asked for, not when the
 * module loads.
 */
const offering = (id: number) => () => {
  const { choices, pages } = choicesOf(id);
  return [[choices, pages, { type: RewardType.TYPE_ITEM, id }]];
};

export default tour({
  account: 'rich',
  args: offering(2201),
  act: (_view, hand) => hand.tap('ZXLBSelectLayer list_array[1] chk_select'),
  states: { plain: { args: offering(2202) } },
});
