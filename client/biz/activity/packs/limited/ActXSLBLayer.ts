/*
 * Fills the limited packs dialog. The list is emptied and the request started on construction;
 * each answer is then sorted by id and drawn by showPacks, whose callback also receives the row
 * and so can write the former price.
 */
import { ActLimitGiftPackageRequest, type ActLimitGiftPackageResponse } from '../../../../../protocol/messages';
import { CompareKey } from '../../../../core/general/heroes/ordering';
import { UIText } from '../../../../core/text/UIText';
import { gameview } from '../../../../ui/view/gameview';
import { activityPage } from '../../activityPage';
import { chargeOf } from '../../parts/payment';
import { showPacks } from '../../parts/showPacks';
import { UI_xianshilibao } from './ActXSLBLayer.page';

/** Packs of a few days, each beside the price that it had before. */
@gameview('ActXSLBLayer')
export class ActXSLBLayer extends activityPage(UI_xianshilibao, ActLimitGiftPackageRequest) {
  constructor() {
    super();
    this.list_array.array = [];
    this.start();
  }

  protected showInfo({ lgpinfos }: ActLimitGiftPackageResponse): void {
    CompareKey(lgpinfos, 'id', false);
    showPacks(this.list_array, lgpinfos, ({ goodsid, buynum, limit, curs }, row) => {
      const charge = chargeOf(goodsid);
      // Emptied when no charge is found, so that the row does not keep an earlier price.
      row.lab_base.text = charge ? charge.original + UIText.TEXT_ACT_MZTH_INFO4 : '';
      // With a limit of 2, one purchase reads 1/2 and leaves the pack on sale; the second makes it
      // sold out.
      return {
        goodsid,
        limit: `${UIText.TEXT_ACT_XSLB_INFO1}${buynum}/${limit}`,
        rewards: curs,
        soldOut: buynum >= limit,
      };
    });
  }
}
