import type { Player } from '../../game/player';
import type { Turn } from '../../game/turn';
import { listedPower } from '../player/listedPower';
import { rivalOf } from '../player/rivals';
import { type Guild, leaderOf, membershipOf, membersOf, sizeOf } from './guilds';
import { nicknameOf } from './log';

export const memberPower = (turn: Turn, code: string): number =>
  rivalOf(turn, code)?.power ?? listedPower(turn.player(code));

export const guildPower = (turn: Turn, guild: Guild): number =>
  membersOf(turn, guild).reduce((sum, { code }) => sum + memberPower(turn, code), 0);

/** A `UnionSummary`. Count and power are not kept: they follow from the list of members. */
export function guildSummary(turn: Turn, guild: Guild) {
  const { code, name, abbr, flag, level, exp, slogan, join } = guild;
  return turn.reading(() => ({
    code,
    name,
    abbr,
    flag,
    level,
    exp,
    slogan,
    join,
    leaderName: nicknameOf(turn, leaderOf(turn, guild).code),
    number: membersOf(turn, guild).length,
    size: sizeOf(guild),
    power: guildPower(turn, guild),
  }));
}

/** The fields of a `UnionMainResponse`. That opens the hall, so it goes only to a player who asked. */
export const hallOf = (player: Player, guild: Guild) => ({
  info: guildSummary(player.turn, guild),
  notice: guild.notice,
  type: membershipOf(player).post,
});
