import { CanGet } from '../../../../../protocol/enums/activity';
import { WeeklyTab } from '../../../../../protocol/enums/cardEvents';
import { RewardType } from '../../../../../protocol/enums/reward';
import {
  type ActMilestone,
  ActWeeklyCardTargetDrawRewardRequest,
  ActWeeklyCardTargetInfoRequest,
  type ActWeeklyCardTargetInfoResponse,
} from '../../../../../protocol/messages';
import { GameEvent } from '../../../../core/events/GameEvent';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { GameData } from '../../../../core/state/GameData';
import { UIText } from '../../../../core/text/UIText';
import { openInfo } from '../../../../ui/helper/infoButtons';
import { showItem } from '../../../../ui/parts/goods/showRewards';
import { gameview } from '../../../../ui/view/gameview';
import { showCurrency } from '../../../common/shop/showGoods';
import { showCounter } from '../../../common/showCounter';
import { activityPage } from '../../activityPage';
import { goToTab, WEEKLY_CARDS } from '../host/events';
import { UI_mubiaorenwu } from './Act_ZKTargetLayer.page';

const REACHED = { color: '#c10000', strokeColor: '#fff6dc' };
const LOCKED = { color: '#fffce7', strokeColor: '#4a2a10' };

const crystalsHeld = () => GameData.gameData.game.sssjNum;
const isTaken = ({ canget }: ActMilestone) => canget === CanGet.TAKEN;

/** Rewards for the crystals that were collected. One button takes all that are reached. */
@gameview('Act_ZKTargetLayer', { subView: true })
export class Act_ZKTargetLayer extends activityPage(UI_mubiaorenwu, ActWeeklyCardTargetInfoRequest) {
  constructor() {
    super();
    openInfo(this, this.btn_info);
    btnAddClick(this.btn_go, this, () => goToTab(WEEKLY_CARDS, WeeklyTab.TASKS));
    btnAddClick(this.btn_get, this, () => this.claim(ActWeeklyCardTargetDrawRewardRequest, {}));
    showCurrency(this.img_icon, { type: RewardType.TYPE_树神水晶, dataId: -1 });
    showCounter(this, this.lab_num, GameEvent.Event_SSSJ_NUM);
    this.list_array.onRender(this, (row) => {
      const target: ActMilestone = row.dataSource;
      const isReached = crystalsHeld() >= target.condition;
      showItem(row, { ...target.curs[0]! });
      row.lab_lock.text = target.condition + UIText.TEXT_ACT_ZK_TARGET_INFO5;
      Object.assign(row.lab_lock, isReached ? REACHED : LOCKED);
      row.img_light.visible = isReached && !isTaken(target);
      row.img_complete.visible = isTaken(target);
    }).array = [];
    this.start();
  }

  protected showInfo({ wcts }: ActWeeklyCardTargetInfoResponse): void {
    this.list_array.array = [...wcts].sort((a, b) => Number(isTaken(a)) - Number(isTaken(b)) || a.id - b.id);
  }
}
