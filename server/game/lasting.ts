import type { Player } from './player';

interface Kept<T> {
  result: T;
  /** The documents that it was worked out from, by their keys. */
  read: [string, object | undefined][];
  from: number;
  until: number;
}

/**
 * Keeps what is worked out for a player while its grounds hold, as a `watch` knows them: the documents that it read,
 * and the times that it asked for. `reckon` only reads, and nobody may change its result.
 */
export function lasting<T>(reckon: (player: Player) => T): (player: Player) => T {
  /** By the frozen profile, so that it is forgotten together with that. */
  const known = new WeakMap<object, Kept<T>>();
  return (player) => {
    const { turn } = player;
    const profile = turn.shared(`player/${player.code}/profile`);
    const kept = profile && known.get(profile);
    // Looking at them also tells a watch what it rests on.
    const holds = ({ read, from, until }: Kept<T>) =>
      from <= turn.now && !turn.reached(until) && read.every(([key, doc]) => turn.findAt(key) === doc);
    if (kept && turn.reading(() => holds(kept))) return kept.result;
    let result!: T;
    const { reads, until } = turn.groundsOf(() => (result = turn.reading(() => reckon(player))));
    turn.reached(until);
    const read = turn.reading(() => [...reads].map((key): Kept<T>['read'][number] => [key, turn.findAt(key)]));
    // A copy of this turn may still be changed, or never be saved.
    if (profile && read.every(([, doc]) => Object.isFrozen(doc)))
      known.set(profile, { result, read, from: turn.now, until });
    return result;
  };
}
