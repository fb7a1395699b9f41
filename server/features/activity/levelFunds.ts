/*
 * Offers funds in which each rung has a free reward and a second one for those who bought the
 * fund. For each fund in the table one function sets up the activity, a sale limited to one and
 * two ladders over the same rungs, and returns what the two requests need. A request names the
 * fund by its type, and the matching one answers. Finishing a rung's task opens the free part; the
 * paid part needs the purchase as well.
 */
import { type FundRungRow, type LevelFund, levelFunds } from '../../../content/tables/activity/levelFunds';
import { tasks } from '../../../content/tables/tasks';
import { ActType, CanGet } from '../../../protocol/enums/activity';
import { RedPointId } from '../../../protocol/enums/redPointId';
import { Result } from '../../../protocol/enums/result';
import { ActBarrierFundDrawRewardRequest, ActBarrierFundInfoRequest } from '../../../protocol/messages';
import { answer } from '../../game/answer';
import type { Player } from '../../game/player';
import { refuse } from '../../game/refusal';
import { activity } from '../../rules/activity/activity';
import { ladder } from '../../rules/activity/ladder';
import { packs } from '../../rules/activity/packs';
import { reward } from '../../rules/goods';
import { progressOf } from '../../rules/tasks';

/**
 * Each fund in the table needs an entry here, because the lookup in offerFund asserts that there
 * is one; the Partial type will not warn of a missing one.
 */
const RED_POINTS: Partial<Record<ActType, RedPointId>> = {
  [ActType.TYPE_修炼塔基金]: RedPointId.活动_修炼塔基金奖励,
  [ActType.TYPE_征战基金]: RedPointId.活动_征战基金奖励,
  [ActType.TYPE_扫荡基金]: RedPointId.活动_扫荡基金奖励,
};

const standing = (player: Player, { taskid }: FundRungRow) => progressOf(player, tasks.find(taskid)!);

function offerFund({ type, goodsid, itemValue, rungs }: LevelFund) {
  const fund = activity(type);
  const sale = packs(fund, [{ goodsid, itemValue, limit: 1 }]);
  const isBought = (player: Player) => sale.bought(player, goodsid) > 0;
  const free = ladder(fund, {
    rows: rungs,
    reached: (player, rung) => standing(player, rung).finish,
    goods: ({ itemValueFirst }) => itemValueFirst,
  });
  // Shares the rungs with the free ladder but has a name of its own, since the two parts of a rung
  // are taken separately.
  const paid = ladder(fund, {
    name: 'paid',
    rows: rungs,
    // The purchase is looked up at each check, so a late buyer finds the paid parts of all rungs
    // already finished open at once.
    reached: (player, rung) => isBought(player) && standing(player, rung).finish,
    goods: ({ itemValueSecond }) => itemValueSecond,
  });
  fund.redPoint(RED_POINTS[type]!, (player) => free.hasOpen(player) || paid.hasOpen(player));

  function info(player: Player) {
    // The requests below are registered with the plain answer and not through an activity, because
    // one request serves several funds, so the fund is checked by hand here.
    fund.check(player);
    const bftinfos = free.list(player).map((rung) => ({
      ...rung,
      progress: standing(player, rung).progress,
      paycanget: paid.stateOf(player, rung),
      paycurs: rung.itemValueSecond.map(reward),
    }));
    return { type, buy: isBought(player), curs: itemValue.map(reward), bftinfos };
  }

  /** Takes whichever parts of the rung are open. */
  function claim(player: Player, id: number) {
    const rung = rungs.find((one) => one.id === id) ?? refuse(Result.ParamError);
    // Compares by identity, which works because both ladders were given the same rung objects.
    // With the free part taken earlier and the fund bought since, only the paid part comes out.
    const display = [free, paid].flatMap((track) => track.claimOpen(player, (one) => one === rung));
    if (display.length > 0) return { type, display };
    // Reached when neither part was open. If the free part was taken, the answer is that it was
    // had already, even when the paid part is merely not bought; otherwise the rung is unfinished.
    return refuse(free.stateOf(player, rung) === CanGet.TAKEN ? Result.ActHadGet : Result.ActNOFinish);
  }

  return { type, info, claim };
}

/**
 * Runs once at loading, so every fund's sale, ladders and red point are registered before a
 * request can look for it.
 */
const funds = levelFunds.map(offerFund);
const fundOf = (type: number) => funds.find((fund) => fund.type === type) ?? refuse(Result.ParamError);

answer(ActBarrierFundInfoRequest, ({ req, player }) => fundOf(req.type).info(player));
answer(ActBarrierFundDrawRewardRequest, ({ req, player }) => fundOf(req.type).claim(player, req.id));
