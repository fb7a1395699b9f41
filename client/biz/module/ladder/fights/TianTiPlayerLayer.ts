/*
 * Shows who holds a rank on the ladder and passes a challenge on to the ladder view. The opponent
 * is asked for by rank, and the answer fills the head, the numbers and the heroes. The fight
 * itself is started by the ladder view, not here.
 */
import { RewardType } from '../../../../../protocol/enums/reward';
import {
  type RankEntry,
  StairwayPlayerInfoRequest,
  type StairwayPlayerInfoResponse,
} from '../../../../../protocol/messages';
import { layerIsInStage } from '../../../../core/general/layerIsInStage';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { onTap } from '../../../../core/general/widgets/taps';
import { live } from '../../../../net/live';
import { showRewards } from '../../../../ui/parts/goods/showRewards';
import { showHead } from '../../../../ui/parts/players/showHead';
import { openPlayerCard } from '../../../../ui/popups/player/openPlayerCard';
import { UIName } from '../../../../ui/tables/UIName';
import { gameview } from '../../../../ui/view/gameview';
import { UI_tianti_duishou } from './TianTiPlayerLayer.page';

/** An opponent's line-up, before the challenge. */
@gameview('TianTiPlayerLayer')
export class TianTiPlayerLayer extends UI_tianti_duishou {
  /**
   * The place that was tapped. It has to be set before `live` is called, since the request reads
   * it.
   */
  readonly rank: number;

  constructor([entry]: readonly [entry: Pick<RankEntry, 'rank'>]) {
    super();
    this.rank = entry.rank;
    showRewards(this.list_heroes, []);
    // The ladder view is looked up at the moment of the tap; if it is no longer on stage, the tap
    // does nothing.
    btnAddClick(this.btn_fight, this, () => layerIsInStage(UIName.UI_Name_TianTi)?.goFight(entry));
    live(this, StairwayPlayerInfoRequest, this.showOpponent, () => ({ rank: this.rank }));
  }

  private showOpponent({ rank, playerInfo: player }: StairwayPlayerInfoResponse): void {
    // An answer without a player leaves the dialog as it stands.
    if (!player) return;
    showHead(this, player);
    onTap(this.img_headFrame, this, openPlayerCard, [player.playerCode]);
    this.lab_rank.text = `${rank}`;
    this.lab_name.text = player.nickname;
    this.fot_vip.value = `${player.vip}`;
    this.fot_power.value = `${player.power}`;
    showRewards(
      this.list_heroes,
      player.heros.map((hero) => ({ ...hero, type: RewardType.TYPE_HERO })),
    );
  }
}
