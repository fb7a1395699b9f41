/*
 * Presents one tower floor either to be challenged or to be swept, as fixed by the mode given at
 * construction. The floor's own row fills the dialog at once, the tower's state decides the
 * buttons through `showState`, and the records arrive later through a live query. Challenges are
 * sent to the server from here and close the dialog; a sweep is only announced as an event, and
 * the dialog stays open.
 */
import type { FloorRow } from '../../../../content/tables/trial/tower';
import {
  TowerChanllengeQuickRequest,
  TowerChanllengeRequest,
  TowerFloorRequest,
  type TowerFloorResponse,
} from '../../../../protocol/messages';
import { formatNum } from '../../../core/cfg/numberText';
import { GameConfig } from '../../../core/config/GameConfig';
import { SystemEvents } from '../../../core/events/SystemEvents';
import { btnAddClick, btnAddClickWithName } from '../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { UIText } from '../../../core/text/UIText';
import { format } from '../../../core/utils/string';
import { live } from '../../../net/live';
import { showRewards } from '../../../ui/parts/goods/showRewards';
import { fitFigure } from '../../../ui/parts/heroes/fitFigure';
import { UI_ZORDER } from '../../../ui/tables/UIConst';
import { UIName } from '../../../ui/tables/UIName';
import { gameview } from '../../../ui/view/gameview';
import { showFigure } from '../main-menu/role/showFigure';
import { type TowerState, XltFloorEvent } from './components/floors';
import { UI_xiuliantaxiangqing } from './XiuLianTaDetailLayer.page';

/** From the guardian's feet up to the title. */
const HEADROOM = 230;

/**
 * Chooses the second button: a sweep, or a quick challenge if the state allows one.
 */
export const DetailMode = { CHALLENGE: 0, SWEEP: 1 } as const;

const REWARD_WIDTH = 88;
/** The middle of the challenge button. */
const BUTTON_X = { left: 170, alone: 300 };

/** One floor: its guardian, what it pays, and its two best victories. */
@gameview('XiuLianTaDetailLayer')
export class XiuLianTaDetailLayer extends UI_xiuliantaxiangqing {
  private readonly floor: FloorRow;
  /**
   * Set once in the constructor, before the first `showState`, which reads it.
   */
  private readonly sweeps: boolean;

  /**
   * Takes a single tuple. State and mode may be left out: the mode then is a challenge, and the
   * state can follow through `showState`.
   */
  constructor([floor, state, mode = DetailMode.CHALLENGE]: readonly [FloorRow, state?: TowerState, mode?: number]) {
    super();
    this.floor = floor;
    this.lab_floor.text = format(UIText.TEXT_XIULIANTA_DETAIL_1, floor.level);
    showFigure(this.sk_enemy, floor.main);
    fitFigure(this.sk_enemy, HEADROOM);
    this.lab_power.text = `${floor.dps}`;
    // The list is made as wide as its content so that its centring holds: three rewards give 264.
    this.list_reward.width = REWARD_WIDTH * floor.rewardValue.length;
    showRewards(this.list_reward, floor.rewardValue);
    btnAddClick(this.btn_fight, this, this.challenge);
    btnAddClick(this.btn_quick, this, this.challengeQuickly);

    this.sweeps = mode === DetailMode.SWEEP;
    this.showState(state);
    // The query names this floor, so the records shown are its own.
    live(this, TowerFloorRequest, this.showRecords, () => ({ floor: floor.id }));
  }

  /** The tower has learnt a new one. */
  showState(state?: TowerState): void {
    const { sweeps } = this;
    // A quick challenge needs the state's flag and the game's setting as well, and is never
    // offered in sweep mode.
    const quick = !sweeps && Boolean(state?.quick && GameConfig.needSanxiao);
    // The challenge button moves left only when another button takes the place beside it.
    this.btn_fight.x = sweeps || quick ? BUTTON_X.left : BUTTON_X.alone;
    this.btn_quick.visible = quick;
    this.btn_sweep.visible = sweeps;
    this.lab_tip.visible = !sweeps;
    this.lab_tip.text = quick ? UIText.TEXT_XIULIANTA_DETAIL_TIP : UIText.TEXT_XIULIANTA_DETAIL_TIP2;
    // Until a state is given, the sweep button has no label and no handler; `showSweep` supplies
    // both.
    if (sweeps && state) this.showSweep(state);
  }

  /**
   * Free sweeps go first, then bought ones. With `times` 0, `buytimes` 2 and `buycost` 50 the
   * label starts with "50" and the gem is shown; with both counts at 0 the button turns grey and
   * takes another label; with `times` 1 neither price nor gem appears.
   */
  private showSweep({ times, buytimes, buycost }: TowerState): void {
    const isOver = times <= 0 && buytimes <= 0;
    const isPaid = times <= 0 && !isOver;
    const label = isOver
      ? UIText.TEXT_XIULIANTA_DETAIL_BTN_LAB_5
      : `${isPaid ? buycost : ''}${UIText.TEXT_XIULIANTA_DETAIL_BTN_LAB_2}`;
    btnAddClickWithName(this.btn_sweep, this, this.sweep, label);
    this.btn_sweep.gray = isOver;
    this.img_cost.visible = isPaid;
    // Moves the text to the right to make room for the gem, and back again when the next state
    // needs no payment.
    this.btn_sweep.find('lab_text')!.centerX = isPaid ? 16 : 0;
  }
  private showRecords(records: TowerFloorResponse): void {
    // Either record may be absent; its label then keeps the text from the page.
    const { bestTime, bestPower } = records;
    if (bestTime) this.lab_bestTime.text = `${bestTime.nickname}\n${bestTime.value}${UIText.TEXT_XIULIANTA_DETAIL_2}`;
    if (bestPower)
      this.lab_bestPower.text = `${bestPower.nickname}\n${UIText.TEXT_XIULIANTA_DETAIL_3}${formatNum(bestPower.value)}`;
    this.btn_log.visible = Boolean(bestTime);
    // The handler holds on to the records of this reply, so the log opens without another request.
    btnAddClick(this.btn_log, this, () =>
      ServiceHub.ui.showView({ name: UIName.UI_Name_XiuLianTaLog, args: [records], zorder: UI_ZORDER.ZORDER_2nd_UI }),
    );
  }

  private challenge(): void {
    // Closes without waiting for the reply, so whatever the challenge leads to is handled
    // elsewhere.
    ServiceHub.net.sendMsg({ req: TowerChanllengeRequest, floor: this.floor.id });
    this.close();
  }
  private challengeQuickly(): void {
    ServiceHub.net.sendMsg({ req: TowerChanllengeQuickRequest, floor: this.floor.id });
    this.close();
  }
  private sweep(): void {
    // Passes the dialog along with the floor, so the listener can call `showState` on it once the
    // counts have changed.
    SystemEvents.event(XltFloorEvent.SWEEP, { fdata: this.floor, layer: this });
  }
}
