import type { DataTracker } from '../../app/channels/DataTracker';
import type { ChannelSDK } from '../../app/sdk/ChannelSDK';
import { onReset } from '../../engine/base/reset';
import type { Logger } from '../log/Logger';
import type { NativeHost } from '../native/NativeHost';
import type { PlayerProfile } from '../state/PlayerProfile';
import { clearObj } from '../utils/object';

/** What start-up puts on the hub. Each service adds its own key, at the end of its own file. */
export interface Services {
  native: NativeHost;
  dataTrakcer: DataTracker;
  logger: Logger;
  sdk: ChannelSDK;
  player: { info: PlayerProfile };
}

/** Where features reach each other without importing each other. Start-up and the services fill it before the game is entered. */
export const ServiceHub = {} as Services;
onReset(() => clearObj(ServiceHub));
