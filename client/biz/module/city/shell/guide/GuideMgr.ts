/*
 * Decides when the guide starts and which offers pop up unasked. After log-in a sorted list of
 * windows is built, and showSigninWindow takes from it one at a time. Special events lead to the
 * first charge, to the guide after a ten-pull, or to a recommendation, which waits in a queue
 * until no other offer is on the stage. Closing a dialog looks at that queue again. Offers depend
 * on their activity being open, and times kept in the device's storage hold some of them to once a
 * day.
 */
import type { SignInWindowRow } from '../../../../../../content/tables/activity/activities';
import { ActType } from '../../../../../../protocol/enums/activity';
import { RewardType } from '../../../../../../protocol/enums/reward';
import { CfgTables } from '../../../../../core/cfg/CfgTables';
import { globalParameter } from '../../../../../core/cfg/globalParameter';
import { GameConfig } from '../../../../../core/config/GameConfig';
import { GameEvent, SpecialEvent } from '../../../../../core/events/GameEvent';
import { SystemEvents } from '../../../../../core/events/SystemEvents';
import { getActState } from '../../../../../core/general/activities';
import { getTimeNow } from '../../../../../core/general/clock';
import { layerIsInStage } from '../../../../../core/general/layerIsInStage';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { Res } from '../../../../../core/res/Res';
import { GameData } from '../../../../../core/state/GameData';
import { isToday } from '../../../../../core/utils/time';
import { dialogs } from '../../../../../engine/dialogs/dialogs';
import { storage } from '../../../../../engine/loading/storage';
import { timers } from '../../../../../engine/time/timers';
import { BaseMgr } from '../../../../../net/BaseMgr';
import { UI_SHOW_TYPE } from '../../../../../ui/tables/UIConst';
import { UIName } from '../../../../../ui/tables/UIName';
import type { Recommendation } from '../../../../activity/timed/ActRecommendLayer';
import { getGuideAction } from './actions/GuideActionTable';
import { openGuide } from './openGuide';

const ONCE_A_DAY = 1;
const STAGE_JADE = 101;
const GROWTH_GIFT_MS = 2500;
const FIRST_SUMMON_KEY = 'firstSummonEnd';

const playerCode = () => GameData.gameData.player.code;
/**
 * A guide layer that is absent and one that is hidden both count as no guide.
 */
const isGuiding = () => GameData.newTaskLay?.visible === true;
const wasToday = (key: string) => isToday(Number(storage.get(key)));
const markToday = (key: string) => storage.set(key, `${getTimeNow()}`);
/**
 * Holds the row and the player, so two players on one device do not use up each other's windows.
 */
const windowKey = ({ id }: SignInWindowRow) => `todayShowWindow${id}${playerCode()}`;

/**
 * What other code reaches through ServiceHub.guide.
 */
export interface GuideService {
  triggerGuide: typeof triggerGuide;
  getGuideAction: typeof getGuideAction;
  showSigninWindow(): void;
}

/** Starts the guide, and shows the offers that come by themselves: after log-in, a level, or a lack. */
export class GuideMgr extends BaseMgr {
  /**
   * Still to be shown after this log-in, the lowest sort first.
   */
  private signinWindow: SignInWindowRow[] = [];
  /**
   * Recommendations that wait for the stage to be free, at most one of each activity type.
   */
  private offers: Recommendation[] = [];

  protected override initGameAPI(): void {
    // The arrow keeps the manager as "this" when the method is called through the hub.
    ServiceHub.guide = { triggerGuide, showSigninWindow: () => this.showSigninWindow(), getGuideAction };
  }
  protected override onInit(): void {
    this.signinWindow = [];
    SystemEvents.on(GameEvent.GAME_START_LATER, this, this.onStartLater);
  }
  override onEnable(): void {
    SystemEvents.on(GameEvent.SPECIAL_EVENTS, this, this.triggerSpecialEvent);
    // What closes the offer may be opening the packs that it led to.
    dialogs.on('close', this, () => timers.callLater(this, this.showNextOffer));
  }
  /**
   * Clearing the timers also cancels a growth gift still in its delay and a pending look at the
   * queue, so no offer from before opens afterwards.
   */
  override onDisable(): void {
    SystemEvents.off(GameEvent.SPECIAL_EVENTS, this, this.triggerSpecialEvent);
    dialogs.offAllCaller(this);
    timers.clearAll(this);
    this.offers = [];
  }

  private onStartLater(): void {
    console.log('登录弹窗');
    this.signinWindow = [];
    // The opening story is the guide's beginning.
    if (isGuiding() || !GameData.isInGame) return;
    // Rows of the once-a-day type drop out if they were shown today; others are kept at every
    // log-in.
    this.signinWindow = CfgTables.getTable(Res.CONFIG.SIGNIN_WINDOW)
      .getArray()
      .filter((row) => row.type !== ONCE_A_DAY || !wasToday(windowKey(row)))
      .sort((a, b) => a.sort - b.sort);
    this.showSigninWindow();
  }
  /** The pop-up calls for the next one when it closes. */
  private showSigninWindow(): void {
    // Under the guide nothing is taken out, so the list stays whole for a later call.
    const row = isGuiding() ? undefined : this.signinWindow.shift();
    if (!row) return;
    // The row of a closed activity is used up without a mark, and the next one is tried until one
    // is open or the list is empty.
    if (!getActState(row.id)) {
      this.showSigninWindow();
      return;
    }
    if (row.type === ONCE_A_DAY) markToday(windowKey(row));
    if (row.id === ActType.TYPE_一元礼包 && GameConfig.isCanPay)
      ServiceHub.ui.showView({ name: UIName.UI_Name_Act_OneYuanGift, showType: UI_SHOW_TYPE.TYPE_POPUP_TRUE });
  }

  private triggerSpecialEvent({ name, args }: { name?: string; args?: Recommendation } = {}): void {
    if (name === SpecialEvent.FIRTST_CHARGE) offerFirstCharge();
    else if (name === SpecialEvent.FIRST_SUMMON_END) guideAfterTenPull();
    else if (name === SpecialEvent.ACTIVITY_RECOMMEND && args) this.recommend(args);
  }
  /**
   * The limited level pack is offered at once. The growth gift waits, and a further event within
   * the 2.5 seconds starts the wait again, so it comes once, after the last. A material needs an
   * item on sale and no offer on the stage, and comes once a day for each item.
   */
  private recommend({ acttype, item }: Recommendation): void {
    if (!getActState(acttype) || !GameConfig.isCanPay) return;
    if (acttype === ActType.TYPE_等级礼包限时) this.offer({ acttype });
    else if (acttype === ActType.TYPE_养成礼包) timers.once(GROWTH_GIFT_MS, this, this.offer, [{ acttype }]);
    else if (acttype === ActType.TYPE_材料特惠 && item && isOnSale(item) && !isOffering()) {
      // Type and id together name the item: gold shown today does not hold back jade.
      const key = `todayShowCharge_${playerCode()}_${item.type}_${item.id}`;
      if (wasToday(key)) return;
      markToday(key);
      this.offer({ acttype, item });
    }
  }
  /** One after the other. Each kind waits but once, since it shows its latest pack. */
  private offer(offer: Recommendation): void {
    // A newer offer of the same type replaces the waiting one and goes to the end: [A, B] and a
    // new A become [B, A].
    this.offers = [...this.offers.filter(({ acttype }) => acttype !== offer.acttype), offer];
    this.showNextOffer();
  }
  private showNextOffer(): void {
    // The queue is kept; the close of a dialog leads back here.
    if (isOffering()) return;
    const next = this.offers.shift();
    if (!next) return;
    // An activity may have ended while its offer waited. Such an offer is dropped and the next one
    // tried.
    if (getActState(next.acttype)) ServiceHub.ui.showView(UIName.UI_Name_ActRecommend, next);
    else this.showNextOffer();
  }
}

function triggerGuide(trigger?: number, segment?: number): void {
  openGuide()?.CheckGuild(trigger, segment);
}

function guideAfterTenPull(): void {
  // The value is the player's code and not a mere flag, so another player on the same device still
  // gets the guide.
  if (storage.get(FIRST_SUMMON_KEY) === playerCode()) return;
  triggerGuide();
  storage.set(FIRST_SUMMON_KEY, playerCode());
}

function offerFirstCharge(): void {
  // An offer that is already open is not opened a second time.
  if (layerIsInStage(UIName.UI_Name_ActCJSC) || !GameConfig.isCanPay || !getActState(ActType.TYPE_超值首充)) return;
  const levels: readonly number[] | undefined = globalParameter('InitialChargeShow');
  const { level, vipExp } = ServiceHub.player.info;
  // Shown just at the levels listed in the table, not from them upwards, and to players without
  // VIP experience.
  if (levels?.includes(level) && vipExp <= 0) ServiceHub.ui.showView(UIName.UI_Name_ActCJSC);
}

/**
 * Gold and hero experience count whatever their id; of the items, 101 alone does.
 */
const isOnSale = ({ type, id }: NonNullable<Recommendation['item']>) =>
  type === RewardType.TYPE_GOLD ||
  type === RewardType.TYPE_HERO_EXP ||
  (type === RewardType.TYPE_ITEM && id === STAGE_JADE);

/** Whether the player looks at an offer, or at the packs that it led to. */
const isOffering = () =>
  [UIName.UI_Name_ActRecommend, UIName.UI_Name_ActDJLB2, UIName.UI_Name_ActYCLB].some((name) => layerIsInStage(name));
