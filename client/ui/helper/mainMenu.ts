import type { Values } from '../../../protocol/enums/values';
import { GameData } from '../../core/state/GameData';

/** The areas of the game, by their buttons on the main menu bar. */
export const MainMenuBtnType = {
  TYPE_主城: 0,
  TYPE_武将: 1,
  TYPE_背包: 2,
  TYPE_征战: 3,
  TYPE_历练: 4,
  TYPE_联盟: 5,
  TYPE_神器: 6,
  TYPE_培养: 7,
  TYPE_仙灵: 8,
} as const;
export type MainMenuBtnType = Values<typeof MainMenuBtnType>;

/** The game's root view; none before the game was entered. */
export const gameScreen = () => GameData.gameLayer;

/** As if the player had tapped the area's button. */
export function openArea(area: MainMenuBtnType): void {
  gameScreen()?.mainUI.openBtn(area);
}

/** Closes a view that the menu bar led to, whose button would otherwise stay marked. */
export function leaveForMainScreen(view: { close(): void }): void {
  gameScreen()?.showMainUI(true);
  view.close();
}
