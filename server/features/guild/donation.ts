/*
 * Takes one donation a day from a guild member and hands out the chests that the whole guild's
 * donations open. The player's own record of the day says what they gave and which chests they
 * took, while the progress belongs to the guild and is read through donatedToday. A chest needs
 * both: a donation of one's own and enough progress of the guild. The same rule, in waitingChests,
 * lights the red point and finds what is to be sent by mail at the end of the day.
 */
import { donationChests, donations } from '../../../content/tables/guild/guilds';
import { RedPointId } from '../../../protocol/enums/redPointId';
import { Result } from '../../../protocol/enums/result';
import {
  UnionContributeBonusRequest,
  UnionContributeMainRequest,
  UnionContributeRequest,
} from '../../../protocol/messages';
import { answer } from '../../game/answer';
import type { Player } from '../../game/player';
import { redPoint } from '../../game/redPoints';
import { refuse } from '../../game/refusal';
import { daily } from '../../game/time/periods';
import { goodsOf } from '../../rules/goods/goods';
import { donatedToday, receiveDonation } from '../../rules/guild/growth';
import { guildOf, memberOf } from '../../rules/guild/guilds';
import { guildFor } from '../../rules/guild/rights';
import { vipLevel } from '../../rules/player/levels';
import { mailUnclaimed } from '../../rules/social/unclaimed';

/** Kept with the player, so that another guild gives no second donation or chest. */
const dayOf = (player: Player) =>
  player.doc('donation', (): { done: number; box: number[] } => ({ done: 0, box: [] }), daily);

// Sends the player's own `done` and `box` beside the progress of the guild.
answer(UnionContributeMainRequest, ({ player, turn }) => ({
  ...dayOf(player),
  progress: donatedToday(turn, guildFor(player)).progress,
}));

answer(UnionContributeRequest, ({ req: { type }, player, turn, pay, grant }) => {
  const guild = guildFor(player);
  const row = donations.rows.find((one) => one.type === type) ?? refuse(Result.ParamError);
  const day = dayOf(player);
  // `done` is 0 until the player has donated and then holds the type given, so it serves as flag
  // and as record. One donation of whatever type uses up the day.
  if (day.done) refuse(Result.UnionContribDone);
  if (vipLevel(player.purse) < row.vipcondition) refuse(Result.NoViplv);
  // All refusals by guild, type, day and VIP level stand above this line, so a refused donation
  // costs nothing.
  pay([row.costValue]);
  grant([row.rewardValue]);
  day.done = type;
  // The guild is credited before the reply is built, so the progress, level and exp that are sent
  // already include this donation.
  receiveDonation(turn, guild, memberOf(turn, guild, player.code)!, row);
  return { type, progress: donatedToday(turn, guild).progress, level: guild.level, exp: guild.exp };
});

answer(UnionContributeBonusRequest, ({ req, player, turn, grant }) => {
  const { progress } = donatedToday(turn, guildFor(player));
  const chest = donationChests.find(req.box) ?? refuse(Result.ParamError);
  const { done, box } = dayOf(player);
  if (box.includes(chest.id)) refuse(Result.UnionContribBonusRewarded);
  // Enough progress of the guild does not help a player who gave nothing today. A chest at stage
  // 60 opens at a progress of exactly 60.
  if (!done || progress < chest.stagecondition) refuse(Result.UnionContribBonusLowScore);
  // Marked by id in the record of the day, which is what refuses a second request for the same
  // chest.
  box.push(chest.id);
  return { rewards: grant(chest.itemValue) };
});

/**
 * Asks guildOf rather than guildFor, since it also runs for players without a guild, who must get
 * an empty list and not a refusal. The conditions are those of the chest request, turned into a
 * filter.
 */
function waitingChests(player: Player) {
  const guild = guildOf(player.turn, player.code);
  const { done, box } = dayOf(player);
  if (!guild || !done) return [];
  const { progress } = donatedToday(player.turn, guild);
  return donationChests.rows.filter(({ id, stagecondition }) => stagecondition <= progress && !box.includes(id));
}

// Two reasons light it for a member: no donation yet today, or a chest that is open and not taken.
redPoint(
  RedPointId.联盟_捐献按钮,
  (player) =>
    guildOf(player.turn, player.code) !== undefined && (!dayOf(player).done || waitingChests(player).length > 0),
);

// Others may fill the bar when the donor has long left.
mailUnclaimed({
  name: '宗门捐献',
  // The period is that of dayOf, so the chests are collected from the record of the day that is
  // closing.
  within: ({ turn }) => turn.period(daily),
  collect: (player) => goodsOf(waitingChests(player)),
});
