import { PLAINS_TEAMS } from '../../../protocol/kinds';
import type { Player } from '../../game/player';
import type { Format } from '../../game/state';

/** The teams of the Central Plains, none before they were first saved. */
export const plainsTeamsOf = (player: Player) => player.doc('plainsTeams', () => ({ formats: [] as Format[] }));

/** Every formation that holds heroes of the player, with its kind. */
export const standingFormats = (player: Player): (readonly [kind: number, format: Format])[] => [
  ...Object.entries(player.formats).map(([kind, format]) => [Number(kind), format] as const),
  ...plainsTeamsOf(player).formats.map((format) => [PLAINS_TEAMS, format] as const),
];
