/*
 * Runs the treasury, where draws are paid with tokens, diamonds or a free daily turn, and a
 * separate summon costs score. A draw request settles its payment first, then grants the fixed
 * extra goods and the prizes. Two records carry the state: a lasting count of draws, which decides
 * how long the lucky ones go on, and a daily one for the free turn. The score summon takes from
 * the grand prizes and leaves both records alone.
 */
import { PRIVILEGED_DISCOUNT, Privilege } from '../../../content/tables/activity/recharge/privileges';
import { artifactShards } from '../../../content/tables/artifact/artifacts';
import { itemPoolDates } from '../../../content/tables/goods/itemPools';
import { items } from '../../../content/tables/goods/items';
import { parameters } from '../../../content/tables/parameters';
import { type ItemValue, money, times } from '../../../content/tables/values';
import { ItemPoolKind } from '../../../protocol/enums/activity';
import { FuncModule } from '../../../protocol/enums/funcModule';
import { RedPointId } from '../../../protocol/enums/redPointId';
import { Result } from '../../../protocol/enums/result';
import { RewardType } from '../../../protocol/enums/reward';
import {
  NiuBeeTreasureDrawRequest,
  NiuBeeTreasurePanelRequest,
  NiuBeeTreasureScoreDrawRequest,
} from '../../../protocol/messages';
import { answer } from '../../game/answer';
import type { Player } from '../../game/player';
import { redPoint } from '../../game/redPoints';
import { daily } from '../../game/time/periods';
import { owned, pay } from '../../rules/goods/goods';
import { grandPrizes, routinePrizes } from '../../rules/goods/itemPools';
import { checkOpen, isOpen } from '../../rules/player/functions';
import { vipLevel } from '../../rules/player/levels';
import { hasPrivilege } from '../../rules/player/privileges';

const { TREASURY } = ItemPoolKind;
const SCORE = RewardType.TYPE_神器召唤积分;
/** The percent of a price in diamonds that is paid. */
const DISCOUNT = 80;
/** A player's first draws bring nothing below purple. */
const LUCKY_DRAWS = 10;
/**
 * The lowest quality that counts as purple; isPurple lets through this and anything above.
 */
const PURPLE = 3;

const terms = itemPoolDates.find(TREASURY)!;

const treasuryOf = (player: Player) => player.doc('treasury', () => ({ draws: 0 }));
const todayOf = (player: Player) => player.doc('treasuryToday', () => ({ isFree: true }), daily);
/**
 * Zero means that a free draw is waiting; otherwise it is the end of the current day's period.
 */
const nextFreeTime = (player: Player) => (todayOf(player).isFree ? 0 : player.turn.period(daily).end);

const discountOf = (player: Player) => (hasPrivilege(player, Privilege.treasury) ? PRIVILEGED_DISCOUNT : DISCOUNT);

/**
 * Shards have their quality in a table of their own, so the type decides where the id is looked
 * up.
 */
const isPurple = ({ type, id }: ItemValue) =>
  (type === RewardType.TYPE_神器碎片 ? artifactShards : items).find(id)!.quality >= PURPLE;

/** Tokens as far as they go, diamonds for the rest. */
function costOf(player: Player, draws: number): ItemValue[] {
  const { itemCostValue: token, moneyCostValue: price } = terms;
  // For 5 draws with 3 tokens in hand at one token each, 3 are covered. At a price of 100 and 80
  // percent, the other 2 cost 2 * 100 * 80 / 100 = 160 diamonds. A fraction is rounded up.
  const covered = Math.min(draws, Math.floor(owned(player, token.type, token.id) / token.count));
  return [
    ...times([token], covered),
    { ...price, count: Math.ceil((price.count * (draws - covered) * discountOf(player)) / 100) },
  ];
}

function draw(player: Player): ItemValue {
  const prizes = routinePrizes(player, TREASURY);
  // The count is compared before it is raised, so the values 0 to 9 give ten lucky draws. Free
  // draws and those in a pack count alike.
  const isLucky = treasuryOf(player).draws++ < LUCKY_DRAWS;
  return player.turn.random.weighted(isLucky ? prizes.filter(isPurple) : prizes);
}

answer(NiuBeeTreasurePanelRequest, ({ player }) => {
  checkOpen(player, FuncModule.TYPE_神器宝库);
  return { nextFreeTime: nextFreeTime(player), discount: discountOf(player) };
});

answer(NiuBeeTreasureDrawRequest, ({ req: { times: draws }, player, grant, refuse }) => {
  checkOpen(player, FuncModule.TYPE_神器宝库);
  if (draws !== 1 && draws !== terms.packCount) refuse(Result.ParamError);
  const today = todayOf(player);
  // A pack is paid in full even while the free draw is unused, and leaves it for later.
  if (draws === 1 && today.isFree) today.isFree = false;
  else pay(player, costOf(player, draws));
  grant(times(terms.getValue, draws));
  // The free turn is already marked as used here, so the reply tells the new time. The goods
  // granted just above are not among the rewards.
  return { nextFreeTime: nextFreeTime(player), rewards: grant(Array.from({ length: draws }, () => draw(player))) };
});

answer(NiuBeeTreasureScoreDrawRequest, ({ player, turn, grant, refuse }) => {
  checkOpen(player, FuncModule.TYPE_神器宝库);
  const [, score, vip] = parameters.weaponIntegralSummon;
  // The VIP level is tested before pay, so a refused player keeps the score.
  if (vipLevel(player.purse) < vip!) refuse(Result.NoViplv);
  pay(player, [money(SCORE, score!)]);
  return { reward: grant([turn.random.weighted(grandPrizes(TREASURY))])[0] };
});

redPoint(RedPointId.神器_神器宝库, (player) => isOpen(player, FuncModule.TYPE_神器宝库) && todayOf(player).isFree);
