/** The activities that are a list of packs and little else. */
import {
  dailyGift,
  dailyPacks,
  flashSale,
  limitedPacks,
  materialPacks,
  monthlySpecials,
  weeklySpecials,
} from '../../../../content/tables/activity/packs/packs';
import { ActType } from '../../../../protocol/enums/activity';
import { RedPointId } from '../../../../protocol/enums/redPointId';
import { RewardType } from '../../../../protocol/enums/reward';
import {
  ActFlashSaleInfoRequest,
  ActLimitGiftPackageRequest,
  DataDiscountPayInfoRequest,
  DayPayInfoRequest,
  GetDayGiftRequest,
  MonthPayInfoRequest,
  WeekPayInfoRequest,
} from '../../../../protocol/messages';
import { activity } from '../../../rules/activity/activity';
import { ladder } from '../../../rules/activity/ladder';
import { packs } from '../../../rules/activity/packs';

// These three differ only in type, request and rows, and answer in the same form. The const
// assertion keeps each entry a tuple, so that the request and the rows hold their own types.
for (const [type, request, rows] of [
  [ActType.TYPE_每周特惠, WeekPayInfoRequest, weeklySpecials],
  [ActType.TYPE_每月特惠, MonthPayInfoRequest, monthlySpecials],
  [ActType.TYPE_材料特惠, DataDiscountPayInfoRequest, materialPacks],
] as const) {
  const sale = activity(type);
  const { list } = packs(sale, rows);
  sale.answer(request, ({ player, run }) => ({ end: run.end, aps: list(player) }));
}

const flash = activity(ActType.TYPE_限时抢购);
const flashPacks = packs(flash, flashSale);
// The client reads the name and the limit under other names here, so both are added to the fields
// of the list.
flash.answer(ActFlashSaleInfoRequest, ({ player, run }) => ({
  end: run.end,
  fss: flashPacks.list(player).map((pack) => ({ ...pack, pakename: pack.packname, buylimitnum: pack.limit })),
}));

const limited = activity(ActType.TYPE_限时礼包);
const limitedOnSale = packs(limited, limitedPacks);
limited.answer(ActLimitGiftPackageRequest, ({ player }) => ({ lgpinfos: limitedOnSale.list(player) }));

/**
 * The free gift has no table of its own, so this single row stands in for one. Its request carries
 * no id, and the claim uses this one.
 */
const GIFT = { id: 1 };
const everyDay = activity(ActType.TYPE_每日礼包);
const dayPacks = packs(everyDay, dailyPacks);
const freeGift = ladder(everyDay, {
  rows: [GIFT],
  // There is nothing to fulfil, so the only thing that can close the gift is having taken it.
  reached: () => true,
  goods: () => dailyGift,
  unclaimed: 'lapse',
});

everyDay.redPoint(RedPointId.活动_每日礼包赠送奖励, freeGift.hasOpen);
everyDay.answer(GetDayGiftRequest, ({ player }) => ({ display: freeGift.claim(player, GIFT.id) }));
// Tells whether the free gift is still to be had, and lists the packs. Each reward in a pack is
// marked 1 if it is diamonds and 0 if not, as a number and not a boolean.
everyDay.answer(DayPayInfoRequest, ({ player }) => ({
  daygift: freeGift.hasOpen(player),
  aps: dayPacks.list(player).map((pack) => ({
    ...pack,
    payreward: pack.curs.map((cur) => ({ cur, shaungbei: Number(cur.type === RewardType.TYPE_DIAMOND) })),
  })),
}));
