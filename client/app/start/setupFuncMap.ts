/*
 * Fills in function slots that lower layers declare and call, so that they need not import the
 * upper layers. It has to run before the first of those calls.
 */
import { getTimeNow } from '../../core/general/clock';
import { lateFunctions } from '../../core/general/late';
import { config as clock } from '../../core/utils/time';
import { commandParse } from '../../net/commandParse';
import { UIHelper } from '../../ui/helper/UIHelper';
import { showPromptBoard } from '../../ui/prompt/showPromptBoard';
import { ViewMgr } from '../../ui/view/ViewMgr';

/** Gives the lower layers the functions of the upper ones that they call. */
export function setupFuncMap(): void {
  clock.now = getTimeNow;
  lateFunctions.showPromptBoard = showPromptBoard;
  // The functions are handed over unbound, so they cannot count on `this` being `UIHelper`.
  lateFunctions.LinkGo = UIHelper.LinkGo;
  lateFunctions.displayComponents = UIHelper.displayComponents;
  lateFunctions.showItemInfoLayer = UIHelper.showItemInfoLayer;
  commandParse.reloadGame = UIHelper.reloadGame;
  commandParse.showErrorByResult = UIHelper.showErrorByResult;
  ViewMgr.closeWaitFunc = UIHelper.closeWaiting;
}
