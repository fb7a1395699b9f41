import type { Hand } from '../../../../../../app/dev/play/Hand';
import { tour } from '../../../../../../ui/view/tour';
import { raisedTo } from '../tourHero';

const at = (level: number) => async (hand: Hand) => {
  const hero = await raisedTo(hand, level);
  // Until the banners of the new power and the finished task are gone.
  await hand.pass(5000);
  return [[hero, hero.base]];
};

export default tour({ account: 'rich', args: at(20), states: { late: { args: at(80) } } });
