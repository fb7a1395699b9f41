import { tour } from '../../../../ui/view/tour';
import { lightNodes } from './tourTech';

export default tour({ account: 'all', args: async (hand) => [[await lightNodes(hand, 101, 8), 0]] });
