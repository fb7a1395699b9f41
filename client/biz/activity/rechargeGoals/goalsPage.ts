/*
 * Builds the shared base for pages that list payment goals, from a page class and the request that
 * loads its data. A subclass turns the reply into a Standing and sends the claims; the base draws
 * the countdown, the rows and their buttons. Data runs from showInfo through standingOf into the
 * list, and a tap on a row leaves through claimGoal or opens the recharge view.
 */
import type { CommandMessage, RequestClass } from '../../../../protocol/codec';
import type { RewardRecord } from '../../../../protocol/messages';
import { progressText } from '../../../core/cfg/numberText';
import type { View } from '../../../engine/nodes/view';
import { openInfo } from '../../../ui/helper/infoButtons';
import { openRecharge } from '../../../ui/helper/shortages';
import { showRewards } from '../../../ui/parts/goods/showRewards';
import { type Answered, activityPage } from '../activityPage';
import { showClaim } from '../parts/showClaim';
import { showTimeLeft } from '../parts/showTimeLeft';
import type { UI_meirileichong } from './goals.page';

type Nodes = Pick<InstanceType<typeof UI_meirileichong>, 'list_array' | 'box_time' | 'lab_time' | 'btn_info'>;

interface Goal {
  id: number;
  title: string;
  target: number;
  canget: number;
  rewards: readonly RewardRecord[];
}

interface Standing {
  end: number;
  reached: number;
  goals: readonly Goal[];
  /** A stamp takes the place of a claimed goal's button. */
  stamped?: boolean;
  countdown: Parameters<typeof showTimeLeft>[2];
}

/** The base of a page whose goals are reached by payments. */
export function goalsPage<Request extends CommandMessage, Info extends Answered>(
  page: new () => View & Nodes,
  request: RequestClass<Request, Info>,
) {
  abstract class GoalsPage extends activityPage(page, request) {
    /**
     * This runs before the field initializers of a subclass, so standingOf and claimGoal should
     * not count on such fields being set while start is running.
     */
    constructor() {
      super();
      openInfo(this, this.btn_info);
      this.list_array.array = [];
      this.start();
    }

    protected abstract standingOf(info: Info): Standing;
    protected abstract claimGoal(id: number): void;

    protected showInfo(info: Info): void {
      const { end, reached, goals, stamped, countdown } = this.standingOf(info);
      this.box_time.visible = true;
      showTimeLeft(this.lab_time, end, countdown);
      // The renderer closes over reached and stamped of this reply, so each showInfo installs a
      // new one before it assigns the goals.
      this.list_array.onRender(this, (row) => {
        const { id, title, target, canget, rewards }: Goal = row.dataSource;
        row.lab_title.text = title;
        // With 6 paid towards a target of 6 the label reads （6/6）.
        row.lab_num.text = `（${progressText(reached, target)}）`;
        showRewards(row.list_reward, rewards);
        const mark = stamped ? row.img_received : undefined;
        showClaim(row.btn_go, canget, { get: () => this.claimGoal(id), go: () => openRecharge(), mark });
      }).array = goals;
    }
  }
  return GoalsPage;
}
