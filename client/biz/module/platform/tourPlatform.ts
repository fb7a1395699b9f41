import {
  type HeroRecord,
  HerosRequest,
  PlatformUpAddRequest,
  PlatformUpPanelRequest,
} from '../../../../protocol/messages';
import type { Hand } from '../../../app/dev/play/Hand';

/** Seats the last heroes of the roster in the first slots, and returns them. */
export async function seatHeroes(hand: Hand, count: number): Promise<HeroRecord[]> {
  const elders = (await hand.ask(PlatformUpPanelRequest)).heros.map(({ code }) => code);
  const { heros } = await hand.ask(HerosRequest);
  const pupils = heros.filter(({ code, level }) => level > 1 && !elders.includes(code)).slice(-count);
  const seated: HeroRecord[] = [];
  for (const [index, { code }] of pupils.entries())
    seated.push((await hand.ask(PlatformUpAddRequest, { index, heroCode: code })).grid!.hero!);
  return seated;
}

/** What opens a pop-up about the hero of a slot. */
export const seatArgs = async (hand: Hand) => [[0, ...(await seatHeroes(hand, 1))]];
