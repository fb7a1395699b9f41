import { PLAYER_NAMES, playerName } from '../../content/names/players';
import type { Turn } from '../game/turn';
import { RIVALS } from './rivals';

export interface Listed {
  code: string;
  name: string;
}

/** The store cannot list. This is read whole, so it holds nothing but what finds a player. */
const indexOf = (turn: Turn) => turn.doc('players', (): Listed[] => []);

/** Every real player, in the order of their coming. */
export const realPlayers = (turn: Turn): readonly Readonly<Listed>[] => indexOf(turn);

const INVENTED = new Set(Array.from({ length: RIVALS }, (_, number) => playerName(number)));

export const isFree = (turn: Turn, name: string): boolean =>
  !INVENTED.has(name) && !indexOf(turn).some((listed) => listed.name === name);

/** Lists a player under a name; the one before it is free again. */
export function takeName(turn: Turn, code: string, name: string): void {
  const listed = indexOf(turn).find((one) => one.code === code);
  if (listed) listed.name = name;
  else indexOf(turn).push({ code, name });
}

/** A name that nobody bears, beginning the search at a number. */
export function freeName(turn: Turn, start: number): string {
  const taken = new Set(indexOf(turn).map(({ name }) => name));
  const spare = PLAYER_NAMES - RIVALS;
  for (let tried = 0; tried < spare; tried++) {
    const name = playerName(RIVALS + ((start + tried) % spare));
    if (!taken.has(name)) return name;
  }
  return playerName(start) + (start % 10_000);
}
