/*
 * Turns the answer about days with payments into the standing that goalsPage shows, and sends the
 * claim for a goal. A goal's target is a number of days, set against paydays; its rewards come
 * from curs by way of realRewards.
 */
import {
  ActPayDayDrawRewardRequest,
  ActPayDayInfoRequest,
  type ActPayDayInfoResponse,
} from '../../../../protocol/messages';
import { CompareActShow } from '../../../core/general/heroes/ordering';
import { UIText } from '../../../core/text/UIText';
import { format } from '../../../core/utils/string';
import { time2Str2Ex } from '../../../core/utils/time';
import { gameview } from '../../../ui/view/gameview';
import { realRewards } from '../parts/showPacks';
import { UI_leichonghaoli } from './goals.page';
import { goalsPage } from './goalsPage';

/** Gifts for the number of days with a payment. */
@gameview('ActionLCHLLayer', { subView: true })
export class ActionLCHLLayer extends goalsPage(UI_leichonghaoli, ActPayDayInfoRequest) {
  protected standingOf({ end, paydays, pds }: ActPayDayInfoResponse) {
    const goals = pds.map(({ id, condition, canget, curs }) => ({
      id,
      title: format(UIText.TEXT_ACT_LCHL_INFO2, condition),
      target: condition,
      canget,
      rewards: realRewards(curs),
    }));
    // Sorts the array in place, so it must come before the goals are handed on.
    CompareActShow(goals);
    return { end, reached: paydays, goals, countdown: { text: time2Str2Ex } };
  }

  protected claimGoal(id: number): void {
    this.claim(ActPayDayDrawRewardRequest, { id });
  }
}
