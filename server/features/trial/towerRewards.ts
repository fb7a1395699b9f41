/** What the tower gives without a fight: sweeps, the reward for every tenth floor, and the gifts that are sold. */
import { floorRewards, floors, towerGifts } from '../../../content/tables/trial/tower';
import { diamonds } from '../../../content/tables/values';
import { RedPointId } from '../../../protocol/enums/redPointId';
import { Result } from '../../../protocol/enums/result';
import {
  TowerBonusReceiveRequest,
  TowerChanllengePurchaseRequest,
  TowerPassRewardRequest,
  TowerPassUIRequest,
  TowerSweepRequest,
  TowerTaskRequest,
} from '../../../protocol/messages';
import { prepare } from '../../accounts/prepared';
import { answer } from '../../game/answer';
import type { Player } from '../../game/player';
import { redPoint } from '../../game/redPoints';
import { refuse } from '../../game/refusal';
import { claim } from '../../rules/goods/claim';
import { towerSweeps } from '../../rules/trial/tower';
import { towerOf } from '../../rules/trial/towerFloor';

/**
 * Both lists hold the ids that were taken, and are empty until the first claim. Callers work on
 * the lists themselves, so an id that is claimed shows in the same turn.
 */
const takenOf = (player: Player) =>
  player.doc('towerRewards', (): { box: number[]; gifts: number[] } => ({ box: [], gifts: [] }));

function nextReward(player: Player) {
  const { box } = takenOf(player);
  // The first gap in table order, not the one after the highest taken: rewards can be claimed out
  // of turn, and a skipped one keeps coming up. Undefined once all are taken.
  return floorRewards.rows.find(({ id }) => !box.includes(id));
}

/**
 * The floor reached counts as passed: at 42, floor 42 can be swept and 43 cannot.
 */
const hasPassed = (player: Player, floor: number) => floor <= towerOf(player).floor;

answer(TowerSweepRequest, ({ req: { floor }, player, grant }) => {
  const row = floors.find(floor);
  if (!row || !hasPassed(player, floor)) refuse(Result.TowerCantSweepFloor);
  towerSweeps.useOrBuy(player);
  return { rewards: grant(row.rewardValue) };
});

answer(TowerChanllengePurchaseRequest, ({ req: { times }, player }) => {
  // Without this, 0 or -1 would skip the loop below and be answered as a success.
  if (times < 1) refuse(Result.ParamError);
  if (!hasPassed(player, 1)) refuse(Result.TowerCantSweepFloor);
  // Bought singly, so a limit can be met halfway; the refusal then undoes the whole request, with
  // the purchases made before it.
  for (let bought = 0; bought < times; bought++) towerSweeps.buy(player);
  return towerSweeps.left(player);
});

answer(TowerTaskRequest, ({ player }) => {
  const next = nextReward(player);
  return {
    currentLv: towerOf(player).floor,
    nextReceivedLv: next?.condition,
    allReceived: !next,
    box: takenOf(player).box,
  };
});

answer(TowerBonusReceiveRequest, ({ req, player, grant }) => {
  const row = floorRewards.find(req.box) ?? refuse(Result.ParamError);
  const { box } = takenOf(player);
  // Comes before the grant, so a reward that is taken or not yet reached ends the request first.
  claim(box, row.id, hasPassed(player, row.condition), {
    taken: Result.TowerBonusRewarded,
    early: Result.TowerFloorNotPassed,
  });
  return { box, rewards: grant(row.itemValue) };
});

answer(TowerPassUIRequest, ({ player }) => ({ rewards: takenOf(player).gifts, floor: towerOf(player).floor }));

answer(TowerPassRewardRequest, ({ req: { id }, player, pay, grant }) => {
  const row = towerGifts.find(id) ?? refuse(Result.ParamError);
  const { gifts } = takenOf(player);
  claim(gifts, id, hasPassed(player, row.condition), {
    taken: Result.TowerPassRewarded,
    early: Result.TowerFloorNotPassed,
  });
  // The gift is noted before it is paid for. If the cost is missing, the refusal takes the note
  // back too.
  pay([diamonds(row.currentprice)]);
  grant(row.reward);
  // Comparing lengths is enough, because a claim lets each id in only once.
  return { allReceived: gifts.length === towerGifts.rows.length };
});

redPoint(RedPointId.主城_修炼塔建筑, (player) => hasPassed(player, 1) && towerSweeps.left(player).times > 0);
redPoint(RedPointId.主城_修炼塔_常规目标, (player) => {
  const next = nextReward(player);
  // With everything taken there is no next row, and so no point to show.
  return next !== undefined && hasPassed(player, next.condition);
});

prepare((player, by) => {
  const first = (count: number) => Array.from({ length: count }, (_, index) => index + 1);
  // Ids count from 1, so a middle player has rewards 1 and 2 and gift 1.
  takenOf(player).box = first(by({ new: 0, middle: 2, rich: 13, all: 27 }));
  takenOf(player).gifts = first(by({ new: 0, middle: 1, rich: 4, all: 13 }));
});
