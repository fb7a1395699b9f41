import { PLAYER_NAMES, playerName } from '../../content/names/players';
import type { Turn } from '../game/turn';

export interface Listed {
  code: string;
  name: string;
}

/** The store cannot list. This is read whole, so it holds nothing but what finds a player. */
const indexOf = (turn: Turn) => turn.doc('players', (): Listed[] => []);

/** Every real player, in the order of their coming. */
export const realPlayers = (turn: Turn): readonly Readonly<Listed>[] => indexOf(turn);

export const isFree = (turn: Turn, name: string): boolean => !indexOf(turn).some((listed) => listed.name === name);

/** Lists a player under a name; the one before it is free again. */
export function takeName(turn: Turn, code: string, name: string): void {
  const listed = indexOf(turn).find((one) => one.code === code);
  if (listed) listed.name = name;
  else indexOf(turn).push({ code, name });
}

/** A name that nobody bears, beginning the search at a number. */
export function freeName(turn: Turn, start: number): string {
  const taken = new Set(indexOf(turn).map(({ name }) => name));
  for (let tried = 0; tried < PLAYER_NAMES; tried++) {
    const name = playerName(start + tried);
    if (!taken.has(name)) return name;
  }
  return playerName(start) + (start % 10_000);
}
