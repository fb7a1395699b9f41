import { CampOpenDayKeys, CampType } from '../../../../protocol/enums/hero';
import { globalParameter } from '../../../core/cfg/globalParameter';
import { getTimeNow } from '../../../core/general/clock';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { GameData } from '../../../core/state/GameData';
import type { Node } from '../../../engine/nodes/node';
import { Script } from '../../../engine/nodes/script';

const { TYPE_ALL, TYPE_REN, TYPE_YAO, TYPE_XIAN, TYPE_YI, TYPE_SHEN, TYPE_MO } = CampType;

/** The buttons in their order. */
const BUTTONS = [
  ['btn_all', TYPE_ALL],
  ['btn_wei', TYPE_REN],
  ['btn_shu', TYPE_YAO],
  ['btn_wu', TYPE_XIAN],
  ['btn_shen', TYPE_SHEN],
  ['btn_mo', TYPE_MO],
  ['btn_qun', TYPE_YI],
] as const;

const DAY = 86_400;
/** Where the pages have the middle of the row, and the gap between two buttons. */
const MIDDLE = 160;
const GAP = 5;

/** A camp that opens later is shown to those who have won a hero of it before its day. */
function isShown(camp: CampType): boolean {
  const days = Math.ceil((Math.floor(getTimeNow() / 1000) - GameData.openServerTime) / DAY);
  return days >= globalParameter(CampOpenDayKeys[camp - 1]!) || ServiceHub.hero.hasHeroesOf(camp);
}

/** Shows the buttons of the camps that are open, side by side. */
export class RaceBtnsCtrl extends Script {
  parentNode: Node | null = null;

  /** Each time that its view comes: some are kept, and the player may have won the first hero of a camp. */
  override onEnable(): void {
    const { parentNode } = this;
    if (!parentNode) return;
    const shown: Node[] = [];
    for (const [name, camp] of BUTTONS) {
      const button = parentNode.find(name);
      if (!button) continue;
      if (camp !== TYPE_ALL) button.visible = isShown(camp);
      if (button.visible) shown.push(button);
    }
    const room = shown.reduce((sum, { width }) => sum + width, 0);
    for (const [index, button] of shown.entries())
      button.x = MIDDLE - button.width / 2 - room / 2 + (index - 1) * (button.width + GAP);
  }
}
