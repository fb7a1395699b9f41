/*
 * Runs a stage fight in the tab by passing the calls on to the layer's controllers. The data goes
 * in through init, which has to come before onStart shows the land and begins the fight; hiding
 * the tab stops it just as a change of mode does.
 */
import type { FightData } from '../../fight/ctrl/FightCtrl';
import type { NewWarLayer } from '../NewWarLayer';
import { type WarMode, WarModeType } from './WarMode';

/** The tab while it shows a stage fight. */
export class ZzFightMode implements WarMode {
  readonly mode = WarModeType.Fight;
  private readonly layer: NewWarLayer;

  constructor(layer: NewWarLayer) {
    this.layer = layer;
    layer.on('close', this, () => layer.toMode(WarModeType.Guaji));
  }

  init(data: FightData, needSkip?: boolean): void {
    this.layer.fightCtrl.init(data, needSkip);
  }
  onStart(): void {
    this.layer.mapCtrl.showLand();
    this.layer.fightCtrl.startFight();
  }
  onStop(): void {
    this.layer.fightCtrl.stopFight();
  }
  onHide(): void {
    this.onStop();
  }
  onDestroy(): void {
    // Takes off the close listener, which was added with this mode as its caller.
    this.layer.offAllCaller(this);
  }
}
