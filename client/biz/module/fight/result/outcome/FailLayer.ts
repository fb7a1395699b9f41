/*
 * Shows a defeat and leads on to the places where the player can grow stronger. The constructor
 * does all the drawing: the battle type picks the subtitle, and the outcome decides whether
 * statistics are offered. The four buttons share one helper that closes the view before it goes
 * on, and closing refreshes the views of the modes.
 */
import { FightType } from '../../../../../../protocol/enums/fight';
import { GameConfig } from '../../../../../core/config/GameConfig';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { UIText } from '../../../../../core/text/UIText';
import type { Node } from '../../../../../engine/nodes/node';
import { gameScreen, MainMenuBtnType, openArea } from '../../../../../ui/helper/mainMenu';
import { UI_ZORDER } from '../../../../../ui/tables/UIConst';
import { UIName } from '../../../../../ui/tables/UIName';
import { gameview } from '../../../../../ui/view/gameview';
import { playDefeat } from './crests';
import { UI_shibai } from './FailLayer.page';
import { MODE_SUBTITLES, type Outcome, offersStatistics, openStatistics, refreshModeViews } from './outcome';

/**
 * The entries after the spread win over those of MODE_SUBTITLES for the same battle type.
 */
const SUBTITLES: Readonly<Record<number, string>> = {
  ...MODE_SUBTITLES,
  [FightType.TYPE_征战]: UIText.TEXT_WIN_LAYER_LAB_0,
  [FightType.TYPE_修炼塔]: UIText.TEXT_WIN_LAYER_LAB_1,
};

/** A defeat, and four ways to grow stronger. */
@gameview('FailLayer', { modal: 0.9, rootThrough: true })
export class FailLayer extends UI_shibai {
  constructor(outcome: Outcome) {
    super();
    // An outcome without `info` counts as type 0. A type that has no entry gives undefined, which
    // hides the picture and empties the label.
    const subtitle = SUBTITLES[outcome.info?.battletype ?? 0];
    this.img_subtitle.visible = subtitle !== undefined;
    this.lab_subtitle.text = subtitle ?? '';
    this.lab_comfort.text = UIText.TEXT_FIGHT_FAIL_LAB_1;
    this.lab_advice.text = UIText.TEXT_FIGHT_FAIL_LAB_2;
    playDefeat(this, { loop: true });

    this.img_click.on('click', this, () => this.close());
    this.btn_des.visible = Boolean(GameConfig.needSanxiao);
    btnAddClick(this.btn_des, this, this.openDes);
    this.btn_statistics.visible = offersStatistics(outcome);
    btnAddClick(this.btn_statistics, this, () => openStatistics(outcome.info));
    // If the game screen or the view of its city is not there, the tap only closes this view.
    this.leadsTo(this.btn_recruit, () => gameScreen()?.cityLayer.__view?.openJiusi());
    this.leadsTo(this.btn_train, () => openArea(MainMenuBtnType.TYPE_武将));
    this.leadsTo(this.btn_equip, () => openArea(MainMenuBtnType.TYPE_武将));
    this.leadsTo(this.btn_artifact, () => openArea(MainMenuBtnType.TYPE_神器));
  }
  override onClosed(): void {
    refreshModeViews();
  }

  /**
   * `go` runs at the tap and after the close, so what it looks up, such as the game screen, is the
   * state of that moment and not of when the view was built.
   */
  private leadsTo(button: Node, go: () => void): void {
    btnAddClick(button, this, () => {
      this.close();
      go();
    });
  }
  private openDes(): void {
    ServiceHub.ui.showView({ name: UIName.UI_Name_SanxiaoDes, zorder: UI_ZORDER.ZORDER_5th_UI });
  }
}
