import type { ProduceRow } from '../../../../../content/tables/campaign';
import type { ItemValue } from '../../../../../content/tables/values';
import type { ConquestDataUpdateResponse } from '../../../../../protocol/messages';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { GameData } from '../../../../core/state/GameData';
import type { List } from '../../../../engine/controls/list';
import type { Node } from '../../../../engine/nodes/node';
import type { Picture } from '../../../../engine/nodes/picture';
import { Script } from '../../../../engine/nodes/script';
import type { Label } from '../../../../engine/text/label';
import { showNoOpen } from '../../../../ui/helper/messages';
import { showRewards } from '../../../../ui/parts/showRewards';
import { ConquestMgr } from '../ConquestMgr';
import { YIELD_ICONS } from '../progress';

/** The idle chest with its yields and drops. It cannot be claimed yet. */
export class ZzGuajiRewardCtrl extends Script {
  boxDuration!: Node;
  listReward!: List<{ img_icon: Picture; lab_num: Label }>;
  listMapDrop!: Parameters<typeof showRewards>[0];
  curMapDrop: Readonly<ProduceRow> | undefined;

  set uivisible(visible: boolean) {
    this.boxDuration.visible = visible;
  }
  override onDisable(): void {
    ServiceHub.net.rmListener(this);
  }

  updateInfo(): void {
    ConquestMgr.getGuajiData(this, this.onInfo);
  }
  private onInfo({ mapId }: ConquestDataUpdateResponse): void {
    GameData.setMapData(mapId);
  }
  updateTargetTaskProg(): void {
    ConquestMgr.getRookieTargetTaskProgress(this);
  }

  setRewardListData(yields: readonly number[]): void {
    this.listReward.onRender(this, (cell, index) => {
      cell.img_icon.skin = YIELD_ICONS[index]!;
      cell.lab_num.text = `${yields[index]}/M`;
    }).array = [...yields];
  }
  setMapDropListData(drops: readonly ItemValue[]): void {
    showRewards(this.listMapDrop, drops);
  }

  getGuajiReward(): void {
    showNoOpen();
  }
  showView(name: string): void {
    ServiceHub.ui.showView(name, this.curMapDrop);
  }
}
