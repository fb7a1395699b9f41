import {
  type HeroRecord,
  HerosRequest,
  PlatformUpAddRequest,
  PlatformUpPanelRequest,
} from '../../../../protocol/messages';
import type { Hand } from '../../../app/dev/play/Hand';

/** Seats different heroes who gain by it in the first slots, and returns them. */
export async function seatHeroes(hand: Hand, count: number): Promise<HeroRecord[]> {
  const platform = await hand.ask(PlatformUpPanelRequest);
  const { heros } = await hand.ask(HerosRequest);
  const weaker = heros.filter(({ level }) => level < platform.level);
  const pupils = [...new Map(weaker.map((hero) => [hero.dataId, hero])).values()].slice(-count);
  const seated: HeroRecord[] = [];
  for (const [index, { code }] of pupils.entries())
    seated.push((await hand.ask(PlatformUpAddRequest, { index, heroCode: code })).grid!.hero!);
  return seated;
}

/** What opens a pop-up about the hero of a slot. */
export const seatArgs = async (hand: Hand) => [[0, ...(await seatHeroes(hand, 1))]];
