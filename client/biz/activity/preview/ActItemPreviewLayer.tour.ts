/*
 * Opens the layer on the account `middle` with mode 0, so the flip-card pool is asked for.
 */
import { tour } from '../../../ui/view/tour';

export default tour({ account: 'middle', args: [[0]] });
