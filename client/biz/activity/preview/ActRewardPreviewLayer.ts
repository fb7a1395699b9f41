/*
 * Shows rewards that come from one of two sources. In the two fund modes the opener hands over the
 * list and no request is made; in the ghost pool mode the list starts empty and showInfo fills it
 * from the reply. The ghost heroes mode does neither, so its list stays empty.
 */
import {
  ActGhostGachaHeroJackpotRequest,
  type ActGhostGachaHeroJackpotResponse,
  type RewardRecord,
} from '../../../../protocol/messages';
import { showRewards } from '../../../ui/parts/goods/showRewards';
import { gameview } from '../../../ui/view/gameview';
import { activityPage } from '../activityPage';
import { UI_jiangliyulan1 } from './previews.page';

/** The two tiers of the month fund bring their lists; the heroes of the god-demon pool have none. */
export const RewardPreviewType = { FUND_FIRST: 0, FUND_SECOND: 1, GHOST_HEROES: 2, GHOST_POOL: 3 } as const;

/**
 * An entry may lack its reward; such entries are dropped when the list is flattened.
 */
type Opening = readonly [mode?: number, list?: readonly { cur?: RewardRecord | null }[]];

/** What an activity may give. */
@gameview('ActRewardPreviewLayer')
export class ActRewardPreviewLayer extends activityPage(UI_jiangliyulan1, ActGhostGachaHeroJackpotRequest) {
  constructor([mode = RewardPreviewType.FUND_FIRST, list = []]: Opening = []) {
    super();
    const isGiven = mode === RewardPreviewType.FUND_FIRST || mode === RewardPreviewType.FUND_SECOND;
    showRewards(this.list_array, isGiven ? list.flatMap(({ cur }) => cur ?? []) : []);
    if (mode === RewardPreviewType.GHOST_POOL) this.start();
  }

  /**
   * Replaces the whole list in the order of the reply; unlike the flip-card preview, repeated
   * rewards stay.
   */
  protected showInfo({ display }: ActGhostGachaHeroJackpotResponse): void {
    showRewards(this.list_array, display);
  }
}
