/*
 * Starts the event before the layer opens and waits for `info`, because the layer is invisible
 * until the panel's reply is there.
 */
import { ActType } from '../../../../protocol/enums/activity';
import { tour } from '../../../ui/view/tour';
import type { Act_QuestionnaireStartLayer } from './Act_QuestionnaireStartLayer';

export default tour<Act_QuestionnaireStartLayer>({
  account: 'middle',
  prepare: (hand) => hand.gm(`activity_${ActType.TYPE_问卷调查}_1`),
  ready: ({ info }) => info !== undefined,
});
