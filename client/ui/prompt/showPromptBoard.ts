import { layerIsInStage } from '../../core/general/layerIsInStage';
import { applyFunc } from '../../core/utils/func';
import { UI_SHOW_TYPE, UI_ZORDER } from '../tables/UIConst';
import { UIName } from '../tables/UIName';
import { ViewMgr } from '../view/ViewMgr';
import { LoginPromptMgr } from './LoginPromptMgr';
import { PromptBoardLayer } from './PromptBoardLayer';

/**
 * Asks the player, in place of an earlier question. One whose key the player has silenced counts as answered with the
 * first button: then there is no board.
 */
export function showPromptBoard(...question: Parameters<PromptBoardLayer['init']>): PromptBoardLayer | undefined {
  const [, , thisObj, callbacks, , , promptKey] = question;
  if (promptKey !== undefined && LoginPromptMgr.getLoginPromptState(promptKey)) {
    applyFunc(callbacks?.[0], thisObj);
    return undefined;
  }
  layerIsInStage(UIName.UI_Name_PromptBoard)?.close();
  const board = ViewMgr.genViewSync(PromptBoardLayer, UI_SHOW_TYPE.TYPE_POPUP, UI_ZORDER.ZORDER_Prompt_UI)!;
  board.init(...question);
  return board;
}
