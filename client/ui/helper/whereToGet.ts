import { CfgUtil } from '../../core/cfg/CfgUtil';
import type { RowOf } from '../../core/cfg/rows';
import type { RewardLike } from '../../core/hub/services';
import { Res } from '../../core/res/Res';
import { UIText } from '../../core/text/UIText';
import { displayComponents } from '../reward/displayComponents';
import { UIConst } from '../tables/UIConst';
import { showTipLayer } from '../toast/TipLayer';
import { ViewMgr } from '../view/ViewMgr';

const { UI_Name_TipGo, UI_SHOW_TYPE, UI_ZORDER } = UIConst;

type Wanted = Pick<RewardLike, 'type' | 'id' | 'num'>;

/** The ways to get it. Currencies and hero shards are got in the same places whatever their id. */
export function getTipGoData({ type, id }: Wanted): RowOf<typeof Res.Json.JSON_GetJump> | undefined {
  return CfgUtil.getJsonRes(Res.Json.JSON_GetJump)?.find((row) => row.type === type && [-1, id].includes(row.tid));
}

/** Shows where to get something, if that is known. */
export function showTipGoLayerEx(item: Wanted, notEnough = false): void {
  if (getTipGoData(item))
    ViewMgr.createUIByName(UI_Name_TipGo, UI_SHOW_TYPE.TYPE_POPUP, UI_ZORDER.ZORDER_5th_UI, [item, notEnough]);
}

/** Shows where to get something, or at least that there is too little of it. */
export function showTipGoLayer(item: Wanted | null | undefined, notEnough = false): void {
  if (!item) return;
  if (getTipGoData(item)) {
    showTipGoLayerEx(item, notEnough);
    return;
  }
  const row = displayComponents(null, null, null, null, { type: item.type, id: item.id ?? -1, num: 0 });
  showTipLayer(row ? `${row.name ?? ''}${UIText.TEXT_NOT_ENOUGH}` : UIText.TEXT_NOT_ALLENOUGH);
}
