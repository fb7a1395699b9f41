import { isCurrencyType } from '../../../../protocol/enums/reward';
import { DigitClip } from '../../../engine/text/digitClip';
import type { Label } from '../../../engine/text/label';
import { UISkin } from '../../../ui/tables/UISkin';
import { CfgUtil } from '../../cfg/CfgUtil';
import { formatSide } from '../../cfg/numberText';
import { ServiceHub } from '../../hub/ServiceHub';
import { UIText } from '../../text/UIText';
import { held, nameOf } from '../holdings';

type CostLabel = Label | DigitClip;

/** The colour for an amount that is enough; false leaves the label's colour alone in any case. */
type EnoughColor = string | false;

/** Owned against needed, or only owned, in the colour that says whether it is enough. */
export function getCostShow(label: CostLabel, owned: number, needed: number, both = true, color?: EnoughColor): void {
  label.text = both ? `${formatSide(owned)}/${formatSide(needed)}` : `${CfgUtil.formatNum(owned)}`;
  paint(label, owned >= needed, color);
}

/** The same with the needed amount alone. */
export function getCostShowEx(label: CostLabel, owned: number, needed: number, color?: EnoughColor): void {
  label.text = `${CfgUtil.formatNum(needed)}`;
  paint(label, owned >= needed, color);
}

function paint(label: CostLabel, enough: boolean, color: EnoughColor = UISkin.COLOR_COST[1]): void {
  if (color !== false && !(label instanceof DigitClip)) label.color = enough ? color : UISkin.COLOR_COST[0];
}

/** A label that shows how much of something the player has. */
export interface CostValue {
  target: CostLabel;
  type: number;
  id: number;
  targenum?: number;
}

interface Owned {
  type: number;
  dataId: number;
  number: number;
}

/** Currencies have no entries to tell apart. */
const isSame = (value: CostValue, type: number, id: number): boolean =>
  value.type === type && (value.id === id || isCurrencyType(type));

/** Adds a label to a view's list. Each label stands there once, and so does each item unless told otherwise. */
export function SetCostValueList(
  list: CostValue[],
  target: CostLabel,
  type: number,
  id: number,
  needed?: number,
  sameItem = false,
): boolean {
  if (list.some((value) => value.target === target || (!sameItem && isSame(value, type, id)))) return false;
  list.push({ target, type, id, ...(needed !== undefined && { targenum: needed }) });
  return true;
}

/** Shows the new amounts that a reply or a push brought on the labels of the list. */
export function FlushCostValueList(
  list: readonly CostValue[],
  change: { item: Owned | null } | { items: readonly Owned[] },
  both = true,
  color?: EnoughColor,
): void {
  const items = 'items' in change ? change.items : change.item ? [change.item] : [];
  for (const { type, dataId, number } of items) {
    for (const { target, targenum } of list.filter((value) => isSame(value, type, dataId))) {
      if (target instanceof DigitClip) target.value = CfgUtil.formatNum(number);
      else if (targenum !== undefined) getCostShow(target, number, targenum, both, color);
      else target.text = `${number}`;
    }
  }
}

/** Whether the player can pay it all. When told to, says what is missing and where to get it. */
export function isEnoughItem(costs: readonly { type: number; id: number; count: number }[], showTip = false): boolean {
  if (!Array.isArray(costs)) {
    console.log('[参数错误]isEnoughItem 参数costitem 不是数组');
    return false;
  }
  const missing = costs.find((cost) => held(cost) < cost.count);
  if (missing && showTip) {
    ServiceHub.ui.floatTips(`${nameOf(missing)}${UIText.TEXT_NOT_ENOUGH}`);
    ServiceHub.ui.showTipGo(missing);
  }
  return !missing;
}
