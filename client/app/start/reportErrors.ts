import { GameConfig } from '../../core/config/GameConfig';
import { ServiceHub } from '../../core/hub/ServiceHub';

/** Tells the host of every error that nobody caught; developers see it on the page as well. */
export function reportErrors(): void {
  const previous = globalThis.onerror;
  globalThis.onerror = (...details) => {
    if (GameConfig.release === 'dev') previous?.(...details);
    ServiceHub.native.onError(details[4]);
  };
}
