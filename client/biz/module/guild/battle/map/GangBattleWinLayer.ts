/*
 * Fills the result dialog from one finished challenge. Everything happens in the constructor, out
 * of the response it is given, with no request of its own; afterwards the dialog only waits for a
 * click to leave or to open the statistics.
 */
import { FightResult } from '../../../../../../protocol/enums/fight';
import type { UnionWarChanllengeResponse } from '../../../../../../protocol/messages';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { tweens } from '../../../../../engine/time/tweens';
import { showHead } from '../../../../../ui/parts/players/showHead';
import { gameview } from '../../../../../ui/view/gameview';
import { showCrest } from '../../../fight/result/outcome/crests';
import { openStatistics } from '../../../fight/result/outcome/outcome';
import { showLoot } from '../../../fight/result/outcome/showLoot';
import { showStars } from '../showParts';
import { UI_lianmengzhanjieguo } from './GangBattleWinLayer.page';

const LIST_MARGIN = 10;

/** The end of a challenge of a fort. */
@gameview('GangBattleWinLayer')
export class GangBattleWinLayer extends UI_lianmengzhanjieguo {
  constructor(given: UnionWarChanllengeResponse | readonly [UnionWarChanllengeResponse]) {
    super();
    // The response may come bare or as the single item of an array. The test looks for the key
    // battleResult, which an array lacks, so the wrapped form falls through to given[0].
    const outcome = 'battleResult' in given ? given : given[0];
    showLoot(this, outcome.rewards, LIST_MARGIN);
    this.lab_score.text = `${outcome.score}`;
    showStars(this.box_stars, outcome.star);
    showCrest(this, outcome.battleResult === FightResult.WIN);
    for (const side of ['A', 'B'] as const) {
      const player = outcome[`fighter${side}`];
      showHead(this, player, side);
      // A fighter may be absent from the response; the name is then left blank.
      this[`lab_name${side}`].text = player?.nickname ?? '';
    }
    this.img_click.on('click', this, this.leave);
    btnAddClick(this.btn_statistics, this, () => openStatistics(outcome.battleResp?.playback));
  }

  private leave(): void {
    // Ends the tweens on the light before the dialog that holds it closes.
    tweens.clearAll(this.img_light);
    this.close();
  }
}
