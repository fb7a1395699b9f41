import { layerIsInStage } from '../../../../core/general/layerIsInStage';
import { lightTurn } from '../../../../core/general/widgets/motion';
import { onTap } from '../../../../core/general/widgets/taps';
import { UIText } from '../../../../core/text/UIText';
import { backOut } from '../../../../engine/time/ease';
import { tweens } from '../../../../engine/time/tweens';
import { showHead } from '../../../../ui/parts/players/showHead';
import { openPlayerCard } from '../../../../ui/popups/player/openPlayerCard';
import { UI_ZORDER } from '../../../../ui/tables/UIConst';
import { UIName } from '../../../../ui/tables/UIName';
import { gameview } from '../../../../ui/view/gameview';
import { showCrest } from '../../fight/result/outcome/crests';
import { showLoot } from '../../fight/result/outcome/showLoot';
import { badgeOf, placeNumber } from '../tiers';
import { FightKind, type FightReply } from './fightRoad';
import { UI_zyltjieguo } from './ZyltFightResultLayer.page';

const [GREEN, RED] = ['#38ea0c', '#ff3d00'];
const UP = { arrow: 'tongyong/xiaojiantou_lv.png', color: GREEN };
const DOWN = { arrow: 'tongyong/xiaojiantou_hong.png', color: RED };
const LIST_MARGIN = 10;
/** Where the badge stands that stays as it was. */
const MIDDLE = 320;
const [RISE_MS, RISE_DELAY, HALF_TURN_MS] = [600, 500, 3000];

/** A negative rank is a place that was lost. */
function movementOf(own: number, other: number, hasWon: boolean) {
  if (own >= 0 && other <= 0) return UP;
  return own >= 0 ? { arrow: '', color: hasWon ? GREEN : RED } : DOWN;
}

/** The end of a challenge, with the places of the two, or of a match for promotion. */
@gameview('ZyltFightResultLayer')
export class ZyltFightResultLayer extends UI_zyltjieguo {
  constructor([kind, reply]: readonly [FightKind, FightReply]) {
    super();
    showLoot(this, reply.rewards, LIST_MARGIN);
    this.lab_rewards.text = UIText.TEXT_ARENA_RESULT_LAB_1;
    showCrest(this, reply.win);
    this.box_places.visible = kind === FightKind.CHALLENGE;
    this.box_promotion.visible = kind === FightKind.PROMOTION;
    if (kind === FightKind.CHALLENGE) this.showPlaces(reply);
    else this.showPromotion(reply);
    this.img_click.on('click', this, () => this.close());
  }
  override onClosed(): void {
    layerIsInStage(UIName.UI_Name_ZYLT)?.sendCmd();
  }

  private showPlaces({ fighterA, fighterB, level, win }: FightReply): void {
    if (!fighterA || !fighterB) return;
    for (const [side, own, other] of [
      ['A', fighterA, fighterB],
      ['B', fighterB, fighterA],
    ] as const) {
      // A challenger without a place has lost none, so the defender has not risen.
      const { arrow, color } = movementOf(own.rank, other.rank || 1, win);
      showHead(this, own, side);
      this[`lab_name${side}`].text = own.nickname;
      this[`img_tier${side}`].skin = badgeOf(level);
      this[`lab_rankTitle${side}`].text = UIText.TEXT_ZYLT_FIGHT_DETAIL_LAB_3;
      // Only one can hold the place that changed hands: who is told to have lost it stands nowhere now.
      this[`lab_rank${side}`].text = placeNumber(own.rank === -other.rank ? Math.max(0, own.rank) : Math.abs(own.rank));
      this[`lab_rank${side}`].color = color;
      this[`img_arrow${side}`].skin = arrow;
      onTap(this[`img_headFrame${side}`], this, openPlayerCard, [own.playerCode, UI_ZORDER.ZORDER_5th_UI]);
    }
  }

  private showPromotion({ level, win }: FightReply): void {
    this.lab_promotion.text = win ? UIText.TEXT_ZYLT_FIGHT_RESULT_LAB_1 : UIText.TEXT_ZYLT_FIGHT_RESULT_LAB_2;
    this.img_from.skin = badgeOf(win ? level - 1 : level);
    this.img_to.skin = badgeOf(level);
    this.img_halo.visible = false;
    this.img_from.visible = this.img_onward.visible = win;
    if (!win) {
      this.img_to.x = MIDDLE;
      return;
    }
    // The new badge comes down like a seal, and its light breaks out.
    const shine = () => {
      this.img_halo.visible = true;
      lightTurn(this.img_halo, HALF_TURN_MS);
      tweens.from(this.img_halo, { scaleX: 0, scaleY: 0 }, RISE_MS, { ease: backOut });
    };
    tweens.from(this.img_to, { scaleX: 3, scaleY: 3, alpha: 0 }, RISE_MS, {
      ease: backOut,
      delay: RISE_DELAY,
      done: shine,
    });
  }
}
