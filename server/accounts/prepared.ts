import type { Player } from '../game/player';

/** The accounts for trying things. Every real player, and `novice`, gets the shares of `new`. */
export type Prepared = 'new' | 'middle' | 'rich' | 'all';

/** Chooses by the account: `by({ new: 1, middle: 90, all: 300 })`. One that is left out gets that of the one before it. */
export type By = <T>(values: { new: T } & Partial<Record<Prepared, T>>) => T;

type Share = (player: Player, by: By) => void;

const ORDER: readonly Prepared[] = ['new', 'middle', 'rich', 'all'];
const shares: Share[] = [];

/** Gives each new character a feature's share. Profile, purse, bag, heroes and formation are there by then. */
export function prepare(share: Share): void {
  shares.push(share);
}

export function giveShares(player: Player, account: Prepared): void {
  const upToIt = ORDER.slice(0, ORDER.indexOf(account) + 1);
  const by: By = (values) => values[upToIt.findLast((name) => name in values)!]!;
  for (const share of shares) share(player, by);
}
