/*
 * Builds the base class of a page that lists packs for sale and counts down to their end. The
 * caller chooses layout and request; the reply's `aps` fill the rows and its `end` drives the
 * countdown.
 */
import type { CommandMessage, RequestClass } from '../../../../../protocol/codec';
import type { PayPack } from '../../../../../protocol/messages';
import { CompareKey } from '../../../../core/general/heroes/ordering';
import { UIText } from '../../../../core/text/UIText';
import { type Answered, activityPage } from '../../activityPage';
import { showPacks } from '../../parts/showPacks';
import { showTimeLeft } from '../../parts/showTimeLeft';
import type { UI_fuli_meizhoulibao } from './specials.page';

type Specials = Answered & { end: number; aps: PayPack[] };

/** Packs with an allowance for a week, or for a month. */
export function specialsPage(page: typeof UI_fuli_meizhoulibao, request: RequestClass<CommandMessage, Specials>) {
  return class SpecialsPage extends activityPage(page, request) {
    constructor() {
      super();
      this.list_array.array = [];
      this.start();
    }

    protected showInfo({ end, aps }: Specials): void {
      CompareKey(aps, 'goodsid', false);
      // With `canbuynum` 3 the limit line ends in 3 and the button buys; at 0 the button is
      // disabled but stays visible, as no `stamped` is passed.
      showPacks(this.list_array, aps, ({ goodsid, canbuynum, cur }) => ({
        goodsid,
        limit: UIText.TEXT_ACT_MZTH_INFO3 + canbuynum,
        rewards: cur,
        soldOut: canbuynum <= 0,
      }));
      showTimeLeft(this.lab_time, end);
    }
  };
}
