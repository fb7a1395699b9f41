/*
 * Shows the heroes that can be placed as a list filtered by camp, and passes taps on to its host.
 * The host assigns heroes and then calls refresh, which cuts and filters them for the list; each
 * drawn cell asks the host whether its hero is placed. The list starts short and grows to full
 * length when it is scrolled to its end or a camp is chosen. While the host is busy, the camp
 * cannot be changed.
 */
import { RewardType } from '../../../../../../protocol/enums/reward';
import { RoleShowInfoType } from '../../../../../core/enums/popups';
import { campOf } from '../../../../../core/general/heroes/heroes';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import type { CellOf } from '../../../../../engine/controls/list';
import type { PointerEvent } from '../../../../../engine/input/pointer';
import type { Node, Point } from '../../../../../engine/nodes/node';
import { onGesture } from '../../../../../ui/parts/controls/onGesture';
import { markCamp, wireCamps } from '../../../../../ui/parts/heroes/wireCamps';
import { UIName } from '../../../../../ui/tables/UIName';
import { ItemGridCtrl } from '../../../../common/component/ItemGridCtrl';
import type { SlotHero } from '../formatRecord';
import type { BoardPage } from './BoardPage';

export type StagePoint = Pick<PointerEvent, 'stageX' | 'stageY'>;
type HeroCell = CellOf<BoardPage['list_array'], SlotHero>;

interface BenchHost {
  readonly isBusy: boolean;
  isPlaced(hero: SlotHero): boolean;
  select(hero: SlotHero, at: StagePoint): void;
}

const FIRST_SHOWN = 15;
const HOLD_MS = 1000;

/** The list below the slots, by camp. A tap selects a hero, a long press opens its card. */
export class HeroBench {
  /** Sorted. */
  heroes: readonly SlotHero[] = [];
  private camp = 0;
  private showNum = FIRST_SHOWN;
  private readonly page: BoardPage;
  private readonly host: BenchHost;

  constructor(page: BoardPage, host: BenchHost, drawCell?: (cell: Node, hero: SlotHero) => void) {
    this.page = page;
    this.host = host;
    wireCamps(page.box_camp, this, this.chooseCamp);
    page.list_array.on('scrollEnd', this, this.showAll);
    page.list_array.onRender(this, (cell) => {
      this.showHero(cell);
      drawCell?.(cell, cell.dataSource);
    });
  }

  refresh(): void {
    const { camp, page } = this;
    // The cut comes before the filter, so a limit of 15 would hide a camp's heroes from the
    // sixteenth place on. That is why chooseCamp lifts the limit.
    const shown = this.heroes.slice(0, this.showNum).filter(({ dataId }) => camp === 0 || campOf(dataId) === camp);
    page.list_array.array = shown;
    page.lab_noHero.visible = camp !== 0 && shown.length === 0;
  }

  /** On the stage: the middle of the hero's cell, or the top of the list when that is out of sight. */
  placeOf({ code }: SlotHero): Point {
    const list = this.page.list_array;
    // A hero outside the chosen camp or past the limit is in no cell, and a cell may also lie
    // beyond the edge of the list. Both cases end at the top edge.
    const cell = list.cells.find(({ dataSource }) => (dataSource as SlotHero).code === code);
    const middle = cell?.toStage(cell.width / 2, cell.height / 2);
    return middle && list.contains(middle.x, middle.y) ? middle : list.toStage(list.width / 2, 0);
  }

  private showAll(): void {
    if (this.heroes.length <= this.showNum) return;
    this.showNum = this.heroes.length;
    this.refresh();
  }
  private chooseCamp(camp: number): void {
    if (this.host.isBusy) {
      // The shown camp stays as it was, so the tabs have to mark it again.
      markCamp(this.page.box_camp, this.camp);
      return;
    }
    this.camp = camp;
    // Infinity also covers heroes that are loaded later, and showAll has nothing left to do from
    // then on.
    this.showNum = Number.POSITIVE_INFINITY;
    this.refresh();
    this.page.list_array.scrollTo(0);
  }

  private showHero(cell: HeroCell): void {
    const hero = cell.dataSource;
    // Without its code, or the cell would wear the flag of the general formation.
    const { dataId, star, level, platformLv } = hero;
    cell.img_bg
      .script(ItemGridCtrl)!
      .setData({ type: RewardType.TYPE_HERO, id: dataId, star, level, platformLv }, cell.index);
    cell.img_chosen.visible = this.host.isPlaced(hero);
    // The cell is passed and not the hero, so a tap takes the hero that the cell holds at that
    // moment.
    cell.on('click', this, this.tap, [cell]);
    const hold = () => ServiceHub.ui.showView(UIName.UI_Name_RoleShowInfo, [hero, RoleShowInfoType.TYPE_ALL]);
    onGesture(cell, { hold, holdMs: HOLD_MS });
  }
  private tap(cell: HeroCell, event: PointerEvent): void {
    this.host.select(cell.dataSource, event);
  }
}
