/*
 * Fills a tries bar and offers one more try for sale. A view that has the four labels passes
 * itself as the bar; buying merely sends a request, and the counts change when the reply is in.
 */
import { ChibiBuyTimesRequest, type ChibiMainResponse } from '../../../../../protocol/messages';
import { globalParameter } from '../../../../core/cfg/globalParameter';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { UIText } from '../../../../core/text/UIText';
import type { Label } from '../../../../engine/text/label';
import { offerTry } from '../../../../ui/prompt/offerTry';

type Tries = Pick<ChibiMainResponse, 'times' | 'buytimes'>;
type TriesBar = Record<'lab_timesTitle' | 'lab_times' | 'lab_buytimesTitle' | 'lab_buytimes', Label>;

export function showTries(bar: TriesBar, tries: Tries | undefined): void {
  const free = globalParameter('chibiChallengeNumber');
  bar.lab_timesTitle.text = UIText.TEXT_HSCB_MAIN_LAB_1;
  bar.lab_buytimesTitle.text = UIText.TEXT_HSCB_MAIN_LAB_2;
  // With 18 left of 20 it reads 18/20; before the first state it stays blank.
  bar.lab_times.text = tries ? `${tries.times}/${free}` : '';
  // Zero is still written out, since `??` replaces only a missing value.
  bar.lab_buytimes.text = `${tries?.buytimes ?? ''}`;
}

/** Whoever offers it, the map hears the reply. */
export function offerPurchase(view: object, { buytimes }: Tries): void {
  const price = globalParameter('chibiBuyCost');
  offerTry(view, { buytimes, price, texts: 'GANG_BOSS' }, () => ServiceHub.net.sendMsg(ChibiBuyTimesRequest));
}
