/** What the table of battle types allows. */
import { CfgTables } from '../../../../core/cfg/CfgTables';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { Res } from '../../../../core/res/Res';
import { UIText } from '../../../../core/text/UIText';
import { format } from '../../../../core/utils/string';

/** The opening story, replays and the limited challenge have none. */
export const battleRowOf = (type: number) => CfgTables.getTable(Res.CONFIG.BATTLE).data[type];

/** Either the level or the VIP level is enough; a player who has neither is told. */
export function maySkipFight(type: number): boolean {
  const row = battleRowOf(type);
  const { level, vipLvl } = ServiceHub.player.info;
  if (!row || level >= row.levelLimit || vipLvl >= row.vipLimit) return true;
  ServiceHub.ui.floatTips(format(UIText.TEXT_SKIP_FIGHT_VIP, row.vipLimit, row.levelLimit));
  return false;
}
