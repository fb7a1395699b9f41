/*
 * Fills the campaign victory once, in the constructor, from the outcome it is given, and wires the
 * buttons there. The background and the back button just close the dialog. The next button closes
 * it too, then asks for another battle and opens the campaign area, but not before a level-up
 * screen has been read.
 */
import { CfgUtil } from '../../../../../core/cfg/CfgUtil';
import { GameEvent } from '../../../../../core/events/GameEvent';
import { SystemEvents } from '../../../../../core/events/SystemEvents';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { getHeadImg } from '../../../../../core/general/widgets/heads';
import { Res } from '../../../../../core/res/Res';
import { MainMenuBtnType, openArea } from '../../../../../ui/helper/mainMenu';
import { gameview } from '../../../../../ui/view/gameview';
import { afterLevelUp } from './afterLevelUp';
import { playVictory } from './crests';
import { type Outcome, openStatistics } from './outcome';
import { showLoot } from './showLoot';
import { UI_zhengzhanshengli } from './WarFightWinLayer.page';

/** A victory in the campaign: the player's experience, the rewards, and the way to the next stage. */
@gameview('WarFightWinLayer', { modal: 0.9, rootThrough: true })
export class WarFightWinLayer extends UI_zhengzhanshengli {
  constructor({ level, exp, rewards = [], info }: Outcome & { level: number; exp: number }) {
    super();
    getHeadImg(this.img_head, this.img_headFrame);
    this.lab_headLevel.text = `Lv.${level}`;
    // The last level needs nothing.
    const needed = CfgUtil.getJsonDataById(Res.Json.JSON_playerlvcost, 'lv', level)?.itemValue.count ?? 0;
    // A level without a cost, or with a cost of 0, gets a full bar and the bare experience, which
    // also keeps the division away from zero. With 26000 of 40000 needed, the bar stands at 0.65
    // and reads 26000/40000.
    this.prg_exp.value = needed > 0 ? exp / needed : 1;
    this.lab_exp.text = needed > 0 ? `${exp}/${needed}` : `${exp}`;
    showLoot(this, rewards);
    playVictory(this);
    this.img_click.on('click', this, () => this.close());
    btnAddClick(this.btn_back, this, () => this.close());
    btnAddClick(this.btn_statistics, this, () => openStatistics(info));
    btnAddClick(this.btn_next, this, this.fightOn);
  }

  /**
   * Goes on at once when neither a level-up screen nor its offer is on the stage. Otherwise the
   * request waits for the close that leaves none of them, and a close event without a dialog drops
   * it for good.
   */
  private fightOn(): void {
    this.close();
    afterLevelUp(() => {
      SystemEvents.event(GameEvent.WAR_FIGHT_REQUEST, { immediately: true });
      openArea(MainMenuBtnType.TYPE_征战);
    });
  }
}
