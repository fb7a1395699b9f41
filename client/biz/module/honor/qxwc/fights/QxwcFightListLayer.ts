/*
 * Lets the player put together a team of up to six heroes and sends their codes to the server.
 * Taps in the picker and the automatic choice both change `team`, and `showTeam` then redraws the
 * total power, the slots and the picker's marks from it. Heroes are compared by identity, so the
 * picker and the team must hold the same record objects.
 */
import { Result } from '../../../../../../protocol/enums/result';
import { RewardType } from '../../../../../../protocol/enums/reward';
import { type HeroRecord, WuchaoFormatRequest, type WuchaoUIResponse } from '../../../../../../protocol/messages';
import { campOf, lineOf } from '../../../../../core/general/heroes/heroes';
import { CompareHero } from '../../../../../core/general/heroes/ordering';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import type { CellOf } from '../../../../../engine/controls/list';
import { showItem } from '../../../../../ui/parts/goods/showRewards';
import { HeroPicker } from '../../../../../ui/parts/heroes/HeroPicker';
import { gameview } from '../../../../../ui/view/gameview';
import { UI_qxwc_chuzhan } from './QxwcFightListLayer.page';

const SLOTS = 6;

/** The team for a run through the vault. The hall closes it once the run has begun. */
@gameview('QxwcFightListLayer')
export class QxwcFightListLayer extends UI_qxwc_chuzhan {
  private readonly candidates: HeroRecord[];
  private team: HeroRecord[] = [];
  private readonly picker = new HeroPicker<HeroRecord>(this.box_camp, this.list_hero, {
    pick: (hero) => this.toggle(hero),
    isChosen: (hero) => this.team.includes(hero),
    empty: this.box_empty,
  });

  constructor({ heros }: WuchaoUIResponse) {
    super();
    // Heroes whose `dataId` has no camp are left out of both the picker and the automatic choice.
    // The filter also makes a new array, so ordering it leaves the list in the response as it
    // came.
    this.candidates = heros.filter(({ dataId }) => campOf(dataId) !== undefined);
    CompareHero(this.candidates);
    this.picker.show(this.candidates);
    this.list_team.onRender(this, this.showSlot);
    btnAddClick(this.btn_auto, this, this.chooseBest);
    btnAddClick(this.btn_enter, this, this.enter);
    this.showTeam();
  }

  private hasLineOf({ dataId }: HeroRecord): boolean {
    return this.team.some((member) => lineOf(member.dataId) === lineOf(dataId));
  }
  /**
   * A chosen hero leaves, and those after it move up a slot. A hero of a line already present is
   * refused with an error, even when the team is full, while a seventh hero of a new line is
   * ignored without a word.
   */
  private toggle(hero: HeroRecord): void {
    if (this.team.includes(hero)) this.team = this.team.filter((member) => member !== hero);
    else if (this.hasLineOf(hero)) ServiceHub.ui.showError(Result.FormatSameHero);
    else if (this.team.length < SLOTS) this.team.push(hero);
    this.showTeam();
  }
  /**
   * Drops the choice made by hand and walks the ordered candidates, taking the first of each line
   * until six are in. It ranges over all candidates, whatever camp the picker shows.
   */
  private chooseBest(): void {
    this.team = [];
    for (const hero of this.candidates) if (this.team.length < SLOTS && !this.hasLineOf(hero)) this.team.push(hero);
    this.showTeam();
  }

  private showTeam(): void {
    this.lab_power.text = `${this.team.reduce((sum, { battlepower }) => sum + battlepower, 0)}`;
    // The array has six entries whatever the team's size: with two heroes the last four are
    // undefined, and `showSlot` draws them as free.
    this.list_team.array = Array.from({ length: SLOTS }, (_, index) => this.team[index]);
    this.picker.refresh();
  }
  private showSlot(cell: CellOf<QxwcFightListLayer['list_team'], HeroRecord | undefined>): void {
    const hero = cell.dataSource;
    cell.box_free.visible = !hero;
    cell.img_bg.visible = hero !== undefined;
    if (hero)
      showItem(cell, { type: RewardType.TYPE_HERO, id: hero.dataId, star: hero.star, level: hero.level }, () => {});
  }

  /**
   * An empty team sends nothing.
   */
  private enter(): void {
    const heros = this.team.map(({ code }) => code);
    if (heros.length > 0) ServiceHub.net.sendMsg({ req: WuchaoFormatRequest, heros });
  }
}
