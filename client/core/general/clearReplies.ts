/** What the reply to a clear request means, for every mode whose battles go on in the background. */
import { FightResult } from '../../../protocol/enums/fight';
import { Result } from '../../../protocol/enums/result';
import type { Playback, ResultInfo } from '../../../protocol/messages';
import { ServiceHub } from '../hub/ServiceHub';
import { now } from '../utils/time';

export interface ClearResponse {
  result: ResultInfo | null;
  info: Playback | null;
}

/** A fight view, as far as a settlement reaches it. */
export interface SettlingView {
  closeFight(): void;
  sendBattleClear2(): void;
}

const OLD_BATTLE = 1_800_000;
export const codeOf = ({ result }: ClearResponse): number => result?.number ?? Result.Success;

/** The result of a battle that ended half an hour ago is no news any more. */
export const isOldBattle = ({ endtime }: Playback): boolean => now() - endtime >= OLD_BATTLE;

/** Brings the record of the battle up to date, and tells the outcome if this reply has settled it. */
export function takeClearReply(reply: ClearResponse, type: number): { won: boolean; isNews: boolean } | undefined {
  const { fight } = ServiceHub;
  const [code, playback] = [codeOf(reply), reply.info];
  // What is refused now would be refused each second; the server pays such a battle with the next of its type.
  if (code !== Result.BattleIsNotFinished) fight.rmFightInfo(type);
  // A view drops the record when it has played to the end, and may be closed before it asks again.
  else if (playback) fight.setFightInfo(type, { playback }, true);
  if (code !== Result.Success || !playback) return undefined;
  return { won: playback.result === FightResult.WIN, isNews: !isOldBattle(playback) };
}

export function endFightView(view: SettlingView | null | undefined, reply: ClearResponse): void {
  if (codeOf(reply) === Result.BattleIsNotFinished) view?.sendBattleClear2();
  else view?.closeFight();
}
