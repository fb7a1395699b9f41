/*
 * Lets the player pick a first-level book and sends the request to learn it into the given slot.
 * The constructor sorts the books once, binds the list and the button, and then selects the first
 * book. Everything drawn follows from `selectIndex`: a tap or a change in the number of items runs
 * `select`, which redraws the shelf, the card and the price.
 */
import { StrategyLearnRequest } from '../../../../../../protocol/messages';
import { GameEvent } from '../../../../../core/events/GameEvent';
import { SystemEvents } from '../../../../../core/events/SystemEvents';
import { held } from '../../../../../core/general/holdings';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { getCostShow, isEnoughItem } from '../../../../../core/general/widgets/costs';
import { onTap } from '../../../../../core/general/widgets/taps';
import type { CellOf } from '../../../../../engine/controls/list';
import type { Picture } from '../../../../../engine/nodes/picture';
import { operation } from '../../../../../net/operation';
import { INK } from '../../../../../ui/parts/Words';
import { displayComponents } from '../../../../../ui/reward/displayComponents';
import { gameview } from '../../../../../ui/view/gameview';
import { UI_bingfalingwu } from './BingFaAddLayer.page';
import { type Book, booksOfLevel, showBookCard, showBookIcon } from './books';

/**
 * Only the first cost entry is shown and checked here, so a first-level book must have at least
 * one.
 */
const priceOf = (book: Book) => book.costValue[0]!;
const canAfford = (book: Book) => isEnoughItem([priceOf(book)]);

/** A hero learns a book of the first level into an empty slot. */
@gameview('BingFaAddLayer')
export class BingFaAddLayer extends UI_bingfalingwu {
  private readonly books = booksOfLevel(1);
  private selectIndex = 0;

  constructor([hero, pos]: readonly [hero: { readonly code: string }, slot: number]) {
    super();
    // Books that can be paid come first, then lower ids. The order is not renewed when items
    // change, so `selectIndex` keeps pointing at the same book.
    this.books.sort((a, b) => Number(canAfford(b)) - Number(canAfford(a)) || a.id - b.id);
    this.list_book.onRender(this, this.showBook);
    btnAddClick(this.btn_learn, this, this.ButtonLearn, [hero.code, pos]);
    // Selecting the same index again brings the affordable marks and the held amount up to date.
    SystemEvents.on(GameEvent.ITEM_NUMBER_UPDATE, this, () => this.select(this.selectIndex));
    this.select(0);
  }

  private get selected(): Book {
    return this.books[this.selectIndex]!;
  }

  private showBook(cell: CellOf<BingFaAddLayer['list_book'], Book>, index: number): void {
    showBookIcon(cell.img_book, cell.dataSource);
    cell.lab_name.text = cell.dataSource.name;
    cell.img_select.visible = index === this.selectIndex;
    cell.img_can.visible = canAfford(cell.dataSource);
    onTap(cell, this, this.select, [index]);
  }
  private select(index: number): void {
    // The index must be set before the list is filled, since `showBook` compares each cell with
    // it.
    this.selectIndex = index;
    this.list_book.array = this.books;
    showBookCard(this.img_detail, this.selected);
    const { type, id, count } = priceOf(this.selected);
    displayComponents(
      this.img_bg.find<Picture>('img_icon'),
      this.lab_costname,
      null,
      { color: INK },
      { type, id },
      true,
    );
    getCostShow(this.lab_cost, held({ type, id }), count);
  }

  private ButtonLearn(hero: string, pos: number): void {
    // The layer closes only in the callback. When the server refuses, for instance because the
    // hero already knows the book, it stays open for another choice.
    operation(StrategyLearnRequest)({ hero, pos, id: this.selected.id }, this, () => this.close());
  }
}
