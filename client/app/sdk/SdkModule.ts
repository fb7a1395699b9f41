import { Channel, ChannelType } from '../../core/config/Channel';
import { ChannelSDK, type SdkConfig } from './ChannelSDK';
import { NativeChannelSDK } from './NativeChannelSDK';

/** The channels with an SDK of their own. */
const kinds: Readonly<Record<string, new (config: SdkConfig) => ChannelSDK>> = {
  [ChannelType.Publisher]: NativeChannelSDK,
};

export const SdkModule = {
  /** Makes the SDK that the configuration names. */
  genSDK(config: SdkConfig): ChannelSDK {
    const sdk = new (kinds[config.name] ?? ChannelSDK)(config);
    Channel.CUR_CHANNEL = sdk.currChannel.name;
    console.trace('[sdk]', `SDK 创建完成: ${sdk.name} - ${sdk.currChannel.name}`);
    return sdk;
  },
};
