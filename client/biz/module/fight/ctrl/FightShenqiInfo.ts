import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { classes } from '../../../../engine/base/classes';
import type { Node } from '../../../../engine/nodes/node';
import { Picture } from '../../../../engine/nodes/picture';
import type { Label } from '../../../../engine/text/label';

export interface FightShenqi {
  cfg: { circularIcon: string; consume: number; skillCd: number };
}

const RADIUS = 25;

/** One artifact of a fight: its picture, the power that it takes, and how long it still rests. */
export class FightShenqiInfo extends Picture {
  private shenqi: FightShenqi | null = null;

  setData(shenqi: FightShenqi | null | undefined, index: number): void {
    this.shenqi = shenqi ?? null;
    const icon = this.find<Picture>('img_artifact')!;
    const cost = this.find<Label>('lab_number')!;
    for (const node of [icon, cost, this.find('img_lingli')!]) node.visible = Boolean(shenqi);
    this.find('img_suo')!.visible = !shenqi && !ServiceHub.shenqi.getFormationOpenByIndex(index);
    this.gray = false;
    if (!shenqi) return;
    icon.skin = shenqi.cfg.circularIcon;
    cost.text = `${shenqi.cfg.consume}`;
    this.setPower(0);
  }
  /** Without enough power it is gray. */
  setPower(power: number): void {
    if (this.shenqi) this.gray = power < this.shenqi.cfg.consume;
  }
  /** What is left of its rest lies over it as a dark pie that shrinks towards the top. */
  setCD(rest: number): void {
    const { graphics } = this.find<Node>('spCD')!;
    const part = this.shenqi ? rest / this.shenqi.cfg.skillCd : 0;
    graphics.clear();
    if (part > 0) graphics.pie(0, 0, RADIUS, 360 * (1 - part) - 90, 270, '#000000');
  }
}

classes.add('biz/module/fight/ctrl/FightShenqiInfo', FightShenqiInfo);
