/*
 * Lists states of the altar to visit, each by its opening arguments, an account, a tap, or several
 * of these. A state can name an account other than `rich`.
 */
import { AltarTab } from '../../../../core/enums/tabs';
import { tour } from '../../../../ui/view/tour';

export default tour({
  account: 'rich',
  states: {
    fourStars: { account: 'middle', args: [[AltarTab.WJRH, 2230404]] },
    beginner: { account: 'new' },
    heroes: { args: [AltarTab.WJXJ], act: (_view, hand) => hand.tap('AltarLayer btn_quick') },
    noHeroes: { account: 'new', args: [AltarTab.WJXJ] },
    shards: { args: [AltarTab.SPXJ], act: (_view, hand) => hand.tap('AltarLayer list_jianghun[6] img_bg') },
    temple: { args: [AltarTab.ZHSD] },
  },
});
