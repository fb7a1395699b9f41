/** The world boss: fights, the ranking, and the evening's letters. */
import { worldBossBands, worldBossGoals } from '../../../content/tables/contest/worldBoss';
import { parameters } from '../../../content/tables/parameters';
import { summed } from '../../../content/tables/values';
import { FightType } from '../../../protocol/enums/fight';
import { FuncModule } from '../../../protocol/enums/funcModule';
import { RedPointId } from '../../../protocol/enums/redPointId';
import { Result } from '../../../protocol/enums/result';
import {
  WorldBossChanllengeQuickRequest,
  WorldBossChanllengeRequest,
  WorldBossPurchaseRequest,
  WorldBossRankRequest,
  WorldBossRankWorshipRequest,
  WorldBossUIRequest,
} from '../../../protocol/messages';
import { fightAtOnce } from '../../battle/road/fight';
import { savedTeam } from '../../battle/road/teams';
import { answer } from '../../game/answer';
import type { Player } from '../../game/player';
import { redPoint } from '../../game/redPoints';
import { refuse, refuseWith } from '../../game/refusal';
import { tries } from '../../rules/battle/tries';
import { type DamageBoard, type DamagePlace, damageEntry, damageLeader } from '../../rules/contest/damage';
import {
  isWorldBossHere,
  worldBoss,
  worldBossBoard,
  worldBossCalendar,
  worldBossTeam,
} from '../../rules/contest/worldBoss';
import { grant } from '../../rules/goods/goods';
import { checkOpen, isOpen } from '../../rules/player/functions';
import { sendLetter } from '../../rules/social/letters';
import { mailRankRewards } from '../../rules/social/rankRewards';
import { worship } from '../../rules/social/worship';

/**
 * The boss page shows the first few only, the ranking itself up to a hundred.
 */
const LEADERS = 3;
const LISTED = 100;

/**
 * Fights and sweeps draw on the same tries. When none are left the refusal is WorldBossTimesLack,
 * and when no more can be bought it is WorldBossBuyTimesLack.
 */
const fights = tries({
  name: 'worldBossTries',
  free: parameters.menghuoChallengeNumber,
  lack: Result.WorldBossTimesLack,
  sale: { limit: parameters.menghuoBuyNumber, prices: [worldBoss.spend], soldOut: Result.WorldBossBuyTimesLack },
});

/**
 * One worship is allowed, so respect.left falls to 0 after it.
 */
const respect = worship('worldBoss', 1, []);

/**
 * Does not ask whether the boss is here, so the ranking can be read and its first player
 * worshipped at other hours too.
 */
function boardFor(player: Player): DamageBoard {
  checkOpen(player, FuncModule.TYPE_七擒孟获);
  return worldBossBoard(player.turn);
}

/** The same for what can be done only while the boss is here. */
function openBoardFor(player: Player): DamageBoard {
  const { turn } = player;
  const board = boardFor(player);
  // Refuses before a handler touches tries, payment or damage, and sends the next opening along
  // for the client to show.
  if (!isWorldBossHere(turn)) refuseWith(Result.WorldBossNotOpen, { opentime: worldBossCalendar.next(turn, 'here') });
  return board;
}

answer(WorldBossUIRequest, ({ player, turn }) => {
  const board = openBoardFor(player);
  // Yields the leaders and the player's own place in one call, so a player outside the leaders
  // still learns its rank.
  const { top, my } = board.seenBy(player.code, LEADERS);
  return {
    totalDamage: board.total(),
    rank: my.rank,
    top: top.map((place) => damageLeader(turn, place)),
    ...fights.counts(player),
  };
});

answer(WorldBossChanllengeRequest, ({ player }) => {
  const board = openBoardFor(player);
  // The try is taken before the fight, so a player without one is refused before any damage or
  // reward.
  fights.use(player);
  const teams = { left: savedTeam(player), right: worldBossTeam() };
  // The last argument ignores the outcome, so the same goods are given whether the fight is won or
  // lost.
  const { outcome, reply } = fightAtOnce(player, FightType.TYPE_七擒孟获, teams, () => worldBoss.itemValue);
  // The damage of the fight goes on the board, where it also becomes the blow that later sweeps
  // repeat.
  return { ...reply, damage: board.hit(player.code, outcome.damage) };
});

answer(WorldBossChanllengeQuickRequest, ({ player }) => {
  const board = openBoardFor(player);
  // A last blow of 0 counts as none, since the test is for any falsy value. It stands before the
  // use of a try, so a player who must fight first loses nothing.
  const blow = board.lastOf(player.code) || refuse(Result.WorldBossShouldChallengeOne);
  fights.use(player);
  // No fight is run: the last blow is entered again as it was and the goods of a fight are
  // granted. After a blow of 500, each sweep adds another 500.
  return { damage: board.hit(player.code, blow), rewards: grant(player, worldBoss.itemValue) };
});

answer(WorldBossPurchaseRequest, ({ req: { times }, player }) => {
  // Called for its refusals alone, so tries cannot be bought while the boss is away.
  openBoardFor(player);
  fights.buy(player, times);
  return fights.counts(player);
});

/**
 * The player's own entry is made in the same way as the listed ones. A code that has no fans yet
 * counts as 0.
 */
function rankingFor(player: Player, board: DamageBoard) {
  const fans = respect.fans(player.turn);
  const entry = (place: DamagePlace) => ({ ...damageEntry(player.turn, place), fans: fans[place.code] ?? 0 });
  const { top, my } = board.seenBy(player.code, LISTED);
  return { rank: top.map(entry), my: entry(my), times: respect.left(player) };
}

answer(WorldBossRankRequest, ({ player }) => rankingFor(player, boardFor(player)));

answer(WorldBossRankWorshipRequest, ({ req: { rank }, player }) => {
  const board = boardFor(player);
  const [first] = board.places();
  // Only the first place can be worshipped. An empty board has none, and any other rank is refused
  // in the same way.
  if (!first || rank !== first.rank) refuse(Result.ParamError);
  respect.pay(player, first.code);
  // Read again after the payment, so the reply holds the new number of fans and of worships left.
  return rankingFor(player, board);
});

// Uses isOpen where the handlers use checkOpen, as a light has to answer with false and not with a
// refusal.
redPoint(
  RedPointId.荣耀战场_七擒孟获,
  (player) => isOpen(player, FuncModule.TYPE_七擒孟获) && isWorldBossHere(player.turn) && fights.left(player).times > 0,
);

worldBossCalendar.atEnd('worldBoss', (turn, { state }) => {
  // The calendar also reports the end of the days without the boss, for which nothing is to be
  // paid.
  if (state === 'away') return;
  const board = worldBossBoard(turn);
  const [places, total] = [board.places(), board.total()];
  // Every goal reached is paid, not just the highest. With conditions of 100, 200 and 300, a total
  // of 250 brings the goods of the first two, added together.
  const goods = summed(
    worldBossGoals.rows.flatMap(({ condition, itemValue }) => (total >= condition ? itemValue : [])),
  );
  const content = `今日全服修士对魔王共造成${total}点伤害，请收下伤害奖励。`;
  // Below the first goal there are no goods and no such letter. Otherwise each fighter gets the
  // same, however small its own part was.
  if (goods.length > 0)
    for (const { code } of places) sendLetter(turn, code, { title: '讨伐魔王伤害奖励', content, goods });
  // Sent even when no goal was reached, as it depends on places and not on the total.
  mailRankRewards(turn, '讨伐魔王', places, worldBossBands.rows);
});
