import { produce, stages } from '../../../content/tables/campaign/campaign';
import { DROP_MINUTES } from '../../../content/tables/campaign/idle';
import { WHOLE } from '../../../content/tables/recipes/recipe';
import { gold, heroExp, money, summed } from '../../../content/tables/values';
import { ActType } from '../../../protocol/enums/activity';
import { Result } from '../../../protocol/enums/result';
import { RewardType } from '../../../protocol/enums/reward';
import type { Player } from '../../game/player';
import { refuse } from '../../game/refusal';
import { MINUTE } from '../../game/time/periods';
import { OPEN, stateOf } from '../activity/states';
import { grant, owned } from '../goods/goods';
import { isGuided } from '../player/guide';
import { vipOf } from '../player/levels';
import { campaignOf, intelBandOf } from './campaign';

/** For each point of the limited exchange. */
const MINUTES_A_POINT = 2;

/** The requests that bring points of the limited exchange are refused outside its time. */
export function checkExchange(player: Player): void {
  if (stateOf(player, ActType.TYPE_限时兑换) !== OPEN) refuse(Result.ActNoOpen);
}

const intelRoom = (player: Player) =>
  intelBandOf(player).resourcecap + vipOf(player).meetNumber - owned(player, RewardType.TYPE_情报, -1);
const intelIn = (player: Player, minutes: number) => minutes * stages.find(campaignOf(player).mapId)!.letter;

/** Whether some of the intelligence that so many minutes bring would be lost. */
export const overflows = (player: Player, minutes: number): boolean => intelIn(player, minutes) > intelRoom(player);

/**
 * Whether to say yes to a client that asks before it collects so many minutes. It then warns that intelligence will be
 * lost, and waits for a confirmation. So it hears yes when that is true, or when there is a price to pay; and never in
 * the guide, whose finger the warning would cover.
 */
export const needsWarning = (player: Player, minutes: number, price = 0): boolean =>
  !isGuided(player) && (price > 0 || overflows(player, minutes));

/** Pays what so many minutes bring at the player's stage, and returns the reply's fields. */
export function payIdleMinutes(player: Player, minutes: number, withPoints: boolean) {
  const { turn, profile } = player;
  const stage = stages.find(campaignOf(player).mapId)!;
  const holdsStage = (band: { levelmin: number; levelmax: number }) =>
    band.levelmin <= stage.id && stage.id <= band.levelmax;
  const { var1, var2, var3 } = vipOf(player);
  // Rounded by the minute, as the tab shows it.
  const raised = (amount: number, bonus: number) => minutes * Math.floor((amount * (WHOLE + bonus)) / WHOLE);
  // What is left of a piece is its chance, so that many short claims bring as much as a long one.
  const drawn = (mean: number) => Math.floor(mean + turn.random.next());

  const yields = [
    gold(raised(stage.coin, var2)),
    heroExp(raised(stage.heroexp, var3)),
    money(RewardType.TYPE_PLAYER_EXP, raised(stage.playerexp, var1)),
    money(RewardType.TYPE_情报, Math.max(0, Math.min(intelIn(player, minutes), intelRoom(player)))),
  ];
  const drops = produce.rows
    .find(holdsStage)!
    .itemValue.map((drop) => ({ ...drop, count: drawn((drop.count * minutes) / DROP_MINUTES) }));
  if (withPoints) drops.push(money(RewardType.TYPE_限时兑换积分, drawn(minutes / MINUTES_A_POINT)));

  const rewards = grant(player, summed(yields));
  const rndRewards = grant(player, summed(drops));
  return { time: minutes * MINUTE, level: profile.level, exp: profile.exp, rewards, rndRewards };
}
