/*
 * Shows the day's special offers, sold singly or all at once, as a hub page or as a window. The
 * guise is settled once in the constructor; after that each answer goes through showInfo to
 * showOffers, which parts the all-at-once offer from the single ones, and the list draws the
 * singles with renderCard.
 */
import { ALL_DAILY_SPECIALS, CanGet } from '../../../../../protocol/enums/activity';
import {
  ActDailySpecialInfoRequest,
  type ActDailySpecialInfoResponse,
  type DailySpecial,
} from '../../../../../protocol/messages';
import { CompareKey } from '../../../../core/general/heroes/ordering';
import { UIHelper } from '../../../../ui/helper/UIHelper';
import { showRewards } from '../../../../ui/parts/goods/showRewards';
import { UI_SHOW_TYPE } from '../../../../ui/tables/UIConst';
import { gameview } from '../../../../ui/view/gameview';
import type { ViewClass } from '../../../../ui/view/ViewOptions';
import { activityPage } from '../../activityPage';
import { chargeOf } from '../../parts/payment';
import { realRewards, showBuy } from '../../parts/showPacks';
import { UI_jinritehui } from './ActJRTHLayer.page';

type Card = ActJRTHLayer['list_array']['cells'][number] & { dataSource: DailySpecial };

const CARD_FACES = 3;

/** The day's specials: a page of the hub, and one of the windows that greet the player. */
@gameview('ActJRTHLayer', { anyShowType: true })
export class ActJRTHLayer extends activityPage(UI_jinritehui, ActDailySpecialInfoRequest) {
  constructor() {
    super();
    // The show type is read from the class while the object is being built, so it must be set
    // there beforehand; a later change has no effect on this view.
    const isPage = (this.constructor as ViewClass).__showType === UI_SHOW_TYPE.TYPE_NONE;
    this.box_page.visible = isPage;
    this.box_window.visible = this.btn_close.visible = !isPage;
    this.list_array.onRender(this, this.renderCard);
    // Draws the empty state before the request starts, with buy-all passed as sold out.
    this.showOffers([]);
    this.start();
  }

  override onClosed(): void {
    UIHelper.showAutoLayer();
  }

  protected showInfo({ dss }: ActDailySpecialInfoResponse): void {
    this.showOffers(dss);
  }

  private showOffers(offers: readonly DailySpecial[]): void {
    const all = offers.find(({ goodsid }) => goodsid === ALL_DAILY_SPECIALS);
    // A missing offer counts as not for sale: undefined differs from OPEN just as TAKEN does.
    showBuy(this.btn_buyall, ALL_DAILY_SPECIALS, all?.canget !== CanGet.OPEN);
    const singles = offers.filter((offer) => offer !== all);
    // filter has made a new array, so sorting it leaves the answer's own list as it came.
    CompareKey(singles, 'id', false);
    this.list_array.array = singles;
  }

  private renderCard(card: Card, index: number): void {
    const { goodsid, canget, curs } = card.dataSource;
    // The faces repeat by threes: index 2 gives card3, index 3 gives card1 again.
    card.img_card.skin = `libao/card${(index % CARD_FACES) + 1}.png`;
    card.lab_info.text = chargeOf(goodsid)?.name ?? '';
    showRewards(card.list_reward, realRewards(curs));
    showBuy(card.btn_buy, goodsid);
    // Set after showBuy, so this line has the last word on visibility. An offer neither OPEN nor
    // TAKEN shows neither button nor stamp.
    card.btn_buy.visible = canget === CanGet.OPEN;
    card.img_receive.visible = canget === CanGet.TAKEN;
  }
}
