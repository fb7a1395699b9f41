/** What the tours and the tests of the temple do alike. */
import type { Hand } from '../../../../../app/dev/play/Hand';
import type { ZhsdTab } from '../../../../../core/enums/tabs';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';

export const openTemple = (tab: ZhsdTab) => (hand: Hand) => {
  ServiceHub.ui.showView('ZHSDMainLayer');
  return hand.tap(`ZHSDMainLayer img_type${tab + 1}`);
};

/** Opens the picker by a tap there, taps the heroes at these places and confirms. */
export async function pickHeroes(hand: Hand, opener: string, places: readonly number[]): Promise<void> {
  await hand.tap(opener);
  for (const place of places) await hand.tap(`HeroSelectLayer list_array[${place}] img_bg`);
  await hand.tap('HeroSelectLayer btn_select');
}
