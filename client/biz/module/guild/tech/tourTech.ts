import { UnionTechLightRequest, type UnionTechState } from '../../../../../protocol/messages';
import type { Hand } from '../../../../app/dev/play/Hand';

/** Lights so many nodes of a line, and tells its state. */
export async function lightNodes(hand: Hand, dataId: number, count: number): Promise<UnionTechState> {
  for (let lit = 1; lit < count; lit++) await hand.ask(UnionTechLightRequest, { dataId });
  return (await hand.ask(UnionTechLightRequest, { dataId })).tech!;
}
