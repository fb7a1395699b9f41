import type { PointerEvent } from '../../../../../engine/input/pointer';
import type { Node } from '../../../../../engine/nodes/node';
import type { BoardPage } from './BoardPage';
import { placesOf } from './showBoard';

interface DragHost {
  /** The animation of the hero in a slot; nothing if there is none, or none may be taken now. */
  figureAt(index: number): string | undefined;
  lift(index: number): void;
  /** Beside all slots it lands where it came from. */
  drop(from: number, to: number): void;
}

/** A finger that moves less than this along both axes taps. */
const STILL = 10;
/** The finger holds a hero by its waist. */
const WAIST = 50;

/** Carries a hero from slot to slot. The board takes the rest of such a touch, so it ends in no tap. */
export class SlotDrag {
  isDragging = false;
  private pressed: { index: number; x: number; y: number } | null = null;
  private readonly page: BoardPage;
  private readonly slots: readonly Node[];
  private readonly host: DragHost;

  constructor(page: BoardPage, host: DragHost) {
    this.page = page;
    this.slots = placesOf(page);
    this.host = host;
    for (const [index, slot] of this.slots.entries()) slot.on('down', this, this.press, [index]);
    page.box_board.on('move', this, this.move).on('up', this, this.release).on('out', this, this.release);
  }

  private press(index: number, { stageX, stageY }: PointerEvent): void {
    const figure = this.host.figureAt(index);
    this.pressed = figure ? { index, x: stageX, y: stageY } : null;
    if (figure) this.page.sk_drag.source = figure;
  }
  private move(event: PointerEvent): void {
    const { pressed, page } = this;
    if (!pressed) return;
    const { stageX, stageY } = event;
    if (!this.isDragging) {
      if (Math.max(Math.abs(stageX - pressed.x), Math.abs(stageY - pressed.y)) < STILL) return;
      this.isDragging = page.sk_drag.visible = true;
      event.capture();
      this.host.lift(pressed.index);
    }
    Object.assign(page.sk_drag, page.box_board.fromStage(stageX, stageY + WAIST));
  }
  private release({ type, stageX, stageY }: PointerEvent): void {
    const { pressed, isDragging } = this;
    this.pressed = null;
    this.isDragging = this.page.sk_drag.visible = false;
    if (!pressed || !isDragging) return;
    const target = type === 'up' ? this.slots.findIndex((slot) => slot.contains(stageX, stageY)) : -1;
    this.host.drop(pressed.index, target < 0 ? pressed.index : target);
  }
}
