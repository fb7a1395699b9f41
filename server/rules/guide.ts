import type { Player } from '../game/player';

/** How far the player came in the guide, as the client writes it. */
export const guideOf = (player: Player) => player.doc('guide', () => ({ text: '' }));
