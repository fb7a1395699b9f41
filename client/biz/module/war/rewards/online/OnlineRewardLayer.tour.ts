import { tour } from '../../../../../ui/view/tour';

export default tour({ account: 'middle', args: [{ time: 12 * 60_000, received: [1, 2] }] });
