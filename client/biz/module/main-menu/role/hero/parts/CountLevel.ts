import { RewardType } from '../../../../../../../protocol/enums/reward';
import { CfgUtil } from '../../../../../../core/cfg/CfgUtil';
import { Res } from '../../../../../../core/res/Res';

export interface Purse {
  gold: number;
  exp: number;
}

const rowOf = (level: number) => CfgUtil.getJsonDataById(Res.Json.JSON_HeroLvCost, 'lv', level);

/** How many levels one press asks for, and what they cost; when the purse is too thin for any, what the first one does. */
export function CountLevel(level: number, purse: Purse): Purse & { count: number } {
  const most = rowOf(level)?.operationmax ?? 0;
  let paid = { count: 0, gold: 0, exp: 0 };
  while (paid.count < most) {
    const cost = rowOf(level + paid.count)?.itemValue;
    if (!cost) break;
    const of = (kind: RewardType) => cost.find(({ type }) => type === kind)?.count ?? 0;
    const gold = paid.gold + of(RewardType.TYPE_GOLD);
    const exp = paid.exp + of(RewardType.TYPE_HERO_EXP);
    if (gold > purse.gold || exp > purse.exp) return paid.count > 0 ? paid : { count: 0, gold, exp };
    paid = { count: paid.count + 1, gold, exp };
  }
  return paid;
}
