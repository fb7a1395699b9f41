/*
 * Fills the material packs page. Each answer is sorted by goods id, mapped to the shape that
 * showPacks draws, and its end time goes to the countdown. The list is emptied before the request
 * starts, so no rows show until the answer is in.
 */
import { DataDiscountPayInfoRequest, type DataDiscountPayInfoResponse } from '../../../../../protocol/messages';
import { CompareKey } from '../../../../core/general/heroes/ordering';
import { UIText } from '../../../../core/text/UIText';
import { format } from '../../../../core/utils/string';
import { time2Str2, time2Str2Ex } from '../../../../core/utils/time';
import { gameview } from '../../../../ui/view/gameview';
import { activityPage } from '../../activityPage';
import { showPacks } from '../../parts/showPacks';
import { showTimeLeft } from '../../parts/showTimeLeft';
import { UI_libao_cailiaotehui } from './ActionDataDiscountLayer.page';

const DAY_SECONDS = 86_400;

/**
 * The switch comes at exactly one day: 86400 seconds left are written by time2Str2Ex, 86399 by
 * time2Str2.
 */
const daysOrClock = (seconds: number) => (seconds >= DAY_SECONDS ? time2Str2Ex(seconds) : time2Str2(seconds));

/** Packs of what heroes are raised with. */
@gameview('ActionDataDiscountLayer', { subView: true })
export class ActionDataDiscountLayer extends activityPage(UI_libao_cailiaotehui, DataDiscountPayInfoRequest) {
  initView(): void {
    this.list_array.array = [];
    this.start();
  }

  protected showInfo({ end, aps }: DataDiscountPayInfoResponse): void {
    CompareKey(aps, 'goodsid', false);
    // The count left appears only in the limit text; at 0 the row still offers its button.
    showPacks(this.list_array, aps, ({ goodsid, packname, canbuynum, cur }) => ({
      goodsid,
      name: packname,
      limit: format(UIText.TEXT_ACT_DATA_DISCOUNT_INFO1, canbuynum),
      rewards: cur,
      // With none left the server refuses the order, and says why.
      soldOut: false,
    }));
    showTimeLeft(this.lab_time, end, { text: daysOrClock });
  }
}
