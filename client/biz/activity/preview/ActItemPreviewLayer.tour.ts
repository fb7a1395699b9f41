import { tour } from '../../../ui/view/tour';

const NO_POOL = 1;

export default tour({ account: 'middle', args: [[NO_POOL]] });
