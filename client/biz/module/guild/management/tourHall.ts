import { UnionMainRequest } from '../../../../../protocol/messages';
import type { Hand } from '../../../../app/dev/play/Hand';

/** The arguments of a view that is given the reply of the hall beneath it. */
export async function hallArgs(hand: Hand) {
  const hall = await hand.ask(UnionMainRequest);
  await hand.view('GangMainLayer');
  return [[hall]] as const;
}
