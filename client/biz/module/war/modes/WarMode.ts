import type { Values } from '../../../../../protocol/enums/values';

export const WarModeType = { Guaji: 0, Fight: 1 } as const;
export type WarModeType = Values<typeof WarModeType>;

/** One of the ways in which the campaign's tab drives the scripts of its page. */
export interface WarMode {
  readonly mode: WarModeType;
  /** It becomes the tab's mode, whether that is shown or not. */
  init(...args: unknown[]): void;
  onStart(): void;
  /** Another mode takes over. */
  onStop(): void;
  onHide(): void;
  onDestroy(): void;
}
