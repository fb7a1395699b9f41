/*
 * Names the kinds of sacrifice, ties each to the arguments it needs, and opens the dialog with
 * them. The mode comes first in the tuple, so checking it tells the type of the rest.
 */
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { UIName } from '../../../../../ui/tables/UIName';

export const SacrificeMode = { HEROES: 0, SHARDS: 1, PREVIEW: 11 } as const;
/** In place of the codes: the server picks the heroes. */
export const ONE_BUTTON = -1;

export type Sacrifice =
  | readonly [mode: typeof SacrificeMode.PREVIEW, codes: string[]]
  | readonly [mode: typeof SacrificeMode.HEROES, codes: string[] | typeof ONE_BUTTON, hasHighHero?: boolean]
  | readonly [mode: typeof SacrificeMode.SHARDS, id: number, count: number];

export function showSacrifice(...sacrifice: Sacrifice): void {
  // The tuple is handed over whole, as the single argument that the dialog's constructor takes.
  ServiceHub.ui.showView(UIName.UI_Name_AltarShow, sacrifice);
}
