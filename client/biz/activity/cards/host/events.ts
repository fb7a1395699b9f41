/** The three card events, each with its window and its tabs. */
import { ActType } from '../../../../../protocol/enums/activity';
import { RedPointId } from '../../../../../protocol/enums/redPointId';
import { layerIsInStage } from '../../../../core/general/layerIsInStage';
import { UIText } from '../../../../core/text/UIText';
import { UIName } from '../../../../ui/tables/UIName';
import { UISkin } from '../../../../ui/tables/UISkin';

export interface EventTab {
  name: string;
  icon: string;
  /**
   * Name of the view that `eventHost` puts on show as the page of this tab.
   */
  view: string;
  /** Any of them lights the tab. */
  redPoints: readonly RedPointId[];
}

export interface CardEvent {
  type: ActType;
  /**
   * The type admits just these three windows, the ones on which `goToTab` can call `selectObject`.
   */
  host: (typeof UIName)[`UI_Name_Act_${'FP' | 'ZK' | 'SMKC'}Main`];
  tabs: readonly EventTab[];
}

/**
 * Joins three lists by position: page n takes name n and icon n, so there must be a name and an
 * icon for each page, in the same order. In an entry of `pages` the first item is the view and the
 * rest are its red points, of which there may be none.
 */
const tabs = (names: readonly string[], icons: readonly string[], pages: readonly [string, ...RedPointId[]][]) =>
  pages.map(([view, ...redPoints], index): EventTab => ({ name: names[index]!, icon: icons[index]!, view, redPoints }));

/**
 * A tab index, as given to `goToTab` or to the window's constructor, counts in this order from 0,
 * so moving a line changes what an index opens.
 */
export const FLIP_CARDS: CardEvent = {
  type: ActType.TYPE_翻牌活动,
  host: UIName.UI_Name_Act_FPMain,
  tabs: tabs(UIText.TEXT_ACT_FP_TITLE, UISkin.ACT_FP_TYPE_PATH, [
    [UIName.UI_Name_Act_FPChouJiang, RedPointId.活动_翻牌_抽奖],
    [UIName.UI_Name_Act_FPShop],
    [UIName.UI_Name_Act_FPTask, RedPointId.活动_翻牌_活跃任务],
    [UIName.UI_Name_Act_FPWish],
    [UIName.UI_Name_Act_FPLuckDraw],
  ]),
};

/**
 * Six tabs share the width here, so `eventHost` leaves smaller gaps between them than for an event
 * with fewer.
 */
export const WEEKLY_CARDS: CardEvent = {
  type: ActType.TYPE_周卡活动,
  host: UIName.UI_Name_Act_ZKMain,
  tabs: tabs(UIText.TEXT_ACT_ZK_TITLE, UISkin.ACT_ZK_TYPE_PATH, [
    [UIName.UI_Name_Act_ZKCard],
    [UIName.UI_Name_Act_ZKWish, RedPointId.活动_周卡_许愿未锁定],
    [UIName.UI_Name_Act_ZKTarget, RedPointId.活动_周卡_目标任务奖励],
    [UIName.UI_Name_Act_ZKShop],
    [UIName.UI_Name_Act_ZKTask, RedPointId.活动_周卡_活跃任务],
    [UIName.UI_Name_Act_ZKLuckDraw],
  ]),
};

/**
 * The third tab carries two red points, and either one is enough to light it.
 */
export const GODS_AND_DEMONS: CardEvent = {
  type: ActType.TYPE_神魔卡池,
  host: UIName.UI_Name_Act_SMKCMain,
  tabs: tabs(UIText.TEXT_ACT_SMKC_TITLE, UISkin.ACT_SMKC_TYPE_PATH, [
    [UIName.UI_Name_Act_SMKCJiangLin, RedPointId.活动_神魔卡_抽将],
    [UIName.UI_Name_Act_SMKCShop],
    [UIName.UI_Name_Act_SMKCTask, RedPointId.活动_神魔卡_抽将任务, RedPointId.活动_神魔卡_活跃任务],
  ]),
};

/** How a page leads to another of its event. */
export function goToTab({ host }: CardEvent, index: number): void {
  // Works on a window that is already on stage; when none is found, nothing happens and no window
  // is opened.
  layerIsInStage(host)?.selectObject(index);
}
