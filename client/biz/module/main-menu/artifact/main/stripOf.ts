import { held } from '../../../../../core/general/holdings';
import { entriesOf, getWeaponCultureCfg, type ShenqiData, type ShenqiEntry } from '../shenqiTables';

export interface StripEntry extends ShenqiEntry {
  isActive: boolean;
  isFormat: boolean;
  isCanActive: boolean;
}

/** Of the shards that activate an artifact. */
export function shardsOf(id: number): { held: number; needed: number } {
  const cost = getWeaponCultureCfg(id, 1)!.upStar[0]!;
  return { held: held(cost), needed: cost.count };
}

/** All artifacts: first those that can be activated, then those in the formation, then the others that are owned. */
export function stripOf({ niubees, format }: ShenqiData): StripEntry[] {
  const entries = entriesOf(niubees).map(({ cfg, info }): StripEntry => {
    const { held, needed } = shardsOf(cfg.id);
    return { cfg, info, isActive: !!info, isFormat: format.includes(cfg.id), isCanActive: !info && held >= needed };
  });
  const rank = ({ isCanActive, isFormat, isActive }: StripEntry) =>
    [isCanActive, isFormat, isActive, true].indexOf(true);
  return entries.sort((a, b) => rank(a) - rank(b) || a.cfg.id - b.cfg.id);
}
