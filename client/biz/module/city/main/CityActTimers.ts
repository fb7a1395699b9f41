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

const secondsLeft = (offers: readonly Offer[]) => {
  const latest = Math.max(0, ...offers.map(({ endtime }) => endtime));
  return Math.max(0, Math.floor((latest - getTimeNow()) / 1000));
};

function hideWhenOver(seconds: number, button: 'btn_yclb' | 'btn_djlb' | 'btn_gyxs', city?: TimedCity): void {
  if (!city || seconds > 0) return;
  city[button].visible = false;
  city.placeTopButtons();
}

/** How many seconds are left of the offers that have buttons in the city, as the server last told. */
export const CityActTimers = {
  YCLBTime: 0,
  DJLBTime: 0,
  GYXSTime: 0,
  onLineTime: 0,

  FlushYCLB(offers: readonly Offer[], city?: TimedCity): void {
    CityActTimers.YCLBTime = secondsLeft(offers);
    hideWhenOver(CityActTimers.YCLBTime, 'btn_yclb', city);
  },
  FlushDJLB(offers: readonly Offer[], city?: TimedCity): void {
    CityActTimers.DJLBTime = secondsLeft(offers);
    hideWhenOver(CityActTimers.DJLBTime, 'btn_djlb', city);
  },
  FlushGYXS(offers: readonly Offer[], city?: TimedCity): void {
    CityActTimers.GYXSTime = secondsLeft(offers);
    hideWhenOver(CityActTimers.GYXSTime, 'btn_gyxs', city);
  },
  /** The time until the next reward for sharing can be drawn. */
  FlushZXFX({ nextdrawtime }: Pick<WeiXinOnlineInfoResponse, 'nextdrawtime'>, city?: TimedCity): void {
    CityActTimers.onLineTime = Math.floor(nextdrawtime / 1000);
    city?.ShowShareTime();
    city?.updateRedPoint();
  },
};
