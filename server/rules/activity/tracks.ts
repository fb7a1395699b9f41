import type { ItemValue } from '../../../content/tables/values';
import { CanGet } from '../../../protocol/enums/activity';
import { Result } from '../../../protocol/enums/result';
import type { Player } from '../../game/player';
import { refuse } from '../../game/refusal';
import type { Activity } from './activity';
import { ladder } from './ladder';

interface Terms<Row> {
  /** Tells several pairs of one activity apart. */
  name?: string;
  rows: readonly Row[];
  reached(player: Player, row: Row): boolean;
  isBought(player: Player): boolean;
  free(row: Row): readonly ItemValue[];
  paid(row: Row): readonly ItemValue[];
}

/** Two ladders on the same rows: one for everybody, one for buyers. Who buys late finds all reached rows open. */
export function tracks<Row extends { id: number }>(activity: Activity, terms: Terms<Row>) {
  const { name, rows, reached, isBought } = terms;
  const free = ladder(activity, { name, rows, reached, goods: terms.free });
  const paid = ladder(activity, {
    name: name ? `${name}/paid` : 'paid',
    rows,
    reached: (player, row) => isBought(player) && reached(player, row),
    goods: terms.paid,
  });
  return {
    free,
    paid,
    hasOpen: (player: Player): boolean => free.hasOpen(player) || paid.hasOpen(player),

    /** Grants whichever parts of a row are open, or refuses. */
    claim(player: Player, id: number) {
      const row = rows.find((one) => one.id === id) ?? refuse(Result.ParamError);
      const granted = [free, paid].flatMap((track) => track.claimOpen(player, (one) => one === row));
      if (granted.length > 0) return granted;
      return refuse(free.stateOf(player, row) === CanGet.TAKEN ? Result.ActHadGet : Result.ActNOFinish);
    },
  };
}
