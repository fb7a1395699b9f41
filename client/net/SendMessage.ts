import type { CommandMessage } from '../../protocol/codec';
import { GameData } from '../core/state/GameData';
import { commandParse } from './commandParse';

/**
 * Sends a message to the game server. It shows the waiting layer unless told `false`; a number as second argument
 * stands in for the message's own command. Tells the number of a request that goes on its way.
 */
export function SendMessage(msg: CommandMessage, cmdOrWait?: number | boolean, wait?: boolean): number {
  if (GameData.webManager) return GameData.webManager.sendMessage(msg, cmdOrWait, wait);
  commandParse.reloadGame();
  return 0;
}
