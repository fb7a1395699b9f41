import { UI_SHOW_TYPE, UI_ZORDER } from '../../tables/UIConst';
import { tour } from '../../view/tour';
import { ViewMgr } from '../../view/ViewMgr';
import { FightValueLayer } from './FightValueLayer';

const { TYPE_ADD_CHILD } = UI_SHOW_TYPE;
/** In steps of one, so that it still counts when the picture is taken. */
const CHANGE = 59;

export default tour({
  account: 'rich',
  open: () =>
    ViewMgr.genViewSync(FightValueLayer, TYPE_ADD_CHILD, UI_ZORDER.ZORDER_Prompt_UI)?.SetArray(128_640, CHANGE),
});
