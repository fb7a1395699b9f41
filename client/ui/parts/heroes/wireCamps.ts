import { flushCampTab, SetCampTab } from '../../../core/general/widgets/tabs';
import type { Node } from '../../../engine/nodes/node';

/** By camp, all of them first. */
const BUTTONS = ['btn_all', 'btn_wei', 'btn_shu', 'btn_wu', 'btn_qun', 'btn_shen', 'btn_mo'];
const tabsOf = (camps: Node) => BUTTONS.map((name) => camps.find(name)!);

/** Tells the owner which camp was chosen of the part `campTabs`: 0 for all. One of them is chosen from the start. */
export function wireCamps<T>(camps: Node, owner: T, choose: (this: T, camp: number) => unknown, chosen = 0): void {
  SetCampTab(tabsOf(camps), owner, choose);
  markCamp(camps, chosen);
}

export function markCamp(camps: Node, camp: number): void {
  flushCampTab(tabsOf(camps), camp);
}

export function showCampDots(camps: Node, isRed: (camp: number) => boolean): void {
  for (const [camp, tab] of tabsOf(camps).entries()) tab.find('img_red')!.visible = isRed(camp);
}
