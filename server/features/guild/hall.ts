/** Finding a guild, joining or founding one, its hall and the rankings. */
import { parameters } from '../../../content/tables/parameters';
import { diamonds } from '../../../content/tables/values';
import { FuncModule } from '../../../protocol/enums/funcModule';
import { Result } from '../../../protocol/enums/result';
import {
  UnionApplyRequest,
  UnionCreateRequest,
  UnionHotListRequest,
  UnionHotListResponse,
  UnionInfoRemendRequest,
  UnionLevelRankRequest,
  UnionMainRequest,
  UnionMainResponse,
  UnionPowerRankRequest,
  UnionQuickRequest,
  UnionQuitRequest,
  UnionSearchRequest,
} from '../../../protocol/messages';
import { answer, instead } from '../../game/answer';
import type { Player } from '../../game/player';
import { refuse, refuseWith } from '../../game/refusal';
import type { Turn } from '../../game/turn';
import { changeBanner, checkedBanner, foundGuild } from '../../rules/guild/founding';
import { type Guild, guildAt, membershipOf, roomIn } from '../../rules/guild/guilds';
import { caughtUp, livingGuilds } from '../../rules/guild/life';
import { addApplication, joinGuild, quitGuild } from '../../rules/guild/members';
import { guildFor } from '../../rules/guild/rights';
import { guildSummary, hallOf } from '../../rules/guild/summary';
import { checkOpen } from '../../rules/player/functions';
import { vipLevel } from '../../rules/player/levels';

/**
 * This cap cuts what is sent in both the hot list and the search, while RANKED cuts just the
 * visible part of a ranking.
 */
const LISTED = 30;
const RANKED = 50;

/**
 * The cut comes before the mapping, so at most 30 summaries are built however many guilds come in.
 * A caller that cares about order has to sort first, as hotList does.
 */
const summaries = (turn: Turn, guilds: Guild[]) => guilds.slice(0, LISTED).map((guild) => guildSummary(turn, guild));

/**
 * The player's level may equal the demanded one. Whether the guild reviews applicants is not asked
 * here, so a caller that needs immediate entry must test join.audit itself.
 */
const takes = (guild: Guild, { turn, profile }: Player) => profile.level >= guild.join.value && roomIn(turn, guild) > 0;

/** Those that would take the player come first, and among them the higher levels. */
function hotList(player: Player) {
  const guilds = livingGuilds(player.turn);
  // Worked out once before sorting, so that the comparator needs just a lookup. A level 2 guild
  // with room thus comes before a full one of level 9, and between two open guilds level 5 comes
  // before level 3.
  const open = new Set(guilds.filter((guild) => takes(guild, player)));
  guilds.sort((a, b) => Number(open.has(b)) - Number(open.has(a)) || b.level - a.level);
  return { unions: summaries(player.turn, guilds) };
}

answer(UnionHotListRequest, ({ player }) => hotList(player));

answer(UnionSearchRequest, ({ req, turn }) => {
  // A blank keyword becomes an empty string, which every name includes, so such a search returns
  // the first 30 living guilds.
  const keyword = req.keyword.trim().toLowerCase();
  const fits = ({ name, abbr }: Guild) => name.toLowerCase().includes(keyword) || abbr === keyword;
  return { unions: summaries(turn, livingGuilds(turn).filter(fits)) };
});

// One request has two kinds of answer: members get their hall, while a player without a guild gets
// the hot list under its own message type.
answer(UnionMainRequest, ({ player }) =>
  membershipOf(player).code ? hallOf(player, guildFor(player)) : instead(UnionHotListResponse, hotList(player)),
);

function checkGuildless(player: Player): void {
  checkOpen(player, FuncModule.TYPE_联盟);
  if (membershipOf(player).code) refuse(Result.UnionIn);
}

/**
 * Above zero the player must still wait; zero or less means free to join. With rejoin at 5000 and
 * now at 2000 the wait is 3000.
 */
const waitOf = (player: Player) => membershipOf(player).rejoin - player.turn.now;

answer(UnionApplyRequest, ({ req, player, turn }) => {
  // An unknown code ends the request here. The level and room checks below read the guild that
  // caughtUp returns, so catching up has to come first.
  const guild = caughtUp(turn, guildAt(turn, req.code) ?? refuse(Result.UnionIsDissolved));
  if (player.profile.level < guild.join.value) refuse(Result.UnionJoinLowLevel);
  checkGuildless(player);
  // The remaining wait travels with this refusal as cd, whereas the quick join refuses with the
  // bare result.
  if (waitOf(player) > 0) refuseWith(Result.UnionJoinForbid, { cd: waitOf(player) });
  if (roomIn(turn, guild) <= 0) refuse(Result.UnionFull);
  // With review switched on, only an application is stored, and membership waits for an officer's
  // answer.
  if (guild.join.audit) addApplication(turn, guild, player.code);
  else joinGuild(turn, guild, player.code);
});

answer(UnionQuickRequest, ({ player, turn }) => {
  // Guilds with review are passed over, because this request has to end in membership. Finding
  // none is not refused until the join itself, so being in a guild already or still having to wait
  // is reported before a lack of places.
  const guild = livingGuilds(turn).find((one) => !one.join.audit && takes(one, player));
  checkGuildless(player);
  if (waitOf(player) > 0) refuse(Result.UnionJoinForbid);
  joinGuild(turn, guild ?? refuse(Result.UnionFull), player.code);
});

answer(UnionQuitRequest, ({ player }) => void quitGuild(player, guildFor(player, 'quit')));

answer(UnionCreateRequest, ({ req, player, turn, pay }) => {
  checkGuildless(player);
  if (vipLevel(player.purse) < parameters.unionCreateVipLevel) refuse(Result.NoViplv);
  // The banner is checked before paying, so a refused one costs nothing.
  const banner = checkedBanner(turn, req);
  pay([diamonds(parameters.unionCreateCost)]);
  // foundGuild runs at once, as part of building the argument; just the sending of the hall waits
  // until the reply is out.
  player.tellAfterReply(UnionMainResponse, { result: { number: 0 }, ...hallOf(player, foundGuild(player, banner)) });
});

answer(UnionInfoRemendRequest, ({ req, player, turn, pay }) => {
  const guild = guildFor(player, 'rename');
  const banner = checkedBanner(turn, req, guild);
  // A second tap changes nothing, and so costs nothing.
  if (banner.name === guild.name && banner.abbr === guild.abbr && banner.flag === guild.flag) return banner;
  pay([diamonds(parameters.unionRenameCost)]);
  changeBanner(player, guild, banner);
  return banner;
});

type Summary = ReturnType<typeof guildSummary>;

/** Of equals the older guild leads. */
function ranks(player: Player, order: (a: Summary, b: Summary) => number) {
  const { turn } = player;
  const own = guildFor(player);
  // Sorting is stable, so equal guilds keep the order in which livingGuilds lists them. The rank
  // is given before the list is cut: a guild in place 73 is missing from the 50 shown, yet still
  // arrives as "my" with rank 73.
  const all = livingGuilds(turn)
    .map((guild) => guildSummary(turn, guild))
    .sort(order)
    .map((info, index) => ({ rank: index + 1, info }));
  return { rank: all.slice(0, RANKED), my: all.find(({ info }) => info.code === own.code) };
}

answer(UnionPowerRankRequest, ({ player }) => ranks(player, (a, b) => b.power - a.power));
// Experience decides only within a level: level 5 with 10 exp stands above level 4 with 900.
answer(UnionLevelRankRequest, ({ player }) => ranks(player, (a, b) => b.level - a.level || b.exp - a.exp));
