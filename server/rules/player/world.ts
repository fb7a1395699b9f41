/*
 * Keeps one level in a document shared by the whole server, and pushes a notification with each
 * value set.
 */
import { WorldLevelNotification } from '../../../protocol/messages';
import type { Turn } from '../../game/turn';

/** What all players share. */
export const worldOf = (turn: Turn) => turn.doc('state', () => ({ level: 1 }));

export function setWorldLevel(turn: Turn, worldlevel: number): void {
  worldOf(turn).level = worldlevel;
  turn.push(undefined, WorldLevelNotification, { worldlevel });
}
