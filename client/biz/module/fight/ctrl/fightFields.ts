/** What the execute and clear requests of all modes carry. */
import { BattleReq, type BattleResponse, type Playback } from '../../../../../protocol/messages';

/** The line-up as it stands now, with the anger that the match-3 phase gave. */
export const executeFields = ({ format }: BattleResponse) => ({
  battleReq: BattleReq.of({ format, record: '三消记录' }),
});

export const clearFields = ({ battlecode, battletype }: Playback) => ({ battleCode: battlecode, battletype });
