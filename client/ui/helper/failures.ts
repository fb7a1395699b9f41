/*
 * Turns the result code of a failed request into what the player sees. The code waits two frames
 * in a timer, then a lack of something leads to an offer or a hint where to get it, and other
 * codes become a toast. A full hero bag gets a board with two ways out instead.
 */
import { Result } from '../../../protocol/enums/result';
import { RewardType } from '../../../protocol/enums/reward';
import type { ResultInfo } from '../../../protocol/messages';
import { AltarTab } from '../../core/enums/tabs';
import { getErrorMsg } from '../../core/general/lookUps';
import { ServiceHub } from '../../core/hub/ServiceHub';
import { UIText } from '../../core/text/UIText';
import { dialogs } from '../../engine/dialogs/dialogs';
import { timers } from '../../engine/time/timers';
import { showPromptBoard } from '../prompt/showPromptBoard';
import { UIName } from '../tables/UIName';
import { showTipLayer } from '../toast/TipLayer';
import { MainMenuBtnType, openArea } from './mainMenu';
import { showError } from './messages';
import { showBuyDiamond } from './shortages';
import { showTipGoLayer } from './whereToGet';

/** Shows why a request failed, a moment later: of several that fail together, only the last. */
export function showErrorByResult(result: Pick<ResultInfo, 'number' | 'params'>): void {
  // The function itself is the timer's key, so a later call replaces the one still waiting. With
  // another key for each call, several messages would appear.
  timers.frameOnce(2, showErrorByResult, showResult, [result]);
}

function showResult({ number, params }: Pick<ResultInfo, 'number' | 'params'>): void {
  // For a lack of something the params hold type and id, so [TYPE_ITEM, 7] names item 7. An empty
  // list gives 0 for both.
  const [type = 0, id = 0] = params;
  if (number !== Result.CostFail) showErrorMsg(number);
  else if (type === RewardType.TYPE_DIAMOND) showBuyDiamond();
  else if (type === RewardType.TYPE_情报) showTipLayer(UIText.TEXT_ERROR_MSG_情报不足);
  else showTipGoLayer({ type, id }, true);
}

/**
 * Code 0 and a missing code say nothing about the cause and give the general data error.
 */
export function showErrorMsg(code?: number): void {
  if (!code) showError();
  else if (code === Result.HeroCountUpper) showHeroBagFull();
  else showTipLayer(getErrorMsg(code));
}

/** Two ways to get a place: buy some, or give up heroes. */
function showHeroBagFull(): void {
  const buy = () => openArea(MainMenuBtnType.TYPE_武将);
  const sacrifice = () => {
    dialogs.closeAll();
    ServiceHub.ui.showView(UIName.UI_Name_Altar, AltarTab.WJXJ);
  };
  // Labels and callbacks are matched by position, so both lists must keep the same order.
  const labels = [UIText.TEXT_BUTTON_OK, UIText.TEXT_ALTAR_INFO16];
  showPromptBoard(UIText.TEXT_ROLEBAG_MSG2, 2, null, [buy, sacrifice], labels);
}
