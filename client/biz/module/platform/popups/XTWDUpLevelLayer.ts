/*
 * Shows the platform's present level beside the next one, with the cost of the step, and sends the
 * upgrade only when the player confirms; both buttons close the pop-up.
 */
import type { PlatformUpPanelResponse } from '../../../../../protocol/messages';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { gameview } from '../../../../ui/view/gameview';
import { levelText, showLevelCosts } from '../showParts';
import { XtwdMgr } from '../XtwdMgr';
import { UI_xiantaishengji } from './popups.page';

/**
 * The x of the cost slots, by the number of costs: two stand at 180 and 460. A fourth cost would
 * be cut off, as there are three rows here.
 */
const COST_PLACES = [[320], [180, 460], [120, 320, 520]];

/** Asks before the platform's next level is bought. The platform takes the reply. */
@gameview('XTWDUpLevelLayer', { rootThrough: true, keepAfterClose: true })
export class XTWDUpLevelLayer extends UI_xiantaishengji {
  initView([{ level }]: readonly [PlatformUpPanelResponse]): void {
    this.lab_before.text = levelText(level);
    this.lab_after.text = levelText(level + 1);
    showLevelCosts(this.box_costs, level, COST_PLACES);
    btnAddClick(this.btn_no, this, () => this.close());
    btnAddClick(this.btn_ok, this, () => {
      XtwdMgr.sendPlatformUpLvUp(this);
      this.close();
    });
  }
}
