/** The arena's ranking, its likes, and what its places are paid. */
import { arenaDailyBands, arenaSeasonBands } from '../../../../content/tables/contest/arena';
import { parameters } from '../../../../content/tables/parameters';
import { FuncModule } from '../../../../protocol/enums/funcModule';
import { RedPointId } from '../../../../protocol/enums/redPointId';
import { Result } from '../../../../protocol/enums/result';
import { ArenaRankRequest, ArenaRankWorshipRequest } from '../../../../protocol/messages';
import { answer } from '../../../game/answer';
import type { Player } from '../../../game/player';
import { redPoint } from '../../../game/redPoints';
import { atEnd } from '../../../game/time/endings';
import { at, daily, HOUR, weekly } from '../../../game/time/periods';
import type { Turn } from '../../../game/turn';
import { arenaBoard, noteRank, rememberScores, seasonOf } from '../../../rules/contest/arena/arena';
import { listAhead, scoreEntry } from '../../../rules/player/cards';
import { checkOpen, isOpen } from '../../../rules/player/functions';
import type { Place } from '../../../rules/social/ranking';
import { mailRankRewards } from '../../../rules/social/rankRewards';
import { worship } from '../../../rules/social/worship';

/**
 * One bound serves both the list that is sent and the places that can be liked, since the worship
 * below looks its rank up in the same list.
 */
const LISTED = 100;

const likes = worship('arena', parameters.rankWorshipNumber);
/**
 * A closed arena yields 0 instead of a refusal, so the ranking can still be read and both badges
 * stay dark.
 */
const likesLeft = (player: Player) => (isOpen(player, FuncModule.TYPE_竞技场) ? likes.left(player) : 0);

/** The server's rankings offer only the first for worship, and their badge must not read the board. */
const firstOf = (player: Player) => player.doc('arenaFirst', () => ({ liked: false }), daily);

listAhead((turn) => arenaBoard.places(turn).slice(0, LISTED));

answer(ArenaRankRequest, ({ player, turn }) => {
  const entry = (place: Place) => ({ ...scoreEntry(turn, place), ...likes.paidTo(player, place.code) });
  const { top, my } = arenaBoard.seenBy(player, LISTED);
  // The season keeps the place as last seen, for badges to read in place of the board. It is
  // written only when it has changed.
  if (my.rank !== seasonOf(player).rank) noteRank(player, my.rank);
  // A like belongs to a player, not to a place: whoever was liked in second place and has since
  // risen to first counts as liked here too.
  if (likes.paidTo(player, top[0]!.code).liked) firstOf(player).liked = true;
  const times = likesLeft(player);
  return turn.reading(() => ({ rank: top.map(entry), my: entry(my), times }));
});

answer(ArenaRankWorshipRequest, ({ req: { rank }, player, refuse }) => {
  checkOpen(player, FuncModule.TYPE_竞技场);
  // Ranks count from 1 and the list from 0: rank 1 reads `top[0]`, while rank 0 reads `top[-1]`,
  // which is undefined and refused like a rank past the end.
  const { code } = arenaBoard.seenBy(player, LISTED).top[rank - 1] ?? refuse(Result.ParamError);
  if (rank === 1) firstOf(player).liked = true;
  return { rank, ...likes.pay(player, code) };
});

redPoint(RedPointId.主城_竞技场排行榜膜拜, (player) => likesLeft(player) > 0);

// Goes dark once the first is liked, even with likes left, and for a player last seen in first
// place.
redPoint(
  RedPointId.排行榜_膜拜_竞技场,
  (player) =>
    isOpen(player, FuncModule.TYPE_论道会排行榜) &&
    likesLeft(player) > 0 &&
    !firstOf(player).liked &&
    seasonOf(player).rank !== 1,
);

/** The places of the real players who have fought in this season. */
const fighters = (turn: Turn) =>
  arenaBoard.realPlaces(turn).filter(({ code }) => seasonOf(turn.player(code)).fights > 0);

atEnd('arenaEvening', at(daily, 21 * HOUR), (turn) =>
  mailRankRewards(turn, '论道会每日', fighters(turn), arenaDailyBands.rows),
);

// The letters go out before `rememberScores` runs, so the places paid are read from the board
// before it does its work.
atEnd('arenaSeason', weekly, (turn) => {
  mailRankRewards(turn, '论道会赛季', fighters(turn), arenaSeasonBands.rows);
  rememberScores(turn);
});
