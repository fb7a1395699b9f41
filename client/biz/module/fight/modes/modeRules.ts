/** What the views of several modes do alike. */
import { FightResult } from '../../../../../protocol/enums/fight';
import type { Playback, RewardRecord } from '../../../../../protocol/messages';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import type { ArgsOf, OpenRequest } from '../../../../core/hub/views';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../../ui/tables/UIConst';
import { UIName } from '../../../../ui/tables/UIName';
import { battleRowOf } from '../ctrl/battleRules';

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

/** Some modes may be skipped only from a floor, stage or number of battles on. A player who is not there yet is told. */
export function isFarEnoughToSkip(type: number, progress = Number.POSITIVE_INFINITY): boolean {
  const row = battleRowOf(type);
  if (!row || progress >= (row.parameter ?? 0)) return true;
  ServiceHub.ui.floatTips(row.desc);
  return false;
}
