/*
 * Shows the book in a hero's slot beside its next level, and sends the request to upgrade or
 * forget it. The constructor looks up both rows and either fills the part for the next level or
 * takes it out of the layout. Upgrading is sent at once, while forgetting goes through a prompt
 * first. Both requests carry the same `slot` and close the layer in their callback.
 */
import type { ItemValue } from '../../../../../../content/tables/values';
import { StrategyForgetRequest, StrategyUpgradeRequest } from '../../../../../../protocol/messages';
import { GameEvent } from '../../../../../core/events/GameEvent';
import { SystemEvents } from '../../../../../core/events/SystemEvents';
import { held, nameOf } from '../../../../../core/general/holdings';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { getCostShow } from '../../../../../core/general/widgets/costs';
import { UIText } from '../../../../../core/text/UIText';
import { format } from '../../../../../core/utils/string';
import type { Node } from '../../../../../engine/nodes/node';
import type { Picture } from '../../../../../engine/nodes/picture';
import type { Label } from '../../../../../engine/text/label';
import { operation } from '../../../../../net/operation';
import { showPromptBoard } from '../../../../../ui/prompt/showPromptBoard';
import { displayComponents } from '../../../../../ui/reward/displayComponents';
import { gameview } from '../../../../../ui/view/gameview';
import { UI_bingfashengji } from './BingFaChangeLayer.page';
import { type Book, bookRow, showBookCard } from './books';

const COST_NAME = '#624427';

/** The book in a hero's slot: raise it, or forget it. */
@gameview('BingFaChangeLayer')
export class BingFaChangeLayer extends UI_bingfashengji {
  private readonly slot: { hero: string; pos: number };

  constructor([hero, pos, id]: readonly [hero: { readonly code: string }, slot: number, book: number]) {
    super();
    this.slot = { hero: hero.code, pos };
    // The id must belong to an existing book; an empty slot is not handled here, as `BookPanel`
    // opens the learning dialog for it.
    const book = bookRow(id)!;
    // At the last level `upgradeid` is -1, for which `bookRow` gives undefined.
    const next = bookRow(book.upgradeid);
    showBookCard(this.img_now, book);
    if (next) this.showNext(next);
    else this.leaveOutNext();
    btnAddClick(this.btn_upgrade, this, this.ButtonUpgrade);
    btnAddClick(this.btn_forget, this, this.ButtonForget, [book]);
    // Without a next level no costs are on view, so there is nothing to refresh when items change.
    if (next) SystemEvents.on(GameEvent.ITEM_NUMBER_UPDATE, this, this.showNext, [next]);
  }

  private showNext(next: Book): void {
    showBookCard(this.img_next, next);
    // The number of cells is fixed by the page. With a single cost entry the second cell gets
    // undefined and is hidden by `showCost`.
    for (const [index, cell] of this.box_costs.children.entries()) this.showCost(cell, next.costValue[index]);
  }
  private showCost(cell: Node, cost: ItemValue | undefined): void {
    // An entry whose type is 0 or less counts as no cost, just like a missing one.
    cell.visible = cost !== undefined && cost.type > 0;
    if (!cost || !cell.visible) return;
    const { type, id, count } = cost;
    const icon = cell.find('img_bg')!.find<Picture>('img_icon');
    const label = cell.find<Label>('lab_cost')!;
    displayComponents(icon, cell.find<Label>('lab_name'), null, { color: COST_NAME }, { type, id }, true);
    getCostShow(label, held({ type, id }), count);
  }
  private leaveOutNext(): void {
    this.box_next.visible = this.btn_upgrade.visible = false;
    // Takes out the height of the hidden box but leaves 16 as a gap: 700 - (400 - 16) = 316.
    this.img_panel.height -= this.box_next.height - 16;
    // With the upgrade button gone, the remaining one moves to the middle.
    this.btn_forget.centerX = 0;
  }

  private ButtonUpgrade(): void {
    operation(StrategyUpgradeRequest)(this.slot, this, () => this.close());
  }
  private ButtonForget({ forgetValue, rewardValue }: Book): void {
    // A price without a name is treated as no price, and its sentence is left out of the question.
    const hasPrice = nameOf(forgetValue) !== '';
    const question =
      UIText.TEXT_BINGFA_FORGET_TIP1 +
      (hasPrice ? format(UIText.TEXT_BINGFA_FORGET_TIP2, forgetValue.count) : '') +
      format(UIText.TEXT_BINGFA_FORGET_TIP3, rewardValue.count) +
      UIText.TEXT_BINGFA_FORGET_TIP4;
    // Confirming the prompt runs `forget`; the other answer has null and so no callback. The board
    // may be absent, hence the optional call.
    showPromptBoard(question, 2, this, [this.forget, null])?.SetAlign('left');
  }
  private forget(): void {
    operation(StrategyForgetRequest)(this.slot, this, () => this.close());
  }
}
