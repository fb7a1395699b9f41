/*
 * Fills the rates dialog with texts and links its details buttons to the list of heroes of a pool.
 * The rates are ready-made strings from UIText, one list per section, and showRates matches them
 * by position with the fields that the page built.
 */
import { SummonPoolType } from '../../../../../../protocol/enums/shop';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { UIText } from '../../../../../core/text/UIText';
import type { Node } from '../../../../../engine/nodes/node';
import type { Label } from '../../../../../engine/text/label';
import { UIName } from '../../../../../ui/tables/UIName';
import { gameview } from '../../../../../ui/view/gameview';
import { LEGENDARY } from '../summonArt';
import { UI_zhaomushuoming } from './SummonInfoLayer.page';

/** The chances of each star in each pool. */
@gameview('SummonInfoLayer')
export class SummonInfoLayer extends UI_zhaomushuoming {
  constructor() {
    super();
    const titles = [this.lab_title1, this.lab_title2, this.lab_title3, this.lab_title4, this.lab_title5];
    for (const [index, label] of titles.entries()) label.text = UIText.TEXT_SUMMON_INFO_INFO1[index]!;
    this.lab_info1.text = UIText.TEXT_SUMMON_INFO_INFO3;
    showRates(this.box_rates1, UIText.TEXT_SUMMON_INFO_PT);
    showRates(this.box_rates2, UIText.TEXT_SUMMON_INFO_YQ);
    showRates(this.box_rates3, UIText.TEXT_SUMMON_INFO_GJ);
    showRates(this.box_rates4, UIText.TEXT_SUMMON_INFO_JF);
    btnAddClick(this.img_xiangqing1, this, openPool, [SummonPoolType.TYPE_NORMAL]);
    // The numbers of the buttons do not follow the sections: the second section holds button 3 and
    // the third holds button 2.
    btnAddClick(this.img_xiangqing2, this, openPool, [SummonPoolType.TYPE_SUPER]);
    btnAddClick(this.img_xiangqing3, this, openPool, [SummonPoolType.TYPE_FRIEND]);
  }
}

/**
 * The type goes in an array, because the rate view takes its first argument apart as a tuple.
 */
const openPool = (type: SummonPoolType) => ServiceHub.ui.showView(UIName.UI_Name_SummonRate, [type]);

/** The last rate is always that of five stars. */
function showRates(section: Node, rates: readonly string[]): void {
  section.children.forEach((field, index) => {
    // The order of the two labels in a field is fixed by the page: stars above, rate below.
    const [stars, rate] = field.children as readonly Label[];
    // Counts up so that the last rate lands on LEGENDARY: three rates start at LEGENDARY - 2.
    stars!.text = `${LEGENDARY - rates.length + 1 + index}${UIText.TEXT_SUMMON_INFO_INFO2}`;
    rate!.text = rates[index]!;
  });
}
