/** The reports that can be watched again. Each lies in a document of its own, which a later one takes over. */
import type { Player } from '../../game/player';
import type { Turn } from '../../game/turn';
import type { playbackOf } from '../playback';

export type Report = ReturnType<typeof playbackOf> & { skip?: boolean };

interface Shelf {
  report?: Report;
}

const KEPT = 20;

const counterOf = (player: Player) => player.doc('reports', () => ({ made: 0 }));

/** A code tells whose battle it is, its type and its number. */
function parsed(code: string) {
  const [, owner, type, number] = /^(\w+)-(\d+)-(\d+)$/.exec(code) ?? [];
  return owner ? { owner, type: Number(type), number: Number(number) } : undefined;
}

/** Makes a report under a new code, and keeps it among the player's last twenty. */
export function fileReport(player: Player, type: number, make: (code: string) => Report): Report {
  const number = ++counterOf(player).made;
  const report = make(`${player.code}-${type}-${number}`);
  player.doc<Shelf>(`reports/${number % KEPT}`, () => ({})).report = report;
  return report;
}

/** Whether the player has ever been given this code for a battle of the type. */
export function wasFought(player: Player, type: number, code: string): boolean {
  const battle = parsed(code);
  return battle?.owner === player.code && battle.type === type && battle.number <= counterOf(player).made;
}

/**
 * Keeps a report until another is pinned at the same place, such as "tower/12/rounds". Returns the code for the record
 * that names it.
 */
export function pin(turn: Turn, place: string, report: Report): string {
  turn.doc<Shelf>(`pinned/${place}`, () => ({})).report = report;
  return `${report.battlecode}@${place}`;
}

export function findReport(turn: Turn, code: string): Report | undefined {
  const [own = '', place] = code.split('@');
  const battle = parsed(own);
  const shelf = place
    ? turn.find<Shelf>(`pinned/${place}`)
    : battle && turn.player(battle.owner).find<Shelf>(`reports/${battle.number % KEPT}`);
  return shelf?.report?.battlecode === own ? shelf.report : undefined;
}
