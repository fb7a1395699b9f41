import { CfgTables } from '../../../../../core/cfg/CfgTables';
import { Res } from '../../../../../core/res/Res';

/** One fusion: `heavenum` of `baseid` and `cost` in gold make one of `id`. */
export interface ChainEntry {
  id: number;
  baseid: number;
  cost: number;
  heavenum: number;
}

const table = () => CfgTables.getTable(Res.Json.JSON_EquipData);
const piecesAt = (position: number) =>
  table()
    .getArray()
    .filter((row) => row.position === position);

/** The fusions that lead up from the plainest piece of a position. */
export function chainOf(position: number): ChainEntry[] {
  const chain: ChainEntry[] = [];
  let base = piecesAt(position).find(({ star, quality }) => star === 1 && quality === 1);
  while (base) {
    const next = base.upgradeid === -1 ? undefined : table().getCfg(base.upgradeid);
    if (next) chain.push({ id: next.id, baseid: base.id, cost: base.upcost, heavenum: next.heavenum });
    base = next;
  }
  return chain;
}

/** Pieces outside that chain count too: the one-key fusion reaches them. */
export const canFuseAt = (position: number, owned: (id: number) => number): boolean =>
  piecesAt(position).some(({ id, upgradeid, heavenum }) => upgradeid !== -1 && owned(id) >= heavenum);
