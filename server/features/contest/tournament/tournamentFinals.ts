/** The tournament's bracket, and the bets on its matches. */
import { gold } from '../../../../content/tables/values';
import { Result } from '../../../../protocol/enums/result';
import { betTypeOf, KowState } from '../../../../protocol/enums/tournament';
import { KowFinalFanRequest, KowFinalInfoRequest, KowFinalUIRequest } from '../../../../protocol/messages';
import { answer } from '../../../game/answer';
import type { Player } from '../../../game/player';
import { refuse } from '../../../game/refusal';
import { betOn } from '../../../rules/contest/tournament/knockout';
import { nextTime, seasonFor } from '../../../rules/contest/tournament/season';
import { entryOf, type Match } from '../../../rules/contest/tournament/state';
import { pay } from '../../../rules/goods/goods';
import { rankedPlayer } from '../../../rules/player/cards';

/**
 * Relies on the numeric order of the states: all before TOP8 are refused, and TOP8 and those after
 * it pass, so the bracket can still be read once the last match is over.
 */
function finalsFor(player: Player) {
  const season = seasonFor(player);
  return season.state < KowState.TOP8 ? refuse(Result.KowFinalNotStart) : season;
}

/**
 * The view depends on who asks, as liked tells whether this player backed the side. The fans shown
 * are the crowd plus the real backers: a crowd of 40 with 2 backers shows 42, and a new bet makes
 * it 43.
 */
const matchFor = (player: Player, { number, sides, winner, record }: Match) => ({
  finalCode: number,
  battleResult: winner,
  record,
  players: sides.map(({ code, crowd, backers }) => ({
    fans: crowd + backers.length,
    liked: backers.includes(player.code),
    playerInfo: rankedPlayer(player.turn, code),
  })),
});

answer(KowFinalUIRequest, ({ player, turn }) => {
  // The group sent here is the place in the bracket counted from 1, not the number of a group in
  // the group stage. Places 1 and 2 form the first pair, so the order of finalists must be kept.
  const { state, finalists } = finalsFor(player);
  return {
    state,
    nextTime: nextTime(turn),
    players: finalists.map(({ code, level }, index) => ({
      group: index + 1,
      level,
      playerInfo: rankedPlayer(turn, code),
    })),
  };
});

// The round that is open for bets stands first.
answer(KowFinalInfoRequest, ({ player }) => ({
  finalInfo: finalsFor(player)
    .matches.toSorted((a, b) => betTypeOf(a.number) - betTypeOf(b.number))
    .map((match) => matchFor(player, match)),
}));

answer(KowFinalFanRequest, ({ req, player }) => {
  const match = finalsFor(player).matches.find(({ number }) => number === req.finalCode) ?? refuse(Result.ParamError);
  // The code must belong to a side of this very match, so a finalist from another match is refused
  // too.
  const side = match.sides.find(({ code }) => code === req.code) ?? refuse(Result.ParamError);
  const { bets } = entryOf(player);
  // A match has a record once it has been fought. This comes before the check for an earlier bet,
  // so a player who bet on a decided match hears that it is over.
  if (match.record) refuse(Result.KowFansFinalOver);
  if (bets.includes(match.number)) refuse(Result.KowFansHasVoted);
  // Payment follows all checks and precedes both writes, so a refused bet costs nothing and a
  // player who cannot pay is not noted as a backer.
  pay(player, [gold(betOn(match).costnum)]);
  // The bet is kept in two places that must agree: the player's entry bars a second bet on the
  // match and puts out the light, while the side's backers feed the fans and the liked mark.
  bets.push(match.number);
  side.backers.push(player.code);
  return { finalInfo: matchFor(player, match) };
});
