/*
 * Stores the time at which each privilege ends and compares it with the turn's clock.
 */
import type { Privilege } from '../../../content/tables/activity/recharge/privileges';
import type { Player } from '../../game/player';

/** Until when each privilege holds. */
export const privilegesOf = (player: Player) =>
  player.doc('privileges', (): Partial<Record<Privilege, number>> => ({}));

/**
 * One never granted counts as ended at 0.
 */
export const hasPrivilege = (player: Player, id: Privilege): boolean =>
  !player.turn.reached(privilegesOf(player)[id] ?? 0);
