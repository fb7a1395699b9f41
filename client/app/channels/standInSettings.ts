/*
 * Made-up settings for each channel, which `bringStandIns` puts into `GameConfig.channels` when
 * nothing is there yet. `satisfies` checks them against `ChannelSettings` while they keep their
 * literal types.
 */
import type { ChannelSettings } from '../../core/config/ChannelSettings';

/**
 * `store('oppo')` gives "app-of-oppo" and "test.game.oppo".
 */
const store = (name: string) => ({ appCode: `app-of-${name}`, pkgName: `test.game.${name}` });

/** As a deployment would have them; our stand-ins for the channels take any. */
export const standInSettings = {
  huawei: { appid: 'test-app', openKey: 'test', productNo: 'test-product' },
  fast: {
    appID: 'test-app',
    openKey: 'test',
    productNo: 'test-product',
    xiaomi: store('xiaomi'),
    oppo: store('oppo'),
    vivo: store('vivo'),
  },
  miniGamePages: 'https://pages.test/',
  operator: { url: 'https://operator.test', recordUrl: 'wss://operator.test', appId: 'test-app', gameKey: 'test' },
} as const satisfies ChannelSettings;
