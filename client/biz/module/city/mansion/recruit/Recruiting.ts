/*
 * Runs the recruiting page on a view that is handed in. A tap on a card stores the choice in
 * `CampCards` and redraws the button; the button then sends the request for the chosen card, and
 * the reply opens the rewards. The constructor does not call `draw` itself, so the owner has to do
 * it for the button's first state.
 */
import type { OfficeSummonResponse } from '../../../../../../protocol/messages';
import { iconOf } from '../../../../../core/general/holdings';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { UIText } from '../../../../../core/text/UIText';
import type { All } from '../../../../../engine/pages/page';
import type { Label } from '../../../../../engine/text/label';
import { showRewardLayer } from '../../../../../ui/reward/RewardLayer';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../../../ui/tables/UIConst';
import { UIName } from '../../../../../ui/tables/UIName';
import { ViewMgr } from '../../../../../ui/view/ViewMgr';
import { CampCards } from '../CampCards';
import { OfficeMgr } from '../OfficeMgr';
import { recruitPrice } from '../prices';
import type { recruitPage } from './recruitPage';

/** What the request calls each card. */
const TYPES = [2, 3, 4, -1, 5];
/** The label makes way for the token. */
const BESIDE_ICON = 24;

/**
 * Taken from the page's builder, so the fields used here follow the names given there.
 */
type View = All<[ReturnType<typeof recruitPage>]>;

/** The first page of the mansion: a token buys one draw from the chosen camp. */
export class Recruiting {
  private readonly view: View;
  private readonly cards: CampCards;

  constructor(view: View) {
    this.view = view;
    this.cards = new CampCards(view.box_cards, this, this.choose);
    view.lab_tip.text = UIText.TEXT_ZHUGONGFU_INFO1;
    view.img_recruitCost.skin = iconOf(recruitPrice());
    btnAddClick(view.btn_recruit, this, this.recruit);
    for (const [position, card] of this.cards.cards.entries())
      btnAddClick(card.find('btn_preview'), this, this.openPreview, [position]);
  }

  /**
   * Without a choice the token is hidden and the label is centred. With one, the label shows the
   * count and moves right by 24, half the token's width of 48.
   */
  draw(): void {
    const { btn_recruit, img_recruitCost } = this.view;
    const isChosen = this.cards.chosen !== undefined;
    const label = btn_recruit.find<Label>('lab_text')!;
    img_recruitCost.visible = isChosen;
    label.text = isChosen ? `${recruitPrice().count} ${UIText.TEXT_ZHUGONGFU_INFO2}` : UIText.TEXT_ZHUGONGFU_INFO7;
    label.centerX = isChosen ? BESIDE_ICON : 0;
  }

  private choose(position: number): void {
    this.cards.chosen = position;
    this.draw();
  }

  private openPreview(position: number): void {
    // The position goes inside an array, because the popup's constructor unpacks its argument.
    ViewMgr.createUIByName(UIName.UI_Name_BaiJiangYuLan, UI_SHOW_TYPE.TYPE_POPUP, UI_ZORDER.ZORDER_2nd_UI, [position]);
  }

  /**
   * The position is translated through `TYPES`: position 0 is sent as 2, and position 4 as 5. The
   * price is not compared with the player's tokens here.
   */
  private recruit(): void {
    const { chosen } = this.cards;
    if (chosen === undefined) ServiceHub.ui.floatTips(UIText.TEXT_ZHUGONGFU_TIP4);
    else OfficeMgr.getOfficeSummon({ type: TYPES[chosen]! }, this.view, this.onRecruited);
  }
  /**
   * An arrow function that needs no `this`, so it works although the view is passed as the caller.
   */
  private readonly onRecruited = ({ rewards }: OfficeSummonResponse): void => showRewardLayer(rewards);
}
