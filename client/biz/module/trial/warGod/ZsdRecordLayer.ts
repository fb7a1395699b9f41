/*
 * Lists the recorded victories of one seat and lets each be watched again. The constructor sets
 * the cell renderer and starts a live request for the seat's id; the reply becomes the list's
 * array, and the list hands its cells to the renderer, which turns a record into texts, hero icons
 * and a replay button.
 */
import { RewardType } from '../../../../../protocol/enums/reward';
import {
  type GodWarRecord,
  GodWarRecordRequest,
  type GodWarRecordResponse,
  type GodWarSeat,
} from '../../../../../protocol/messages';
import { formatNum } from '../../../../core/cfg/numberText';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { UIText } from '../../../../core/text/UIText';
import { format } from '../../../../core/utils/string';
import { formatUnixtimestamp } from '../../../../core/utils/time';
import type { CellOf } from '../../../../engine/controls/list';
import { live } from '../../../../net/live';
import { showRewards } from '../../../../ui/parts/goods/showRewards';
import { gameview } from '../../../../ui/view/gameview';
import { playRecord } from '../../fight/view/playRecord';
import { UI_zhanshendianjilu } from './ZsdRecordLayer.page';

/** The last victories by which a seat was won. */
@gameview('ZsdRecordLayer')
export class ZsdRecordLayer extends UI_zhanshendianjilu {
  constructor({ id }: Pick<GodWarSeat, 'id'>) {
    super();
    // Set before the request, so the renderer is there when the first records arrive.
    this.list_record.onRender(this, this.showRecord);
    // The last argument builds the request's fields, here the id of the seat.
    live(this, GodWarRecordRequest, this.showRecords, () => ({ id }));
  }

  private showRecords({ records }: GodWarRecordResponse): void {
    this.list_record.array = records;
    this.box_empty.visible = records.length === 0;
  }
  private showRecord(cell: CellOf<ZsdRecordLayer['list_record'], GodWarRecord>): void {
    const { nickname, date, power, evolve, heros, record } = cell.dataSource;
    cell.lab_name.text = UIText.TEXT_ZSD_RECORD_LAB_1 + nickname;
    cell.lab_date.text = formatUnixtimestamp(date);
    cell.lab_power.text = UIText.TEXT_ZSD_RECORD_LAB_2 + formatNum(power);
    cell.lab_evolve.text = format(UIText.TEXT_ZSD_RECORD_LAB_3, evolve);
    // The cells belong to a reward list, so each hero is recast as a reward of the hero type, with
    // its dataId as the id.
    showRewards(
      cell.list_hero,
      heros.map(({ dataId, star }) => ({ type: RewardType.TYPE_HERO, id: dataId, star })),
    );
    // The closure keeps the record of the data this cell was drawn with.
    btnAddClick(cell.btn_play, this, () => playRecord(this, record));
  }
}
