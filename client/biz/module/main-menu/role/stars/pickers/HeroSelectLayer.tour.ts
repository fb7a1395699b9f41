/*
 * Opens the hero picker on the account's heroes with the third one chosen and room for two, and
 * once more with no heroes to offer.
 */
import { HerosRequest } from '../../../../../../../protocol/messages';
import { HeroSelectMode } from '../../../../../../core/enums/popups';
import { tour } from '../../../../../../ui/view/tour';

export default tour({
  account: 'middle',
  async args(hand) {
    const { heros } = await hand.ask(HerosRequest);
    return [[HeroSelectMode.WITH_TIP, heros, [heros[2]], 2, () => {}]];
  },
  states: { empty: { args: [[HeroSelectMode.PLAIN, [], [], 1, () => {}]] } },
});
