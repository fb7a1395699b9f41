import { DataEvents } from '../../../../../core/events/DataEvents';
import { GameEvent } from '../../../../../core/events/GameEvent';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { Res } from '../../../../../core/res/Res';
import { SoundMgr } from '../../../../../core/sound/SoundMgr';
import { pools } from '../../../../../engine/base/pools';
import type { PointerEvent } from '../../../../../engine/input/pointer';
import { Node, type Point } from '../../../../../engine/nodes/node';
import { timers } from '../../../../../engine/time/timers';
import { DRAG_THRESHOLD } from '../../stage/timing';
import type { FightLayer } from '../../view/FightLayer';
import type { BoardEffect } from '../model/Cascade';
import type { CellModel } from '../model/CellModel';
import { SanxiaoConst } from '../model/SanxiaoConst';
import type { SanxiaoModel } from '../model/SanxiaoModel';
import { BoomEffect, BoomObj, EFFECT_Z, Splinters } from './boardEffects';
import { BoardSound, CRUSH_SOUNDS, SPLINTERS } from './boardFiles';
import { CellView, genCellView } from './CellView';

const TAG = '[sanxiao]';
const { GRID_WIDTH, GRID_HEIGHT, getPositionByPos } = SanxiaoConst;
/** The input stays locked so much longer than a move plays. */
const LOCK_MARGIN = 50;

type Host = Pick<FightLayer, 'visible' | 'ctrl'>;

/** The board as it is seen and touched. What its moves crush is told on `DataEvents`. */
export class SanxiaoPanel extends Node {
  /** By column, then row. */
  cellViews: CellView[][] = [];
  private readonly fightView: Host;
  private readonly cellLayer = this.addChild(new Node());
  private model!: SanxiaoModel;
  private isPlaying = false;
  /** The steps of the running move that were not counted yet. */
  private readonly untold = new Set<number>();
  /** Where the finger came down, as long as it may still become a drag. */
  private pressed: Point | null = null;

  constructor(fightView: Host) {
    super();
    this.fightView = fightView;
    this.name = 'SanxiaoPanel';
    this.clipped = true;
  }

  init(model: SanxiaoModel): void {
    this.model = model;
    this.cellViews = model.cells.map((column) => column.map((cell) => this.cellLayer.addChild(genCellView(cell!))));
    this.on('down', this, this.onPress).on('move', this, this.onDrag).on('up', this, this.onRelease);
  }
  /** Nothing more is taken or shown. A move that is still being shown counts as a whole. */
  halt(): void {
    timers.clearAll(this);
    this.isPlaying = true;
    for (const step of [...this.untold]) this.tellCounts(step);
  }
  clear(): void {
    this.cellViews = [];
    this.destroy();
  }

  /** Also while the heroes are still being loaded: their anger would be lost. */
  get isLocked(): boolean {
    return this.isPlaying || this.fightView.ctrl.leftHeros.length === 0;
  }

  /** One tap on a cell. */
  setSelectCell(tapped: CellView): CellModel[] {
    const [changed, effects] = this.model.selectCell(tapped.model.place);
    for (const view of this.cellViews.flat()) view.setSelected(view === tapped && changed.length === 0);
    if (changed.length === 0) return changed;

    this.schedule(effects);
    const ends = changed.flatMap(({ cmd }) => cmd.map(({ runtime, delaytime }) => runtime + delaytime));
    this.isPlaying = true;
    timers.once(Math.max(...ends) + LOCK_MARGIN, this, this.endMove, [effects.length > 0]);
    this.updateViews(changed);
    this.model.cleanCmd();
    return changed;
  }

  private onPress({ target, stageX, stageY }: PointerEvent): void {
    this.pressed = null;
    if (this.isLocked || !(target instanceof CellView)) return;
    if (this.setSelectCell(target).length < 3) this.pressed = { x: stageX, y: stageY };
  }
  private onDrag({ target, stageX, stageY }: PointerEvent): void {
    const { pressed } = this;
    if (!pressed || this.isLocked || !(target instanceof CellView)) return;
    if (Math.max(Math.abs(stageX - pressed.x), Math.abs(stageY - pressed.y)) < DRAG_THRESHOLD) return;
    this.pressed = null;
    this.setSelectCell(target);
  }
  private onRelease(): void {
    this.pressed = null;
  }

  private updateViews(changed: readonly CellModel[]): void {
    const known = new Map(this.cellViews.flat().map((view) => [view.model, view]));
    for (const cell of changed) {
      const view = known.get(cell) ?? this.cellLayer.addChild(genCellView(cell));
      view.updateView();
      if (!cell.isDeath) this.cellViews[cell.posX]![cell.posY] = view;
    }
  }
  private endMove(hasCrushed: boolean): void {
    this.isPlaying = false;
    const views = this.cellLayer.children.filter((child) => child instanceof CellView);
    if (views.length > GRID_WIDTH * GRID_HEIGHT) {
      console.error(TAG, 'numChildren is Wrong');
      for (const view of views) if (view.model.isDeath) view.recover();
    }
    if (!hasCrushed) return;
    DataEvents.emit(GameEvent.Event_ADDSANXIAOSTEP);
    DataEvents.emit(GameEvent.Event_SANXIAOSTEPEND);
  }

  private schedule(effects: readonly BoardEffect[]): void {
    const at = (ms: number, run: () => void) => timers.once(ms, this, run);
    const sounded = new Set<string>();
    for (const effect of effects) {
      at(effect.playTime, () => this.show(effect));
      // A board that goes at one blow sounds once, not forty times as loud.
      const sound = soundOf(effect);
      const moment = `${sound} ${effect.playTime}`;
      if (!sounded.has(moment)) at(effect.playTime, () => SoundMgr.playEffect(sound));
      sounded.add(moment);
      if (effect.action !== 'crush' || this.untold.has(effect.step)) continue;
      this.untold.add(effect.step);
      at(effect.playTime, () => this.tellCounts(effect.step));
    }
  }
  private show(effect: BoardEffect): void {
    const point = getPositionByPos(effect.pos.x, effect.pos.y);
    switch (effect.action) {
      case 'crush':
        pools.take(Splinters, SPLINTERS[effect.type]).showAt(this, point);
        ServiceHub.animation.playAni(Res.Ani.ani_sanxiao_boom, {
          toPLay: { loop: false },
          autoRecover: true,
          layout: { parent: this, ...point, zOrder: EFFECT_Z },
        });
        break;
      case 'shakeUI':
        ServiceHub.fight.shakeScene(this.fightView);
        pools.take(BoomEffect).showAt(this, point);
        break;
      default:
        pools.take(BoomObj).showAt(this, point, effect.action === 'rowBomb' ? 90 : 0);
    }
  }
  private tellCounts(step: number): void {
    this.untold.delete(step);
    const counts = this.model.OBJECTS_LIST[step];
    if (counts) DataEvents.emit(GameEvent.Event_SANXIAO, [counts]);
    else console.error(TAG, `no OBJECTS ${step}`);
  }
}

function soundOf(effect: BoardEffect): string {
  if (effect.action === 'crush') return CRUSH_SOUNDS[Math.min(effect.step, CRUSH_SOUNDS.length - 1)]!;
  return effect.action === 'shakeUI' ? BoardSound.wave : BoardSound.beam;
}
