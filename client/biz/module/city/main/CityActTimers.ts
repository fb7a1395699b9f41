import type { WeiXinOnlineInfoResponse } from '../../../../../protocol/messages';
import { getTimeNow } from '../../../../core/general/clock';
import type { Node } from '../../../../engine/nodes/node';

export interface Offer {
  /** Milliseconds of the server's clock. */
  endtime: number;
}

/** A city that shows how long the offers last. */
interface TimedCity {
  btn_yclb: Node;
  btn_djlb: Node;
  btn_gyxs: Node;
  /** Closes the gap that a hidden button leaves. */
  placeTopButtons(): void;
  ShowShareTime(): void;
  updateRedPoint(): void;
}

/** By the server's clock, which runs on while the game stands still. */
const ends = { yclb: 0, djlb: 0, gyxs: 0, share: 0 };

const secondsTo = (end: number) => Math.max(0, Math.floor((end - getTimeNow()) / 1000));
const lastEnd = (offers: readonly Offer[]) => Math.max(0, ...offers.map(({ endtime }) => endtime));

function hideWhenOver(seconds: number, button: 'btn_yclb' | 'btn_djlb' | 'btn_gyxs', city?: TimedCity): void {
  if (!city || seconds > 0) return;
  city[button].visible = false;
  city.placeTopButtons();
}

/** How many seconds are left of the offers that have buttons in the city, as the server last told. */
export const CityActTimers = {
  get YCLBTime(): number {
    return secondsTo(ends.yclb);
  },
  get DJLBTime(): number {
    return secondsTo(ends.djlb);
  },
  get GYXSTime(): number {
    return secondsTo(ends.gyxs);
  },
  get onLineTime(): number {
    return secondsTo(ends.share);
  },
  /** Another player comes. */
  forget(): void {
    ends.yclb = ends.djlb = ends.gyxs = ends.share = 0;
  },

  FlushYCLB(offers: readonly Offer[], city?: TimedCity): void {
    ends.yclb = lastEnd(offers);
    hideWhenOver(CityActTimers.YCLBTime, 'btn_yclb', city);
  },
  FlushDJLB(offers: readonly Offer[], city?: TimedCity): void {
    ends.djlb = lastEnd(offers);
    hideWhenOver(CityActTimers.DJLBTime, 'btn_djlb', city);
  },
  FlushGYXS(offers: readonly Offer[], city?: TimedCity): void {
    ends.gyxs = lastEnd(offers);
    hideWhenOver(CityActTimers.GYXSTime, 'btn_gyxs', city);
  },
  /** The time until the next reward for sharing can be drawn. */
  FlushZXFX({ nextdrawtime }: Pick<WeiXinOnlineInfoResponse, 'nextdrawtime'>, city?: TimedCity): void {
    ends.share = getTimeNow() + nextdrawtime;
    city?.ShowShareTime();
    city?.updateRedPoint();
  },
};
