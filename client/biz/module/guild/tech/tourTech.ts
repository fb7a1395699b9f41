import { UnionTechLightRequest, type UnionTechState } from '../../../../../protocol/messages';
import type { Hand } from '../../../../app/dev/play/Hand';

/** Lights so many nodes of a line, lets the news of the rise in power pass, and tells the line's state. */
export async function lightNodes(hand: Hand, dataId: number, count: number): Promise<UnionTechState> {
  for (let lit = 1; lit < count; lit++) await hand.ask(UnionTechLightRequest, { dataId });
  const { tech } = await hand.ask(UnionTechLightRequest, { dataId });
  await hand.pass(5000);
  return tech!;
}
