/*
 * Tours the question page at questions 1, 9 and 13, without a start layer beneath it.
 */
import { tour } from '../../../ui/view/tour';

const at = (questionId: number) => [[{ dataId: 1, questionId, finish: false }]];

export default tour({
  account: 'middle',
  args: at(1),
  states: {
    several: {
      args: at(9),
      // Taps the first and the fifth line, so the picture is taken after a choice.
      async act(_view, hand) {
        for (const line of [0, 4]) await hand.tap(`Act_QuestionnaireLayer lst_item[${line}]`);
      },
    },
    text: { args: at(13) },
  },
});
