/*
 * Shows the stage popup to the `middle` account with its next stage.
 */
import { tour } from '../../../../../ui/view/tour';
import { nextStage } from '../tourRun';

export default tour({ account: 'middle', args: async (hand) => [await nextStage(hand)] });
