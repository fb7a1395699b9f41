/** The ladder's week and its places. */
import { FuncModule } from '../../../protocol/enums/funcModule';
import type { Player } from '../../game/player';
import { DAY, HOUR, weekly } from '../../game/time/periods';
import type { Turn } from '../../game/turn';
import { checkOpen } from '../player/functions';
import { calendar } from './calendar';
import { placeBoard } from './places';

export const ladderWeek = calendar(weekly, [
  ['waiting', 0],
  ['open', 8 * HOUR],
  ['over', 6 * DAY + 23 * HOUR],
]);

export const ladderRuns = (turn: Turn): boolean => ladderWeek.now(turn).state === 'open';

export const ladderBoard = placeBoard({ name: 'ladder', cycle: weekly, size: 1000 });

/** Who has the level may look at everything, at any time. */
export const checkLadderLevel = (player: Player) => checkOpen(player, FuncModule.TYPE_天梯争霸);
