/*
 * Lists the player's recorded fights and opens the detail of a chosen one. A live request fills
 * the list, and the hint for an empty list follows the length of each reply. The detail button
 * then asks for the playback by the record's code, and the next layer is created only from that
 * reply, as it needs record and playback together.
 */
import {
  PlainsArenaRecordInfoRequest,
  PlainsArenaRecordRequest,
  type PlainsRecord,
} from '../../../../../protocol/messages';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { onTap } from '../../../../core/general/widgets/taps';
import { UIText } from '../../../../core/text/UIText';
import { formatUnixtimestamp } from '../../../../core/utils/time';
import type { CellOf } from '../../../../engine/controls/list';
import { live } from '../../../../net/live';
import { operation } from '../../../../net/operation';
import { serverName } from '../../../../ui/parts/players/serverNames';
import { showHead } from '../../../../ui/parts/players/showHead';
import { openPlayerCard } from '../../../../ui/popups/player/openPlayerCard';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../../ui/tables/UIConst';
import { UIName } from '../../../../ui/tables/UIName';
import { gameview } from '../../../../ui/view/gameview';
import { ViewMgr } from '../../../../ui/view/ViewMgr';
import { placeNumber } from '../tiers';
import { showOutcome } from './showOutcome';
import { UI_zyltjilu } from './ZyltRecordLayer.page';

/** The player's last fights, as challenger and as defender. */
@gameview('ZyltRecordLayer')
export class ZyltRecordLayer extends UI_zyltjilu {
  constructor() {
    super();
    this.list_records.onRender(this, this.showRecord);
    live(this, PlainsArenaRecordRequest, ({ records }) => {
      this.list_records.array = records;
      this.box_none.visible = records.length === 0;
    });
  }

  private showRecord(row: CellOf<ZyltRecordLayer['list_records'], PlainsRecord>): void {
    const record = row.dataSource;
    // Only the first space is replaced, which breaks the text into two lines for the narrow label.
    row.lab_time.text = formatUnixtimestamp(record.date).replace(' ', '\n');
    // The second argument says whether the left side won, and `win` is negated for it: a record
    // with `win` true marks B, on the right, as the winner.
    showOutcome(row, !record.win);
    for (const side of ['A', 'B'] as const) {
      const fighter = record[`fighter${side}`];
      // Either fighter may be absent from a record; the outcome pictures are set before this and
      // don't depend on it.
      if (!fighter) continue;
      showHead(row, fighter, side);
      onTap(row[`img_headFrame${side}`], this, openPlayerCard, [fighter.playerCode]);
      row[`lab_name${side}`].text = fighter.nickname;
      row[`lab_level${side}`].text = `${UIText.TEXT_ZYLT_RECORD_LAB_2} ${fighter.level}`;
      // A rank of 0 or less appears as a word and not as a number.
      row[`lab_rank${side}`].text = `${UIText.TEXT_ZYLT_RECORD_LAB_1} ${placeNumber(fighter.rank)}`;
      row[`lab_server${side}`].text = serverName(fighter.serverId);
    }
    btnAddClick(row.btn_detail, this, () => this.openDetail(record));
  }

  private openDetail(record: PlainsRecord): void {
    // Record and playback go in one array because the detail layer's constructor takes them as a
    // single pair, in this order.
    operation(PlainsArenaRecordInfoRequest)({ code: record.code }, this, ({ playback }) =>
      ViewMgr.createUIByName(UIName.UI_Name_ZYLT_RecordDetail, UI_SHOW_TYPE.TYPE_POPUP, UI_ZORDER.ZORDER_3rd_UI, [
        record,
        playback,
      ]),
    );
  }
}
