import { GuildTitle } from '../../../protocol/enums/guild';
import { Result } from '../../../protocol/enums/result';
import type { Player } from '../../game/player';
import { refuse } from '../../game/refusal';
import { type Guild, guildOf, membershipOf } from './guilds';
import { caughtUp } from './life';

const { Master, Vice, Member } = GuildTitle;

interface Holders {
  posts: readonly number[];
  /** What the others are told. */
  refusal: number;
}

const LEADER: Holders = { posts: [Master], refusal: Result.UnionNotLeader };
const OFFICERS: Holders = { posts: [Master, Vice], refusal: Result.UnionNotManager };

const RIGHTS = {
  review: OFFICERS,
  recruit: OFFICERS,
  setJoining: OFFICERS,
  rename: OFFICERS,
  writeNotice: OFFICERS,
  expelMember: OFFICERS,
  expelOfficer: { posts: [Master], refusal: Result.UnionViceCantExpel },
  appoint: LEADER,
  handOver: LEADER,
  dismiss: LEADER,
  quit: { posts: [Vice, Member], refusal: Result.UnionCantQuit },
} satisfies Record<string, Holders>;

export type Right = keyof typeof RIGHTS;

/** By the post held now. It only reads, so red points may ask. */
export function may(player: Player, right: Right): boolean {
  const { posts }: Holders = RIGHTS[right];
  return posts.includes(membershipOf(player).post);
}

/** The player's guild as it is now. Ends the request of one who has none, or whose post lacks the right. */
export function guildFor(player: Player, right?: Right): Guild {
  const guild = guildOf(player.turn, player.code) ?? refuse(Result.UnionOut);
  if (right && !may(player, right)) refuse(RIGHTS[right].refusal);
  return caughtUp(player.turn, guild);
}
