/** Who has come farthest in this run through the vault. */
import { FuncModule } from '../../../../protocol/enums/funcModule';
import { WuchaoRankRequest } from '../../../../protocol/messages';
import { answer } from '../../../game/answer';
import { floorAt, raidRanking } from '../../../rules/contest/raid/raidRanking';
import { listAhead, rankedPlayer } from '../../../rules/player/cards';
import { checkOpen } from '../../../rules/player/functions';
import type { Place } from '../../../rules/social/ranking';

/**
 * Shared by the list made ahead and by the reply, so that both cover the same places.
 */
const LISTED = 50;

listAhead((turn) => raidRanking.places(turn).slice(0, LISTED));

answer(WuchaoRankRequest, ({ player }) => {
  checkOpen(player, FuncModule.TYPE_决战乌巢);
  const { turn } = player;
  // Only the explored amount is ranked; the floor is worked out from it for each entry and is not
  // stored beside it.
  const entry = ({ code, rank, score }: Place) => ({
    rank,
    floor: floorAt(score),
    explore: score,
    playerInfo: rankedPlayer(turn, code),
  });
  // `my` is the player's own place, also when it lies beyond the listed ones.
  const { top, my } = raidRanking.seenBy(player, LISTED);
  return turn.reading(() => ({ rank: top.map(entry), my: entry(my) }));
});
