/*
 * Lists the player's battles, each drawn by the shared record row with the change of score added
 * in a colour for won or lost. Replies go through `showRecords`, which the constructor first calls
 * with no records, so the dialog opens with its notice for an empty list.
 */
import { FightResult } from '../../../../../protocol/enums/fight';
import { type KowRecord, KowRecordRequest, type KowRecordResponse } from '../../../../../protocol/messages';
import type { CellOf } from '../../../../engine/controls/list';
import { live } from '../../../../net/live';
import { gameview } from '../../../../ui/view/gameview';
import { showRecordRow } from '../../fight/result/log/recordRow';
import { showScoreChange } from '../../fight/result/scoreChange';
import { UI_txdy_jilu } from './TXDYLogLayer.page';

const COLOURS = { up: '#259a00', down: '#ff3d00' };

/** The player's last battles in the group stage. They have no replay. */
@gameview('TXDYLogLayer')
export class TXDYLogLayer extends UI_txdy_jilu {
  constructor() {
    super();
    this.list_records.onRender(this, this.showRecord);
    this.showRecords({ records: [] });
    live(this, KowRecordRequest, this.showRecords);
  }

  private showRecords({ records }: Pick<KowRecordResponse, 'records'>): void {
    this.list_records.array = records;
    this.box_none.visible = records.length === 0;
  }

  private showRecord(row: CellOf<TXDYLogLayer['list_records'], KowRecord>): void {
    const { oppoInfo, date, attack, result, score } = row.dataSource;
    // `result` is told from the attacker's side. An attacker has won on `WIN`, as true === true; a
    // defender has won on anything else, as false === false.
    const hasWon = attack === (result === FightResult.WIN);
    showRecordRow(row, { other: oppoInfo, otherCode: oppoInfo?.playerCode, date, attack, hasWon });
    showScoreChange(row.lab_score, score, hasWon, COLOURS);
  }
}
