/*
 * Keeps a fixed set of guilds, built once at load, and lets players join and leave them. A
 * membership is written twice, in the player's own document and in the guild's list of players, so
 * joinGuild and leaveGuild change both together. Summaries merge the two sources: the head count
 * is the invented number plus the length of that list.
 */
import { parameters } from '../../content/tables/parameters';
import type { Draft } from '../../protocol/codec';
import type { UnionSummary } from '../../protocol/messages';
import type { Player } from '../game/player';
import type { Turn } from '../game/turn';
import { rival } from './rivals';

const NAMES = '青云 蜀山 昆吾 落霞 听雨 天枢 凌波 沧浪 万剑 玄天 丹霞 归云'.split(' ');
/**
 * Read by the same index as NAMES, so both need equal length and order.
 */
const MARKS = '青蜀昆霞雨枢波沧剑玄丹云';
const MEMBER = 2;

export interface Membership {
  code: string;
  /** A GuildTitle. */
  post: number;
  /** When the player may join again after leaving. */
  rejoin: number;
}

export const membershipOf = (player: Player): Membership =>
  player.doc('guild', () => ({ code: '', post: -1, rejoin: 0 }));

/** The members of a guild who are no inventions. */
const membersOf = (turn: Turn, code: string) =>
  turn.doc(`guilds/${code}`, (): { players: string[] } => ({ players: [] }));

/** The guilds that were here before the players. */
const founded = NAMES.map((name, index) => {
  // Index 7, for example, gives level 3, room for 40 and 10 invented members.
  const level = 1 + (index % 5);
  return {
    code: `g${index + 1}`,
    name: `${name}宗`,
    abbr: MARKS[index]!,
    flag: 1 + (index % 3),
    leader: 15 + index * 40,
    number: 8 + ((index * 5) % 11),
    size: 10 + level * 10,
    level,
    exp: 1000 * index,
    slogan: '同道中人，速来论剑。',
    join: { condition: 1, value: 15, audit: false },
  };
});

function summary(turn: Turn, { leader, ...guild }: (typeof founded)[number]): Draft<UnionSummary> {
  const { nickname: leaderName, power } = rival(turn, leader);
  const number = guild.number + membersOf(turn, guild.code).players.length;
  // Power counts the invented members alone, so players who join raise the number but not the
  // power.
  return { ...guild, leaderName, number, power: power * guild.number };
}

export const hotGuilds = (turn: Turn): Draft<UnionSummary>[] => founded.map((guild) => summary(turn, guild));

export function findGuild(turn: Turn, code: string): Draft<UnionSummary> | undefined {
  const guild = founded.find((one) => one.code === code);
  return guild && summary(turn, guild);
}

export const guildOf = (turn: Turn, player: Player): Draft<UnionSummary> | undefined =>
  findGuild(turn, membershipOf(player).code);

/**
 * Expects a player who has left any earlier guild, since only leaveGuild takes a code off a list.
 */
export function joinGuild(turn: Turn, player: Player, code: string): void {
  Object.assign(membershipOf(player), { code, post: MEMBER });
  membersOf(turn, code).players.push(player.code);
}

export function leaveGuild(turn: Turn, player: Player): void {
  const membership = membershipOf(player);
  // The list must be fetched before the membership is reset below, because its code is what finds
  // it.
  const members = membersOf(turn, membership.code);
  members.players = members.players.filter((code) => code !== player.code);
  // The setting counts hours: 2 would put rejoin 7,200,000 milliseconds after now.
  Object.assign(membership, { code: '', post: -1, rejoin: turn.now + parameters.unionRejoinTime * 3600_000 });
}
