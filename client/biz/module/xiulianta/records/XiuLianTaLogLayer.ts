/*
 * Lists up to two records of one floor and plays the chosen one again. The constructor turns the
 * server's answer into lines, skipping a record that is absent, and showLine fills a row from
 * each. Nothing is asked of the server here: the caller brings the answer along.
 */
import type { TowerFloorResponse, TowerRecord } from '../../../../../protocol/messages';
import { formatNum } from '../../../../core/cfg/numberText';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { getHeadByPlayerInfo } from '../../../../core/general/widgets/heads';
import { UIText } from '../../../../core/text/UIText';
import type { CellOf } from '../../../../engine/controls/list';
import { gameview } from '../../../../ui/view/gameview';
import { playRecord } from '../../fight/view/playRecord';
import { UI_xiuliantazhanbao } from './XiuLianTaLogLayer.page';

/**
 * A line keeps its kind because its row number would not do: if only bestPower exists, it stands
 * in row 0 but still needs the texts at index 1.
 */
interface Line {
  /** Its place in the lists of texts. */
  kind: number;
  record: TowerRecord;
  /**
   * Already text, as the two values are written differently: the time as it is, the power through
   * formatNum.
   */
  value: string;
}

/** The fastest victory on a floor and the one with the least power, to be watched again. */
@gameview('XiuLianTaLogLayer')
export class XiuLianTaLogLayer extends UI_xiuliantazhanbao {
  constructor({ bestTime, bestPower }: Pick<TowerFloorResponse, 'bestTime' | 'bestPower'>) {
    super();
    const lines: Line[] = [];
    if (bestTime) lines.push({ kind: 0, record: bestTime, value: `${bestTime.value}` });
    if (bestPower) lines.push({ kind: 1, record: bestPower, value: `${formatNum(bestPower.value)}` });
    this.list_log.onRender(this, this.showLine).array = lines;
  }

  /**
   * The kind picks both the tag and the words before the value, so the two text lists must keep
   * the same order as the constructor.
   */
  private showLine(cell: CellOf<XiuLianTaLogLayer['list_log'], Line>): void {
    const { kind, record, value } = cell.dataSource;
    getHeadByPlayerInfo(cell.img_head, cell.img_headFrame, record);
    cell.lab_name.text = record.nickname;
    cell.lab_tag.text = UIText.TEXT_XIULIANTA_LOG_LAB_1[kind]!;
    cell.lab_value.text = `${UIText.TEXT_XIULIANTA_LOG_LAB_2[kind]} ${value}`;
    btnAddClick(cell.btn_look, this, () => playRecord(this, record.battleCode));
  }
}
