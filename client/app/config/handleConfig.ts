import { GameConfig, type GameConfigFields } from '../../core/config/GameConfig';
import { pageConfig } from '../../core/config/pageConfig';
import { ServiceHub } from '../../core/hub/ServiceHub';
import type { UrlParams } from '../../core/utils/env';

/** Puts the page's configuration over that of the file and the app shell, the address over both, and all into place. */
export function handleConfig(config: GameConfigFields, params: UrlParams): void {
  mergeGameCfg(config);
  config.isNative = ServiceHub.native.inNative();

  const host = hostOfAddress(config, params);
  if (host) config.host.target = host;
  if (params.sdk) config.sdk.name = String(params.sdk);
  if (params.channel) config.sdk.channel = String(params.channel);
  if (params.clientVersion) config.clientVersion = String(params.clientVersion);
  if (params.debug !== undefined) config.debug = params.debug;
  if (params.stat !== undefined) config.stat = Boolean(params.stat);
  if (params.release) config.release = String(params.release);

  Object.assign(GameConfig, config);
  Object.defineProperty(GameConfig, 'isUseAccount', {
    configurable: true,
    enumerable: true,
    get: () => !ServiceHub.native.bridge && !ServiceHub.sdk.nativeLogin,
  });
}

function mergeGameCfg(config: GameConfigFields): void {
  const { host, sdk, clientVersion, autoShowUser } = pageConfig();
  if (host) config.host.target = host;
  if (sdk) config.sdk.name = sdk;
  if (clientVersion !== undefined) config.clientVersion = clientVersion;
  if (autoShowUser !== undefined) config.autoShowUser = autoShowUser;
}

/**
 * The account server that the page's address asks for. It receives passwords, so a link can only choose among the
 * configured ones; in a build for developers it may name any.
 */
export function hostOfAddress({ host }: GameConfigFields, params: UrlParams): string | undefined {
  const wanted = params.host ?? params.ip;
  if (!wanted) return undefined;
  const isListed = typeof host[wanted] === 'object';
  return isListed || import.meta.env.MODE === 'development' ? String(wanted) : undefined;
}
