/*
 * Lets the player choose up to maxNum heroes of one line and gives them to a callback. selectList
 * is the state that changes: toggle edits it, rewrites the counter and refreshes the list, and
 * showHero reads it to mark the chosen cells. The caller hears of the choice in confirm, so the
 * plain close button drops it.
 */
import type { HeroRecord } from '../../../../../../../protocol/messages';
import { HeroSelectMode } from '../../../../../../core/enums/popups';
import { lineOf } from '../../../../../../core/general/heroes/heroes';
import { btnAddClickWithName } from '../../../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../../../core/hub/ServiceHub';
import { UIText } from '../../../../../../core/text/UIText';
import { gameview } from '../../../../../../ui/view/gameview';
import { chosenText, type PickerCell, showPickable } from './heroCell';
import { UI_shengxingxuanzhong } from './picker.page';

type Picked = (heroes: HeroRecord[]) => unknown;

type HeroSelectArgs = readonly [
  showType: HeroSelectMode,
  roleBagList: readonly HeroRecord[],
  preselected: readonly HeroRecord[],
  maxNum: number,
  take: Picked,
];

/** Picks heroes of one line from those that its caller offers. */
@gameview('HeroSelectLayer')
export class HeroSelectLayer extends UI_shengxingxuanzhong {
  private readonly selectList: HeroRecord[];
  private readonly maxNum: number;

  constructor([showType, roleBagList, preselected, maxNum, take]: HeroSelectArgs) {
    super();
    // A copy, because toggle splices in place and the caller's array must stay as it is.
    this.selectList = [...preselected];
    this.maxNum = maxNum;
    this.lab_tip.visible = showType === HeroSelectMode.WITH_TIP;
    this.box_empty.visible = roleBagList.length === 0;
    this.lab_select.text = chosenText(preselected.length, maxNum);
    this.list_array.onRender(this, this.showHero).array = roleBagList;
    btnAddClickWithName(this.btn_select, this, () => this.confirm(take), UIText.TEXT_STARUP_INFO1);
  }

  private showHero(cell: PickerCell<HeroRecord>): void {
    const hero = cell.dataSource;
    // Compared by code and not by reference, so a preselected record that came from another array
    // still matches.
    const chosen = this.selectList.some(({ code }) => code === hero.code);
    showPickable(cell, hero, { chosen }, () => this.toggle(hero));
  }

  /**
   * Removal is tried before the limit, so a full choice can still be reduced. With a maxNum of 2
   * and two chosen, a tap on a third hero does nothing and gives no tip.
   */
  private toggle(hero: HeroRecord): void {
    const { selectList, maxNum } = this;
    const place = selectList.findIndex(({ code }) => code === hero.code);
    // The first chosen hero sets the line for the rest. With none chosen, the tapped hero is
    // compared with itself and so fits.
    const [first = hero] = selectList;
    if (place >= 0) selectList.splice(place, 1);
    else if (selectList.length >= maxNum) return;
    else if (lineOf(first.dataId) === lineOf(hero.dataId)) selectList.push(hero);
    else ServiceHub.ui.floatTips(UIText.TEXT_HERO_SELECT_INFO1);
    this.lab_select.text = chosenText(selectList.length, maxNum);
    this.list_array.refresh();
  }

  /**
   * take receives the list even when it is empty, and runs before the picker closes.
   */
  private confirm(take: Picked): void {
    take(this.selectList);
    this.close();
  }
}
