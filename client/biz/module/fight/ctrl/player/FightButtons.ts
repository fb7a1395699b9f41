/*
 * Connects the buttons of a fight scene with the controller for as long as one fight lasts. The
 * constructor sets which buttons are seen, attaches their taps and centres the row; speed and
 * locks appear only with refresh, which a change of speed calls again. Taps ask for the locks anew
 * instead of relying on what refresh drew. At the end destroy takes the taps off, as the scene's
 * nodes may outlive this object.
 */
import { GameEvent } from '../../../../../core/events/GameEvent';
import { SystemEvents } from '../../../../../core/events/SystemEvents';
import { layerIsInStage } from '../../../../../core/general/layerIsInStage';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { applyFunc } from '../../../../../core/utils/func';
import type { Animation } from '../../../../../engine/animation/animation';
import { storage } from '../../../../../engine/loading/storage';
import type { Node } from '../../../../../engine/nodes/node';
import type { Label } from '../../../../../engine/text/label';
import { UI_ZORDER } from '../../../../../ui/tables/UIConst';
import { UIName } from '../../../../../ui/tables/UIName';
import { type ButtonLock, speedLock } from '../battleRules';
import type { FightCtrl } from '../FightCtrl';
import type { FightScene, FightSceneCfg } from '../FightScene';
import type { FightRoles } from './FightRoles';

const speedSkin = (rate: number) => `tongyong/btn_jiasu${rate}.png`;
const SKIP_SKIN = 'tongyong/btn_suzhan.png';
export const BUTTON_FILES = [speedSkin(1), speedSkin(2), SKIP_SKIN];

/** The places of the row, which the page gives to three buttons. */
const rows = new WeakMap<FightScene, { middle: number; step: number }>();

/** Whatever buttons a fight has, they stand in the middle and leave no hole. */
export function centreButtons(scene: FightScene): void {
  const { btnBuffs, btnSpeedup, btnSkip, btnBack, btnGuideSkip } = scene;
  // Measured once for each scene, before a button is moved. Measuring again after centring would
  // take the shifted places for the original ones.
  const row = rows.get(scene) ?? { middle: btnSpeedup.x, step: btnSpeedup.x - btnBuffs.x };
  rows.set(scene, row);
  const shown = [btnBuffs, btnSpeedup, btnSkip, btnBack, btnGuideSkip].filter((button) => button?.visible);
  // With middle 300 and step 100, three buttons stand at 200, 300 and 400, and two at 250 and 350.
  for (const [index, button] of shown.entries()) button!.x = row.middle + (index - (shown.length - 1) / 2) * row.step;
}

/** What the player can do while a fight plays. */
export class FightButtons {
  private readonly ctrl: FightCtrl;
  private readonly scene: FightScene;
  private readonly config: FightSceneCfg;
  private readonly roles: FightRoles;
  private readonly wired: Node[] = [];

  constructor(ctrl: FightCtrl, scene: FightScene, config: FightSceneCfg, roles: FightRoles) {
    this.ctrl = ctrl;
    this.scene = scene;
    this.config = config;
    this.roles = roles;
    const { uiConfig: ui = {}, skipFight, onBackBtnClick, onGuideSkipBtnClick } = config;
    if (!ui.hideSkipBtn) scene.btnSkip.skin = skipFight?.btnSkin ?? SKIP_SKIN;
    this.wire(scene.btnSkip, !ui.hideSkipBtn, this.onSkipFight);
    this.wire(scene.btnBuffs, !ui.hideBuffsBtn, this.openBuffs);
    this.wire(scene.btnSpeedup, !ui.hideSpeedUpBtn, this.changeSpeed);
    this.wire(scene.btnBack, ui.showBackBtn, () => applyFunc(onBackBtnClick));
    this.wire(scene.btnGuideSkip, ui.showGuideSkipBtn, () => applyFunc(onGuideSkipBtnClick));
    // Centring reads the visible flags, so it has to follow the wiring of the row. The two race
    // pictures below are wired later because they are not part of it.
    centreButtons(scene);
    // The heroes are read from the controller at the tap, not when the button is wired.
    this.wire(scene.imgPlayerLeftRace, true, () => ServiceHub.ui.showView(UIName.UI_Name_KeZhi, ctrl.leftHeros));
    this.wire(scene.imgPlayerRightRace, true, () => ServiceHub.ui.showView(UIName.UI_Name_KeZhi, ctrl.rightHeros));
  }

  /** Shows the speed, and what is still shut. */
  refresh(): void {
    const { playRate } = ServiceHub.fight;
    const { btnSpeedup, btnSkip } = this.scene;
    const lock = speedLock();
    btnSpeedup.skin = speedSkin(playRate);
    showLock(btnSpeedup, lock);
    showLock(btnSkip, this.config.skipFight?.lock?.());
    const light = btnSpeedup.find<Animation>('sk_speedup');
    // The light plays only while the faster speed is open and not yet in use.
    if (light) light.visible = !lock && playRate === 1;
    if (light?.visible) light.play();
    else light?.stop();
    // Reaches the heroes that are on the field at this moment.
    for (const hero of this.roles.heroes()) hero.setAniPlaybackRate(playRate);
  }

  /** What it opened tells of fighters who are leaving. */
  closeLists(): void {
    for (const name of [UIName.UI_Name_BufferList, UIName.UI_Name_KeZhi]) layerIsInStage(name)?.close();
  }
  /** The controller serves another scene next. */
  destroy(): void {
    // Holds the hidden buttons too, since wire attaches a tap to them as well.
    for (const button of this.wired) button.offPointer();
  }

  /**
   * A button that the scene lacks is passed over. The tap is handed on together with this object,
   * so methods can be given unbound.
   */
  private wire(button: Node | undefined, visible: boolean | undefined, tap: (this: this) => unknown): void {
    if (!button) return;
    button.visible = Boolean(visible);
    btnAddClick(button, this, tap);
    this.wired.push(button);
  }
  private changeSpeed(): void {
    const { fight, player } = ServiceHub;
    const lock = speedLock();
    if (lock) {
      ServiceHub.ui.floatTips(lock.full);
      return;
    }
    // Switches between 1 and 2; a rate other than 1 goes back to 1. The key below contains the
    // player's code, which keeps the choice of each player apart.
    fight.playRate = fight.playRate === 1 ? 2 : 1;
    storage.set(`gd.FIGHT_SPEED${player.info.code}`, `${fight.playRate}`);
    this.refresh();
  }
  private onSkipFight(): void {
    if (!this.ctrl.isFighting) return;
    // Asked at the tap, since the lock may have opened after the last refresh. A config without a
    // lock function leaves the button open.
    const lock = this.config.skipFight?.lock?.();
    if (lock) ServiceHub.ui.floatTips(lock.full);
    else this.ctrl.endFight();
  }
  private openBuffs(): void {
    const name = UIName.UI_Name_BufferList;
    // A second tap must not open the list twice.
    if (layerIsInStage(name)) return;
    SystemEvents.event(GameEvent.OPEN_FUNC, { name, zorder: UI_ZORDER.ZORDER_4th_UI, args: [this.ctrl] });
  }
}

function showLock(button: Node, lock: ButtonLock | undefined): void {
  button.gray = lock !== undefined;
  const words = button.find<Label>('lab_lock');
  // Without a lock the words are emptied, so an old condition does not stay on an open button.
  if (words) words.text = lock?.short ?? '';
}
