import type { Playback, RewardRecord } from '../../../../../protocol/messages';

/** The reply of a mode that fights and pays in one go. */
export interface FoughtResponse {
  battleResp?: { playback: Playback | null } | null;
  battleResult?: number;
  rewards?: RewardRecord[];
  damage?: number;
}

/** A battle with its settlement, as the result screens take it. */
export interface FightFullData {
  playback: Playback;
  clear: { battletype: number; battlecode: string; result: number; rewards?: RewardRecord[]; damage?: number };
}

/** A response without a report comes back as it is. */
export function genFightFullData<Response extends FoughtResponse>(response: Response): FightFullData | Response {
  const playback = response.battleResp?.playback;
  if (!playback) {
    console.warn('[fight]', '参数数据结构不符合要求 ', JSON.stringify(response));
    return response;
  }
  const { battletype, battlecode } = playback;
  const { battleResult, rewards, damage } = response;
  // A number that was not sent reads as 0.
  return { playback, clear: { battletype, battlecode, result: battleResult || playback.result, rewards, damage } };
}
