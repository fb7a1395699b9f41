import {
  PlainsArenaRankWorshipRequest,
  type PlainsArenaRankWorshipResponse,
  PlainsArenaTopRequest,
  type PlainsArenaTopResponse,
  type PlainsStatue,
} from '../../../../../protocol/messages';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { UIText } from '../../../../core/text/UIText';
import type { Button } from '../../../../engine/controls/button';
import type { Node } from '../../../../engine/nodes/node';
import type { Picture } from '../../../../engine/nodes/picture';
import type { Label } from '../../../../engine/text/label';
import { live } from '../../../../net/live';
import { operation } from '../../../../net/operation';
import { showRewards } from '../../../../ui/parts/goods/showRewards';
import { nameWithServer } from '../../../../ui/parts/players/serverNames';
import { showPedestal } from '../../../../ui/parts/players/showPedestal';
import { bandOfRank } from '../../../../ui/parts/players/showRanks';
import { showRewardLayer } from '../../../../ui/reward/RewardLayer';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../../ui/tables/UIConst';
import { UIName } from '../../../../ui/tables/UIName';
import { gameview } from '../../../../ui/view/gameview';
import { ViewMgr } from '../../../../ui/view/ViewMgr';
import { badgeOf, bandsOf, placeText, powerText } from '../tiers';
import { UI_zyltrongyao } from './ZyltHonorLayer.page';

/** A statue without a place takes the first entry of its tier. */
const STATUES: readonly (readonly [number: 1 | 2 | 3 | 4 | 5, level: number, rank?: number])[] = [
  [1, 5, 1],
  [2, 5, 2],
  [3, 5, 3],
  [4, 4],
  [5, 3],
];

/** The hall of honour: the first of the three highest tiers, to be worshipped. */
@gameview('ZyltHonorLayer')
export class ZyltHonorLayer extends UI_zyltrongyao {
  private readonly ask: () => void;

  constructor([level, rank]: readonly [level: number, rank: number]) {
    super();
    const band = bandOfRank(bandsOf(level), rank);
    showRewards(this.list_reward, band?.itemValue ?? []);
    this.lab_none.visible = !band;
    btnAddClick(this.btn_preview, this, () =>
      ViewMgr.createUIByName(UIName.UI_Name_ZYLT_Rank, UI_SHOW_TYPE.TYPE_POPUP, UI_ZORDER.ZORDER_4th_UI, [
        0,
        { level, rank },
      ]),
    );
    this.showStatues({ rank: [] });
    this.ask = live(this, PlainsArenaTopRequest, this.showStatues);
  }

  private showStatues({ rank: entries }: Pick<PlainsArenaTopResponse, 'rank'>): void {
    for (const [number, level, rank] of STATUES) {
      const statue = this[`box_statue${number}`];
      statue.find<Picture>('img_tier')!.skin = badgeOf(level);
      this.showStatue(
        statue,
        entries.find((one) => one.level === level && one.rank === (rank ?? one.rank)),
      );
    }
  }

  private showStatue(statue: Node, entry: PlainsStatue | undefined): void {
    const button = statue.find<Button>('btn_like')!;
    button.visible = Boolean(entry?.playerInfo);
    if (!entry?.playerInfo) {
      showPedestal(statue, null, { note: '???' });
      return;
    }
    const { level, rank, fans, liked, playerInfo: player } = entry;
    const note = `${UIText.TEXT_BUZHEN_INFO2} ${powerText(player.power)}`;
    showPedestal(statue, player, { name: nameWithServer(player), above: placeText(rank), note });
    button.find<Label>('lab_fans')!.text = `${fans}`;
    btnAddClick(button, this, () => operation(PlainsArenaRankWorshipRequest)({ level, rank }, this, this.onWorshipped));
    button.disabled = liked;
  }

  private onWorshipped({ rewards }: PlainsArenaRankWorshipResponse): void {
    showRewardLayer(rewards);
    this.ask();
  }
}
