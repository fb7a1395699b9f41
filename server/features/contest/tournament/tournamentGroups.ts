/** The tournament's group stage. */
import { GROUP_PAY } from '../../../../content/tables/contest/tournament';
import { parameters } from '../../../../content/tables/parameters';
import { diamonds } from '../../../../content/tables/values';
import { FightType } from '../../../../protocol/enums/fight';
import { priceAt } from '../../../../protocol/enums/prices';
import { Result } from '../../../../protocol/enums/result';
import { KOW_GROUPS, KowState } from '../../../../protocol/enums/tournament';
import {
  KowGroupChanllengeRequest,
  KowGroupInfoRequest,
  KowGroupRefreshRequest,
  KowGroupUIRequest,
  KowRecordRequest,
} from '../../../../protocol/messages';
import { fightAtOnce } from '../../../battle/road/fight';
import { defendingTeam, savedTeam } from '../../../battle/road/teams';
import { answer } from '../../../game/answer';
import type { Player } from '../../../game/player';
import { refuse } from '../../../game/refusal';
import { daily } from '../../../game/time/periods';
import type { Turn } from '../../../game/turn';
import { scoredFights } from '../../../rules/contest/scoredFights';
import { groupTries, SCORE, standings } from '../../../rules/contest/tournament/groups';
import { nextTime, seasonFor } from '../../../rules/contest/tournament/season';
import { entryOf } from '../../../rules/contest/tournament/state';
import { pay } from '../../../rules/goods/goods';
import { rankedPlayer } from '../../../rules/player/cards';
import type { Place } from '../../../rules/social/ranking';

/**
 * The size of one draw. Fewer are offered when fewer are left to draw from.
 */
const OFFERED = 3;

const records = scoredFights('tournament');
/**
 * Kept for the daily period, so the count, and with it the price of a refresh, starts again from 0
 * each day.
 */
const refreshesOf = (player: Player) => player.doc('tournamentRefreshes', () => ({ made: 0 }), daily);

const memberOf = (turn: Turn, { code, rank, score }: Place) => ({
  groupRank: rank,
  groupScore: score,
  playerInfo: rankedPlayer(turn, code),
});

/**
 * Refuses only while the season is closed. Groups can therefore be read before their stage starts
 * and after it has ended, which is looser than groupOf.
 */
function drawnSeason(player: Player) {
  const season = seasonFor(player);
  return season.state === KowState.CLOSED ? refuse(Result.KowNoGroup) : season;
}

/** The player's group, while it is being played. */
function groupOf(player: Player) {
  const season = drawnSeason(player);
  const { group } = entryOf(player);
  // Asked before the state, so a player outside the season gets KowNoIn in every state with drawn
  // groups, not a promise that the stage will start.
  if (group === 0) refuse(Result.KowNoIn);
  // Covers both sides of the stage: the days before it and the finals after it give the same
  // answer.
  if (season.state !== KowState.GROUP) refuse(Result.KowGroupNotStart);
  const places = standings(player.turn, season, group);
  // A player with a group number stands in that group's places, which the assertion on own relies
  // on.
  return { season, places, own: places.find(({ code }) => code === player.code)! };
}

/** None of those who were offered before. */
function drawOpponents(player: Player, places: readonly Place[]): void {
  // The old offer is replaced, so only the latest draw is kept out and earlier opponents can come
  // back. In a group of ten, nine others less the three last offered leave six, of which three are
  // drawn.
  const entry = entryOf(player);
  const others = places.map(({ code }) => code).filter((code) => code !== player.code && !entry.offered.includes(code));
  entry.offered = player.turn.random.shuffled(others).slice(0, OFFERED);
}

/**
 * Keeps the order of the draw, not that of the ranking. An offered code without a place in the
 * group simply drops out.
 */
const offeredTo = (player: Player, places: readonly Place[]) =>
  entryOf(player).offered.flatMap((offered) => places.filter(({ code }) => code === offered));

const opponentsOf = (player: Player, places: readonly Place[]) =>
  offeredTo(player, places).map((place) => memberOf(player.turn, place));

answer(KowGroupUIRequest, ({ player, turn }) => {
  const { places, own } = groupOf(player);
  // Draws only when there is no offer yet, so opening the page again shows the same opponents and
  // cannot stand in for a paid refresh.
  if (entryOf(player).offered.length === 0) drawOpponents(player, places);
  return {
    endTime: nextTime(turn),
    groupRank: own.rank,
    groupScore: own.score,
    times: groupTries.left(player).times,
    refresh: refreshesOf(player).made,
    dayEnd: turn.period(daily).end,
    oppos: opponentsOf(player, places),
  };
});

answer(KowGroupRefreshRequest, ({ player }) => {
  const { places } = groupOf(player);
  // The price goes by the refreshes made before this one, as the count is raised after it is read:
  // the first uses index 0, the seventh index 6.
  pay(player, [diamonds(priceAt(parameters.txdyScoreRefreshCost, refreshesOf(player).made++))]);
  drawOpponents(player, places);
  return { oppos: opponentsOf(player, places) };
});

answer(KowGroupChanllengeRequest, ({ req: { code }, player, turn }) => {
  const { season, places, own } = groupOf(player);
  // Only a code from the present offer counts, even if others are in the same group. It is checked
  // before a try is used, so a wrong code costs none.
  const other = offeredTo(player, places).find((place) => place.code === code) ?? refuse(Result.ArenaTargetNotOppo);
  // The try is spent whatever the outcome, so a lost fight uses one up as well.
  groupTries.use(player);
  // The challenger fights with its saved team, the other side with its defending team, and that
  // player need not be there.
  const teams = { left: savedTeam(player), right: defendingTeam(turn, code) };
  const { won, playback, reply } = fightAtOnce(player, FightType.TYPE_天下第一, teams, (fought) =>
    fought.won ? GROUP_PAY.won : GROUP_PAY.lost,
  );

  // A win takes no more than the loser has, so a score cannot fall below zero: with a loss of 3, a
  // rival at 2 loses 2. A lost challenge changes neither score.
  const changes = won ? [SCORE.gain, -Math.min(SCORE.loss, other.score)] : [0, 0];
  // The tally holds the sum of changes and starts from 0 for a code without one. Players and
  // changes are matched by index, so both lists must keep the challenger first.
  for (const [index, { code }] of [own, other].entries())
    season.fought[code] = (season.fought[code] ?? 0) + changes[index]!;
  // The places still hold the scores from before the fight, which is why the changes are handed
  // over beside them.
  const fighters = records.file(player, [own, other], changes, playback);
  // After a lost fight the offer stays, so the same opponent can be challenged again.
  if (won) drawOpponents(player, places);
  return { ...reply, ...fighters };
});

answer(KowGroupInfoRequest, ({ req: { group }, player, turn }) => {
  // Checked before the season, so a number out of range is a ParamError even while the season is
  // closed.
  if (group < 1 || group > KOW_GROUPS) refuse(Result.ParamError);
  // Goes through drawnSeason instead of groupOf, so that a player may look at any group, also
  // without being in one.
  return { group, players: standings(turn, drawnSeason(player), group).map((place) => memberOf(turn, place)) };
});

// Asks for no season, so the records can be read in every state.
answer(KowRecordRequest, ({ player, turn }) => ({
  records: records.listFor(player, (code) => rankedPlayer(turn, code)),
}));
