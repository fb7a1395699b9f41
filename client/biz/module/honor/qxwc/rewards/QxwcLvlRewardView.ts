/*
 * Turns each row of the reward table into a chest, marked as passed or not by the record the view
 * is opened with. Cells pass their chest on to their own controller, and an event named by that
 * controller closes the view.
 */
import type { WuchaoUIResponse } from '../../../../../../protocol/messages';
import { SystemEvents } from '../../../../../core/events/SystemEvents';
import { gameview } from '../../../../../ui/view/gameview';
import { GWarMgr } from '../../GWarMgr';
import { type ChestEntry, QxwcLvlRewardItemCtrl } from '../components/QxwcLvlRewardItemCtrl';
import { UI_qxwc_jiangli } from './QxwcLvlRewardView.page';

/** All chests of the vault, from the next one to be earned. */
@gameview('QxwcLvlRewardView', { rootThrough: true })
export class QxwcLvlRewardView extends UI_qxwc_jiangli {
  constructor({ passStage }: WuchaoUIResponse) {
    super();
    const { rows } = GWarMgr.getTable('QXWC_LVL_REWARD');
    // With passStage 25, a row of condition 25 counts as passed and one of 26 does not.
    const chests = rows.map((row): ChestEntry => ({ ...row, passed: passStage >= row.condition }));
    this.list_chest.onRender(this, (cell) => cell.script(QxwcLvlRewardItemCtrl)?.setData(cell.dataSource));
    this.list_chest.array = chests;
    const next = chests.findIndex(({ passed }) => !passed);
    // findIndex gives -1 when no chest is left to earn, and the list then stays where it is.
    if (next >= 0) this.list_chest.scrollTo(next);
    SystemEvents.on(QxwcLvlRewardItemCtrl.EventType.QXWC_LVLREWARD_GO, this, () => this.close());
  }
}
