/*
 * Finds the charge row of goods by their id and hands it to the payment SDK.
 */
import { CfgUtil } from '../../../core/cfg/CfgUtil';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { Res } from '../../../core/res/Res';

export const chargeOf = (goodsid: number) => CfgUtil.getJsonDataById(Res.Json.JSON_Charge, 'id', goodsid);

/** Whole yuan; the server counts in fen. */
export const yuan = (fen: number) => Math.floor(fen / 100);

export function buy(goodsid: number): void {
  // An id without a charge row starts no payment and raises no error.
  const charge = chargeOf(goodsid);
  if (charge) ServiceHub.sdk.pay(charge);
}
