/*
 * Offers several funds of one shape, each an activity of its own with a pack that is sold once.
 * The rungs pay on two tracks, one free and one for buyers, and a rung is reached when the task it
 * names is finished. Each fund is set up at load, and the two requests then find theirs by the
 * type that the client sends.
 */
import { type FundRungRow, type LevelFund, levelFunds } from '../../../../content/tables/activity/recharge/levelFunds';
import { tasks } from '../../../../content/tables/tasks';
import { ActType } from '../../../../protocol/enums/activity';
import { RedPointId } from '../../../../protocol/enums/redPointId';
import { Result } from '../../../../protocol/enums/result';
import { ActBarrierFundDrawRewardRequest, ActBarrierFundInfoRequest } from '../../../../protocol/messages';
import { answer } from '../../../game/answer';
import type { Player } from '../../../game/player';
import { refuse } from '../../../game/refusal';
import { activity } from '../../../rules/activity/activity';
import { packs } from '../../../rules/activity/packs';
import { tracks } from '../../../rules/activity/tracks';
import { reward } from '../../../rules/goods/goods';
import { progressOf } from '../../../rules/task/tasks';

/**
 * A fund that is added to the table needs an entry here too, as offerFund relies on finding one.
 */
const RED_POINTS: Partial<Record<ActType, RedPointId>> = {
  [ActType.TYPE_修炼塔基金]: RedPointId.活动_修炼塔基金奖励,
  [ActType.TYPE_征战基金]: RedPointId.活动_征战基金奖励,
  [ActType.TYPE_扫荡基金]: RedPointId.活动_扫荡基金奖励,
};

/**
 * A rung keeps no count of its own but reads the progress of its task, so its taskid must be in
 * the task table.
 */
const standing = (player: Player, { taskid }: FundRungRow) => progressOf(player, tasks.find(taskid)!);

function offerFund({ type, goodsid, itemValue, rungs }: LevelFund) {
  const fund = activity(type);
  const sale = packs(fund, [{ goodsid, itemValue, limit: 1 }]);
  const isBought = (player: Player) => sale.bought(player, goodsid) > 0;
  const { free, paid, hasOpen, claim } = tracks(fund, {
    rows: rungs,
    reached: (player, rung) => standing(player, rung).finish,
    isBought,
    free: ({ itemValueFirst }) => itemValueFirst,
    paid: ({ itemValueSecond }) => itemValueSecond,
  });
  fund.redPoint(RED_POINTS[type]!, hasOpen);

  function info(player: Player) {
    // This request comes through the plain answer, since one message serves all the funds, so the
    // activity is checked here.
    fund.check(player);
    // Each line starts from the free track and gets the state and goods of the paid track beside
    // it.
    const bftinfos = free.list(player).map((rung) => ({
      ...rung,
      progress: standing(player, rung).progress,
      paycanget: paid.stateOf(player, rung),
      paycurs: rung.itemValueSecond.map(reward),
    }));
    return { type, buy: isBought(player), curs: itemValue.map(reward), bftinfos };
  }

  return { type, info, claim };
}

const funds = levelFunds.map(offerFund);
const fundOf = (type: number) => funds.find((fund) => fund.type === type) ?? refuse(Result.ParamError);

answer(ActBarrierFundInfoRequest, ({ req, player }) => fundOf(req.type).info(player));
answer(ActBarrierFundDrawRewardRequest, ({ req, player }) => ({
  type: req.type,
  display: fundOf(req.type).claim(player, req.id),
}));
