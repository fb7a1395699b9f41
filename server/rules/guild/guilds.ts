/** The documents of the guilds. Requests reach them through `guildFor`, which first lets the invented members live. */
import { guildLevels } from '../../../content/tables/guild/guilds';
import { GuildTitle } from '../../../protocol/enums/guild';
import type { Player } from '../../game/player';
import type { Turn } from '../../game/turn';
import { admitted } from '../player/playerIndex';
import { rivalOf } from '../player/rivals';
import { FIRST_GUILD_OF, OLD_GUILDS, oldGuild } from './oldGuilds';

export interface Guild {
  code: string;
  name: string;
  abbr: string;
  flag: number;
  level: number;
  exp: number;
  slogan: string;
  notice: string;
  /** `value` is the least player level; with `audit` applications wait for approval. */
  join: { condition: number; value: number; audit: boolean };
  dismissed?: true;
}

/** A real or an invented player. */
export interface Member {
  code: string;
  post: GuildTitle;
  joined: number;
  /** All that was donated to this guild, in points. */
  contribution: number;
  lastGift?: { day: number; points: number };
}

export interface Applicant {
  code: string;
  time: number;
}

export interface Membership {
  /** Empty without a guild. */
  code: string;
  /** As in the list of members, so that red points need not read that; -1 without a guild. */
  post: GuildTitle | -1;
  /** When the player may join again after quitting. */
  rejoin: number;
  /** The guilds where an application waits. */
  applied: string[];
}

export const membershipOf = (player: Player): Membership =>
  player.doc('membership', () => ({ code: '', post: -1, rejoin: 0, applied: [] }));

/** The store cannot list. `made` counts the codes that were given, none of which is given again. */
export const guildIndex = (turn: Turn) =>
  turn.doc('guild/index', () => ({
    made: OLD_GUILDS.length,
    listed: OLD_GUILDS.map(({ guild: { code, name }, members }) => ({ code, name, founder: members[0]!.code })),
  }));

/** Nothing for a code that was never given, or whose guild is dismissed. */
export function guildAt(turn: Turn, code: string): Guild | undefined {
  if (!/^g\d+$/.test(code)) return undefined;
  const old = oldGuild(code);
  const guild = old ? turn.doc(`guild/${code}`, () => structuredClone(old.guild)) : turn.find<Guild>(`guild/${code}`);
  return guild?.dismissed ? undefined : guild;
}

/** In the order of their founding. */
export const allGuilds = (turn: Turn): Guild[] =>
  admitted(
    turn,
    guildIndex(turn).listed.map(({ code, founder }) => ({ code: founder, guild: code })),
  ).map(({ guild }) => guildAt(turn, guild)!);

/** Where an invented player belongs, once that is not the guild of the first day. */
export const homeKey = (code: string) => `guild/home/${code}`;

/** The guild of a player, real or invented. It only reads, so red points may ask. */
export function guildOf(turn: Turn, code: string): Guild | undefined {
  const home = rivalOf(turn, code)
    ? (turn.find<{ code: string }>(homeKey(code))?.code ?? FIRST_GUILD_OF.get(code))
    : turn.player(code).find<Membership>('membership')?.code;
  return guildAt(turn, home ?? '');
}

/** The list itself, for those who enter and strike names. */
export const rollOf = (turn: Turn, { code }: Guild) =>
  turn.doc(
    `guild/${code}/members`,
    (): Member[] => oldGuild(code)?.members.map((member) => ({ ...member, joined: 0 })) ?? [],
  );

/** In the order of their coming. */
export const membersOf = (turn: Turn, guild: Guild): readonly Member[] => admitted(turn, rollOf(turn, guild));

export const memberOf = (turn: Turn, guild: Guild, code: string): Member | undefined =>
  membersOf(turn, guild).find((member) => member.code === code);

export const leaderOf = (turn: Turn, guild: Guild): Member =>
  rollOf(turn, guild).find(({ post }) => post === GuildTitle.Master)!;

export const applicantsOf = (turn: Turn, { code }: Pick<Guild, 'code'>) =>
  turn.doc(`guild/${code}/applicants`, (): Applicant[] => []);

export const sizeOf = ({ level }: Guild): number => guildLevels.find(level)!.numbermax;

export const roomIn = (turn: Turn, guild: Guild): number => sizeOf(guild) - membersOf(turn, guild).length;
