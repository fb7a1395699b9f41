import { Result } from '../../../protocol/enums/result';
import { FormatType } from '../../../protocol/kinds';
import type { Player } from '../../game/player';
import { refuse } from '../../game/refusal';
import type { Turn } from '../../game/turn';
import { formatOf } from '../../rules/battle/formats';
import { type Rival, rivalArmy, rivalOf } from '../../rules/player/rivals';
import { fielded, type Team, teamOf } from '../team';

/** The team of a player's saved formation. */
export function savedTeam(player: Player, kind: FormatType = FormatType.NORMAL): Team {
  const team = teamOf(player, formatOf(player, kind));
  return team.heroes.length > 0 ? team : refuse(Result.FormatLessHero);
}

/** The same of anybody, real or invented, in the game or away. */
export function defendingTeam(turn: Turn, code: string, kind: FormatType = FormatType.NORMAL): Team {
  const rival = rivalOf(turn, code);
  return rival ? rivalTeams(rival, 1)[0]! : savedTeam(turn.player(code), kind);
}

/** Up to three teams of an invented player, the strongest first. */
function rivalTeams(rival: Rival, count: number): Team[] {
  const army = rivalArmy(rival, count);
  return army.teams.map((format) => fielded(army, format, { name: rival.nickname, head: rival.head }));
}
