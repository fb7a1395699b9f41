/** A player's last fights in a contest, as attacker and as defender. */
import { pin, type Report } from '../../battle/road/reports';
import type { Player } from '../../game/player';
import type { Turn } from '../../game/turn';
import { rivalOf } from '../player/rivals';

const KEPT = 20;

export interface Filed {
  /** Counts the player's records, from 1. */
  number: number;
  date: number;
  /** The battle codes of its reports, which last as long as it does. */
  reports: string[];
}

export function fightRecords<Entry extends object>(name: string) {
  const bookOf = (player: Player) => player.doc(`records/${name}`, (): (Entry & Filed)[] => []);
  return {
    /** The latest first. */
    of: (player: Player): readonly (Entry & Filed)[] => bookOf(player),

    /** Invented players keep none, so both sides of a fight can be given. */
    add(turn: Turn, code: string, entry: Entry, ...reports: Report[]): void {
      if (rivalOf(turn, code)) return;
      const book = bookOf(turn.player(code));
      const number = (book[0]?.number ?? 0) + 1;
      const pinned = reports.map((report, index) => pin(turn, `${name}/${code}/${number % KEPT}/${index}`, report));
      book.unshift({ ...entry, number, date: turn.now, reports: pinned });
      book.splice(KEPT);
    },
  };
}
