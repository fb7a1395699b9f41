/*
 * Picks the host by the browser's user agent: a known quick-game runtime gets a new MiniGameNative
 * at each call, and everything else shares the one NativeBridge.
 */
import { MiniGameNative } from './MiniGameNative';
import { NativeBridge } from './NativeBridge';
import type { NativeHost } from './NativeHost';

/** The quick-game runtimes of phone makers. */
export const QuickGamePlatform = { Huawei: 1, Xiaomi: 2, Vivo: 3, Oppo: 4 } as const;

/**
 * The first match wins. The platform numbers start at 1 because getNative takes a falsy result as
 * no quick game.
 */
export function quickGamePlatform(userAgent: string): number | undefined {
  if (userAgent.includes('OPPO') && userAgent.includes('MiniGame')) return QuickGamePlatform.Oppo;
  if (userAgent.includes('QuickGame')) return QuickGamePlatform.Xiaomi;
  if (userAgent.includes('VVGame')) return QuickGamePlatform.Vivo;
  // A match at position 0 or 1 does not count.
  if (userAgent.indexOf('.huawei') > 1) return QuickGamePlatform.Huawei;
  return undefined;
}

/** The host that the game runs in. */
export function getNative(): NativeHost {
  const { userAgent } = navigator;
  console.warn(`userAgent: ${userAgent}`);
  return quickGamePlatform(userAgent) ? new MiniGameNative() : NativeBridge;
}
