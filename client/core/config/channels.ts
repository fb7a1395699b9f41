import type { PageConfig } from './pageConfig';

/** What the build for a channel adds to the page's configuration. Its own content server comes with the deployment. */
export const SDK_CFG: Readonly<Record<string, PageConfig>> = {
  fast_oppo: { sdk: 'fast_oppo' },
  fast_vivo: { sdk: 'fast_vivo' },
  fast_xiaomi: { sdk: 'fast_xiaomi', autoShowUser: true },
  fast_huaweih5: { sdk: 'fast_huaweih5', autoShowUser: true },
};
