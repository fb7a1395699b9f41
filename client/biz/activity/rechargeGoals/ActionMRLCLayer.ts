/*
 * Turns the answer about a round's payments into the standing that goalsPage shows, and sends the
 * claim for a goal.
 */
import { ActMrlcDrawRewardRequest, ActMrlcInfoRequest, type ActMrlcInfoResponse } from '../../../../protocol/messages';
import { CompareKey } from '../../../core/general/heroes/ordering';
import { layerIsInStage } from '../../../core/general/layerIsInStage';
import { UIText } from '../../../core/text/UIText';
import { format } from '../../../core/utils/string';
import { UIName } from '../../../ui/tables/UIName';
import { gameview } from '../../../ui/view/gameview';
import { yuan } from '../parts/payment';
import { UI_meirileichong } from './goals.page';
import { goalsPage } from './goalsPage';

/**
 * When the round ends the window around this page closes, if it is on the stage; otherwise nothing
 * happens.
 */
const countdown = { done: () => layerIsInStage(UIName.UI_Name_ActionBg)?.close() };

/** Gifts for the sum of a round's payments. */
@gameview('ActionMRLCLayer', { subView: true })
export class ActionMRLCLayer extends goalsPage(UI_meirileichong, ActMrlcInfoRequest) {
  protected standingOf({ endTime, payamount, mrlcinfo }: ActMrlcInfoResponse) {
    const goals = mrlcinfo.map(({ id, paycondition, canget, rewards }) => {
      // The target and payamount both pass through yuan, so that they are compared in the same
      // unit.
      const target = yuan(paycondition);
      return { id, title: format(UIText.TEXT_ACT_MRLC_INFO5, target), target, canget, rewards };
    });
    // Sorts in place by id, whatever order the server sent.
    CompareKey(goals, 'id', false);
    return { end: endTime, reached: yuan(payamount), goals, stamped: true, countdown };
  }

  protected claimGoal(id: number): void {
    this.claim(ActMrlcDrawRewardRequest, { id });
  }
}
