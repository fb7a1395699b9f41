/*
 * Shows a lineup of six heroes, and one of three in a narrower row.
 */
import { tour } from '../../view/tour';

const fighters = [2140105, 2140305, 2240105, 2240205, 2110101, 2340105].map((id) => ({ id, lv: 60 }));

export default tour({ account: 'rich', args: [[fighters]], states: { three: { args: [[fighters.slice(0, 3)]] } } });
