/*
 * Tours the hero chances of the super pool.
 */
import { SummonPoolType } from '../../../../../../protocol/enums/shop';
import { tour } from '../../../../../ui/view/tour';

export default tour({ account: 'middle', args: [[SummonPoolType.TYPE_SUPER]] });
