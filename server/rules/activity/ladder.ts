import { type ItemValue, summed } from '../../../content/tables/values';
import { CanGet } from '../../../protocol/enums/activity';
import { Result } from '../../../protocol/enums/result';
import type { Player } from '../../game/player';
import { refuse } from '../../game/refusal';
import type { Cycle } from '../../game/time/periods';
import { claim } from '../goods/claim';
import { grant, reward } from '../goods/goods';
import { mailUnclaimed } from '../social/unclaimed';
import type { Activity } from './activity';

export interface Rungs<Row> {
  /** Tells several ladders of one activity apart, such as a free and a paid track. */
  name?: string;
  rows: readonly Row[] | ((player: Player) => readonly Row[]);
  reached(player: Player, row: Row): boolean;
  goods(row: Row, player: Player): readonly ItemValue[];
  /** When the rewards can be won anew; in each round without it. */
  per?: Cycle;
  /** What a claim does besides bringing the goods. */
  claimed?(player: Player, row: Row): void;
  /**
   * What becomes of reached rewards that nobody has claimed in time. They come by letter, also to who was away if they
   * are `paid` for, unless they are only on offer and so `lapse`, or are counters of the activity itself, which no letter
   * could bring in time: they are `granted`.
   */
  unclaimed?: 'lapse' | 'granted' | 'paid';
}

/** Rewards that are reached one by one, and claimed once each. */
export function ladder<Row extends { id: number }>(
  activity: Activity,
  { name = 'claims', rows, reached, goods, per, claimed, unclaimed }: Rungs<Row>,
) {
  const takenBy = activity.doc(name, (): number[] => [], per);
  const rowsOf = typeof rows === 'function' ? rows : () => rows;
  const isTaken = (player: Player, { id }: Row) => takenBy(player).includes(id);
  const isOpen = (player: Player, row: Row) => !isTaken(player, row) && reached(player, row);

  function stateOf(player: Player, row: Row): CanGet {
    if (isTaken(player, row)) return CanGet.TAKEN;
    return reached(player, row) ? CanGet.OPEN : CanGet.NOT_YET;
  }

  function take(player: Player, row: Row) {
    claim(takenBy(player), row.id, reached(player, row), { taken: Result.ActHadGet, early: Result.ActNOFinish });
    claimed?.(player, row);
    return goods(row, player);
  }

  function takeOpen(player: Player, among: (row: Row) => boolean = () => true) {
    const open = rowsOf(player).filter((row) => among(row) && isOpen(player, row));
    return open.flatMap((row) => take(player, row));
  }

  if (unclaimed !== 'lapse')
    mailUnclaimed({
      name: activity.name,
      isPaidFor: unclaimed === 'paid',
      within(player) {
        const run = activity.run(player);
        const period = per ? player.turn.period(per) : run;
        return period.end < run.end ? period : run;
      },
      collect(player) {
        if (!activity.isOpen(player)) return [];
        const left = takeOpen(player);
        if (unclaimed !== 'granted') return left;
        grant(player, left);
        return [];
      },
    });

  return {
    stateOf,
    taken: (player: Player): readonly number[] => takenBy(player),
    hasOpen: (player: Player): boolean => rowsOf(player).some((row) => isOpen(player, row)),
    isDone: (player: Player): boolean => rowsOf(player).every((row) => isTaken(player, row)),

    /** Each row with its state and its rewards, as replies carry them. */
    list: (player: Player) =>
      rowsOf(player).map((row) => ({ ...row, canget: stateOf(player, row), curs: goods(row, player).map(reward) })),

    /** Grants a row and returns the reply's `display`, or refuses. */
    claim(player: Player, id: number) {
      activity.check(player);
      return grant(player, take(player, rowsOf(player).find((row) => row.id === id) ?? refuse(Result.ParamError)));
    },

    /** Grants all open rows, or the open ones among some. With none the result is empty: the caller refuses. */
    claimOpen(player: Player, among?: (row: Row) => boolean) {
      activity.check(player);
      return grant(player, summed(takeOpen(player, among)));
    },
  };
}
