import { RewardType } from '../../../../../../protocol/enums/reward';
import {
  PackageItemNumberRequest,
  PackageItemNumberResponse,
  PackageRequest,
  PackageResponse,
  type RewardRecord,
  StrategyLearnRequest,
  StrategyLearnResponse,
} from '../../../../../../protocol/messages';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { getCostShow } from '../../../../../core/general/widgets/costs';
import { onTap } from '../../../../../core/general/widgets/taps';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import type { CellOf } from '../../../../../engine/controls/list';
import type { Picture } from '../../../../../engine/nodes/picture';
import { INK } from '../../../../../ui/parts/Words';
import { displayComponents } from '../../../../../ui/reward/displayComponents';
import { gameview } from '../../../../../ui/view/gameview';
import { UI_bingfalingwu } from './BingFaAddLayer.page';
import { type Book, booksOfLevel, showBookCard, showBookIcon } from './books';

const priceOf = (book: Book) => book.costValue[0]!;

/** A hero learns a book of the first level into an empty slot. */
@gameview('BingFaAddLayer')
export class BingFaAddLayer extends UI_bingfalingwu {
  private readonly books = booksOfLevel(1);
  private items: readonly RewardRecord[] = [];
  private selectIndex = 0;

  constructor([hero, pos]: readonly [hero: { readonly code: string }, slot: number]) {
    super();
    this.list_book.onRender(this, this.showBook).array = this.books;
    btnAddClick(this.btn_learn, this, this.ButtonLearn, [hero.code, pos]);
    const { sendMsg, listenResponse } = ServiceHub.net;
    listenResponse(PackageItemNumberResponse, { thisObj: this, func: this.PackageItemNumberResponse });
    sendMsg({ req: PackageRequest, type: RewardType.TYPE_ITEM }, PackageResponse, {
      thisObj: this,
      func: this.PackageResponse,
    });
  }

  private get selected(): Book {
    return this.books[this.selectIndex]!;
  }
  private canAfford(book: Book): boolean {
    const { id, count } = priceOf(book);
    return this.items.some(({ dataId, number }) => dataId === id && number >= count);
  }

  private PackageResponse({ pack }: PackageResponse): void {
    if (pack?.type !== RewardType.TYPE_ITEM) return;
    this.items = pack.items;
    this.books.sort((a, b) => Number(this.canAfford(b)) - Number(this.canAfford(a)) || a.id - b.id);
    this.select(this.selectIndex);
  }
  private PackageItemNumberResponse({ item }: PackageItemNumberResponse): void {
    const { type, id, count } = priceOf(this.selected);
    if (item?.type === type && item.dataId === id) getCostShow(this.lab_cost, item.number, count);
  }

  private showBook(cell: CellOf<BingFaAddLayer['list_book'], Book>, index: number): void {
    showBookIcon(cell.img_book, cell.dataSource);
    cell.lab_name.text = cell.dataSource.name;
    cell.img_select.visible = index === this.selectIndex;
    cell.img_can.visible = this.canAfford(cell.dataSource);
    onTap(cell, this, this.select, [index]);
  }
  private select(index: number): void {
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
    getCostShow(this.lab_cost, 0, count);
    ServiceHub.net.sendMsg({ req: PackageItemNumberRequest, type, dataId: id }, null, null, false);
  }

  private ButtonLearn(hero: string, pos: number): void {
    const reply = { thisObj: this, func: () => this.close() };
    ServiceHub.net.sendMsg(
      { req: StrategyLearnRequest, hero, pos, id: this.selected.id },
      StrategyLearnResponse,
      reply,
    );
  }
}

declare module '../../../../../core/hub/views' {
  interface Views {
    BingFaAddLayer: typeof BingFaAddLayer;
  }
}
