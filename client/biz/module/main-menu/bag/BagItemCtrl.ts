import { RewardType } from '../../../../../protocol/enums/reward';
import { SystemEvents } from '../../../../core/events/SystemEvents';
import { classes } from '../../../../engine/base/classes';
import type { Picture } from '../../../../engine/nodes/picture';
import { Script } from '../../../../engine/nodes/script';
import type { Label } from '../../../../engine/text/label';
import { ItemMgr } from '../../../../ui/item/ItemMgr';
import { displayComponents } from '../../../../ui/reward/displayComponents';
import { itemRender } from '../../../common/component/itemRender';
import type { BagRecord } from './bagRecords';

export const BagItemEvent = { M_CLICK_ITEM: 'mClickItem' } as const;

/** A cell of the bag's grid. It tells the bag when it is tapped. */
@itemRender
export class BagItemCtrl extends Script {
  declare data: BagRecord | undefined;

  /** The red dot is drawn here too, since a cell that was filled before it woke is drawn again. */
  setData(record: BagRecord, _index?: number): void {
    const { owner } = this;
    displayComponents(owner.find<Picture>('img_icon'), null, owner.find<Label>('lab_num'), null, record);
    owner.find('img_red')!.visible = record.type === RewardType.TYPE_ITEM && ItemMgr.isHaveItemCanUse(record.id);
  }

  override onClick(): void {
    if (this.data) SystemEvents.event(BagItemEvent.M_CLICK_ITEM, this.data);
  }
}

// Pages name it by its path.
classes.add('biz/module/main-menu/bag/BagItemCtrl', BagItemCtrl);
