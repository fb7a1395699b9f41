/*
 * Gathers the access to the questionnaire's two tables and two requests in static members, so
 * callers need no instance. The question page reads questions and sends answers through it, the
 * start layer reads the reward and claims it.
 */
import { QuestionnaireAnswerRequest, QuestionnaireRewardRequest } from '../../../../protocol/messages';
import { rowOrNullGetter, tableGetter } from '../../../core/cfg/ownTables';
import { Res } from '../../../core/res/Res';
import { BaseMgr } from '../../../net/BaseMgr';
import { operation } from '../../../net/operation';

const TableType = { QUESTIONNAIRE: Res.CONFIG.QUESTIONNAIRE, QUESTION_OPEN: Res.CONFIG.QUESTION_OPEN } as const;

/** The tables and requests of the questionnaire. */
export class QuestionnaireMgr extends BaseMgr {
  static readonly TableType = TableType;
  static readonly getTable = tableGetter(TableType);
  /**
   * Looks in the question table unless the caller names another, as in getCfg(id,
   * 'QUESTION_OPEN').
   */
  static readonly getCfg = rowOrNullGetter(TableType, 'QUESTIONNAIRE');

  /**
   * Takes the request's fields, then the object and the method that hear the response.
   */
  static readonly sendQuestionnaireAnswer = operation(QuestionnaireAnswerRequest);
  static readonly sendQuestionnaireReward = operation(QuestionnaireRewardRequest);
}
