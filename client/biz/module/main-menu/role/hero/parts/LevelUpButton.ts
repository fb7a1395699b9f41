/*
 * Runs the level-up button, from price and label to the request and its reply. Each draw works out
 * through CountLevel how many levels the purse pays for and keeps that number for the next press.
 * Click and long press share one handler, and a flag lets only one request wait for its reply at a
 * time. From a set level on the button may be held, and a hint says so to players who keep
 * levelling.
 */
import { RewardType } from '../../../../../../../protocol/enums/reward';
import type { HeroLevelUpResponse } from '../../../../../../../protocol/messages';
import { layerIsInStage } from '../../../../../../core/general/layerIsInStage';
import { getCostShowEx } from '../../../../../../core/general/widgets/costs';
import { ServiceHub } from '../../../../../../core/hub/ServiceHub';
import { GameData } from '../../../../../../core/state/GameData';
import { UIText } from '../../../../../../core/text/UIText';
import { format } from '../../../../../../core/utils/string';
import { Handler } from '../../../../../../engine/base/handler';
import { stage } from '../../../../../../engine/nodes/stage';
import { timers } from '../../../../../../engine/time/timers';
import { UILongPressCtrl } from '../../../../../common/component/UILongPressCtrl';
import { HeroMgr } from '../../HeroMgr';
import type { RoleLayer } from '../RoleLayer';
import type { RoleDetail, RolePanel } from '../RolePanel';
import { lastStageOf, offerMaterial } from '../stages';
import { CountLevel } from './CountLevel';

/** From this level on the button repeats while it is held. */
const autoUpLimit = 100;
/** After so many level-ups over so long a time, the player is told so. */
const levelUpCount = 2;
/**
 * In milliseconds, counted from the first level-up noted in the list to the present one.
 */
const levelUpInterval = 2000;
const TIP_MS = 1500;

/** Buys as many levels at once as the purse allows. */
export class LevelUpButton implements RolePanel {
  /**
   * True from sending until the reply arrives; presses in between, including repeats of a held
   * button, are ignored.
   */
  isSendLvUpMsg = false;
  /**
   * The number of levels found by the last draw; press sends it, so it must be redrawn after the
   * level or the purse changes.
   */
  levelUpNum = 0;
  private levelUpTimeStamp: number[] = [];
  private readonly view: RoleLayer;
  private readonly ctrl: UILongPressCtrl;
  private readonly action = new Handler(this, this.press);

  constructor(view: RoleLayer) {
    this.view = view;
    this.ctrl = view.btn_levelup.script(UILongPressCtrl)!;
  }

  open(): void {
    const { view, ctrl } = this;
    this.isSendLvUpMsg = false;
    this.levelUpTimeStamp = [];
    ctrl.clickHandler = this.action;
    // Below the limit this is null, which also clears a handler left from a hero of higher level.
    ctrl.longPressHandler = view.roleInfo.level >= autoUpLimit ? this.action : null;
    view.img_holdtip.visible = false;
  }

  draw(info: RoleDetail): void {
    const { btn_levelup, lab_gold, lab_exp } = this.view;
    const owned = (type: RewardType) => ServiceHub.item.getItemNumByTypeAndId(type, 0);
    const purse = { gold: owned(RewardType.TYPE_GOLD), exp: owned(RewardType.TYPE_HERO_EXP) };
    // With a count of 0 the amounts are those of the first level, so the labels show the price the
    // player cannot meet.
    const { count, gold, exp } = CountLevel(info.base.level, purse);
    getCostShowEx(lab_gold, purse.gold, gold);
    getCostShowEx(lab_exp, purse.exp, exp);
    const isCounted = count > 1 && !GameData.newTaskLay?.visible;
    btn_levelup.label = isCounted ? format(UIText.TEXT_ROLE_INFO8, count) : UIText.TEXT_ROLE_INFO4;
    btn_levelup.find('img_red')!.visible = count > 0 && info.base.platformLv < 0 && !isAtTop(info);
    this.levelUpNum = count;
    // Ends a hold when the button has gone. CulturePanel sets this visibility, so it has to draw
    // first for the value to be current.
    if (!btn_levelup.visible) this.ctrl.cancelLongPress();
  }

  press(): void {
    const { view } = this;
    if (this.isSendLvUpMsg || !view.info) return;
    if (isAtTop(view.info)) {
      ServiceHub.ui.floatTips(UIText.TEXT_ROLE_INFO12);
      this.ctrl.cancelLongPress();
    } else if (layerIsInStage('TipGoLayer')) {
      this.ctrl.cancelLongPress();
    } else {
      this.isSendLvUpMsg = true;
      // Asks for at least one level even when the purse pays for none; a refusal then reaches
      // offerMaterial through the reply.
      const fields = { code: view.roleInfo.code, times: Math.max(this.levelUpNum, 1) };
      HeroMgr.getHeroLevelUp(fields, view, (reply) => this.onLevelUp(reply));
    }
  }

  private onLevelUp(reply: HeroLevelUpResponse): void {
    // Cleared before any return, so that a refused level-up does not block the next press.
    this.isSendLvUpMsg = false;
    if (reply.result?.number) {
      offerMaterial(reply.result);
      this.ctrl.cancelLongPress();
      return;
    }
    const hero = this.view.onHeroChanged(reply)?.base;
    if (!hero) return;
    this.view.ani_levelup.play();
    GameData.changeFormatData(hero);
    if (hero.level < autoUpLimit) return;
    // Allows holding as soon as the hero passes the limit, say from 99 to 100, without the panel
    // being opened again.
    this.ctrl.longPressHandler = this.action;
    this.tellOfHolding();
  }

  /**
   * Shows the hint when at least two earlier level-ups are noted and the first is 2000 ms old.
   * With level-ups at 0, 900 and 2100, the third shows it; had the third come at 1800, it would
   * only be added to the list.
   */
  private tellOfHolding(): void {
    const { view, levelUpTimeStamp: times } = this;
    if (times.length >= levelUpCount && stage.now - times[0]! >= levelUpInterval) {
      times.length = 0;
      view.img_holdtip.visible = true;
      timers.once(TIP_MS, view, () => {
        view.img_holdtip.visible = false;
      });
    }
    // Comes after the clearing, so the level-up that showed the hint is the first of the next
    // count.
    times.push(stage.now);
  }
}

/** Only another star leads higher. */
function isAtTop({ base, stage, levelUpper }: RoleDetail): boolean {
  // A hero whose last stage is unknown is not at the top; otherwise both the stage and the level
  // must have reached their ends.
  const last = lastStageOf(base.dataId);
  return last !== undefined && stage >= last && base.level >= levelUpper;
}
