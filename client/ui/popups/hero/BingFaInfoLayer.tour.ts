/*
 * Opens the card with a sample book whose icon is a path.
 */
import { tour } from '../../view/tour';

const book = { icon: 'bingfa/1.png', name: '擒贼擒王', describe: '先取其首，余者自溃。' };

export default tour({ account: 'new', args: [[book]] });
