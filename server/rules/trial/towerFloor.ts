import type { Player } from '../../game/player';

/** `floor` is the highest that is passed. It stands apart from the tower's battles, since tasks read it. */
export const towerOf = (player: Player) => player.doc('tower', () => ({ floor: 0 }));
