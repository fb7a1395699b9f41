/*
 * Shows the books of one level at a time and opens the skill of a tapped one. A change of tab runs
 * `showLevel`, which gives the list a new array; `showBook` then draws each cell and binds its tap
 * to that cell's book.
 */
import { onTap } from '../../../../../core/general/widgets/taps';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import type { CellOf } from '../../../../../engine/controls/list';
import { UIName } from '../../../../../ui/tables/UIName';
import { gameview } from '../../../../../ui/view/gameview';
import { UI_bingfayulan } from './BingFaLookLayer.page';
import { type Book, booksOfLevel, showBookIcon } from './books';

/** All books, level by level. */
@gameview('BingFaLookLayer')
export class BingFaLookLayer extends UI_bingfayulan {
  constructor() {
    super();
    this.list_book.onRender(this, this.showBook);
    this.tab_level.on('change', this, this.showLevel);
    // The first level is filled in directly, without waiting for a change of tab.
    this.showLevel(0);
  }

  private showLevel(tab: number): void {
    // Tabs count from 0 and levels from 1, so tab 3 shows level 4.
    this.list_book.array = booksOfLevel(tab + 1);
  }
  private showBook(cell: CellOf<BingFaLookLayer['list_book'], Book>): void {
    showBookIcon(cell.img_book, cell.dataSource);
    cell.lab_name.text = cell.dataSource.name;
    onTap(cell, this, this.openSkill, [cell.dataSource]);
  }
  private openSkill({ skillid }: Book): void {
    ServiceHub.ui.showView(UIName.UI_Name_SkillInfo, [skillid]);
  }
}
