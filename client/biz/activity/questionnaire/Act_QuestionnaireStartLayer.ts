/*
 * Stands before and after the questions: it shows the reward, opens the question page and pays out
 * when all is answered. The layer stays invisible until the panel's reply arrives; a refusal or
 * too long a silence closes it instead. While the questions are open it hides but listens to their
 * responses and writes the progress into its own record. That record decides which button is seen
 * and at which question the player goes on.
 */
import { NO_MORE_QUESTIONS } from '../../../../protocol/enums/questionnaire';
import {
  QuestionnaireAnswerResponse,
  QuestionnairePanelRequest,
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
import { type Answered, activityPage } from '../activityPage';
import { QuestionnaireMgr } from './QuestionnaireMgr';
import { UI_wenjuankaishi } from './questionnaire.page';

/**
 * How long an unseen layer waits for its panel before it gives up.
 */
const PATIENCE_MS = 10_000;

/** What the questionnaire pays. It waits unseen while the questions are answered. */
@gameview('Act_QuestionnaireStartLayer', { keepAfterClose: true })
export class Act_QuestionnaireStartLayer extends activityPage(UI_wenjuankaishi, QuestionnairePanelRequest) {
  /**
   * The list's place from the page, noted before centring moves it.
   */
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
    // A kept layer may still have the info of an earlier opening and then shows at once; without
    // it the layer waits unseen, and the timer makes sure that it does not wait forever.
    this.visible = this.info !== undefined;
    if (!this.info) timers.once(PATIENCE_MS, this, this.giveUp);
    this.start();
  }

  /**
   * Also called by the question page when that closes.
   */
  override show(): void {
    this.visible = true;
  }

  hide(): void {
    this.visible = false;
  }

  /**
   * Works on the first questionnaire of the panel; undefined before the reply or when the panel
   * has none.
   */
  private get record() {
    return this.info?.questions[0];
  }

  /**
   * The timer is stopped first, or it would later close a layer that did get its answer. If the
   * question page is on the stage, this layer stays hidden behind it.
   */
  protected showInfo(_info: QuestionnairePanelResponse): void {
    timers.clear(this, this.giveUp);
    this.redraw();
    if (!layerIsInStage(UIName.UI_Name_Act_Questionnaire)) this.show();
  }

  protected override refused(reply: Answered): void {
    super.refused(reply);
    this.giveUp();
  }

  /**
   * Visibility is restored before closing, since the layer is kept and should not be left hidden.
   */
  private giveUp(): void {
    this.show();
    this.close();
  }

  /**
   * Changes the record inside `info` itself, so begin later hands over the next question: after
   * answering 1 and 2, a new start opens at 3.
   */
  private heardAnswer({ questionId }: QuestionnaireAnswerResponse): void {
    if (this.record) Object.assign(this.record, { questionId, finish: questionId === NO_MORE_QUESTIONS });
    this.redraw();
  }

  private redraw(): void {
    const { record, lst_reward } = this;
    // The rewards belong to the questionnaire, not to a question, so the lookup names the other
    // table and uses dataId. No record or no row gives an empty list.
    showRewards(lst_reward, (record && QuestionnaireMgr.getCfg(record.dataId, 'QUESTION_OPEN')?.itemValue) ?? []);
    // Put back before centring, so repeated redraws begin from the same place and do not add up
    // their shifts.
    lst_reward.x = this.listPlace.x;
    ListUtil.centerList(lst_reward, this.listPlace);
    // Compared with false and true outright, so that without a record both buttons stay hidden.
    this.btn_start.visible = record?.finish === false;
    this.btn_receive.visible = record?.finish === true;
  }

  /**
   * Hides rather than closes, since the layer must go on hearing the answers and be there when the
   * question page ends.
   */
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

  /**
   * Runs when the reward is granted; the layer closes first, so the reward panel does not open
   * over it.
   */
  private received({ rewards }: QuestionnaireRewardResponse): void {
    this.close();
    ServiceHub.ui.showRewardPanel(rewards);
  }
}
