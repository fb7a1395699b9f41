/*
 * Plays the questionnaire against the test server: one full run through the windows, the refusals
 * of the server, and the start layer when its panel fails. The full run taps and types as a player
 * would, then compares the answers stored on the server. The refusals are asked for directly,
 * without a window.
 */
import { expect, it } from 'vitest';
import { ActType } from '../../../../protocol/enums/activity';
import { Result } from '../../../../protocol/enums/result';
import {
  QuestionnaireAnswerRequest,
  QuestionnairePanelRequest,
  QuestionnaireRewardRequest,
} from '../../../../protocol/messages';
import { sheetOf } from '../../../../server/features/activity/questionnaire';
import { testGame } from '../../../../tests/testGame';
import { getActState } from '../../../core/general/activities';
import { layerIsInStage } from '../../../core/general/layerIsInStage';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { DAY } from '../../../core/utils/durations';

const [START, PAGE] = ['Act_QuestionnaireStartLayer', 'Act_QuestionnaireLayer'] as const;
/**
 * Serves both as the condition to wait for and as the check that the event has ended.
 */
const isOpen = () => getActState(ActType.TYPE_问卷调查);

/**
 * Leaps 21 days and then waits, since the client learns of the event's opening a little after the
 * clock has moved.
 */
async function inItsWeek() {
  const game = await testGame('middle');
  await game.leap(21 * DAY);
  await game.until(isOpen);
  return game;
}

it('is answered with a break and a jump, pays once and does not come back', async () => {
  const game = await inItsWeek();
  await game.tap('MainCityView btn_wjdc');
  const start = await game.view(START);
  await game.tap(`${START} btn_start`);
  let page = await game.view(PAGE);
  // Answers one question. Without lines it uses the big sheet, so an empty array stands for a text
  // question. It then waits until the page holds another row, or until the start layer shows again
  // after the last question.
  async function reply(lines: number[], text?: string) {
    const asked = page.cfg;
    const sheet = `${PAGE} ${lines.length > 0 ? 'box_normal' : 'box_big'}`;
    for (const line of lines) await game.tap(`${PAGE} lst_item[${line}]`);
    if (text) await game.type(`${sheet} tit_talk`, text);
    await game.tap(`${sheet} btn_confirm`);
    await game.until(() => page.cfg !== asked || start.visible);
  }

  await reply([0, 1, 1]);
  await reply([3], '论坛');
  expect(start.visible).toBe(false);
  // Leaves after two answers; the next start must open at question 3 and not at the beginning.
  page.close();
  await game.tap(`${START} btn_start`);
  page = await game.view(PAGE);
  for (const lines of [[0], [0], [0, 5, 2, 0], [0], [0], [0], [1], [2], [0], [], []]) await reply(lines);
  await reply([], '加油');

  const answers = game.onServer((player) => sheetOf(player).answers);
  // Fourteen answers with no 11 among them: after 10 the server jumped to 12.
  expect(answers.map(({ questionId }) => questionId)).toEqual([1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 12, 13, 14, 15]);
  // These are places in the list, not question ids: place 4 is question 5 and place 13 is question
  // 15.
  expect([0, 1, 4, 13].map((place) => answers[place])).toMatchObject([
    { chosen: [1] },
    { chosen: [3], text: '论坛' },
    { chosen: [5, 2], text: '' },
    { text: '加油' },
  ]);

  await game.tap(`${START} btn_receive`);
  await game.view('RewardLayer');
  // The reward was taken through the button, so a second claim must be refused.
  await expect(game.ask(QuestionnaireRewardRequest, { dataId: 1 })).rejects.toThrow(`${Result.ActQuestionRewarded}`);
  await game.leap(28 * DAY);
  expect(isOpen()).toBe(false);
});

// The four refused answers are a question out of turn, no choice, a line beyond the options and
// two lines where one is allowed.
it('takes only a possible answer to the present question', async () => {
  const game = await inItsWeek();
  for (const [questionId, answer, refusal] of [
    [2, [0], Result.ActQuestionNotFound],
    [1, [], Result.ActQuestionNeedAnswer],
    [1, [4], Result.ParamError],
    [1, [0, 1], Result.ParamError],
  ] as const) {
    const fields = { dataId: 1, questionId, answer: [...answer] };
    await expect(game.ask(QuestionnaireAnswerRequest, fields)).rejects.toThrow(`${refusal}`);
  }
  // Since none of them counted, the questionnaire is unfinished and the reward is refused too.
  await expect(game.ask(QuestionnaireRewardRequest, { dataId: 1 })).rejects.toThrow(`${Result.ActQuestionNotFinish}`);
});

// In the refused case the event was not started; in the other the server drops the message.
it.for(['refused', 'unanswered'])('leaves nothing unseen on the stage when its panel is %s', async (fate) => {
  const game = await testGame('middle');
  if (fate === 'unanswered') game.server.game.mischief.start('drop');
  ServiceHub.ui.showView(START);
  // The wait is measured from the moment when the request has left.
  await game.until(() => game.sent(QuestionnairePanelRequest).length);
  // A refusal needs a second at most here, while silence must outlast the 10,000 ms of the layer's
  // patience.
  await game.pass(fate === 'refused' ? 1000 : 11_000);
  expect(layerIsInStage(START)).toBeUndefined();
});
