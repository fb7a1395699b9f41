/*
 * Replays recorded battles and lets game masters stage a test fight. Both answers carry a
 * playback, one looked up by its code and the other fought on the spot from the player's saved
 * team.
 */
import { FightType } from '../../../protocol/enums/fight';
import { Result } from '../../../protocol/enums/result';
import { BattlePlayRequest, TestFightRequest } from '../../../protocol/messages';
import { enemyTeam } from '../../battle/enemies';
import { drawSeed, fight } from '../../battle/road/fight';
import { findReport } from '../../battle/road/reports';
import { savedTeam } from '../../battle/road/teams';
import { answer } from '../../game/answer';

answer(BattlePlayRequest, ({ req: { battleCode }, turn, refuse }) => ({
  playback: findReport(turn, battleCode) ?? refuse(Result.BattleRecordExpired),
}));

// "self" is a mirror fight, a number an enemy of that level. The console shows it in the arena's view.
answer(TestFightRequest, ({ req: { id }, player, turn, refuse }) => {
  // The gm flag is tested before the id is looked at, so other players get the same refusal for
  // any input.
  if (!player.profile.gm) refuse(Result.ModuleNotOpen);
  // Admits 1 to 999 without leading zeros, so Number(id) below is a whole positive level.
  if (!/^(self|[1-9]\d{0,2})$/.test(id)) refuse(Result.ParamError);
  const left = savedTeam(player);
  const right = id === 'self' ? left : enemyTeam({ seed: drawSeed(turn), level: Number(id) });
  return { battleResp: { playback: fight(player, FightType.TYPE_ARENA, { left, right }).playback } };
});
