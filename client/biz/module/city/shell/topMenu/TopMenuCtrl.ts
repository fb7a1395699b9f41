/*
 * Keeps the numbers, red dots and place of a top bar up to date and opens views from its buttons.
 * Each display method reads the current state itself, so an event only has to say that something
 * changed. The news line runs apart from this: a text is set, crosses the line, and at its end the
 * chat is asked to go on. The flag isScrollCompleted tells others whether the line is free.
 */
import { CfgUtil } from '../../../../../core/cfg/CfgUtil';
import { GameConfig } from '../../../../../core/config/GameConfig';
import { RechargeTabType } from '../../../../../core/enums/tabs';
import { DataEvents } from '../../../../../core/events/DataEvents';
import { GameEvent } from '../../../../../core/events/GameEvent';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { getHeadImg } from '../../../../../core/general/widgets/heads';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { Res } from '../../../../../core/res/Res';
import { GameData } from '../../../../../core/state/GameData';
import { stage } from '../../../../../engine/nodes/stage';
import { timers } from '../../../../../engine/time/timers';
import { tweens } from '../../../../../engine/time/tweens';
import { openRecharge } from '../../../../../ui/helper/shortages';
import { UIName } from '../../../../../ui/tables/UIName';
import { gameArea } from '../../../../../ui/view/gameArea';
import { ViewMgr } from '../../../../../ui/view/ViewMgr';
import { slideIn } from '../../../../common/motion/slideIn';
import { isRed } from '../../../../common/redPoint/isRed';
import type { UI_topMenu } from './TopMenuLayer.page';

/**
 * The second bar's page fits this type too, because both pages are built from the same set of
 * elements.
 */
type TopMenuPage = InstanceType<typeof UI_topMenu>;

const SLIDE = 200;
/** How long a text takes for the width of the line, and how long when many wait. */
const CROSSING = 6000;
const HURRIED = 4000;
/**
 * Only more than this many hurry the line; with exactly ten waiting it still runs at the slower
 * pace.
 */
const MANY = 10;

/** Fills either of the two top bars and answers their taps. What they open leaves the player's place as it is. */
export class TopMenuCtrl {
  /** False while a text runs through the line of news. */
  isScrollCompleted = true;
  private readonly page: TopMenuPage;

  /**
   * The page is stored first, since the taps and all display methods reach it through the field.
   */
  constructor(page: TopMenuPage) {
    this.page = page;
    page.mouseThrough = true;
    page.visible = false;
    page.centerX = 0;
    this.wireTaps();
    const shown = {
      [GameEvent.Event_GOLD]: this.showGold,
      [GameEvent.Event_DIAMOND]: this.showDiamond,
      [GameEvent.Event_VIP]: this.showVip,
      [GameEvent.Event_LV]: this.showLevel,
      [GameEvent.Event_FIGHT]: this.showFight,
      [GameEvent.Event_HEROEXP]: this.showHeroExpNum,
      [GameEvent.Event_HEAD]: this.showHead,
      [GameEvent.Event_RED_TIP]: this.showRedPoints,
      [GameEvent.Event_RESIZE]: this.place,
    };
    // Each method is subscribed and also run once, so the bar is filled before the first event
    // comes. They are kept in the table unbound, which is why the call has to pass this.
    for (const [event, show] of Object.entries(shown)) {
      DataEvents.on(event, this, show);
      show.call(this);
    }
    this.hideScrollMsg();
    this.HideHeroExp();
  }
  onUIAwake(): void {
    slideIn(this.page, SLIDE);
  }

  private wireTaps(): void {
    const { btn_gold, img_headBg, btn_diamond, btn_chongzhi, img_vip } = this.page;
    btnAddClick(btn_gold, this, () => ServiceHub.ui.openAsGuest(UIName.UI_Name_JinBi));
    btnAddClick(img_headBg, this, () => ServiceHub.ui.openAsGuest(UIName.UI_Name_PlayerInfo));
    btnAddClick(img_vip, this, this.openVip);
    btn_chongzhi.visible = GameConfig.isCanPay === true;
    // Where paying is off, the diamond and recharge buttons get no tap at all; gold, head and VIP
    // are wired above and work either way.
    if (!GameConfig.isCanPay) return;
    for (const button of [btn_diamond, btn_chongzhi]) btnAddClick(button, this, () => openRecharge(true));
  }
  /**
   * A recharge view that is already open is closed first, so that the new one starts on the VIP
   * tab.
   */
  openVip(): void {
    ViewMgr.isViewInStage(UIName.UI_Name_ChongZhi)?.close();
    ServiceHub.ui.openAsGuest(UIName.UI_Name_ChongZhi, [RechargeTabType.TYPE_VIP]);
  }

  private showGold(): void {
    this.page.lab_gold.text = `${GameData.getGold(true)}`;
  }
  private showDiamond(): void {
    this.page.lab_diamond.text = `${GameData.getDiamond(true)}`;
  }
  private showHeroExpNum(): void {
    this.page.lab_heroexp.text = `${GameData.getHeroExp(true)}`;
  }
  private showVip(): void {
    this.page.fot_vip.text = `${GameData.gameData.player.vipLvl}`;
  }
  private showFight(): void {
    this.page.fot_fight.text = `${GameData.gameData.player.power}`;
  }
  private showHead(): void {
    getHeadImg(this.page.img_head, this.page.img_frame);
  }
  private showLevel(): void {
    const { level, exp } = GameData.gameData.player;
    this.page.lab_lv.text = `${level}`;
    const row = CfgUtil.getJsonDataById(Res.Json.JSON_playerlvcost, 'lv', level);
    // The bar takes a share from 0 to 1: 30 experience where the level costs 120 gives 0.25. A
    // costnum of -1 leaves it empty, and a level without a row leaves the bar as it was.
    if (row) this.page.pro_exp.value = row.costnum === -1 ? 0 : exp / row.itemValue.count;
  }
  private showRedPoints(): void {
    const { img_headred, img_goldred, img_diamondred } = this.page;
    img_headred.visible = isRed('主公_头像切页', '主公_头像框切页', '主公_形象切页', '主公_称号切页');
    img_goldred.visible = isRed('界面_钱币按钮');
    // The dot sits inside the diamond button, which is hidden where paying is off, so both follow
    // the same condition.
    img_diamondred.visible = GameConfig.isCanPay === true && isRed('活动_月卡vip奖励', '活动_月卡显示一次');
  }
  /** At the upper edge of the part of the stage that views use. */
  private place(): void {
    // A tween still running on the page could go on changing it after it is placed. As clearing
    // may stop a fade half-way, the alpha is set to full as well.
    tweens.clearAll(this.page);
    this.page.alpha = 1;
    this.page.img_bg.width = stage.width;
    // Half of the height that views leave over, rounded down: a stage of 1280 with an area of 1136
    // puts the bar at 72.
    this.page.y = (stage.height - gameArea().height) >> 1;
  }

  // Where heroes are raised, their experience counts and not the diamonds.
  ShowHeroExp(): void {
    this.switchHeroExp(true);
  }
  HideHeroExp(): void {
    this.switchHeroExp(false);
  }
  /**
   * Both amounts lie in the same purse, so exactly one of them may be visible. The plus sign
   * belongs to the diamonds and comes back only where paying is possible.
   */
  private switchHeroExp(on: boolean): void {
    const { img_heroexp, lab_heroexp, img_diamond, lab_diamond, btn_diamond } = this.page;
    img_heroexp.visible = lab_heroexp.visible = on;
    img_diamond.visible = lab_diamond.visible = !on;
    btn_diamond.visible = !on && GameConfig.isCanPay === true;
  }

  // The line of news.
  showScrollMsg(text: string): void {
    const { img_world, html_world } = this.page;
    // Set before the short wait below, so that the line already counts as busy while the text has
    // not begun to move.
    this.isScrollCompleted = false;
    img_world.visible = true;
    html_world.innerHTML = text;
    html_world.x = stage.designWidth;
    // The crossing time depends on the width of the new text, which is read only when scroll runs.
    timers.once(10, this, this.scroll);
  }
  hideScrollMsg(): void {
    this.page.img_world.visible = false;
  }
  private scroll(): void {
    const { panel_world, html_world } = this.page;
    const period = GameData.scrollTextArray.length > MANY ? HURRIED : CROSSING;
    // The time grows with the text, so long news does not rush by: in a panel of 480 a text of 240
    // takes 720 * 6000 / 480 = 9000, or 6000 when hurried.
    const ms = ((panel_world.width + html_world.width) * period) / panel_world.width;
    const done = () => {
      // The flag is raised before the chat is called. Should that call bring the next text at
      // once, showScrollMsg lowers it again; in the other order it would stay raised during that
      // text.
      this.isScrollCompleted = true;
      ServiceHub.chat.scrollText();
    };
    tweens.to(html_world, { x: -html_world.width }, ms, { done });
  }
}
