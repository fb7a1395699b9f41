/*
 * Shows the ladder's ranking and the player's own place from one answer. Both go through
 * `showEntry`, since the dialog carries the same named parts for the own row as a list row does. A
 * tap on a list row opens that player's card.
 */
import { type RankEntry, StairwayRankRequest } from '../../../../../protocol/messages';
import { onTap } from '../../../../core/general/widgets/taps';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { UIText } from '../../../../core/text/UIText';
import type { CellOf } from '../../../../engine/controls/list';
import type { Label } from '../../../../engine/text/label';
import { live } from '../../../../net/live';
import { serverName } from '../../../../ui/parts/players/serverNames';
import { showRankRow } from '../../../../ui/parts/players/showRanks';
import { openPlayerCard } from '../../../../ui/popups/player/openPlayerCard';
import { UI_ZORDER } from '../../../../ui/tables/UIConst';
import { gameview } from '../../../../ui/view/gameview';
import { UI_tianti_paihang } from './TianTiRankLayer.page';

/**
 * The shared row is told not to open cards, because this view binds the tap itself. An entry
 * without a player gets an empty server name.
 */
function showEntry(row: Parameters<typeof showRankRow>[0] & { lab_home: Label }, entry: RankEntry): void {
  showRankRow(row, entry, '', { opensCard: false });
  row.lab_home.text = entry.playerInfo ? serverName(entry.playerInfo.serverId) : '';
}

/** The ladder's first hundred. */
@gameview('TianTiRankLayer')
export class TianTiRankLayer extends UI_tianti_paihang {
  constructor() {
    super();
    // Stands in the own row until an answer brings the player's entry; without one it stays.
    this.lab_home.text = UIText.TEXT_TIANTI_RANK_INFO4;
    this.list_rank.onRender(this, this.showRow).array = [];
    live(this, StairwayRankRequest, ({ rank, my }) => {
      this.list_rank.array = rank;
      if (my) showEntry(this, my);
    });
  }

  private showRow(row: CellOf<TianTiRankLayer['list_rank'], RankEntry>): void {
    showEntry(row, row.dataSource);
    onTap(row.img_row, this, this.openProfile, [row.dataSource]);
  }

  private openProfile({ playerInfo }: RankEntry): void {
    // Places without a player and the player's own row open nothing.
    if (playerInfo && playerInfo.playerCode !== ServiceHub.player.info.code)
      openPlayerCard(playerInfo.playerCode, UI_ZORDER.ZORDER_4th_UI);
  }
}
