import type { Player } from '../game/player';

/** The next stage to fight, and since when idle rewards gather. */
export const campaignOf = (player: Player) => player.doc('campaign', () => ({ mapId: 1, idleSince: player.turn.now }));
