import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { Res } from '../../../../core/res/Res';
import { UIText } from '../../../../core/text/UIText';
import { showItem } from '../../../../ui/parts/goods/showRewards';
import { UI_shenmokachi_renwuxiangqing1 } from './FavouriteChoice.page';

/** The pop-up in which the favourite of a pool is chosen. Each pool has its own way to `choose`. */
export abstract class FavouriteChoice extends UI_shenmokachi_renwuxiangqing1 {
  private marked: number;

  /** The heroes as their prizes, and the place of the present favourite among them. */
  constructor(heroes: readonly { type: number; id: number }[], favourite: number) {
    super();
    this.marked = favourite;
    // Five or six stand in rows of three.
    if (heroes.length <= 6) Object.assign(this.list_array, { repeatX: 3, x: 100, width: 380 });
    this.list_array.onRender(this, (cell, index) => {
      const { type, id } = heroes[index]!;
      showItem(cell, { type, id }, () => this.mark(index));
      cell.lab_hero.text = CfgUtil.getJsonDataById(Res.Json.JSON_HeroData, 'id', id)?.name ?? '';
      cell.img_select.visible = cell.img_tick.visible = index === this.marked;
    }).array = heroes;
    btnAddClick(this.btn_ok, this, () => (heroes[this.marked] ? this.choose(this.marked) : this.close()));
  }

  /** Asks the server, and calls `chosen` when it agrees. */
  protected abstract choose(index: number): void;

  protected chosen(): void {
    ServiceHub.ui.floatTips(UIText.TEXT_ACT_SMKC_SETTING_INFO2);
    this.close();
  }

  private mark(index: number): void {
    this.marked = index;
    this.list_array.refresh();
  }
}
