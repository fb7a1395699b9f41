/*
 * Fills one row of the chest list from a table row and its passed flag. A chest that is not passed
 * offers the go button, which only raises an event; what follows is up to the listeners.
 */
import type { RaidChestRow } from '../../../../../../content/tables/contest/raid';
import { SystemEvents } from '../../../../../core/events/SystemEvents';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import type { List } from '../../../../../engine/controls/list';
import { Script } from '../../../../../engine/nodes/script';
import type { Label } from '../../../../../engine/text/label';
import { showRewards } from '../../../../../ui/parts/goods/showRewards';
import { itemRender } from '../../../../common/component/itemRender';

/**
 * The table row with the player's own state added, so setData needs no other source.
 */
export type ChestEntry = Readonly<RaidChestRow> & { passed: boolean };

const EventType = { QXWC_LVLREWARD_GO: 'qxwc_lvlreward_go' } as const;

/** A row in the list of the vault's chests. */
@itemRender
export class QxwcLvlRewardItemCtrl extends Script {
  static readonly EventType = EventType;

  override onAwake(): void {
    btnAddClick(this.owner.find('btn_go'), this, () => SystemEvents.event(EventType.QXWC_LVLREWARD_GO));
  }

  /**
   * Sets both visibilities on each call, so a row used again for another chest keeps nothing of
   * the last one.
   */
  setData({ descriptio, itemValue, passed }: ChestEntry): void {
    const row = this.owner;
    row.find<Label>('lab_con')!.text = descriptio;
    showRewards(row.find<List>('lst_reward')!, itemValue);
    row.find('img_received')!.visible = passed;
    row.find('btn_go')!.visible = !passed;
  }
}
