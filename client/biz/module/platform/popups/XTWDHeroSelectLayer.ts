/*
 * Offers the heroes that are neither elders nor seated, and hands the chosen one to the caller's
 * `take`. The list follows the hero replies while it is open, and one hero at most is chosen.
 * Seating is left to the caller.
 */
import type { HeroRecord, HerosResponse } from '../../../../../protocol/messages';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { gameview } from '../../../../ui/view/gameview';
import { HeroMgr } from '../../main-menu/role/HeroMgr';
import { type PickerCell, showPickable } from '../../main-menu/role/stars/pickers/heroCell';
import { UI_qingxuanzeyingxion } from './popups.page';

type Args = readonly [mode: 0, elders: readonly HeroRecord[], take: (hero: HeroRecord) => void];

/** Picks the hero for a slot. */
@gameview('XTWDHeroSelectLayer', { rootThrough: true })
export class XTWDHeroSelectLayer extends UI_qingxuanzeyingxion {
  private readonly elders: readonly HeroRecord[];
  private chosen: HeroRecord | undefined;

  constructor([, elders, take]: Args) {
    super();
    this.elders = elders;
    this.list_array.onRender(this, this.showHero);
    btnAddClick(this.btn_no, this, () => this.close());
    btnAddClick(this.btn_ok, this, () => {
      // Without a choice the button just closes.
      if (this.chosen) take(this.chosen);
      this.close();
    });
    HeroMgr.liveHeros(this, this.onHeros);
  }

  private onHeros({ heros }: HerosResponse): void {
    // A `platformLv` of -1 marks a hero without a seat. The order is by stars, then level, both
    // falling, then by `dataId`. `filter` makes a new array, so the sort leaves the reply's list
    // alone.
    const offered = heros
      .filter(({ code, platformLv }) => platformLv === -1 && !this.elders.some((elder) => elder.code === code))
      .sort((a, b) => b.star - a.star || b.level - a.level || a.dataId - b.dataId);
    // Finds the choice again by code, because a new reply may bring new objects and `showHero`
    // compares by identity. If the hero is no longer offered, the choice is dropped.
    this.chosen = offered.find(({ code }) => code === this.chosen?.code);
    this.list_array.array = offered;
    this.box_empty.visible = offered.length === 0;
  }

  private showHero(cell: PickerCell<HeroRecord>): void {
    const hero = cell.dataSource;
    showPickable(cell, hero, { chosen: hero === this.chosen }, () => this.toggle(hero));
  }

  private toggle(hero: HeroRecord): void {
    if (this.chosen === hero) this.chosen = undefined;
    else this.chosen ??= hero;
    this.list_array.refresh();
  }
}
