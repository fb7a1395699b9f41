/*
 * Lets the player choose how many steps to take at once and sends them as one request. On opening,
 * the running totals are worked out; their number is the largest count, and the total at the
 * chosen count is the price shown. Buttons, slider and refreshes all go through one setter, which
 * keeps the count in range and redraws. When goods or artifacts change, the totals are worked out
 * anew, and the pop-up closes if no step is left.
 */
import type { ItemValue } from '../../../../../../../content/tables/values';
import type { NiuBeeResponse } from '../../../../../../../protocol/messages';
import { GameEvent } from '../../../../../../core/events/GameEvent';
import { SystemEvents } from '../../../../../../core/events/SystemEvents';
import { btnAddClick, btnAddClickWithName } from '../../../../../../core/general/widgets/buttons';
import { UIText } from '../../../../../../core/text/UIText';
import { format } from '../../../../../../core/utils/string';
import { showCost } from '../../../../../../ui/parts/goods/showCost';
import { gameview } from '../../../../../../ui/view/gameview';
import { ShenqiMgr } from '../../ShenqiMgr';
import type { OwnedEntry } from '../../shenqiTables';
import { type OneKeyType, SENDERS } from '../cultivation';
import { runningTotals } from './runningTotals';
import { UI_yijianpeiyang } from './ShenQiUpLayer.page';

/**
 * Both centre the row on x 300: one cell of 180 from 210, or two with their gap of 40 from 100.
 */
const COSTS_X = { one: 210, more: 100 };

/** Many steps of cultivation in one request. */
@gameview('ShenQiUpLayer', { keepAfterClose: true, rootThrough: true })
export class ShenQiUpLayer extends UI_yijianpeiyang {
  private kind: OneKeyType = ShenqiMgr.ONE_KEY_TYPE.UP;
  private entry: OwnedEntry | undefined;
  private totals: ItemValue[][] = [];
  private count = 1;

  constructor() {
    super();
    btnAddClick(this.btn_minus, this, () => this.setCount(this.count - 1));
    btnAddClick(this.btn_add, this, () => this.setCount(this.count + 1));
    btnAddClick(this.btn_max, this, () => this.setCount(this.totals.length));
    this.slider_count.on('change', this, this.setCount);
    this.list_cost.onRender(this, (cell) => showCost(cell.img_cost, cell.lab_cost, cell.dataSource));
  }

  initView([kind, entry]: readonly [kind: OneKeyType, entry: OwnedEntry]): void {
    this.kind = kind;
    this.entry = entry;
    this.totals = runningTotals(kind, entry);
    this.lab_title.text = UIText.TEXT_SHENQI_TYPE_4[kind]!;
    btnAddClickWithName(this.btn_sure, this, this.confirm, UIText.TEXT_SHENQI_TYPE_4[kind], [entry.info.code]);
    // The maximum never falls below the slider's minimum of 1, and it is set before the count that
    // has to fit into it.
    this.slider_count.max = Math.max(1, this.totals.length);
    this.setCount(1);
    SystemEvents.on(GameEvent.ITEM_NUMBER_UPDATE, this, this.renew);
    // The view below asks for the artifacts.
    SystemEvents.on(GameEvent.WEAPON_DATA_UPDATE, this, this.takeArtifacts);
  }

  /**
   * An update without this artifact changes nothing. The new record is put into the entry that the
   * opener handed over, so whoever shares that object sees it too.
   */
  private takeArtifacts({ niubees }: Partial<NiuBeeResponse>): void {
    const info = niubees?.find(({ code }) => code === this.entry?.info.code);
    if (!this.entry || !info) return;
    this.entry.info = info;
    this.renew();
  }
  /** The chosen count stays as far as it can be paid. */
  private renew(): void {
    if (!this.entry) return;
    this.totals = runningTotals(this.kind, this.entry);
    this.slider_count.max = Math.max(1, this.totals.length);
    // Setting the same count again clamps it: a count of 5 becomes 3 when only three totals are
    // left.
    if (this.totals.length > 0) this.setCount(this.count);
    else this.close();
  }

  private setCount(count: number): void {
    // The outer bound wins: with no totals the inner one gives 0, the count is still 1 and the
    // cost is empty.
    this.count = Math.max(1, Math.min(this.totals.length, count));
    const cost = this.totals[this.count - 1] ?? [];
    this.lab_count.text = format(UIText.TEXT_SHENQI_TYPE_5[this.kind]!, this.count);
    this.slider_count.value = this.count;
    this.list_cost.array = cost;
    this.list_cost.x = cost.length === 1 ? COSTS_X.one : COSTS_X.more;
  }
  private confirm(code: string): void {
    SENDERS[this.kind]({ code, times: this.count }, this, () => this.close());
  }
}
