/*
 * Leads a player through the questionnaire in the last row of its table, one question at a time.
 * The player's sheet holds the question that comes next, the answers so far and whether the reward
 * was paid. Each accepted answer moves the sheet on, and the reward is paid only once it stands at
 * NO_MORE_QUESTIONS. A paid reward also ends the condition under which the activity is open to
 * that player.
 */
import { type QuestionRow, questionnaires, questions } from '../../../content/tables/activity/questionnaire';
import { ActType } from '../../../protocol/enums/activity';
import {
  isSingleChoice,
  LONGEST_ANSWER,
  NO_MORE_QUESTIONS,
  QuestionType,
  takesText,
} from '../../../protocol/enums/questionnaire';
import { RedPointId } from '../../../protocol/enums/redPointId';
import { Result } from '../../../protocol/enums/result';
import {
  QuestionnaireAnswerRequest,
  QuestionnairePanelRequest,
  QuestionnaireRewardRequest,
} from '../../../protocol/messages';
import { answer } from '../../game/answer';
import { refuse } from '../../game/refusal';
import { activity } from '../../rules/activity/activity';
import { life } from '../../rules/activity/calendar';
import { grant } from '../../rules/goods/goods';

const survey = activity(ActType.TYPE_问卷调查);
const current = questionnaires.rows.at(-1)!;

/** Who has not finished when it closes goes on in a later round. */
export const sheetOf = survey.doc(
  `sheet${current.id}`,
  () => ({
    questionId: questions.rows.find(({ group }) => group === current.id)!.id,
    answers: [] as { questionId: number; chosen: number[]; text: string }[],
    rewarded: false,
  }),
  life,
);

survey.openWhile((player) => player.profile.level >= current.playerlv && !sheetOf(player).rewarded);
survey.redPoint(RedPointId.活动_问卷, () => true);

/**
 * Choices are indexes from zero. A type that takes text has one more line after its options: with
 * three options, 0 to 2 are valid, and 3 only where text is taken.
 */
function checkChoice({ type, option }: QuestionRow, chosen: readonly number[]): void {
  if (chosen.length === 0 && type !== QuestionType.TEXT) refuse(Result.ActQuestionNeedAnswer);
  const lines = option.length + (takesText(type) ? 1 : 0);
  if (chosen.some((index) => index < 0 || index >= lines)) refuse(Result.ParamError);
  if (chosen.length > 1 && isSingleChoice(type)) refuse(Result.ParamError);
}

/**
 * Cuts by code points and not by UTF-16 units, so the limit cannot split a surrogate pair.
 */
const plain = (text: string) =>
  [...text.replace(/[\p{Cc}\p{Zl}\p{Zp}]+/gu, ' ').trim()].slice(0, LONGEST_ANSWER).join('');

survey.answer(QuestionnairePanelRequest, ({ player }) => {
  const { questionId } = sheetOf(player);
  return { questions: [{ dataId: current.id, questionId, finish: questionId === NO_MORE_QUESTIONS }] };
});

survey.answer(QuestionnaireAnswerRequest, ({ req, player }) => {
  const sheet = sheetOf(player);
  const question = questions.find(sheet.questionId);
  // Only the question that the sheet stands at can be answered, so an answer sent again after the
  // sheet moved on is refused.
  if (req.dataId !== current.id || question?.id !== req.questionId) return refuse(Result.ActQuestionNotFound);
  // A repeated index counts once: [1, 1] is a single choice.
  const chosen = [...new Set(req.answer)];
  checkChoice(question, chosen);
  sheet.answers.push({ questionId: question.id, chosen, text: takesText(question.type) ? plain(req.text) : '' });
  // The first matching jump in table order wins, whatever order the player chose in.
  sheet.questionId = question.jump.find(({ option }) => chosen.includes(option))?.to ?? question.next;
  return { questionId: sheet.questionId };
});

answer(QuestionnaireRewardRequest, ({ req, player }) => {
  const sheet = sheetOf(player);
  if (req.dataId !== current.id) refuse(Result.ActQuestionNotFound);
  // Tested before survey.check, because a rewarded sheet no longer meets the openWhile condition
  // and a repeat should get its own result.
  if (sheet.rewarded) refuse(Result.ActQuestionRewarded);
  survey.check(player);
  if (sheet.questionId !== NO_MORE_QUESTIONS) refuse(Result.ActQuestionNotFinish);
  sheet.rewarded = true;
  return { rewards: grant(player, current.itemValue) };
});
