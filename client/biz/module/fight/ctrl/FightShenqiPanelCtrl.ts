import type { Node } from '../../../../engine/nodes/node';
import { Script } from '../../../../engine/nodes/script';
import type { Label } from '../../../../engine/text/label';
import { tweens } from '../../../../engine/time/tweens';
import type { FightShenqi, FightShenqiInfo } from './FightShenqiInfo';

export interface ShenqiPanelData {
  totalLingli?: number;
  shenqiList: readonly { readonly cfg: FightShenqi['cfg'] | undefined; readonly posName: string }[];
}

/** The artifacts of one side, and the spirit power that they share. */
export class FightShenqiPanelCtrl extends Script {
  /** The three slots, given by the page. */
  list: readonly FightShenqiInfo[] = [];
  /** Those that hold an artifact, by its slot's name. */
  private readonly filled = new Map<string, FightShenqiInfo>();
  /** What was asked of it before it woke. */
  private readonly early: (() => void)[] = [];

  override onStart(): void {
    for (const call of this.early.splice(0)) call();
  }
  override onDisable(): void {
    this.stopPop();
    this.filled.clear();
  }

  setData({ totalLingli = 0, shenqiList }: ShenqiPanelData): void {
    // The objects may be back in their pool by the time it wakes.
    const artifacts = shenqiList.map(({ cfg, posName }) => cfg && { cfg, posName });
    this.whenAwake(() => {
      this.total.text = `${totalLingli}`;
      this.filled.clear();
      this.list.forEach((slot, index) => {
        const artifact = artifacts[index];
        slot.setData(artifact, index);
        slot.setCD(0);
        if (artifact) this.filled.set(artifact.posName, slot);
      });
    });
  }

  set lingli(power: number) {
    this.whenAwake(() => {
      this.total.text = `${power}`;
      this.stopPop();
      tweens.from(this.boxLingli, { scaleX: 1.5, scaleY: 1.5 }, 500);
      for (const slot of this.filled.values()) slot.setPower(power);
    });
  }

  setCD(posName: string, rest: number): void {
    this.whenAwake(() => this.filled.get(posName)?.setCD(rest));
  }

  private get boxLingli(): Node {
    return this.owner.find('boxLingli')!;
  }
  private get total(): Label {
    return this.boxLingli.find<Label>('lab_allnumber')!;
  }
  private stopPop(): void {
    // Its children go first when the panel is destroyed.
    const box = this.owner.find('boxLingli');
    if (!box) return;
    tweens.clearAll(box);
    box.scaleX = box.scaleY = 1;
  }
  private whenAwake(call: () => void): void {
    if (this.awaked && this.early.length === 0) call();
    else this.early.push(call);
  }
}
