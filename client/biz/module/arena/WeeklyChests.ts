/*
 * Lays reward chests along a progress bar and handles taps on them. `show` places each chest and
 * keeps its picture and effect under the row's index; `flushGameBox` gets both arrays together
 * with the two tap handlers. `claim` asks for the rewards through the callback from the
 * constructor, and `open` plays the opening before it shows them.
 */
import type { ArenaChestRow } from '../../../../content/tables/contest/arena';
import type { RewardRecord } from '../../../../protocol/messages';
import { PublicReceiveType } from '../../../core/enums/popups';
import { flushGameBox } from '../../../core/general/widgets/boxes';
import type { Node } from '../../../engine/nodes/node';
import type { Picture } from '../../../engine/nodes/picture';
import type { Label } from '../../../engine/text/label';
import type { UI_readyChest } from '../../../ui/parts/progress/readyChest.page';
import { showPublicReceiveLayer } from '../../../ui/reward/PublicReceiveLayer';
import { showRewardLayer } from '../../../ui/reward/RewardLayer';

interface Host {
  /** Holds a `weeklyChest` for each row. */
  box_chests: Node;
  prg_chests: Node & { value: number };
  sendCmd(): void;
}

/** Asks the server for the chest of this id. */
type Claim = (id: number, opened: (reply: { rewards: RewardRecord[] }) => void) => void;

/** The chests that a season's fights earn. Each stands where the bar reaches what it asks for. */
export class WeeklyChests {
  private readonly view: Host;
  private readonly ask: Claim;
  private readonly boxes: Picture[] = [];
  private readonly effects: InstanceType<typeof UI_readyChest>[] = [];

  constructor(view: Host, claim: Claim) {
    this.view = view;
    this.ask = claim;
  }

  show(rows: readonly ArenaChestRow[], progress: number, claimed: readonly number[]): void {
    const { boxes, effects } = this;
    const { box_chests, prg_chests } = this.view;
    // The last row's condition is the full length of the bar, so it has to be the greatest.
    // Without rows the divisor is 1.
    const last = rows.at(-1)?.condition ?? 1;
    prg_chests.value = Math.min(progress / last, 1);
    for (const [index, { condition }] of rows.entries()) {
      const chest = box_chests.find(`box_${index}`)!;
      // With a last condition of 20 and a bar 400 wide at x 50, a chest that asks for 5 stands at
      // 5 / 20 * 400 + 50 = 150.
      chest.x = (condition / last) * prg_chests.width + prg_chests.x;
      chest.find<Label>('lab_need')!.text = `${condition}`;
      boxes[index] = chest.find('img_box')!;
      effects[index] = chest.find('ui_effect')!;
      // A `show` during the opening must not disturb the chest that is playing it.
      if (!effects[index].ani1_0.isPlaying)
        flushGameBox(boxes, effects, claimed, rows, index, progress, condition, this, [this.preview, this.claim]);
    }
  }

  private preview({ itemValue }: ArenaChestRow): void {
    showPublicReceiveLayer([PublicReceiveType.BOX, itemValue, true]);
  }

  private claim({ id }: ArenaChestRow, index: number): void {
    this.ask(id, ({ rewards }) => this.open(index, rewards));
  }

  private open(index: number, rewards: RewardRecord[]): void {
    const { ani1, ani1_0 } = this.effects[index]!;
    // Taps go before the animation starts, so that the chest can't be claimed again meanwhile.
    this.boxes[index]!.offPointer();
    ani1.stop();
    ani1_0.once('complete', this.view, () => {
      showRewardLayer(rewards);
      this.view.sendCmd();
    });
    ani1_0.play();
  }
}
