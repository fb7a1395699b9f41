/*
 * Opens the equipment popup with sample arguments: as worn in a slot by default, then from the bag
 * and just for show.
 */
import { EquipInfoType } from '../../../core/enums/popups';
import { tour } from '../../view/tour';

/**
 * The piece shown, 14408, is also among `equips`, as the set's count looks there.
 */
const worn = { base: { code: 'h1' }, equips: [14408, 24408, 34408, 0] };

export default tour({
  account: 'rich',
  args: [[EquipInfoType.SLOT, 1, worn, 14408]],
  states: {
    bag: { args: [[EquipInfoType.BAG, { id: 43104 }]] },
    red: { args: [[EquipInfoType.SHOW, { id: 15111 }]] },
    plain: { args: [[EquipInfoType.SHOW, { id: 21101 }]] },
  },
});
