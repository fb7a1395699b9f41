/*
 * Shows the ladder's first three on pedestals and lets the player like them. A live request brings
 * the entries, which are kept sorted by rank, and showKings draws them by their position in that
 * array. A like goes out with the king's rank; its reply updates the kept entry, and all three
 * places are drawn again from the array.
 */
import { RewardType } from '../../../../../protocol/enums/reward';
import {
  type RankEntry,
  StairwayRankWorshipRequest,
  type StairwayRankWorshipResponse,
  StairwayTopRequest,
} from '../../../../../protocol/messages';
import { GameEvent } from '../../../../core/events/GameEvent';
import { SystemEvents } from '../../../../core/events/SystemEvents';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { UIText } from '../../../../core/text/UIText';
import { format } from '../../../../core/utils/string';
import type { Button } from '../../../../engine/controls/button';
import type { Label } from '../../../../engine/text/label';
import { live } from '../../../../net/live';
import { operation } from '../../../../net/operation';
import { serverName } from '../../../../ui/parts/players/serverNames';
import { showPedestal } from '../../../../ui/parts/players/showPedestal';
import { showRewardLayer } from '../../../../ui/reward/RewardLayer';
import { gameview } from '../../../../ui/view/gameview';
import { UI_tianti_wangzhe } from './TianTiTopLayer.page';

/**
 * Positions in the sorted array and the numbers in the node names, not ranks.
 */
const PLACES = [0, 1, 2];

/** The ladder's first three, who can each be liked once a day. */
@gameview('TianTiTopLayer')
export class TianTiTopLayer extends UI_tianti_wangzhe {
  private kings: RankEntry[] = [];

  constructor() {
    super();
    // No reply has set the kings yet, so this draws three empty places with their like buttons
    // hidden.
    this.showKings();
    live(this, StairwayTopRequest, ({ show }) => {
      // The array is a sorted copy, but its entries are still those of the reply, and onLiked
      // changes them in place.
      this.kings = show.toSorted((a, b) => a.rank - b.rank);
      this.showKings();
    });
  }

  private showKings(): void {
    for (const index of PLACES) {
      const king = this.kings[index];
      const player = king?.playerInfo;
      const place = this.box_kings.find(`king_${index}`)!;
      showPedestal(place, player, { note: player ? `[${serverName(player.serverId)}]` : '' });
      place.find('img_sign')!.visible = Boolean(king);
      const button = this.box_kings.find<Button>(`btn_like${index}`)!;
      button.visible = Boolean(king);
      // A place without a king counts as liked, so its button is disabled as well as hidden.
      button.disabled = king?.liked ?? true;
      if (!king) continue;
      button.find<Label>('lab_fans')!.text = `${king.fans}`;
      btnAddClick(button, this, this.like, [king.rank]);
    }
  }

  private like(rank: number): void {
    operation(StairwayRankWorshipRequest)({ rank }, this, this.onLiked);
  }

  private onLiked({ rank, fans, rewards }: StairwayRankWorshipResponse): void {
    const king = this.kings.find((one) => one.rank === rank);
    // The list may have been replaced while the like was under way, so the king is looked up by
    // rank and may be gone. The rewards are shown in either case.
    if (king) Object.assign(king, { fans, liked: true });
    const points = rewards.find(({ type }) => type === RewardType.TYPE_天梯积分);
    showRewardLayer(rewards);
    this.showKings();
    if (points) SystemEvents.event(GameEvent.SHOW_TIP_LAYER, format(UIText.TEXT_TIANTI_TIP_1, points.number));
  }
}
