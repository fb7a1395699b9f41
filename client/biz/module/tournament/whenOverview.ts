import { KowUIResponse } from '../../../../protocol/messages';
import { ServiceHub } from '../../../core/hub/ServiceHub';

/** Hears each overview, which the main view asks for when a state ends. A refusal is shown by the kings page. */
export function whenOverview(owner: object, func: (overview: KowUIResponse) => unknown): void {
  ServiceHub.net.listenResponse(KowUIResponse, { thisObj: owner, func, onError: () => {} });
}
