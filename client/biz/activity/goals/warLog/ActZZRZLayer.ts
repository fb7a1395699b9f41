/*
 * Shows the day's tasks, the token count and the next reward for paying, all redrawn by showInfo
 * from the info reply. A claimed task answers through taskClaimed, which shows the tokens gained
 * and asks for the info again, while the reward for paying is claimed through the inherited claim.
 * Two buttons open the list of milestones for one track each.
 */
import { CanGet, WarLogTrack } from '../../../../../protocol/enums/activity';
import {
  type ActTask,
  ActWarLogDrawRewardRequest,
  ActWarLogInfoRequest,
  type ActWarLogInfoResponse,
  ActWarLogTaskDrawRewardRequest,
  type ActWarLogTaskDrawRewardResponse,
  type WarLogMilestone,
} from '../../../../../protocol/messages';
import { CompareKey } from '../../../../core/general/heroes/ordering';
import { taskById } from '../../../../core/general/lookUps';
import { getTaskInfo, getTaskProgress } from '../../../../core/general/tasks';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { UIText } from '../../../../core/text/UIText';
import { format } from '../../../../core/utils/string';
import { time2Str2 } from '../../../../core/utils/time';
import { operation } from '../../../../net/operation';
import { openInfo } from '../../../../ui/helper/infoButtons';
import { LinkGo } from '../../../../ui/helper/LinkGo';
import { openRecharge } from '../../../../ui/helper/shortages';
import { showRewards } from '../../../../ui/parts/goods/showRewards';
import { showRewardLayer } from '../../../../ui/reward/RewardLayer';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../../ui/tables/UIConst';
import { UIName } from '../../../../ui/tables/UIName';
import { gameview } from '../../../../ui/view/gameview';
import { ViewMgr } from '../../../../ui/view/ViewMgr';
import { activityPage } from '../../activityPage';
import { yuan } from '../../parts/payment';
import { showTimeLeft } from '../../parts/showTimeLeft';
import { showGetOrGo } from '../showGetOrGo';
import { WarLogLookType } from './WarLogLookType';
import { UI_hanshimiling } from './warLog.page';

/**
 * Describes a token in the form of a reward, so that the reward pop-up can show it; taskClaimed
 * adds the number.
 */
const TOKEN = { type: -1, res: 'item/dj_miling.png', quality: 3, name: UIText.TEXT_ACT_ZZRZ_INFO7 };

const taskOf = ({ taskid }: ActTask) => taskById(taskid);

const hasOpen = (track: readonly WarLogMilestone[]) => track.some(({ canget }) => canget === CanGet.OPEN);

/** The day's tasks, the tokens that they pay, and the next reward for paying. */
@gameview('ActZZRZLayer')
export class ActZZRZLayer extends activityPage(UI_hanshimiling, ActWarLogInfoRequest) {
  constructor() {
    super();
    openInfo(this, this.btn_info);
    btnAddClick(this.btn_lookML, this, this.look, [WarLogLookType.TOKENS]);
    btnAddClick(this.btn_lookLC, this, this.look, [WarLogLookType.RECHARGE]);
    // Both stay hidden until a reply tells how the next reward for paying stands, and also when
    // there is no such reward.
    this.btn_get.visible = this.btn_go.visible = false;
    this.list_ml.onRender(this, (row) => {
      const { progress, canget }: ActTask = row.dataSource;
      // The task is surely there, because showInfo drops entries whose task is not in config
      // before it fills the list.
      const task = taskOf(row.dataSource)!;
      row.lab_name.text = getTaskInfo(task, progress);
      row.lab_prg.text = `（${getTaskProgress(task, progress)}）`;
      showGetOrGo(row, canget, {
        get: () => operation(ActWarLogTaskDrawRewardRequest)({ id: task.id }, this, this.taskClaimed),
        go: () => LinkGo(task),
      });
    });
    this.start();
  }

  protected showInfo(info: ActWarLogInfoResponse): void {
    // These calls sort the reply's arrays in place and have to come first: the task list takes its
    // order from them, and so does the search for the next reward.
    CompareKey(info.taskinfo, 'taskid', false);
    CompareKey(info.exprewards, 'id', false);
    CompareKey(info.payrewards, 'id', false);
    this.lab_time.visible = true;
    showTimeLeft(this.lab_time, info.endtime, { text: (left) => UIText.TEXT_ACT_MRLC_INFO1 + time2Str2(left) });
    const { zzexp, payamount, taskinfo, exprewards, payrewards } = info;
    this.lab_mlnum.text = `${zzexp}`;
    // Here taskOf serves as the test, so an entry without a config row is left out and the
    // renderer can rely on its task.
    this.list_ml.array = taskinfo.filter(taskOf);
    this.btn_lookML.find('img_red')!.visible = hasOpen(exprewards);

    // Picks the first milestone not yet taken: after two taken ones, the third is shown. When all
    // are taken the last one stays on view, and an empty list ends the method before the part for
    // paying is touched.
    const next = payrewards.find(({ canget }) => canget !== CanGet.TAKEN) ?? payrewards.at(-1);
    if (!next) return;
    this.lab_lcnum.text = format(UIText.TEXT_ACT_ZZRZ_INFO4, yuan(payamount), yuan(payamount), yuan(next.condition));
    showRewards(this.list_lc, next.cur);
    // The layer itself is passed in place of a row, since the page has its own btn_get and btn_go
    // beside those of the task rows.
    showGetOrGo(this, next.canget, {
      get: () => this.claim(ActWarLogDrawRewardRequest, { id: next.id, type: WarLogTrack.RECHARGE }),
      go: () => openRecharge(),
    });
  }

  private look(track: WarLogLookType): void {
    // Wrapped in an array because the pop-up's constructor destructures its track from one.
    const args = [track] as const;
    ViewMgr.createUIByName(UIName.UI_Name_ActZZRZLook, UI_SHOW_TYPE.TYPE_POPUP, UI_ZORDER.ZORDER_1st_UI, args);
  }

  /**
   * Only the number of tokens is read from the reply, so an addzzexp of 20 is shown as the token
   * with num 20. The task states, the total and the red dot then come from the new request.
   */
  private taskClaimed({ addzzexp }: ActWarLogTaskDrawRewardResponse): void {
    showRewardLayer({ ...TOKEN, num: addzzexp });
    this.ask();
  }
}
