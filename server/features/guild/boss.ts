/** The guild's boss: its state, its ranking, challenges and sweeps. */
import { guildBosses } from '../../../content/tables/guild/bosses';
import { parameters } from '../../../content/tables/parameters';
import { FightType } from '../../../protocol/enums/fight';
import { RedPointId } from '../../../protocol/enums/redPointId';
import { Result } from '../../../protocol/enums/result';
import { FormatType } from '../../../protocol/kinds';
import {
  UnionBossChanllengeExecuteRequest,
  UnionBossChanllengePurchaseRequest,
  UnionBossRankRequest,
  UnionBossRequest,
  UnionBossSweepRequest,
} from '../../../protocol/messages';
import { enemyTeam } from '../../battle/enemies';
import { fightAtOnce } from '../../battle/road/fight';
import { savedTeam } from '../../battle/road/teams';
import { answer } from '../../game/answer';
import { Deed, onDeed } from '../../game/deeds';
import type { Player } from '../../game/player';
import { redPoint } from '../../game/redPoints';
import { refuse } from '../../game/refusal';
import { atEnd } from '../../game/time/endings';
import { every } from '../../game/time/jobs';
import { daily, MINUTE } from '../../game/time/periods';
import type { Turn } from '../../game/turn';
import { tries } from '../../rules/battle/tries';
import { damageEntry, damageLeader } from '../../rules/contest/damage';
import { grant } from '../../rules/goods/goods';
import { bossOf, catchUpBoss, hasLadder, strike } from '../../rules/guild/boss';
import { allGuilds, type Guild, guildOf, membershipOf } from '../../rules/guild/guilds';
import { caughtUp } from '../../rules/guild/life';
import { guildFor } from '../../rules/guild/rights';

/**
 * How many places the main view shows; the ranking shows up to LISTED.
 */
const LEADERS = 3;
const LISTED = 100;

/**
 * One count for each player, not for each boss: free and bought tries are used up together, by
 * challenges and sweeps alike, and go along into another guild.
 */
const challenges = tries({
  name: 'guildBossTries',
  free: parameters.unionBossChallengeNumber,
  lack: Result.UnionBossTimesLack,
  sale: {
    limit: parameters.unionBossBuyNumber,
    prices: parameters.unionBossBuyCost,
    soldOut: Result.UnionBossBuyTimesLack,
  },
});

/** The player's guild and one of its bosses as they are now; for 0 the current one. */
function lairOf(player: Player, bossId = 0) {
  const guild = guildFor(player);
  // Must come before bossOf reads the state, or the player would see the life and the ranking
  // without what the invented members have done since.
  catchUpBoss(player.turn, guild);
  // No row means the current boss to bossOf. An id that is not in the table is refused.
  const row = bossId === 0 ? undefined : (guildBosses.find(bossId) ?? refuse(Result.ParamError));
  return { guild, ...bossOf(player.turn, guild, row) };
}

/** The current boss, if it is still the one that the player means. */
function preyOf(player: Player, bossId: number) {
  // Loads the current boss whatever was asked and then compares. With boss 2 current, a request
  // for 1 is refused as killed, while 0 or 2 goes on.
  const lair = lairOf(player);
  return bossId === 0 || bossId === lair.row.id ? lair : refuse(Result.UnionBossKilled);
}

answer(UnionBossRequest, ({ req: { bossId }, player, turn }) => {
  const { row, board, residual } = lairOf(player, bossId);
  // One call gives both the leading places and the player's own entry, so the own damage is there
  // even for a player below the leaders.
  const { top, my } = board.seenBy(player.code, LEADERS);
  return {
    asked: bossId,
    bossId: row.id,
    hp: row.life,
    residual,
    damage: my.damage,
    top: top.map((place) => damageLeader(turn, place)),
    ...challenges.counts(player),
  };
});

answer(UnionBossRankRequest, ({ req: { bossId }, player, turn }) => {
  const { top, my } = lairOf(player, bossId).board.seenBy(player.code, LISTED);
  return { rank: top.map((place) => damageEntry(turn, place)), my: damageEntry(turn, my) };
});

answer(UnionBossChanllengePurchaseRequest, ({ req: { times }, player }) => {
  // Called for its refusal alone: without a guild no tries can be bought.
  guildFor(player);
  challenges.buy(player, times);
  return challenges.counts(player);
});

answer(UnionBossChanllengeExecuteRequest, ({ req: { bossId }, player, turn }) => {
  // The boss is checked before a try is used, so a request for a boss that has fallen costs
  // nothing.
  const { guild, row, residual } = preyOf(player, bossId);
  challenges.use(player);
  // The fight gets the full life and what is left of it, so the boss enters as wounded as the
  // guild has made it.
  const boss = { dataId: row.front, life: row.life, left: residual };
  const teams = {
    left: savedTeam(player, FormatType.UNION_BOSS),
    right: enemyTeam({ seed: `guildBoss${row.id}`, level: row.level, boss }),
  };
  // The reward ignores the outcome: a lost fight pays the same battleValue as a won one.
  const { won, outcome, reply } = fightAtOnce(player, FightType.TYPE_GANG_BOSS, teams, () => row.battleValue);
  // A boss that was seen to fall is dead, whatever took the last of its life.
  return { ...reply, damage: strike(turn, guild, player.code, won ? residual : outcome.damage) };
});

answer(UnionBossSweepRequest, ({ req: { bossId }, player, turn }) => {
  const { guild, row, board } = preyOf(player, bossId);
  // The last blow against this boss is repeated. The test is for falsy, so a last blow of 0 is
  // refused like none at all, and it stands before the try is used.
  const blow = board.lastOf(player.code) || refuse(Result.UnionBossShouldChallengeOne);
  challenges.use(player);
  // No fight takes place, so the reward that fightAtOnce would hand over is granted here.
  return { damage: strike(turn, guild, player.code, blow), rewards: grant(player, row.battleValue) };
});

// Lit for a member of a guild who has tries left; the membership is looked at first.
redPoint(RedPointId.联盟_BOSS按钮, (player) => membershipOf(player).code !== '' && challenges.left(player).times > 0);

/** The letters of a kill must come though nobody looks into the lair, also to those who have left the guild. */
function fightOn(turn: Turn, guilds: readonly (Guild | undefined)[]): void {
  // The set keeps a guild with several members online from being handled repeatedly, and players
  // without a guild fall out as undefined. The guild itself is caught up before its boss, which
  // works on the result.
  for (const guild of new Set(guilds)) if (guild && hasLadder(turn, guild)) catchUpBoss(turn, caughtUp(turn, guild));
}

// Three occasions call fightOn: each minute for the guilds of those online, on entering for the
// guild of the one who enters, and at the end of the day for all guilds, which reaches those with
// nobody online.
every(MINUTE, (turn) =>
  fightOn(
    turn,
    turn.online.map((code) => guildOf(turn, code)),
  ),
);
onDeed(Deed.enter, ({ turn, code }) => fightOn(turn, [guildOf(turn, code)]));
atEnd('guildBosses', daily, (turn) => fightOn(turn, allGuilds(turn)));
