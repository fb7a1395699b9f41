/*
 * Lets the player climb a tower floor by floor and fight passed floors again for their records.
 * Both ways to start a battle go through `matchup`, and `settle` then notes the deed, the records
 * and the new height in that order. The other requests only read: the tower's state with its
 * leaders, and the records of one floor.
 */
import { floors } from '../../../content/tables/trial/tower';
import { FightType } from '../../../protocol/enums/fight';
import { FuncModule } from '../../../protocol/enums/funcModule';
import { Result } from '../../../protocol/enums/result';
import { FormatType } from '../../../protocol/kinds';
import {
  TowerChanllengeBattleClearRequest,
  TowerChanllengeExecuteRequest,
  TowerChanllengeQuickRequest,
  TowerChanllengeRequest,
  TowerFloorRequest,
  TowerUIRequest,
} from '../../../protocol/messages';
import { prepare } from '../../accounts/prepared';
import { chargedToday } from '../../battle/road/charge';
import { battleMode } from '../../battle/road/mode';
import { savedTeam } from '../../battle/road/teams';
import { answer } from '../../game/answer';
import { Deed, did } from '../../game/deeds';
import type { Player } from '../../game/player';
import { refuse } from '../../game/refusal';
import { playerSummary } from '../../rules/player/cards';
import { checkOpen } from '../../rules/player/functions';
import { guardsOf, noteRecords, passFloor, recordsOf, towerRanking, towerSweeps } from '../../rules/trial/tower';
import { towerOf } from '../../rules/trial/towerFloor';

/**
 * Finds a floor's row, and turns a floor that is not in the table into a refusal for the player.
 */
const rowOf = (floor: number) => floors.find(floor) ?? refuse(Result.TowerChanllengeFloor);

const tower = battleMode({
  type: FightType.TYPE_修炼塔,
  execute: TowerChanllengeExecuteRequest,
  clear: TowerChanllengeBattleClearRequest,
  progress: (player) => towerOf(player).floor,
  settle(player, floor: number, fought) {
    // Comes before the check for a victory, so a lost fight counts as a deed too.
    did(player, Deed.fightTower, 1, floor);
    if (!fought.won) return [];
    // Stands before the check for passed floors, because a repeated victory may still set a
    // record.
    noteRecords(player, floor, fought);
    // A passed floor is fought for its records only.
    if (floor <= towerOf(player).floor) return [];
    // Must follow the comparison above: once the floor is noted as passed, its rewards would no
    // longer be paid.
    passFloor(player, floor);
    const { firstRewardValue, rewardValue } = rowOf(floor);
    return [...firstRewardValue, ...rewardValue];
  },
  cleared: (player, floor) => ({ floor, bestfloor: towerOf(player).floor }),
});

function matchup(player: Player, floor: number) {
  checkOpen(player, FuncModule.TYPE_修炼塔);
  // A player who has passed 42 floors may fight up to 43. Lower floors stay open, and `rowOf`
  // refuses those that the table does not have.
  if (floor > towerOf(player).floor + 1) refuse(Result.TowerChanllengeFloor);
  return { left: savedTeam(player, FormatType.TAIL_TOWER), right: guardsOf(rowOf(floor)), about: floor };
}

/**
 * How many places of the ranking the tower's main view shows.
 */
const LEADERS = 3;

answer(TowerUIRequest, ({ player, turn }) => ({
  floor: towerOf(player).floor,
  ...towerSweeps.left(player),
  top: towerRanking
    .seenBy(player, LEADERS)
    .top.map(({ code, rank, score }) => ({ rank, name: playerSummary(turn, code).nickname, floor: score })),
  quick: chargedToday(player),
}));

answer(TowerChanllengeRequest, ({ req: { floor }, player }) => ({
  battle: tower.challenge(player, () => matchup(player, floor)),
}));

answer(TowerChanllengeQuickRequest, ({ req: { floor }, player }) => ({
  battleResp: tower.quick(player, () => matchup(player, floor)),
  // The fight view takes it for the highest floor passed.
  floor: towerOf(player).floor,
}));

// Goes through `rowOf` so that an unknown floor is refused before its records are read.
answer(TowerFloorRequest, ({ req: { floor }, turn }) => recordsOf(turn, rowOf(floor).id));

prepare((player, by) => {
  const floor = by({ new: 0, middle: 42, rich: 150, all: 280 });
  // A new account has passed no floor, so nothing is noted for 0.
  if (floor > 0) passFloor(player, floor);
});
