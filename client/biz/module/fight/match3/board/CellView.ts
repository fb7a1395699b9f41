import type { HyperSkeleton } from '../../../../../core/ani/HyperSkeleton';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { Res } from '../../../../../core/res/Res';
import { pools } from '../../../../../engine/base/pools';
import type { TimeLine } from '../../../../../engine/time/timeLine';
import type { CellModel } from '../model/CellModel';
import { CELL_STATUS, CELL_TYPE, SanxiaoConst } from '../model/SanxiaoConst';
import { CellLight, EFFECT_Z } from './boardEffects';
import { UI_sanxiao_cell } from './CellView.page';
import { cellLine } from './cellLine';

const POOL = 'CellView';
const { CELL_PATHS, CELL_PATHS_1, getPositionByPos } = SanxiaoConst;

/** One gem on the board. */
export class CellView extends UI_sanxiao_cell {
  inPool?: boolean;
  model!: CellModel;
  private line: TimeLine | null = null;
  private light: CellLight | null = null;
  private arrow: HyperSkeleton | null = null;

  init(model: CellModel): void {
    this.model = model;
    Object.assign(this, getPositionByPos(model.initX, model.initY), {
      visible: true,
      rotation: 0,
      scaleX: 1,
      scaleY: 1,
    });
    this.updateStatus();
  }

  /** Plays the commands that a move has left on its cell. */
  updateView(): void {
    // A rainbow may have striped it.
    if (this.model.isStriped) this.updateStatus();
    this.endLine();
    this.line = cellLine(this, this.model.cmd);
    if (this.model.isDeath) this.line.once('complete', this, this.recover);
    this.line.play();
  }

  updateStatus(): void {
    const { type, status, isStriped } = this.model;
    this.clearStripe();
    this.img_gem.skin = CELL_PATHS[type];
    if (!isStriped || type === CELL_TYPE.TYPE_八卦) return;
    this.img_gem.skin = this.img_glow.skin = CELL_PATHS_1[type];
    this.img_glow.visible = true;
    this.ani_glow.play(0, true);
    const middle = { x: this.width / 2, y: this.height / 2 };
    this.light = pools.take(CellLight).showAt(this, middle);
    this.arrow = ServiceHub.animation.playAni(Res.Ani.ani_sanxiao_DIR, {
      toPLay: { loop: true },
      layout: { parent: this, ...middle, zOrder: EFFECT_Z },
    });
    this.arrow.rotation = status === CELL_STATUS.STATUS_VERTICAL ? 0 : 90;
  }

  get isSelected(): boolean {
    return this.img_chosen.visible;
  }
  setSelected(selected: boolean): void {
    if (selected === this.isSelected) return;
    this.img_chosen.visible = selected;
    this.zOrder = Number(selected);
    if (selected) this.ani_chosen.play(0, true);
    else this.ani_chosen.stop();
    this.ani_chosen.time = 0;
  }

  recover(): void {
    pools.give(this, POOL);
  }
  onRecover(): void {
    this.endLine();
    this.setSelected(false);
    this.clearStripe();
    this.removeSelf();
  }
  /** Its board may be destroyed; the gem goes home instead. */
  override destroy(): void {
    this.recover();
  }

  /** A quick player moves a gem again while it still settles. */
  private endLine(): void {
    const { line } = this;
    if (!line) return;
    this.line = null;
    line.stop();
    line.time = line.duration;
  }
  private clearStripe(): void {
    this.img_glow.visible = false;
    this.ani_glow.stop();
    this.light?.recover();
    if (this.arrow) this.arrow.rotation = 0;
    this.arrow?.recover();
    this.light = this.arrow = null;
  }
}

export function genCellView(model: CellModel): CellView {
  const view = pools.takeNamed(POOL, () => new CellView());
  view.init(model);
  return view;
}
