/*
 * Shows what a claim or a sweep brought and runs the experience bar up to the new standing. The
 * constructor fills head, time and both lists, then lets expRun turn the gain into a queue of
 * standings. showExp takes one standing off the queue per call: once in the constructor, then on a
 * timer from onOpened until the queue is empty.
 */
import { RewardType } from '../../../../../../protocol/enums/reward';
import { CfgUtil } from '../../../../../core/cfg/CfgUtil';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { Res } from '../../../../../core/res/Res';
import { UIText } from '../../../../../core/text/UIText';
import { time2Str2 } from '../../../../../core/utils/time';
import { timers } from '../../../../../engine/time/timers';
import { showRewards } from '../../../../../ui/parts/goods/showRewards';
import { ZOrderLevel } from '../../../../../ui/tables/ZOrderLevel';
import { gameview } from '../../../../../ui/view/gameview';
import { EXP_TICK, expRun, type Standing } from './expRun';
import { UI_guajijiangli } from './GuajiRewardLayer.page';
import type { GuajiRewardType, IdleResult } from './IdleResult';

/**
 * Used when the player's head has no row in the table.
 */
const NO_HEAD = 'tx/qun_lvbu.png';
/** More lines of drops scroll. */
const LINES = 2.4;
/** Below the drops. */
const MARGIN = 24;

/**
 * Undefined for a level without a row, which expRun takes as the end of its way back.
 */
const needAt = (level: number) => CfgUtil.getJsonDataById(Res.Json.JSON_playerlvcost, 'lv', level)?.itemValue.count;

/** What the idle chest or a sweep has brought. Both look the same. */
@gameview('GuajiRewardLayer', { rootThrough: true, zorderLevel: ZOrderLevel.REWARD })
export class GuajiRewardLayer extends UI_guajijiangli {
  /** What the experience bar has still to show. */
  private readonly run: Standing[];

  /**
   * The time comes in milliseconds and is shown from seconds. Without an experience reward the
   * queue holds a single standing, with the experience taken from the player's own data.
   */
  constructor({ time, level, exp, rewards, rndRewards }: IdleResult, _type: GuajiRewardType) {
    super();
    const player = ServiceHub.player.info;
    this.img_head.skin = CfgUtil.getJsonDataById(Res.Json.JSON_head, 'id', player.head.imgID)?.icon ?? NO_HEAD;
    this.lab_time.text = time2Str2(time / 1000);
    showRewards(this.list_reward, rewards);
    this.showDrops(rndRewards);

    const gain = rewards.find(({ type }) => type === RewardType.TYPE_PLAYER_EXP);
    this.run = gain ? expRun({ level, exp }, gain.number, needAt) : [{ level, exp: player.exp }];
    // Draws the starting standing at once, so the bar is not blank before the timer begins.
    this.showExp();
  }
  override onOpened(): void {
    timers.loop(EXP_TICK, this, this.showExp);
  }

  /**
   * Seven drops in five columns make 2 rows; sixteen make 4, cut to 2.4. The height must be set
   * before the boards are measured from it. With no drops the list is 0 high, the divider is
   * hidden and the board ends at the list's top.
   */
  private showDrops(drops: IdleResult['rndRewards']): void {
    const { list_rnd: list } = this;
    list.height = Math.min(LINES, Math.ceil(drops.length / list.repeatX)) * (list.cellHeight + list.spaceY);
    showRewards(list, drops);
    this.img_divider.visible = drops.length > 0;
    this.box_board.height = this.img_board.height = list.y + list.height + (drops.length > 0 ? MARGIN : 0);
  }
  private showExp(): void {
    const standing = this.run.shift();
    if (!standing) {
      // The queue is used up, so the timer stops and the last standing stays.
      timers.clear(this, this.showExp);
      return;
    }
    const need = needAt(standing.level);
    this.lab_level.text = UIText.TEXT_LEVEL2 + standing.level;
    // A need of 0 or none means the top level: a full bar and a text in place of numbers.
    this.prg_exp.value = need ? standing.exp / need : 1;
    this.lab_exp.text = need ? `${standing.exp}/${need}` : UIText.TEXT_GUAJI_REWARD_TOP_LEVEL;
  }
}
