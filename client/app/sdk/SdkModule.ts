/*
 * Makes the SDK object that fits the configured name and records its channel in
 * Channel.CUR_CHANNEL. A name that is not in the table gets the plain ChannelSDK.
 */
import { Channel, ChannelType } from '../../core/config/Channel';
import { HuaweiFastSDK } from '../channels/HuaweiFastSDK';
import { bringStandIns } from '../channels/standIns';
import { OppoFastSDK, VivoFastSDK, XiaomiFastSDK } from '../channels/XiaomiFastSDK';
import { ChannelSDK, type SdkConfig } from './ChannelSDK';
import { NativeChannelSDK } from './NativeChannelSDK';

/** The channels with an SDK of their own. */
const kinds: Readonly<Record<string, (config: SdkConfig) => ChannelSDK>> = {
  [ChannelType.Publisher]: (config) => new NativeChannelSDK(config),
  [ChannelType.FastHuaweiH5]: () => new HuaweiFastSDK(),
  [ChannelType.FastXiaomi]: () => new XiaomiFastSDK(),
  [ChannelType.FastOppo]: () => new OppoFastSDK(),
  [ChannelType.FastVivo]: () => new VivoFastSDK(),
};

export const SdkModule = {
  /** Makes the SDK that the configuration names. */
  genSDK(config: SdkConfig): ChannelSDK {
    // Has to precede the lookup, which reads the same configuration.
    if (import.meta.env.MODE === 'development') bringStandIns(config);
    const sdk = kinds[config.name]?.(config) ?? new ChannelSDK(config);
    // Taken from the SDK because it may differ from config.name: a plain ChannelSDK configured
    // with channel 'a' reports 'a'.
    Channel.CUR_CHANNEL = sdk.currChannel.name;
    console.trace('[sdk]', `SDK 创建完成: ${sdk.name} - ${sdk.currChannel.name}`);
    return sdk;
  },
};
