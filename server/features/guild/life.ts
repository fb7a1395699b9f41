/** Keeps the guilds of those in the game alive, and gives the prepared accounts theirs. */
import { GuildTitle } from '../../../protocol/enums/guild';
import { RedPointId } from '../../../protocol/enums/redPointId';
import { prepare } from '../../accounts/prepared';
import { Deed, onDeed } from '../../game/deeds';
import type { Player } from '../../game/player';
import { Random } from '../../game/random';
import { redPoint } from '../../game/redPoints';
import { every } from '../../game/time/jobs';
import { DAY, SECOND } from '../../game/time/periods';
import type { Turn } from '../../game/turn';
import { foundGuild } from '../../rules/guild/founding';
import { allGuilds, applicantsOf, guildAt, guildIndex, membershipOf, roomIn } from '../../rules/guild/guilds';
import { beginLife, caughtUp, seeker } from '../../rules/guild/life';
import { logOf } from '../../rules/guild/log';
import { enrol } from '../../rules/guild/members';
import { may } from '../../rules/guild/rights';

/** Their own guilds, and those whose answer they wait for. */
function liveAround(turn: Turn, players: readonly string[]): void {
  const memberships = turn.reading(() => players.map((code) => membershipOf(turn.player(code))));
  // The set makes a guild shared by several players, or both joined and applied to, come up once.
  // A code that leads to no guild, as for a player without one, is skipped below.
  for (const code of new Set(memberships.flatMap(({ code, applied }) => [code, ...applied]))) {
    const guild = guildAt(turn, code);
    if (guild) caughtUp(turn, guild);
  }
}

every(20 * SECOND, (turn) => liveAround(turn, turn.online));
// Whoever enters finds the guild brought up to date at once, without waiting up to 20 seconds for
// the next round.
onDeed(Deed.enter, ({ turn, code }) => liveAround(turn, [code]));

redPoint(
  RedPointId.联盟_有玩家申请,
  (player) => may(player, 'review') && applicantsOf(player.turn, membershipOf(player)).length > 0,
);

function prepareMember({ turn, code }: Player): void {
  // At least six places must be free, and no review asked. If no guild fits, the account simply
  // stays without one.
  const guild = allGuilds(turn).find((one) => !one.join.audit && roomIn(turn, one) > 5);
  if (guild) enrol(turn, guild, code, GuildTitle.Member);
}

/** A guild of yesterday, so that it has a log, today's donations and some who wait at its door. */
function prepareLeader(player: Player): void {
  const { turn } = player;
  const { listed, made } = guildIndex(turn);
  // If a listed guild already bears the plain name, the count is appended: with made at 7 the name
  // ends in 7.
  const name = listed.some((one) => one.name === '凌霄阁') ? `凌霄${made}` : '凌霄阁';
  const guild = foundGuild(player, { name, abbr: '凌', flag: 1 });
  Object.assign(guild, { level: 3, exp: 14_000, notice: '凌霄之志，与诸君共勉。每日记得捐献、讨伐首领！' });
  const founded = turn.now - DAY;
  // Relies on foundGuild having written the first log entry, which is moved back a day to match
  // the founding.
  logOf(turn, guild)[0]!.time = founded;
  const random = new Random('prepared guild', guild.code);
  // Place 0 becomes the vice leader. When seeker finds nobody the place is left out, so the guild
  // may end up with fewer than 14 recruits.
  for (let place = 0; place < 14; place++) {
    const code = seeker(turn, guild, random);
    if (code) enrol(turn, guild, code, place === 0 ? GuildTitle.Vice : GuildTitle.Member, founded);
  }
  // Life has to begin at the day-old founding time before the guild is caught up, so that the day
  // in between is there to be filled.
  beginLife(turn, guild, founded);
  caughtUp(turn, guild);
}

// An account kind that is mapped to undefined, or not mapped, is left as it is by the optional
// call.
prepare((player, by) => by({ new: undefined, rich: prepareMember, all: prepareLeader })?.(player));
