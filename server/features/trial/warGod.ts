/*
 * Shows the hall of seats and lets players fight for them. A challenge passes its checks, starts
 * the waiting time, and fights the seat's guards at the evolution it would reach; only a win takes
 * the seat and yields its item. That item's id also names a title, whose attributes count towards
 * the holder's army for as long as the seat is held.
 */
import { titles } from '../../../content/tables/player/appearance';
import { seats } from '../../../content/tables/trial/warGod';
import { FightType } from '../../../protocol/enums/fight';
import { FuncModule } from '../../../protocol/enums/funcModule';
import { Result } from '../../../protocol/enums/result';
import { GodWarChanllengeExecuteRequest, GodWarRecordRequest, GodWarRequest } from '../../../protocol/messages';
import { fightAtOnce } from '../../battle/road/fight';
import { savedTeam } from '../../battle/road/teams';
import { answer } from '../../game/answer';
import { refuse } from '../../game/refusal';
import { MINUTE } from '../../game/time/periods';
import { bonus } from '../../rules/battle/army';
import { arenaRank } from '../../rules/contest/arena/arena';
import { playerSummary } from '../../rules/player/cards';
import { checkOpen } from '../../rules/player/functions';
import { challengerOf, guardsOf, seatHeldBy, seatOf, takeSeat } from '../../rules/trial/warGod';

const COOL_DOWN = 3 * MINUTE;
const EVOLUTIONS = [1, 5, 10];

const rowOf = (id: number) => seats.find(id) ?? refuse(Result.ParamError);

answer(GodWarRequest, ({ player, turn }) => {
  checkOpen(player, FuncModule.TYPE_武魂殿);
  const info = seats.rows.map((row) => {
    const { evolve, holder } = seatOf(turn, row);
    // A seat nobody holds is still listed, with its evolution.
    return { id: row.id, evolve, occupant: holder ? playerSummary(turn, holder) : null };
  });
  return { info, rank: arenaRank(player) };
});

answer(GodWarRecordRequest, ({ req: { id }, turn }) => ({ records: seatOf(turn, rowOf(id)).records }));

answer(GodWarChanllengeExecuteRequest, ({ req: { id, evolve }, player, turn }) => {
  checkOpen(player, FuncModule.TYPE_武魂殿);
  const row = rowOf(id);
  if (!EVOLUTIONS.includes(evolve)) refuse(Result.ParamError);
  const rank = arenaRank(player);
  // The condition is the lowest place that may challenge; a rank of zero or less never may.
  if (rank <= 0 || rank > row.condition) refuse(Result.GodWarArenaRankNotFit);
  const challenger = challengerOf(player);
  // The reply carries the time that is still to wait.
  if (turn.now < challenger.readyAt) refuse(Result.GodWarCoolDown, challenger.readyAt - turn.now);
  // Set before the fight, so that a defeat costs the waiting time as well.
  challenger.readyAt = turn.now + COOL_DOWN;

  // A seat at 1 that is challenged with 10 is defended by guards of evolution 11.
  const teams = { left: savedTeam(player), right: guardsOf(row, seatOf(turn, row).evolve + evolve) };
  return fightAtOnce(player, FightType.TYPE_战神殿, teams, (fought) => {
    if (!fought.won) return [];
    takeSeat(player, row, evolve, fought);
    return [row.itemValue];
  }).reply;
});

bonus((player) => {
  const row = seatHeldBy(player);
  const values = row ? titles.find(row.itemValue.id)!.attributeValue : [];
  // The title is looked up once, and the function returned hands out the same values each time.
  return () => values;
});
