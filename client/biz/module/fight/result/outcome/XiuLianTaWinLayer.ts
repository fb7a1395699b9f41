/*
 * Shows an outcome in the way its battle type asks for: the subtitle, the statistics button and
 * the ways onward all depend on `info.battletype`. The constructor fills the page and wires the
 * taps, and `offerWays` then sets up the main buttons. These buttons close the dialog as part of
 * their work, and `onClosed` has the mode views on the stage refreshed.
 */
import { FightType } from '../../../../../../protocol/enums/fight';
import { FuncModule } from '../../../../../../protocol/enums/funcModule';
import { TowerChanllengeQuickRequest } from '../../../../../../protocol/messages';
import { layerIsInStage } from '../../../../../core/general/layerIsInStage';
import { btnAddClick, btnAddClickWithName } from '../../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { UIText } from '../../../../../core/text/UIText';
import { format } from '../../../../../core/utils/string';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../../../ui/tables/UIConst';
import { UIName } from '../../../../../ui/tables/UIName';
import { gameview } from '../../../../../ui/view/gameview';
import { ViewMgr } from '../../../../../ui/view/ViewMgr';
import { playVictory } from './crests';
import {
  DAMAGE_MODES,
  hasStatistics,
  MODE_SUBTITLES,
  type Outcome,
  offersStatistics,
  openStatistics,
  refreshModeViews,
} from './outcome';
import { showLoot } from './showLoot';
import { UI_shengli } from './XiuLianTaWinLayer.page';

/** Of the main button, when the second one stands beside it. */
const BESIDE_X = 440;

/** The victory of most modes, and the outcome of those that only count damage. */
@gameview('XiuLianTaWinLayer', { rootThrough: true })
export class XiuLianTaWinLayer extends UI_shengli {
  constructor(outcome: Outcome) {
    super();
    // A mode without a subtitle of its own keeps the text that the page gave the label.
    this.lab_subtitle.text = subtitleOf(outcome) ?? this.lab_subtitle.text;
    // Rewards on the outcome itself come before those in `clear`. With neither, the empty list
    // brings up the line that says so.
    showLoot(this, outcome.rewards ?? outcome.clear?.rewards ?? []);
    playVictory(this);
    this.img_click.on('click', this, () => this.close());
    this.btn_statistics.visible = offersStatistics(outcome);
    // The button can be offered for an outcome without statistics, such as a tower battle known
    // only by its type, so the tap checks for them again.
    btnAddClick(this.btn_statistics, this, () => hasStatistics(outcome) && openStatistics(outcome.info));
    this.offerWays(outcome);
  }
  override onClosed(): void {
    refreshModeViews();
  }

  private offerWays({ info, bestfloor = 0 }: Outcome): void {
    // The next floor counts from the best one, not from the one just fought: after floor 30 with a
    // best of 37, the button asks for 38. Without a best floor it asks for 1.
    if (info?.battletype === FightType.TYPE_修炼塔)
      btnAddClickWithName(this.btn_ok, this, this.challengeFloor, UIText.TEXT_WIN_LAYER_BTN_1, [bestfloor + 1]);
    else btnAddClickWithName(this.btn_ok, this, () => this.close(), UIText.TEXT_WIN_LAYER_BTN_2);
    if (info?.battletype !== FightType.TYPE_过关斩将) return;
    this.btn_ok.x = BESIDE_X;
    this.btn_go.visible = true;
    btnAddClickWithName(this.btn_go, this, this.goToGauntlet, UIText.TEXT_WIN_LAYER_BTN_3);
  }
  /** The root of the game hears the reply and opens the fight. */
  private challengeFloor(floor: number): void {
    // A tap during the opening sends nothing. Closing right after the request keeps a second tap
    // from sending another.
    if (!this.isOpend) return;
    ServiceHub.net.sendMsg({ req: TowerChanllengeQuickRequest, floor });
    this.close();
  }
  /** A map that is open is refreshed by the closing. */
  private goToGauntlet(): void {
    this.close();
    if (layerIsInStage(UIName.UI_Name_Ggzj)) return;
    const hub =
      layerIsInStage(UIName.UI_Name_Dungeon) ??
      ViewMgr.genViewSync(UIName.UI_Name_Dungeon, UI_SHOW_TYPE.TYPE_SHOW_TRUE, UI_ZORDER.ZORDER_1st_UI);
    // A hub that is on the stage is used again, and a new one is made only when there is none.
    // Either way it is told which mode to open at.
    hub?.openDungeonUI({ modular: FuncModule.TYPE_过关斩将 });
  }
}

/**
 * The tower is asked first, then the damage modes, then the shared table; a type in none of them
 * gives undefined. `damage` on the outcome comes before the one in `clear`, and 0 stands in when
 * both are absent.
 */
function subtitleOf({ info, floor = 0, damage, clear }: Outcome): string | undefined {
  const type = info?.battletype ?? 0;
  if (type === FightType.TYPE_修炼塔) return format(UIText.TEXT_WIN_LAYER_LAB_2, floor);
  if (DAMAGE_MODES.includes(type)) return UIText.TEXT_BWLY_BATTLE_INFO14 + (damage ?? clear?.damage ?? 0);
  return MODE_SUBTITLES[type];
}
