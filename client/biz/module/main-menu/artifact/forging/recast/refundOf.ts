/*
 * Adds up the costs of the levels an artifact has passed, then sorts them by type and id.
 */
import type { ItemValue } from '../../../../../../../content/tables/values';
import { ShenqiMgr } from '../../ShenqiMgr';
import type { OwnedEntry } from '../../shenqiTables';
import { merged } from '../merged';

/**
 * The levels passed on the way to `top`, without `top` itself: 3 gives 0, 1, 2, and 0 gives none.
 */
const below = (top: number) => Array.from({ length: top }, (_, level) => level);

/** What a recast gives back: all that strengthening, forging and infusions have cost. */
export function refundOf({ cfg, info: { strong, forging, talent, frequency } }: OwnedEntry): ItemValue[] {
  return merged([
    ...below(strong).flatMap((level) => ShenqiMgr.getWeaponUpCfg(level, cfg.quality)?.itemValue ?? []),
    ...below(forging).flatMap((level) => ShenqiMgr.getWeaponForgingCfg(level)?.itemValue ?? []),
    ...below(talent + 1).flatMap((level) => {
      // A talent row is paid `frequency` times before its level is reached. With talent 2 and 3
      // infusions, rows 1 and 2 count in full and row 3 counts 3 times; past the last row nothing
      // is added.
      const next = ShenqiMgr.getWeaponTalentCfg(cfg.id, level + 1);
      return next ? { ...next.consume, count: next.consume.count * (level < talent ? next.frequency : frequency) } : [];
    }),
  ]).sort((a, b) => a.type - b.type || a.id - b.id);
}
