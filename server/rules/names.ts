import { PLAYER_NAMES, playerName } from '../../content/names/players';
import type { Turn } from '../game/turn';

/** Which player bears a name; the code is empty while it is free. */
const bearer = (turn: Turn, name: string) => turn.doc(`names/${name}`, () => ({ code: '' }));

export const isFree = (turn: Turn, name: string): boolean => !turn.find<{ code: string }>(`names/${name}`)?.code;

export function takeName(turn: Turn, code: string, name: string, former = ''): void {
  if (former) bearer(turn, former).code = '';
  bearer(turn, name).code = code;
}

/** A name that nobody bears, beginning the search at a number. */
export function freeName(turn: Turn, start: number): string {
  for (let tried = 0; tried < PLAYER_NAMES; tried++) {
    const name = playerName(start + tried);
    if (isFree(turn, name)) return name;
  }
  return playerName(start) + (start % 10_000);
}
