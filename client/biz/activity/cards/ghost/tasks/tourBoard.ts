/*
 * Lets an hour pass in a tour, then sends its requests one by one, each awaited before the next.
 */
import {
  CoinConversionInfoRequest,
  CoinConversionRequest,
  ConquestIdleBonusRequest,
  ConquestSweepOnceRequest,
} from '../../../../../../protocol/messages';
import type { Hand } from '../../../../../app/dev/play/Hand';
import { HOUR } from '../../../../../core/utils/durations';

/** Does what the board's first row asks for. */
export async function playFirstRow(hand: Hand): Promise<void> {
  await hand.leap(HOUR);
  await hand.ask(ConquestIdleBonusRequest);
  await hand.ask(ConquestSweepOnceRequest);
  const { cc } = await hand.ask(CoinConversionInfoRequest);
  // Takes the first conversion on offer, so `cc` must not be empty.
  await hand.ask(CoinConversionRequest, { dataId: cc[0]!.dataId });
}
