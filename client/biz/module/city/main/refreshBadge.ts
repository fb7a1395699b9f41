import type { Node } from '../../../../engine/node';

/** Lets the badge on a button look again whether it is due. */
export function refreshBadge(button: Node | undefined): void {
  for (const script of button?.scripts() ?? []) (script as { refresh?(): void }).refresh?.();
}
