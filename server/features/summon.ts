/*
 * Answers the hero draw for the one type that is open here, the draw paid with points. The type
 * and the VIP level are checked before the price is taken, and the reward is fixed, with no chance
 * in it.
 */
import { parameters } from '../../content/tables/parameters';
import { heroExp, money, shard } from '../../content/tables/values';
import { Result } from '../../protocol/enums/result';
import { RewardType } from '../../protocol/enums/reward';
import { GachaHeroRequest } from '../../protocol/messages';
import { answer } from '../game/answer';
import { Deed, did } from '../game/deeds';
import { vipLevel } from '../rules/levels';

/** The draw that is paid with the points of all others. */
const SCORE = 4;
const SCORE_COST = money(RewardType.TYPE_招募积分, 1000);
const FIVE_STARS = 8015;

answer(GachaHeroRequest, ({ req: { type }, player, pay, grant, refuse }) => {
  if (type !== SCORE) refuse(Result.ModuleNotOpen);
  if (vipLevel(player.purse) < parameters.scoreSummonVipLevel) refuse(Result.NoViplv);
  // Payment comes before the deed is noted and the goods are granted, so a refused payment counts
  // for no task.
  pay([SCORE_COST]);
  did(player, Deed.summon);
  return { type, rewards: grant([shard(FIVE_STARS, 50), heroExp(500)]) };
});
