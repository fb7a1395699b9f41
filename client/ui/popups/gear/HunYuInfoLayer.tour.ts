import { HunYuInfoType } from '../../../core/enums/popups';
import { tour } from '../../view/tour';

const jade = { code: 's1', dataId: 104, property: [10401, 10402, 10405], skill: [5000101, 5000402] };

export default tour({
  account: 'rich',
  args: [[HunYuInfoType.SLOT, jade, 0, { code: 'h1' }]],
  states: {
    bag: { args: [[HunYuInfoType.BAG, { ...jade, skill: [] }]] },
    show: { args: [[HunYuInfoType.SHOW, { ...jade, property: [10401] }]] },
  },
});
