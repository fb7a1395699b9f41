import type { Player } from '../../game/player';
import { armyOf } from '../army';
import { formationPower } from '../heroes';
import { ranking } from '../ranking';

const byPower = ranking({ name: 'arenaByPower', invented: ({ power }) => power });

/** Until there is an arena, players stand by the power that they had when their rank was last asked for. */
export function arenaRank(player: Player): number {
  byPower.note(player.turn, player.code, formationPower(armyOf(player)));
  return byPower.seenBy(player, 0).my.rank;
}
