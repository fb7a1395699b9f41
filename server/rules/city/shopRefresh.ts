/** What it takes to have a shop show other goods. */
import type { ShopRow } from '../../../content/tables/city/shops';
import { Result } from '../../../protocol/enums/result';
import type { Player } from '../../game/player';
import { refuse } from '../../game/refusal';
import { daily, SECOND } from '../../game/time/periods';
import { pay, reward } from '../goods/goods';

const todayOf = (player: Player, { id }: ShopRow) => player.doc(`shopRefreshes/${id}`, () => ({ times: 0 }), daily);
/** One time tells all about the free refreshes: when the last of them is back. */
const freeOf = (player: Player, { id }: ShopRow) => player.doc(`shopFree/${id}`, () => ({ fullAt: 0 }));
const stepOf = ({ refreetime }: ShopRow) => refreetime * SECOND;

function freeRefreshes(player: Player, row: ShopRow): { left: number; wait: number } {
  if (row.refreenum <= 0) return { left: 0, wait: 0 };
  const toFull = Math.max(0, freeOf(player, row).fullAt - player.turn.now);
  const missing = Math.ceil(toFull / stepOf(row));
  return { left: row.refreenum - missing, wait: missing && toFull - (missing - 1) * stepOf(row) };
}

export const hasFreeRefresh = (player: Player, row: ShopRow): boolean =>
  row.refreenum > 0 &&
  todayOf(player, row).times < row.renum &&
  player.turn.reached(freeOf(player, row).fullAt - (row.refreenum - 1) * stepOf(row));

/** The fields of a list's reply; none for a shop without refreshes. */
export function refreshTerms(player: Player, row: ShopRow | undefined) {
  if (!row?.itemValue) return {};
  const { left, wait } = freeRefreshes(player, row);
  const { times } = todayOf(player, row);
  return { resetCost: reward(row.itemValue), resetFree: left, resetFreeTime: wait, resetTimes: times };
}

/** Takes a free refresh, or else the price. */
export function payRefresh(player: Player, row: ShopRow | undefined): void {
  if (!row?.itemValue) refuse(Result.ShopCannotRefresh);
  const today = todayOf(player, row);
  if (today.times >= row.renum) refuse(Result.ShopRefreshTimesAchieveUpperLimit);
  if (hasFreeRefresh(player, row)) {
    const free = freeOf(player, row);
    free.fullAt = Math.max(free.fullAt, player.turn.now) + stepOf(row);
  } else pay(player, [row.itemValue]);
  today.times++;
}
