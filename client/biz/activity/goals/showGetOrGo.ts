/*
 * Puts btn_go to use for an unfinished goal that has somewhere to lead, and btn_get in every other
 * case. The button not chosen is hidden.
 */
import { CanGet } from '../../../../protocol/enums/activity';
import type { Button } from '../../../engine/controls/button';
import { showClaim } from '../parts/showClaim';

/** Fills the part `getOrGo`. */
export function showGetOrGo(
  { btn_get, btn_go }: { btn_get: Button; btn_go: Button },
  canget: number,
  taps: Parameters<typeof showClaim>[2],
): void {
  const leads = canget === CanGet.NOT_YET && taps.go !== undefined;
  showClaim(leads ? btn_go : btn_get, canget, taps);
  (leads ? btn_get : btn_go).visible = false;
}
