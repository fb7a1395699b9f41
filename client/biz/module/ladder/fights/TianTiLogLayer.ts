/*
 * Fills the list of ladder fights from the server's answer. The constructor prepares the empty
 * list and subscribes; an answer replaces all rows and decides whether the empty hint shows.
 * Rendering a row then binds its replay button and head to that record.
 */
import { type StairwayRecord, StairwayRecordRequest } from '../../../../../protocol/messages';
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { onTap } from '../../../../core/general/widgets/taps';
import { UIText } from '../../../../core/text/UIText';
import { format } from '../../../../core/utils/string';
import { formatUnixtimestamp } from '../../../../core/utils/time';
import type { CellOf } from '../../../../engine/controls/list';
import { live } from '../../../../net/live';
import { showHead } from '../../../../ui/parts/players/showHead';
import { openPlayerCard } from '../../../../ui/popups/player/openPlayerCard';
import { UISkin } from '../../../../ui/tables/UISkin';
import { gameview } from '../../../../ui/view/gameview';
import { playRecord } from '../../fight/view/playRecord';
import { UI_tianti_zhanbao } from './TianTiLogLayer.page';

/** The player's last fights on the ladder. */
@gameview('TianTiLogLayer')
export class TianTiLogLayer extends UI_tianti_zhanbao {
  constructor() {
    super();
    // The renderer is in place before any data arrives, and the list starts without rows.
    this.list_records.onRender(this, this.showRecord).array = [];
    live(this, StairwayRecordRequest, ({ records }) => {
      this.list_records.array = records;
      this.box_empty.visible = records.length === 0;
    });
  }

  private showRecord(row: CellOf<TianTiLogLayer['list_records'], StairwayRecord>): void {
    const { fighter, attack, result, rank, date, record } = row.dataSource;
    if (!fighter) return;
    // A `result` of 1 is a win; any other value counts as a loss.
    const hasWon = result === 1;
    const moved = hasWon ? UIText.TEXT_TIANTI_LOG_LAB_3 : UIText.TEXT_TIANTI_LOG_LAB_4;
    showHead(row, fighter);
    row.lab_name.text = fighter.nickname;
    row.lab_power.text = `${CfgUtil.formatNum(fighter.power)}`;
    // The flags become indexes 0 or 1, so an attack that was won takes entry 1 of both texts and
    // reads 进攻成功.
    row.lab_outcome.text = `${UIText.TEXT_TIANTI_LOG_INFO1[+attack]}${UIText.TEXT_TIANTI_LOG_INFO2[+hasWon]}`;
    row.lab_outcome.color = UISkin.COLOR_COST[+hasWon]!;
    // A rank of 0 means no place, so the sentence about moving is replaced by a fixed text.
    row.lab_rank.text = rank > 0 ? format(moved, rank) : UIText.TEXT_TIANTI_REWARD_LAB_4;
    // Cuts the last three characters, so a time ending in 08:15:30 ends in 08:15.
    row.lab_time.text = formatUnixtimestamp(date).slice(0, -3);
    btnAddClick(row.btn_replay, this, () => playRecord(this, record));
    onTap(row.img_headFrame, this, openPlayerCard, [fighter.playerCode]);
  }
}
