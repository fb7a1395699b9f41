/*
 * Lets a player choose one of the day's enemies, see its figure, power and rewards, and go into
 * the fight. An answer from the server reaches showInfo, which stores the sorted states and
 * redraws; a tap on an enemy goes through select and redraws from the same states. One index ties
 * states, enemies and selectIndex together, so their order has to agree. The fight button asks for
 * a battle through challenge, and fight opens it.
 */
import { CanGet } from '../../../../protocol/enums/activity';
import { FightType } from '../../../../protocol/enums/fight';
import { RewardType } from '../../../../protocol/enums/reward';
import {
  ActChallengeInfoRequest,
  type ActChallengeInfoResponse,
  ActChanllengeRequest,
  type ActChanllengeResponse,
  type ChallengeState,
} from '../../../../protocol/messages';
import { CfgUtil } from '../../../core/cfg/CfgUtil';
import { btnAddClick, btnAddClickWithName } from '../../../core/general/widgets/buttons';
import { scaleImg } from '../../../core/general/widgets/motion';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { Res } from '../../../core/res/Res';
import { UIText } from '../../../core/text/UIText';
import { now } from '../../../core/utils/time';
import { operation } from '../../../net/operation';
import { UIHelper } from '../../../ui/helper/UIHelper';
import { showItem, showRewards } from '../../../ui/parts/goods/showRewards';
import { fitFigure } from '../../../ui/parts/heroes/fitFigure';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../ui/tables/UIConst';
import { UIName } from '../../../ui/tables/UIName';
import { UISkin } from '../../../ui/tables/UISkin';
import { gameview } from '../../../ui/view/gameview';
import { showFigure } from '../../module/main-menu/role/showFigure';
import { activityPage } from '../activityPage';
import { showTimeLeft } from '../parts/showTimeLeft';
import { UI_xianshitiaozhan } from './challenge.page';

/** From the enemy's feet up to the time under the headline. */
const HEADROOM = 336;

const ABOVE = { showType: UI_SHOW_TYPE.TYPE_POPUP, zorder: UI_ZORDER.ZORDER_4th_UI };

/**
 * Gives undefined for a place without a state, so callers test the row before use.
 */
const rowOf = (state?: ChallengeState) => state && CfgUtil.getJsonDataById(Res.Json.JSON_ActChallenge, 'id', state.id);
/**
 * A reward already taken counts as cleared even when victory is false.
 */
const isCleared = ({ victory, canget }: ChallengeState) => victory || canget === CanGet.TAKEN;

/** The day's three enemies; the chosen one stands on the stage. */
@gameview('ActXSTZLayer')
export class ActXSTZLayer extends activityPage(UI_xianshitiaozhan, ActChallengeInfoRequest) {
  selectIndex = 0;
  /**
   * Empty until the first answer, which is how showInfo recognises that answer.
   */
  private states: readonly ChallengeState[] = [];
  private readonly enemies = [this.img_enemy1, this.img_enemy2, this.img_enemy3];

  constructor() {
    super();
    UIHelper.openInfo(this, this.btn_info);
    btnAddClick(this.btn_preview, this, this.openLineup);
    btnAddClick(this.btn_look, this, this.openClears);
    for (const enemy of this.enemies) scaleImg(enemy.find('img_select')!, 1.1, 1, 300);
    // Hour 24 rolls over to the next local midnight: at 15:30 on the 3rd this is 0:00 on the 4th,
    // when the page closes itself.
    showTimeLeft(this.lab_time, new Date(now()).setHours(24, 0, 0, 0), { done: () => this.close() });
    this.start();
  }

  /** The result of a fight calls it as it closes. */
  sendCmd(): void {
    // Asks for the states again, so an enemy just beaten turns to cleared while the page stays
    // open.
    this.ask();
  }

  protected showInfo({ tcs }: ActChallengeInfoResponse): void {
    // Has to be read before the states are replaced below.
    const isFirst = this.states.length === 0;
    // toSorted leaves the answer's own list untouched; ids 6, 4, 5 become 4, 5, 6, for img_enemy1
    // to img_enemy3.
    this.states = tcs.toSorted((a, b) => a.id - b.id);
    this.redraw();
    if (!isFirst) return;
    // A fight left under way is shown again on the first answer alone; on later ones, such as
    // after sendCmd, it would pull the player back in.
    const running = ServiceHub.fight.getFightInfo(FightType.TYPE_限时挑战);
    if (running && !running.isPlaying) ServiceHub.ui.showView(UIName.UI_Name_XSTZFight, running, true);
  }

  private select(index: number): void {
    if (index === this.selectIndex) return;
    this.selectIndex = index;
    this.redraw();
  }

  private redraw(): void {
    for (const [index, enemy] of this.enemies.entries()) {
      const state = this.states[index];
      const row = rowOf(state);
      if (!state || !row) continue;
      // heroid and grade run in parallel: with main second in heroid the level is grade[1]. A main
      // that is not listed gives -1, which is raised to 0 and takes the first grade.
      const lv = row.grade[Math.max(0, row.heroid.indexOf(row.main))];
      showItem(enemy, { type: RewardType.TYPE_HERO, id: row.main, lv }, () => this.select(index));
      enemy.find('img_select')!.visible = index === this.selectIndex;
      enemy.find('img_won')!.visible = isCleared(state);
    }
    const chosen = this.states[this.selectIndex];
    if (chosen) this.showStage(chosen);
  }

  private showStage(state: ChallengeState): void {
    const row = rowOf(state);
    if (!row) return;
    const hero = ServiceHub.hero.getHeroCollectCfgByHeroId(row.main);
    showFigure(this.ani_role, row.main);
    fitFigure(this.ani_role, HEADROOM);
    this.img_camp.skin = UISkin.CAMP_TYPE[hero?.power ?? 0] ?? '';
    this.lab_name.text = hero?.name ?? '';
    this.fot_power.text = `${Math.floor(row.dps)}`;
    showRewards(this.list_array, row.itemValue);

    const words = isCleared(state) ? UIText.TEXT_ACT_XSTZ_INFO4 : UIText.TEXT_ACT_XSTZ_INFO3;
    // Bound again at each showing, since the id handed to challenge is the chosen enemy's.
    btnAddClickWithName(this.btn_fight, this, this.challenge, words, [row.id]);
    this.btn_fight.disabled = isCleared(state);
  }

  private challenge(id: number): void {
    operation(ActChanllengeRequest)({ id }, this, this.fight);
  }

  private fight({ battle }: ActChanllengeResponse): void {
    if (battle) ServiceHub.ui.showView(UIName.UI_Name_XSTZFight, battle);
  }

  private openLineup(): void {
    const row = rowOf(this.states[this.selectIndex]);
    if (!row) return;
    const lineup = row.heroid.map((id, place) => ({ type: RewardType.TYPE_HERO, id, lv: row.grade[place] }));
    ServiceHub.ui.showView({ name: 'ZRPreviewLayer', ...ABOVE, args: [[lineup]] });
  }

  private openClears(): void {
    const chosen = this.states[this.selectIndex];
    // The inner array is the tuple that the constructor of ActXSTZLookLayer takes apart.
    if (chosen) ServiceHub.ui.showView({ name: UIName.UI_Name_ActXSTZLook, ...ABOVE, args: [[chosen.id]] });
  }
}
