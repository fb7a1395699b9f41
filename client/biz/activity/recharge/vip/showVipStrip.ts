/*
 * Fills the VIP strip from the player's state and the VIP table; a needexp of 0 marks the highest
 * level, which has no progress to show.
 */
import { CfgTables } from '../../../../core/cfg/CfgTables';
import { Res } from '../../../../core/res/Res';
import { GameData } from '../../../../core/state/GameData';
import { UIText } from '../../../../core/text/UIText';
import { format } from '../../../../core/utils/string';
import type { RechargePage } from '../ChongZhiLayer.page';

/** The player's VIP level, and how far it is to the next. */
export function showVipStrip(page: RechargePage): void {
  const { vipLvl, vipExp } = GameData.gameData.player;
  const row = CfgTables.getTable(Res.CONFIG.VIPDATA).getCfg(vipLvl);
  const isHighest = row?.needexp === 0;
  page.fot_vip.text = page.fot_vipmax.text = `${vipLvl}`;
  page.img_viptop.visible = !isHighest;
  page.img_vipmax.visible = isHighest;
  if (!row || isHighest) return;
  // vipexp is the total at which the level ends, needexp the level's own share. With needexp 120
  // and 120 missing the strip reads 0/120; with 30 missing, 90/120.
  const missing = row.vipexp - vipExp;
  page.html_vip_info.innerHTML = format(UIText.TEXT_CHONGZHI_INFO1, missing, vipLvl + 1);
  page.prg_vip.value = (row.needexp - missing) / row.needexp;
  page.lab_num.text = `${row.needexp - missing}/${row.needexp}`;
}
