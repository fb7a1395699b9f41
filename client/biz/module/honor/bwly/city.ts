/** What the city does in all its states. */
import { ShopType } from '../../../../../protocol/enums/shop';
import { SiegeState } from '../../../../../protocol/enums/siege';
import { GuardUIRequest, type GuardUIResponse } from '../../../../../protocol/messages';
import { layerIsInStage } from '../../../../core/general/layerIsInStage';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { time2Str2 } from '../../../../core/utils/time';
import type { Dialog } from '../../../../engine/dialogs/dialog';
import { dialogs } from '../../../../engine/dialogs/dialogs';
import type { Node } from '../../../../engine/nodes/node';
import type { Label } from '../../../../engine/text/label';
import { timers } from '../../../../engine/time/timers';
import { openInfoEx } from '../../../../ui/helper/infoButtons';
import { showPedestal } from '../../../../ui/parts/players/showPedestal';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../../ui/tables/UIConst';
import { UIName } from '../../../../ui/tables/UIName';
import { ViewMgr } from '../../../../ui/view/ViewMgr';
import { openShopOf } from '../../../common/shop/openShopOf';
import { GATE_PLAN } from './gatePlan';
import { secondsUntil } from './siege';

interface City extends Dialog {
  record: GuardUIResponse;
  box_gates: Node;
  btn_help: Node;
  btn_shop: Node;
  btn_treasure: Node;
  lab_time: Label;
}

/** After the end of a state, so that the server is surely in the next. */
const PAUSE = 2000;

export function wireCity(view: City): void {
  const { TYPE_POPUP } = UI_SHOW_TYPE;
  openInfoEx(view, view.btn_help);
  btnAddClick(view.btn_shop, view, () => openShopOf(ShopType.GUARD));
  btnAddClick(view.btn_treasure, view, () =>
    ViewMgr.createUIByName(UIName.UI_Name_BwlyBaoZang, TYPE_POPUP, UI_ZORDER.ZORDER_3rd_UI, [view.record]),
  );
}

/**
 * Counts down to the end of the state. Then the view makes way with its panels, and the hall opens that of the next. It
 * waits for whatever else lies above it: a fight, its result, the shop.
 */
export function countDownState(view: City, ...panels: ('BwlyBattleLayer' | 'BwlyRankRewardLayer')[]): void {
  const { endtime } = view.record;
  const leave = () => {
    const open = dialogs.open();
    const above = open.slice(open.indexOf(view) + 1);
    if (above.some(({ name }) => !panels.some((panel) => panel === name))) {
      timers.once(1000, view, leave);
      return;
    }
    for (const panel of panels) layerIsInStage(panel)?.close();
    view.close();
    ServiceHub.net.sendMsg(GuardUIRequest);
  };
  const tick = () => {
    const left = secondsUntil(endtime);
    view.lab_time.text = time2Str2(left);
    if (left > 0) timers.once(1000, view, tick);
    else timers.once(PAUSE, view, leave);
  };
  if (secondsUntil(endtime) >= 0) tick();
  else view.lab_time.text = time2Str2(0);
}

/** Only while the siege runs does a fallen guard leave the picture. */
export function showGates({ box_gates, record: { state, info } }: City): void {
  for (const index of GATE_PLAN.keys()) {
    const gate = box_gates.find(`box_gate${index}`)!;
    const post = gate.find('box_guard')!;
    const guard = state === SiegeState.VACANT ? undefined : info!.guards[index];
    const isBreached = guard !== undefined && !guard.alive;
    const hasLeft = isBreached && state === SiegeState.RUNNING;
    showPedestal(post, guard?.playerInfo).visible &&= !hasLeft;
    post.find('img_sign')!.visible = !hasLeft;
    gate.find('img_fire')!.visible = isBreached;
    post.find('img_fallen')!.visible = hasLeft;
    const vip = post.find('img_vip')!;
    vip.visible = guard !== undefined && !hasLeft;
    vip.find<Label>('lab_vip')!.text = `VIP${guard?.playerInfo?.vip ?? 0}`;
  }
}
