import { globalParameter } from '../../../core/cfg/globalParameter';
import { getTimeNow } from '../../../core/general/clock';
import { GameData } from '../../../core/state/GameData';
import type { Node } from '../../../engine/nodes/node';
import { Script } from '../../../engine/nodes/script';

/** The buttons in their order, with the day after the server's opening from which their camp is there. */
const BUTTONS = [
  ['btn_all', null],
  ['btn_wei', 'humanOpenDay'],
  ['btn_shu', 'monsterOpenDay'],
  ['btn_wu', 'immortalOpenDay'],
  ['btn_shen', 'godOpenDay'],
  ['btn_mo', 'demonOpenDay'],
  ['btn_qun', 'interracialOpenDay'],
] as const;

const DAY = 86_400;
/** Where the pages have the middle of the row, and the gap between two buttons. */
const MIDDLE = 160;
const GAP = 5;

/** Shows the buttons of the camps that are open, side by side. */
export class RaceBtnsCtrl extends Script {
  parentNode: Node | null = null;

  override onStart(): void {
    const { parentNode } = this;
    if (!parentNode) return;
    const days = Math.ceil((Math.floor(getTimeNow() / 1000) - GameData.openServerTime) / DAY);
    const shown: Node[] = [];
    for (const [name, openDay] of BUTTONS) {
      const button = parentNode.find(name);
      if (!button) continue;
      if (openDay) button.visible = days >= globalParameter(openDay);
      if (button.visible) shown.push(button);
    }
    const room = shown.reduce((sum, { width }) => sum + width, 0);
    for (const [index, button] of shown.entries())
      button.x = MIDDLE - button.width / 2 - room / 2 + (index - 1) * (button.width + GAP);
  }
}
