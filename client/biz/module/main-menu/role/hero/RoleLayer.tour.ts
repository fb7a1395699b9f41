import { HerosRequest } from '../../../../../../protocol/messages';
import type { Hand } from '../../../../../app/dev/play/Hand';
import { tour } from '../../../../../ui/view/tour';

const heroAt = (index: number) => async (hand: Hand) => {
  const { heros } = await hand.ask(HerosRequest);
  return [[heros.at(index), heros, heros]];
};

export default tour({
  account: 'rich',
  args: heroAt(1),
  states: {
    fresh: { args: heroAt(-1) },
  },
});
