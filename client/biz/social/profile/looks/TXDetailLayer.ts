/*
 * Fills the page from one row of the head frame table and closes itself after a set time.
 * Everything happens in the constructor, so a view shows one row for its whole life.
 */
import type { RowOf } from '../../../../core/cfg/rows';
import type { Res } from '../../../../core/res/Res';
import { UIText } from '../../../../core/text/UIText';
import { timers } from '../../../../engine/time/timers';
import { gameview } from '../../../../ui/view/gameview';
import { termText } from './lookKinds';
import { UI_txkxiangqing } from './TXDetailLayer.page';

const SHOWN = 3000;

/** Tells of a frame for a moment. */
@gameview('TXDetailLayer')
export class TXDetailLayer extends UI_txkxiangqing {
  constructor({ icon, name, term, descriptio }: RowOf<typeof Res.Json.JSON_headframe>) {
    super();
    this.img_frame.skin = icon;
    this.lab_name.text = name;
    this.lab_use.text = UIText.TEXT_TX_DETAIL_LAB_1 + termText(term);
    this.lab_des.text = UIText.TEXT_TX_DETAIL_LAB_2 + descriptio;
    // The page has no close button of its own, so the view counts on this timer to go away.
    timers.once(SHOWN, this, () => this.close());
  }
}
