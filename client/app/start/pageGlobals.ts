import * as tvrmsg from '../../../protocol/messages';
import { GameConfig } from '../../core/config/GameConfig';
import { ServiceHub } from '../../core/hub/ServiceHub';
import { findShown } from '../../engine/finder';
import { reloadGame } from '../../ui/helper/reloadGame';

/** What app shells, channel scripts, the console and the journeys find on the page. The game itself reads none of it. */
export function publishGlobals(): void {
  Object.assign(globalThis, { tvrmsg, reloadGame, qv: ServiceHub, GameConfig, ferrin: { config: GameConfig }, findShown });
}
