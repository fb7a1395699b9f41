import { GameData } from '../../../../core/state/GameData';
import type { Node } from '../../../../engine/nodes/node';
import { gameArea } from '../../../../ui/view/gameArea';
import type { FightLayer } from '../view/FightLayer';
import { TRAY_Y } from './sanxiaoArea';

export type PhasePage = FightLayer<object, object>;

const BUTTON_WIDTH = 140;

/** The board needs the lower half of the screen, and the main menu's place too. Gives what puts everything back. */
export function makeRoom(view: PhasePage): () => void {
  const undos: (() => void)[] = [];
  const lend = (node: Node, values: Partial<Node>) => {
    const before = Object.fromEntries(Object.keys(values).map((key) => [key, node[key as keyof Node]]));
    undos.push(() => Object.assign(node, before));
    Object.assign(node, values);
  };
  /** Buttons are pressed about their middle, which their x and y name. */
  const put = (button: Node, left: number, top: number, { width, height }: Pick<Node, 'width' | 'height'> = button) =>
    lend(button, { width, height, x: left + width * button.anchorX, y: top + height * button.anchorY });

  const margin = (gameArea().height - view.panel.height) / 2;
  lend(view.img_bg, { top: null, bottom: null, y: -260 });
  lend(view.boxBottom, { bottom: margin + 4 });
  const boxTop = view.panel.height - 4 - view.boxBottom.height;
  const row = view.boxBottom.height - view.btn_fight.height;
  const small = { width: BUTTON_WIDTH, height: 55 };
  const halo = view.btnSpeedup.find('sk_speedup');
  const scale = small.width / view.btnSpeedup.width;
  if (halo) lend(halo, { x: small.width / 2, y: small.height / 2, scaleX: scale, scaleY: scale });
  put(view.btnSpeedup, 475, row + 4, small);
  put(view.btnBuffs, 640 - 475 - BUTTON_WIDTH, row + 4, small);
  put(view.btn_des, 556, TRAY_Y + 9 - boxTop);
  // The way out takes the place of the round.
  for (const button of [view.btnBack, view.btnGuideSkip])
    put(button, 256, 18 - margin - boxTop, { ...small, width: 128 });
  lend(view.lblRound, { y: margin + 112 });
  lend(view.bgRound, { y: margin + 113 });
  // They would hide the anger of the uppermost heroes.
  for (const artifacts of [view.boxShenqiLeft, view.boxShenqiRight]) lend(artifacts, { alpha: 0, mouseEnabled: false });
  // There is nothing to skip yet.
  lend(view.btnSkip, { visible: false });
  for (const node of [view.btn_fight, view.btn_des]) lend(node, { visible: true });
  const menu = GameData.gameLayer?.mainUI;
  if (menu) lend(menu, { visible: false });

  return () => {
    for (const undo of undos.splice(0)) undo();
  };
}
