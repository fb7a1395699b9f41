import { CfgUtil } from '../cfg/CfgUtil';
import { ServiceHub } from '../hub/ServiceHub';
import { Res } from '../res/Res';
import { GameData } from '../state/GameData';
import { UIText } from '../text/UIText';
import { format } from '../utils/string';
import { lateFunctions } from './late';

/** The function's row, and which of the levels it waits for. */
function lockOf(module: number) {
  const row = CfgUtil.getJsonDataById(Res.Json.JSON_Function, 'modular', module);
  const world = row !== undefined && GameData.gameData.game.worldLevel < row.wordlv;
  const player = row !== undefined && ServiceHub.player.info.level < row.playerlv;
  return { row, world, isOpen: row !== undefined && !world && !player };
}

/** Whether a function of the game is open to the player. When told to, says what it waits for. */
export function checkFunctionIsOpen(module: number, showTip = false): boolean {
  const { row, world, isOpen } = lockOf(module);
  if (row && !isOpen && showTip) {
    const { TEXT_FUNCTION_OPEN_2, TEXT_FUNCTION_OPEN_3, TEXT_FUNCTION_OPEN_4, TEXT_FUNCTION_OPEN_5 } = UIText;
    const condition = world ? TEXT_FUNCTION_OPEN_5 : TEXT_FUNCTION_OPEN_2;
    const level = format(TEXT_FUNCTION_OPEN_3, world ? row.wordlv : row.playerlv);
    lateFunctions.showPromptBoard(condition + level + format(TEXT_FUNCTION_OPEN_4, row.name), 1);
  }
  return isOpen;
}

/** The same with a short text for a lock on a button. */
export function checkFunctionIsOpen2(module: number): { isOpen: boolean; str: string } {
  const { row, world, isOpen } = lockOf(module);
  if (!row || isOpen) return { isOpen, str: '' };
  const str = world
    ? format(UIText.TEXT_FUNCTION_OPEN_LAB_2, row.wordlv)
    : format(UIText.TEXT_FUNCTION_OPEN_LAB_1, row.playerlv);
  return { isOpen, str };
}
