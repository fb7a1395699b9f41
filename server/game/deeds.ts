import { Goal } from '../../content/tables/tasks';
import type { Values } from '../../protocol/enums/values';
import type { Player } from './player';
import { atEnd } from './time/endings';
import { daily } from './time/periods';

/** What a player can do: all that a task can ask for, and what only the server's features care about. */
export const Deed = {
  ...Goal,
  /** Comes into the game and goes out of it, also when only the connection was lost. */
  enter: 1,
  leave: 2,
  /** Counts fen; its subject is the goods id. */
  pay: 3,
  /** Counts the points of the daily tasks that are claimed. */
  gainVitality: 4,
  /** Is in the game when a day ends. */
  stay: 5,
} as const;
export type Deed = Values<typeof Deed>;

/** Anybody can come and go without end, and nobody asks at what times: those are counted by the day alone. */
type Passing = typeof Deed.enter | typeof Deed.leave;
const isPassing = (deed: Deed): deed is Passing => deed === Deed.enter || deed === Deed.leave;

type Listener = (player: Player, count: number, subject: number) => void;

const listeners = new Map<Deed, Listener[]>();

/** Hears a deed within the same turn, when it is counted already. */
export function onDeed(deed: Deed, listener: Listener): void {
  listeners.set(deed, [...(listeners.get(deed) ?? []), listener]);
}

/** Counts by the numbers of their days, or by their times. */
type Counts = Record<string, number>;

const byDay = (player: Player, deed: Deed) => player.find<Counts>(`deeds/${deed}`) ?? {};

const sumFrom = (counts: Counts, first: number) =>
  Object.entries(counts).reduce((sum, [key, count]) => (Number(key) >= first ? sum + count : sum), 0);

/** Tells what a player did, and how often. The subject says with what, where that matters: a pool, a stage. */
export function did(player: Player, deed: Deed, count = 1, subject = 0): void {
  if (!Number.isSafeInteger(count) || count < 0) throw new RangeError(`Nothing is done ${count} times`);
  if (count === 0) return;
  const add = (name: string, key: number) => {
    const counts = player.doc(name, (): Counts => ({}));
    counts[key] = (counts[key] ?? 0) + count;
  };
  const { turn } = player;
  const today = turn.period(daily).number;
  add(`deeds/${deed}`, today);
  // The single times lie apart, day by day: they are many, and seldom read.
  if (!isPassing(deed)) add(`deeds/${deed}/${today}`, turn.now);
  for (const listener of listeners.get(deed) ?? []) listener(player, count, subject);
}

/** How often in the player's whole life. */
export const doneEver = (player: Player, deed: Deed): number => sumFrom(byDay(player, deed), 0);

export const doneToday = (player: Player, deed: Deed): number =>
  byDay(player, deed)[player.turn.period(daily).number] ?? 0;

/** How often from a time on, that very moment included. */
export function doneSince(player: Player, deed: Exclude<Deed, Passing>, time: number): number {
  const { number, start } = daily(time, player.turn);
  if (time === start) return sumFrom(byDay(player, deed), number);
  const firstDay = player.find<Counts>(`deeds/${deed}/${number}`) ?? {};
  return sumFrom(firstDay, time) + sumFrom(byDay(player, deed), number + 1);
}

/** How often on the best day, of those from the day of a time on. */
export function mostInADay(player: Player, deed: Deed, time: number): number {
  const first = daily(time, player.turn).number;
  return Math.max(0, ...Object.entries(byDay(player, deed)).map(([day, count]) => (Number(day) >= first ? count : 0)));
}

/** Only coming, staying over midnight and going tell that somebody was there. */
const daysThere = (player: Player): number[] =>
  [Deed.enter, Deed.stay, Deed.leave].flatMap((deed) => Object.keys(byDay(player, deed)).map(Number));

/** On how many days a player who is in the game now has been there. */
export const daysPlayed = (player: Player): number =>
  new Set([...daysThere(player), player.turn.period(daily).number]).size;

/** Whether a player has been in the game since the day of a time. A stay counts from the first midnight on. */
export function wasThereSince(player: Player, time: number): boolean {
  const { number } = daily(time, player.turn);
  return daysThere(player).some((day) => day >= number);
}

atEnd('stay', daily, (turn) => {
  for (const code of turn.online) did(turn.player(code), Deed.stay);
});
