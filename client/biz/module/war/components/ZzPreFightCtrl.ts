import type { Values } from '../../../../../protocol/enums/values';
import { GameEvent } from '../../../../core/events/GameEvent';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { UIText } from '../../../../core/text/UIText';
import type { Node } from '../../../../engine/nodes/node';
import { Script } from '../../../../engine/nodes/script';
import type { Label } from '../../../../engine/text/label';

export const FightBaseState = { CanFight: 'canFight', InCond: 'inCond', NoFight: 'noFight' } as const;
export type FightBaseState = Values<typeof FightBaseState>;

/** The fight button. It only shows what the idle mode tells it, and tells the tab of a tap. */
export class ZzPreFightCtrl extends Script {
  btnFight!: Node;
  lblFight!: Label;
  /** The light that invites a tap, and the swords of a fight that runs unwatched. */
  toFight1!: Node;
  aniFighting!: Node;
  private state: FightBaseState | undefined;
  private isFighting = false;

  override onStart(): void {
    btnAddClick(this.btnFight, this, this.request);
  }

  setFightBaseState(state: FightBaseState, label: string): void {
    this.lblFight.text = label;
    if (state === this.state) return;
    this.state = state;
    this.btnFight.gray = state === FightBaseState.NoFight;
    this.toFight1.visible = state === FightBaseState.CanFight;
    this.aniFighting.visible = false;
  }
  setFightState(isFighting: boolean): void {
    this.isFighting = isFighting;
    if (this.state !== FightBaseState.CanFight) return;
    this.lblFight.text = isFighting ? UIText.STR_FIGHTING : UIText.TEXT_GUAJI_BTN_3;
    this.aniFighting.visible = isFighting;
    this.toFight1.visible = !isFighting;
  }

  private request(): void {
    this.owner.event(GameEvent.WAR_FIGHT_REQUEST, { isFighting: this.isFighting });
  }
}
