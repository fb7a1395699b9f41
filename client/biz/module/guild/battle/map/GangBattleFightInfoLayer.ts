/*
 * Shows one enemy fort and starts challenges against it. What is known from the map is drawn at
 * once, while heroes, power and stars wait for the fort's own request. The stars then decide
 * between the three difficulties and the gain. Both kinds of challenge go through one request,
 * whose answer closes the dialog and opens the fight view.
 */
import type { FortRow } from '../../../../../../content/tables/guild/battle';
import { FORT_STARS, GAIN_CHALLENGE } from '../../../../../../protocol/enums/guild';
import {
  UnionWarChanllengeRequest,
  type UnionWarChanllengeResponse,
  type UnionWarFort,
  UnionWarFortInfoRequest,
  type UnionWarResponse,
} from '../../../../../../protocol/messages';
import { CfgUtil } from '../../../../../core/cfg/CfgUtil';
import { getPropertyNumShow } from '../../../../../core/general/widgets/attributes';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { Res } from '../../../../../core/res/Res';
import { UIText } from '../../../../../core/text/UIText';
import { live, outdate } from '../../../../../net/live';
import { operation } from '../../../../../net/operation';
import { showRewards } from '../../../../../ui/parts/goods/showRewards';
import { showAttribute } from '../../../../../ui/popups/showAttribute';
import { UIName } from '../../../../../ui/tables/UIName';
import { gameview } from '../../../../../ui/view/gameview';
import { challengeLine, showLineup, showStars } from '../showParts';
import { openDefenceLog } from './chooseFort';
import { UI_tiaozhanxinxi } from './GangBattleFightInfoLayer.page';

/**
 * The table gives difficulty as a deviation in ten-thousandths, so this stands for 100 percent.
 */
const WHOLE = 10_000;

/**
 * A level without a row gives an empty list, so asking for the one after the highest is allowed.
 */
const gainAt = (level: number) =>
  CfgUtil.getJsonDataById(Res.Json.JSON_unionfightbuff, 'level', level)?.attributeValue ?? [];

/** An enemy's fort: who holds it, and the difficulties at which it can be challenged; of a ruin, the gain level. */
@gameview('GangBattleFightInfoLayer')
export class GangBattleFightInfoLayer extends UI_tiaozhanxinxi {
  private readonly code: string;
  private readonly terms: FortRow;

  constructor([fort, war, index]: readonly [fort: UnionWarFort, war: UnionWarResponse, index: number]) {
    super();
    this.code = fort.code;
    // The table's ids begin at 1 and the forts' indexes at 0. The index must therefore be the
    // fort's place in the enemy's list.
    this.terms = CfgUtil.getJsonDataById(Res.Json.JSON_unionfight, 'id', index + 1)!;
    this.lab_name.text = fort.name;
    showRewards(this.list_reward, this.terms.winValue);
    // Drawn without heroes at first; `showFort` draws the lineup again with those in the reply.
    showLineup(this.list_heroes, [], fort.code);
    this.showWar(war);
    btnAddClick(this.btn_log, this, () => openDefenceLog(this, fort));
    const fields = () => ({ code: fort.code });
    live(this, UnionWarFortInfoRequest, (reply) => this.showFort(reply.fort!), fields);
  }

  /** The map beneath has a new answer. */
  showWar(war: UnionWarResponse): void {
    this.lab_times.text = challengeLine(war);
    this.showGain(war.buff);
  }

  /**
   * Draws what only the fort's own answer tells. Each strength is the deviation added to the
   * whole: an entry of -2000 gives (10000 - 2000) / 100, shown as 80%.
   */
  private showFort({ heros, power, star }: UnionWarFort): void {
    showLineup(this.list_heroes, heros, this.code);
    this.lab_power.text = `${UIText.TEXT_GANG_BATTLE_ACTLIST_LAB_1}${power}`;
    showStars(this.box_stars, star);
    // Exactly one of the two lower boxes is visible from here on, and the rubble goes with the
    // gain.
    this.box_gain.visible = this.img_rubble.visible = star === FORT_STARS;
    this.box_levels.visible = !this.box_gain.visible;
    for (const level of [1, 2, 3] as const) {
      const strength = (WHOLE + this.terms.difficulty1[level - 1]!) / 100;
      showStars(this[`box_stars${level}`], level);
      this[`lab_strength${level}`].text = `${strength}%${UIText.TEXT_GANG_BATTLE_FIGHTINFO_LAB_8}`;
      this[`lab_score${level}`].text = `+${this.terms.starreward[level - 1]}${UIText.TEXT_GANG_BATTLE_FIGHTINFO_LAB_9}`;
      // A difficulty is open only while that many stars are left. With two of three taken, level 1
      // stays open and levels 2 and 3 are disabled.
      this[`box_level${level}`].disabled = level > FORT_STARS - star;
      btnAddClick(this[`btn_level${level}`], this, () => this.challenge(level));
    }
  }

  private showGain(level: number): void {
    // The levels count from 0, so the highest is one less than the number of rows. With 11 rows,
    // level 4 shows 4/10 and fills 0.4 of the bar.
    const top = CfgUtil.getJsonRes(Res.Json.JSON_unionfightbuff)!.length - 1;
    this.prg_gain.value = level / top;
    this.lab_gain.text = `${level}/${top}`;
    // The renderer holds the level it was made for, so it is set anew on each call, and before the
    // array is assigned.
    this.list_gain.onRender(this, (row, index) => {
      // Present and next values are paired by position, which needs the attributes in the same
      // order at each level. At the highest level there is no next one: the arrow is hidden and
      // its text emptied.
      const next = gainAt(level + 1)[index];
      showAttribute(row, row.dataSource);
      row.img_next.visible = next !== undefined;
      row.lab_next.text = (next && getPropertyNumShow(null, next.count, next.type)) ?? '';
    }).array = gainAt(level);
    this.btn_gain.disabled = level >= top;
    btnAddClick(this.btn_gain, this, () => this.challenge(GAIN_CHALLENGE));
  }

  /**
   * Takes the stars of a difficulty, 1 to 3, or GAIN_CHALLENGE for the gain of a ruin.
   */
  private challenge(star: number): void {
    operation(UnionWarChanllengeRequest)({ code: this.code, star }, this, this.watchFight);
  }

  private watchFight(resp: UnionWarChanllengeResponse): void {
    this.close();
    // The fight has already been decided on the server, so the answers held for stars and attempts
    // are stale before the playback even starts.
    outdate();
    ServiceHub.ui.showView({
      name: UIName.UI_Name_GangBattleFight,
      args: [resp.battleResp!.playback!, false, { resp }],
    });
  }
}
