import { NO_MORE_QUESTIONS } from '../../../../protocol/enums/questionnaire';
import { Result } from '../../../../protocol/enums/result';
import {
  QuestionnaireAnswerResponse,
  type QuestionnairePanelResponse,
  type QuestionnaireRewardResponse,
} from '../../../../protocol/messages';
import { layerIsInStage } from '../../../core/general/layerIsInStage';
import { btnAddClick } from '../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { UIText } from '../../../core/text/UIText';
import { timers } from '../../../engine/time/timers';
import { showRewards } from '../../../ui/parts/goods/showRewards';
import { ListUtil } from '../../../ui/parts/layout/ListUtil';
import { UIName } from '../../../ui/tables/UIName';
import { gameview } from '../../../ui/view/gameview';
import { whenReconnected } from '../../common/whenOutdated';
import { QuestionnaireMgr } from './QuestionnaireMgr';
import { UI_wenjuankaishi } from './questionnaire.page';

const PATIENCE_MS = 10_000;

/** What the questionnaire pays. It waits unseen while the questions are answered. */
@gameview('Act_QuestionnaireStartLayer', { keepAfterClose: true })
export class Act_QuestionnaireStartLayer extends UI_wenjuankaishi {
  panel: QuestionnairePanelResponse | undefined;
  private readonly listPlace = { x: this.lst_reward.x };

  constructor() {
    super();
    btnAddClick(this.btn_start, this, this.begin);
    btnAddClick(this.btn_receive, this, this.receive);
  }

  initView(): void {
    // The question page shows what is refused.
    ServiceHub.net.listenResponse(QuestionnaireAnswerResponse, { thisObj: this, func: this.heardAnswer, onError() {} });
    this.redraw();
    this.visible = this.panel !== undefined;
    whenReconnected(this, this.ask);
    this.ask();
    timers.once(PATIENCE_MS, this, this.giveUp);
  }

  override show(): void {
    this.visible = true;
  }

  hide(): void {
    this.visible = false;
  }

  private get record() {
    return this.panel?.questions[0];
  }

  private ask(): void {
    QuestionnaireMgr.getQuestionnairePanel(this, this.heardPanel, { errorBack: true });
  }

  private heardPanel(panel: QuestionnairePanelResponse): void {
    timers.clear(this, this.giveUp);
    if (panel.result?.number !== Result.Success) {
      this.giveUp();
      return;
    }
    this.panel = panel;
    this.redraw();
    const page = layerIsInStage(UIName.UI_Name_Act_Questionnaire);
    if (!page) this.show();
    // An answer may have counted whose reply was lost.
    else if (this.record) page.turnTo(this.record);
  }

  private giveUp(): void {
    this.show();
    this.close();
  }

  private heardAnswer({ questionId }: QuestionnaireAnswerResponse): void {
    if (this.record) Object.assign(this.record, { questionId, finish: questionId === NO_MORE_QUESTIONS });
    this.redraw();
  }

  private redraw(): void {
    const { record, lst_reward } = this;
    showRewards(lst_reward, (record && QuestionnaireMgr.getCfg(record.dataId, 'QUESTION_OPEN')?.itemValue) ?? []);
    lst_reward.x = this.listPlace.x;
    ListUtil.centerList(lst_reward, this.listPlace);
    this.btn_start.visible = record?.finish === false;
    this.btn_receive.visible = record?.finish === true;
  }

  private begin(): void {
    if (!this.record) {
      ServiceHub.ui.floatTips(UIText.TEXT_QUESTIONNAIRE_TIP_1);
      return;
    }
    this.hide();
    ServiceHub.ui.showView(UIName.UI_Name_Act_Questionnaire, [this.record]);
  }

  private receive(): void {
    if (this.record?.finish)
      QuestionnaireMgr.sendQuestionnaireReward({ dataId: this.record.dataId }, this, this.received);
  }

  private received({ rewards }: QuestionnaireRewardResponse): void {
    this.close();
    ServiceHub.ui.showRewardPanel(rewards);
  }
}

declare module '../../../core/hub/views' {
  interface Views {
    Act_QuestionnaireStartLayer: typeof Act_QuestionnaireStartLayer;
  }
}
