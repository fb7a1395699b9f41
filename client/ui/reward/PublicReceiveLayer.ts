/*
 * Builds a board of rewards whose large button acts according to the kind of offer. The opener
 * passes the offer through the view manager to the constructor, which sets the texts, turns the
 * data into a list of rewards, wires the button and then enables or disables it. Only the score
 * summon sends a request, and it leaves the board open; for other kinds the button just closes the
 * board.
 */
import { RewardType } from '../../../protocol/enums/reward';
import { GachaHeroRequest } from '../../../protocol/messages';
import { globalParameter } from '../../core/cfg/globalParameter';
import { PublicReceiveType } from '../../core/enums/popups';
import { btnAddClickWithName } from '../../core/general/widgets/buttons';
import type { RewardLike } from '../../core/hub/services';
import { UIText } from '../../core/text/UIText';
import { format } from '../../core/utils/string';
import { SendMessage } from '../../net/SendMessage';
import { UI_SHOW_TYPE, UI_ZORDER } from '../tables/UIConst';
import { UIName } from '../tables/UIName';
import { gameview } from '../view/gameview';
import { ViewMgr } from '../view/ViewMgr';
import { UI_jianglixiaoban } from './PublicReceiveLayer.page';
import { showBoardRewards, showBoardTexts } from './rewardBoard';

type Offer = readonly [
  kind: PublicReceiveType,
  data: RewardLike | readonly RewardLike[] | { itemValue: readonly RewardLike[] },
  canReceive: boolean | number,
];

/** The summon that points pay for. */
const SCORE_SUMMON = 4;

/** Shows what a chest or a stage gives, and the button to take it. */
@gameview('PublicReceiveLayer')
export class PublicReceiveLayer extends UI_jianglixiaoban {
  constructor([kind, data, canReceive]: Offer) {
    super();
    this.showTexts(kind);
    showBoardRewards(this, rewardsOf(kind, data));
    this.wireButton(kind);
    // A number of 0 disables the button just as false does.
    this.btn_receive.disabled = !canReceive;
  }

  private showTexts(kind: PublicReceiveType): void {
    const text = UIText.TEXT_PUBLIC_RECEIVE_INFO[kind]!;
    const tip = UIText.TEXT_PUBLIC_RECEIVE_TIP[kind]!;
    const vip = globalParameter('scoreSummonVipLevel');
    showBoardTexts(this, text, format(tip, vip));
  }

  /** The summon's own view handles the reply. */
  private wireButton(kind: PublicReceiveType): void {
    const summons = kind === PublicReceiveType.SCORE_SUMMON;
    const summon = () => SendMessage(GachaHeroRequest.of({ type: SCORE_SUMMON, times: 1 }));
    const { TEXT_PUBLIC_RECEIVE_INFO1, TEXT_PUBLIC_RECEIVE_INFO2 } = UIText;
    const isClaim = summons || kind === PublicReceiveType.SOUL_JADE;
    const label = isClaim ? TEXT_PUBLIC_RECEIVE_INFO1 : TEXT_PUBLIC_RECEIVE_INFO2;
    btnAddClickWithName(this.btn_receive, this, summons ? summon : () => this.close(), label);
  }
}

/**
 * Brings three shapes of data to one list. The `itemValue` of an object and a plain array are
 * taken as they are, while a bare reward gives just its id: its type follows from the kind, soul
 * jade or else shard, and its number is 1, whatever it says itself.
 */
function rewardsOf(kind: PublicReceiveType, data: Offer[1]): readonly RewardLike[] {
  if ('itemValue' in data) return data.itemValue;
  if (Array.isArray(data)) return data;
  const type = kind === PublicReceiveType.SOUL_JADE ? RewardType.TYPE_魂玉 : RewardType.TYPE_碎片;
  return [{ type, id: (data as RewardLike).id, num: 1 }] as readonly RewardLike[];
}

export function showPublicReceiveLayer(offer: Offer | null | undefined): void {
  if (!offer) return;
  const { TYPE_POPUP } = UI_SHOW_TYPE;
  ViewMgr.createUIByName(UIName.UI_Name_PublicReceive, TYPE_POPUP, UI_ZORDER.ZORDER_5th_UI, offer);
}
