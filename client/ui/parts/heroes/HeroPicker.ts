import { campOf } from '../../../core/general/heroes/heroes';
import { CompareHero } from '../../../core/general/heroes/ordering';
import type { Cell, List } from '../../../engine/controls/list';
import type { Node } from '../../../engine/nodes/node';
import { type OwnHero, showOwnHero } from '../goods/showRewards';
import { wireCamps } from './wireCamps';

interface PickerOptions<H> {
  pick(hero: H): unknown;
  /** Those that are chosen are dimmed and ticked. */
  isChosen?(hero: H): boolean;
  /** Heroes of the formation stand before the others. */
  formationFirst?: boolean;
  /** Shown while the list has nobody. */
  empty?: Node;
}

interface HeroCell {
  img_chosen: Node;
}

/** The player's heroes to choose from, the best first, by camp. It fills the parts `campTabs` and `heroGrid`. */
export class HeroPicker<H extends OwnHero> {
  camp = 0;
  private readonly list: List<HeroCell>;
  private readonly options: PickerOptions<H>;
  private heroes: readonly H[] = [];

  constructor(camps: Node, list: List<HeroCell>, options: PickerOptions<H>) {
    this.list = list;
    this.options = options;
    wireCamps(camps, this, this.choose);
    list.onRender(this, this.showHero);
  }

  show(heroes: readonly H[]): void {
    const sorted = [...heroes];
    CompareHero(sorted, this.options.formationFirst);
    this.heroes = sorted;
    this.choose(this.camp);
  }
  /** A hero that has changed keeps its place. */
  replace(hero: H): void {
    this.heroes = this.heroes.map((old) => (old.code === hero.code ? hero : old));
    this.choose(this.camp);
  }
  /** After the choice changed. */
  refresh(): void {
    this.list.refresh();
  }

  private choose(camp: number): void {
    this.camp = camp;
    this.list.array = camp === 0 ? this.heroes : this.heroes.filter(({ dataId }) => campOf(dataId) === camp);
    if (this.options.empty) this.options.empty.visible = this.list.array.length === 0;
  }
  private showHero(cell: Cell<HeroCell, H>): void {
    const hero = cell.dataSource;
    showOwnHero(cell, hero, () => this.options.pick(hero));
    cell.img_chosen.visible = this.options.isChosen?.(hero) ?? false;
  }
}
