import { onReset } from '../../engine/base/reset';
import type { Node } from '../../engine/nodes/node';
import type { AnyRow } from '../cfg/rows';
import type { RewardLike } from '../hub/services';
import type { Callable } from '../utils/func';
import { late } from '../utils/late';

/** A jump to a view, as rows of tables carry it. */
export interface LinkRecord {
  /** The view's name; 0, -1 and nothing lead nowhere. */
  linktype: string | number;
  /** Its arguments, up to the first -1. */
  linkref?: readonly (string | number)[];
  /** The function that must be open, -1 for none. */
  linkmodular?: number;
  showType?: number;
  zorder?: number;
}

/** Widgets of a cell beside icon, name and count. */
export interface DisplayExtras {
  /** Receives the description. */
  info?: { text: string };
  /** Of the name, instead of that of its quality. */
  color?: string;
  [widget: string]: unknown;
}

interface LateFunctions {
  LinkGo(link: LinkRecord): void;
  showItemInfoLayer(reward: RewardLike): void;
  displayComponents(
    icon: Node | null | undefined,
    name?: { text: string } | null,
    count?: { text: string } | null,
    extras?: DisplayExtras | null,
    reward?: RewardLike | null,
    clickable?: boolean,
  ): AnyRow | undefined;
  /** With one button, or with two of which the second refuses. */
  showPromptBoard(
    html: string,
    buttons: number,
    owner?: unknown,
    callbacks?: readonly (Callable | null)[],
    labels?: readonly (string | undefined)[],
    onLink?: Callable | null,
    promptKey?: string,
  ): Node | undefined;
}

const unset = (): LateFunctions => ({
  LinkGo: late('generalFunc.LinkGo'),
  showItemInfoLayer: late('generalFunc.showItemInfoLayer'),
  displayComponents: late('generalFunc.displayComponents'),
  showPromptBoard: late('generalFunc.showPromptBoard'),
});

/** What the common pop-ups do for the helpers below them. Start-up sets them, as members of `generalFunc`. */
export const lateFunctions = unset();
onReset(() => Object.assign(lateFunctions, unset()));
