/*
 * Decides what a chosen fort opens, by side and by state of the war. Own forts go straight to
 * openDefenceLog; enemy forts pass through chooseEnemyFort, which may end there too.
 */
import { UnionWarState } from '../../../../../../protocol/enums/guild';
import {
  UnionWarDefenceLogRequest,
  type UnionWarFort,
  type UnionWarResponse,
} from '../../../../../../protocol/messages';
import type { View } from '../../../../../engine/nodes/view';
import { operation } from '../../../../../net/operation';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../../../ui/tables/UIConst';
import { UIName } from '../../../../../ui/tables/UIName';
import { ViewMgr } from '../../../../../ui/view/ViewMgr';

const { TYPE_SHOW } = UI_SHOW_TYPE;

/** Opens the records of a fort, unless the view that asks has closed meanwhile. */
export function openDefenceLog(view: View, { code }: UnionWarFort): void {
  operation(UnionWarDefenceLogRequest)({ code }, view, (reply) =>
    ViewMgr.createUIByName(UIName.UI_Name_GangBattleDefLog, TYPE_SHOW, UI_ZORDER.ZORDER_3rd_UI, [reply]),
  );
}

/**
 * WAR opens the fight window, SETTLE the records, and in other states nothing happens. The index
 * must point at an existing enemy fort, as it is not checked here.
 */
export function chooseEnemyFort(view: View, war: UnionWarResponse, index: number): void {
  const fort = war.oppoForts[index]!;
  if (war.state === UnionWarState.SETTLE) openDefenceLog(view, fort);
  if (war.state !== UnionWarState.WAR) return;
  const args = [fort, war, index] as const;
  // Opened one layer below the records, which use ZORDER_3rd_UI.
  ViewMgr.createUIByName(UIName.UI_Name_GangBattleFightInfo, TYPE_SHOW, UI_ZORDER.ZORDER_2nd_UI, args);
}
