import type { Player } from '../game/player';

/** The next stage to fight, and since when idle rewards gather. */
export const campaignOf = (player: Player, now: number) => player.doc('campaign', () => ({ mapId: 1, idleSince: now }));
