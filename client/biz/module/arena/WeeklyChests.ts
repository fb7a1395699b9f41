import type { ArenaChestRow } from '../../../../content/tables/contest/arena';
import { ArenaTreasureChestRequest, ArenaTreasureChestResponse } from '../../../../protocol/messages';
import { CfgUtil } from '../../../core/cfg/CfgUtil';
import { PublicReceiveType } from '../../../core/enums/popups';
import { flushGameBox } from '../../../core/general/widgets/boxes';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { Res } from '../../../core/res/Res';
import type { Picture } from '../../../engine/nodes/picture';
import type { Label } from '../../../engine/text/label';
import type { UI_readyChest } from '../../../ui/parts/readyChest.page';
import { showPublicReceiveLayer } from '../../../ui/reward/PublicReceiveLayer';
import { showRewardLayer } from '../../../ui/reward/RewardLayer';
import type { ArenaLayer } from './ArenaLayer';

/** The chests that the season's challenges earn. Each stands where the bar reaches what it asks for. */
export class WeeklyChests {
  private readonly view: ArenaLayer;
  private readonly rows = CfgUtil.getJsonRes(Res.Json.JSON_arenabox) ?? [];
  private readonly last = this.rows.at(-1)?.condition ?? 1;
  private readonly boxes: Picture[] = [];
  private readonly effects: InstanceType<typeof UI_readyChest>[] = [];
  /** The index of the one whose claim is on its way. */
  private opening: number | undefined;

  constructor(view: ArenaLayer) {
    this.view = view;
    const { x, width } = view.prg_chests;
    for (const [index, { condition }] of this.rows.entries()) {
      const chest = view.box_chests.find(`box_${index}`)!;
      chest.x = (condition / this.last) * width + x;
      chest.find<Label>('lab_need')!.text = `${condition}`;
      this.boxes.push(chest.find('img_box')!);
      this.effects.push(chest.find('ui_effect')!);
    }
    ServiceHub.net.listenResponse(ArenaTreasureChestResponse, { thisObj: view, func: (reply) => this.open(reply) });
  }

  show(weektimes: number, claimed: readonly number[]): void {
    const { boxes, effects, rows } = this;
    this.view.prg_chests.value = weektimes / this.last;
    for (const [index, { condition }] of rows.entries())
      if (!effects[index]!.ani1_0.isPlaying)
        flushGameBox(boxes, effects, claimed, rows, index, weektimes, condition, this, [this.preview, this.claim]);
  }

  private preview({ itemValue }: ArenaChestRow): void {
    showPublicReceiveLayer([PublicReceiveType.BOX, itemValue, true]);
  }

  private claim({ id }: ArenaChestRow, index: number): void {
    this.opening = index;
    ServiceHub.net.sendMsg({ req: ArenaTreasureChestRequest, weekbox: id });
  }

  private open({ rewards }: ArenaTreasureChestResponse): void {
    const index = this.opening;
    this.opening = undefined;
    const handOver = () => {
      showRewardLayer(rewards);
      this.view.sendCmd();
    };
    if (index === undefined) {
      handOver();
      return;
    }
    const { ani1, ani1_0 } = this.effects[index]!;
    this.boxes[index]!.offPointer();
    ani1.stop();
    ani1_0.once('complete', this.view, handOver);
    ani1_0.play();
  }
}
