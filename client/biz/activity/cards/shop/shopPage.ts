/*
 * Builds the shop page of a card event from a layout, a request and a function that picks the
 * packs out of the answer. The page starts empty, and `showInfo` fills the list and the time left.
 */
import type { CommandMessage, RequestClass } from '../../../../../protocol/codec';
import { CanGet } from '../../../../../protocol/enums/activity';
import type { EventPack } from '../../../../../protocol/messages';
import { UIText } from '../../../../core/text/UIText';
import { type Answered, activityPage } from '../../activityPage';
import { chargeOf } from '../../parts/payment';
import { showPacks } from '../../parts/showPacks';
import { showTimeLeft } from '../../parts/showTimeLeft';
import { type CardEvent, FLIP_CARDS } from '../host/events';
import type { UI_libaoshangcheng } from './shops.page';

/**
 * Sorts a copy, because `sort` works in place and would reorder the answer itself.
 */
export const byId = (packs: readonly EventPack[]) => [...packs].sort((a, b) => a.id - b.id);

/** The packs of a card event. */
export function shopPage<Info extends Answered & { end: number }>(
  page: typeof UI_libaoshangcheng,
  event: CardEvent,
  request: RequestClass<CommandMessage, Info>,
  packsIn: (info: Info) => readonly EventPack[],
) {
  return class ShopPage extends activityPage(page, request) {
    constructor() {
      super();
      this.list_array.array = [];
      // The flip-card shop hides its time box until the answer brings an end time.
      this.box_time.visible = event !== FLIP_CARDS;
      showTimeLeft(this.lab_time, 0);
      this.start();
    }

    protected showInfo(info: Info): void {
      // What is left to buy never goes below zero: a limit of 3 with 4 bought shows 0. A pack
      // without a charge has no price to pay, so it appears sold out and without rewards.
      showPacks(this.list_array, packsIn(info), ({ goodsid, limitnum, buynum, canget, curs }) => {
        const isPriced = Boolean(chargeOf(goodsid));
        return {
          goodsid,
          limit: UIText.TEXT_ACT_MZTH_INFO3 + Math.max(0, limitnum - buynum),
          rewards: isPriced ? curs : [],
          soldOut: !isPriced || canget !== CanGet.OPEN,
        };
      });
      this.box_time.visible = true;
      showTimeLeft(this.lab_time, info.end);
    }
  };
}
