/*
 * Looks up the config row of a formation kind; the callers allow for a kind that has none.
 */
import { CfgTables } from '../../../../../../core/cfg/CfgTables';
import { Res } from '../../../../../../core/res/Res';

export const formatRowOf = (kind: number) => CfgTables.getTable(Res.CONFIG.FORMATS).getCfg(kind);
