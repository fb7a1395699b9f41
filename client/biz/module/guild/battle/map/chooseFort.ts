import { UnionWarState } from '../../../../../../protocol/enums/guild';
import {
  UnionWarDefenceLogRequest,
  type UnionWarFort,
  type UnionWarResponse,
} from '../../../../../../protocol/messages';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../../../ui/tables/UIConst';
import { UIName } from '../../../../../ui/tables/UIName';
import { ViewMgr } from '../../../../../ui/view/ViewMgr';

/** The map hears the reply and opens the records, whoever asked. */
export function askDefenceLog({ code }: UnionWarFort): void {
  ServiceHub.net.sendMsg({ req: UnionWarDefenceLogRequest, code });
}

export function chooseEnemyFort(war: UnionWarResponse, index: number): void {
  const fort = war.oppoForts[index]!;
  if (war.state === UnionWarState.SETTLE) askDefenceLog(fort);
  if (war.state !== UnionWarState.WAR) return;
  ViewMgr.createUIByName(UIName.UI_Name_GangBattleFightInfo, UI_SHOW_TYPE.TYPE_SHOW, UI_ZORDER.ZORDER_2nd_UI, [
    fort,
    war,
    index,
  ]);
}
