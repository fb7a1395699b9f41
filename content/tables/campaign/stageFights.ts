/** Who holds a stage of the campaign and what beating them pays. No table: only the server needs it. */

import { RewardType } from '../../../protocol/enums/reward';
import { Item } from '../goods/itemIds';
import { playerLevels } from '../player/playerLevels';
import { diamonds, gold, heroExp, type ItemValue, item, money } from '../values';
import { produce, type StageRow } from './campaign';

/** The level of the steady player at a stage: one for each of the first three wins, 10 at stage 20, then one for two. */
export function stageLevel(stage: number): number {
  if (stage <= 4) return stage;
  return stage <= 20 ? 4 + ((stage - 4) * 6) / 16 : stage / 2;
}

/** How far gear has lifted a steady player above the curve at a stage: fast from 140 to 200, slowly from there. */
export const gearAt = (stage: number): number =>
  Math.max(1, Math.min(1 + (stage - 140) * 0.012, 1.72 + (stage - 200) * 0.0025));

/** A new player has three heroes, so the enemies begin few and weak. Each fifth stage is a gate, more so a chapter's last. */
export function stageEnemies({ id, state }: StageRow) {
  const band = produce.find(state)!;
  const gate = id % 20 === 0 ? 0.15 : id % 5 === 0 ? 0.05 : 0;
  return {
    seed: `stage${id}`,
    level: stageLevel(id),
    // A line-up with gear grows slowly: a gate of the full height would hold it for weeks.
    factor: Math.min(0.5 + id / 200, 0.8) * gearAt(id) + gate / gearAt(id),
    size: id <= 2 ? 2 : Math.min(3 + Math.floor(id / 12), 6),
    pool: band.monster,
  };
}

/** Up to this stage the victories alone bring the player's levels; later idle time has to bring more and more of them. */
const CARRIED = 30;
/** A victory is worth so many minutes of idle time. */
const MINUTES = 30;

export function firstWinReward({ id, coin, heroexp }: StageRow): ItemValue[] {
  const level = stageLevel(id);
  const needed = playerLevels.find(Math.round(level))!.itemValue.count * (stageLevel(id + 1) - level);
  return [
    money(RewardType.TYPE_PLAYER_EXP, Math.ceil((needed * Math.min(1, CARRIED / id)) / 10) * 10),
    gold(coin * MINUTES),
    heroExp(heroexp * MINUTES),
    item(Item.stageJade, 5 + Math.floor(id / 4)),
    ...(id % 5 === 0 ? [diamonds(id % 20 === 0 ? 100 : 20)] : []),
  ];
}
