/*
 * Fills the daily packs page: packs to buy, a free gift and a way to the shop. showInfo sorts the
 * packs for the list, which draws them through renderPack, and sets the gift button from the same
 * answer. The dot on that button follows the red point state instead, so showBadge runs both on
 * the red tip event and after each answer.
 */
import { FuncModule } from '../../../../../protocol/enums/funcModule';
import { RedPointId } from '../../../../../protocol/enums/redPointId';
import { ShopType } from '../../../../../protocol/enums/shop';
import {
  type DayPack,
  type DayPackReward,
  DayPayInfoRequest,
  type DayPayInfoResponse,
} from '../../../../../protocol/messages';
import { DataEvents } from '../../../../core/events/DataEvents';
import { GameEvent } from '../../../../core/events/GameEvent';
import { checkFunctionIsOpen } from '../../../../core/general/functions';
import { CompareKey } from '../../../../core/general/heroes/ordering';
import { getShopInfo } from '../../../../core/general/lookUps';
import { getIsRed } from '../../../../core/general/redPoints';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { showItem } from '../../../../ui/parts/goods/showRewards';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../../ui/tables/UIConst';
import { UIName } from '../../../../ui/tables/UIName';
import { gameview } from '../../../../ui/view/gameview';
import { ActionMgr } from '../../ActionMgr';
import { activityPage } from '../../activityPage';
import { showBuy } from '../../parts/showPacks';
import { UI_meirilibao } from './ActMRLBLayer.page';

type Row = ActMRLBLayer['list_mrlb_mrlblist']['cells'][number] & { dataSource: DayPack };

const GIFT_PICTURES = 4;

/** Packs that are there anew each day, and a gift that costs nothing. */
@gameview('ActMRLBLayer', { subView: true, rootThrough: true })
export class ActMRLBLayer extends activityPage(UI_meirilibao, DayPayInfoRequest) {
  constructor() {
    super();
    btnAddClick(this.btn_mrlb_free, this, () => ActionMgr.getDayGift(this, this.claimed));
    btnAddClick(this.btn_mrlb_jxsd, this, openShop);
    this.list_mrlb_mrlblist.onRender(this, renderPack).array = [];
  }

  initView(): void {
    // Listening begins before the request starts, so a red tip raised while it is under way is not
    // missed.
    DataEvents.on(GameEvent.Event_RED_TIP, this, this.showBadge);
    this.start();
  }

  protected showInfo({ aps, daygift }: DayPayInfoResponse): void {
    CompareKey(aps, 'goodsid', false);
    this.list_mrlb_mrlblist.array = aps;
    // A falsy daygift means that there is nothing to take now, which also holds once the gift has
    // been claimed.
    this.btn_mrlb_free.disabled = !daygift;
    this.showBadge();
  }

  private showBadge(): void {
    // The lookup relies on the page giving this button a red dot; without an img_red inside it,
    // this line would throw.
    this.btn_mrlb_free.find('img_red')!.visible = getIsRed(RedPointId.活动_每日礼包赠送奖励);
  }
}

function renderPack(row: Row, index: number): void {
  const { goodsid, packname, desc, canbuynum, payreward } = row.dataSource;
  // The pictures repeat by fours: index 3 gives gift4, index 4 gives gift1 again.
  row.img_gift.skin = `libao/gift${(index % GIFT_PICTURES) + 1}.png`;
  row.lab_name.text = packname;
  // The text '-1' marks a pack without a description and must not reach the player.
  row.html_info.innerHTML = desc === '-1' ? '' : desc;
  // canbuynum is what is still left to buy, so 0 counts as sold out.
  showBuy(row.btn_buy, goodsid, canbuynum < 1, row.img_buy);
  row.list_reward.onRender(row, (cell) => {
    const { cur, shaungbei }: DayPackReward = cell.dataSource;
    // The filter on the array drops entries with no goods or with a type of 0, and that is what
    // makes the `!` hold.
    showItem(cell, cur!);
    cell.img_double.visible = shaungbei === 1;
  }).array = payreward.filter(({ cur }) => cur && cur.type > 0);
}

function openShop(): void {
  // While the shop is not open to the player, the tap ends here and no view is opened.
  if (!checkFunctionIsOpen(FuncModule.TYPE_商铺, true)) return;
  const { type, index, index2 } = getShopInfo(ShopType.CHIP);
  // args is the list of arguments, and the three shop indexes travel as a single one of them,
  // hence the double brackets.
  ServiceHub.ui.showView({
    name: UIName.UI_Name_Shop,
    args: [[type, index, index2]],
    showType: UI_SHOW_TYPE.TYPE_SHOW_TRUE,
    zorder: UI_ZORDER.ZORDER_1st_UI,
  });
}
