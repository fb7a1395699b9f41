/*
 * Writes the rules into the help page as it is built, with the numbers taken from the
 * configuration and the stage layout, so that the words follow the settings. A click on the frame
 * closes it.
 */
import { gameview } from '../../../../../ui/view/gameview';
import { ANGER_PIP_COUNT } from '../../stage/layout';
import { cellsPerPoint, movesAllowed } from '../limits';
import { UI_sanxiaoshuoming } from './SanxiaoDesLayer.page';

/** How the board is played, and what it does for the heroes. */
@gameview('SanxiaoDesLayer')
export class SanxiaoDesLayer extends UI_sanxiaoshuoming {
  constructor() {
    super();
    this.lab_rules.text = [
      `点击或拖动交换相邻宝石，三个同色连成一线即可消除，共${movesAllowed()}步。`,
      `每消除${cellsPerPoint()}个同色宝石，对应站位的英雄获得1点怒气。`,
      `其他英雄的怒气每满${ANGER_PIP_COUNT}点，八卦位的英雄也获得1点怒气。`,
    ].join('\n');
    this.imgbg.on('click', this, () => this.close());
  }
}
