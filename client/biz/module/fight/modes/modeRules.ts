/** What the views of several modes do alike. */
import { FightResult } from '../../../../../protocol/enums/fight';
import type { Playback, RewardRecord } from '../../../../../protocol/messages';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import type { ArgsOf, OpenRequest } from '../../../../core/hub/views';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../../ui/tables/UIConst';
import { UIName } from '../../../../ui/tables/UIName';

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

/** Of a battle that was paid as it was fought. */
export const showOutcomeOf = (info: Playback, rewards?: readonly RewardRecord[]): void =>
  showResult(screenFor(info.result), { info, rewards });
