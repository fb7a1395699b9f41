import type { Turn } from '../game/turn';

const HOUR = 3600_000;

/** What all players share: when the server opened, and the world level. */
export const worldOf = (turn: Turn) => turn.doc('state', () => ({ opened: turn.now - (turn.now % HOUR), level: 1 }));

/** How far the world level stays behind the strongest player. */
const BEHIND = 10;

/** The world level, raised by a player who has come further than all others. */
export function worldLevel(turn: Turn, playerLevel: number): number {
  const world = worldOf(turn);
  world.level = Math.max(world.level, playerLevel - BEHIND);
  return world.level;
}
