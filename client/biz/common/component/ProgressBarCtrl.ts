/*
 * Passes a value on to a bar and marks the first milestones beside it; the two are set separately,
 * and neither moves the other.
 */
import type { ProgressBar } from '../../../engine/controls/progressBar';
import { Radio } from '../../../engine/controls/radio';
import type { Node } from '../../../engine/nodes/node';
import { Script } from '../../../engine/nodes/script';

/** A progress bar with milestones, which are marked one by one. */
export class ProgressBarCtrl extends Script {
  pbar: ProgressBar | null = null;
  /** Holds them in their order. */
  boxMilestone: Node | null = null;
  private milestones: readonly Radio[] = [];
  private passed = 0;

  override onAwake(): void {
    this.milestones = this.boxMilestone?.children.filter((child) => child instanceof Radio) ?? [];
  }

  get progress(): number {
    return this.pbar?.value ?? 0;
  }
  set progress(part: number) {
    if (this.pbar) this.pbar.value = part;
  }
  get passMileStone(): number {
    return this.passed;
  }
  set passMileStone(count: number) {
    // A count above the number of milestones is ignored, not cut down. They are gathered in
    // onAwake, so before that no count above 0 is taken.
    if (count === this.passed || count > this.milestones.length) return;
    this.passed = count;
    for (const [index, milestone] of this.milestones.entries()) milestone.selected = index < count;
  }
}
