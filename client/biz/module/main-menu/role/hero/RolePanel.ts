import type { HeroDetail, HeroRecord } from '../../../../../../protocol/messages';

/** A hero as the server details it, with the camp and the profession that the hero view adds for its pop-ups. */
export type RoleDetail = HeroDetail & { base: HeroRecord; power?: number; herotype?: number };

/** A piece of the hero view with nodes and state of its own. */
export interface RolePanel {
  /** At each opening, before anything is drawn. Listeners that belong to the view end when it closes. */
  open?(): void;
  /** With every drawing of the hero. */
  draw(info: RoleDetail): void;
  /** Whether the star-up tab has a red point, as far as this panel knows. */
  isStarUpRed?(): boolean;
}
