/*
 * Shows the ranking with its champion and the player's own row. The opening request and the
 * worship button both end in showRanking, so a worship redraws the list, the fans and the button
 * from its own reply. A refused opening request shows the error and closes the view.
 */
import {
  WorldBossRankRequest,
  type WorldBossRankResponse,
  WorldBossRankWorshipRequest,
} from '../../../../../protocol/messages';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { UIText } from '../../../../core/text/UIText';
import { live } from '../../../../net/live';
import { operation } from '../../../../net/operation';
import { showErrorByResult } from '../../../../ui/helper/failures';
import { gameview } from '../../../../ui/view/gameview';
import { showChampion, showDamageRow } from '../../boss/showDamage';
import { UI_menghuo_paihang } from './worldBossPopups.page';

/** Who has dealt the most to the world boss today. The first can be worshipped. */
@gameview('WorldBossRankLayer')
export class WorldBossRankLayer extends UI_menghuo_paihang {
  constructor() {
    super();
    // Draws the champion's place as empty until the first reply comes.
    showChampion(this, undefined);
    btnAddClick(this.btn_worship, this, () =>
      operation(WorldBossRankWorshipRequest)({ rank: 1 }, this, this.showRanking),
    );
    this.list_rank.onRender(this, (row) => showDamageRow(row, row.dataSource));
    live(this, WorldBossRankRequest, this.showRanking, undefined, { onError: this.onRefused });
  }

  /** The boss is gone. */
  private onRefused({ result }: WorldBossRankResponse): void {
    showErrorByResult(result!);
    this.close();
  }

  /**
   * Takes only the three fields that it needs from either reply. An empty rank shows the empty box
   * and no champion, and a null my hides the player's own panel.
   */
  private showRanking({ rank, my, times }: Pick<WorldBossRankResponse, 'rank' | 'my' | 'times'>): void {
    this.list_rank.array = rank;
    this.box_empty.visible = rank.length === 0;
    this.panel_self.visible = my !== null;
    if (my) showDamageRow(this, my);
    // A rank of 0 or less means no place, so the score is blanked. This follows showDamageRow so
    // that the blank is what remains.
    if (my && my.rank <= 0) this.lab_score.text = '';

    const [first] = rank;
    showChampion(this, first);
    this.lab_fans.text = first ? UIText.TEXT_RANK_INFO6 + first.fans : '';
    // Hidden when there is no champion, or when the player is the champion, since nobody worships
    // himself. With no times left it is shown but disabled.
    this.btn_worship.visible = first !== undefined && first.playerInfo?.playerCode !== ServiceHub.player.info.code;
    this.btn_worship.disabled = times <= 0;
  }
}
