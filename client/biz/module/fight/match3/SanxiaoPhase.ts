import { DataEvents } from '../../../../core/events/DataEvents';
import { GameEvent } from '../../../../core/events/GameEvent';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { Res } from '../../../../core/res/Res';
import type { Node, Point } from '../../../../engine/nodes/node';
import { Picture } from '../../../../engine/nodes/picture';
import { backOut, cubicOut } from '../../../../engine/time/ease';
import { tweens } from '../../../../engine/time/tweens';
import { POS_SWITCH_TIME } from '../stage/timing';
import { charge } from './anger';
import { BoardSkin } from './board/boardFiles';
import { SanxiaoPanel } from './board/SanxiaoPanel';
import { cellsPerPoint, movesAllowed } from './limits';
import { makeRoom, type PhasePage } from './makeRoom';
import type { CrushCounts } from './model/Cascade';
import { CELL_TYPE, ELEMENTS, type Element, SanxiaoConst, SLOT_OF } from './model/SanxiaoConst';
import { SanxiaoModel } from './model/SanxiaoModel';
import { ICON_SCALE } from './sanxiaoArea';

const POP_MS = 200;
const FLIGHT_MS = 300;
const STAGGER_MS = 50;
/** Above a hero's feet. */
const CHEST = 75;
/** Any further, and a gap would open between the tray and the background that follows it. */
const SUNK = 690;

/** The moves before a fight: what they crush becomes the anger of the left heroes. */
export class SanxiaoPhase {
  readonly model = new SanxiaoModel();
  readonly board: SanxiaoPanel;
  private readonly view: PhasePage;
  private readonly onLastMove: () => void;
  private readonly putBack: () => void;
  /** Crushed cells that have not yet become anger. */
  private readonly counters: Record<Element, number> = { 1: 0, 2: 0, 3: 0, 4: 0, 5: 0 };
  private readonly movesScale: number;
  private moves = 0;

  constructor(view: PhasePage, onLastMove: () => void) {
    this.view = view;
    this.onLastMove = onLastMove;
    this.putBack = makeRoom(view);
    this.movesScale = view.fot_bushu.scaleX;
    view.img_tray.skin = BoardSkin.tray;
    view.panel.visible = true;
    this.showCounters();
    this.showMoves();

    this.model.init();
    this.board = view.sanxiaopanel.addChild(new SanxiaoPanel(view));
    this.board.setSize(view.sanxiaopanel.width, view.sanxiaopanel.height);
    this.board.init(this.model);
    DataEvents.on(GameEvent.Event_SANXIAO, this, this.updateSanxiao);
    DataEvents.on(GameEvent.Event_ADDSANXIAOSTEP, this, this.addSanxiaoStep);
    DataEvents.on(GameEvent.Event_SANXIAOSTEPEND, this, this.SanxiaoStepEnd);
  }

  /** The board takes no more moves, and sinks out of sight while the fighters walk down to their places. */
  leave(done: () => void): void {
    const { panel, img_bg, btn_fight, btn_des } = this.view;
    const ms = ServiceHub.fight.realPlayTime(POS_SWITCH_TIME);
    this.board.halt();
    btn_fight.visible = btn_des.visible = false;
    tweens.to(img_bg, { y: 0 }, ms, { delay: ms });
    tweens.to(panel, { y: SUNK }, ms, { delay: ms, done });
  }
  clear(): void {
    const { panel, img_bg } = this.view;
    DataEvents.offTarget(this);
    this.board.clear();
    for (const node of [panel, img_bg]) tweens.clearAll(node);
    Object.assign(panel, { visible: false, y: 0 });
    this.putBack();
  }

  private updateSanxiao([counts]: [CrushCounts]): void {
    for (const element of ELEMENTS) {
      const crushed = counts[element];
      if (!crushed) continue;
      this.counters[element] += crushed;
      pop(this.view[`img_sanxiao${element}`], 1.2, ICON_SCALE, POP_MS);
      pop(this.view[`lab_sanxiao${element}`], 1.2, 1, POP_MS, STAGGER_MS);
      this.checkSanxiaoAnger(element);
    }
    this.showCounters();
  }
  private checkSanxiaoAnger(element: Element): void {
    const points = Math.floor(this.counters[element] / cellsPerPoint());
    this.counters[element] %= cellsPerPoint();
    this.addAnger(element, points);
  }
  private addAnger(element: Element, points: number): void {
    const hero = this.view.getHeroByPos(SLOT_OF[element]);
    if (points === 0 || !hero) return;
    if (!charge(hero, points, this.view.getHeroByPos(SLOT_OF[CELL_TYPE.TYPE_八卦]))) return;
    const icon = this.view[`img_sanxiao${element}`];
    const from = icon.toStage(icon.width / 2, icon.height / 2);
    const to = this.view.fightLayer.toStage(hero.x, hero.y - CHEST);
    this.flyIcon(SanxiaoConst.CELL_PATHS[element], from, to, () => hero.showHurtEffect(Res.Fight.AniZengyi));
  }
  /** Between points of the stage. The icons belong to the fight view, since the last ones outlive the board. */
  private flyIcon(skin: string, from: Point, to: Point, done: () => void): void {
    const { view } = this;
    const count = cellsPerPoint();
    for (let i = 0; i < count; i++) {
      const icon = view.addChild(new Picture());
      Object.assign(icon, { skin, blend: 'add', anchorX: 0.5, anchorY: 0.5 }, view.fromStage(from.x, from.y));
      const { x, y } = view.fromStage(to.x, to.y);
      const delay = i * STAGGER_MS;
      const arrive = () => {
        icon.destroy();
        if (i === count - 1) done();
      };
      // Up first and then across, which makes an arc.
      tweens.to(icon, { y }, FLIGHT_MS, { delay, ease: cubicOut });
      tweens.to(icon, { x, scaleX: 0.4, scaleY: 0.4 }, FLIGHT_MS, { delay, done: arrive });
    }
  }

  private addSanxiaoStep(): void {
    this.moves++;
    this.showMoves();
    pop(this.view.fot_bushu, 1.6 * this.movesScale, this.movesScale, 2 * POP_MS);
  }
  private SanxiaoStepEnd(): void {
    if (this.moves >= movesAllowed()) this.onLastMove();
  }

  private showCounters(): void {
    for (const element of ELEMENTS)
      this.view[`lab_sanxiao${element}`].text = `${this.counters[element]}/${cellsPerPoint()}`;
  }
  private showMoves(): void {
    this.view.fot_bushu.text = movesAllowed() - this.moves;
    this.view.img_huiban.visible = this.moves >= movesAllowed();
  }
}

function pop(node: Node, from: number, to: number, ms: number, delay = 0): void {
  node.scaleX = node.scaleY = from;
  tweens.to(node, { scaleX: to, scaleY: to }, ms, { ease: backOut, delay, replace: true });
}
