/*
 * Fills the preview for one card, whose position arrives from the recruiting page. The constructor
 * finds the rows of that camp, fills the two blocks and stacks them afterwards, because the place
 * of the second follows from the height of the first.
 */
import type { Prize } from '../../../../../../content/tables/goods/itemPools';
import { CfgUtil } from '../../../../../core/cfg/CfgUtil';
import { chanceText } from '../../../../../core/cfg/numberText';
import { Res } from '../../../../../core/res/Res';
import type { CellOf } from '../../../../../engine/controls/list';
import { showItem } from '../../../../../ui/parts/goods/showRewards';
import { flowDown } from '../../../../../ui/parts/layout/flowDown';
import { gameview } from '../../../../../ui/view/gameview';
import { UI_baijiangyulan } from './BaiJiangYuLanLayer.page';

/**
 * The quality that marks a row as the four-star pool; a row with another quality counts for the
 * five-star block.
 */
const FOUR_STARS = 1;
const MARGIN = 8;

/** What the recruitment from one camp can bring, with the chance of each entry. */
@gameview('BaiJiangYuLanLayer')
export class BaiJiangYuLanLayer extends UI_baijiangyulan {
  constructor([position]: readonly [position: number]) {
    super();
    const pools = CfgUtil.getJsonDatasById(Res.Json.JSON_Conscript, 'type', position + 1);
    this.showBlock('4', pools.findLast(({ quality }) => quality === FOUR_STARS)?.itemValue);
    this.showBlock('5', pools.findLast(({ quality }) => quality !== FOUR_STARS)?.itemValue);
    flowDown(0, [this.img_block4, 0], [this.img_block5, MARGIN]);
  }

  /**
   * A missing row arrives as undefined and becomes an empty list, which shows the seal. The height
   * is read after the list has its rows; a sealed block gets 56 + 288 + 8 = 352.
   */
  private showBlock(star: '4' | '5', prizes: readonly Prize[] = []): void {
    const list = this[`list_star${star}`];
    const seal = this[`box_sealed${star}`];
    seal.visible = prizes.length === 0;
    list.onRender(this, this.showPrize).array = prizes;
    this[`img_block${star}`].height = list.y + (seal.visible ? seal : list).height + MARGIN;
  }
  private showPrize(cell: CellOf<BaiJiangYuLanLayer['list_star4'], Prize>): void {
    showItem(cell, cell.dataSource);
    cell.lab_rate.text = chanceText(cell.dataSource.probability);
  }
}
