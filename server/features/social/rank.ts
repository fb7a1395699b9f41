/*
 * Serves the rankings by campaign, tower and power, and the worship of whoever leads them. A
 * change in a player's stored values is noted on the board of its kind, and the requests read
 * their places from that board. Worship is counted apart for each kind and depends on the function
 * being open, while looking does not. A last request gathers the leaders of the open rankings.
 */
import { RedPointId } from '../../../protocol/enums/redPointId';
import { Result } from '../../../protocol/enums/result';
import {
  ConquestProgressRankRequest,
  ConquestProgressRankWorshipRequest,
  PowerRankRequest,
  PowerRankWorshipRequest,
  RankFirstRequest,
  TowerRankRequest,
  TowerRankWorshipRequest,
} from '../../../protocol/messages';
import { answer } from '../../game/answer';
import { onChange } from '../../game/changes';
import type { Player } from '../../game/player';
import { redPoint } from '../../game/redPoints';
import { rankedPlayer } from '../../rules/player/cards';
import { checkOpen, isOpen } from '../../rules/player/functions';
import type { Place } from '../../rules/social/ranking';
import {
  campaignRanks,
  isFirst,
  powerRanks,
  RANK_KINDS,
  scoreIn,
  towerRanks,
  type Values,
} from '../../rules/social/serverRanks';
import { worship } from '../../rules/social/worship';

const LISTED = 100;

// Each row ties a ranking to its two requests and its red point, and the body registers the same
// handlers for all three.
for (const [kind, RankRequest, WorshipRequest, badge] of [
  [campaignRanks, ConquestProgressRankRequest, ConquestProgressRankWorshipRequest, RedPointId.排行榜_膜拜_征战],
  [towerRanks, TowerRankRequest, TowerRankWorshipRequest, RedPointId.排行榜_膜拜_修炼塔],
  [powerRanks, PowerRankRequest, PowerRankWorshipRequest, RedPointId.排行榜_膜拜_战力],
] as const) {
  const respects = worship(kind.doc);
  // A closed function counts as no times left, which also keeps the red point dark for beginners.
  const timesLeft = (player: Player) => (isOpen(player, kind.opens) ? respects.left(player) : 0);

  // The document can change without moving the score, so the board is told only when the score
  // differs.
  onChange<Values>(kind.doc, ({ turn, code }, after, before) => {
    const score = scoreIn(kind, after);
    if (score !== scoreIn(kind, before)) kind.board.note(turn, code, score);
  });

  // Everybody may look: the campaign's button leads here from the first level on.
  answer(RankRequest, ({ player, turn }) => {
    // The value goes out under the field name that this kind's message uses, with the base added
    // back to the board's score.
    const entry = ({ rank, code, score }: Place) => ({
      rank,
      playerInfo: rankedPlayer(turn, code),
      ...respects.paidTo(player, code),
      [kind.field]: kind.base + score,
    });
    // The player's own place is returned beside the list, so those beyond the first 100 still see
    // where they stand.
    const { top, my } = kind.board.seenBy(player, LISTED);
    return { rank: top.map(entry), my: entry(my), times: timesLeft(player) };
  });

  // The client names a rank, not a player, and only 1 is accepted. Who that is gets read from the
  // board at this moment, so a worship goes to the present leader even if the client shows an
  // older one.
  answer(WorshipRequest, ({ req: { rank }, player, turn, refuse }) => {
    checkOpen(player, kind.opens);
    const [first] = kind.board.places(turn);
    if (rank !== 1 || !first) return refuse(Result.ParamError);
    return { rewards: respects.pay(player, first.code).rewards };
  });

  // The leader is left out, since worshipping oneself is refused.
  redPoint(badge, (player) => timesLeft(player) > 0 && !isFirst(player, kind));
}

// An empty board adds no entry: slice gives an empty list there, and flatMap drops it.
answer(RankFirstRequest, ({ player, turn }) => ({
  data: RANK_KINDS.filter(({ opens }) => isOpen(player, opens)).flatMap(({ type, board, base }) =>
    board
      .places(turn)
      .slice(0, 1)
      .map(({ code, score }) => ({ type, value: base + score, playerInfo: rankedPlayer(turn, code) })),
  ),
}));
