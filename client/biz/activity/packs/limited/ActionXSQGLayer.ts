/*
 * Fills the flash sale page. Each answer is put in order by CompareActShow, mapped to rows by
 * showPacks, and its end time drives the countdown.
 */
import { ActFlashSaleInfoRequest, type ActFlashSaleInfoResponse } from '../../../../../protocol/messages';
import { CompareActShow } from '../../../../core/general/heroes/ordering';
import { UIText } from '../../../../core/text/UIText';
import { format } from '../../../../core/utils/string';
import { gameview } from '../../../../ui/view/gameview';
import { activityPage } from '../../activityPage';
import { showPacks } from '../../parts/showPacks';
import { showTimeLeft } from '../../parts/showTimeLeft';
import { UI_xianshiqianggou } from './ActionXSQGLayer.page';

/** The flash sale. While it runs, the ways to the recharge lead here first. */
@gameview('ActionXSQGLayer', { subView: true })
export class ActionXSQGLayer extends activityPage(UI_xianshiqianggou, ActFlashSaleInfoRequest) {
  constructor() {
    super();
    this.list_array.array = [];
    this.start();
  }

  protected showInfo({ end, fss }: ActFlashSaleInfoResponse): void {
    CompareActShow(fss);
    // Locked units use up the limit as bought ones do, but the text counts only the bought ones.
    // With a limit of 1, none bought and one locked, the row reads 0/1 and is sold out all the
    // same.
    showPacks(this.list_array, fss, ({ goodsid, pakename, buylimitnum, buynum, locknum, curs }) => ({
      goodsid,
      name: pakename,
      limit: `${format(UIText.TEXT_ACT_XSQG_INFO1, buylimitnum)}（${buynum}/${buylimitnum}）`,
      rewards: curs,
      soldOut: buynum + locknum >= buylimitnum,
      stamped: true,
    }));
    showTimeLeft(this.lab_time, end);
  }
}
