import type { Change } from '../state/work';
import type { Player } from './player';
import type { Turn } from './turn';

/** Before a document was made, it counts as empty. */
type Listener<T> = (player: Player, after: Readonly<T>, before: Readonly<Partial<T>>) => void;

const listeners = new Map<string, Listener<never>[]>();

/** Hears, at the end of the same turn, that a document of a player changed: the place for its pushes. */
export function onChange<T extends object>(name: string, listener: Listener<T>): void {
  listeners.set(name, [...(listeners.get(name) ?? []), listener]);
}

/** The keys whose values differ. */
export const differing = (
  before: Readonly<Record<string, unknown>>,
  after: Readonly<Record<string, unknown>>,
): string[] => [
  // Not by merging the two: with ids for keys that makes a list as long as the highest id.
  ...Object.keys(before).filter((key) => before[key] !== after[key]),
  ...Object.keys(after).filter((key) => !Object.hasOwn(before, key) && after[key] !== undefined),
];

export function tellChange(turn: Turn, { key, before, after }: Change): void {
  const [kind, code] = key.split('/', 2) as [string, string];
  if (kind !== 'player') return;
  for (const listener of listeners.get(key.slice(kind.length + code.length + 2)) ?? [])
    listener(turn.player(code), after.value as never, (before?.value ?? {}) as never);
}
