/*
 * Drives the menu bar: a tap goes to openBtn, which records the choice and lets openMainUI check
 * the gate and enter the area, then either redraws the buttons or puts the old choice back. The
 * culture's button enters no area but opens a panel on the bar, which the next tap outside it
 * closes. Locks and badges are refreshed apart from this, at the start and on events. The lock
 * check also swaps the weapon button for the culture's, as both share one place.
 */
import { FuncModule } from '../../../../../protocol/enums/funcModule';
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { DataEvents } from '../../../../core/events/DataEvents';
import { GameEvent } from '../../../../core/events/GameEvent';
import { SystemEvents } from '../../../../core/events/SystemEvents';
import { checkFunctionIsOpen } from '../../../../core/general/functions';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { Res } from '../../../../core/res/Res';
import { UIText } from '../../../../core/text/UIText';
import type { Button } from '../../../../engine/controls/button';
import type { PointerEvent } from '../../../../engine/input/pointer';
import type { Node } from '../../../../engine/nodes/node';
import { stage } from '../../../../engine/nodes/stage';
import type { Label } from '../../../../engine/text/label';
import { timers } from '../../../../engine/time/timers';
import { tweens } from '../../../../engine/time/tweens';
import { gameScreen, MainMenuBtnType } from '../../../../ui/helper/mainMenu';
import { showTipLayer } from '../../../../ui/toast/TipLayer';
import { gameArea } from '../../../../ui/view/gameArea';
import { gameview } from '../../../../ui/view/gameview';
import { slideIn } from '../../../common/motion/slideIn';
import { areaBadges } from './areaBadges';
import { areas } from './areas';
import { UI_mainMenu } from './MainMenuLayer.page';

/** A button of the bar, with the area that it stands for. */
type AreaButton = Button & { btnType?: MainMenuBtnType; soundEffect?: string };

const SLIDE = -200;
/**
 * Only the campaign's label is coloured; the other buttons show the choice by another picture.
 */
const CHOSEN = '#ffe27a';
const PLAIN = '#fff0d0';

/** The bar at the bottom of the game: one button for each area, of which one is chosen. */
@gameview('MainMenuLayer', { modal: false })
export class MainMenuLayer extends UI_mainMenu {
  /** In the order of their types. */
  readonly mainBtns: readonly AreaButton[] = [
    this.btn_city,
    this.btn_hero,
    this.btn_bag,
    this.btn_war,
    this.btn_lilian,
    this.btn_gang,
    this.btn_weapon,
    this.btn_culture,
  ];
  /**
   * The plain pictures, read before any button is chosen. selectBtn overwrites button.skin, so the
   * way back has to be kept here. This must stay below mainBtns, since fields are filled in order.
   */
  private readonly skins = new Map(this.mainBtns.map((button) => [button, button.skin]));
  /**
   * Set before the area is entered, because openMainUI falls back on it, and taken back if the
   * area proves locked.
   */
  curBtn: AreaButton | null = null;
  /** Comes back when the area of the new one is closed. */
  private lastBtn: AreaButton | null = null;

  constructor() {
    super();
    this.visible = false;
    this.centerX = 0;
    this.place();
    for (const [type, button] of this.mainBtns.entries()) {
      // The position in mainBtns becomes the type: btn_city gets 0 and btn_culture 7. The list
      // must therefore keep the order of MainMenuBtnType, or a tap would enter another button's
      // area.
      button.btnType = type as MainMenuBtnType;
      button.soundEffect = Res.Sound.sound_main_open;
      btnAddClick(button, this, this.openBtn, [button]);
    }
    // The panel's two buttons are not in mainBtns, so they have handlers of their own and never
    // become the chosen one.
    btnAddClick(this.btn_weapon2, this, this.onWeapon);
    btnAddClick(this.btn_genie, this, this.onGenie);
    // Must come before checkBtns below, which may already show it in place of btn_weapon.
    this.btn_culture.visible = false;

    DataEvents.on(GameEvent.Event_RED_TIP, this, this.updateRedPoint);
    DataEvents.on(GameEvent.Event_RESIZE, this, this.place);
    DataEvents.on(GameEvent.Event_LV, this, this.checkBtns);
    SystemEvents.on(GameEvent.ITEM_NUMBER_UPDATE, this, this.updateBagRedPoint);
    SystemEvents.on(GameEvent.WEAPON_DATA_UPDATE, this, this.checkBtnByType, [FuncModule.TYPE_神器]);

    // The city has no gate, so this first choice succeeds and draws all buttons once.
    this.openBtn(this.btn_city);
    this.checkBtns();
    this.updateRedPoint();
  }
  override onAwake(): void {
    slideIn(this, SLIDE);
  }

  /** At the lower edge of the part of the stage that views use. */
  private place(): void {
    // A tween still running on the layer could move it away from the position set here. Stopping
    // one midway may leave the layer half transparent, hence the alpha.
    tweens.clearAll(this);
    this.alpha = 1;
    this.img_bg.width = stage.width;
    // Half of the unused height lies below the area, rounded down. With a stage of 1280 and an
    // area of 1136 that is 72, so a bar of 132 gets y 1280 - 72 - 132 = 1076.
    this.y = stage.height - ((stage.height - gameArea().height) >> 1) - this.height;
  }

  /**
   * Takes a type or the button itself. Nodes that are not on the bar, such as btn_weapon2, give
   * undefined.
   */
  private buttonOf(target: MainMenuBtnType | Node): AreaButton | undefined {
    return this.mainBtns.find((button) => button === target || button.btnType === target);
  }

  /** Chooses an area and, unless told otherwise, enters it. */
  openBtn(target: MainMenuBtnType | Node, open = true): void {
    const button = this.buttonOf(target);
    if (!button) return;
    // A second tap enters the area again but leaves lastBtn alone, which would otherwise become
    // the current button itself.
    if (button === this.curBtn) {
      if (open) this.openMainUI();
      return;
    }
    this.lastBtn = this.curBtn;
    this.curBtn = button;
    // Only the choice is recorded then; the buttons keep their look until showChosen is called.
    if (!open) return;
    if (this.openMainUI()) this.showChosen();
    else this.curBtn = this.lastBtn;
  }
  /** Draws the buttons as they are chosen now. */
  showChosen(): void {
    for (const button of this.mainBtns) this.selectBtn(button);
  }

  /** False when the area is still locked, of which the player is told. */
  openMainUI(target: MainMenuBtnType | Node | null = this.curBtn): boolean | undefined {
    const type = typeof target === 'number' ? target : target && this.buttonOf(target)?.btnType;
    // Compared with undefined and null rather than tested for truth, because the type of btn_city
    // is 0.
    if (type === undefined || type === null) return undefined;
    const area = areas[type];
    const isOpen = area?.gate === undefined || checkFunctionIsOpen(area.gate, true);
    // The culture has no entry in `areas`, hence no gate: its panel opens and the current area and
    // music stay as they are.
    if (type === MainMenuBtnType.TYPE_培养) {
      this.showCulture(true);
      return isOpen;
    }
    if (isOpen) area?.enter();
    gameScreen()?.changeBGM();
    return isOpen;
  }

  /**
   * showCulture passes `selected` itself, as the culture's button is lit while its panel is shown,
   * whatever curBtn is.
   */
  private selectBtn(button: AreaButton, selected = button === this.curBtn): void {
    if (button === this.btn_war) {
      this.sk_war.play(selected ? 'select' : 'normal', true);
      this.lab_war.color = selected ? CHOSEN : PLAIN;
    } else {
      // The chosen picture has a 1 before its ending: tongyong/gn_beibao.png becomes
      // tongyong/gn_beibao1.png. Starting from the stored skin keeps a second call from adding
      // another 1.
      const skin = this.skins.get(button)!;
      button.skin = selected ? skin.replace('.png', '1.png') : skin;
    }
  }

  // The culture's panel.
  private showCulture(shown: boolean): void {
    // Without this, a repeated call would start the timer and the listening again.
    if (shown === this.img_culture.visible) return;
    this.img_culture.visible = shown;
    this.selectBtn(this.btn_culture, shown);
    // Not yet for the tap that opens it.
    if (shown) timers.frameOnce(1, this, this.watchTaps);
    else this.endTaps();
  }
  private watchTaps(): void {
    stage.on('click', this, this.onStageTap);
  }
  /**
   * The timer is cleared as well, since the panel may close before the frame in which watchTaps is
   * due; the stage would then be listened to with no panel open.
   */
  private endTaps(): void {
    timers.clear(this, this.watchTaps);
    stage.off('click', this, this.onStageTap);
  }
  private onStageTap({ stageX, stageY }: PointerEvent): void {
    if (!this.img_culture.contains(stageX, stageY)) this.showCulture(false);
  }
  /**
   * Goes past openBtn, so the chosen button stays the same. The panel closes even if the area is
   * locked.
   */
  private onWeapon(): void {
    this.openMainUI(this.btn_weapon);
    this.showCulture(false);
  }
  private onGenie(): void {
    if (checkFunctionIsOpen(FuncModule.TYPE_仙灵, true)) showTipLayer(UIText.TEXT_GUAJI_BTN_7);
  }

  // Locks.
  checkBtns(): void {
    const { TYPE_联盟, TYPE_神器, TYPE_历练, TYPE_仙灵 } = FuncModule;
    for (const module of [TYPE_联盟, TYPE_神器, TYPE_历练, TYPE_仙灵]) this.checkBtnByType(module);
  }
  checkBtnByType(module: FuncModule): void {
    const buttons: Partial<Record<FuncModule, Button>> = {
      [FuncModule.TYPE_联盟]: this.btn_gang,
      [FuncModule.TYPE_神器]: this.btn_weapon,
      [FuncModule.TYPE_历练]: this.btn_lilian,
      [FuncModule.TYPE_仙灵]: this.btn_genie,
    };
    const button = buttons[module];
    // Modules without a button on the bar are passed over.
    if (!button) return;
    const isOpen = checkFunctionIsOpen(module);
    button.gray = !isOpen;
    const lock = button.find<Label>('lab_text');
    // btn_genie has no such label and is only greyed.
    if (lock) {
      lock.visible = !isOpen;
      lock.text = `${CfgUtil.getJsonDataById(Res.Json.JSON_Function, 'modular', module)?.playerlv}${UIText.TEXT_OPEN_TIP}`;
    }
    // Once the weapons are open and their task is passed, the culture's button takes the place
    // over, and the weapons are reached through btn_weapon2 in its panel. Nothing here swaps them
    // back.
    if (module !== FuncModule.TYPE_神器 || !isOpen || !ServiceHub.shenqi.isPassWeaponTask()) return;
    this.btn_weapon.visible = false;
    this.btn_culture.visible = true;
  }

  // Badges.
  updateRedPoint(): void {
    // The keys are the names of the buttons. The weapon and culture buttons are missing there
    // because the page gives them redBy scripts.
    for (const name of Object.keys(areaBadges) as (keyof typeof areaBadges)[]) this.showBadge(name);
  }
  updateBagRedPoint(): void {
    this.showBadge('btn_bag');
  }
  private showBadge(name: keyof typeof areaBadges): void {
    // Each key of areaBadges must name a button that holds an img_red, or this throws.
    this[name].find('img_red')!.visible = areaBadges[name]();
  }

  /**
   * The stage outlives the layer, so a listener left on it would still call a closed bar.
   */
  override onClosed(): void {
    this.endTaps();
  }
}
