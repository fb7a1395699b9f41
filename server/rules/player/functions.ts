import { functions } from '../../../content/tables/player/functions';
import type { FuncModule } from '../../../protocol/enums/funcModule';
import { Result } from '../../../protocol/enums/result';
import type { Player } from '../../game/player';
import { refuse } from '../../game/refusal';
import { worldOf } from './world';

const rowOf = (module: FuncModule) => functions.rows.find(({ modular }) => modular === module);

/** The player level that a function asks for. */
export const openingLevel = (module: FuncModule): number => rowOf(module)?.playerlv ?? Number.POSITIVE_INFINITY;

export function isOpen(player: Player, module: FuncModule): boolean {
  const row = rowOf(module);
  return row !== undefined && player.profile.level >= row.playerlv && worldOf(player.turn).level >= row.wordlv;
}

/** Ends a request to a function that the player has not reached. */
export function checkOpen(player: Player, module: FuncModule): void {
  if (!isOpen(player, module)) refuse(Result.FunctionNotOpen);
}
