import { CfgUtil } from '../../../core/cfg/CfgUtil';
import { PayEvent } from '../../../core/events/GameEvent';
import { SystemEvents } from '../../../core/events/SystemEvents';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { Res } from '../../../core/res/Res';

export const chargeOf = (goodsid: number) => CfgUtil.getJsonDataById(Res.Json.JSON_Charge, 'id', goodsid);

/** Whole yuan; the server counts in fen. */
export const yuan = (fen: number) => Math.floor(fen / 100);

export function buy(goodsid: number): void {
  const charge = chargeOf(goodsid);
  if (charge) ServiceHub.sdk.pay(charge);
}

/** Tells a view of every payment that succeeds, however late. Of those that fail the player hears by the order itself. */
export function onPaid<T extends object>(view: T, func: (this: T) => void): void {
  SystemEvents.on(PayEvent.PAY_RESULT, view, ({ result }: { result: number }) => result === 0 && func.call(view));
}
