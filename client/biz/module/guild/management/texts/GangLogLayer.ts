/*
 * Shows the guild's log. Opening the view asks for the entries through `live`; an answer replaces
 * the whole list and decides whether the empty hint shows.
 */
import {
  type UnionLogEntry,
  UnionLogInfoRequest,
  type UnionLogInfoResponse,
} from '../../../../../../protocol/messages';
import { formatUnixtimestamp } from '../../../../../core/utils/time';
import type { CellOf } from '../../../../../engine/controls/list';
import { live } from '../../../../../net/live';
import { gameview } from '../../../../../ui/view/gameview';
import { UI_lianmengrizhi } from './GangLogLayer.page';

/** What has happened in the guild, the newest first. */
@gameview('GangLogLayer')
export class GangLogLayer extends UI_lianmengrizhi {
  constructor() {
    super();
    // The renderer is in place before there are rows to draw.
    this.list_logs.onRender(this, this.showEntry).array = [];
    live(this, UnionLogInfoRequest, this.showLog);
  }

  /**
   * `toSorted` copies, so the reply keeps its own order. Times 5, 7, 7 stay in that order and are
   * then turned round, the second 7 first.
   */
  private showLog({ logs }: UnionLogInfoResponse): void {
    // Of two in the same moment the later stands above.
    this.list_logs.array = logs.toSorted((a, b) => a.time - b.time).reverse();
    // Set either way, so the hint also goes once there are entries.
    this.box_empty.visible = logs.length === 0;
  }

  private showEntry(row: CellOf<GangLogLayer['list_logs'], UnionLogEntry>): void {
    row.lab_time.text = formatUnixtimestamp(row.dataSource.time);
    row.html_text.innerHTML = row.dataSource.text;
  }
}
