import type { Node } from '../../engine/node';

/** The root of all views and the holder of the services, as those who stand below it know it. */
export interface GameBaseLayer extends Node {
  switchToGame(): void;
  switchToLogin(viewType: number, arg?: unknown): void;
}

/** The root view of the running game. */
export interface GameLayer extends Node {
  updateHeat(): void;
  /** By force also from under another view that fills the screen. */
  showMainUI(force?: boolean): void;
  switchCityLayer(): void;
  switchWarLayer(): void;
  /** Without a name, the music of the chosen menu area. */
  changeBGM(music?: string): void;
  changeTitleMainZorder(zOrder?: number): void;
}

/** Counts the battle power from one value to the next. */
export interface FightValueLayer extends Node {
  SetArray(old: number, change: number): void;
}
