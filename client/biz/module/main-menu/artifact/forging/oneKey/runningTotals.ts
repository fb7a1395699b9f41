import type { ItemValue } from '../../../../../../../content/tables/values';
import { isEnoughItem } from '../../../../../../core/general/widgets/costs';
import { ShenqiMgr } from '../../ShenqiMgr';
import { ladder, type OwnedEntry } from '../../shenqiTables';
import type { OneKeyType } from '../cultivation';
import { merged } from '../merged';

const { UP, FORGING, TALENT } = ShenqiMgr.ONE_KEY_TYPE;

/** What the first, the second, … step from here costs; nothing where the rules allow no more. */
const COST_OF_STEP: Record<OneKeyType, (entry: OwnedEntry, step: number) => readonly ItemValue[] | undefined> = {
  [UP]({ cfg, info }, step) {
    const cost = ShenqiMgr.getWeaponUpCfg(info.strong + step - 1, cfg.quality)?.itemValue;
    return cost?.length ? cost : undefined;
  },
  [FORGING]({ info }, step) {
    const level = info.forging + step;
    return level <= ShenqiMgr.getForgingMaxLv(info) ? [ShenqiMgr.getWeaponForgingCfg(level - 1)!.itemValue] : undefined;
  },
  // Never beyond the talent that is being learnt.
  [TALENT]({ cfg, info }, step) {
    const next = ShenqiMgr.getWeaponTalentCfg(cfg.id, info.talent + 1);
    return next && next.lvLimit <= info.strong && info.frequency + step <= next.frequency ? [next.consume] : undefined;
  },
};

/** What one step costs, what two cost, and so on for as many as are allowed and can be paid. */
export function runningTotals(kind: OneKeyType, entry: OwnedEntry): ItemValue[][] {
  let total: ItemValue[] = [];
  return ladder((step) => {
    const cost = COST_OF_STEP[kind](entry, step);
    if (!cost) return undefined;
    total = merged([...total, ...cost]);
    return isEnoughItem(total) ? total : undefined;
  });
}
