/*
 * Tells the tour how to show the result of a draw: ten common heroes by default, and states for
 * the cells growing, a single hero and a preview.
 */
import { SummonPoolType } from '../../../../../../protocol/enums/shop';
import { tour } from '../../../../../ui/view/tour';
import type { SummonShowLayer } from './SummonShowLayer';

const { TYPE_SUPER, TYPE_NORMAL, TYPE_PREVIEW } = SummonPoolType;
const drawn = (...forms: number[]) => forms.map((dataId) => ({ dataId, star: dataId % 100, level: 1 }));
/**
 * One to three stars; LUCKY has two heroes of four stars and two of five among them.
 */
const LOW = drawn(2120103, 2210101, 2320203, 2410202, 2220103, 2110101, 2420303, 2120203, 2310202, 2220303);
const LUCKY = drawn(2120103, 2230404, 2320203, 2540205, 2220103, 2130204, 2420303, 2120203, 2240105, 2220303);

export default tour<SummonShowLayer>({
  account: 'middle',
  args: [[TYPE_SUPER, LOW, true, 0]],
  // The button is enabled once the last hero has appeared.
  ready: ({ btn_ok }) => !btn_ok.disabled,
  states: {
    growing: { ready: () => true, frames: [100, 400, 1100, 1900] },
    single: { args: [[TYPE_NORMAL, LOW.slice(0, 1)]] },
    preview: { args: [[TYPE_PREVIEW, LUCKY, false]] },
  },
});
