import { BOSS_POSITION } from '../../../../../../protocol/enums/raid';
import type { RewardRecord } from '../../../../../../protocol/messages';
import { SystemEvents } from '../../../../../core/events/SystemEvents';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import type { Node } from '../../../../../engine/nodes/node';
import type { Picture } from '../../../../../engine/nodes/picture';
import { Script } from '../../../../../engine/nodes/script';
import type { Label } from '../../../../../engine/text/label';
import { timers } from '../../../../../engine/time/timers';
import { displayComponents } from '../../../../../ui/reward/displayComponents';

/** Holds the drops that lie on the floor, and has them picked: by a tap, after a while, or before the way down. */
export class GWarQxwcUICtrl extends Script {
  static readonly EventType = { PICK_DROP_REWARD: 'pick_drop_reward' } as const;

  /** The positions in their order; the last is that of the boss. */
  heroNodes: Node[] = [];
  /** In seconds. */
  autoPickTime = 3;
  questionAutoCloseTime = 2;
  /** The pick that is under way is the last of this floor. */
  isGoNext = false;
  private readonly _rewards = new Set<string>();

  override onDestroy(): void {
    timers.clearAll(this);
  }

  clearFloor(): void {
    this.isGoNext = false;
    this._rewards.clear();
  }

  nodeAt(level: number): Node | undefined {
    return this.heroNodes.at(level === BOSS_POSITION ? -1 : level - 1);
  }

  setDropReward(level: number, index: number, item: RewardRecord | null, code: string): void {
    const box = this.nodeAt(level)?.find(`img_box${index}`);
    if (!box) return;
    box.visible = true;
    displayComponents(box.find<Picture>('img_icon'), null, box.find<Label>('lab_num'), null, item);
    btnAddClick(box, this, this.pickDropReward, [code]);
    this._rewards.add(code);
  }
  forget(codes: readonly string[]): void {
    for (const code of codes) this._rewards.delete(code);
  }

  prepareToPickDropRewards(cancel = false): void {
    if (cancel) timers.clear(this, this.pickAllRewards);
    else timers.once(this.autoPickTime * 1000, this, this.pickAllRewards);
  }
  pickAllRewards(): void {
    this.prepareToPickDropRewards(true);
    SystemEvents.event(GWarQxwcUICtrl.EventType.PICK_DROP_REWARD, { code: [...this._rewards] });
  }
  pickDropReward(code: string): void {
    SystemEvents.event(GWarQxwcUICtrl.EventType.PICK_DROP_REWARD, { code });
  }
  beforeGoNextStage(): void {
    this.isGoNext = true;
    this.pickAllRewards();
  }
}
