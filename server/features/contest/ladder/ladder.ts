/** The ladder's opponents, tries and fights. */
import { LADDER_PAY, ladderTries } from '../../../../content/tables/contest/ladder';
import { parameters } from '../../../../content/tables/parameters';
import { FightType } from '../../../../protocol/enums/fight';
import { FuncModule } from '../../../../protocol/enums/funcModule';
import { RedPointId } from '../../../../protocol/enums/redPointId';
import { Result } from '../../../../protocol/enums/result';
import {
  StairwayChanllengeQuickRequest,
  StairwayChanllengeRequest,
  StairwayPlayerInfoRequest,
  StairwayPurchaseRequest,
  StairwayRecordRequest,
  StairwayUIRequest,
} from '../../../../protocol/messages';
import { fightAtOnce } from '../../../battle/road/fight';
import { defendingTeam, savedTeam } from '../../../battle/road/teams';
import { answer } from '../../../game/answer';
import type { Player } from '../../../game/player';
import { redPoint } from '../../../game/redPoints';
import { refuse } from '../../../game/refusal';
import { daily, weekly } from '../../../game/time/periods';
import { tries } from '../../../rules/battle/tries';
import { arenaRank, noteRank, seasonOf } from '../../../rules/contest/arena/arena';
import { checkLadderLevel, ladderBoard, ladderRuns, ladderWeek } from '../../../rules/contest/ladder';
import { type Holder, placeEntry } from '../../../rules/contest/places';
import { fightRecords } from '../../../rules/contest/records';
import { contestant, rankedPlayer, rankedWithHeroes } from '../../../rules/player/cards';
import { isOpen } from '../../../rules/player/functions';

const OPPONENTS = 5;
/** The last place of the arena that may fight here. */
const QUALIFYING = 100;
/** Who has no place there has none here. */
const isQualified = (inArena: number) => inArena > 0 && inArena <= QUALIFYING;

const { freenum, buynum } = ladderTries.find(1)!;
/**
 * Having no tries left and having no more to buy are refused with the same code, so the client
 * sees one reason for both.
 */
const challenges = tries({
  name: 'ladderTries',
  free: freenum,
  lack: Result.StairwayTimesOut,
  sale: { limit: buynum, prices: parameters.sportsBuyCost, soldOut: Result.StairwayTimesOut },
});
/**
 * `rank` is the place of the record's owner after the fight, and `result` is 1 for the side that
 * won.
 */
const records = fightRecords<{ opponent: string; attack: boolean; result: number; rank: number }>('ladder');

/** The places that may be challenged, each once. */
const offerOf = (player: Player) => player.doc('ladderOffer', (): { ranks: number[] } => ({ ranks: [] }), weekly);

function triesLeft(player: Player) {
  const { times, buytimes } = challenges.left(player);
  return { times, buytimes };
}

/**
 * The first check that fails decides the code. The arena's place is asked for afresh here, while
 * the badge goes by the one last seen, so a lit badge does not promise admission.
 */
function checkTakesPart(player: Player): void {
  checkLadderLevel(player);
  if (!ladderRuns(player.turn)) refuse(Result.StairwayNotOpen);
  if (!isQualified(arenaRank(player))) refuse(Result.StairwayArenaRankNotFit);
}

/** Who only looks again finds the same, unless one of them was challenged or the player has moved among them. */
function opponentsOf(player: Player, keep: boolean): readonly Holder[] {
  const { turn, code } = player;
  const offer = offerOf(player);
  // An offer is whole while it has five places and the player's own is not among them. From 1, 2,
  // 4, 5, 6 a challenge to 5 leaves four, so the next look draws anew; so does the first look of a
  // week, when the list is empty.
  const isWhole = offer.ranks.length === OPPONENTS && !offer.ranks.includes(ladderBoard.rankOf(turn, code));
  const opponents = keep && isWhole ? ladderBoard.holders(turn, offer.ranks) : ladderBoard.offer(player, OPPONENTS);
  // Written back on both paths, since `takeOpponent` accepts no place outside this list.
  offer.ranks = opponents.map(({ rank }) => rank);
  return opponents;
}

answer(StairwayUIRequest, ({ req: { keep }, player, turn }) => {
  checkLadderLevel(player);
  const inArena = arenaRank(player);
  // Opening the page brings the place kept for the badge up to date.
  if (inArena !== seasonOf(player).rank) noteRank(player, inArena);
  // While closed, the page still answers, with the next opening as `updateTime` and no opponents.
  // `opponentsOf` does not run then, so the offer stays as it was.
  const open = ladderRuns(turn);
  return {
    open,
    updateTime: open ? ladderWeek.now(turn).end : ladderWeek.next(turn, 'open'),
    show: open ? opponentsOf(player, keep).map((holder) => placeEntry(turn, holder)) : [],
    rank: ladderBoard.rankOf(turn, player.code),
    ...triesLeft(player),
    dayEnd: turn.period(daily).end,
  };
});

answer(StairwayPlayerInfoRequest, ({ req: { rank }, player, turn }) => {
  checkLadderLevel(player);
  const code = ladderBoard.holderOf(turn, rank) ?? refuse(Result.ParamError);
  return { rank, playerInfo: rankedWithHeroes(turn, code) };
});

/** Whoever holds the place by now; after a lost defence that may be the player. */
function takeOpponent(player: Player, rank: number): string {
  const offer = offerOf(player);
  // False when the place was not offered, otherwise its holder's code, so the next line catches
  // both a wrong place and one that nobody holds.
  const code = offer.ranks.includes(rank) && ladderBoard.holderOf(player.turn, rank);
  if (!code || code === player.code) return refuse(Result.StairwayCantChanllenge);
  offer.ranks = offer.ranks.filter((one) => one !== rank);
  return code;
}

answer(StairwayChanllengeRequest, ({ req: { rank }, player, turn }) => {
  checkTakesPart(player);
  // The opponent is settled before a try is used or bought, so a refused target costs neither.
  const opponent = takeOpponent(player, rank);
  challenges.useOrBuy(player);
  const teams = { left: savedTeam(player), right: defendingTeam(turn, opponent) };
  const { won, playback, reply } = fightAtOnce(player, FightType.TYPE_天梯, teams, (fought) =>
    fought.won ? LADDER_PAY.won : LADDER_PAY.lost,
  );
  // The win must be entered before the records are written, as they state the places after the
  // fight: when place 3 beats place 1, the winner's record says 1 and the loser's 3.
  if (won) ladderBoard.win(player, rank);

  const [fighterA, fighterB] = [player.code, opponent].map((code) => {
    const attack = code === player.code;
    // `attack === won` holds for the winner on either side. After a lost attack the attacker gets
    // 0, and the defender gets 1, because `false === false`.
    const outcome = { attack, result: Number(attack === won), rank: ladderBoard.rankOf(turn, code) };
    records.add(turn, code, { opponent: attack ? opponent : player.code, ...outcome }, playback);
    return contestant(turn, code);
  });
  return { ...reply, fighterA, fighterB };
});

// Pays as for a win but without a fight: no place changes hands, no record is written and the
// offer is untouched.
answer(StairwayChanllengeQuickRequest, ({ player, grant }) => {
  checkTakesPart(player);
  challenges.useOrBuy(player);
  return { rewards: grant(LADDER_PAY.won), ...triesLeft(player) };
});

// Tries are sold only to a player who could fight at this moment, so none are bought while the
// ladder is closed.
answer(StairwayPurchaseRequest, ({ req: { times }, player }) => {
  checkTakesPart(player);
  challenges.buy(player, times);
  return triesLeft(player);
});

// A ladder fight is stored with a single playback, so the first report is the whole of it. The
// records can be read while the ladder is closed.
answer(StairwayRecordRequest, ({ player, turn }) => {
  checkLadderLevel(player);
  return {
    records: records.of(player).map(({ opponent, reports: [record], date, attack, result, rank }) => ({
      fighter: rankedPlayer(turn, opponent),
      record,
      date,
      attack,
      result,
      rank,
    })),
  };
});

// It goes by the arena's place as last seen: the board changes with each fight of anybody.
redPoint(
  RedPointId.跨服战_天梯争雄,
  (player) =>
    isOpen(player, FuncModule.TYPE_天梯争霸) &&
    ladderRuns(player.turn) &&
    isQualified(seasonOf(player).rank) &&
    challenges.left(player).times > 0,
);
