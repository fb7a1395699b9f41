import {
  HeroLevelUpRequest,
  HeroRebirthConfirmRequest,
  type HeroRecord,
  HeroStageUpRequest,
  HerosRequest,
} from '../../../../../../protocol/messages';
import type { Hand } from '../../../../../app/dev/play/Hand';
import type { RoleDetail } from './RolePanel';

const leaderOf = (heroes: readonly HeroRecord[]) => heroes.find(({ duty }) => duty)!;

/** The prepared heroes stand at their caps. This lets the first of the formation be reborn, and raises it to a level. */
export async function raisedTo(hand: Hand, level: number): Promise<RoleDetail> {
  const { code } = leaderOf((await hand.ask(HerosRequest)).heros);
  await hand.ask(HeroRebirthConfirmRequest, { code });
  return raise(hand, code, level);
}

/** From the first level, through all stages on the way. */
export async function raise(hand: Hand, code: string, level: number): Promise<RoleDetail> {
  for (let at = 1; ; await hand.ask(HeroStageUpRequest, { code })) {
    const hero = (await hand.ask(HeroLevelUpRequest, { code, times: level - at })).info as RoleDetail;
    at = hero.base.level;
    if (at === level) return hero;
  }
}

/** What opens the hero view on that hero. */
export async function leaderArgs(hand: Hand) {
  const { heros } = await hand.ask(HerosRequest);
  return [[leaderOf(heros), heros, heros]] as const;
}
