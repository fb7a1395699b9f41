import { ServiceHub } from '../../core/hub/ServiceHub';
import type { ChannelSDK } from './ChannelSDK';

/** The SDK of this page, with all that the login and the payment need of it. */
export const currentSdk = (): ChannelSDK => ServiceHub.sdk as ChannelSDK;
