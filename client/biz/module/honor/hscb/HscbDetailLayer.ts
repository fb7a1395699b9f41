/*
 * Shows one camp and lets the player sweep beaten levels or fight the next one. The constructor
 * paints the guardian once and fills the ladder; showLevel then decides per row what can be done,
 * from the camp's finish. A sweep is answered through the listener set up in the constructor,
 * whereas a fight first goes through the formation view and is sent once that is saved. The record
 * is shared with the map, so changes to the tries are written into it and both views are
 * refreshed.
 */
import type { CliffCampRow, CliffLevelRow } from '../../../../../content/tables/contest/redCliff';
import { Result } from '../../../../../protocol/enums/result';
import { FormatType } from '../../../../../protocol/kinds';
import {
  type ChibiCamp,
  type ChibiChanllengeResponse,
  type ChibiMainResponse,
  ChibiSweepRequest,
  ChibiSweepResponse,
} from '../../../../../protocol/messages';
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { layerIsInStage } from '../../../../core/general/layerIsInStage';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { onTap } from '../../../../core/general/widgets/taps';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { Res } from '../../../../core/res/Res';
import { span } from '../../../../core/text/markup';
import { UIText } from '../../../../core/text/UIText';
import { format } from '../../../../core/utils/string';
import type { CellOf } from '../../../../engine/controls/list';
import { showErrorByResult } from '../../../../ui/helper/failures';
import { openInfo } from '../../../../ui/helper/infoButtons';
import { showRewards } from '../../../../ui/parts/goods/showRewards';
import { showRewardLayer } from '../../../../ui/reward/RewardLayer';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../../ui/tables/UIConst';
import { UIName } from '../../../../ui/tables/UIName';
import { gameview } from '../../../../ui/view/gameview';
import { ViewMgr } from '../../../../ui/view/ViewMgr';
import { isFilled } from '../../fight/formation/formatRecord';
import { HeroMgr } from '../../main-menu/role/HeroMgr';
import { showFigure } from '../../main-menu/role/showFigure';
import { GWarMgr } from '../GWarMgr';
import { UI_daying_xiangqing } from './HscbDetailLayer.page';
import { resumeFight } from './resumeFight';
import { offerPurchase, showTries } from './tries';

type Args = readonly [row: CliffCampRow, state: ChibiCamp, record: ChibiMainResponse];

/**
 * Puts the number of heroes and the name of their camp into the text; used for the row as well as
 * for the formation's tip.
 */
const condition = (text: string, { heronumber, race }: CliffLevelRow) =>
  format(text, heronumber, ServiceHub.hero.getCampName(race, true));

const openSkill = (id: number) =>
  ViewMgr.createUIByName(UIName.UI_Name_SkillInfo, UI_SHOW_TYPE.TYPE_POPUP, UI_ZORDER.ZORDER_3rd_UI, [id]);

/** A camp's guardian and its ladder of levels. */
@gameview('HscbDetailLayer')
export class HscbDetailLayer extends UI_daying_xiangqing {
  private state: ChibiCamp;
  /** The map's own. */
  private record: ChibiMainResponse;

  constructor([row, state, record]: Args) {
    super();
    // Needed before the list is filled, because showLevel measures each level against finish.
    this.state = state;
    this.record = record;
    btnAddClick(this.btn_add, this, () => offerPurchase(this, this.record));
    openInfo(this, this.btn_info);
    // Listens once for the layer instead of once per sweep, so sweep itself only has to send.
    ServiceHub.net.listenResponse(ChibiSweepResponse, {
      thisObj: this,
      func: this.onSwept,
      onError: this.onSweepRefused,
    });
    this.showGuardian(row);
    // Only this camp's levels, in the order of the table.
    const levels = GWarMgr.getTable('HSCB_LVL').rows.filter(({ type }) => type === row.type);
    this.list_level.onRender(this, this.showLevel).array = levels;
    // The best level to sweep, and below it the next to fight.
    this.list_level.scrollTo(Math.max(state.finish - 2, 0));
    this.updateTimes();
  }

  /**
   * Takes in a fresh record while the layer is open. The camp is looked up again by type, since
   * the old state belongs to the old record; if it is not there, the old state stays.
   */
  updateList(record: ChibiMainResponse): void {
    this.record = record;
    this.state = record.boss.find(({ type }) => type === this.state.type) ?? this.state;
    // A camp that has closed in the meantime takes its layer with it, and nothing more is drawn.
    if (!this.state.open) {
      this.close();
      return;
    }
    // The levels themselves stay the same; only their standing against finish can have changed.
    this.list_level.refresh();
    this.updateTimes();
  }

  updateTimes(): void {
    showTries(this, this.record);
  }

  /**
   * Runs once, as nothing here depends on progress. The name is a key into the heroes, not a text:
   * the label shows the name found under it, or just the prefix if there is none.
   */
  private showGuardian({ type, showlist, name, restraint, skillid }: CliffCampRow): void {
    this.lab_title.text = showlist;
    this.img_camp.skin = `res/ui/huoshaochibi_${type}.png`;
    showFigure(this.ani_boss, name);
    this.lab_boss.text = UIText.TEXT_HSCB_DETAIL_LAB_5 + (HeroMgr.getCfg(name)?.name ?? '');
    this.lab_restraint.text = restraint;
    [this.img_skill0, this.img_skill1].forEach((picture, index) => {
      const skill = CfgUtil.getJsonDataById(Res.Json.JSON_Skill, 'id', skillid[index]!);
      // Without a skill the picture stays empty and does not react to a tap.
      if (!skill) return;
      // An icon of '-1' stands for no picture; a tap still opens the skill.
      picture.skin = skill.icon === '-1' ? '' : skill.icon;
      onTap(picture, null, openSkill, [skill.id]);
    });
  }
  /**
   * With finish at 3, level 3 is 0 ahead and can be swept, level 4 is 1 ahead and can be fought,
   * and level 5 is 2 ahead and locked. Each flag is set both ways, since a refresh runs this again
   * after progress.
   */
  private showLevel(cell: CellOf<HscbDetailLayer['list_level'], CliffLevelRow>): void {
    const level = cell.dataSource;
    const ahead = level.rank - this.state.finish;
    cell.lab_rank.text = `${level.rank}`;
    cell.lab_dps.text = `${CfgUtil.formatNum(level.dps)}`;
    cell.html_condition.innerHTML = condition(UIText.HTEXT_HSCB_HERO_CONDI, level);
    cell.btn_sweep.visible = ahead <= 0;
    cell.btn_fight.visible = ahead === 1;
    cell.img_lock.visible = ahead > 1;
    // Beaten levels show the goods of a repeat, the others those of the first win.
    showRewards(cell.list_reward, ahead <= 0 ? level.itemValueSecond : level.itemValueFirst);
    btnAddClick(cell.btn_sweep, this, this.sweep, [level]);
    btnAddClick(cell.btn_fight, this, this.fight, [level]);
  }

  private sweep({ id }: CliffLevelRow): void {
    ServiceHub.net.sendMsg({ req: ChibiSweepRequest, id });
  }
  private onSwept({ times, rewards }: ChibiSweepResponse): void {
    // Written into the shared record, so that the map's updateTimes below shows the same number.
    this.record.times = times;
    this.updateTimes();
    // The map may not be on the stage, in which case there is nothing to update.
    layerIsInStage(UIName.UI_Name_HscbMain)?.updateTimes();
    showRewardLayer(rewards);
  }
  private onSweepRefused({ result }: ChibiSweepResponse): void {
    // Offers more tries only if they have run out and some can still be bought; with buytimes at 0
    // the plain error appears.
    if (result?.number === Result.ChibiNoTime && this.record.buytimes > 0) offerPurchase(this, this.record);
    else showErrorByResult(result!);
  }

  private fight(level: CliffLevelRow): void {
    // If resumeFight returns true, it has taken over and no formation is asked for.
    if (resumeFight()) return;
    ServiceHub.ui.showView(UIName.UI_Name_BuZhen, {
      type: FormatType.CHI_BI,
      saveBtnLabel: UIText.TEXT_BUZHEN_INFO8,
      // Decides whether a formation meets the level's condition, where code 0 means that it does.
      // Filled slots count if their hero's power equals the level's race: with a heronumber of 3,
      // two such heroes give 1 and three give 0. The message is the same either way, and tips
      // colours it green or red by the code.
      checkSave(slots) {
        const kin = slots.filter(isFilled).filter(({ dataId }) => HeroMgr.getCfg(dataId)?.power === level.race);
        return { code: kin.length >= level.heronumber ? 0 : 1, msg: condition(UIText.HTEXT_HSCB_HERO_CONDI_2, level) };
      },
      tips: ({ code, msg }) => ({ show: true, value: span(code === 0 ? '#00ff00' : '#ff0000', 18, msg) }),
      // Saving comes first, and only then is the challenge sent; its answer arrives in
      // onChallenged, which opens the fight.
      onSaved: () => GWarMgr.hscbChallenge(level.id, this, this.onChallenged),
    });
  }
  private onChallenged({ battle }: ChibiChanllengeResponse): void {
    ServiceHub.ui.showView(UIName.UI_Name_ChibiFight, battle!);
  }
}
