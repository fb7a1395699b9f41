import { PLAYER_NAMES, playerName } from '../../../content/names/players';
import type { Turn } from '../../game/turn';
import { RIVALS } from './rivals';

export interface Listed {
  code: string;
  name: string;
}

/** The store cannot list. This is read whole, so it holds nothing but what finds a player. */
const indexOf = (turn: Turn) => turn.doc('players', (): Listed[] => []);

/** The codes of the characters that were prepared for developers. */
export const preparedCodes = (turn: Turn) => turn.doc('preparedPlayers', (): string[] => []);

/** Those of a list who take part. A prepared character does so only in development, and is back when that is. */
export function admitted<T extends { code: string }>(turn: Turn, all: readonly T[]): readonly T[] {
  if (turn.development) return all;
  const prepared = new Set(preparedCodes(turn));
  return all.filter(({ code }) => !prepared.has(code));
}

/** Every real player, in the order of their coming. */
export const realPlayers = (turn: Turn): readonly Readonly<Listed>[] => admitted(turn, indexOf(turn));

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
