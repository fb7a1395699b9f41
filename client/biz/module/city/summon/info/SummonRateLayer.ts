/*
 * Lists the heroes that a pool can give, each with its chance, and opens a hero's page in the book
 * on a tap. The pool type comes in as the view's argument, and its table rows are joined into one
 * list that the cells are drawn from.
 */
import type { SummonPoolRow } from '../../../../../../content/tables/city/summonPools';
import type { SummonPoolType } from '../../../../../../protocol/enums/shop';
import { chanceText } from '../../../../../core/cfg/numberText';
import { GameEvent } from '../../../../../core/events/GameEvent';
import { SystemEvents } from '../../../../../core/events/SystemEvents';
import type { CellOf } from '../../../../../engine/controls/list';
import { UI_SHOW_TYPE } from '../../../../../ui/tables/UIConst';
import { UIName } from '../../../../../ui/tables/UIName';
import { gameview } from '../../../../../ui/view/gameview';
import { HeroMgr } from '../../../main-menu/role/HeroMgr';
import { SummonMgr } from '../SummonMgr';
import { showHeroCell } from '../showHeroCell';
import { UI_zm_chakan } from './SummonRateLayer.page';

/**
 * Taken from the table's own row type, so the two cannot drift apart.
 */
type Chance = SummonPoolRow['rewardValue'][number];

/** Every hero of one pool with its chance. */
@gameview('SummonRateLayer')
export class SummonRateLayer extends UI_zm_chakan {
  constructor([type]: readonly [type: SummonPoolType]) {
    super();
    // A pool may have several rows: two with 3 and 2 rewards give five cells, in table order.
    // Nothing is merged, so a hero listed twice appears twice.
    const chances = SummonMgr.getSummonPoolByType(type).flatMap(({ rewardValue }) => rewardValue);
    this.list_array4.onRender(this, this.showChance).array = chances;
  }

  private showChance({ img_bg, lab_rate, dataSource }: CellOf<SummonRateLayer['list_array4'], Chance>): void {
    showHeroCell(img_bg, { dataId: dataSource.id }, openBook);
    lab_rate.text = chanceText(dataSource.probability);
  }
}

function openBook({ dataId }: { dataId: number }): void {
  const row = HeroMgr.getTable('HERO_COLLECTION').rows.find(({ condition }) => condition.includes(dataId));
  // A hero without an entry in the collection has no page to open, so the tap does nothing.
  if (!row) return;
  // The book gets the row and, as the list that goes with it, that row alone.
  const request = { view: UIName.UI_Name_RoleBook, showType: UI_SHOW_TYPE.TYPE_SHOW, args: [[row, [row]]] };
  SystemEvents.event(GameEvent.OPEN_FUNC, request);
}
