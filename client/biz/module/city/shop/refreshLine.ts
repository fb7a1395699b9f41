/** The line below the shelves that tells of a shop's refreshes. */
import type { ShopRow } from '../../../../../content/tables/city/shops';
import { getTimeNow } from '../../../../core/general/clock';
import { UIText } from '../../../../core/text/UIText';
import { format } from '../../../../core/utils/string';
import { showCountdown } from '../../../../ui/parts/controls/showCountdown';
import type { ShopReply } from '../../../common/shop/shopReplies';
import { showPrice } from '../../../common/shop/showGoods';
import type { UI_shangpu } from './ShopLayer.page';

type Page = InstanceType<typeof UI_shangpu>;

/** A bound above this is as good as none, and is not shown. */
const MOST_SHOWN = 999;
const HALF_LINE = 13;

/** Shows what this shop has of the line. Its numbers come with the goods. */
export function layOutRefresh(page: Page, row: ShopRow | undefined): void {
  const isCounted = row !== undefined && row.refresh > 0 && row.renum <= MOST_SHOWN;
  const isTimed = row !== undefined && row.refreetime > 0;
  const shift = isCounted && isTimed ? HALF_LINE : 0;
  page.btn_flush.visible = row?.itemValue !== undefined;
  page.lab_free.visible = page.img_icon.visible = page.lab_num.visible = false;
  for (const label of [page.lab_info3, page.lab_time]) Object.assign(label, { visible: isTimed, y: -shift });
  for (const label of [page.lab_info4, page.lab_flushtime]) Object.assign(label, { visible: isCounted, y: shift });
  page.lab_flushtime.text = '';
  showCountdown(page.lab_time, 0);
}

/** `freed` is called when the next free refresh has come. */
export function showRefresh(page: Page, row: ShopRow, reply: ShopReply, freed: () => void): void {
  const { resetCost, resetFree = 0, resetFreeTime = 0, resetTimes = 0 } = reply;
  if (!resetCost) return;
  showPrice(page.img_icon, page.lab_num, { ...resetCost, dataId: row.itemValue?.id ?? -1 });
  page.lab_free.text = format(UIText.TEXT_SHOP_INFO6, resetFree, row.refreenum);
  page.lab_free.visible = resetFree > 0;
  page.img_icon.visible = page.lab_num.visible = resetFree <= 0;
  page.lab_flushtime.text = `${resetTimes}/${row.renum}`;
  // Without a countdown the other line has the place to itself.
  page.lab_info3.visible = page.lab_time.visible = resetFreeTime > 0;
  if (resetFreeTime <= 0) page.lab_info4.y = page.lab_flushtime.y = 0;
  else if (page.lab_info4.visible) page.lab_info4.y = page.lab_flushtime.y = HALF_LINE;
  showCountdown(page.lab_time, resetFreeTime && getTimeNow() + resetFreeTime, { done: freed });
}
