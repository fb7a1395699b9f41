import type { CommandMessage } from '../../protocol/codec';
import { GameData } from '../core/state/GameData';
import { commandParse } from './commandParse';

/**
 * Sends a message to the game server. It shows the waiting layer unless told `false`; a number as second argument
 * stands in for the message's own command.
 */
export function SendMessage(msg: CommandMessage, cmdOrWait?: number | boolean, wait?: boolean): void {
  if (GameData.webManager) GameData.webManager.sendMessage(msg, cmdOrWait, wait);
  else commandParse.reloadGame();
}
