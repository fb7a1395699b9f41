/** What the table of battle types allows. */
import { CfgTables } from '../../../../core/cfg/CfgTables';
import { globalParameter } from '../../../../core/cfg/globalParameter';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { Res } from '../../../../core/res/Res';
import { UIText } from '../../../../core/text/UIText';
import { format } from '../../../../core/utils/string';

/** The opening story, replays and the limited challenge have none. */
export const battleRowOf = (type: number) => CfgTables.getTable(Res.CONFIG.BATTLE).data[type];

/** What keeps a button shut: in a word to stand on it, and as the answer to a tap. */
export interface ButtonLock {
  short: string;
  full: string;
}

const levelLock = (level: number, full: string): ButtonLock => ({
  short: format(UIText.TEXT_GUAJI_BTN_5, level),
  full,
});

/** Either the level or the VIP level is enough. Some modes also want a floor, or so many battles. */
export function skipLock(type: number, progress = Number.POSITIVE_INFINITY): ButtonLock | undefined {
  const row = battleRowOf(type);
  const { level, vipLvl } = ServiceHub.player.info;
  if (!row) return undefined;
  if (level < row.levelLimit && vipLvl < row.vipLimit)
    return levelLock(row.levelLimit, format(UIText.TEXT_SKIP_FIGHT_VIP, row.vipLimit, row.levelLimit));
  return progress < row.parameter ? { short: row.lock, full: row.desc } : undefined;
}

export function speedLock(): ButtonLock | undefined {
  const [level = 0, vip = 0] = globalParameter('accelerateLimit');
  const { info } = ServiceHub.player;
  const isOpen = info.level >= level || info.vipLvl >= vip;
  return isOpen ? undefined : levelLock(level, format(UIText.TEXT_FIGHT_SPEED_TIP_1, level, vip));
}
