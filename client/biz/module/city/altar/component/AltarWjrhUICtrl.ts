import type { Node } from '../../../../../engine/nodes/node';
import { Script } from '../../../../../engine/nodes/script';

/** Shows and hides all that the fusion page tells of its target. */
export class AltarWjrhUICtrl extends Script {
  infoShowUI: Node[] = [];
  private isShown = false;

  override onStart(): void {
    const { ani_role } = this.owner as Node & { ani_role: Node };
    this.infoShowUI.push(ani_role);
    ani_role.visible = this.isShown;
  }

  set infoShowUIVisible(visible: boolean) {
    this.isShown = visible;
    for (const node of this.infoShowUI) node.visible = visible;
  }
}
