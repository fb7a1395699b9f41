/*
 * Runs two war orders, one measured by vitality gained in the season and one by the tower floor.
 * Both are made by one function, which sets up the sale, a pair of free and paid tracks for the
 * levels, and a second pair for the welfare rows. A purchase sets a flag on the player, which
 * opens the paid columns, and raises a count on the turn, which helps to open welfare rows for
 * everyone. The function returns the activity, a panel and a claim, and the requests are tied to
 * these at the end.
 */
import {
  climbLevels,
  dailyLevels,
  type OrderRewards,
  type WarOrderKind,
  type WelfareRow,
  warOrders,
  welfare,
} from '../../../../content/tables/activity/goals/warOrders';
import { ActType, WarOrderRewardType } from '../../../../protocol/enums/activity';
import { RedPointId } from '../../../../protocol/enums/redPointId';
import { Result } from '../../../../protocol/enums/result';
import {
  WarOrderClimbPanelRequest,
  WarOrderClimbRewardRequest,
  WarOrderDailyPanelRequest,
  WarOrderDailyRewardRequest,
} from '../../../../protocol/messages';
import { prepare } from '../../../accounts/prepared';
import { Deed, did, doneSince } from '../../../game/deeds';
import type { Player } from '../../../game/player';
import { refuse } from '../../../game/refusal';
import { DAY, daily } from '../../../game/time/periods';
import { activity } from '../../../rules/activity/activity';
import { packs } from '../../../rules/activity/packs';
import { tracks } from '../../../rules/activity/tracks';
import { towerOf } from '../../../rules/trial/towerFloor';

/** So that a player who is alone on the server reaches the last welfare row within a season. */
const INVENTED_BUYERS_A_DAY = 5 / 3;

/**
 * The common form of both level tables, so that one function can serve them. The daily table gives
 * its level number as id and its points as needs; in the climb table the layer is both.
 */
interface Level extends OrderRewards {
  id: number;
  /** The standing at which it is reached. */
  needs: number;
}

function warOrder(kind: WarOrderKind, badge: RedPointId, rows: readonly Level[], standing: (player: Player) => number) {
  const act = activity(kind);
  const ownOf = act.doc('order', () => ({ bought: false }));
  // Kept on the turn and not on the player, because all buyers of this kind add to the same count.
  const salesOf = ({ turn }: Player) => turn.doc(`warOrder/${kind}`, () => ({ count: 0 }), act.rounds);
  const isBought = (player: Player) => ownOf(player).bought;

  // A payment that comes just after the turn of the season counts for the new one.
  const { buyOrder, rewardValue } = warOrders.find(kind)!;
  packs(act, [{ goodsid: buyOrder, itemValue: rewardValue, limit: 1 }], {
    barred: (player) => (isBought(player) ? Result.PayCannotBuy : undefined),
    // The two writes belong together: the flag opens the paid columns for this player, and the
    // count moves the welfare rows for all.
    paid(player) {
      ownOf(player).bought = true;
      salesOf(player).count++;
    },
  });

  // Real sales plus invented ones. Days run from the later of the season's start and the server's
  // opening to the end of today. With 3 days and 2 sales that is 2 + floor(3 × 5/3) = 7.
  function costTimes(player: Player): number {
    const { turn } = player;
    // Rounding takes up part days, as when the server opened in the middle of one: 2.6 days count
    // as 3, and 0.25 as none.
    const days = Math.round((turn.period(daily).end - Math.max(act.run(player).start, turn.opened)) / DAY);
    return salesOf(player).count + Math.floor(days * INVENTED_BUYERS_A_DAY);
  }

  const columns = {
    isBought,
    free: (row: OrderRewards) => row.FreeRewardValue,
    paid: (row: OrderRewards) => row.PayRewardValue,
  };
  const levels = tracks<Level>(act, { ...columns, rows, reached: (player, { needs }) => standing(player) >= needs });
  const shared = tracks<WelfareRow>(act, {
    ...columns,
    name: 'welfare',
    rows: welfare.rows.filter(({ type }) => type === kind),
    // Players who have not bought reach these rows too; buying matters only for the paid column.
    reached: (player, { buyNumber }) => costTimes(player) >= buyNumber,
  });
  // This wakes all players at a purchase, which is rare, and which concerns them all.
  act.redPoint(badge, (player) => levels.hasOpen(player) || shared.hasOpen(player));

  // The level lists and the welfare lists go out separately, each split into free and paid, since
  // a row's two rewards are recorded apart.
  const panel = (player: Player) => ({
    cost: isBought(player),
    costTimes: costTimes(player),
    rewardIds: levels.free.taken(player),
    costRewardIds: levels.paid.taken(player),
    allRewardIds: shared.free.taken(player),
    allCostRewardIds: shared.paid.taken(player),
  });

  function claim(player: Player, { type, id }: { type: number; id: number }) {
    const lists = { [WarOrderRewardType.LEVEL]: levels, [WarOrderRewardType.WELFARE]: shared };
    // The type is a plain number from the request, so the cast proves nothing; an unknown one
    // finds no list and is refused.
    const list = lists[type as WarOrderRewardType] ?? refuse(Result.ParamError);
    // Claims before the taken lists are read, so that the answer includes the new ids. They are
    // those of the chosen pair of tracks only, not of both.
    const rewards = list.claim(player, id);
    return { type, rewards, rewardIds: list.free.taken(player), costRewardIds: list.paid.taken(player) };
  }

  return { act, panel, claim };
}

/**
 * Counts from the start of the current run, so the score begins at nothing in each new season.
 */
const scoreOf = (player: Player) =>
  doneSince(player, Deed.gainVitality, activity(ActType.TYPE_日常战令).run(player).start);
/**
 * The floor is taken as it stands, with no regard to the season's start: a player on floor 50 has
 * every level up to 50 reached at once.
 */
const floorOf = (player: Player) => towerOf(player).floor;

const season = warOrder(
  ActType.TYPE_日常战令,
  RedPointId.活动_日常战令,
  dailyLevels.rows.map((row) => ({ ...row, id: row.lv, needs: row.dailyUpPoint })),
  scoreOf,
);
season.act.answer(WarOrderDailyPanelRequest, ({ player, run }) => ({
  ...season.panel(player),
  score: scoreOf(player),
  endTime: run.end,
}));
season.act.answer(WarOrderDailyRewardRequest, ({ player, req }) => season.claim(player, req));

const climb = warOrder(
  ActType.TYPE_爬塔战令,
  RedPointId.活动_爬塔战令,
  climbLevels.rows.map((row) => ({ ...row, id: row.layer, needs: row.layer })),
  floorOf,
);
climb.act.answer(WarOrderClimbPanelRequest, ({ player }) => ({ ...climb.panel(player), towerLv: floorOf(player) }));
climb.act.answer(WarOrderClimbRewardRequest, ({ player, req }) => climb.claim(player, req));

// Goes through the same deed that the daily order's score counts, so the levels of a prepared
// player open from it without being set on their own.
prepare((player, by) => did(player, Deed.gainVitality, by({ new: 0, middle: 0, rich: 60, all: 1200 })));
