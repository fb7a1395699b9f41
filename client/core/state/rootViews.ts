import type { Node } from '../../engine/nodes/node';
import type { MainMenuBtnType } from '../../ui/helper/mainMenu';

/** The root of all views and the holder of the services, as those who stand below it know it. */
export interface GameBaseLayer extends Node {
  switchToGame(): void;
  switchToLogin(viewType: number, arg?: unknown): void;
}

/** The menu bar with the areas of the game. */
export interface MainMenu extends Node {
  readonly curBtn: Node | null;
  readonly btn_city: Node;
  readonly btn_war: Node;
  /** As if the player had tapped the area's button; without `open` it is only marked as the chosen one. */
  openBtn(area: MainMenuBtnType | Node, open?: boolean): void;
}

/** The bar with the player's head and purse, and the line of news that runs through it. */
export interface TopBar extends Node {
  readonly isScrollCompleted: boolean;
  showScrollMsg(text: string): void;
  hideScrollMsg(): void;
  /** The experience for heroes takes the place of the diamonds, and gives it back. */
  ShowHeroExp(): void;
  HideHeroExp(): void;
}

/** The main city, as far as others reach into it. */
interface City extends Node {
  openJRTH(): void;
}

/** The root view of the running game. */
export interface GameLayer extends Node {
  readonly mainUI: MainMenu;
  readonly topUI: TopBar;
  readonly cityLayer: City;
  updateHeat(): void;
  /** By force also from under another view that fills the screen. */
  showMainUI(force?: boolean): void;
  switchCityLayer(): void;
  switchWarLayer(): void;
  /** Without a name, the music of the chosen menu area. */
  changeBGM(music?: string): void;
  /** Of both bars; without a value back above the dialogs. */
  changeTitleMainZorder(zOrder?: number): void;
  /** Draws anew how much of the chat is unread. */
  showChatRed(): void;
}

/** Counts the battle power from one value to the next. */
export interface FightValueLayer extends Node {
  SetArray(old: number, change: number): void;
}
