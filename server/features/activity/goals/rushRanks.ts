/*
 * Runs four one-deed races, in which players collect goal rewards for themselves and compete for
 * places on a board. Each race listens for its deed and writes the player's score to the board,
 * where invented rivals are mixed in with scores worked out from the clock. Requests name a race
 * by its type and go through `joined`, which checks that it is open and brings the score up to
 * date before anything is read. When a race ends, the places of the real players are paid by
 * letter.
 */
import {
  RUSH_POINTS,
  rushRankRewards,
  rushRecords,
  rushTasks,
} from '../../../../content/tables/activity/goals/rushRanks';
import { RushRankType } from '../../../../protocol/enums/activity';
import { RedPointId } from '../../../../protocol/enums/redPointId';
import { Result } from '../../../../protocol/enums/result';
import {
  ActRushRankPersonalDrawRewardRequest,
  ActRushRankPersonalInfoRequest,
  ActRushRankRankInfoRequest,
} from '../../../../protocol/messages';
import { answer } from '../../../game/answer';
import { Deed, doneSince, onDeed } from '../../../game/deeds';
import type { Player } from '../../../game/player';
import { Random } from '../../../game/random';
import { refuse } from '../../../game/refusal';
import { DAY } from '../../../game/time/periods';
import type { Turn } from '../../../game/turn';
import { activity } from '../../../rules/activity/activity';
import { taskLadder } from '../../../rules/activity/taskLadder';
import { scoreEntry } from '../../../rules/player/cards';
import { type Rival, rivalNumber } from '../../../rules/player/rivals';
import { ranking } from '../../../rules/social/ranking';
import { mailRankRewards } from '../../../rules/social/rankRewards';

const SHOWN = 50;
/** So many of the invented players may take part. */
const RACERS = 150;
/** They do this share of their day's deeds right after midnight, and the rest by and by. */
const HEAD_START = 0.3;

/**
 * Sets up one race and registers its listeners, so it must run just once for each type. The deed
 * that scores is taken from the first task.
 */
function race(type: RushRankType, redPoint: RedPointId) {
  const act = activity(type);
  const goals = taskLadder(act, rushTasks[type]);
  const deed = Deed[rushTasks[type][0]!.goal];

  // Nothing is stored for a rival: the score follows from the round, the code and the time. It can
  // be asked for at any moment and does not fall while the round lasts.
  function invented({ code }: Rival, turn: Turn): number {
    if (rivalNumber(code) >= RACERS) return 0;
    const { number, start } = turn.period(act.rounds);
    // The seed holds the round and the code, so a rival keeps the same zeal for a round. The sixth
    // power makes high scores rare: 0.5 becomes about 0.016 and 0.9 about 0.53.
    const zeal = new Random('rush', type, number, code).next() ** 6;
    // Half a day after the start the share is 0.3 + 0.5 = 0.8. It reaches 1 after 0.7 of a day and
    // is held there.
    const share = Math.min(1, HEAD_START + (turn.now - start) / DAY);
    // Rounded before the points are applied, so a rival's score is made of whole deeds like a
    // player's.
    return Math.round(rushRecords[type] * zeal * share) * RUSH_POINTS;
  }
  const board = ranking({ name: `rush/${type}`, cycle: act.rounds, invented });

  /** What a player did before the level let the race open counts too. */
  function noteScore(player: Player): void {
    // Takes the whole count since the run began, not just the latest deed, so calling it again
    // does no harm. Deeds done while the race is closed to the player give 0.
    const deeds = act.isOpen(player) ? doneSince(player, deed, act.run(player).start) : 0;
    // A player without deeds is not entered on the board.
    if (deeds > 0) board.note(player.turn, player.code, deeds * RUSH_POINTS);
  }

  onDeed(deed, noteScore);
  act.redPoint(redPoint, goals.hasOpen);
  act.atEnd((turn) => mailRankRewards(turn, act.name, board.realPlaces(turn), rushRankRewards.rows));
  return { act, goals, board, noteScore };
}

/**
 * Built once as the module loads; the requests look their race up here.
 */
const RACES = [
  race(RushRankType.TYPE_DIANJIN, RedPointId.活动_冲榜金币兑换奖励),
  race(RushRankType.TYPE_FUBEN, RedPointId.活动_冲榜副本关卡奖励),
  race(RushRankType.TYPE_JIAOFEI, RedPointId.活动_冲榜剿匪次数奖励),
  race(RushRankType.TYPE_SAODANG, RedPointId.活动_冲榜快速作战奖励),
];

/**
 * The order matters: an unknown type is refused first, then a race that is not open to the player,
 * and only then is the score noted. Noting it here brings in deeds from before the race opened to
 * the player, even if none has followed since.
 */
function joined(player: Player, type: number) {
  const found = RACES.find(({ act }) => act.type === type) ?? refuse(Result.ParamError);
  const run = found.act.check(player);
  found.noteScore(player);
  return { ...found, run };
}

answer(ActRushRankPersonalInfoRequest, ({ req, player }) => {
  const { run, goals } = joined(player, req.type);
  return { end: run.end, cbtaskinfos: goals.list(player) };
});

answer(ActRushRankPersonalDrawRewardRequest, ({ req, player }) => ({
  display: joined(player, req.type).goals.claim(player, req.id),
}));

answer(ActRushRankRankInfoRequest, ({ req, player, turn }) => {
  // The player's own place comes apart from the list, so it is known also to those who are not
  // among the first `SHOWN`.
  const { top, my } = joined(player, req.type).board.seenBy(player, SHOWN);
  return { rank: top.map((place) => scoreEntry(turn, place)), my: scoreEntry(turn, my) };
});
