/*
 * Runs the summon tab: one reply fills the favourite, the period and the count of summons until
 * the certain hero, while the pool's table row gives the price. A summon goes to the server with
 * the favourite's id, so a favourite must be chosen first. The choice and the preview are views of
 * their own; the token count follows item changes rather than the reply.
 */
import { GhostTab } from '../../../../../protocol/enums/cardEvents';
import {
  ActGhostGachaHeroRequest,
  ActGhostGachaInfoRequest,
  type ActGhostGachaInfoResponse,
} from '../../../../../protocol/messages';
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { GameEvent } from '../../../../core/events/GameEvent';
import { SystemEvents } from '../../../../core/events/SystemEvents';
import { held } from '../../../../core/general/holdings';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { Res } from '../../../../core/res/Res';
import { UIText } from '../../../../core/text/UIText';
import { openInfo } from '../../../../ui/helper/infoButtons';
import { UIName } from '../../../../ui/tables/UIName';
import { showTipLayer } from '../../../../ui/toast/TipLayer';
import { gameview } from '../../../../ui/view/gameview';
import { activityPage } from '../../activityPage';
import { RewardPreviewType } from '../../preview/ActRewardPreviewLayer';
import { setStage, showFavourite, showPeriod, showSummon, showUntilCertain } from '../favourite/showStage';
import { GODS_AND_DEMONS, goToTab } from '../host/events';
import { UI_shenmojianglin } from './Act_SMKCJiangLinLayer.page';

/**
 * Id of the row in `JSON_ActGhost` that gives the price and the guarantee.
 */
const POOL = 101;

/**
 * Gives undefined when `selectid` matches no hero, which is how the view knows that no favourite
 * is chosen.
 */
const favouriteIn = ({ hhs, selectid }: ActGhostGachaInfoResponse) => hhs.find(({ signid }) => signid === selectid);

/** The summon of gods and demons. */
@gameview('Act_SMKCJiangLinLayer', { subView: true })
export class Act_SMKCJiangLinLayer extends activityPage(UI_shenmojianglin, ActGhostGachaInfoRequest) {
  /**
   * Set as soon as `super()` returns, so the constructor can already read the price from it.
   */
  private readonly pool = CfgUtil.getJsonDataById(Res.Json.JSON_ActGhost, 'id', POOL);

  constructor() {
    super();
    const token = this.pool?.costValue;
    setStage(this, token);
    showSummon(this.btn_summon1, 1, token);
    showSummon(this.btn_summon10, 10, token);
    this.html_tip.innerHTML = UIText.TEXT_ACT_SMKC_JIANGLIN_TIP1;
    openInfo(this, this.btn_info);
    btnAddClick(this.btn_summon1, this, this.summon, [1]);
    btnAddClick(this.btn_summon10, this, this.summon, [10]);
    btnAddClick(this.img_select1, this, this.openChoice);
    btnAddClick(this.btn_lookreward, this, this.openPreview);
    btnAddClick(this.btn_add, this, () => goToTab(GODS_AND_DEMONS, GhostTab.SHOP));
    // Tokens also change outside this view, so the label listens to item updates; the call below
    // gives it its first value.
    SystemEvents.on(GameEvent.ITEM_NUMBER_UPDATE, this, this.showTokens);
    this.showTokens();
    this.start();
  }

  protected showInfo(info: ActGhostGachaInfoResponse): void {
    info.hhs.sort((a, b) => a.signid - b.signid);
    // With a condition of 40, one summon leaves 40 - 1 = 39, and the fortieth gives 40 - 0 = 40.
    // The result runs from 1 to 40 and does not reach zero.
    if (this.pool) showUntilCertain(this, this.pool.idealcondition - (info.gachanum % this.pool.idealcondition));
    showFavourite(this, favouriteIn(info)?.cur?.dataId);
    showPeriod(this, info);
  }

  private showTokens(): void {
    if (this.pool) this.lab_value.text = String(held(this.pool.costValue));
  }

  private summon(times: number): void {
    // Until the first reply the favourite is unknown, and a tap does nothing.
    if (!this.info) return;
    const favourite = favouriteIn(this.info);
    // `times` travels as `type`, 1 or 10, as the buttons pass it.
    if (favourite) this.claim(ActGhostGachaHeroRequest, { id: favourite.signid, type: times });
    else showTipLayer(UIText.TEXT_ACT_SMKC_JIANGLIN_INFO4);
  }

  private openChoice(): void {
    // The choice works from the reply held here and asks for none itself.
    if (this.info) ServiceHub.ui.showView(UIName.UI_Name_Act_SMKCSetting, [this.info]);
  }

  private openPreview(): void {
    ServiceHub.ui.showView('ActRewardPreviewLayer', [RewardPreviewType.GHOST_POOL]);
  }
}
