/*
 * Shows one fort's defending team and the challenges made against it. The whole content comes in
 * with the reply that openDefenceLog fetched before opening the window, so the constructor fills
 * it once and nothing is refreshed later. The same showLineup draws the defenders above and the
 * challengers in each row.
 */
import type { UnionWarDefence, UnionWarDefenceLogResponse } from '../../../../../../protocol/messages';
import { CfgUtil } from '../../../../../core/cfg/CfgUtil';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { UIText } from '../../../../../core/text/UIText';
import { formatUnixtimestamp } from '../../../../../core/utils/time';
import type { CellOf } from '../../../../../engine/controls/list';
import { gameview } from '../../../../../ui/view/gameview';
import { playRecord } from '../../../fight/view/playRecord';
import { showLineup } from '../showParts';
import { UI_fangshoujilu } from './records.page';

/** The team in a fort, and who has challenged it. */
@gameview('GangBattleDefLogLayer')
export class GangBattleDefLogLayer extends UI_fangshoujilu {
  constructor([{ fort, records }]: readonly [reply: UnionWarDefenceLogResponse]) {
    super();
    // The reply must carry a fort; an absent one would throw here.
    const { power, heros, code } = fort!;
    this.fot_power.value = `${power}`;
    showLineup(this.list_heroes, heros, code);
    // The renderer is set before the records are assigned, so the rows have it when they are
    // drawn.
    this.list_records.onRender(this, this.showRecord).array = records;
    this.box_empty.visible = records.length === 0;
  }

  private showRecord(row: CellOf<GangBattleDefLogLayer['list_records'], UnionWarDefence>): void {
    const { record, heros, playerCode, level, success, power, nickname, date } = row.dataSource;
    showLineup(row.list_heroes, heros, playerCode);
    // A level without an entry in the text table leaves the label blank.
    row.lab_level.text = UIText.TEXT_GANG_BATTLE_DEFENCELOG_LAB_5[level] ?? '';
    // The table holds the failure text at 0 and the success text at 1.
    row.lab_outcome.text = UIText.TEXT_GANG_BATTLE_DEFENCELOG_LAB_6[success ? 1 : 0]!;
    row.lab_outcome.color = success ? '#27a800' : '#f82615';
    row.lab_power.text = UIText.TEXT_GANG_BATTLE_DEFENCELOG_LAB_7 + CfgUtil.formatNum(power);
    row.lab_name.text = UIText.TEXT_GANG_BATTLE_DEFENCELOG_LAB_8 + nickname;
    row.lab_time.text = formatUnixtimestamp(date);
    // The handler is bound while the row is drawn, so it replays the record this row shows.
    btnAddClick(row.btn_replay, this, () => playRecord(this, record));
  }
}
