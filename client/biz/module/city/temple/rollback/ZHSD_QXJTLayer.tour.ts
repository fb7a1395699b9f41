/*
 * Shows the page with the first offered hero picked through the slot on the sheet.
 */
import { ZhsdTab } from '../../../../../core/enums/tabs';
import { tour } from '../../../../../ui/view/tour';
import { openTemple, pickHeroes } from '../room/tourTemple';

export default tour({
  account: 'rich',
  open: openTemple(ZhsdTab.QXJT),
  states: {
    chosen: { act: (_view, hand) => pickHeroes(hand, 'ZHSD_QXJTLayer img_back', [0]) },
  },
});
