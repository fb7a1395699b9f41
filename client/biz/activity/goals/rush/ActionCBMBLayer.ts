/*
 * Shows the player's goals in one of four races, with its own picture, and opens the ranking and
 * the rewards of the same race. The race's type is fixed at construction and goes along with each
 * request and pop-up, so one class serves all four. A reply fills the list through `showInfo`, and
 * each row joins the goal's progress with its task from the table.
 */
import { RushRankType } from '../../../../../protocol/enums/activity';
import {
  ActRushRankPersonalDrawRewardRequest,
  ActRushRankPersonalInfoRequest,
  type ActRushRankPersonalInfoResponse,
  type ActTask,
} from '../../../../../protocol/messages';
import { CompareActShow } from '../../../../core/general/heroes/ordering';
import { taskById } from '../../../../core/general/lookUps';
import { getTaskInfo, getTaskProgress } from '../../../../core/general/tasks';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { LinkGo } from '../../../../ui/helper/LinkGo';
import { showRewards } from '../../../../ui/parts/goods/showRewards';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../../ui/tables/UIConst';
import { UIName } from '../../../../ui/tables/UIName';
import { gameview } from '../../../../ui/view/gameview';
import { ViewMgr } from '../../../../ui/view/ViewMgr';
import { activityPage } from '../../activityPage';
import { bannerSkin } from '../../parts/scene';
import { showClaim } from '../../parts/showClaim';
import { showTimeLeft } from '../../parts/showTimeLeft';
import { UI_chongbang } from './rush.page';

/**
 * The `Record` over the enum makes a new race without a picture a type error. The same name serves
 * for banner and title.
 */
const PICTURES: Readonly<Record<RushRankType, string>> = {
  [RushRankType.TYPE_DIANJIN]: 'chongbang_dianjin',
  [RushRankType.TYPE_FUBEN]: 'chongbang_fuben',
  [RushRankType.TYPE_JIAOFEI]: 'chongbang_jiaofei',
  [RushRankType.TYPE_SAODANG]: 'chongbang_saodang',
};

const taskOf = ({ taskid }: ActTask) => taskById(taskid);

/** A race of one day: the player's own goals, and the ways to its ranking and rewards. */
@gameview('ActionCBMBLayer', { subView: true })
export class ActionCBMBLayer extends activityPage(UI_chongbang, ActRushRankPersonalInfoRequest) {
  /**
   * Without arguments, or with an empty tuple, the page shows the gold race.
   */
  constructor([type = RushRankType.TYPE_DIANJIN]: readonly [type?: RushRankType] = []) {
    super();
    this.mouseThrough = true;
    this.img_banner.skin = bannerSkin(PICTURES[type]);
    this.img_title.skin = `res/ui/${PICTURES[type]}.png`;

    // Returns a handler instead of opening at once, so both buttons share it and hand on the type
    // of this race.
    const popUp = (name: UIName) => () =>
      ViewMgr.createUIByName(name, UI_SHOW_TYPE.TYPE_POPUP, UI_ZORDER.ZORDER_1st_UI, [type]);
    btnAddClick(this.btn_rank, this, popUp(UIName.UI_Name_ActionCBMB_RANK));
    btnAddClick(this.btn_reward, this, popUp(UIName.UI_Name_ActionCBMB_REWARD));

    this.list_array.onRender(this, (row) => {
      const goal: ActTask = row.dataSource;
      // Holds because `showInfo` has dropped the goals whose task is unknown.
      const task = taskOf(goal)!;
      row.lab_title.text = getTaskInfo(task);
      row.lab_num.text = `（${getTaskProgress(task, goal.progress)}）`;
      showRewards(row.list_reward, task.itemValue);
      // One button serves for both: `canget` decides whether it claims or leads to the place where
      // the goal is met.
      showClaim(row.btn_go, goal.canget, {
        get: () => this.claim(ActRushRankPersonalDrawRewardRequest, { type, id: goal.id }),
        go: () => LinkGo(task),
      });
    });
    // Comes after the renderer is bound. The function supplies the race's type for the question to
    // the server.
    this.start(() => ({ type }));
  }

  protected showInfo({ end, cbtaskinfos }: ActRushRankPersonalInfoResponse): void {
    // The result is not used, so the order of the rows rests on the array being sorted in place,
    // before the filter copies it.
    CompareActShow(cbtaskinfos);
    this.list_array.array = cbtaskinfos.filter(taskOf);
    showTimeLeft(this.lab_time, end);
  }
}
