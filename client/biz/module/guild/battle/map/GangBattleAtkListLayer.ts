/*
 * Shows the enemy's forts with power and stars, and leads from a row to the fort chosen. The
 * constructor sets up the row renderer and then hands the first answer to `showWar`, which also
 * takes each later one while the dialog is open.
 */
import { FORT_STARS } from '../../../../../../protocol/enums/guild';
import type { UnionWarFort, UnionWarResponse } from '../../../../../../protocol/messages';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { gameview } from '../../../../../ui/view/gameview';
import { challengeLine, showStars } from '../showParts';
import { chooseEnemyFort } from './chooseFort';
import { UI_jingongyilan } from './GangBattleAtkListLayer.page';

/** The enemy's forts as a list. */
@gameview('GangBattleAtkListLayer')
export class GangBattleAtkListLayer extends UI_jingongyilan {
  /**
   * Replaced by `showWar`. The row buttons read it when tapped, so they pass on the newest answer.
   */
  private war: UnionWarResponse;

  constructor([war]: readonly [war: UnionWarResponse]) {
    super();
    this.war = war;
    btnAddClick(this.btn_ok, this, () => this.close());
    this.list_forts.onRender(this, (row, index) => {
      const { name, power, star }: UnionWarFort = row.dataSource;
      row.lab_name.text = name;
      row.lab_power.text = `${power}`;
      row.img_rubble.visible = star === FORT_STARS;
      showStars(row.box_stars, star);
      // The index is also the fort's place in `oppoForts`, because the list shows that array in
      // its own order. Sorting the rows would open the wrong fort.
      btnAddClick(row.btn_fight, this, () => chooseEnemyFort(this, this.war, index));
    });
    this.showWar(war);
  }

  /** The map beneath has a new answer. */
  showWar(war: UnionWarResponse): void {
    this.war = war;
    this.lab_times.text = challengeLine(war);
    this.list_forts.array = war.oppoForts;
  }
}
