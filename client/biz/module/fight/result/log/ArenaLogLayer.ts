/*
 * Shows the player's arena records as rows with the outcome, the change of the score and a button
 * for the replay. The list starts empty, and the records that come in for the request replace it
 * as a whole.
 */
import { FightResult } from '../../../../../../protocol/enums/fight';
import {
  ArenaChanllengeRecordRequest,
  type ArenaChanllengeRecordResponse,
  type ArenaRecord,
} from '../../../../../../protocol/messages';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import type { CellOf } from '../../../../../engine/controls/list';
import { live } from '../../../../../net/live';
import { gameview } from '../../../../../ui/view/gameview';
import { playRecord } from '../../view/playRecord';
import { showScoreChange } from '../scoreChange';
import { UI_tiaozhanjilu } from './ArenaLogLayer.page';
import { showRecordRow } from './recordRow';

/** The player's last battles in the arena, each with its replay. */
@gameview('ArenaLogLayer')
export class ArenaLogLayer extends UI_tiaozhanjilu {
  constructor() {
    super();
    this.list_records.onRender(this, this.showRecord);
    // Shows the hint for an empty list until records arrive.
    this.showRecords({ records: [] });
    live(this, ArenaChanllengeRecordRequest, this.showRecords);
  }

  showRecords({ records }: Pick<ArenaChanllengeRecordResponse, 'records'>): void {
    this.list_records.array = records;
    this.box_none.visible = records.length === 0;
  }
  private showRecord(row: CellOf<ArenaLogLayer['list_records'], ArenaRecord>): void {
    const { record, oppoInfo, date, attack, result, score } = row.dataSource;
    // `result` is told from the attacker's side, so it is turned round when the player defended:
    // `attack` false and a result other than WIN compare as equal, which means the player has won.
    const hasWon = attack === (result === FightResult.WIN);
    showRecordRow(row, { other: oppoInfo, otherCode: oppoInfo?.code, date, attack, hasWon });
    showScoreChange(row.lab_score, score, hasWon);
    btnAddClick(row.btn_watch, this, () => playRecord(this, record));
  }
}
