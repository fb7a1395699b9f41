/*
 * Takes a snapshot of a player as one flat record of numbers and short texts, without changing
 * anything. `playDays` calls it after each day and puts the day's number before it. Progress,
 * fighting power and leftover stocks stand side by side, so that evenings can be compared.
 * `ofCurve` sets power against the expected power for the level: 9000 where 12000 is expected
 * gives 0.75.
 */
import { steadyPower } from '../../content/tables/battle/steadyPower';
import { Item } from '../../content/tables/goods/itemIds';
import { RewardType } from '../../protocol/enums/reward';
import type { Player } from '../../server/game/player';
import { armyOf } from '../../server/rules/battle/army';
import { campaignOf } from '../../server/rules/campaign/campaign';
import { arenaRank } from '../../server/rules/contest/arena/arena';
import { owned } from '../../server/rules/goods/goods';
import { formationPower } from '../../server/rules/hero/heroes';
import { runOf } from '../../server/rules/trial/gauntlet';
import { towerOf } from '../../server/rules/trial/towerFloor';
import { fieldedHeroes } from './raising';

/** How far a player has come and what is left over: a line of the table by which the game is tuned. */
export function standingOf(player: Player) {
  const { level } = player.profile;
  const power = formationPower(armyOf(player));
  // In slot order, so the entries of `stars` and `levels` at the same place belong to the same
  // hero.
  const team = fieldedHeroes(player);
  return {
    level,
    stage: campaignOf(player).mapId,
    floor: towerOf(player).floor,
    gauntlet: runOf(player).finish,
    power,
    ofCurve: Number((power / steadyPower(level)).toFixed(2)),
    stars: team.map(({ star }) => star).join(' '),
    levels: team.map((hero) => hero.level).join(' '),
    heroes: player.roster.heroes.length,
    gold: owned(player, RewardType.TYPE_GOLD, -1),
    heroExp: owned(player, RewardType.TYPE_HERO_EXP, -1),
    stageJade: owned(player, RewardType.TYPE_ITEM, Item.stageJade),
    starStones: owned(player, RewardType.TYPE_ITEM, Item.starStone),
    arena: arenaRank(player),
    diamonds: owned(player, RewardType.TYPE_DIAMOND, -1),
  };
}
