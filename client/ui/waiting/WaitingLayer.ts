import { PooledSpineSkeleton } from '../../core/ani/PooledSpineSkeleton';
import { GameConfig } from '../../core/config/GameConfig';
import { UIText } from '../../core/text/UIText';
import { dialogs } from '../../engine/dialogs/dialogs';
import { Node } from '../../engine/nodes/node';
import { stage } from '../../engine/nodes/stage';
import { View } from '../../engine/nodes/view';
import { timers } from '../../engine/time/timers';
import { UIConst } from '../tables/UIConst';
import { showTipLayer } from '../toast/TipLayer';
import { gameview } from '../view/gameview';

const SPINNER = 'view_assets/tongyong/ani/wait/skeleton.json';
/** Only the disconnect board lies above it. */
const ZORDER = 10_000_000;
/** An answer that comes sooner needs no sign of waiting. */
const PATIENCE_MS = 3000;
const OVERTIME_MS = 15_000;
/** Developers stop at breakpoints. */
const OVERTIME_DEV_MS = 3_600_000;

const EVERYWHERE = { left: 0, right: 0, top: 0, bottom: 0 };

/** Takes every tap while an answer is awaited, and shows so when that lasts. */
@gameview('WaitingLayer', { modal: false })
export class WaitingLayer extends View {
  private readonly dark = this.addChild(new Node());
  private readonly ani = this.addChild(PooledSpineSkeleton.getOne(SPINNER)!);

  constructor() {
    super();
    // Drawn, since a picture may not come while the connection is bad.
    const { dark } = this;
    dark.on('resize', this, () => dark.graphics.clear().rect(0, 0, dark.width, dark.height, '#000000'));
    Object.assign(dark, { alpha: UIConst.MODAL_ALPHA, ...EVERYWHERE });
    this.addChild(Object.assign(new Node(), { name: 'button', mouseEnabled: true, ...EVERYWHERE }));
    Object.assign(this, { zOrder: ZORDER, ...EVERYWHERE });
  }

  show(showNow: boolean, armOvertime: boolean): void {
    this.visible = true;
    if (armOvertime) {
      timers.once(GameConfig.release === 'dev' ? OVERTIME_DEV_MS : OVERTIME_MS, this, this.overTime);
    }
    this.setSign(showNow);
    if (!showNow) timers.once(PATIENCE_MS, this, this.showWaiting);
  }
  private showWaiting(): void {
    this.setSign(true);
  }
  private setSign(shown: boolean): void {
    this.dark.visible = shown;
    this.ani.visible = shown;
    Object.assign(this.ani, { x: this.width / 2, y: this.height / 2 });
  }
  private overTime(): void {
    showTipLayer(UIText.TEXT_OVERTIME);
    dialogs.closeAll();
    this.closeWaiting();
  }
  closeWaiting(): void {
    this.visible = false;
    timers.clearAll(this);
  }
}

const find = () => stage.find<WaitingLayer>('WaitingLayer');

/** Blocks all taps until `closeWaitLayer`, at the first without a sign. Armed, it gives up by itself after a while. */
export function showWaitLayer(showNow = false, armOvertime = false): void {
  (find() ?? stage.addChild(new WaitingLayer())).show(showNow, armOvertime);
}

export function closeWaitLayer(): void {
  find()?.closeWaiting();
}
