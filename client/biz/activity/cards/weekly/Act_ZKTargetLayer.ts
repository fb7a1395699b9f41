/*
 * Lists milestones with their rewards and the crystal count each one needs, and claims through a
 * single button. The constructor binds the buttons, the purse and the row renderer before it calls
 * start(), so the list can draw as soon as showInfo hands it rows. The renderer then joins two
 * sources: the crystals held on the client decide what counts as reached, and the response decides
 * what is taken.
 */
import { CanGet } from '../../../../../protocol/enums/activity';
import { WeeklyTab } from '../../../../../protocol/enums/cardEvents';
import { RewardType } from '../../../../../protocol/enums/reward';
import {
  type ActMilestone,
  ActWeeklyCardTargetDrawRewardRequest,
  ActWeeklyCardTargetInfoRequest,
  type ActWeeklyCardTargetInfoResponse,
} from '../../../../../protocol/messages';
import { held } from '../../../../core/general/holdings';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { UIText } from '../../../../core/text/UIText';
import { openInfo } from '../../../../ui/helper/infoButtons';
import { showPurse } from '../../../../ui/parts/goods/showHeld';
import { showItem } from '../../../../ui/parts/goods/showRewards';
import { gameview } from '../../../../ui/view/gameview';
import { activityPage } from '../../activityPage';
import { goToTab, WEEKLY_CARDS } from '../host/events';
import { UI_mubiaorenwu } from './Act_ZKTargetLayer.page';

const REACHED = { color: '#c10000', strokeColor: '#fff6dc' };
const LOCKED = { color: '#fffce7', strokeColor: '#4a2a10' };

const CRYSTALS = { type: RewardType.TYPE_树神水晶, id: -1 };
const isTaken = ({ canget }: ActMilestone) => canget === CanGet.TAKEN;

/** Rewards for the crystals that were collected. One button takes all that are reached. */
@gameview('Act_ZKTargetLayer', { subView: true })
export class Act_ZKTargetLayer extends activityPage(UI_mubiaorenwu, ActWeeklyCardTargetInfoRequest) {
  constructor() {
    super();
    openInfo(this, this.btn_info);
    btnAddClick(this.btn_go, this, () => goToTab(WEEKLY_CARDS, WeeklyTab.TASKS));
    btnAddClick(this.btn_get, this, () => this.claim(ActWeeklyCardTargetDrawRewardRequest, {}));
    showPurse(this, this.img_icon, this.lab_num, CRYSTALS);
    this.list_array.onRender(this, (row) => {
      const target: ActMilestone = row.dataSource;
      // Read while the row is drawn, so it reflects the crystals held at that moment. Exactly the
      // needed number is enough.
      const isReached = held(CRYSTALS) >= target.condition;
      showItem(row, { ...target.curs[0]! });
      row.lab_lock.text = target.condition + UIText.TEXT_ACT_ZK_TARGET_INFO5;
      Object.assign(row.lab_lock, isReached ? REACHED : LOCKED);
      row.img_light.visible = isReached && !isTaken(target);
      row.img_complete.visible = isTaken(target);
    }).array = [];
    this.start();
  }

  protected showInfo({ wcts }: ActWeeklyCardTargetInfoResponse): void {
    // As numbers, untaken targets (0) come before taken ones (1), and the id settles ties: with 1
    // to 3 of six taken, the order is 4, 5, 6, 1, 2, 3. The copy is needed because sort() would
    // reorder the response's own array.
    this.list_array.array = [...wcts].sort((a, b) => Number(isTaken(a)) - Number(isTaken(b)) || a.id - b.id);
  }
}
