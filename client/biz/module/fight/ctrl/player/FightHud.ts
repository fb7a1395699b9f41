/*
 * Writes the state of a fight into the nodes around the field. Fighters and artifacts are read
 * from the roles object whenever bonds or panels are updated, so those calls must follow a change
 * of the line-up. The artifact panels get their list first, then power and rest. Blows are added
 * up and shown together a little later, and clear drops a sum that is still waiting.
 */
import type { PlaybackPlayer } from '../../../../../../protocol/messages';
import { Res } from '../../../../../core/res/Res';
import { UIText } from '../../../../../core/text/UIText';
import { format } from '../../../../../core/utils/string';
import type { Node } from '../../../../../engine/nodes/node';
import { timers } from '../../../../../engine/time/timers';
import { tweens } from '../../../../../engine/time/tweens';
import { battleRowOf } from '../battleRules';
import { bondIcon, fenxiJiban } from '../campBonds';
import type { FightScene } from '../FightScene';
import { FightShenqiPanelCtrl } from '../FightShenqiPanelCtrl';
import type { FightPosInfo, Side } from '../roleLayout';
import type { FightRoles } from './FightRoles';

const SIDES = ['left', 'right'] as const;
const DAMAGE = { caption: 'word/zongshanghai.png', font: Res.Png.PNG_NUM_YELLOW };
const HEALING = { caption: 'word/zongzhiliao.png', font: Res.Png.PNG_NUM_GREEN };
export const HUD_FILES = [DAMAGE, HEALING].flatMap(({ caption, font }) => [caption, font]);

/** What a scene tells around the field: names, bonds, round, artifacts, and the total of a blow. */
export class FightHud {
  private readonly scene: FightScene;
  private readonly roles: FightRoles;
  private readonly type: number;
  /** Of this frame; damage is below 0. */
  private total = 0;

  constructor(scene: FightScene, roles: FightRoles, type: number) {
    this.scene = scene;
    this.roles = roles;
    this.type = type;
    scene.topMask.visible = false;
  }

  /** Null when nothing is being loaded. */
  showProgress(part: number | null): void {
    this.scene.pgbInit.visible = part !== null;
    this.scene.pgbInit.value = part ?? 0;
  }

  showNames([left, right]: readonly PlaybackPlayer[]): void {
    this.scene.lblPlayerLeftName.text = left?.name ?? '';
    this.scene.lblPlayerRightName.text = right?.name ?? '';
  }
  /** Those of the fighters who stand on the field. */
  showBonds(): void {
    const { scene } = this;
    // The hero's power field is what the bonds count as its camp. A hero without data counts as
    // camp 0.
    const icon = (side: Side) =>
      bondIcon(fenxiJiban(this.roles.heroes(side).map(({ heroJson }) => heroJson?.power ?? 0)));
    scene.imgPlayerLeftRace.skin = icon('left');
    scene.imgPlayerRightRace.skin = icon('right');
  }

  showRounds(round: number): void {
    const { bgRound, lblRound } = this.scene;
    // A battle type without a row, or without huihe, has no known last round, so only the current
    // one is named.
    const most = battleRowOf(this.type)?.huihe;
    bgRound.visible = true;
    // Before the first round the plain caption stands; round 3 of 15 would name both numbers.
    if (round <= 0) lblRound.text = UIText.TEXT_FIGHT_ROUND;
    else lblRound.text = most ? format(UIText.TEXT_FIGHT_ROUND1, round, most) : format(UIText.TEXT_FIGHT_ROUND2, round);
    pop(bgRound, 1.2, 1, 200);
  }

  setVisible(visible: boolean): void {
    this.scene.boxTop.visible = visible;
    this.scene.boxBottom.visible = visible;
    // Showing again does not bring the artifact boxes back, since a side may have none;
    // updateShenqiPanel decides that.
    if (!visible) for (const box of this.boxesOf()) box.visible = false;
  }

  // The artifacts; a scene may lack a panel.
  updateShenqiPanel(only?: Side): void {
    for (const side of only ? [only] : SIDES) {
      const shenqiList = this.roles.artifacts(side);
      // Sets active again after clear has turned it off. A side without artifacts is hidden, but
      // its panel still gets the empty list and so forgets the former ones.
      for (const box of this.boxesOf(side)) Object.assign(box, { active: true, visible: shenqiList.length > 0 });
      this.panelOf(side)?.setData({ shenqiList });
    }
  }
  showLingli(side: Side, value: number): void {
    const panel = this.panelOf(side);
    // The assignment runs the panel's setter, which also pops the number and grays the artifacts
    // that cost more.
    if (panel) panel.lingli = value;
  }
  showCoolDown({ side, name }: FightPosInfo, rounds: number): void {
    this.panelOf(side)?.setCD(name, rounds);
  }

  addToTotal(value: number): void {
    this.total += value;
    // Put off so that the blows of a frame are summed first: -30, -20 and +10 become -40 and
    // appear as 40 in the damage font.
    timers.callLater(this, this.showTotal);
  }
  hideTotal(): void {
    this.scene.boxTotalDamage.visible = false;
  }

  clear(side?: Side): void {
    // A waiting showTotal would otherwise open the box again after it was hidden. The side narrows
    // only the artifact boxes; the total goes in either case.
    timers.clearAll(this);
    this.total = 0;
    this.hideTotal();
    tweens.clearAll(this.scene.boxTotalDamage);
    for (const box of this.boxesOf(side)) box.active = false;
  }

  private showTotal(): void {
    const { boxTotalDamage, imgLblTotalDmg, fntTotalDamage } = this.scene;
    const { total } = this;
    const { caption, font } = total > 0 ? HEALING : DAMAGE;
    // Emptied once the sum is copied, so the next blows start from 0.
    this.total = 0;
    boxTotalDamage.visible = true;
    imgLblTotalDmg.skin = caption;
    fntTotalDamage.skin = font;
    // Healing gets a plus sign, as in +120. Damage loses its minus, and a sum of exactly 0 is
    // shown as damage.
    fntTotalDamage.value = total > 0 ? `+${total}` : Math.abs(total);
    pop(boxTotalDamage, 1, 1.1, 100);
  }

  private boxesOf(side?: Side): Node[] {
    const { boxShenqiLeft: left, boxShenqiRight: right } = this.scene;
    // One side's box or both, left first, without those that the scene lacks.
    return (side ? [{ left, right }[side]] : [left, right]).filter((box) => box !== undefined);
  }
  private panelOf(side: Side): FightShenqiPanelCtrl | undefined {
    return this.boxesOf(side)[0]?.script(FightShenqiPanelCtrl);
  }
}

function pop(node: Node, from: number, to: number, ms: number): void {
  // The start size is set at once, so a pop that follows another begins from the same size. The
  // total rests at 1.1, the round at 1.
  node.scaleX = node.scaleY = from;
  tweens.to(node, { scaleX: to, scaleY: to }, ms, { replace: true });
}
