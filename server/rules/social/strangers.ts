/** Those who might become a player's friends: anybody but the player, the friends and the blocked. */
import type { Player } from '../../game/player';
import { type Listed, realPlayers } from '../player/playerIndex';
import { RIVALS, type Rival, rival } from '../player/rivals';
import { contactsOf } from './friends';

/** So many invented players count as being of a player's level. */
const PEERS = 60;

function strangersAmong<T extends { code: string }>(player: Player, all: readonly T[]): T[] {
  const { friends, black } = contactsOf(player);
  const known = new Set([player.code, ...friends, ...black]);
  return all.filter(({ code }) => !known.has(code));
}

export const realStrangers = (player: Player): Listed[] => strangersAmong(player, realPlayers(player.turn));

export const inventedStrangers = (player: Player): Rival[] =>
  strangersAmong(
    player,
    Array.from({ length: RIVALS }, (_, number) => rival(player.turn, number)),
  );

/** The codes of the invented strangers who are nearest to the player's level. */
export function peersOf(player: Player): string[] {
  const { level } = player.profile;
  return inventedStrangers(player)
    .sort((a, b) => Math.abs(a.level - level) - Math.abs(b.level - level))
    .slice(0, PEERS)
    .map(({ code }) => code);
}
