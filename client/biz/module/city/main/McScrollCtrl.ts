import type { Panel } from '../../../../engine/controls/panel';
import type { Node } from '../../../../engine/nodes/node';
import { Script } from '../../../../engine/nodes/script';

/** Lets the layers of the city slide at speeds of their own while it scrolls. */
export class McScrollCtrl extends Script {
  declare sv: Panel;
  /** As wide as all that is scrolled. */
  declare bg: Node;
  declare nearLayer: Node;
  declare midLayer: Node;
  declare farLayer: Node;
  /** How far a finger pulls the city beyond its edge. */
  private pull = 0;

  override onEnable(): void {
    this.sv.hScrollBar.on('change', this, this.place);
  }
  override onStart(): void {
    this.sv.hScrollBar.hide = true;
    this.sv.contentWidth = this.bg.width;
  }
  override onDisable(): void {
    this.sv.hScrollBar.offAllCaller(this);
  }
  /** There is no land beyond the edges, so the layers stay where the panel gives way. */
  override onUpdate(): void {
    const pull = -this.sv.content.x - this.sv.hScrollBar.value;
    if (pull === this.pull) return;
    this.pull = pull;
    this.place();
  }

  private place(): void {
    const { value, max } = this.sv.hScrollBar;
    const part = max > 0 ? value / max : 0;
    for (const layer of [this.nearLayer, this.midLayer, this.farLayer])
      layer.x = part * (this.bg.width - layer.width) + this.pull;
  }
}
