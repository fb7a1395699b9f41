/*
 * Shows the naming window by itself for a new account, added at a depth 10 above the guide's
 * dialogue.
 */
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../../../../ui/tables/UIConst';
import { tour } from '../../../../../../ui/view/tour';
import type { GuideChangeNameLayer } from './GuideChangeNameLayer';

export default tour<GuideChangeNameLayer>({
  account: 'new',
  showType: UI_SHOW_TYPE.TYPE_ADD_CHILD,
  zorder: UI_ZORDER.ZORDER_HERO_SHOW + 130,
  // The view counts as ready only once a name stands in the input, so it is not shown half filled.
  ready: (view) => view.tit_name.text !== '',
});
