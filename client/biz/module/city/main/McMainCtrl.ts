/*
 * Walks the near, middle and far layers, looks up each building's row by its bid and hands it to
 * the McBuildingCtrl on the node. This happens at the start and again at each Event_LV, so that
 * locks and plates follow the player's level.
 */
import { CfgTables } from '../../../../core/cfg/CfgTables';
import { DataEvents } from '../../../../core/events/DataEvents';
import { GameEvent } from '../../../../core/events/GameEvent';
import { Res } from '../../../../core/res/Res';
import type { Panel } from '../../../../engine/controls/panel';
import type { Node } from '../../../../engine/nodes/node';
import { Script } from '../../../../engine/nodes/script';
import { McBuildingCtrl } from './McBuildingCtrl';

/** Gives the buildings of the city their rows of the table, and finds them by their ids. */
export class McMainCtrl extends Script {
  declare panel: Panel;
  nearBuildings: readonly Node[] = [];
  midBuildings: readonly Node[] = [];
  farBuildings: readonly Node[] = [];
  private readonly buildings = new Map<string, Node>();

  get view(): Node {
    return this.owner;
  }

  override onAwake(): void {
    this.panel.hScrollBar.hide = true;
  }
  override onEnable(): void {
    DataEvents.on(GameEvent.Event_LV, this, this.showBuildings);
  }
  override onStart(): void {
    this.showBuildings();
  }
  override onDisable(): void {
    DataEvents.offTarget(this);
  }

  getBuildingByID(id: number | string): Node | undefined {
    // Ids are kept as strings, so 7 and '7' find the same node. Before the first pass nothing is
    // found.
    return this.buildings.get(`${id}`);
  }

  private showBuildings(): void {
    const table = CfgTables.getTable(Res.CONFIG.MC_BUILDING);
    for (const layer of [this.nearBuildings, this.midBuildings, this.farBuildings])
      for (const [index, node] of layer.entries()) {
        const building = node.script(McBuildingCtrl);
        const row = table.getCfg(building?.bid, undefined, true);
        // A node without the script or without a row is passed over and cannot be found by id
        // either.
        if (!building || !row) continue;
        building.setData(row, index);
        this.buildings.set(`${building.bid}`, node);
      }
    // Sent after each pass, not just the first, so listeners have to bear it more than once.
    this.owner.event(GameEvent.INIT_COMPLETE);
  }
}
