/** The ladder's ranking, its kings, what its places are paid, and the shop for its points. */

import { LADDER_PAY, ladderBands } from '../../../../content/tables/contest/ladder';
import { ladderStock } from '../../../../content/tables/shopGoods/ladder';
import { Result } from '../../../../protocol/enums/result';
import {
  StairwayRankRequest,
  StairwayRankWorshipRequest,
  StairwayShopBuyRequest,
  StairwayShopRequest,
  StairwayTopRequest,
} from '../../../../protocol/messages';
import { answer } from '../../../game/answer';
import { answerShop } from '../../../rules/city/shop';
import { checkLadderLevel, ladderBoard, ladderWeek } from '../../../rules/contest/ladder';
import { placeEntry } from '../../../rules/contest/places';
import { listAhead } from '../../../rules/player/cards';
import { mailRankRewards } from '../../../rules/social/rankRewards';
import { worship } from '../../../rules/social/worship';

const LISTED = 100;
/**
 * Sets how many are shown as kings and which places may be liked, and is also the number handed to
 * `worship`.
 */
const KINGS = 3;

const likes = worship('ladder', KINGS, LADDER_PAY.liked);

listAhead((turn) => ladderBoard.top(turn, LISTED));

answer(StairwayRankRequest, ({ player, turn }) => {
  checkLadderLevel(player);
  // A player who holds no place still gets an entry of their own, with rank 0.
  const { code } = player;
  return {
    rank: ladderBoard.top(turn, LISTED).map((holder) => placeEntry(turn, holder)),
    my: placeEntry(turn, { code, rank: ladderBoard.rankOf(turn, code) }),
  };
});

answer(StairwayTopRequest, ({ player, turn }) => {
  checkLadderLevel(player);
  const kings = ladderBoard.top(turn, KINGS);
  return { show: kings.map((king) => ({ ...placeEntry(turn, king), ...likes.paidTo(player, king.code) })) };
});

answer(StairwayRankWorshipRequest, ({ req: { rank }, player, turn, refuse }) => {
  checkLadderLevel(player);
  // Searched by place and not by index, so 0 or 4 finds nobody and is refused.
  const king = ladderBoard.top(turn, KINGS).find((one) => one.rank === rank) ?? refuse(Result.ParamError);
  return { rank, ...likes.pay(player, king.code) };
});

// The state has to be checked because the week has other phases than the open one, and the end of
// those must not mail rewards. The ranking is taken without the limit of the list shown.
ladderWeek.atEnd('ladderWeek', (turn, { state }) => {
  if (state === 'open') mailRankRewards(turn, '天梯争霸', ladderBoard.top(turn), ladderBands.rows);
});

// Entry goes by the level alone, so the shop does not close with the ladder.
answerShop({ stock: ladderStock, opens: checkLadderLevel }, StairwayShopRequest, StairwayShopBuyRequest);
