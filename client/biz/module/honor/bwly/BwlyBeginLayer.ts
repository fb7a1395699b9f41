/*
 * Shows the besieged city and holds the record that the battle panel also works on. Pushes from
 * the server are merged into that record, after which the city redraws itself and has the panel do
 * the same if it is open. The rest times in the replies to the player's actions are stored here
 * too, so a panel opened later starts with the right ones.
 */
import { SiegeAction } from '../../../../../protocol/enums/siege';
import {
  GuardChanllengeResetResponse,
  GuardChanllengeResponse,
  GuardInfoNotification,
  GuardOperateResponse,
  GuardSubRequest,
  type GuardUIResponse,
} from '../../../../../protocol/messages';
import { layerIsInStage } from '../../../../core/general/layerIsInStage';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { UIText } from '../../../../core/text/UIText';
import type { Label } from '../../../../engine/text/label';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../../ui/tables/UIConst';
import { UIName } from '../../../../ui/tables/UIName';
import { gameview } from '../../../../ui/view/gameview';
import { ViewMgr } from '../../../../ui/view/ViewMgr';
import { countDownState, showGates, wireCity } from './city';
import { UI_bwly_kaishi } from './city.page';
import { isGuard, mergeSiege } from './siege';

/** The city under siege. It keeps the record current, also for the panel that may come and go above it. */
@gameview('BwlyBeginLayer')
export class BwlyBeginLayer extends UI_bwly_kaishi {
  /**
   * The field cannot be reassigned, but the contents change with each push and reply. The panel
   * depends on it staying the same object.
   */
  readonly record: GuardUIResponse;

  constructor(record: GuardUIResponse) {
    super();
    // Set before the helpers receive the view and before `redraw`, which reads it.
    this.record = record;
    wireCity(this);
    btnAddClick(this.btn_battle, this, this.openPanel);
    // Given two view names, the rewards and the battle panel, along with the city itself.
    countDownState(this, UIName.UI_Name_BwlyRankReward, UIName.UI_Name_BwlyBattle);
    this.redraw();

    const { net } = ServiceHub;
    // Refusals are the panel's to show.
    const keep = { thisObj: this, func: this.keepCoolDown, onError: () => {} };
    // One handler serves all three replies, as each of them brings a new `operCd`.
    net.listenResponse(GuardOperateResponse, keep);
    net.listenResponse(GuardChanllengeResponse, keep);
    net.listenResponse(GuardChanllengeResetResponse, keep);
    net.listenResponse(GuardInfoNotification, { thisObj: this, func: this.onPush });
  }

  private redraw(): void {
    const { TEXT_BWLY_BEGIN_INFO1: attack, TEXT_BWLY_BEGIN_INFO2: defend } = UIText;
    this.btn_battle.find<Label>('lab_text')!.text = isGuard(this.record) ? defend : attack;
    showGates(this);
  }

  private openPanel(): void {
    // Wrapped in an array because the panel's constructor takes its record out of one.
    ViewMgr.createUIByName(UIName.UI_Name_BwlyBattle, UI_SHOW_TYPE.TYPE_POPUP, UI_ZORDER.ZORDER_3rd_UI, [this.record]);
  }

  /**
   * A reply without an `operation` concerns the attack, hence the default. A support names its own
   * action, and its time goes under that number.
   */
  private keepCoolDown({ operation = SiegeAction.ATTACK, operCd }: { operation?: number; operCd: number }): void {
    this.record.operCd[operation] = operCd;
  }

  private onPush({ info }: GuardInfoNotification): void {
    // Merged into the `info` at hand, not put in its place, and before anything is drawn, since
    // both the city and the panel read from it.
    mergeSiege(this.record.info!, info!);
    this.redraw();
    // The panel comes and goes, so it is redrawn only when it is on stage.
    layerIsInStage(UIName.UI_Name_BwlyBattle)?.showSiege();
    // Every push is answered with this request, once the views are up to date.
    ServiceHub.net.sendMsg(GuardSubRequest, null, null, false);
  }
}
