/*
 * Binds events that ask for a common pop-up to the code that shows it, so the sender needs no
 * import of the view. The table pairs event names with handlers, and hearRequests puts the whole
 * table on SystemEvents under one owner.
 */
import type { ResultInfo } from '../../../protocol/messages';
import { GameEvent, PayEvent } from '../../core/events/GameEvent';
import { SystemEvents } from '../../core/events/SystemEvents';
import { ServiceHub } from '../../core/hub/ServiceHub';
import type { RewardLike } from '../../core/hub/services';
import type { Callable } from '../../core/utils/func';
import { timers } from '../../engine/time/timers';
import { UIHelper } from '../../ui/helper/UIHelper';
import { showPromptBoard } from '../../ui/prompt/showPromptBoard';
import { showRewardLayer } from '../../ui/reward/RewardLayer';
import { UIName } from '../../ui/tables/UIName';

interface RewardPanel {
  /**
   * One record or a list of them; an empty list opens no panel.
   */
  rewards: RewardLike | readonly RewardLike[];
  target?: unknown;
  callback?: readonly (Callable | null)[];
  btnWordArray?: readonly string[];
}

interface Question {
  msg: string;
  btnNum: number;
  target?: unknown;
  callbacks?: readonly (Callable | null)[];
  labels?: readonly string[];
}

/** Common pop-ups, for code that stands below them or wants nothing to do with them. */
const answers = {
  // A frame later, so that of several errors the player sees the last.
  [GameEvent.RESP_ERROR]: (result: ResultInfo) => timers.frameOnce(1, answers, UIHelper.showErrorByResult, [result]),
  [GameEvent.SHOW_ITEM_INFO]: (item: RewardLike) => UIHelper.showItemInfoLayer(item),
  [GameEvent.SHOW_REWARD_PANEL]: ({ rewards, target, callback, btnWordArray }: RewardPanel) =>
    showRewardLayer(rewards, target, callback, btnWordArray),
  // Goes out again as OPEN_FUNC. The content is wrapped because args is a list, so content that is
  // itself a list still travels as one entry.
  [GameEvent.SHOW_DESC]: (content: unknown) =>
    SystemEvents.event(GameEvent.OPEN_FUNC, { name: UIName.UI_Name_DescribeInfo, args: [content] }),
  [GameEvent.SHOW_TIP_LAYER]: (text: string) => UIHelper.showTip(text),
  [GameEvent.SHOW_CONFIRM]: ({ msg, btnNum, target, callbacks, labels }: Question) =>
    showPromptBoard(msg, btnNum, target, callbacks, labels),
  // An order puts up the wait layer and null takes it away, so whoever raises this with an order
  // must raise it with null afterwards.
  [PayEvent.ORDER_INFO]: (order: object | null) =>
    order ? ServiceHub.ui.showWaitLayer(true) : ServiceHub.ui.closeWaitLayer(),
};

export function hearRequests(owner: object): void {
  for (const [event, answer] of Object.entries(answers)) SystemEvents.on(event, owner, answer);
}
