/*
 * Lists the challenges of the battle under two tabs. Each reply is split once into both lists, and
 * showTab draws the one that `tab` names, so changing tabs needs no request. Both a click and a
 * new reply end in showTab.
 */
import { type UnionWarLogEntry, UnionWarLogRequest } from '../../../../../../protocol/messages';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { markTabLabel } from '../../../../../core/general/widgets/tabs';
import { onTap } from '../../../../../core/general/widgets/taps';
import { formatUnixtimestamp } from '../../../../../core/utils/time';
import { live } from '../../../../../net/live';
import { gameview } from '../../../../../ui/view/gameview';
import { UI_zhanchangrizhi } from './records.page';

/**
 * These words are also the endings of the page's node names, btn_all and lab_all for instance, so
 * the two must change together.
 */
const TABS = ['all', 'mine'] as const;
type Tab = (typeof TABS)[number];

/** All challenges of the battle, or those that concern the player. */
@gameview('GangBattleAtkLogLayer')
export class GangBattleAtkLogLayer extends UI_zhanchangrizhi {
  private tab: Tab = 'all';
  /**
   * Empty until the first reply, which sets an unanswered request apart from an answer without
   * entries.
   */
  private entries: Partial<Record<Tab, readonly UnionWarLogEntry[]>> = {};

  constructor() {
    super();
    for (const tab of TABS) onTap(this[`btn_${tab}`], this, this.choose, [tab]);
    btnAddClick(this.btn_ok, this, () => this.close());
    this.list_log.onRender(this, ({ lab_time, html_text, dataSource: { time, text } }) => {
      lab_time.text = formatUnixtimestamp(time);
      html_text.innerHTML = text;
    });
    this.showTab();
    live(this, UnionWarLogRequest, ({ logs }) => {
      this.entries = { all: logs, mine: logs.filter(({ you }) => you) };
      this.showTab();
    });
  }

  private choose(tab: Tab): void {
    // A second tap on the open tab keeps the scroll position; a real change goes back to the top.
    if (tab === this.tab) return;
    this.tab = tab;
    this.showTab();
    this.list_log.scrollTo(0);
  }

  private showTab(): void {
    for (const tab of TABS) {
      this[`btn_${tab}`].skin = tab === this.tab ? 'tongyong/img_qieye1.png' : 'tongyong/img_qieye.png';
      markTabLabel(this[`lab_${tab}`], tab === this.tab);
    }
    const entries = this.entries[this.tab];
    this.list_log.array = entries ?? [];
    // Before the first reply `entries` is undefined, and undefined === 0 is false, so the hint
    // appears only once the list is known to be empty.
    this.box_empty.visible = entries?.length === 0;
  }
}
