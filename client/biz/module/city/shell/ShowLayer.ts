/*
 * Shows a row of pictures one at a time and lets the next automatic pop-up follow when it closes.
 * Arrows and taps on the picture both go through `showPage`, which moves the index and decides
 * which arrows are seen. The box is read from and written to `DailyPopupSetting` at once, but
 * saved only on closing.
 */
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { GameData } from '../../../../core/state/GameData';
import { onReset } from '../../../../engine/base/reset';
import { DailyPopupSetting } from '../../../../ui/helper/autoPopups';
import { UIHelper } from '../../../../ui/helper/UIHelper';
import { UIConst } from '../../../../ui/tables/UIConst';
import { gameview } from '../../../../ui/view/gameview';
import { saveDailyPopup } from './dailyPopup';
import { UI_gonggaotu } from './ShowLayer.page';

/** The announcements of the day, a picture each, after the player has entered the game. */
@gameview('ShowLayer')
export class ShowLayer extends UI_gonggaotu {
  /** Their pictures. Without any the view closes again at once. */
  static pages: readonly string[] = [];
  /**
   * Held from construction on, so that assigning a new static list leaves an open view alone.
   */
  private readonly pages = ShowLayer.pages;
  private index = 0;

  constructor() {
    super();
    // The pages themselves would be missing from the effect.
    this.openEffect = null;
    this.visible = this.pages.length > 0;
    if (UIHelper.nowNextLayer !== UIConst.UI_Name_NULL) GameData.gameLayer?.changeTitleMainZorder(1);
    // 0 stands for a ticked box: no more today.
    this.chk_today.selected = DailyPopupSetting.todayShow === 0;
    this.chk_today.on('change', this, () => {
      DailyPopupSetting.todayShow = this.chk_today.selected ? 0 : 1;
    });
    this.imgbg.on('click', this, this.turnOver);
    btnAddClick(this.btn_left, this, this.showPage, [-1]);
    btnAddClick(this.btn_right, this, this.showPage, [1]);
    this.showPage(0);
  }
  override onOpened(): void {
    if (this.pages.length === 0) this.close();
  }
  override onClosed(): void {
    GameData.gameLayer?.changeTitleMainZorder();
    saveDailyPopup();
    UIHelper.showAutoLayer();
  }

  private showPage(step: number): void {
    const { pages } = this;
    this.index += step;
    this.imgbg.skin = pages[this.index] ?? '';
    this.btn_left.visible = this.index > 0;
    // With two pages, index 0 gives 0 < 1 and shows the arrow; index 1 hides it.
    this.btn_right.visible = this.index < pages.length - 1;
  }
  private turnOver(): void {
    // The right arrow is seen only while a page follows, so it serves as the test for the last
    // one.
    if (this.btn_right.visible) this.showPage(1);
    else this.close();
  }
}
onReset(() => {
  ShowLayer.pages = [];
});
