/** What the result screens read, and what they have in common. */
import { FightType } from '../../../../../../protocol/enums/fight';
import type { RewardRecord } from '../../../../../../protocol/messages';
import { layerIsInStage } from '../../../../../core/general/layerIsInStage';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { UIText } from '../../../../../core/text/UIText';
import { UI_ZORDER } from '../../../../../ui/tables/UIConst';
import { UIName } from '../../../../../ui/tables/UIName';
import type { StatisticsReport } from '../statistics/statistics';

/** A settlement, or a reply that was given its `info`. Of a battle that nobody watched, that is only its type. */
export interface Outcome {
  info?: (StatisticsReport & { battletype: number }) | null;
  rewards?: readonly RewardRecord[];
  damage?: number;
  clear?: { rewards?: readonly RewardRecord[]; damage?: number };
  /** Of the tower: the floor that was fought, and the best one passed. */
  floor?: number;
  bestfloor?: number;
}

/** The modes that victory and defeat name alike. */
export const MODE_SUBTITLES: Readonly<Record<number, string>> = {
  [FightType.TYPE_日常副本]: UIText.TEXT_WIN_LAYER_LAB_3,
  [FightType.TYPE_过关斩将]: UIText.TEXT_WIN_LAYER_LAB_4,
  [FightType.TYPE_战神殿]: UIText.TEXT_WIN_LAYER_LAB_5,
  [FightType.TYPE_奇袭乌巢]: UIText.TEXT_WIN_LAYER_LAB_6,
  [FightType.TYPE_赤壁之战]: UIText.TEXT_WIN_LAYER_LAB_7,
  [FightType.TYPE_限时挑战]: UIText.TEXT_WIN_LAYER_LAB_8,
};

/** Their outcome is the damage done, whoever won. */
export const DAMAGE_MODES: readonly number[] = [
  FightType.TYPE_GANG_BOSS,
  FightType.TYPE_七擒孟获,
  FightType.TYPE_保卫洛阳,
];
const MAY_LACK_REPORT = [...DAMAGE_MODES, FightType.TYPE_奇袭乌巢, FightType.TYPE_赤壁之战, FightType.TYPE_限时挑战];

export const hasStatistics = ({ info }: Outcome) => Boolean(info?.statistic?.length);

export const offersStatistics = (outcome: Outcome) =>
  hasStatistics(outcome) || !MAY_LACK_REPORT.includes(outcome.info?.battletype ?? 0);

export function openStatistics(report: StatisticsReport | null | undefined): void {
  if (!report) return;
  ServiceHub.ui.showView({ name: UIName.UI_Name_FightStatistics, zorder: UI_ZORDER.ZORDER_5th_UI, args: [report] });
}

/** The battle has changed what the screens of its mode show. */
export function refreshModeViews(): void {
  layerIsInStage(UIName.UI_Name_XiuLianTa)?.sendCmd();
  layerIsInStage(UIName.UI_Name_DailyDungeon)?.sendInfoCmd();
  for (const name of [UIName.UI_Name_Ggzj, UIName.UI_Name_QXWC, UIName.UI_Name_HscbMain, UIName.UI_Name_ActXSTZ])
    layerIsInStage(name)?.sendCmd();
}
