/*
 * Shows the goods of the shop request, and asks for them again after a purchase. From the map
 * layer it takes just the record, whose end time drives a countdown that closes the shop.
 */
import { WuchaoShopBuyRequest, WuchaoShopRequest } from '../../../../../../protocol/messages';
import { UIText } from '../../../../../core/text/UIText';
import { live } from '../../../../../net/live';
import { showCountdown } from '../../../../../ui/parts/controls/showCountdown';
import { INK } from '../../../../../ui/parts/Words';
import { gameview } from '../../../../../ui/view/gameview';
import { GoodsList } from '../../../../common/shop/GoodsList';
import type { QxwcMainLayer } from '../QxwcMainLayer';
import { UI_qxwc_shangcheng } from './raidShops.page';

/** The vault's shop. It closes with the run. */
@gameview('QxwcShopLayer')
export class QxwcShopLayer extends UI_qxwc_shangcheng {
  private readonly ask: () => void;
  private readonly shelves = new GoodsList(this, this.list_shop, {
    nameColor: INK,
    details: true,
    atOnce: 'card',
    // Put off by the arrow, because ask is assigned in the constructor after this field is built.
    bought: () => this.ask(),
  });

  constructor({ infoJson }: QxwcMainLayer) {
    super();
    // The %s stays in the text as the place for the remaining time.
    const text = `${UIText.TEXT_QXWC_JBSHOP_LAB_1}%s`;
    // Without a record there is no end time to count to, so the shop opens with no countdown.
    if (infoJson) showCountdown(this.lab_time, infoJson.endtime, { text, done: () => this.close() });
    this.ask = live(this, WuchaoShopRequest, ({ goods }) => this.shelves.show(goods));
  }

  BuyItem(id: number, count: number): void {
    this.shelves.buy(WuchaoShopBuyRequest, id, count);
  }
}
