/** What the views of several modes do alike. */
import { FightResult } from '../../../../../protocol/enums/fight';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import type { ArgsOf, OpenRequest } from '../../../../core/hub/views';
import { GameData } from '../../../../core/state/GameData';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../../ui/tables/UIConst';
import { UIName } from '../../../../ui/tables/UIName';
import type { FightLayer } from '../view/FightLayer';

const LEVELS = {
  [UIName.UI_Name_Fail]: UI_ZORDER.ZORDER_2nd_UI,
  [UIName.UI_Name_XiuLianTaWin]: UI_ZORDER.ZORDER_4th_UI,
  [UIName.UI_Name_ArenaResult]: UI_ZORDER.ZORDER_5th_UI,
  [UIName.UI_Name_GangBattleWin]: UI_ZORDER.ZORDER_5th_UI,
} as const;

/** For a mode that holds its outcome already, and so opens the result screen itself. */
export function showResult<N extends keyof typeof LEVELS>(
  name: N,
  outcome: ArgsOf<N>[0],
  zorder: number = LEVELS[name],
): void {
  const request: OpenRequest = { name, showType: UI_SHOW_TYPE.TYPE_SHOW, zorder, args: [outcome] };
  ServiceHub.ui.showView(request);
}

export const screenFor = (result: number) =>
  result === FightResult.WIN ? UIName.UI_Name_XiuLianTaWin : UIName.UI_Name_Fail;

/** The result of a fight that is left comes when its time is over. */
export function showLater({ ctrl, fightType }: Pick<FightLayer, 'ctrl' | 'fightType'>, outcome: () => void): void {
  const { report } = ctrl;
  // Whoever leaves the game leaves no battle behind for the next player.
  if (report && GameData.webManager) ServiceHub.fight.setFightInfo(fightType, { playback: report, outcome }, true);
}
