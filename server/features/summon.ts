import { parameters } from '../../content/tables/parameters';
import { Goal } from '../../content/tables/tasks';
import { heroExp, money, shard } from '../../content/tables/values';
import { Result } from '../../protocol/enums/result';
import { RewardType } from '../../protocol/enums/reward';
import { GachaHeroRequest } from '../../protocol/messages';
import { answer } from '../game/answer';
import { vipLevel } from '../rules/levels';
import { countGoal } from '../rules/tasks';

/** The draw that is paid with the points of all others. */
const SCORE = 4;
const SCORE_COST = money(RewardType.TYPE_招募积分, 1000);
const FIVE_STARS = 8015;

answer(GachaHeroRequest, ({ req: { type }, player, now, pay, grant, refuse }) => {
  if (type !== SCORE) refuse(Result.ModuleNotOpen);
  if (vipLevel(player.purse) < parameters.scoreSummonVipLevel) refuse(Result.NoViplv);
  pay([SCORE_COST]);
  countGoal(player, Goal.summon, now);
  return { type, rewards: grant([shard(FIVE_STARS, 50), heroExp(500)]) };
});
