import { GameConfig, type GameConfigFields } from '../../core/config/GameConfig';
import { pageConfig } from '../../core/config/pageConfig';
import { ServiceHub } from '../../core/hub/ServiceHub';
import type { UrlParams } from '../../core/utils/env';

/** Puts the page's configuration and the parameters of its address over the file, and all of it into `GameConfig`. */
export function handleConfig(config: GameConfigFields, params: UrlParams): void {
  const page = pageConfig();
  if (page.host) config.host.target = page.host;
  if (page.sdk) config.sdk.name = page.sdk;
  if (page.clientVersion !== undefined) config.clientVersion = page.clientVersion;
  if (page.autoShowUser !== undefined) config.autoShowUser = page.autoShowUser;
  config.isNative = ServiceHub.native.inNative();
  if (params.sdk) config.sdk.name = String(params.sdk);
  Object.assign(GameConfig, config);
}
