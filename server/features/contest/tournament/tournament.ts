/** The tournament's course, its overview and its kings. */
import { FuncModule } from '../../../../protocol/enums/funcModule';
import { RedPointId } from '../../../../protocol/enums/redPointId';
import { Result } from '../../../../protocol/enums/result';
import { KowState } from '../../../../protocol/enums/tournament';
import { KowKingFanRequest, KowUIRequest } from '../../../../protocol/messages';
import { answer } from '../../../game/answer';
import type { Player } from '../../../game/player';
import { redPoint } from '../../../game/redPoints';
import { groupTries, standings } from '../../../rules/contest/tournament/groups';
import { roundIn } from '../../../rules/contest/tournament/knockout';
import { nextTime, seasonFor, seasonUpTo } from '../../../rules/contest/tournament/season';
import {
  careerOf,
  entryOf,
  kingsOf,
  type Placed,
  storedSeason,
  tournamentCalendar,
} from '../../../rules/contest/tournament/state';
import { listAhead, rankedPlayer } from '../../../rules/player/cards';
import { isOpen } from '../../../rules/player/functions';
import { worship } from '../../../rules/social/worship';

/**
 * Infinity sets no bound on how many kings a player may worship. A second worship of the same king
 * is still refused with WorshipDone.
 */
const respect = worship('tournament', Number.POSITIVE_INFINITY);

const kingFor = (player: Player, { code, level }: Placed) => ({
  level,
  playerInfo: rankedPlayer(player.turn, code),
  ...respect.paidTo(player, code),
});

// The end of each state brings the season up to the following one, so the end of state 2 leads to
// state 3. This keeps seasons moving when nobody opens a page.
tournamentCalendar.atEnd('tournament', (turn, { state }) => seasonUpTo(turn, state + 1));

// Names the kings and the members of every group, whose cards the pages here ask for. Groups count
// from 1, hence index + 1.
listAhead((turn) => {
  const season = storedSeason(turn);
  return [...kingsOf(turn), ...season.groups.flatMap((_, index) => standings(turn, season, index + 1))];
});

// The rank is left undefined when the player's code is not in the standings of its group, and so
// is the number of fans when none is kept for that code.
answer(KowUIRequest, ({ player, turn }) => {
  const season = seasonFor(player);
  const { group, level } = entryOf(player);
  return {
    state: season.state,
    group,
    groupRank: standings(turn, season, group).find(({ code }) => code === player.code)?.rank,
    nowLevel: level,
    bestLevel: careerOf(player).best,
    fans: respect.fans(turn)[player.code],
    nextTime: nextTime(turn),
    stateEnd: tournamentCalendar.now(turn).end,
    king: kingsOf(turn).map((king) => kingFor(player, king)),
  };
});

answer(KowKingFanRequest, ({ req, player, turn, refuse }) => {
  seasonFor(player);
  // Looked up among the present kings, so a former king or an invented code is refused before any
  // worship is paid.
  const king = kingsOf(turn).find(({ code }) => code === req.code) ?? refuse(Result.ParamError);
  respect.pay(player, king.code);
  // Built after the payment, so the reply already counts this worship.
  return { king: kingFor(player, king) };
});

// Tries that are left in the group stage; later a round on which nothing is bet yet.
redPoint(RedPointId.跨服战_天下第一, (player) => {
  if (!isOpen(player, FuncModule.TYPE_天下第一)) return false;
  const { state } = tournamentCalendar.now(player.turn);
  const { group, bets } = entryOf(player);
  // Group 0 means that the player was not drawn into the season, and its unused tries must not
  // light anything.
  if (state === KowState.GROUP) return group > 0 && groupTries.left(player).times > 0;
  // One bet on any match of the round puts the light out, even if other matches are still without
  // one. In a state that has no round, roundIn gives nothing and the light stays off.
  return roundIn(state)?.matches.every(([number]) => !bets.includes(number)) ?? false;
});
