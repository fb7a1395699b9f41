/** The red cliff: levels are won in order and swept afterwards, and the week's board is paid on Monday. */
import { cliffBands, cliffCamps, cliffLevels } from '../../../content/tables/contest/redCliff';
import { heroData } from '../../../content/tables/hero/heroData';
import { FightType } from '../../../protocol/enums/fight';
import { FuncModule } from '../../../protocol/enums/funcModule';
import { RedPointId } from '../../../protocol/enums/redPointId';
import { Result } from '../../../protocol/enums/result';
import { FormatType } from '../../../protocol/kinds';
import {
  ChibiBuyTimesRequest,
  ChibiChanllengeBattleClearRequest,
  ChibiChanllengeExecuteRequest,
  ChibiChanllengeRequest,
  ChibiMainRequest,
  ChibiRankRequest,
  ChibiSweepRequest,
} from '../../../protocol/messages';
import { prepare } from '../../accounts/prepared';
import { battleMode } from '../../battle/road/mode';
import { savedTeam } from '../../battle/road/teams';
import { payOut, settleLeftover } from '../../battle/road/unsettled';
import { answer } from '../../game/answer';
import type { Player } from '../../game/player';
import { redPoint } from '../../game/redPoints';
import { refuse } from '../../game/refusal';
import { atEnd } from '../../game/time/endings';
import { daily, weekly } from '../../game/time/periods';
import { clearLevel, cliffRanking, cliffTries, finishOf, guardsOf, openCamps } from '../../rules/contest/redCliff';
import { scoreEntry } from '../../rules/player/cards';
import { checkOpen, isOpen } from '../../rules/player/functions';
import { mailRankRewards } from '../../rules/social/rankRewards';

const CLIFF = FuncModule.TYPE_火烧赤壁;
const LISTED = 50;

/**
 * The mark lasts for a day, which is why the red dot can return each morning.
 */
const visitOf = (player: Player) => player.doc('redCliffVisit', () => ({ made: false }), daily);

/**
 * The checks that challenge and sweep share. An id that is not in the table cannot be challenged;
 * a level that exists but whose camp is closed today is refused for its time.
 */
function openLevel(player: Player, id: number) {
  checkOpen(player, CLIFF);
  const level = cliffLevels.find(id) ?? refuse(Result.ChibiCantChallenge);
  return openCamps(player.turn).types.includes(level.type) ? level : refuse(Result.ChibiTimeWrong);
}

/**
 * `challenge` hands over `about` with the level's id and the week, and `settle` gets it back once
 * the result is known. What `settle` returns is the reward, so an empty list stands for a loss.
 */
const cliff = battleMode({
  type: FightType.TYPE_赤壁之战,
  execute: ChibiChanllengeExecuteRequest,
  clear: ChibiChanllengeBattleClearRequest,
  settle(player, { id, week }: { id: number; week: number }, { won }) {
    // Only a win takes a try. Who has swept the last one away between challenge and execute wins nothing.
    if (!won || cliffTries.left(player).times <= 0) return [];
    cliffTries.use(player);
    // The id passed `openLevel` when the battle was begun, so the level is there.
    const level = cliffLevels.find(id)!;
    // Progress counts only in the week of the challenge. A battle begun in week 10 and settled in
    // week 11 still brings the goods of a first win, but week 11 is not credited with a level that
    // was not won in it.
    if (week === player.turn.period(weekly).number) clearLevel(player, level);
    return level.itemValueFirst;
  },
});

answer(ChibiMainRequest, ({ player, turn }) => {
  checkOpen(player, CLIFF);
  // This visit puts the red dot out for the day, unless there is something to sweep.
  visitOf(player).made = true;
  const { times, buytimes } = cliffTries.left(player);
  const { types, until } = openCamps(turn);
  // Closed camps are listed as well, with their progress but with an end time of 0.
  const boss = cliffCamps.rows.map(({ type }) => {
    const open = types.includes(type);
    return { type, open, endtime: open ? until : 0, finish: finishOf(player, type) };
  });
  return { times, buytimes, boss };
});

answer(ChibiChanllengeRequest, ({ req: { id }, player, turn }) => ({
  battle: cliff.challenge(player, () => {
    const level = openLevel(player, id);
    // Only the level right after the last one won can be challenged: with 3 finished, that is rank
    // 4, and neither 3 nor 5.
    if (level.rank !== finishOf(player, level.type) + 1) refuse(Result.ChibiCantChallenge);
    // The try is only looked for here; `settle` takes it after a win, so that a defeat costs
    // nothing.
    if (cliffTries.left(player).times <= 0) refuse(Result.ChibiNoTime);
    const left = savedTeam(player, FormatType.CHI_BI);
    // Heroes of other camps may fight along, but only those whose `power` matches the level's
    // `race` count towards the number it demands.
    const kin = left.heroes.filter(({ dataId }) => heroData.find(dataId)?.power === level.race);
    if (kin.length < level.heronumber) refuse(Result.ChibiHeroRaceNum);
    return { left, right: guardsOf(level), about: { id, week: turn.period(weekly).number } };
  }),
}));

answer(ChibiSweepRequest, ({ req: { id }, player }) => {
  const level = openLevel(player, id);
  // A battle that still runs has the first claim to a try.
  settleLeftover(player, FightType.TYPE_赤壁之战);
  // This comes after the settling, since a battle won just now may have raised the progress. Any
  // rank up to the last one won can be swept.
  if (level.rank > finishOf(player, level.type)) refuse(Result.ChibiCantChallenge);
  // With no try left this refuses, so the goods below are not paid.
  cliffTries.use(player);
  // Sweeps pay the second list of goods; the first belongs to the win in battle.
  return { times: cliffTries.left(player).times, rewards: payOut(player, level.itemValueSecond) };
});

answer(ChibiBuyTimesRequest, ({ player }) => {
  checkOpen(player, CLIFF);
  cliffTries.buy(player);
  return cliffTries.counts(player);
});

answer(ChibiRankRequest, ({ player, turn }) => {
  checkOpen(player, CLIFF);
  // The player's own place comes beside the list, so it is known even beyond the listed 50.
  const { top, my } = cliffRanking.seenBy(player, LISTED);
  return { rank: top.map((place) => scoreEntry(turn, place)), my: scoreEntry(turn, my) };
});

atEnd('redCliff', weekly, (turn) => mailRankRewards(turn, '仙界讨伐', cliffRanking.realPlaces(turn), cliffBands.rows));

// Tries are left, and the player has not looked in today or could sweep them away.
redPoint(RedPointId.荣耀战场_火烧赤壁, (player) => {
  if (!isOpen(player, CLIFF) || cliffTries.left(player).times <= 0) return false;
  // Progress counts only in camps that are open today, because a closed one cannot be swept.
  return !visitOf(player).made || openCamps(player.turn).types.some((type) => finishOf(player, type) > 0);
});

prepare((player, by) => {
  const rank = by({ new: 0, middle: 0, rich: 2, all: 7 });
  // Prepared accounts start with the same rank in each camp that is open on that day: 2 for a rich
  // one, 7 for a full one. The others get no progress at all, and no try is used.
  if (rank > 0) for (const type of openCamps(player.turn).types) clearLevel(player, { type, rank });
});
