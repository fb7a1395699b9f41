import { CoinConversionRequest } from '../../../../../protocol/messages';
import type { Hand } from '../../../../app/dev/play/Hand';

const FREE_KIND = 101;

/** Three free conversions, which count for the first day's race. */
export async function convertGold(hand: Hand): Promise<void> {
  for (let times = 0; times < 3; times++) await hand.ask(CoinConversionRequest, { dataId: FREE_KIND });
}
