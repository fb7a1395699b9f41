import { FightResult, FightType } from '../../../../../../protocol/enums/fight';
import {
  ArenaChanllengeRecordRequest,
  ArenaChanllengeRecordResponse,
  type ArenaRecord,
  BattlePlayRequest,
  BattlePlayResponse,
} from '../../../../../../protocol/messages';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { getHeadByPlayerInfo } from '../../../../../core/general/widgets/heads';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { UIText } from '../../../../../core/text/UIText';
import { formatUnixtimestamp } from '../../../../../core/utils/time';
import type { CellOf } from '../../../../../engine/controls/list';
import { BAD, GOOD } from '../../../../../ui/parts/Words';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../../../ui/tables/UIConst';
import { UIName } from '../../../../../ui/tables/UIName';
import { gameview } from '../../../../../ui/view/gameview';
import { showScoreChange } from '../scoreChange';
import { UI_tiaozhanjilu } from './ArenaLogLayer.page';

/** The player's last battles in the arena, each with its replay. */
@gameview('ArenaLogLayer')
export class ArenaLogLayer extends UI_tiaozhanjilu {
  constructor() {
    super();
    this.list_records.onRender(this, this.showRecord);
    this.showRecords({ records: [] });
    const { net } = ServiceHub;
    net.listenResponse(BattlePlayResponse, { thisObj: this, func: this.replay });
    net.sendMsg(ArenaChanllengeRecordRequest, ArenaChanllengeRecordResponse, { thisObj: this, func: this.showRecords });
  }

  showRecords({ records }: Pick<ArenaChanllengeRecordResponse, 'records'>): void {
    this.list_records.array = records;
    this.box_none.visible = records.length === 0;
  }
  private showRecord(row: CellOf<ArenaLogLayer['list_records'], ArenaRecord>): void {
    const { record, oppoInfo, date, attack, result, score } = row.dataSource;
    const hasWon = attack === (result === FightResult.WIN);
    getHeadByPlayerInfo(row.img_headOwn, row.img_frameOwn);
    row.lab_nameOwn.text = ServiceHub.player.info.name;
    getHeadByPlayerInfo(row.img_headOther, row.img_frameOther, oppoInfo);
    row.lab_nameOther.text = oppoInfo?.nickname ?? '';
    row.lab_time.text = formatUnixtimestamp(date);
    row.lab_outcome.text = `${UIText.TEXT_ARENA_LOG_LAB_1[+attack]}${UIText.TEXT_ARENA_LOG_LAB_2[+hasWon]}`;
    row.lab_outcome.color = hasWon ? GOOD : BAD;
    row.img_seal.skin = hasWon ? 'jiesuan/seal_win.png' : 'jiesuan/seal_fail.png';
    showScoreChange(row.lab_score, score, hasWon);
    btnAddClick(row.btn_watch, this, this.askForReport, [record]);
  }

  private askForReport(battleCode: string): void {
    ServiceHub.net.sendMsg({ req: BattlePlayRequest, battleCode });
  }
  private replay({ playback }: BattlePlayResponse): void {
    if (!playback) return;
    ServiceHub.ui.showView({
      name: UIName.UI_Name_Replay,
      showType: UI_SHOW_TYPE.TYPE_SHOW,
      zorder: UI_ZORDER.ZORDER_5th_UI,
      args: [[playback, FightType.TYPE_REPLAY]],
    });
  }
}

declare module '../../../../../core/hub/views' {
  interface Views {
    ArenaLogLayer: typeof ArenaLogLayer;
  }
}
