import type { Player } from '../../game/player';
import type { Hero } from '../../game/state';

interface Conversion {
  /** Paid for and drawn, but neither confirmed nor cancelled: the code of the hero, and the form that it would take. */
  waiting: { hero: string; target: number } | null;
}

export const conversionOf = (player: Player) => player.doc('conversion', (): Conversion => ({ waiting: null }));

export const isConverting = (player: Player, { code }: Hero): boolean => conversionOf(player).waiting?.hero === code;
