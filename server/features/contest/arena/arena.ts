/*
 * Runs the weekly arena: it shows the board, offers opponents, settles fights, sells tickets and
 * hands out chests for the number of fights. Scores live on the shared board, while offers, fight
 * count and opened chests belong to the player's season. Showing, redrawing and fighting all begin
 * with placesFor(), which enters the player before the board is read. A fight accepts none but an
 * offered opponent, pays, fights, writes both scores and then draws new opponents from the changed
 * board.
 */
import { battles } from '../../../../content/tables/battle/battles';
import { ARENA_PAY, arenaChests } from '../../../../content/tables/contest/arena';
import { Item } from '../../../../content/tables/goods/itemIds';
import { parameters } from '../../../../content/tables/parameters';
import { diamonds, item } from '../../../../content/tables/values';
import { FightType } from '../../../../protocol/enums/fight';
import { FuncModule } from '../../../../protocol/enums/funcModule';
import { RedPointId } from '../../../../protocol/enums/redPointId';
import { Result } from '../../../../protocol/enums/result';
import { RewardType } from '../../../../protocol/enums/reward';
import { FormatType } from '../../../../protocol/kinds';
import {
  ArenaChanllengePurchaseRequest,
  ArenaChanllengeRecordRequest,
  ArenaChanllengeStartRequest,
  ArenaChanllengeUIRequest,
  ArenaRivalUpdateRequest,
  ArenaTreasureChestRequest,
} from '../../../../protocol/messages';
import { prepare } from '../../../accounts/prepared';
import { fightAtOnce } from '../../../battle/road/fight';
import { defendingTeam, savedTeam } from '../../../battle/road/teams';
import { answer } from '../../../game/answer';
import { Deed, did } from '../../../game/deeds';
import type { Player } from '../../../game/player';
import { redPoint } from '../../../game/redPoints';
import { refuse } from '../../../game/refusal';
import { daily, weekly } from '../../../game/time/periods';
import { watch } from '../../../game/watches';
import { tries } from '../../../rules/battle/tries';
import {
  arenaBoard,
  careerOf,
  enterArena,
  learnRank,
  noteRank,
  scoreChanges,
  seasonOf,
} from '../../../rules/contest/arena/arena';
import { drawOpponents, harmless } from '../../../rules/contest/arena/arenaOpponents';
import { scoredFights } from '../../../rules/contest/scoredFights';
import { claim } from '../../../rules/goods/claim';
import { goodsOf, lacking, owned, pay } from '../../../rules/goods/goods';
import { playerSummary, rankedPlayer } from '../../../rules/player/cards';
import { checkOpen, isOpen } from '../../../rules/player/functions';
import type { Place } from '../../../rules/social/ranking';
import { mailUnclaimed } from '../../../rules/social/unclaimed';

const MOST_TICKETS = 999;
const TICKET = [item(Item.arenaTicket, 1)];
/** The fight that makes the count full may be skipped already. */
const SKIP_FROM = battles.find(FightType.TYPE_ARENA)!.parameter - 1;

const freeTries = tries({ name: 'arenaTries', free: 3, lack: Result.ArenaTimesLack });
const records = scoredFights('arena');

const ticketsOf = (player: Player) => owned(player, RewardType.TYPE_ITEM, Item.arenaTicket);
const placeOf = (places: readonly Place[], code: string) => places.find((place) => place.code === code);

/** All places, with the player among them. */
function placesFor(player: Player): Place[] {
  // The order matters: the player is entered before the places are read, and callers count on
  // finding their own place without a further check.
  checkOpen(player, FuncModule.TYPE_竞技场);
  enterArena(player);
  return arenaBoard.places(player.turn);
}

/**
 * Keeps the order of the offer and leaves out codes that no longer have a place on the board.
 */
const opponentsOf = (player: Player, places: readonly Place[]) =>
  seasonOf(player)
    .offered.flatMap((code) => placeOf(places, code) ?? [])
    .map(({ code, score }) => ({ score, playerInfo: rankedPlayer(player.turn, code) }));

answer(ArenaChanllengeUIRequest, ({ req: { guide }, player, turn }) => {
  const places = placesFor(player);
  const season = seasonOf(player);
  // While the guide's fight is still to come, each guided look draws again and takes invented
  // opponents alone.
  const onlyInvented = guide && !careerOf(player).guided;
  // Otherwise an existing offer stays, so looking again does not change the opponents.
  if (season.offered.length === 0 || onlyInvented) season.offered = drawOpponents(player, places, { onlyInvented });
  const { rank, score } = placeOf(places, player.code)!;
  if (rank !== season.rank) noteRank(player, rank);
  return {
    rank,
    score,
    oppo: opponentsOf(player, places),
    itemNum: ticketsOf(player),
    times: freeTries.left(player).times,
    dayEnd: turn.period(daily).end,
    weektimes: season.fights,
    weekbox: season.chests,
    endtime: turn.period(weekly).end,
    skip: season.skip,
  };
});

answer(ArenaRivalUpdateRequest, ({ player }) => {
  const places = placesFor(player);
  seasonOf(player).offered = drawOpponents(player, places);
  return { oppo: opponentsOf(player, places) };
});

function payChallenge(player: Player): void {
  // Free tries go first, then tickets. With neither left, the try is used all the same, because
  // that call refuses with ArenaTimesLack.
  if (freeTries.left(player).times > 0 || lacking(player, TICKET)) freeTries.use(player);
  else pay(player, TICKET);
}

function teamsFor(player: Player, opponent: string, guide: boolean) {
  const left = savedTeam(player);
  const right = defendingTeam(player.turn, opponent, FormatType.ARENA);
  const career = careerOf(player);
  // The help is granted once per career. The flag is set while the teams are made, so a second
  // guided request meets the opponent at full strength.
  if (!guide || career.guided) return { left, right };
  career.guided = true;
  return { left, right: harmless(right, left) };
}

answer(ArenaChanllengeStartRequest, ({ req: { code, skip, guide }, player, turn }) => {
  const places = placesFor(player);
  const season = seasonOf(player);
  const own = placeOf(places, player.code)!;
  // The opponent must be both offered and on the board. This comes before the payment, so a wrong
  // code costs neither a try nor a ticket.
  const other = (season.offered.includes(code) && placeOf(places, code)) || refuse(Result.ArenaTargetNotOppo);
  payChallenge(player);
  const { won, playback, reply } = fightAtOnce(player, FightType.TYPE_ARENA, teamsFor(player, code, guide), (fought) =>
    fought.won ? ARENA_PAY.won : ARENA_PAY.lost,
  );

  // scoreChanges takes the winner first. After a defeat the opponent is the winner, and reversing
  // the result puts the player's change back at index 0, to match the order of own and other
  // below.
  const changes = won ? scoreChanges(own.score, other.score) : scoreChanges(other.score, own.score).reverse();
  // The scores are those read before the fight: with changes of 25 and -13, each side gets its old
  // score plus its own entry. The inner code hides the requested one inside the loop only.
  for (const [index, { code, score }] of [own, other].entries()) arenaBoard.note(turn, code, score + changes[index]!);
  const fighters = records.file(player, [own, other], changes, playback);

  // Compares the count before this fight is added. It must stay ahead of the increment, or
  // skipping would be allowed one fight early.
  season.skip = skip && season.fights >= SKIP_FROM;
  season.fights++;
  did(player, Deed.fightArena);
  // Read again because both scores have moved. Rank and new opponents follow from this board,
  // without the one just fought.
  const after = arenaBoard.places(turn);
  noteRank(player, placeOf(after, player.code)!.rank);
  season.offered = drawOpponents(player, after, { except: code });
  return { ...reply, ...fighters };
});

answer(ArenaChanllengeRecordRequest, ({ player, turn }) => ({
  records: records.listFor(player, (code) => turn.reading(() => playerSummary(turn, code))),
}));

answer(ArenaChanllengePurchaseRequest, ({ req: { itemNum }, player, grant }) => {
  checkOpen(player, FuncModule.TYPE_竞技场);
  // Checked before paying, since a count below 1 would make the price zero or negative.
  if (itemNum < 1 || itemNum > MOST_TICKETS) refuse(Result.ParamError);
  pay(player, [diamonds(itemNum * parameters.arenaChallengePrice)]);
  grant([item(Item.arenaTicket, itemNum)]);
  return { itemNum: ticketsOf(player) };
});

answer(ArenaTreasureChestRequest, ({ req: { weekbox }, player, grant }) => {
  const { id, condition, itemValue } = arenaChests.find(weekbox) ?? refuse(Result.ParamError);
  const { chests, fights } = seasonOf(player);
  // Too few fights and a chest already opened are told apart. With a condition of 10, nine fights
  // are too early, the tenth opens it, and a second request finds it taken.
  claim(chests, id, fights >= condition, { taken: Result.ArenaBoxRewarded, early: Result.ArenaTimesLack });
  return { rewards: grant(itemValue) };
});

// Who is in the game stands on the board, can be challenged and knows their place, without having looked in.
watch(learnRank);

/**
 * Chests that are earned but not opened. Badge and letter both use this, so they agree on what is
 * still waiting.
 */
function waitingChests(player: Player) {
  const { chests, fights } = seasonOf(player);
  return arenaChests.rows.filter(({ id, condition }) => fights >= condition && !chests.includes(id));
}

redPoint(RedPointId.主城_竞技场建筑, (player) => waitingChests(player).length > 0);

// Goods of chests left unopened in a week are gathered for a letter, so they are not lost with the
// season.
mailUnclaimed({
  name: '论道会',
  within: ({ turn }) => turn.period(weekly),
  collect: (player) => goodsOf(waitingChests(player)),
});

// Lights up for free fights alone, so tickets in the bag do not keep it on. It asks isOpen, which
// answers with a boolean, where the requests use checkOpen.
redPoint(
  RedPointId.主城_竞技场挑战次数,
  (player) => isOpen(player, FuncModule.TYPE_竞技场) && freeTries.left(player).times > 0,
);

// High enough for the ladder and the war gods' hall, in every season.
prepare((player, by) => {
  // Added to the opening score instead of replacing it, so whatever the career already holds is
  // kept.
  careerOf(player).opening += by({ new: 0, middle: 160, rich: 572, all: 850 });
});
