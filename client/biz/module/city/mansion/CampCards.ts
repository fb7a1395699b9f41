/*
 * Makes a row of cards tappable and shows which one is chosen. A tap just reports its position to
 * the owner; nothing is marked until the owner sets `chosen`, which leaves it free to refuse a
 * tap.
 */
import { onTap } from '../../../../core/general/widgets/taps';
import type { Node } from '../../../../engine/nodes/node';
import { cubicOut } from '../../../../engine/time/ease';
import { tweens } from '../../../../engine/time/tweens';

const LIFT = 24;
const LIFT_MS = 180;

/** Runs the part `campCards`: it tells its owner of taps, and the chosen card rises into a light. */
export class CampCards {
  /** By position. */
  readonly cards: readonly Node[];
  private position: number | undefined;

  constructor(row: Node, owner: object, tap: (position: number) => void) {
    this.cards = row.children.map((place) => place.find('box_lift')!);
    for (const [position, card] of this.cards.entries()) onTap(card.find('img_icon')!, owner, tap, [position]);
  }

  get chosen(): number | undefined {
    return this.position;
  }
  /**
   * With 2 chosen, card 2 is lit and rises to y -24 while the others are shaded and return to 0.
   * With undefined no card is shaded.
   */
  set chosen(chosen: number | undefined) {
    this.position = chosen;
    for (const [position, card] of this.cards.entries()) {
      card.find('img_select')!.visible = position === chosen;
      card.find('img_shade')!.visible = chosen !== undefined && position !== chosen;
      // An earlier choice may still be moving the card, and two tweens would pull at the same `y`.
      tweens.clearAll(card);
      tweens.to(card, { y: position === chosen ? -LIFT : 0 }, LIFT_MS, { ease: cubicOut });
    }
  }
}
